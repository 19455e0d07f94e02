using KAVRO.Events;
using KAVRO.Events.Jam;

namespace KAVRO.Play;

/// <summary>Picks the berries that have a jar, once they have grown; it takes him a moment to find the next.</summary>
[Skill(SkillLayer.Game)]
sealed class JamSkill() : EventSkill(TEvent.Jam)
{
    const float Grown = 0.9f;

    /// <summary>In units of his hand's delay.</summary>
    const float Looking = 3;

    public override void Play()
    {
        var panel = World.Find<PanelEventJam>();
        var berry = Eyes.Tappable<ControllerBerry>(one => !one.IfHiding() && one.Node.LocalScale.X > Grown
            && (Hands.IsCareless || panel?.GetJar(one.GetBerryType()) is { } jar && Eyes.InView(jar.Node)));
        if (Hands.Tap(berry))
            Hands.Rest(Looking * Hands.Delay);
    }
}
