namespace KAVRO.Customization;

/// <summary>The set in which the pet is chosen and dressed.</summary>
public sealed class Studio : Component
{
    public static readonly Vector3 Place = new(-300, 10, -37.65f);

    /// <summary>On the podium, when the set stands in its place.</summary>
    public static readonly Vector3 PetPlace = new(-299.34f, 4.5f, -39.89f);

    public static Studio Build()
    {
        var studio = new Studio();
        var room = new SceneNode("DressingRoom") { LocalPosition = PetPlace - Place };
        foreach (var prop in DressingRoom.Props())
            room.Add(prop.Node());
        _ = new SceneNode("Studio")
        {
            studio,
            room,
            Shadows(TMossgrove.Barkwell, 1.9f),
            Shadows(TMossgrove.Whiskel, 1.6f),
        };
        return studio;
    }

    /// <summary>A soft spot under that pet's feet; asleep until it is known which pet stands there.</summary>
    static SceneNode Shadows(TMossgrove pet, float size)
    {
        var spot = new SceneNode($"Shadows{pet}") { new SpriteRenderer { Sprite = Signs.Shade, Colour = Colour.White.WithAlpha(0.5f) } };
        spot.LocalPosition = PetPlace - Place + new Vector3(0, 0.03f, 0);
        spot.LocalEuler = new(90, 0, 0);
        spot.LocalScale = new(size);
        spot.Object.Active = false;
        return spot;
    }
}
