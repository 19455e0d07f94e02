/*
 * Checks how bought and selected stickers are kept in the preferences and shown on the mirror.
 * NextScene opens a scene and hands out its settings; a second call reads back what the first
 * scene stored. Raw text put into the preferences between two calls stands for damaged data.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Tests.Framework;
using static KAVRO.Pet.ItemTypes.ItemType;

namespace KAVRO.Tests.Customization;

public class StickerTests : SceneTest
{
    const string Stored = "KAVRO.Home.ModuleCustomizationSelectSticker.SettingsSelectSticker";

    /// <summary>
    /// Replaced by each NextScene, so a module must be fetched from it after that call.
    /// </summary>
    TestEngine engine = null!;

    SettingsSelectSticker NextScene()
    {
        engine = OpenScene();
        return engine.GetSelector().GetSettings<SettingsSelectSticker>();
    }

    /// <summary>
    /// Lists bought stickers by their enum numbers in table order, such as "1 2 3".
    /// </summary>
    static string Owned(SettingsSelectSticker.Sticker[] table) => string.Join(" ", table.Where(row => row.bought).Select(row => (int)row.tSticker));

    [Fact]
    public void A_bought_sticker_belongs_to_one_thing_and_stays()
    {
        var stickers = NextScene();
        stickers.ByuSticker(WARDROBE, TSticker.STICKER_7);
        stickers.ByuSticker(WARDROBE, TSticker.STICKER_9);
        stickers.ByuSticker(BED, TSticker.STICKER_8);
        Assert.False(stickers.IfHas(SettingsSelectSticker.Key.MIRROR_STICKES));
        stickers = NextScene();
        // Sticker 7 joins the five owned without buying; 9 appears in neither list, and 8, bought
        // for the bed, does not leak into these two.
        Assert.Equal("1 2 3 4 5 7", Owned(stickers.GetStickersForWardrobe()));
        Assert.Equal("1 2 3 4 5", Owned(stickers.GetStickersForMirror()));
        Assert.Equal((30, 32, 1), (stickers.GetStickersForWardrobe().Length, stickers.GetStickersForMirror().Length, stickers.GetStickersForFridge().Length));
    }

    [Fact]
    public void What_cannot_be_read_is_passed_over()
    {
        NextScene();
        // Only the fourth sticker row adds anything: names are read in any case, so "sticker_6"
        // counts, while the bare "7" and the number 3 are skipped. STICKER_1 without "bought"
        // stays owned.
        PrefsObject.GetInstance().SetPref(Stored + "WARDROBE_STICKES",
            """[{"tSticker":"STICKER_9","bought":true},{"tSticker":"STICKER_22","bought":true},{"tSticker":"7","bought":true},3,{"tSticker":"sticker_6","bought":true,"haveParts":2},{"tSticker":"STICKER_1"}]""", true);
        PrefsObject.GetInstance().SetPref(Stored + "MIRROR_SELECTED", "STICKER_22", true);
        PrefsObject.GetInstance().SetPref(Stored + "WARDROBE_SELECTED", "sticker_24", true);
        var stickers = NextScene();
        Assert.Equal("1 2 3 4 5 6", Owned(stickers.GetStickersForWardrobe()));
        Assert.Equal((TSticker.NONE, TSticker.STICKER_24, TSticker.NONE, TSticker.NONE), (stickers.GetSticker(MIRROR), stickers.GetSticker(WARDROBE), stickers.GetSticker(FRIDGE), stickers.GetSticker(BED)));
        Assert.Equal((2, 0, 0), (stickers.GetOpenedParts(4), stickers.GetOpenedParts(3), stickers.GetAvailableParts(99)));
        Assert.Null(stickers.GetRandomStickerForParts(3));
    }

    [Fact]
    public void The_mirror_wears_its_sticker_and_a_guest_leaves_it_as_it_was()
    {
        var stickers = NextScene();
        var module = engine.Module<ModuleCustomizationSticker>();
        string Worn() => string.Join(" ", World.All<ControllerCustomizationSticker>().Where(sticker => sticker.GetTSticker() != TSticker.NONE)
            .Select(sticker => $"{((SpriteRenderer)sticker.spriteRenderer).Sprite} {sticker.Node.Position.X}"));
        module.ActivateSticker(MIRROR, guestMode: false);
        Assert.Equal("Sticker1 -42.49", Worn());
        // Fixes the guest's random pick, so that it differs from Sticker1 in each run.
        Chance.Seed(3);
        module.ActivateSticker(MIRROR, guestMode: true);
        Assert.NotEqual("Sticker1 -42.49", Worn());
        Assert.Equal(TSticker.STICKER_1, stickers.GetSticker(MIRROR));
        module.ActivateSticker(MIRROR, TSticker.NONE, save: true);
        Assert.Equal("", Worn());
        Assert.Equal(TSticker.NONE, NextScene().GetSticker(MIRROR));
    }

    [Fact]
    public void Every_sticker_has_a_picture()
    {
        var pictures = OpenScene().GetSelector().Repository<RepositorySelectSticker>();
        // GetValues sorts by value, so Skip(1) drops the lowest member; each other one needs
        // exactly one sprite.
        Assert.All(Enum.GetValues<TSticker>().Skip(1), sticker => Assert.Single(pictures.GetSprites(sticker)));
    }
}
