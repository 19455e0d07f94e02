/*
 * Registers a scene with three buttons on a plain wall, to try the level bar without a home.
 * PanelPurseDesk.Build makes the panel and its buttons, and PurseScene finds that panel when it
 * initializes and ties an action to each button. One adds experience, one plays the leaves, and
 * one opens the level road. The handlers share the level settings, which are fetched before any of
 * them is attached.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Progression;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The level bar and all that it opens, without a home: earning and spending at the tap of a button.</summary>
sealed class PurseScene : GameEngineBase
{
    SettingsLevel levels = null!;

    /// <summary>
    /// Passes a lambda, so loading the module only makes the scene known by its name.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(PurseScene), () => SceneBuilder.Scene(
        new PurseScene(), [new CanvasNode(new GalleryCanvas()) { PanelPurseDesk.Build() }], new("Scene")));

    protected override void InitializeInherit()
    {
        levels = GetSelector().GetSettings<SettingsLevel>();
        var desk = GetSelector().GetPanel<PanelPurseDesk>()!;
        desk.Enable();
        desk.buttonQuest.OnClickAction += _ => levels.AddExp(2, true);
        GetSelector().GetModule<ModuleCheats>();
        desk.buttonLeaves.OnClickAction += _ => desk.StartRoutine(Rustle());
        // Whether a level-up is waiting is asked at each tap, not once at the start.
        desk.buttonRoad.OnClickAction += _ => OpenRoad(levels.HasLevelUpAction());
    }

    /// <summary>Closes the leaves, and opens them a second later.</summary>
    IEnumerator Rustle()
    {
        var leaves = GetSelector().GetManager<ManagerUiLeaves>();
        // Gives back control each frame until a second of game time has passed, so the game runs
        // on meanwhile.
        for (var end = Clock.Now + 1; Clock.Now < end;)
            yield return null;
        leaves.Destroy();
    }

    void OpenRoad(bool isLevelUp)
    {
        var road = GetSelector().GetModule<ModuleLevelUp>();
        // Passes the level less the level-ups still waiting: at level 5 with 2 waiting, that is 3.
        road.Activate(isLevelUp, levels.GetCurrentLevel() - levels.GetLevelUpAction());
        road.OnCloseAction += () =>
        {
            // Uses the answer from the opening; a road opened with nothing waiting takes nothing
            // off when closed.
            if (isLevelUp)
                levels.ReduceLevelUpAction();
            road.Destroy();
        };
    }
}

sealed class PanelPurseDesk : PanelBase
{
    [Set] internal ButtonControllerScalable buttonQuest = null!, buttonRoad = null!, buttonLeaves = null!;

    public static UiRect Build()
    {
        // Made before the tree, because the buttons are stored in its fields while the tree is put
        // together; the handlers rely on them.
        var panel = new PanelPurseDesk();
        return new UiRect("PanelPurseDesk")
        {
            panel,
            new UiRect("Wall") { new UiImage(null) { Colour = Palette.Wall } }.Stretch(),
            new UiButton(panel.buttonQuest = new(), 0, 100, 420, 130, Palette.Violet) { new UiLabel(new UiText("Quest", 56)) },
            new UiButton(panel.buttonLeaves = new(), 0, -220, 420, 130, Palette.Go) { new UiLabel(new UiText("Leaves", 56)) },
            new UiButton(panel.buttonRoad = new(), 0, -60, 420, 130, Palette.Blue) { new UiLabel(new UiText("Road", 56)) },
        }.Stretch();
    }
}
