/*
 * Lays out the places of a level road and scrolls the road so that the player's place comes to a
 * fixed height. InitializeInherit fetches the manager that CreateLevels needs; AddLevelHelper then
 * adds the places one by one, and SetPlayerLevel sets the pin on one of them. The cursor nextX,
 * nextY, nextXSide and extraStepY lives on between calls, so places must be added in rising order.
 * Looking up a place fails while the list is empty.
 */
namespace KAVRO.Progression;

/// <summary>A winding road with a place for each level, that the pet climbs.</summary>
public sealed partial class PanelLevelUp : PanelBase
{
    const float playerAbove = 160;
    /// <summary>
    /// Height at which the player's place comes to rest, not the pin: that stands playerAbove
    /// higher, at 906.
    /// </summary>
    const float playerOnScreen = 746;
    const float width = 1080;

    /// <summary>Room for the pin with the dog on the last place, below the hedge.</summary>
    const float beyondLast = 420;

    public event Action? OnCloseClickAction;

    [Set] ButtonControllerScalable closeButton;
    [Set] UiRect containerLevels;
    [Set] UiRect player;
    [Set] UiRect hedge;
    [Set] UiImage face;
    ManagerLevelUp managerLevelUp;
    readonly List<ControllerLevelHelper> controllerLevelHelperList = [];
    int nextXSide = 1;
    int nextX = -430;
    int nextY = 150;
    int extraStepY = 4;

    protected override void InitializeInherit()
    {
        managerLevelUp = GetSelector().GetManager<ManagerLevelUp>();
        closeButton.OnClickAction += _ => OnCloseClickAction?.Invoke();
    }

    protected override void EnableInherit() => Get<Animator>()!.Trigger("ActionShow");

    protected override DestroyRules DestroyInherit()
    {
        Get<Animator>()!.Trigger("ActionHide");
        return new() { delayTime = UiBackdrop.FadeOutSeconds };
    }

    public void CreateLevels(int levels)
    {
        for (var level = 1; level <= levels; level++)
            AddLevelHelper(managerLevelUp.CreateControllerLevelHelper(default, containerLevels, level));
    }

    /// <summary>Three places to one side, then three to the other.</summary>
    public void AddLevelHelper(ControllerLevelHelper controller)
    {
        controllerLevelHelperList.Add(controller);
        var n = controllerLevelHelperList.Count;
        // The number comes from the list's count and replaces the level the controller was made
        // with, so level n stays at index n - 1.
        controller.SetLevel(n);
        controller.Rect.AnchoredPosition = new(nextX, nextY);
        nextX += nextXSide * 287;
        nextY += 100;
        // x has already moved on when the side turns, so the fourth place still goes outward:
        // (-430, 150), (-143, 250), (144, 350), (431, 510), and then back to (144, 670).
        if (n % 3 == 0)
            (nextY, nextXSide) = (nextY + 60, -nextXSide);
        if (n == extraStepY)
            (nextY, extraStepY) = (nextY + 60, n + 3);
        containerLevels.SetSize(new(width, nextY + beyondLast));
        player.SiblingIndex = int.MaxValue;
    }

    /// <summary>
    /// Needs a level of 1 or more, as 0 would look up index -1. Presents are hidden up to and
    /// including this level.
    /// </summary>
    public void SetPlayerLevel(int level)
    {
        player.AnchoredPosition = GetLevelPositionForPlayer(level);
        for (var i = 0; i < Math.Min(level, controllerLevelHelperList.Count); i++)
            controllerLevelHelperList[i].HidePresent(false);
        // The road moves, not the view: level 7 lies at y 930, so the container goes to 746 - 930
        // = -184.
        containerLevels.AnchoredPosition = new(0, playerOnScreen - GetLevelController(level).Rect.AnchoredPosition.Y);
    }

    public Vector2 GetLevelPositionForPlayer(int level) => GetLevelController(level).Rect.AnchoredPosition + new Vector2(0, playerAbove);

    /// <summary>Beyond the last place there is the last one.</summary>
    public ControllerLevelHelper GetLevelController(int level) => controllerLevelHelperList[Math.Min(level, controllerLevelHelperList.Count) - 1];

    public UiRect GetPlayerTransform() => player;

    public void SetCloseButtonActive(bool value)
    {
        closeButton.Object.Active = value;
        hedge.Object.Active = value;
    }

    /// <summary>The player's own dog looks out of the pin.</summary>
    public void SetDogLook(DogLook look) => face.Sprite = look.Portrait("PinFace", dog => dog.Mood("smile 1"), 180, 170,
        new() { Pitch = 0, Yaw = 180, Scale = 29, Aim = new(0, 3.05f, 0), Pivot = new(0.5f, 0) });
}
