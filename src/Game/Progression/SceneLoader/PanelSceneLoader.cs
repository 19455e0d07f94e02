namespace KAVRO.Progression;

/// <summary>Covers a scene that ends: a splash, a bar that fills while the next scene gets ready, and a closing cover.</summary>
public sealed partial class PanelSceneLoader : PanelBase
{
    enum Task { NONE, FILL }

    /// <summary>The splash's opacity at which nothing shines through any more.</summary>
    const float MistIsThick = 0.25f;

    static readonly Colour mistColour = Colour.Hex("DDF0FB");

    /// <summary>Hides the old scene before the splash is clear, or two pictures would lie in each other.</summary>
    [Set] UiImage mist;

    [Set] UiImage substrateLvl1;
    [Set] UiImage substrateLvl2;
    [Set] UiImage progressbarBack;
    [Set] UiImage progressbarFront;
    [Set] UiRect progressbar;

    bool hasOwnSplash;

    /// <summary>Speeds are parts a second.</summary>
    float pgCurrentValue;
    float pgFinalValue = 1;
    float pgFillSpeed = 1;
    float pgShowSpeed = 2.5f;
    float subsShowSpeedLvl1 = 2.5f;
    float subsShowSpeedLvl2 = 2.5f;

    Task task;
    bool taskShowProgressBar;
    bool taskHideProgressBar;
    bool taskSubstrateLvl2Show;
    bool taskSubstrateLvl1Show;
    float taskSubstrateLvl1ShowValue;

    /// <summary>The bar has come to its target; told in each frame from then on.</summary>
    public event Action? OnFilledAction;

    public event Action? OnProgressbarHidedAction, OnSubstrateLvl2ShowAction, OnSubstrateLvl1ShowAction;

    protected override void InitializeInherit() => TaskShowProgressBar();

    protected override void UpdateInherit()
    {
        if (task == Task.FILL)
        {
            pgCurrentValue += Clock.Delta * pgFillSpeed;
            if (pgCurrentValue > pgFinalValue)
            {
                pgCurrentValue = pgFinalValue;
                OnFilledAction?.Invoke();
            }
            progressbarFront.FillAmount = pgCurrentValue;
        }
        if (taskShowProgressBar)
            taskShowProgressBar = Fade(pgShowSpeed, progressbarBack, progressbarFront) < 1;
        else if (taskHideProgressBar && Fade(-pgShowSpeed, progressbarBack, progressbarFront) <= 0)
        {
            taskHideProgressBar = false;
            OnProgressbarHidedAction?.Invoke();
        }
        if (taskSubstrateLvl1Show && Fade(subsShowSpeedLvl1, substrateLvl1) >= taskSubstrateLvl1ShowValue)
        {
            taskSubstrateLvl1Show = false;
            substrateLvl1.Colour = Colour.White.WithAlpha(taskSubstrateLvl1ShowValue);
            OnSubstrateLvl1ShowAction?.Invoke();
        }
        if (hasOwnSplash)
            mist.Colour = mistColour.WithAlpha(MathF.Min(substrateLvl1.Colour.A / MistIsThick, 1));
        if (taskSubstrateLvl2Show && Fade(subsShowSpeedLvl2, substrateLvl2) >= 1)
        {
            taskSubstrateLvl2Show = false;
            OnSubstrateLvl2ShowAction?.Invoke();
        }
    }

    /// <summary>One frame of it; gives the new opacity.</summary>
    static float Fade(float speed, params ReadOnlySpan<UiImage> images)
    {
        var opacity = images[0].Colour.A + speed * Clock.Delta;
        foreach (var image in images)
            image.Colour = Colour.White.WithAlpha(opacity);
        return opacity;
    }

    public void TaskFill(float value) => (task, pgFinalValue) = (Task.FILL, value);
    public void TaskShowProgressBar() => (taskShowProgressBar, taskHideProgressBar) = (true, false);
    public void TaskHideProgressBar() => (taskShowProgressBar, taskHideProgressBar) = (false, true);
    public void TaskSubstrateLvl1Show(float showValue) => (taskSubstrateLvl1Show, taskSubstrateLvl1ShowValue) = (true, showValue);
    public void TaskSubstrateLvl2Show() => taskSubstrateLvl2Show = true;

    public void SetPanelRotation(float value) => Rect.LocalEuler = new(0, 0, value);
    public void SetSpritesScale(Vector2 size) => substrateLvl1.Rect.SizeDelta = substrateLvl2.Rect.SizeDelta = size;
    public void SetProgressBarPosition(Vector2 position) => progressbar.AnchoredPosition = position;

    public void SetFadeSceneSprite(Sprite? fadeSceneSpriteLvl1, Sprite? fadeSceneSpriteLvl2)
    {
        // through the clouds the old scene is meant to be seen
        hasOwnSplash = fadeSceneSpriteLvl1 != null && fadeSceneSpriteLvl1 != Splashes.Clouds;
        substrateLvl1.Sprite = fadeSceneSpriteLvl1 ?? substrateLvl1.Sprite;
        substrateLvl2.Sprite = fadeSceneSpriteLvl2 ?? substrateLvl2.Sprite;
    }

    public void SetSubsShowSpeed(float subsShowSpeedLvl1, float subsShowSpeedLvl2)
    {
        if (subsShowSpeedLvl1 != 0)
            this.subsShowSpeedLvl1 = subsShowSpeedLvl1;
        if (subsShowSpeedLvl2 != 0)
            this.subsShowSpeedLvl2 = subsShowSpeedLvl2;
    }

    public float GetrProgressbarValue() => pgCurrentValue;
}
