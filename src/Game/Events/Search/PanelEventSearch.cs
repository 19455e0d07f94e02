/*
 * Keeps the list of foods on the field, and creates and dismisses them. A new food starts at a
 * hidden place and slides to a spot drawn from patches; a dismissed one leaves the list at once
 * and slides out to a hidden place. ModuleEventSearch counts and chooses from this list, so a
 * leaving food is neither counted nor chosen.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Search;

/// <summary>Foods, strewn round the pet and its cloud.</summary>
public sealed class PanelEventSearch : PanelBase
{
    const float LeastDistance = 150;
    const float DestroySeconds = 2.5f;

    /// <summary>
    /// From the top of the screen. Each is as likely as the others, and the large one stands there three times.
    /// </summary>
    static readonly (int Left, int Right, int Bottom, int Top)[] patches =
    [
        (-400, -140, -1205, -880),
        (-400, -140, -1205, -880),
        (340, 400, -1205, -880),
        (-400, 230, -800, -365),
        (-400, 230, -800, -365),
        (-400, 230, -800, -365),
        (-400, -270, -1600, -1205),
        (270, 400, -1600, -1205),
    ];

    /// <summary>
    /// Right, left and above the field, for arrival and departure alike; the patches reach only 400
    /// to either side.
    /// </summary>
    static readonly Vector2[] hiddenPlaces = [new(1200, -810), new(-1200, -810), new(0, 310)];

    readonly List<ControllerWishOption> controllerWishOptionList = [];
    ManagerEventSearch managerEventSearch;

    public event Action<ControllerWishOption>? OnControllerWishOptionClickAction;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelEventSearch Build()
    {
        var panel = new PanelEventSearch();
        _ = new UiRect(nameof(PanelEventSearch)) { panel }.Stretch();
        return panel;
    }

    protected override void InitializeInherit() => managerEventSearch = GetSelector().GetManager<ManagerEventSearch>();

    protected override DestroyRules DestroyInherit()
    {
        // Each call removes the last entry, which is what ends the loop; the delay leaves the
        // foods time to slide out.
        while (controllerWishOptionList is [.., var last])
            DisableControllerWishOption(last);
        return new() { delayTime = DestroySeconds };
    }

    /// <summary>Without those that are leaving.</summary>
    public IReadOnlyList<ControllerWishOption> GetControllerWishOptionList() => controllerWishOptionList;

    /// <returns>Nothing if the place that was drawn is taken.</returns>
    public ControllerWishOption? TryCreateControllerWishOption(Sprite icon, int idIcon)
    {
        // One draw out of eight entries: a patch listed three times gets 3/8 of the foods' tries,
        // one listed once 1/8.
        var (left, right, bottom, top) = Chance.Of(patches);
        var place = new Vector2(Chance.Int(left, right), Chance.Int(bottom, top));
        // Compares goals, not present places. A food bound for (0, -500) rules out (90, -600),
        // about 135 away, but not (100, -620), about 156 away.
        if (controllerWishOptionList.Exists(other => other.GetEnablePosition().IfCloserToTargetThan(place, LeastDistance)))
            return null;
        var option = managerEventSearch.Create<ControllerWishOption>(Chance.Of(hiddenPlaces), Node);
        option.MoveToActivatePosition(place, idIcon);
        option.SetIcon(icon);
        option.OnActionClick += tapped => OnControllerWishOptionClickAction?.Invoke(tapped);
        controllerWishOptionList.Add(option);
        return option;
    }

    public void DisableControllerWishOption(ControllerWishOption controller)
    {
        controllerWishOptionList.Remove(controller);
        controller.MoveToDeactivatePosition(Chance.Of(hiddenPlaces));
    }
}
