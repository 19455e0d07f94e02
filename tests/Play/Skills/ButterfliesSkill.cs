using KAVRO.Events;
using KAVRO.Events.Butterflies;

namespace KAVRO.Play;

/// <summary>Counts one by one when the flock has arrived, and now and then is off, the more often the larger it is.</summary>
[Skill(SkillLayer.Game)]
sealed class ButterfliesSkill() : EventSkill(TEvent.Butterflies)
{
    /// <summary>For each butterfly, in units of his hand's delay.</summary>
    const float Counting = 1.2f;
    const float SlipPerButterfly = 0.012f;

    bool hasCounted;

    public override void Play()
    {
        var answers = World.Find<PanelEventButterflies>()?.GetActiveButtons() ?? [];
        var flock = World.All<ControllerButterfly>().FindAll(one => one.task != ControllerButterfly.Task.Hide);
        if (answers is [] || !Hands.IsCareless && !flock.TrueForAll(one => Eyes.InView(one.Figure)))
            return;
        if (!hasCounted && !Hands.IsCareless)
        {
            hasCounted = true;
            Hands.Rest(flock.Count * Counting * Hands.Delay);
            return;
        }
        var slips = Hands.IsCareless || Hands.Dice.NextSingle() < SlipPerButterfly * flock.Count;
        var choice = slips ? answers[Hands.Dice.Next(answers.Count)] : answers.Find(one => one.GetValue() == flock.Count);
        if (!Hands.Tap(choice))
            return;
        hasCounted = false;
        Hands.Rest(2 * Hands.Delay);
    }
}
