/*
 * Describes the fight's scene and has it ready before anyone asks for it. Register runs when the
 * module loads and hands Build to Scenes under the game's name. Build then puts together the
 * engine, the canvas with its panels, and a root node that holds the arena from Field, the common
 * pictures and the preloads from Later. Field can also be called by itself with other spell
 * animations.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>What stands in the fight's scene when it opens.</summary>
public static class FightScene
{
    /// <summary>
    /// Later fetches each sound by the name of its enum member, so the spelling here is part of the
    /// key and a renamed member needs its sound renamed too.
    /// </summary>
    public static readonly MusicType[] Sounds =
    [
        MusicType.bot_death, MusicType.Bullet_fall_fire_explosian, MusicType.Bullet_fall_heal_explosian,
        MusicType.Bullet_fire_explosian, MusicType.Bullet_fire_launch, MusicType.Spell_Lightning_damage,
        MusicType.Spell_Mass_Heal, MusicType.Spell_Mass_Pull, MusicType.Robot_death, MusicType.Robot_support_death,
        MusicType.Robot_support_cast, MusicType.event_win, MusicType.event_lose,
    ];

    /// <summary>
    /// Lazy, so Precompiler.Around is called on the first Field and not again, however often the
    /// scene is built.
    /// </summary>
    static readonly Lazy<Task> compiling = Precompiler.Around(typeof(FightScene));

    [ModuleInitializer]
    internal static void Register() => Scenes.Register($"{TGame.Valorbout}", Build);

    static IEnumerable<SceneNode> Build() => SceneBuilder.Scene(
        new GameEngineValorbout(),
        [
            new CanvasNode(new CanvasInterface())
            {
                PanelClicksListener.Build(),
                PanelBottom.Build(new PanelBottomLeft(), isRight: false),
                PanelBottom.Build(new PanelBottomRight(), isRight: true),
                PanelButtonsMain.Build(new()),
                PanelTeamCount.Build(),
            },
        ],
        new($"{TGame.Valorbout}") { Field(CommonSettings.MatchBooks()), ModuleGameCommon.Pictures(), Later() });

    /// <summary>The arena with its camera, and all that fighters and spells look for.</summary>
    public static SceneNode Field(SpellAnimationsSettings.SpellAnimation[] books)
    {
        // Reading Value is what sets it going; the task is dropped without waiting, so the field
        // does not depend on its end.
        _ = compiling.Value;
        // Kept in a variable because the same instance goes into the node and also names the
        // prefabs to preload below.
        var fighters = new HumanoidManagerSettings();
        return new("Field")
        {
            new CommonSettings(),
            new TeamsManagerSettings(),
            new CardsManager(),
            new SpellsManager(),
            fighters,
            new BotSettings(),
            new ModifiersSettings(),
            new MoveToPointManager(),
            new PlayersManager(),
            new BulletsSettings(),
            new BulletsManagerSettings(),
            new SpellAnimationsSettings(books),
            new GroundSignalsManager(),
            new GroundSignalsManagerSettings(),
            new Preload { fighters.botPrefab, fighters.bioRobotPrefab, fighters.robotPrefab, fighters.robotSupportPrefab },
            Arena.Node(),
            ArenaLayout.Ground(),
            ArenaLayout.Waypoints(),
            ArenaLayout.View(),
        };
    }

    /// <summary>
    /// Gathers what spells and signs need in the middle of a fight: card pictures, sounds, bars and
    /// marks.
    /// </summary>
    static Preload Later() => new()
    {
        RepositoryCards.spells.Select(spell => spell.card),
        Sounds.Select(sound => SoundShelf.Get($"{sound}")),
        SpellSigns.OurBar,
        SpellSigns.TheirBar,
        SpellSigns.BarFill,
        SpellSigns.Ring,
        SpellSigns.Reach,
        SpellSigns.Target,
        Signs.Hand,
        Signs.HandPressed,
    };
}

public sealed class CanvasInterface : CanvasInterfaceBase;

public sealed class SocMain(CameraController cameraController) : SocBase
{
    public CameraController GetCameraController() => cameraController;
}
