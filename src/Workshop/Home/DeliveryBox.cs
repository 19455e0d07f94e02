using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>The box in which the dog comes, with holes to breathe through. Its front looks along -z.</summary>
public static class DeliveryBox
{
    public const float Width = 4.2f;

    /// <summary>From its bottom, which is its origin, to where the lid lies.</summary>
    public const float Height = 3.6f;

    const float Half = Width / 2;

    public static Prop Body() => new(new Sculpture("DeliveryBox",
    [
        Join(0.08f,
            Block(Width, Height, Width, 0.3f).At(0, Height / 2, 0),
            Block(Width - 0.6f, Height, Width - 0.6f, 0.2f).At(0, Height / 2 + 0.4f, 0).Cut()).In(Sky).Net(0.1f),
        Block(Width - 0.5f, 0.3f, Width - 0.5f, 0.1f).At(0, Height - 1.2f, 0).In(Teal),
        .. new[] { 0, 90, 180, 270 }.SelectMany(side => Side().Turn(side)),
        Drum(0.85f, 0.2f, round: 0.08f).Turn(90, 0, 0).At(0, 1.5f, -Half - 0.14f).In(Cream),
        Slab(Signs.PawPrint.Scale(0.0125f), 0.16f, 0.06f).At(0, 1.5f, -Half - 0.26f).In(Orange).Net(0.04f),
    ]) { Detail = 4 }.Mesh(), Crayons.Materials);

    static Clay[] Side() =>
    [
        Block(0.9f, Height, 0.2f, 0.08f).At(0, Height / 2, -Half).In(Coral),
        .. new[] { -1.55f, -1, 1, 1.55f }.Select(x => Egg(0.17f, 0.17f, 0.05f).At(x, 2.55f, -Half).In(Cocoa)),
    ];

    /// <summary>Its origin lies on the box's upper edge.</summary>
    public static Prop Lid() => new(new Sculpture("DeliveryLid",
    [
        Block(Width + 0.5f, 1, Width + 0.5f, 0.3f).At(0, 0.1f, 0).In(White),
        Block(0.95f, 1.12f, Width + 0.66f, 0.3f).At(0, 0.12f, 0).In(Coral),
        Block(Width + 0.66f, 1.12f, 0.95f, 0.3f).At(0, 0.12f, 0).In(Coral),
        Ring(0.62f, 0.24f).Stretch(1.35f, 1.8f, 1).Turn(90, 0, 0).Turn(0, 0, 24).At(1.1f, 1.45f, 0).Twin().In(Coral),
        Ball(0.48f).At(0, 1.05f, -0.1f).In(Red),
    ]) { Detail = 4 }.Mesh(), Crayons.Materials);
}
