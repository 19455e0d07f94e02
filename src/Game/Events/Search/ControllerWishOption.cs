/*
 * A tappable food that slides in, may slide to other places and at last slides out to be
 * destroyed. PanelEventSearch creates it at a hidden place, sends it in with
 * MoveToActivatePosition and dismisses it with MoveToDeactivatePosition; these moves and the
 * trades between go through Slide. Taps are only passed on as OnActionClick, and the listener
 * judges them by the wish id.
 */
namespace KAVRO.Events.Search;

/// <summary>One food among those to be searched.</summary>
public sealed class ControllerWishOption : ControllerUiBase, IPointerClick
{
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 1400 };

    [Set] UiImage icon;
    [Set] TapAnswer answer;

    Vector2 enablePosition;
    int wishId;
    bool isActive;

    public event Action<ControllerWishOption>? OnActionClick;

    internal static ControllerWishOption Build()
    {
        var option = new ControllerWishOption();
        _ = new UiRect(nameof(ControllerWishOption), 0, 0, 144, 144)
        {
            option,
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiSign(Signs.Glow, 0, 0, 250),
            TapAnswer.Build(option.answer = new(), new UiRect(option.icon = new())),
        }.Anchor(0.5f, 1);
        return option;
    }

    /// <summary>
    /// Starts as not active; until MoveToActivatePosition runs, IfCanMove stays false.
    /// </summary>
    protected override void EnableInherit()
    {
        isActive = false;
        answer.Rest();
    }

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        OnActionClick?.Invoke(this);
    }

    /// <summary>Where it was last sent.</summary>
    public Vector2 GetEnablePosition() => enablePosition;
    /// <summary>
    /// Index into the module's wishIcons; several foods may share it once each picture is already
    /// out.
    /// </summary>
    public int GetWishId() => wishId;
    public TapAnswer GetTapAnswer() => answer;

    /// <summary>On the field, and not leaving.</summary>
    public bool IfActive() => isActive;
    public bool IfCanMove() => isActive && !GetModifier<ModifierMoveTo>().IfActive();

    public void SetIcon(Sprite sprite)
    {
        icon.Sprite = sprite;
        icon.Rect.SizeDelta = sprite.Size;
    }

    public void MoveToActivatePosition(Vector2 position, int wishId)
    {
        isActive = true;
        this.wishId = wishId;
        MoveToPosition(position);
    }

    public void MoveToPosition(Vector2 position) => Slide(position, ModifierMoveTo.BehaviourOnMovingFinish.None);

    /// <summary>It is destroyed on arrival.</summary>
    public void MoveToDeactivatePosition(Vector2 position)
    {
        isActive = false;
        Slide(position, ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);
    }

    void Slide(Vector2 position, ModifierMoveTo.BehaviourOnMovingFinish then)
    {
        // Set at the start of the slide, so it names the goal and not the present place; the panel
        // measures its spacing from it, also against foods still on their way.
        enablePosition = position;
        GetModifier<ModifierMoveTo>().Activate(new(position, 0), sliding, then);
    }
}
