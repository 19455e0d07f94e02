namespace KAVRO.Home.Ui;

/// <summary>One need of the pet: its sign, and a gauge that runs empty.</summary>
public sealed partial class ControllerInfoMainParametersBase(PlayerParameterType playerParameterType) : ControllerUiBase
{
    static readonly MoveToBase.Settings inStack = new() { moveSpeed = 200 };

    [Set] UiImage foreground;
    bool isActive;
    bool canBeMet;

    protected override void EnableInherit() => isActive = true;

    public PlayerParameterType GetPlayerParameterType() => playerParameterType;

    /// <summary>Takes part in the stack again.</summary>
    public void Activate() => isActive = true;

    public void Deactivate(float hieX)
    {
        isActive = false;
        GetModifier<ModifierMoveTo>().Activate(new(hieX, Rect.AnchoredPosition.Y, 0), new() { moveSpeed = 500 });
    }

    /// <summary>Else it gives no alarm.</summary>
    public void SetCanBeMet(bool value) => canBeMet = value;

    /// <summary>Shows a value at a place in the stack. One that is away keeps its distance.</summary>
    public void SetValue(float value, Vector2 position, float scale, bool isAnimated)
    {
        if (isActive && isAnimated)
        {
            GetModifier<ModifierMoveTo>().Activate(new(position, 0), inStack);
            GetModifierScaleChange().Enable(new(scale), 2);
            GetModifier<ModifierImageFillAmountChange>().Activate(foreground, value, 0.2f);
            return;
        }
        if (!isActive)
            position.X = Rect.AnchoredPosition.X;
        foreground.FillAmount = value;
        Rect.AnchoredPosition = position;
        Node.LocalScale = new(scale);
    }
}
