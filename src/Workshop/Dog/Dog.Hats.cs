using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

public static partial class Dog
{
    /// <summary>Height of the top of the head; hats are told from there.</summary>
    static readonly Vector3 crown = new(0, 5.9f, -0.05f);

    static readonly Clay skull = Egg(1.72f, 1.45f, 1.42f).At(new Vector3(0, 4.5f, 0) - crown);

    static readonly Clay capEdge = Block(6, 3, 6, 0.1f).Turn(-8, 0, 0).At(0, 0.88f, 0);

    /// <summary>A wide brim is open at the ears, which rise above it when the dog is glad.</summary>
    static readonly Clay besideEars = Join(0.9f,
        Drum(2.15f, 2),
        Limb(new(-1.2f, -0.34f, 0), new(-2.4f, -0.34f, 0), 0.38f, 0.75f).Twin().Cut());

    /// <summary>Hats by their name in the wardrobe: shapes around the top of the head, and four colours. The first is a bare head.</summary>
    static readonly Dictionary<string, (string Colours, Clay[] Shapes)> hats = new()
    {
        ["Hat2"] = ("E8504C FFF1DC B8323A", // a bow by the ear
        [
            Join(0.1f,
                Limb(new(-0.1f, 0, 0), new(-0.5f, 0.13f, 0), 0.12f, 0.22f),
                Limb(new(-0.1f, 0, 0), new(-0.5f, -0.13f, 0), 0.12f, 0.22f))
                .Twin().Stretch(1, 1, 0.7f).Turn(0, 0, -28).At(0.85f, -0.05f, 0.45f),
            Ball(0.17f).Turn(0, 0, -28).At(0.85f, -0.05f, 0.5f).Paint(2),
        ]),
        ["Hat3"] = ("3D8FE0 FFFFFF F7C65B", // a cap
        [
            Join(0.06f, skull.Grow(0.12f), capEdge.Keep()),
            Join(0, skull.Grow(0.09f), capEdge.Seam(0.07f)).Paint(1).Net(0.06f),
            Join(0.2f, Egg(0.95f, 0.12f, 0.85f).Turn(10, 0, 0).At(0, -0.52f, 1.2f)).Paint(1),
            Ball(0.13f).At(0, 0.17f, 0).Paint(1),
            Slab(Shape.Star(5, 0.3f, 0.16f, 0.04f), 0.2f).Turn(-38, 0, 0).At(0, -0.13f, 1.05f).Paint(2),
        ]),
        ["Hat4"] = ("F5D58A E8685C FFF1DC", // a straw hat
        [
            Join(0.12f,
                Lathe(Shape.Curve(0.14f, (0.3f, 0), (1.2f, 0), (1.75f, -0.05f), (2.05f, -0.16f))).At(0, -0.34f, 0),
                besideEars.Keep()).Net(0.08f),
            Drum(1.08f, 1.1f, 0.92f, 0.3f).At(0, 0.12f, 0),
            Drum(1.16f, 0.3f, 1.12f, 0.05f).At(0, -0.1f, 0).Paint(1),
            Join(0,
                Ball(0.1f).At(0.16f, 0, 0),
                Ball(0.1f).At(0.05f, 0.15f, 0),
                Ball(0.1f).At(-0.13f, 0.1f, 0),
                Ball(0.1f).At(-0.13f, -0.1f, 0),
                Ball(0.1f).At(0.05f, -0.15f, 0)).At(-0.5f, -0.08f, 1.05f).Paint(2),
        ]),
        ["Hat5"] = ("FFFFFF F3E6DA E8504C", // a cook's hat
        [
            Drum(0.95f, 0.6f, 0.9f, 0.08f).At(0, -0.05f, 0).Paint(1),
            Join(0.2f,
                Egg(0.95f, 0.5f, 0.9f).At(0, 0.65f, 0),
                Egg(0.55f, 0.42f, 0.5f).At(-0.65f, 0.6f, 0.35f).Twin(),
                Egg(0.55f, 0.42f, 0.5f).At(-0.6f, 0.6f, -0.4f).Twin(),
                Egg(0.5f, 0.4f, 0.5f).At(0, 0.6f, 0.65f),
                Ball(0.45f).At(0, 0.85f, 0)),
        ]),
        ["Hat6"] = ("3E4A5E E8504C 2D3646", // a top hat
        [
            .. new[]
            {
                Lathe(Shape.Curve(0.13f, (0.3f, 0), (1, 0), (1.3f, 0.1f))).Net(0.07f),
                Drum(0.8f, 1.35f, 0.92f, 0.1f).At(0, 0.65f, 0),
                Drum(0.87f, 0.28f, 0.89f, 0.05f).At(0, 0.21f, 0).Paint(1),
            }.Select(part => part.Turn(-4, 0, 6).At(0, -0.1f, 0)),
        ]),
        ["Hat7"] = ("7BBF5A FF9BB0 F7C65B 9A8DF0", // a wreath of flowers
        [
            Ring(1.18f, 0.1f).Stretch(1, 1, 0.85f).Turn(-10, 0, 0).At(0, -0.3f, 0),
            .. Enumerable.Range(0, 9).SelectMany(i => Flower(i * 40, i % 2 == 0 ? 1 : 3)),
        ]),
        ["Hat8"] = ("F7C23A E8504C 4F9BE0 FFF3C4", // a crown
        [
            Lathe(Shape.Curve(0.13f, (0.8f, 0), (0.86f, 0.5f))).At(0, -0.2f, 0),
            Ring(0.82f, 0.11f).At(0, -0.2f, 0).Paint(3),
            .. Enumerable.Range(0, 7).SelectMany(i => new[]
            {
                Limb(new(0, 0.15f, 0.86f), new(0, 0.62f, 0.95f), 0.19f, 0.07f).Turn(0, i * 360 / 7f, 0),
                Ball(0.12f).At(0, 0.7f, 0.97f).Turn(0, i * 360 / 7f, 0).Paint(i % 2 == 0 ? 1 : 2),
            }),
        ]),
    };

    /// <summary>Seen from the head bone: the spot on which a hat rests when it is hung up.</summary>
    public static Vector3 HatSeat(string? name) =>
        crown - PlaceOf("head") + (name == "Hat2" ? new Vector3(0.85f, -0.25f, 0.45f) : new(0, -0.15f, 0));

    static Clay[] Flower(float turn, int colour)
    {
        Clay Placed(Clay clay) => clay.At(0, 0, 1.22f).Turn(0, turn, 0).Stretch(1, 1, 0.85f).Turn(-10, 0, 0).At(0, -0.26f, 0).Net(0.05f);
        return
        [
            Placed(Join(0.05f,
            [
                .. Enumerable.Range(0, 5).Select(i => Egg(0.11f, 0.13f, 0.07f).At(0, 0.14f, 0).Turn(0, 0, i * 72)),
            ])).Paint(colour),
            Placed(Ball(0.1f).At(0, 0, 0.05f)).Paint(2),
        ];
    }

    /// <summary>
    /// A hat and what it wears; nothing for the bare head. It is made to sit right when it hangs below the
    /// head bone at the given place and turn.
    /// </summary>
    public static (Mesh Mesh, Material Material)? Hat(string name, Vector3 place = default, Vector3 turn = default) =>
        !hats.TryGetValue(name, out var hat) ? null
        : (new Sculpture(name, Array.ConvertAll(hat.Shapes, s => s.At(crown))) { Stands = (PlaceOf("head") + place, turn), Coarseness = 3.3f }.Mesh(),
            Look(name, hat.Colours, gloss: name == "Hat8" ? 0.8f : 0.25f));
}
