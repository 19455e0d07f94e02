/*
 * Puts menus from several games into one canvas and gives each a button in a column at the right.
 * The scene's lambda builds the panels and places the engine's own nodes; InitializeInherit then
 * finds the panels by type, ties their events to the line of text and makes the buttons. Offer
 * keeps the panel opened last in a field, so that opening another closes it first. The static
 * methods at the end are readings by node name or type, marked with Number.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.MiniGames.Menus;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Workshop;
using static KAVRO.MiniGames.Menus.PanelLevelCompleted.LockState;
using FruitPause = KAVRO.MiniGames.FruitTap.PanelButtonsMain;

namespace KAVRO.Play;

/// <summary>The menus that no scene of the game opens, each behind a button, on a screen that lies. A line tells what they last said.</summary>
sealed class MenusScene : GameEngineBase
{
    readonly UiText said = UiLabel.Ink("", 44);
    readonly UiRect desk = new UiRect("Desk").Stretch();
    /// <summary>
    /// Built together with the engine because two places need the same node: the scene's lambda
    /// puts it in the corner, and ShowSignPointer hands it to the controller.
    /// </summary>
    readonly UiRect signInfo = SignInfoController.Build();
    PanelBase? open;

    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(MenusScene), () =>
    {
        var engine = new MenusScene();
        var canvas = new CanvasNode(new GalleryCanvas())
        {
            new UiRect("Wall") { new UiImage(null) { Colour = Palette.Wall } }.Stretch(),
            Blinker(),
            PanelMainMenu.Build(),
            PanelDifficultyButtons.Build(),
            PanelLevelCompleted.Build(),
            PanelGallery.Build(),
            PanelSettings.Build(),
            PanelButtonsMain.Build(new FruitPause()),
            new UiRect("Corner", 0, 0, 0, 0) { engine.signInfo }.Anchor(0, 0),
            engine.desk,
        };
        return SceneBuilder.Scene(engine, [canvas], new("Scene")).Prepend(new("Screen") { new WideScreen(isTurned: false) });
    });

    static UiRect Blinker()
    {
        UiRect[] faces = [new("Lit") { new UiImage(Signs.Star) }, new("Unlit") { new UiImage(Signs.StarUnlit) }];
        return new("Blinker", -860, 0) { new CharLoadAnim([faces[0].Object, faces[1].Object], 0.5f), faces[0], faces[1] };
    }

    protected override void InitializeInherit()
    {
        var settings = Panel<PanelSettings>();
        settings.OnButtonHomeClickAction += Says("home");
        settings.OnButtonPlayClickAction += Says("play");
        settings.OnButtonReplayClickAction += Says("replay");
        settings.OnButtonShowAdsClickAction += Says("ads");
        var completed = Panel<PanelLevelCompleted>();
        completed.OnButtonHomeClickAction += Says("home");
        completed.OnButtonNextClickAction += Says("next");
        completed.OnButtonReplayClickAction += Says("replay");
        completed.OnButtonGalleryClickAction += Says("gallery");
        var pause = Panel<FruitPause>();
        pause.OnActionPause += Says("pause");
        // This panel is enabled from the start and never passes through Offer, so opening another
        // menu doesn't close it.
        pause.Enable();

        desk.Add(new UiRect(said, 800, -490, 280, 70));
        Offer("Pause", settings, () => settings.SetViewState(pauseState: true));
        Offer("Settings", settings, () =>
        {
            settings.SetViewState(pauseState: false);
            settings.ShowButtonShowAds(isScreenOrientationHorizontal: true);
        });
        Offer("All", completed, () => Complete(completed, 3, 3));
        Offer("Some", completed, () => Complete(completed, 2, 3));
        Offer("None", completed, () => Complete(completed, 2, 0));
        Offer("Gallery", Panel<PanelGallery>());
        Offer("Difficulty", Panel<PanelDifficultyButtons>());
        Offer("Menu", Panel<PanelMainMenu>());
        ShowSignPointer();
    }

    /// <summary>Its sign stands far to the left or to the right; a button moves it across.</summary>
    void ShowSignPointer()
    {
        var pointer = new SignInfoController(signInfo);
        var sign = new Vector3(-30, -5.45f, 0);
        var button = new ButtonController();
        desk.Add(new UiButton(button, -860, -160, 190, 96, Palette.Stone, "MoveSign") { new UiLabel(new UiText("Sign", 36)) });
        pointer.UpdatePoints("25");
        pointer.UpdatePosition(sign);
        // The lambda keeps the variable itself, so each tap turns the value left by the one
        // before: x goes from -30 to 30 and back.
        button.OnClickAction += _ =>
        {
            sign.X = -sign.X;
            pointer.UpdatePosition(sign);
        };
    }

    /// <summary>
    /// Gives back an action instead of writing at once, so the word appears only when the event it
    /// is added to fires.
    /// </summary>
    Action Says(string word) => () => said.Text = word;

    static void Complete(PanelLevelCompleted panel, int signs, int of)
    {
        // The panel is given one less than the number of signs: 3 becomes 2, and 2 becomes 1. The
        // bar below gets the full number, and the button "None" tries it with a total of 0.
        panel.SetStarsCount(signs - 1, Signs.Star, Signs.Star);
        panel.SetLockStates(SELECTED, HIDDEN, SELECTED, SHOWN, SELECTED);
        panel.EnableSignsProgressbar(signs, of);
    }

    void Offer(string name, PanelBase panel, Action? then = null)
    {
        var button = new ButtonController();
        // Counts the children before the new one is added. The line of text is already there, so
        // the first button stands at 480, the next at 370, and so on; anything added to the desk
        // earlier would push them all down.
        var y = 590 - desk.Children.Count * 110;
        desk.Add(new UiButton(button, 860, y, 190, 96, Palette.Stone, "Open" + name) { new UiLabel(new UiText(name, 36)) });
        button.OnClickAction += _ =>
        {
            // Several buttons share one panel, so it may be closed and opened again by the same
            // tap. The extra step comes after Enable, and so acts on a panel that is already open.
            open?.Disable();
            open = panel;
            panel.Enable();
            then?.Invoke();
        };
    }

    /// <summary>In percent: how much is seen of the picture on that node.</summary>
    [Number("opacity")]
    static float Opacity(string name) => 100 * Image(name).Colour.A;

    /// <summary>
    /// Turns a fraction into percent and cuts off the rest: 0.669 gives 66, not 67.
    /// </summary>
    [Number("signsBar")]
    static int Bar() => (int)(100 * World.Find<ControllerProgressbar>()!.GetFillAmount());

    [Number("anchoredY")]
    static int AnchoredY(string name) => (int)MathF.Round(((UiRect)Node(name)).AnchoredPosition.Y);

    /// <summary>
    /// Gives 1 only if the button shows the very sprite for music; another sprite, or a node
    /// without a ButtonDefault, gives 0.
    /// </summary>
    [Number("musicIcon")]
    static int MusicIcon() => Node("buttonMusic").Object.Get<ButtonDefault>()?.image.Sprite == Signs.Music ? 1 : 0;

    /// <summary>
    /// Throws with the name instead of returning null, so a misspelt name shows at once and the
    /// readings needn't check.
    /// </summary>
    static SceneNode Node(string name) => Finder.Find(name) ?? throw new PlayException($"\"{name}\" isn't there");

    static UiImage Image(string name) => Node(name).Object.Get<UiImage>() ?? throw new PlayException($"\"{name}\" has no picture");
}
