namespace KAVRO.Toys;

/// <summary>The map of the neighbourhood, on which the pet hops from its own house to one of five others.</summary>
public sealed partial class PanelGuestHiking : PanelBase
{
    const float Speed = 500;

    [Set] MoveToUi player;

    public event Action? OnPlayerMoveFinishedAction;

    protected override void InitializeInherit() => player.OnMovingFinishAction += _ => OnPlayerMoveFinishedAction?.Invoke();

    protected override void EnableInherit()
    {
        Object.Active = true;
        var goal = Chance.Of(Neighbourhood.Neighbours);
        ShowWay(goal);
        player.Rect.AnchoredPosition = Neighbourhood.Home;
        player.Activate(new Vector3(goal, 0), new() { moveSpeed = Speed });
    }

    protected override DisableRules? DisableInherit()
    {
        player.Deactivate();
        Object.Active = false;
        return null;
    }
}
