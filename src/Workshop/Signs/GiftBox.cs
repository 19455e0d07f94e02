namespace KAVRO.Workshop;

/// <summary>A present to be opened: a photograph of the box in which the dog once came, and its lid comes off.</summary>
public static class GiftBox
{
    /// <summary>Units of the pictures to one of the model.</summary>
    const float Scale = 78;
    const float Pitch = 12;

    /// <summary>Stands on its pivot.</summary>
    public static readonly Sprite Box = Photographer.Sprite("GiftBoxBody", () => DeliveryBox.Body().Node("Box"), 480, 400, Seen(0.15f));

    /// <summary>Its pivot lies on the box's upper edge.</summary>
    public static readonly Sprite Lid = Photographer.Sprite("GiftBoxLid", () => DeliveryBox.Lid().Node("Lid"), 550, 390, Seen(0.27f));

    /// <summary>From the one pivot to the other.</summary>
    public static readonly float LidY = DeliveryBox.Height * MathF.Cos(float.DegreesToRadians(Pitch)) * Scale;

    static Shot Seen(float pivotY) => new() { Pitch = Pitch, Yaw = 22, Scale = Scale, Pivot = new(0.5f, pivotY), SelfShadows = true };
}
