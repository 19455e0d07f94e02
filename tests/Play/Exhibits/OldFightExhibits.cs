/*
 * Shows the icons and the small widgets of the spell fight's HUD. Icons lays the icons out in a
 * grid, while Small adds the tree built by SmallWidgets to the canvas, calls the widgets'
 * controllers one after another, and lets some time pass. The controllers are looked up in the
 * world by type, so the tree has to be added before any of them is called.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.MiniGames.SpellFight.Hud;
using KAVRO.Pet;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class OldFightExhibits
{
    [Exhibit("OldFightIcons")]
    static void Icons(Stage stage)
    {
        // Each name is followed by its disabled variant, so a row of six holds three pairs, each
        // pair side by side.
        var names = HudIcons.Names.SelectMany(name => (string[])[name, name + HudIcons.Disabled]).ToArray();
        for (var i = 0; i < names.Length; i++)
            stage.Canvas.Add(new UiSign(HudIcons.Get(names[i]), (i % 6 - 2.5f) * 174, 800 - i / 6 * 225, 189).PivotAt(0.5f, 0.5f));
    }

    [Exhibit("OldFightWidgets")]
    static void Small(Stage stage)
    {
        stage.Canvas.Add(SmallWidgets());
        // A controller that isn't found is passed over by the ?. without an error, so a widget
        // dropped from SmallWidgets merely stays out of the picture.
        World.Find<HudAchievementController>()?.SetSprite("HumanoidGeneral");
        World.Find<HudValorbout3DPlayerRemovedCardController>()?.SetSpellIcon(SpellType.MASS_POISON);
        World.Find<HudHandController>()?.Activate(showFromAlpha: true);
        World.Find<HudHandController>()?.SetToDefault();
        World.Find<ButtonHudQuestController>()?.ActivateTrainMode(useUiHand: true, default);
        World.Find<PointsDeathMatchCollector>()?.Activate(new(0, -500, 0), 600, stage.Canvas);
        World.Find<showUI>()?.OnClick();
        // Time runs only after all the calls, so the picture shows each widget 0.4 seconds into
        // whatever its call began.
        stage.Run(0.4f);
    }

    /// <summary>Those that no panel holds.</summary>
    public static UiRect SmallWidgets()
    {
        // These images and the pages below are made ahead of the tree because each is used twice:
        // as a child of its rectangle, and as an argument of the controller that works on it. Both
        // have to be the same object.
        var hand = new UiImage(Signs.Hand);
        var achievement = new UiImage();
        var removed = new UiImage();
        UiRect[] pages = [new UiSign(Signs.Coin, 0, 0, 120), new UiSign(Signs.Gem, 0, 0, 120), new UiSign(Signs.Heart, 0, 0, 120)];
        return new("Widgets")
        {
            new MiniGames.SpellFight.CommonSettings(),
            new TrainingSettings(),
            new TrainingManager(),
            Widgets.Button(new ButtonHudScaleController(), "Button", -300, 400, 160, new(HudIcons.Get("ButtonPlay"))),
            Widgets.Button(new ButtonHudQuestController(), "Quest", 0, 400, 160, new(HudIcons.Help)),
            new UiRect("Pages", 300, 400, 170, 170)
            {
                new showUI([.. pages.Select(page => page.Object)]),
                new WidgetTouch(),
                new UiImage(Plates.Plate(Palette.Plate), takesTaps: true),
                pages[0],
                pages[1],
                pages[2],
            },
            new UiRect("Achievement", -300, 120, 180, 189) { achievement, new HudAchievementController(achievement) },
            new UiRect("Removed", 0, 120, 180, 189) { removed, new HudValorbout3DPlayerRemovedCardController(removed) },
            new UiRect("Collector", 300, 120) { new PointsDeathMatchCollector() },
            new UiRect("Alarm", -300, -150, 240, 100) { new UiText("0:09", 80), new HudLableAlarm() },
            new UiRect("Coins", 0, -150, 240, 100) { new UiText("+25", 80, Palette.Coin.Top), new HUDCoinText() },
            new UiRect("ScreenFit", 300, -150, 320, 70) { new HudSpriteScreenFit() },
            new UiRect("Hand", 0, 0, 150, 150) { hand, new HudHandController(hand) },
        };
    }
}
