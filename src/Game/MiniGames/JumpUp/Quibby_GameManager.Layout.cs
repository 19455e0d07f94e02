/*
 * Builds the game's screen: the bar at the top, the tutorial, and the panels for pause and end.
 * While the tree is put together, the manager's fields are filled with the very elements that it
 * later shows, hides or writes to, so nothing is looked up by name. Each button carries only its
 * type and passes it to ButtonAction. The three overlays start hidden, and the manager decides
 * when each appears.
 */
using static KAVRO.MiniGames.JumpUp.Quibby_GameManager.ButtonTypes;

namespace KAVRO.MiniGames.JumpUp;

partial class Quibby_GameManager
{
    /// <summary>
    /// One of the two arrows beats at a time; the value "Right" tells which, and the machine
    /// follows it both ways.
    /// </summary>
    static readonly Machine asking = new("Asking", values: ["Right"], layers:
    [
        new(
            [new("Left", Beat("Left")), new("Right", Beat("Right"))],
            [new("Left", "Right", "Right"), new("Right", "Left", "!Right")]),
    ]);

    /// <summary>The manager stands on the screen that it looks after.</summary>
    public static UiRect Build(GameEngine engine, Quibby_BackController[] backs)
    {
        // The constructor is private, so this is where a manager comes from. Its fields marked Set
        // must be filled before it starts.
        var game = new Quibby_GameManager(engine) { backs = backs };
        // Made before the tree, which takes the three by index. ActivatePanels and
        // DeactivatePanels switch just these, so whatever is added here disappears during pause,
        // tutorial and end.
        game.panels =
        [
            Button(ButtonType.PAUSE, "buttonPause", 100, -100, 130, Palette.Blue, Signs.Pause).Anchor(0, 1),
            new UiRect("Time", -10, -100, 520, 60)
            {
                new UiBar(game.timeProgresBar = new(), 0, 0, 520, 56, Palette.Go),
                new UiSign(Signs.Clock, -260, 0, 96),
            }.Anchor(0.5f, 1),
            new UiCounter(new ButtonController(), Signs.Coin, game.coinsLabel = UiLabel.Ink("0", 52), -140, -100, 220, name: "Coins").Anchor(1, 1),
        ];
        // OnStart opens the tutorial, Pause the pause panel and EndGame the end panel. The star
        // and the clock on the end panel share one place, as EndGame shows one and hides the
        // other. The tutorial's clear image takes the taps over the whole screen.
        return new UiRect("JumpUp")
        {
            game,
            game.panels[0],
            game.panels[1],
            game.panels[2],
            (game.tutorial = Hidden(new("tutorial")
            {
                new Quibby_TutorialController(),
                new Animator(asking),
                new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
                new UiRect("Board", 0, 330, 820, 460)
                {
                    new UiImage(Plates.Plate(Palette.Plate)),
                    new UiRect("Words", 0, 130, 740, 120) { UiLabel.Ink("Press left, right, left", 60), new LocalizationUiText() },
                    new UiRect("Left", -170, -60, 200, 200) { new UiImage(Plates.Button(Palette.Blue)), new UiSign(Signs.ArrowLeft, 0, 6, 130) },
                    new UiRect("Right", 170, -60, 200, 200) { new UiImage(Plates.Button(Palette.Blue)), new UiSign(Signs.ArrowRight, 0, 6, 130) },
                },
            })),
            (game.pausePanel = Hidden(new("pausePanel")
            {
                new UiDimmer(),
                new UiBoard("Board", 0, 0, 820, 420, "Pause", Palette.Blue)
                {
                    Button(ButtonType.MAIN_MENU, "btn_Home", -250, -20, 170, Palette.Orange, Signs.Home),
                    Button(ButtonType.PLAY, "buttonPlay", 0, -20, 220, Palette.Go, Signs.Play),
                    Button(ButtonType.REPLAY, "btn_Return", 250, -20, 170, Palette.Blue, Signs.Again),
                },
            })),
            (game.endGamePanel = Hidden(new("endGamePanel")
            {
                new UiDimmer(),
                new UiBoard("Board", 0, 0, 720, 820, "", Palette.Violet)
                {
                    (game.winSign = new UiSign(Signs.Star, 0, 220, 240)),
                    (game.timeSign = new UiSign(Signs.Clock, 0, 220, 240)),
                    new UiSign(Signs.Coin, -90, 0, 120),
                    new UiRect(game.countMoneyLabel = UiLabel.Ink("0", 96), 80, 0, 200, 120),
                    new UiRect(game.countBonusLabel = UiLabel.Ink(""), 0, -100, 500, 60),
                    Button(ButtonType.MAIN_MENU, "btn_Home", -140, -240, 180, Palette.Orange, Signs.Home, closes: true),
                    Button(ButtonType.REPLAY, "btn_Return", 140, -240, 180, Palette.Go, Signs.Again),
                },
            })),
        }.Stretch();
    }

    /// <param name="closes">The back key presses it, as it does pause and play.</param>
    static UiRect Button(
        ButtonType type, string name, float x, float y, float size, (Colour, Colour) colours, Sprite sign, bool closes = false)
    {
        var button = new Quibby_ButtonController(type);
        var rect = new UiButton(button, x, y, size, colours, sign, name);
        // Pause and play can both answer the back key because they are not shown together: Pause
        // hides the top bar and opens the panel with play, and Game does the reverse. On the end
        // panel the home button is given the part.
        button.Closes = closes || type is ButtonType.PAUSE or ButtonType.PLAY;
        return rect;
    }

    /// <summary>
    /// The panel is switched off before it is handed on, so it is not seen until the manager
    /// activates it.
    /// </summary>
    static UiRect Hidden(UiRect panel)
    {
        panel.Object.Active = false;
        return panel.Stretch();
    }

    /// <summary>
    /// The key names both the clip and the rect it moves: "Left" makes "BeatLeft". The size goes
    /// from 1.1 to 1.3 and back, so the loop closes without a jump.
    /// </summary>
    static Clip Beat(string key) =>
        new("Beat" + key, 0.6f, new Track(key, Channel.Scale, new(0, new(1.1f)), new(0.3f, new(1.3f)), new(0.6f, new(1.1f)))) { Loops = true };
}
