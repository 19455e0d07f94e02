using System.Runtime.CompilerServices;
using static KAVRO.Customization.SettingsCustomizationPlayer;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Customization;

/// <summary>Photographs of all that the catalogue has, each from the side that tells the looks of its element apart.</summary>
static class CustomizationIcons
{
    const float Side = 200;

    /// <summary>That of the cards on which the pictures lie.</summary>
    const float CardCorner = 32;

    /// <summary>How far round an element's own picture is taken, so that it isn't that of an item.</summary>
    const float SampleYaw = -40;

    static readonly Shot front = new() { Pitch = 0, Yaw = 0, Fineness = 1.25f };
    static readonly Shot face = front with { Pitch = 6, Yaw = 190 };

    static readonly Dictionary<TCustomizationElement, Shot> shots = new()
    {
        [Skin] = face,
        [Eyes] = face with { Pitch = 0, Yaw = 180, Scale = 76, Aim = new(0, 4.5f, 0), Corner = CardCorner },
        [Head] = face with { Scale = 36, Aim = new(0, 5.55f, 0) },
        [Suit] = face,
        [Wallpaper] = front,
        [Carpet] = front with { Pitch = 90 },
        [Curtains] = front,
        [Table] = front with { Pitch = 32, Yaw = 15 },
        [Bed] = front with { Pitch = 32, Yaw = 30 },
        [Fence] = front with { Pitch = 8, Scale = 20, Aim = new(35, 3, 13) },
    };

    /// <summary>
    /// The look that stands for a whole element, where the first won't do: that is no hat, no suit, or a carpet in the
    /// shape of a paw.
    /// </summary>
    static readonly Dictionary<TCustomizationElement, (TCustomization Target, int Index)> samples = new()
    {
        [Skin] = (TCustomization.Player, 1),
        [Eyes] = (TCustomization.Player, 1),
        [Head] = (TCustomization.Player, 2),
        [Suit] = (TCustomization.Player, 1),
        [Carpet] = (TCustomization.Bedroom, 1),
    };

    static readonly Shot furniture = front with { Pitch = 14, Yaw = -12 };

    [ModuleInitializer]
    internal static void Register()
    {
        SettingsCustomizationBase[] targets = [new SettingsCustomizationPlayer(), .. Furnishings.Rooms];
        var elements = (
            from target in targets
            from entry in target.Catalogue()
            group entry by (target.Target, entry.Kind)).ToList();

        foreach (var items in elements)
            Resources.Register(
                PanelCustomizationIconstAsset.ItemsPath(items.Key.Target, items.Key.Kind),
                () => new PanelCustomizationIconstAsset(coat => [.. items.Select(item => ItemIcon(items.Key.Target, item, coat))]));

        Resources.Register(PanelCustomizationIconstAsset.ElementsPath, () => new PanelCustomizationIconstAsset(coat =>
        [
            .. from first in elements.DistinctBy(items => items.Key.Kind)
               let sample = samples.GetValueOrDefault(first.Key.Kind, (first.Key.Target, Index: 0))
               let items = elements.First(items => items.Key == (sample.Target, first.Key.Kind))
               select ElementIcon(sample.Target, items.ElementAt(sample.Index), coat),
        ]));
    }

    static Shot ShotOf(TCustomizationElement kind) => shots.GetValueOrDefault(kind, furniture);

    static Sprite ItemIcon(TCustomization target, CatalogueEntry entry, TSkin coat) =>
        Photograph(entry.Item, target, entry, coat, ShotOf(entry.Kind));

    static Sprite ElementIcon(TCustomization target, CatalogueEntry sample, TSkin coat)
    {
        var shot = sample.Kind switch
        {
            // the room above the head is for the tall hats
            Head => face with { Scale = 42, Aim = new(0, 4.9f, 0) },
            Eyes => face with { Scale = 37, Aim = new(0, 4.5f, 0) },
            _ => ShotOf(sample.Kind),
        };
        return Photograph(sample.Kind, target, sample, coat, shot with
        {
            Pitch = Math.Min(shot.Pitch, 50),
            Yaw = shot.Yaw + (sample.Kind == Eyes ? 0 : sample.Kind == Fence ? SampleYaw / 2 : SampleYaw),
        });
    }

    /// <param name="coat">Of the dog that wears the thing, where one does.</param>
    static Sprite Photograph(Enum name, TCustomization target, CatalogueEntry entry, TSkin coat, Shot shot)
    {
        var on = target == TCustomization.Player && entry.Kind != Skin ? $"/{coat}" : "";
        var photo = Photographer.Sprite($"Icon/{target}/{name}{on}", () => Model(target, entry, coat), Side, Side, shot);
        return new(name.ToString(), photo.Picture, photo.Size);
    }

    static SceneNode Model(TCustomization target, CatalogueEntry entry, TSkin coat) =>
        target == TCustomization.Player ? Wearer(entry, coat)
        : entry.Kind == Wallpaper ? House.Swatch(Furniture.Look($"{target}/{entry.Item}")).Node()
        : Furnishings.Showpiece(target, entry);

    static SceneNode Wearer(CatalogueEntry entry, TSkin coat)
    {
        var dog = SettingsCustomizationPlayer.PutOn(new($"{coat}"), entry).Figure().Pose("Stand", 0);
        // a head of the usual size would take most of the picture
        if (entry.Kind == Suit)
            dog.Bone("head").LocalScale = new(0.6f);
        return dog.Node;
    }
}
