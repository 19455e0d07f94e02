namespace KAVRO.MiniGames.SpellFight;

/// <summary>A number that drifts away from where a fighter was hit or healed.</summary>
public sealed class ControllerCharacterDamageInfo : ControllerUiBase
{
    const float ShownSeconds = 2;
    const float Opacity = 0.6f;
    const float FadeSpeed = 2;
    const float FadeSeconds = 1.5f;
    const float Drift = 0.5f;

    static readonly Vector2 aboveFeet = new(0, 100);
    static readonly Colour hurt = new(1, 0, 0, Opacity);
    static readonly Colour healed = new(0, 1, 0, Opacity);

    [Set] UiText text = null!;
    [Set] ModifierColorAlphaChange modifierColorAlphaChange = null!;
    KAVRO_Timer? hideTimer;
    UiRect? canvasRectTransform;
    Vector3 bindToWorldPosition;
    Vector3 moveVector;

    public static ControllerCharacterDamageInfo Build()
    {
        var number = new ControllerCharacterDamageInfo();
        _ = new UiRect(nameof(ControllerCharacterDamageInfo), 0, 0, 0, 0)
        {
            number,
            new UiRect(number.text = new("", 38) { OutlineWidth = 0.09f }, 0, 0, 200, 70)
            {
                (number.modifierColorAlphaChange = new()),
            },
        };
        return number;
    }

    public void SetValue(int value, Vector3 bindToWorldPosition, UiRect canvasRectTransform)
    {
        this.bindToWorldPosition = bindToWorldPosition;
        this.canvasRectTransform = canvasRectTransform;
        hideTimer = new KAVRO_Timer().Wait(ShownSeconds);
        text.Colour = value < 0 ? hurt : healed;
        // the outline is solid, or the pale digits would be lost on the pavement
        text.Outline = (value < 0 ? Colour.White : Colour.Hex("0C4020")).WithAlpha(1 / Opacity);
        text.Text = value < 0 ? $"{value}" : $"+{value}";
        Place();
    }

    public void Hide() => hideTimer?.Complete();

    protected override void EnableInherit()
    {
        hideTimer = null;
        moveVector = new(Chance.Real(-Drift, Drift), 0, Chance.Real(-Drift, Drift));
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref hideTimer))
            return;
        modifierColorAlphaChange.Activate(text, 0, FadeSpeed);
        Destroy(FadeSeconds);
    }

    protected override void OnLate()
    {
        bindToWorldPosition += moveVector * Clock.Delta;
        Place();
    }

    void Place()
    {
        if (canvasRectTransform != null)
            Rect.AnchoredPosition =
                KAVRO_HelperUi.WorldPositionToCanvasPosition(canvasRectTransform, bindToWorldPosition) + aboveFeet;
    }
}
