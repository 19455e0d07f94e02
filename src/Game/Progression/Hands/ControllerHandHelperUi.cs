using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

/// <summary>A hand on the screen that shows where to tap: its finger tip stands on the point.</summary>
public sealed class ControllerHandHelperUi : ControllerUiBase
{
    [Set] internal UiImage handNormal;
    [Set] internal UiImage handTap;
    Vector3 defaultScale;
    bool isActive;

    /// <summary>What it points at, where it doesn't hang on that.</summary>
    public SceneNode? Target { get; set; }

    HandPoses<UiImage> Poses => field ??= new(handNormal, handTap);

    public static ControllerHandHelperUi Build()
    {
        var hand = new ControllerHandHelperUi();
        _ = new UiHand(hand);
        return hand;
    }

    protected override void InitializeInherit() => defaultScale = Node.LocalScale;
    protected override void EnableInherit() => Activate(true, 0.75f);

    /// <param name="clickType">Taps once a second.</param>
    /// <param name="showSpeed">Opacity a second.</param>
    public void Activate(bool clickType, float showSpeed)
    {
        Object.Active = isActive = true;
        Poses.Begin(clickType, showSpeed);
        Node.LocalScale = defaultScale;
    }

    public void Deactivate() => Object.Active = isActive = false;
    public bool IfActive() => isActive;

    /// <summary>Presses.</summary>
    public void ActivateClickState() => Poses.Press(true);

    /// <summary>
    /// Moves only the picture, for a place at which the hand would hide what it shows: the finger tip goes to a point at
    /// the target's edge, told from the hand's parent.
    /// </summary>
    /// <param name="angle">In degrees; the hand of 0 points upwards.</param>
    public ControllerHandHelperUi PointAt(Vector2 tip, float angle, float size = 1)
    {
        var turn = Node.LocalEuler.Z;
        var way = Vector3.Transform(new(tip - Rect.AnchoredPosition, 0), Quaternion.Conjugate(Turn.Euler(new(0, 0, turn))));
        foreach (var picture in (UiRect[])[handNormal.Rect, handTap.Rect])
        {
            picture.AnchoredPosition = new Vector2(way.X, way.Y) / Node.LocalScale.X;
            picture.LocalEuler = new(0, 0, angle - turn);
            picture.LocalScale = new(size / Node.LocalScale.X);
        }
        return this;
    }

    public ControllerHandHelperUi SetParent(ControllerUiBase controller, float x, float y)
    {
        SetParent(controller, resetTransform: false, worldPositionStays: false);
        Rect.AnchoredPosition = new(x, y);
        return this;
    }

    public ControllerHandHelperUi SetScale(Vector3 scale)
    {
        Node.LocalScale = scale;
        return this;
    }

    public MoveToUi GetMoveToUi() => GetMoveTo();

    protected override void PauseInherit() => Poses.Pause();
    protected override void ResumeInherit() => Poses.Resume();
    protected override void UpdateInherit() => Poses.FadeAt(Target ?? Node.Parent ?? Node);
    protected override void FixedUpdateInherit() => Poses.Tap();
}

/// <summary>A pointing hand as a piece of a screen; it points upwards, turned by the angle.</summary>
public sealed class UiHand : UiRect
{
    const float size = 190;

    public UiHand(ControllerHandHelperUi hand, float x = 0, float y = 0, float angle = 0, [CallerArgumentExpression(nameof(hand))] string name = "")
        : base(hand, x, y, 0, 0, name)
    {
        LocalEuler = new(0, 0, angle);
        Add(new UiRect(hand.handNormal = new(Signs.Hand), 0, 0, size, size).PivotAt(Signs.Hand.Pivot.X, Signs.Hand.Pivot.Y));
        Add(new UiRect(hand.handTap = new(Signs.HandPressed), 0, 0, size, size).PivotAt(Signs.HandPressed.Pivot.X, Signs.HandPressed.Pivot.Y));
    }
}
