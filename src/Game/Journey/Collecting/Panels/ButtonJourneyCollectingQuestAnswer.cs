namespace KAVRO.Journey.Collecting;

/// <summary>One answer to a riddle, with the point that it is worth as long as it stands.</summary>
public sealed partial class ButtonJourneyCollectingQuestAnswer : ControllerUiBase
{
    const float ShownY = 230;
    const float HiddenY = -250;
    const float LightingSpeed = 1;
    const float DimmingSpeed = 7;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    Vector2 valueImageRectTransformSizeDelta;
    bool isActive;
    bool isCorrect;

    public event Action<ButtonJourneyCollectingQuestAnswer>? OnActionClick;

    protected override void InitializeInherit() => valueImageRectTransformSizeDelta = valueImage.Rect.SizeDelta;

    protected override void EnableInherit()
    {
        isActive = false;
        isCorrect = false;
        tapAnswer.Rest();
        button.OnClickAction += _ => OnActionClick?.Invoke(this);
    }

    public bool IfActive() => isActive;
    public bool IfCorrect() => isCorrect;
    public void SetCorrectState(bool value) => isCorrect = value;
    public UiRect GetStarContainer() => star.Rect;

    /// <summary>What its value stands on.</summary>
    public UiRect GetFace() => face;

    public void Activate() => Slide(isShown: true, ShownY, LightingSpeed);
    public void Deactivate() => Slide(isShown: false, HiddenY, DimmingSpeed);

    void Slide(bool isShown, float y, float starSpeed)
    {
        isActive = isShown;
        GetMoveTo().Activate(new Vector3(Rect.AnchoredPosition.X, y, 0), sliding);
        star.Light(isShown, starSpeed);
    }

    /// <summary>Bounces if it is the right one, else shakes.</summary>
    public void ShowVerdict()
    {
        if (isCorrect)
            tapAnswer.Hit();
        else
            tapAnswer.Miss();
    }

    public void SetValueText(string value)
    {
        SetValueEmpty();
        valueText.Object.Active = true;
        valueText.Text = value;
    }

    public void SetValueImage(Sprite value, Sprite? background)
    {
        SetValueEmpty();
        valueImageContainer.Object.Active = true;
        valueImage.Sprite = value;
        valueImage.Rect.SizeDelta = valueImageRectTransformSizeDelta;
        SetImageRotation(Quaternion.Identity);
        valueImageBackground.Object.Active = background != null;
        valueImageBackground.Sprite = background;
    }

    public void SetValueEmpty()
    {
        valueImageContainer.Object.Active = false;
        valueText.Object.Active = false;
    }

    public void SetImageRotation(Quaternion rotation) => valueImage.Node.LocalRotation = rotation;
    public void ImageSetNativeSize() => valueImage.Rect.SizeDelta = valueImage.Sprite?.Size ?? default;
}
