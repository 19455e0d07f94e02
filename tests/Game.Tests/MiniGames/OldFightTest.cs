using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Play;

namespace KAVRO.Tests.MiniGames;

/// <summary>The scene of the older display. In each team the avatar comes first; all stand still in two rows.</summary>
public abstract class OldFightTest : FightTest
{
    protected static BotController Ours(int index) => (BotController)Team(1)[index];
    protected static BotController Theirs(int index) => (BotController)Team(2)[index];
    protected static T Part<T>() where T : class => OldFightScene.Part<T>();
    protected static CardsManager Shop => ObjectReferences.cardsManager;

    protected static void OpenOld()
    {
        // the robot registers its scenes only when its code is first used
        RuntimeHelpers.RunModuleConstructor(typeof(OldFightScene).Module.ModuleHandle);
        Scenes.Open(nameof(OldFightScene));
        Frames(1);
        Theirs(0).GetPlayerAi()!.Deactivate();
        foreach (var fighter in Team(1).Concat(Team(2)))
            fighter.GetHumanoidAi().DeactivateBotAi();
        Line(Team(1), 0, -6, 1.5f);
        Line(Team(2), 0, -2, 1.5f);
        Seconds(1.5);
    }

    protected static Vector2 PixelOf(Vector3 place)
    {
        var pixel = Camera.Main!.ToScreen(place);
        return new(pixel.X, pixel.Y);
    }
}
