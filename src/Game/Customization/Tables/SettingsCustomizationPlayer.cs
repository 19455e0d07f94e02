namespace KAVRO.Customization;

/// <summary>What the pet can wear. Hats hang below its head bone, whose axes are turned.</summary>
[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationPlayer")]
public sealed class SettingsCustomizationPlayer : SettingsCustomizationBase
{
    public enum TEyes { Eyes1, Eyes2, Eyes3, Eyes4, Eyes5, Eyes6, Eyes7, Eyes8, Eyes9, Eyes10 }
    public enum THead { Head1, Head2, Head3, Head4, Head5, Head6, Head7, Head8 }
    public enum TSkin { Skin1, Skin2, Skin3, Skin4, Skin5, Skin6, Skin7 }

    public enum TSuit
    {
        Suit1, Suit2, Suit3, Suit4, Suit5, Suit6, Suit7, Suit8, Suit9, Suit10,
        Suit11, Suit12, Suit13, Suit14, Suit15, Suit16,
    }

    internal override TCustomization Target => TCustomization.Player;

    protected override Element[] Elements => elements;

    static readonly Element[] elements =
    [
        Worn<TSkin>(TCustomizationElement.Skin, [50, 50, 50, 50, 50, 50, 50]),
        Worn<TEyes>(TCustomizationElement.Eyes, [50, 50, 50, 50, 50, 50, 50, 50, 50, 50]),
        Worn<THead>(TCustomizationElement.Head, [0, 100, 100, 100, 100, 100, 100, 100]) with
        {
            Levels = [0, 0, 0, 6, 6, 10, 10, 10],
            Models =
            [
                new("Hat1", default),
                new("Hat2", ByEdition<Pose>(new(-0.28f, -1.2f, -0.07f, 5.91046f, 89.99995f, -179.19f), new(-0.0499f, -0.9699f, -0.0699867f, 9.950064f, 89.96265f, -179.7332f))),
                new("Hat3", ByEdition<Pose>(new(0.3f, -1.22f, 0.04f, 13.01001f, 90, -178.8f), new(0.257f, -0.654f, 0.003f, 13.01001f, 90, -178.8f))),
                new("Hat4", ByEdition<Pose>(new(0.05f, -1.4f, -0.022f, 20.1f, 89.99995f, 175.7999f), new(0.21f, -0.83f, -0.01f, 7.374701f, 113.5444f, 177.4949f))),
                new("Hat5", ByEdition<Pose>(new(-0.17f, -1.08f, -0.04f, 14, 89.99995f, 175.7f), new(-0.14f, -0.7399539f, 0.01996756f, 17.59254f, 90.4582f, 178.0765f))),
                new("Hat6", ByEdition<Pose>(new(-0.123f, -1.218f, -0.022f, 20.4f, 89.99995f, 175.15f), new(-0.12f, -0.85f, -0.05f, 20.4f, 89.99995f, 175.15f))),
                new("Hat7", ByEdition<Pose>(new(-0.123f, -1.218f, -0.022f, 5.910444f, 89.99995f, 170.9f), new(-0.142f, -0.976f, -0.06f, 5.910444f, 89.99995f, 170.9f))),
                new("Hat8", ByEdition<Pose>(new(-0.13f, -1.25f, -0.02f, 5.910444f, 89.99995f, 180), new(-0.11f, -1.09f, -0.02f, 5.910444f, 89.99995f, 180))),
            ],
        },
        Worn<TSuit>(TCustomizationElement.Suit, ByEdition<int[]>(
            [0, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50],
            [0, 50, 50, 50, 50, 50, 50, 50, 50, 50])) with
        {
            Levels = [0, 0, 0, 0, 0, 0, 5, 5, 5, 5, 5, 12, 12, 12, 12, 12],
        },
    ];

    static Element Worn<TItems>(TCustomizationElement kind, int[] prices) => new(kind, typeof(TItems))
    {
        Prices = prices, Adverts = [.. prices.Select(_ => true)],
    };

    /// <summary>What a new pet may be made of.</summary>
    public List<Enum>? GetAvailableItemsForPlayerSelect(TCustomizationElement tElement) =>
        tElement is TCustomizationElement.Skin or TCustomizationElement.Eyes ? GetAvailableItems(tElement) : null;

    public TSkin GetCoat() => Enum.Parse<TSkin>(GetLook().Skin);

    /// <summary>The pet as the player has dressed it.</summary>
    public DogLook GetLook() =>
        Catalogue().Where(entry => IfCurrentCustomization(entry.Kind, entry.Item)).Aggregate(new DogLook(), PutOn);

    internal static DogLook PutOn(DogLook look, CatalogueEntry entry) => entry.Kind switch
    {
        TCustomizationElement.Skin => look with { Skin = $"{entry.Item}" },
        TCustomizationElement.Eyes => look with { Eyes = $"{entry.Item}" },
        TCustomizationElement.Suit => look with { Suit = $"{entry.Item}" },
        _ => look with { Hat = entry.Model is { } hat ? (hat, entry.Place, entry.Turn) : null },
    };

    /// <summary>What was opened stays open.</summary>
    protected override void ResetInherit()
    {
        Delete(TCustomizationElement.Eyes);
        Delete(TCustomizationElement.Head);
        Delete(TCustomizationElement.Skin);
        Delete(TCustomizationElement.Suit);
    }
}
