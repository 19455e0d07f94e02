using KAVRO.Events;
using KAVRO.Home;

namespace KAVRO.Play;

/// <summary>One game of the road, from its start to its time-out.</summary>
abstract class EventSkill(TEvent tEvent) : Skill
{
    public override bool IsRunning => GameEngine.GetModuleEvent() is { } module && module.GetTEvent() == tEvent && !module.IfGameFinished();

    /// <summary>Nothing ends a level early.</summary>
    public override void Leave() { }

    /// <summary>Where something ends up that would come so far, but turns round at the limit on either side.</summary>
    protected static float Rebound(float value, float limit)
    {
        while (MathF.Abs(value) > limit)
            value = MathF.CopySign(2 * limit, value) - value;
        return value;
    }
}

/// <summary>The seconds after the time-out, in which the stars are paid.</summary>
[Skill(SkillLayer.Scene)]
sealed class EventOverSkill : Skill
{
    public override bool IsRunning => GameEngine.GetModuleEvent() != null;

    public override void Play() { }
    public override void Leave() { }

    /// <summary>Until the rooms are free again.</summary>
    [Number("eventPoints")]
    static int Points() => GameEngine.GetModuleEvent()?.GetPoints() ?? 0;

    [Number("eventStars")]
    static int Stars(TEvent tEvent, int level) => Saved.Get<SettingsEvents>().GetStarsOpenedCountForLevel(tEvent, [level]);

    [Number("eventOpened")]
    static int Opened(TEvent tEvent) => Saved.Get<SettingsEvents>().GetLastOpenedLevel(tEvent);
}
