/*
 * Shows one fighter's health as a bar that follows it over the canvas. SetParameters tells whom to
 * follow and SetHealthInPercent sets the share to reach; UpdateInherit moves the drawn fill
 * towards it, and OnLate places the bar and colours it by that drawn fill. Hide lets go of the
 * fighter, fades the bar and destroys it after a delay. ManagerCharacterWorldInfo pools the bars,
 * so EnableInherit and DestroyInherit must undo what an earlier use left behind.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The bar over a fighter: green when full, then yellow, then red, in a rim of its team's colour.</summary>
public sealed class ControllerCharacterHealth : ControllerUiBase
{
    const float ChangeViewSpeed = 1.5f;
    const float ChangeViewAlphaSpeed = 1.5f;
    const float HideSeconds = 2;
    const float CameraClearance = 3;
    const float BossScale = 2;

    static readonly Vector2 aboveFeet = new(0, 170);
    static readonly Vector2 offScreen = new(0, 2048);
    /// <summary>
    /// Ordered from empty to full. OnLate reckons with the array's length, so another colour can be
    /// put in without changing the blend.
    /// </summary>
    static readonly Colour[] colors = [Colour.Hex("FF4A4A"), Colour.Hex("FFD84A"), Colour.Hex("6CE060")];

    [Set] UiImage background;
    [Set] UiImage foreground;
    [Set] ModifierColorAlphaChange backgroundAlphaChange;
    [Set] ModifierColorAlphaChange foregroundAlphaChange;
    (UiRect Canvas, HumanoidController Character, CameraController Camera)? followed;
    float currentPercent;

    public static ControllerCharacterHealth Build()
    {
        var bar = new ControllerCharacterHealth();
        _ = new UiRect(nameof(ControllerCharacterHealth), 0, 0, 0, 0)
        {
            bar,
            new UiRect(bar.background = new(SpellSigns.OurBar), 0, 0, 108, 34)
            {
                (bar.backgroundAlphaChange = new()),
                new UiRect(bar.foreground = new(SpellSigns.BarFill) { FillKind = FillKind.Right }, 0, 0, 88, 14)
                {
                    (bar.foregroundAlphaChange = new()),
                },
            },
        };
        return bar;
    }

    public void SetParameters(UiRect canvasRectTransform, HumanoidController character, CameraController camera)
    {
        followed = (canvasRectTransform, character, camera);
        background.Sprite = character.GetTeam() == GameEngineValorbout.Ours ? SpellSigns.OurBar : SpellSigns.TheirBar;
        ((UiRect)background.Node).AnchoredPosition = new(0, -Drop(character.GetGameObjectType()));
    }

    /// <summary>The bar's place suits a general; for the others its picture hangs so much lower.</summary>
    static float Drop(GameObjectType kind) => kind switch
    {
        GameObjectType.SOLDER => 32,
        GameObjectType.ROBOT or GameObjectType.ROBOT_SUPPORT => 60,
        _ => 0,
    };

    /// <summary>
    /// The value is a share from 0 to 1, not a number up to 100. When animated, only the target
    /// changes and UpdateInherit brings the fill after it; otherwise the fill jumps there at once.
    /// </summary>
    public void SetHealthInPercent(float value, bool changeValueAnimated)
    {
        currentPercent = value;
        if (!changeValueAnimated)
            foreground.FillAmount = value;
    }

    public void Show() => Fade(1, isAnimated: true);

    public void Hide()
    {
        Fade(0, isAnimated: true);
        // With nobody to follow, OnLate returns early, so the bar fades where it last stood.
        // HideSeconds has to outlast the fade.
        followed = null;
        Destroy(HideSeconds);
    }

    public void ActivateBossView() => background.Node.LocalScale = new(BossScale);

    protected override void EnableInherit()
    {
        // Fill and opacity drop to zero at once before Show starts the fade, so a reused bar does
        // not begin with its old values.
        SetHealthInPercent(0, changeValueAnimated: false);
        Fade(0, isAnimated: false);
        Show();
    }

    /// <summary>
    /// EnableInherit leaves the scale alone. Without this, a bar once used for a boss would come
    /// back from the pool at double size.
    /// </summary>
    protected override void DestroyInherit() => background.Node.LocalScale = Vector3.One;

    void Fade(float alpha, bool isAnimated)
    {
        backgroundAlphaChange.Activate(background, alpha, ChangeViewAlphaSpeed, isAnimated);
        foregroundAlphaChange.Activate(foreground, alpha, ChangeViewAlphaSpeed, isAnimated);
    }

    protected override void UpdateInherit() =>
        foreground.FillAmount = ModifierBase.CalculateValue(foreground.FillAmount, currentPercent, ChangeViewSpeed);

    protected override void OnLate()
    {
        if (followed is not var (canvas, character, camera))
            return;
        var place = character.GetPosition();
        // With the camera at height 12, a fighter above 9 has its bar moved off the screen instead
        // of projected.
        Rect.AnchoredPosition = place.Y > camera.GetPosition().Y - CameraClearance
            ? offScreen
            : KAVRO_HelperUi.WorldPositionToCanvasPosition(canvas, place, camera.GetCamera()) + aboveFeet;
        // A fill of 0.75 gives 1.5 here: lower becomes 1 and the blend stands halfway between
        // yellow and green.
        var along = foreground.FillAmount * (colors.Length - 1);
        // The cap is for the full bar: a fill of 1 gives 2, but lower stays 1, so lower + 1 is
        // still inside the array and the blend ends at pure green.
        var lower = Math.Min((int)along, colors.Length - 2);
        // The alpha is taken over from the present colour, since the fade is working on it at the
        // same time.
        foreground.Colour = Colour.Lerp(colors[lower], colors[lower + 1], along - lower).WithAlpha(foreground.Colour.A);
    }
}
