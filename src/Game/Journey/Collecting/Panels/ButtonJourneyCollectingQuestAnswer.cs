/*
 * Runs one answer button: what it shows, whether it is the right one, and the report of a tap.
 * Each time the button is enabled it forgets its verdict, so the riddle has to mark the right
 * answer after activating it. The riddle then sets a text or a picture, and ShowVerdict plays the
 * motion that fits the mark.
 */
using KAVRO.Events;

namespace KAVRO.Journey.Collecting;

/// <summary>One answer to a riddle, with the point that it is worth as long as it stands.</summary>
public sealed partial class ButtonJourneyCollectingQuestAnswer : ButtonAnswerBase
{
    Vector2 valueImageRectTransformSizeDelta;
    bool isCorrect;

    public event Action<ButtonJourneyCollectingQuestAnswer>? OnActionClick;

    /// <summary>
    /// Kept before ImageSetNativeSize can change it, so that SetValueImage can bring the size back.
    /// </summary>
    protected override void InitializeInherit() => valueImageRectTransformSizeDelta = valueImage.Rect.SizeDelta;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        isCorrect = false;
        tapAnswer.Rest();
        button.OnClickAction += _ => OnActionClick?.Invoke(this);
    }

    public bool IfCorrect() => isCorrect;
    public void SetCorrectState(bool value) => isCorrect = value;

    /// <summary>What its value stands on.</summary>
    public UiRect GetFace() => face;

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
        // Size and rotation are put back for each new picture, or those of an earlier riddle would
        // stay. Call SetImageRotation and ImageSetNativeSize after this method, since it undoes
        // both.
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
    /// <summary>
    /// Without a sprite the size becomes zero.
    /// </summary>
    public void ImageSetNativeSize() => valueImage.Rect.SizeDelta = valueImage.Sprite?.Size ?? default;
}
