namespace KAVRO.Customization;

/// <summary>A dog away from home: it goes, turns on the spot with steps, and wears what the player chose.</summary>
public abstract class ControllerDogBase : Controller3DBase, ICustomizablePlayer
{
    // the last degrees of a turn are made without steps, and the very last at once
    const float SteplessAngle = 30;
    const float SteplessSpeed = 50;
    const float SnapAngle = 3;
    protected const float QuarterTurn = 90;

    [Set] protected DogFigure figure;

    /// <summary>Its machine knows "Speed", "Angle" and "IsTurningStateBool".</summary>
    [Set] protected Animator animator;

    /// <summary>Where it heads, or will when it has turned.</summary>
    protected float rotateToAngle;
    protected bool isRotating;
    bool rotateSideRight;

    /// <summary>What lies beyond a quarter turn, made up by a degree in each frame; to the right below 0.</summary>
    float extraAngle;

    public Material Coat => figure.Body.Materials[0];

    protected void FaceAtOnce(float angle)
    {
        rotateToAngle = angle;
        figure.Node.LocalRotation = Turn.Euler(0, angle, 0);
    }

    protected void StartTurn(float angle, bool toRight)
    {
        rotateToAngle = angle;
        rotateSideRight = toRight;
        isRotating = true;
    }

    /// <summary>Say it in every frame while <see cref="isRotating"/>.</summary>
    protected void Rotate()
    {
        var left = MathF.Abs(rotateToAngle) - figure.Node.LocalEuler.Y;
        if (MathF.Abs(left) >= SnapAngle)
        {
            RotationAction(left);
            return;
        }
        FaceAtOnce(rotateToAngle);
        UpdateLocomotion(false, false, 0, 0);
        isRotating = false;
    }

    /// <summary>One frame of a turn of which so many degrees are left.</summary>
    public void RotationAction(float angle)
    {
        var left = MathF.Abs(angle);
        if (left < SteplessAngle)
        {
            UpdateLocomotion(false, false, 0, 0);
            var heading = Turn.Euler(0, rotateToAngle, 0);
            figure.Node.LocalRotation = Turn.Towards(figure.Node.LocalRotation, heading, SteplessSpeed * Clock.Delta);
            return;
        }
        if (!IfTurningStateBool())
        {
            var side = rotateSideRight ? -1 : 1;
            extraAngle = side * Math.Max(0, left - QuarterTurn);
            UpdateLocomotion(false, true, 0, side * left / QuarterTurn);
        }
        var step = Math.Clamp(extraAngle, -1, 1);
        figure.Node.LocalRotation *= Turn.Euler(0, -step, 0);
        extraAngle -= step;
    }

    /// <param name="angle">Quarter turns to the left.</param>
    public void UpdateLocomotion(bool isMoving, bool isRotating, float speed, float angle)
    {
        var turnsOnSpot = isRotating && !isMoving;
        animator.Set("IsTurningStateBool", turnsOnSpot);
        if (turnsOnSpot)
            animator.Set("Angle", angle);
        else
            animator.Set("Speed", isMoving ? speed : 0);
    }

    public bool IfTurningStateBool() => animator.Bool("IsTurningStateBool");

    public void ApplyCustomization(TCustomizationElement tElement, Material? material, SceneNode? item) =>
        figure.Wear(tElement, material, item);

    /// <summary>Puts on what the dog wears at home.</summary>
    public void Dress(ManagerCustomization wardrobe)
    {
        wardrobe.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Skin, this);
        wardrobe.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Eyes, this);
        wardrobe.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Suit, this);
        wardrobe.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Head, this);
    }
}
