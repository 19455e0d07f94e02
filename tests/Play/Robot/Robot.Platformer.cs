namespace KAVRO.Play;

// steps for the platformer
partial class Robot
{
    /// <summary>steer pointer, steer keys: with what the platformer's buttons are pressed from now on. Keys, otherwise.</summary>
    void DoSteer(Step step) => PlatformerSkill.UsePointer(step.OneOf(0, "keys", "pointer") == "pointer");

    /// <summary>carry 250: puts the hero so far along its level, to the right or upwards.</summary>
    void DoCarry(Step step)
    {
        var hero = PlatformerSkill.Hero.Node;
        var way = step.Number(0, "the place");
        hero.LocalPosition = Screen.Turned ? hero.LocalPosition with { Y = way } : hero.LocalPosition with { X = way };
        Frames(1);
    }

    /// <summary>replay: the level is built anew in its scene, which no button asks for.</summary>
    void DoReplay(Step step) =>
        (World.Find<Framework.GameFramework>()?.GetGameEngineBase() as MiniGames.Platformer.GameEngineBramblit
            ?? throw new PlayException("no platformer is open")).ActionLevelReplay();

    /// <summary>hurt 3: the hero is hit so many times.</summary>
    void DoHurt(Step step)
    {
        for (var left = step.Number(0, "the hits"); left > 0; left--)
            PlatformerSkill.Hero.Damage();
        Frames(1);
    }
}
