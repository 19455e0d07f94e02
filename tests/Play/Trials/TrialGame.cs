/*
 * Replaces the registered scenes of two games with ones whose buttons drive the shared hub module
 * directly. StandIn swaps the builders and gathers in one static action all that is needed to undo
 * it, which Withdraw runs. A scene built meanwhile gets a TrialGame as its engine and a
 * PanelTrialGame on its canvas. InitializeInherit then prepares the hub for the game and its last
 * played level, and wires the hub's events and the panel's buttons to it. Crushwick is treated as
 * timed, Valorbout as not.
 */
using System.Runtime.CompilerServices;
using KAVRO.Cheats;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>
/// Stands in for the games of the standing screen: points, a win and a loss at the tap of a button. With it
/// the hub is tried apart from anybody's skill at a game.
/// </summary>
sealed class TrialGame(TGame tGame) : GameEngineBase
{
    const int PointsInTap = 10;
    const int Coins = 12;

    static readonly TGame[] games = [TGame.Valorbout, TGame.Crushwick];
    /// <summary>
    /// Null while nothing is stood in for; otherwise holds every undo step of the last StandIn.
    /// </summary>
    static Action? withdraw;

    public ModuleGameCommon Hub { get; private set; } = null!;

    /// <summary>Takes their place, until <see cref="Withdraw"/>.</summary>
    public static void StandIn()
    {
        // Without this, a second call would take the trial builders for the real ones and lose the
        // way back to those.
        Withdraw();
        // Only what is not yet built is added, so the undo leaves alone what was there before. If
        // Valorbout alone is built already, this holds Crushwick and TQuest.Game.
        Enum[] added = [.. games.Cast<Enum>().Append(TQuest.Game).Where(activity => !BuiltActivities.Has(activity))];
        BuiltActivities.Add(added);
        withdraw = () => BuiltActivities.Remove(added);
        foreach (var game in games)
        {
            var real = Scenes.Unregister($"{game}");
            Scenes.Register($"{game}", () => Build(game));
            // Null means no scene had that name, so undoing only unregisters the trial one;
            // otherwise the real builder is registered again.
            withdraw += real == null ? () => Scenes.Unregister($"{game}") : () => Scenes.Register($"{game}", real);
        }
    }

    public static void Withdraw()
    {
        withdraw?.Invoke();
        // Cleared so that a second call does nothing.
        withdraw = null;
    }

    static IEnumerable<SceneNode> Build(TGame game) => SceneBuilder.Scene(
        new TrialGame(game),
        [new CanvasNode(new GalleryCanvas()) { PanelTrialGame.Build() }],
        new("Scene") { ModuleGameCommon.Pictures() });

    protected override void InitializeInherit()
    {
        var settings = GetSelector().GetSettings<SettingsGames>();
        var level = settings.GetLastPlayedLevel(tGame);
        GetSelector().GetModule<ModuleCheats>();
        // The callback hands over the game and level while the module is being got, so the level
        // has to be read beforehand.
        Hub = GetSelector().GetModule<ModuleGameCommon>(beforeInitializeDispatcher: module =>
        {
            module.SetTGame(tGame);
            module.SetLevel(level);
        });
        Hub.OnActionLoadHome += () => GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadHome();
        Hub.OnActionLoadGame += (game, next) => GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadGame(game, next);
        Hub.OnActionResumeGame += Hub.ResumeState;
        Hub.OnActionTimeOut += Hub.FailState;
        // The game resumes before the bought amount is added; in Valorbout AddLimit ignores the
        // amount, so it only resumes.
        Hub.OnActionLimitBought += amount =>
        {
            Hub.ResumeState();
            AddLimit(amount);
        };
        SetViews();
        // A level without a holder counts as a limit of 0.
        AddLimit(settings.GetLevelHolder(tGame, level)?.limit ?? 0);

        var desk = GetSelector().GetPanel<PanelTrialGame>()!;
        desk.Enable();
        desk.buttonPause.OnClickAction += _ => Hub.PauseState();
        desk.buttonPoints.OnClickAction += button => Hub.AddPoints(PointsInTap, button.Rect, 5, 0);
        desk.buttonWin.OnClickAction += _ => Hub.WinState(Coins);
        desk.buttonFail.OnClickAction += _ => Hub.FailState();
    }

    void AddLimit(int amount)
    {
        if (tGame == TGame.Crushwick)
            Hub.TimeAdd(amount);
    }

    void SetViews()
    {
        var result = GetSelector().GetPanel<PanelGamesResultHorizontal>()!;
        var main = GetSelector().GetPanel<PanelGamesMainHorizontal>()!;
        var isTimed = tGame == TGame.Crushwick;
        // The restore amounts are 20 and 40 in Crushwick, where AddLimit passes them on as time,
        // and 1 and 2 in Valorbout.
        Hub.SetRestoreLimitAmount(isTimed ? 20 : 1, isTimed ? 40 : 2);
        result.SetViewState(PanelGamesResultBase.ViewState.Vertical);
        result.SetStepsType(isTimed ? PanelGamesResultBase.StepsType.Time : PanelGamesResultBase.StepsType.AvatarTeam1);
        main.SetViewLimitType(isTimed ? PanelGamesMainBase.LimitType.Time : PanelGamesMainBase.LimitType.None);
    }
}

sealed class PanelTrialGame : PanelBase
{
    [Set] internal ButtonControllerScalable buttonPause = null!;
    [Set] internal ButtonControllerScalable buttonPoints = null!;
    [Set] internal ButtonControllerScalable buttonWin = null!;
    [Set] internal ButtonControllerScalable buttonFail = null!;

    public static UiRect Build()
    {
        // Made before the tree, because the tree's initialiser fills the panel's button fields as
        // it hands each one on.
        var panel = new PanelTrialGame();
        var desk = new UiRect("PanelTrialGame")
        {
            panel,
            new UiRect("Lawn") { new UiImage(null) { Colour = Palette.Leaf } }.Stretch(),
            new UiButton(panel.buttonPause = new(), 100, -100, 130, Palette.Blue, Signs.Pause).Anchor(0, 1),
            Button(panel.buttonPoints = new(), 0, -60, Signs.Star),
            Button(panel.buttonWin = new(), -110, -280, Signs.Check),
            Button(panel.buttonFail = new(), 110, -280, Signs.Wrong),
        }.Stretch();
        panel.buttonPause.Closes = true;
        return desk;
    }

    /// <summary>
    /// Unless given, the name is the source text of the first argument, for example
    /// "panel.buttonWin = new()", so rewording a call in Build changes the name passed to UiButton.
    /// </summary>
    static UiRect Button(ButtonController button, float x, float y, Sprite sign, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, x, y, 170, Palette.Plate, sign, name);
}
