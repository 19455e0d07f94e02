/*
 * Shows a count that slides in when the panel is enabled and out when it is disabled. The slide
 * moves the whole panel, while SetViewState moves only the container inside it, so either can
 * change without upsetting the other.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>How many enemies are still to be beaten.</summary>
public sealed partial class PanelTeamCount : PanelBase
{
    public enum ViewState { Default, WithAnotherLimiter }

    const float HiddenY = 290;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] UiRect team1CountContainer;
    [Set] UiText team1TotalCountText;

    protected override void InitializeInherit() => SetViewState(ViewState.Default);

    protected override void EnableInherit() => SlideTo(0);

    protected override DisableRules? DisableInherit()
    {
        SlideTo(HiddenY);
        return null;
    }

    /// <summary>
    /// The other state puts the counter 415 units further along, at 640 instead of 225, and at the
    /// same height.
    /// </summary>
    public void SetViewState(ViewState viewState) =>
        team1CountContainer.AnchoredPosition = new(viewState == ViewState.Default ? 225 : 640, -160);

    /// <summary>Only the second is shown.</summary>
    public void UpdateTeamsCount(int team1TotalCount, int team2TotalCount) => team1TotalCountText.Text = $"{team2TotalCount}";

    void SlideTo(float y) => GetModifier<ModifierMoveTo>().Activate(new(0, y, 0), sliding);
}
