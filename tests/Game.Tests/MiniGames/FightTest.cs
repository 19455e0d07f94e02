/*
 * Opens the spell fight scene at a chosen level and gives derived tests the means to place, hurt
 * and measure fighters. Open has to run first, because Match, and Bullets through it, are set
 * there. After it the fighters stand still, so a test decides who moves.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Play;
using KAVRO.Progression;

namespace KAVRO.Tests.MiniGames;

/// <summary>A real match, whose fighters stand where they are put until they are told to think.</summary>
public abstract class FightTest : WorldTest
{
    protected GameEngineValorbout Match { get; private set; } = null!;
    protected static SpellsManager Spells => ObjectReferences.spellsManager;
    protected ManagerBullets Bullets => Match.GetSelector().GetManager<ManagerBullets>();
    protected static List<BulletController> InFlight => ObjectReferences.bulletsManagerSettings.GetBulletControllers();
    protected static int Points => World.Find<PanelGamesMainHorizontal>()!.GetPoints();

    /// <summary>
    /// Asks for the team anew at each call and copies it into an array, so a fighter held from an
    /// earlier call may have been replaced since.
    /// </summary>
    protected static HumanoidController[] Team(int team) => [.. SpellFightSkill.Team(team)];

    /// <summary>Ours stand in the south-west corner, theirs in the north-east one.</summary>
    protected void Open(int level)
    {
        // The level is saved before the scene is opened, so that the match starts with it.
        Saved.WithoutScene().GetSettings<SettingsGames>().SetLastPlayedGame(TGame.Valorbout, level);
        Scenes.Open("Valorbout");
        Frames(1);
        Match = (GameEngineValorbout)World.Find<GameFramework>()!.GetGameEngineBase();
        Line(Team(1), -5, -9, 1.5f);
        Line(Team(2), 2, 6, 1.5f);
        foreach (var fighter in Team(1).Concat(Team(2)))
        {
            // Fighters who are no BotController, or have no player AI, are passed over by the
            // second call.
            fighter.GetHumanoidAi().DeactivateBotAi();
            (fighter as BotController)?.GetPlayerAi()?.Deactivate();
        }
        Seconds(1);
    }

    /// <summary>In a row along x.</summary>
    protected static HumanoidController[] Line(HumanoidController[] fighters, float x, float z, float apart)
    {
        for (var i = 0; i < fighters.Length; i++)
        {
            fighters[i].MoveToWarp(new(x + i * apart, 0, z));
            fighters[i].EnableFightMode();
        }
        return fighters;
    }

    protected static int[] Lost(params HumanoidController[] fighters) =>
        Array.ConvertAll(fighters, fighter => fighter.GetTotalHealth() - fighter.GetHealth());

    /// <summary>
    /// Goes through Damage like any hit, so a fighter who can not be hurt at the moment survives
    /// it.
    /// </summary>
    protected static void Kill(params HumanoidController[] fighters) =>
        Array.ForEach(fighters, fighter => fighter.Damage(9999, SpellType.NONE, 0));

    protected static bool Shows(string name) => Finder.Find(name) != null;

    /// <summary>
    /// Holds the button for the given frames and lets go slip pixels further along y, which makes a
    /// short drag.
    /// </summary>
    protected static void Tap(Vector2 pixel, int frames = 1, float slip = 0)
    {
        Input.PutButton(0, true, pixel);
        Frames(frames);
        Input.PutButton(0, false, pixel + new Vector2(0, slip));
        Frames(1);
    }

    protected static void Tap(string name) => Tap(Finder.PixelOf(Finder.Find(name)!));
}
