using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>Before a fight: fills the places with toys, and starts.</summary>
[Skill(SkillLayer.Panel)]
sealed class ToySelectionSkill : Skill
{
    const float Watching = 0.6f;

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
        Hands.Rest(Watching);
    }

    static bool IsReady(ControllerToySelect card) =>
        card.GetTToyTeam() == TToyTeam.Friends && card.GetState() == ControllerToySelect.State.Available && !card.IfLocked();

    public override void Leave() => Hands.Press(KeyName.Escape);
}
