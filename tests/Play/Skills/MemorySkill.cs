using KAVRO.Events;
using KAVRO.Events.Memory;

namespace KAVRO.Play;

/// <summary>
/// Looks at the sample, and thinks. The more cards lie face down, the likelier he mistakes one; he never tries the same
/// twice. The careless one taps any that lies face down.
/// </summary>
[Skill(SkillLayer.Game)]
sealed class MemorySkill() : EventSkill(TEvent.Memory)
{
    /// <summary>In units of his hand's delay.</summary>
    const float Thinking = 4;
    const float SlipPerCard = 0.045f;

    readonly HashSet<ControllerMemoryCard> tried = [];
    Sprite? asked;

    public override void Play()
    {
        if (World.Find<PanelEventMemory>() is not { } panel || panel.GetSketchCard() is not { } sample
            || !Eyes.InView(sample.Node))
            return;
        var hidden = panel.GetCardsList().Where(card => !card.IfFrontSide() && !tried.Contains(card)).ToList();
        if (Hands.IsCareless)
        {
            Hands.Tap(hidden.ElementAtOrDefault(Hands.Dice.Next(hidden.Count)));
            return;
        }
        if (asked != sample.GetMaterial())
        {
            asked = sample.GetMaterial();
            tried.Clear();
            Hands.Rest(Thinking * Hands.Delay);
            return;
        }
        if (hidden.Find(card => card.GetMaterial() == asked) is not { } right)
            return;
        var choice = Hands.Dice.NextSingle() < SlipPerCard * hidden.Count ? hidden[Hands.Dice.Next(hidden.Count)] : right;
        if (!Hands.Tap(choice))
            return;
        if (choice != right)
            tried.Add(choice);
        Hands.Rest(2 * Hands.Delay + (choice == right ? 0 : Numbers.LockedSeconds));
    }
}
