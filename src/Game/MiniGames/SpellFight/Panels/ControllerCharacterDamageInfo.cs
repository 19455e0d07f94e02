namespace KAVRO.MiniGames.SpellFight;

/// <summary>A number that drifts away from where a fighter was hit or healed.</summary>
public sealed class ControllerCharacterDamageInfo : ControllerUiBase
{
    const float ShownSeconds = 2;
    const float Opacity = 0.6f;
    const float FadeSpeed = 2;
    const float FadeSeconds = 1.5f;
    const float Drift = 0.5f;

    /// <summary>So long after a change the next one is added to it.</summary>
    const float GrowingSeconds = 0.6f;
    const float DigitSize = 36;
    const float LongestStep = 0.5f;

    /// <summary>The digits leap clear of face and bar, and soon grow small, so that the newest stand out.</summary>
    const float LeapHeight = 105;
    const float LeapRate = 7;
    const float ShrinkRate = 2.2f;
    const float SmallestScale = 0.7f;

    /// <summary>A change of so much comes twice as large as one of nothing.</summary>
    const float DoublingValue = 200;

    static readonly Vector2 aboveFeet = new(0, 100);
    static readonly Colour hurt = new(1, 0, 0, Opacity);
    static readonly Colour healed = new(0, 1, 0, Opacity);
    static readonly Colour hurtOutline = Colour.Hex("5C1020");
    static readonly Colour healedOutline = Colour.Hex("0C5028");

    [Set] UiText text;
    [Set] UiText backing;
    [Set] UiRect digits;
    [Set] ModifierColorAlphaChange modifierColorAlphaChange;
    KAVRO_Timer? hideTimer;
    UiRect? canvasRectTransform;
    HumanoidController? fighter;
    Vector3 fighterPlace;
    int value;
    Vector3 bindToWorldPosition;
    Vector3 moveVector;
    float firstScale;
    float age;

    public static ControllerCharacterDamageInfo Build()
    {
        var number = new ControllerCharacterDamageInfo();
        _ = new UiRect(nameof(ControllerCharacterDamageInfo), 0, 0, 0, 0)
        {
            number,
            (number.digits = new UiRect("digits", 0, 0, 0, 0)
            {
                // the colours are thin, and would be lost on the pavement without white behind them
                new UiRect(number.backing = new("", DigitSize) { OutlineWidth = 0.1f }, 0, 0, 200, 70),
                new UiRect(number.text = new("", DigitSize) { OutlineWidth = 0 }, 0, 0, 200, 70)
                {
                    (number.modifierColorAlphaChange = new()),
                },
            }),
        };
        return number;
    }

    public bool IfOf(HumanoidController fighter) => this.fighter == fighter;

    /// <summary>Whether a change of the fighter's health still goes into this number.</summary>
    public bool IfGrowing(HumanoidController fighter, int change) =>
        IfOf(fighter) && age < GrowingSeconds && Math.Sign(change) == Math.Sign(value);

    public void Add(HumanoidController fighter, int change, UiRect canvas)
    {
        value += change;
        this.fighter = fighter;
        fighterPlace = fighter.GetPosition();
        SetValue(value, fighter.GetPosition(), canvas);
    }

    public void SetValue(int value, Vector3 bindToWorldPosition, UiRect canvasRectTransform)
    {
        this.bindToWorldPosition = bindToWorldPosition;
        this.canvasRectTransform = canvasRectTransform;
        hideTimer = new KAVRO_Timer().Wait(ShownSeconds);
        text.Colour = value < 0 ? hurt : healed;
        text.Text = value < 0 ? $"{value}" : $"+{value}";
        backing.Text = text.Text;
        backing.Outline = value < 0 ? hurtOutline : healedOutline;
        firstScale = 1 + Math.Min(1, Math.Abs(value) / DoublingValue);
        age = 0;
        Place();
    }

    public void Hide() => hideTimer?.Complete();

    protected override void EnableInherit()
    {
        hideTimer = null;
        fighter = null;
        value = 0;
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
        bindToWorldPosition += moveVector * Clock.Delta + GetFightersStep();
        age += Clock.Delta;
        Place();
    }

    /// <summary>It goes along with whom it tells of, but not to where he is brought back.</summary>
    Vector3 GetFightersStep()
    {
        if (fighter == null)
            return Vector3.Zero;
        var step = fighter.GetPosition() - fighterPlace;
        fighterPlace += step;
        return step.Length() < LongestStep ? step : Vector3.Zero;
    }

    void Place()
    {
        backing.Colour = Colour.White.WithAlpha(text.Colour.A / Opacity);
        digits.AnchoredPosition = new(0, LeapHeight * (1 - MathF.Exp(-LeapRate * age)));
        digits.LocalScale = new(float.Lerp(SmallestScale, firstScale, MathF.Exp(-ShrinkRate * age * age)));
        if (canvasRectTransform != null)
            Rect.AnchoredPosition =
                KAVRO_HelperUi.WorldPositionToCanvasPosition(canvasRectTransform, bindToWorldPosition) + aboveFeet;
    }
}
