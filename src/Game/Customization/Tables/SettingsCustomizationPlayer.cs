/*
 * Holds the pet's wardrobe and turns the stored choices into one DogLook. The tables give prices,
 * levels and, for hats, a model and its pose; the base class reads them through Elements. GetLook
 * goes the other way: it takes the catalogue, keeps the entries that are chosen now and lets PutOn
 * lay them one by one over a fresh DogLook. GetCoat reads the skin back out of that result. A
 * reset clears the four choices and not the looks.
 */
namespace KAVRO.Customization;

/// <summary>
/// What the pet can wear: each look is a name, which is stored, and a row with its price. Hats hang below the head bone,
/// whose axes are turned.
/// </summary>
[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationPlayer")]
public sealed class SettingsCustomizationPlayer : SettingsCustomizationBase
{
    public enum TEyes { Eyes1, Eyes2, Eyes3, Eyes4, Eyes5, Eyes6, Eyes7, Eyes8, Eyes9, Eyes10 }
    public enum THead { Head1, Head2, Head3, Head4, Head5, Head6, Head7, Head8 }
    /// <summary>
    /// GetCoat parses these names back from text, so they have to stay the same as what PutOn
    /// writes into DogLook.Skin.
    /// </summary>
    public enum TSkin { Skin1, Skin2, Skin3, Skin4, Skin5, Skin6, Skin7 }

    public enum TSuit
    {
        Suit1, Suit2, Suit3, Suit4, Suit5, Suit6, Suit7, Suit8, Suit9, Suit10,
        Suit11, Suit12, Suit13, Suit14, Suit15, Suit16,
    }

    internal override TCustomization Target => TCustomization.Player;

    protected override Element[] Elements => elements;

    /// <summary>
    /// Has to stand above elements: static fields are set in the order they are written, and
    /// further down this would still be null when the table is built. The order of the rows counts
    /// too, since one edition takes the first ten: it ends with Suit10 and so has nothing of level
    /// 12.
    /// </summary>
    static readonly Look[] suits =
    [
        new(TSuit.Suit1, 0),
        new(TSuit.Suit2, 50),
        new(TSuit.Suit3, 50),
        new(TSuit.Suit4, 50),
        new(TSuit.Suit5, 50),
        new(TSuit.Suit6, 50),
        new(TSuit.Suit7, 50, Level: 5),
        new(TSuit.Suit8, 50, Level: 5),
        new(TSuit.Suit9, 50, Level: 5),
        new(TSuit.Suit10, 50, Level: 5),
        new(TSuit.Suit11, 50, Level: 5),
        new(TSuit.Suit12, 50, Level: 12),
        new(TSuit.Suit13, 50, Level: 12),
        new(TSuit.Suit14, 50, Level: 12),
        new(TSuit.Suit15, 50, Level: 12),
        new(TSuit.Suit16, 50, Level: 12),
    ];

    /// <summary>
    /// ByEdition is called here while the array is built, once for the whole run, so the edition
    /// has to be settled before this class is first used. Skins and eyes have no free look, whereas
    /// Head1 and Suit1 cost 0. Head1 names a model but no pose; the other hats have one pose for
    /// each edition, because the place on the head differs: Head2 sits at y -1.2 in one and -0.9699
    /// in the other.
    /// </summary>
    static readonly Element[] elements =
    [
        new(TCustomizationElement.Skin,
        [
            new(TSkin.Skin1, 50),
            new(TSkin.Skin2, 50),
            new(TSkin.Skin3, 50),
            new(TSkin.Skin4, 50),
            new(TSkin.Skin5, 50),
            new(TSkin.Skin6, 50),
            new(TSkin.Skin7, 50),
        ]),
        new(TCustomizationElement.Eyes,
        [
            new(TEyes.Eyes1, 50),
            new(TEyes.Eyes2, 50),
            new(TEyes.Eyes3, 50),
            new(TEyes.Eyes4, 50),
            new(TEyes.Eyes5, 50),
            new(TEyes.Eyes6, 50),
            new(TEyes.Eyes7, 50),
            new(TEyes.Eyes8, 50),
            new(TEyes.Eyes9, 50),
            new(TEyes.Eyes10, 50),
        ]),
        new(TCustomizationElement.Head,
        [
            new(THead.Head1, 0, Model: "Hat1"),
            new(THead.Head2, 100, Model: "Hat2", Pose: ByEdition<Pose>(
                new(-0.28f, -1.2f, -0.07f, 5.91046f, 89.99995f, -179.19f),
                new(-0.0499f, -0.9699f, -0.0699867f, 9.950064f, 89.96265f, -179.7332f))),
            new(THead.Head3, 100, Model: "Hat3", Pose: ByEdition<Pose>(
                new(0.3f, -1.22f, 0.04f, 13.01001f, 90, -178.8f),
                new(0.257f, -0.654f, 0.003f, 13.01001f, 90, -178.8f))),
            new(THead.Head4, 100, Level: 6, Model: "Hat4", Pose: ByEdition<Pose>(
                new(0.05f, -1.4f, -0.022f, 20.1f, 89.99995f, 175.7999f),
                new(0.21f, -0.83f, -0.01f, 7.374701f, 113.5444f, 177.4949f))),
            new(THead.Head5, 100, Level: 6, Model: "Hat5", Pose: ByEdition<Pose>(
                new(-0.17f, -1.08f, -0.04f, 14, 89.99995f, 175.7f),
                new(-0.14f, -0.7399539f, 0.01996756f, 17.59254f, 90.4582f, 178.0765f))),
            new(THead.Head6, 100, Level: 10, Model: "Hat6", Pose: ByEdition<Pose>(
                new(-0.123f, -1.218f, -0.022f, 20.4f, 89.99995f, 175.15f),
                new(-0.12f, -0.85f, -0.05f, 20.4f, 89.99995f, 175.15f))),
            new(THead.Head7, 100, Level: 10, Model: "Hat7", Pose: ByEdition<Pose>(
                new(-0.123f, -1.218f, -0.022f, 5.910444f, 89.99995f, 170.9f),
                new(-0.142f, -0.976f, -0.06f, 5.910444f, 89.99995f, 170.9f))),
            new(THead.Head8, 100, Level: 10, Model: "Hat8", Pose: ByEdition<Pose>(
                new(-0.13f, -1.25f, -0.02f, 5.910444f, 89.99995f, 180),
                new(-0.11f, -1.09f, -0.02f, 5.910444f, 89.99995f, 180))),
        ]),
        // the other edition has ten
        new(TCustomizationElement.Suit, ByEdition(suits, suits[..10])),
    ];

    /// <summary>What a new pet may be made of.</summary>
    public List<Enum>? GetAvailableItemsForPlayerSelect(TCustomizationElement tElement) =>
        tElement is TCustomizationElement.Skin or TCustomizationElement.Eyes ? GetAvailableItems(tElement) : null;

    /// <summary>
    /// Goes through the whole look to get one name, say "Skin3", and parses it to TSkin.Skin3. A
    /// text that is no member's name makes Parse throw, so with no skin chosen the result rests on
    /// what a new DogLook holds.
    /// </summary>
    public TSkin GetCoat() => Enum.Parse<TSkin>(GetLook().Skin);

    /// <summary>The pet as the player has dressed it.</summary>
    public DogLook GetLook() =>
        Catalogue().Where(entry => IfCurrentCustomization(entry.Kind, entry.Item)).Aggregate(new DogLook(), PutOn);

    /// <summary>
    /// Returns a changed copy and leaves the look it was given as it was. Each kind sets a property
    /// of its own, so the order of kinds does not matter; of two entries of one kind the later
    /// would win. The last arm takes whatever is not skin, eyes or suit as a hat, so a new kind
    /// needs an arm above it. An entry without a model takes the hat off.
    /// </summary>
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
        // Names the elements only, whereas the kitchen deletes the looks of its table as well. A
        // new element of the pet needs a line here to be reset.
        Delete(TCustomizationElement.Eyes);
        Delete(TCustomizationElement.Head);
        Delete(TCustomizationElement.Skin);
        Delete(TCustomizationElement.Suit);
    }
}
