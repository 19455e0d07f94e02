using KAVRO.Progression;
using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>Before a fight: fills the places with toys, wakes those that rest if there are coins to spare, and starts.</summary>
[Skill(SkillLayer.Panel)]
sealed class ToySelectionSkill : Skill
{
    const float Watching = 0.6f;
    const int CoinsToKeep = 60;

    public override bool IsRunning =>
        AtHome != null && World.Find<PanelToyAttack>()?.GetState() == PanelToyAttack.State.SelectToys;

    public override void Play()
    {
        if (World.Find<PanelToyAttack>() is not { } panel)
            return;
        if (panel.HasEmptySlots() && World.All<ControllerToySelect>().Find(IsReady) is { } hidden)
        {
            if (!Hands.Tap(Eyes.Tappable<ControllerToySelect>(IsReady)))
                ToyScreensSkill.ScrollTo(Hands, hidden.Node);
        }
        // half a team loses, and is then resting when the other half wakes up
        else if (!panel.HasEmptySlots())
            Hands.Tap("PanelToyAttack/buttonStart");
        else if (Saved.Get<SettingsItems>().GetItem(TItem.Coins) > CoinsToKeep
            && World.All<ControllerToySelect>().Find(card => card.IfLocked()) is { } resting
            && !Hands.Tap(resting.Node.Find("lockState")?.Find("lockStateButtonOpen")))
            ToyScreensSkill.ScrollTo(Hands, resting.Node);
        Hands.Rest(Watching);
    }

    static bool IsReady(ControllerToySelect card) =>
        card.GetTToyTeam() == TToyTeam.Friends && card.GetState() == ControllerToySelect.State.Available && !card.IfLocked();

    public override void Leave()
    {
        if (ToyFightSkill.MustFight)
            Play();
        else
            Hands.Press(KeyName.Escape);
    }
}
