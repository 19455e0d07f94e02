namespace KAVRO.Events;

/// <summary>An answer that comes up from the lower edge, with a star that is lit as long as it stands.</summary>
public abstract class ButtonAnswerBase : ControllerUiBase
{
    protected const float HiddenY = -250;
    const float ShownY = 230;
    const float LightingSpeed = 1;
    const float DimmingSpeed = 7;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] protected ButtonControllerScalable button;
    [Set] protected BonusStar star;

    bool isActive;

    protected override void EnableInherit() => isActive = false;

    public bool IfActive() => isActive;
    public UiRect GetStarContainer() => star.Rect;

    public void Activate() => Slide(isShown: true, ShownY, LightingSpeed);
    public void Deactivate() => Slide(isShown: false, HiddenY, DimmingSpeed);

    void Slide(bool isShown, float y, float starSpeed)
    {
        isActive = isShown;
        GetMoveTo().Activate(new Vector3(Rect.AnchoredPosition.X, y, 0), sliding);
        star.Light(isShown, starSpeed);
    }
}
