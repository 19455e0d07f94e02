namespace KAVRO.Events;

/// <summary>One cell of the road: an event's picture with its stars or a lock, and the paths on to the next row.</summary>
public sealed partial class ControllerInfoEventLevel : ControllerUiBase
{
    const float DisabledScale = 0.75f;
    const int LockWobble = 3;

    [Set] ButtonControllerScalable button;
    [Set] UiImage icon;

    /// <summary>The number of its row, while it is open.</summary>
    [Set] UiText label;
    [Set] UiRect labelPlate;
    [Set] UiRect fader;
    [Set] UiImage[] stars;
    [Set] UiRect levelIcon;
    [Set] UiText levelLabel;
    [Set] UiRect lockObject;
    [Set] UiRect again;
    [Set] UiImage[] pathEdges;
    [Set] UiImage[] paths;

    int starsCount;

    public event Action<ControllerInfoEventLevel>? OnActionSelect;

    public TEvent tEvent { get; private set; }
    public int level { get; private set; }
    public int slotPositionIndex { get; private set; }
    public int roadIndex { get; private set; }
    public bool isLocked { get; private set; }
    public bool isLockedByLevel { get; private set; }

    /// <summary>Where a cell stands in a row of so many, from the road's left edge.</summary>
    public static int GetX(int slotPositionIndex, int elementsCount) =>
        elementsCount > 3 ? 90 : 290 + 100 * (2 * slotPositionIndex - elementsCount + 1);

    protected override void EnableInherit()
    {
        isLocked = false;
        isLockedByLevel = false;
        starsCount = 0;
        icon.Colour = Colour.White;
        labelPlate.Object.Active = true;
        levelIcon.Object.Active = false;
        lockObject.Object.Active = false;
        again.Object.Active = false;
        fader.Object.Active = false;
        foreach (var image in stars.Concat(pathEdges).Concat(paths))
            image.Object.Active = false;
        button.OnClickAction += _ => ListenerClick();
    }

    void ListenerClick()
    {
        if (isLocked)
            (isLockedByLevel ? levelIcon : lockObject).Object.GetOrAdd<ModifierScaleChangeJelly>()
                .ActivateAttractAttentionOnce(LockWobble);
        OnActionSelect?.Invoke(this);
    }

    public void SetEvent(TEvent tEvent, int level, int slotPositionIndex, int roadIndex)
    {
        this.tEvent = tEvent;
        this.level = level;
        this.slotPositionIndex = slotPositionIndex;
        this.roadIndex = roadIndex;
        label.Text = $"{roadIndex + 1}";
        Object.Name = $"Row{roadIndex}{tEvent}";
    }

    public void SetLevelIcon(Sprite? sprite) => icon.Sprite = sprite;
    public int GetStarsCount() => starsCount;

    public void SetStarsCount(int starsCount)
    {
        this.starsCount = starsCount;
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Object.Active = true;
            stars[i].Sprite = i < starsCount ? Signs.Star : Signs.StarUnlit;
        }
    }

    public void SetLockedState()
    {
        isLocked = true;
        icon.Colour = lockedTint;
        labelPlate.Object.Active = false;
        lockObject.Object.Active = true;
    }

    /// <param name="level">The player's level that opens it.</param>
    public void SetLockedStateByLevel(int level)
    {
        SetLockedState();
        isLockedByLevel = true;
        levelIcon.Object.Active = true;
        levelLabel.Text = $"{level}";
    }

    /// <summary>It can be played once more, for better stars.</summary>
    public void ShowAgain() => again.Object.Active = true;

    /// <summary>Another cell of its row was chosen.</summary>
    public void SetDisabledState()
    {
        isLocked = true;
        Node.LocalScale = new(DisabledScale);
        button.SetActiveState(false);
        labelPlate.Object.Active = false;
        fader.Object.Active = true;
    }

    /// <param name="roadPathsToId">The cell of the next row to which a path leads; -1 for all of them.</param>
    public void ShowPath(int nextRoadElementsCount, int roadPathsToId)
    {
        for (var i = 0; i < Math.Min(nextRoadElementsCount, paths.Length); i++)
        {
            if (roadPathsToId != i && roadPathsToId != -1)
                continue;
            var across = GetX(i, nextRoadElementsCount) - (int)Rect.AnchoredPosition.X;
            var (edge, sand) = RoadPictures.Path(Math.Abs(across));
            Lay(pathEdges[i], edge, across);
            Lay(paths[i], sand, across);
        }
    }
}
