/*
 * Checks SettingsCustomization as a catalogue: prices, models and places of looks, saved choices,
 * lookup by name and random draws. NextScene opens a new scene and returns its catalogue, keeping
 * the engine in a field for tests that need other settings of that scene. What is saved goes
 * through PrefsObject, so a second NextScene within a test shows what survives a change of scene.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;
using static KAVRO.Customization.SettingsCustomizationBathroom;
using static KAVRO.Customization.SettingsCustomizationBedroom;
using static KAVRO.Customization.SettingsCustomizationKitchen;
using static KAVRO.Customization.SettingsCustomizationPlayer;

namespace KAVRO.Tests.Customization;

public class CatalogueTests : SceneTest
{
    TestEngine engine = null!;

    /// <summary>
    /// Sets engine, so it has to run before a test uses that field. A catalogue from an earlier
    /// call belongs to the earlier scene.
    /// </summary>
    SettingsCustomization NextScene()
    {
        engine = OpenScene();
        return engine.GetSelector().GetSettings<SettingsCustomization>();
    }

    [Fact]
    public void A_look_of_fruit_or_from_the_sea_has_its_own_model_and_place_and_costs_more()
    {
        var all = NextScene();
        // A look that is not found reads "none". A null material or prefab prints as nothing,
        // which is why the head's text begins with a space and the eyes' text has two spaces
        // before 50.
        string Text(TCustomization target, TCustomizationElement element, Enum item) =>
            all.GetCustomizationInfo(target, element, item) is { } i ? $"{i.material} {i.prefab} {i.price} {i.openForAdv} {i.position.X}" : "none";
        Assert.Equal("MirrorSea1 MirrorSea 150 False -42.21864", Text(TCustomization.Bathroom, TCustomizationElement.Mirror, TMirror.MirrorSea1));
        Assert.Equal("Mirror2 MirrorDefault 40 True -42.21864", Text(TCustomization.Bathroom, TCustomizationElement.Mirror, TMirror.Mirror2));
        Assert.Equal(" Hat6 100 True -0.123", Text(TCustomization.Player, TCustomizationElement.Head, THead.Head6));
        Assert.Equal("Eyes1  50 True 0", Text(TCustomization.Player, TCustomizationElement.Eyes, TEyes.Eyes1));
        Assert.Equal("none", Text(TCustomization.Nursery, TCustomizationElement.Carpet, carpet));
        // The first two values of the enum are left out. For the others, the look that is current
        // before anything was chosen must cost nothing and ask for no level, or a new player would
        // begin with something unpaid.
        foreach (var target in Enum.GetValues<TCustomization>().Skip(2))
            foreach (var element in all.GetAvailableElementsForCustomization(target))
                Assert.True(all.GetCustomizationInfoCurrent(target, element) is { price: 0, openForAdv: true, lvl: 0 });
    }

    /// <summary>What fails here names the looks that somebody added halfway.</summary>
    [Theory]
    [InlineData(TCustomization.Player)]
    [InlineData(TCustomization.Bathroom)]
    [InlineData(TCustomization.Bedroom)]
    [InlineData(TCustomization.Kitchen)]
    [InlineData(TCustomization.Nursery)]
    [InlineData(TCustomization.Yard)]
    public void Every_look_is_sold_and_can_be_drawn(TCustomization target)
    {
        var all = NextScene();
        var paths = new RepositoryCustomization();
        foreach (var element in all.GetAvailableElementsForCustomization(target))
        {
            var sold = all.GetAvailableItems(target, element)!;
            // The enum type is taken from the first look on sale, so the list must not be empty.
            // Its full set of values is then held against the list, and a value added to the enum
            // without a price is named in the failure.
            var names = Enum.GetValues(sold[0].GetType()).Cast<Enum>();
            Assert.Empty(names.Except(sold).Select(look => $"{look} has no price"));
            // The looks must be listed in the order of their enum values.
            Assert.Equal(sold.Order(), sold);
            Assert.All(sold, look => Draw(all.GetCustomizationInfo(target, element, look)!));
        }

        void Draw(SettingsCustomizationBase.CustomizationInfo look)
        {
            if (look.material != null)
                Assert.NotNull(Resources.Load<Material>(paths.GetMaterialFilePath(look)));
            // A look without a prefab changes the material alone and has no model to check. Head1
            // is let through even though it may name a prefab.
            if (look.prefab == null || look.tItem.Equals(THead.Head1))
                return;
            var model = Resources.Load<Component>(paths.GetPrefabFilePath(look));
            Assert.True(model?.Get<MeshRenderer>()?.Mesh != null, $"the workshop has no {look.prefab}");
        }
    }

    /// <summary>
    /// A look of the bathroom, used to ask the nursery for something that is not its own. The
    /// catalogue must answer null and not throw.
    /// </summary>
    static readonly Enum carpet = SettingsCustomizationBathroom.TCarpet.Carpet1;

    [Fact]
    public void The_pet_goes_where_the_piece_on_show_lets_it()
    {
        var all = NextScene();
        // Asks anew at each call, because the place follows the bed that is active: making
        // BedFruit1 active moves it from X -20.16528 to -19.78.
        Vector3 Place() => all.GetElementInfo(TCustomization.Bedroom, TCustomizationElement.Bed)!.playerActivatePosition;
        Assert.Equal(new(-20.16528f, 1.07f, 2.967861f), Place());
        all.SaveMakeCustomizationActive(TCustomization.Bedroom, TCustomizationElement.Bed, TBed.BedFruit1);
        Assert.Equal(new(-19.78f, 1.07f, 0), Place());
        // The carpet has element info with its camera rotation left at default, while the eyes of
        // the player have no element info at all.
        Assert.Equal(default, all.GetElementInfo(TCustomization.Bedroom, TCustomizationElement.Carpet)!.cameraActivateRotation);
        Assert.Null(all.GetElementInfo(TCustomization.Player, TCustomizationElement.Eyes));
    }

    [Fact]
    public void Choices_and_openings_outlive_the_scene()
    {
        // The preference key is this text with the element's name added, as in
        // "...SettingsCustomizationKitchenTable", and the value is the look's name. Changing
        // either loses the choices that players have stored.
        const string stored = "KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationKitchen";
        var all = NextScene();
        var before = all.GetCustomizationInfo(TCustomization.Kitchen, TCustomizationElement.Table, TTable.Table3)!;
        all.SaveMakeCustomizationOpened(TCustomization.Kitchen, TTable.Table3);
        all.SaveMakeCustomizationActive(TCustomization.Kitchen, TCustomizationElement.Table, TTable.Table3);
        Assert.Equal("Table3", PrefsObject.GetInstance().GetPref(stored + "Table", "", true));
        all = NextScene();
        // Info fetched before the opening still says it is closed, so a caller must ask the
        // catalogue again to see the change.
        Assert.False(before.opened);
        Assert.True(all.GetCustomizationInfoCurrent(TCustomization.Kitchen, TCustomizationElement.Table) is { opened: true, tItem: TTable.Table3 });
        // A look of another element's enum is answered with false, not with an exception.
        Assert.False(all.IfCurrentCustomization(TCustomization.Bedroom, TCustomizationElement.Bed, TTable.Table3));
        // The stored value may also be a number as text: with "1" in place of "Table3" the next
        // scene must come up with Table1.
        PrefsObject.GetInstance().SetPref(stored + "Table", "1", true);
        Assert.Equal(TTable.Table1, NextScene().GetCustomizationInfoCurrent(TCustomization.Kitchen, TCustomizationElement.Table)!.tItem);
    }

    /// <summary>
    /// Case does not matter, so "carpetsea1" finds CarpetSea1. The text "2" finds nothing, although
    /// enum parsing would by itself accept a number, and neither does a name from another element
    /// or a search with the element None.
    /// </summary>
    [Theory]
    [InlineData(RoomType.BEDROOM, TCustomizationElement.Carpet, "carpetsea1", "CarpetSea1")]
    [InlineData(RoomType.YARD, TCustomizationElement.Wallpaper, "Wallpaper1", null)]
    [InlineData(RoomType.BATHROOM, TCustomizationElement.Carpet, "Bed2", null)]
    [InlineData(RoomType.BATHROOM, TCustomizationElement.Carpet, "2", null)]
    [InlineData(RoomType.KITCHEN, TCustomizationElement.None, "Table1", null)]
    public void Tasks_name_their_look(RoomType room, TCustomizationElement element, string name, string? found) =>
        Assert.Equal(found, NextScene().GetCustomizationInfo(room, element, name)?.tItem.ToString());

    [Fact]
    public void Chance_gives_only_what_can_be_opened_now()
    {
        var all = NextScene();
        SettingsCustomizationBase.CustomizationInfo? Draw() => all.GetRandomCustomizationForElement(TCustomization.Bedroom, TCustomizationElement.Bed, true);
        // The draw is random, so it is repeated 50 times to give a wrong look a fair chance to
        // turn up.
        for (var i = 0; i < 50; i++)
            Assert.True(Draw() is { opened: false, price: > 0, lvl: 0 });
        // With these three beds opened, nothing is left that the present level allows, and the
        // draw gives null. At level 11 a bed that asks for that level comes within reach.
        foreach (var bed in new[] { TBed.Bed2, TBed.Bed3, TBed.Bed4 })
            all.SaveMakeCustomizationOpened(TCustomization.Bedroom, bed);
        Assert.Null(Draw());
        engine.GetSelector().GetSettings<SettingsLevel>().SetCurrentLevel(11);
        Assert.Equal(11, Draw()!.lvl);
        Assert.Null(all.GetRandomCustomization(new([])));
        // A forAdv of -1 asks for looks that cannot be had for an advert.
        for (var i = 0; i < 50; i++)
            Assert.False(all.GetRandomCustomization(new() { forAdv = -1 })!.openForAdv);
        // Once everything is owned, a draw limited to closed looks has nothing to pick from and
        // must give null.
        all.BuyAllItems();
        Assert.Null(all.GetRandomCustomization(new() { onlyClosed = true }));
    }
}
