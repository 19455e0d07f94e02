/*
 * Steers one butterfly from arrival to departure by its task. Show sends it to a target; when that
 * move ends, ListenerMoveFinish sets the task to Wave and starts one bob after another, until Hide
 * sends it off and ends the chain. Apart from this, KeepClearOf shifts the dodge node sideways, so
 * that making room for others doesn't disturb the flight. SetStyle has to give it its wing
 * pictures.
 */
namespace KAVRO.Events.Butterflies;

/// <summary>Flies in, bobs up and down where it has arrived, and flies off. Its lengths are units of the scene.</summary>
public sealed partial class ControllerButterfly : Controller2DBase
{
    public enum Task { None, Show, Hide, Wave }

    const float ShowSpeed = 10;
    const float HideSpeed = 15;
    const float WaveSpeed = 2;
    const float WaveHeight = 2;

    /// <summary>Two that come nearer than this edge apart, and drift back afterwards.</summary>
    const float Elbowroom = 1.3f;
    const float DodgeSpeed = 2;
    const float FarthestDodge = 0.9f;
    const float ReturnSpeed = 0.4f;

    /// <summary>Each beats and strays at a pace of its own.</summary>
    const float SlowestPace = 0.75f;
    const float QuickestPace = 1.3f;

    [Set] UiImage wingsFront1;
    [Set] UiImage wingsFront2;
    [Set] UiImage wingsBack1;
    [Set] UiImage wingsBack2;
    [Set] Animator animator;
    [Set] SceneNode dodge;
    [Set] UiRect figure;

    /// <summary>
    /// The way of the next bob, 1 for up and -1 for down; the first is drawn by chance.
    /// </summary>
    int waveringSide;

    /// <summary>
    /// Tells ListenerMoveFinish which kind of move has ended, so Show, Hide and each bob set it
    /// before they start to move.
    /// </summary>
    public Task task { get; private set; }

    /// <summary>Where it is seen.</summary>
    public SceneNode Figure => figure;

    protected override void InitializeInherit() => GetModifier<ModifierMoveTo>().OnActionFinish += _ => ListenerMoveFinish();

    protected override void EnableInherit()
    {
        task = Task.None;
        dodge.LocalPosition = Vector3.Zero;
        waveringSide = Chance.Happens(50) ? -1 : 1;
        animator.Speed = Chance.Real(SlowestPace, QuickestPace);
        // The phase is drawn as well as the pace, or butterflies enabled together would begin in
        // step.
        animator.Play("Beat", layer: 0, phase: Chance.Real(0, 1));
        animator.Play("Stray", layer: 1, phase: Chance.Real(0, 1));
    }

    /// <summary>Once a frame, so that none hides another for long.</summary>
    public void KeepClearOf(List<ControllerButterfly> flock)
    {
        // Each neighbour within 1.3 adds a push away from its side, and just the sign of the sum
        // counts: two on the right and one on the left give -2 + 1 = -1, so the goal is -0.9. If
        // the pushes cancel out or nobody is near, the goal is 0 and the slower ReturnSpeed
        // applies.
        var push = 0f;
        foreach (var other in flock)
            if (other != this && Node.ToLocal(other.figure.Position) - Node.ToLocal(figure.Position) is var way
                && way.Length() < Elbowroom)
                push -= MathF.CopySign(1, way.X);
        var x = ModifierBase.CalculateValue(dodge.LocalPosition.X, Math.Sign(push) * FarthestDodge,
            push == 0 ? ReturnSpeed : DodgeSpeed);
        dodge.LocalPosition = new(x, 0, 0);
    }

    public void SetStyle(Sprite wingsBig, Sprite wingsSmall)
    {
        wingsFront1.Sprite = wingsBig;
        wingsBack1.Sprite = wingsBig;
        wingsFront2.Sprite = wingsSmall;
        wingsBack2.Sprite = wingsSmall;
    }

    public void Show(Vector3 target)
    {
        task = Task.Show;
        MoveTo(target, ShowSpeed);
    }

    public void Hide(Vector3 target)
    {
        task = Task.Hide;
        MoveTo(target, HideSpeed);
    }

    /// <summary>
    /// Leaves the task as it is, so a move begun from outside during Wave counts as a bob when it
    /// ends, and the bobbing goes on around the new place.
    /// </summary>
    public void MoveTo(Vector3 target, float speed) =>
        GetModifier<ModifierMoveTo>().Activate(target, new() { moveSpeed = speed });

    void ListenerMoveFinish()
    {
        // Without this, a butterfly that has flown off would start to bob at the place where it
        // went.
        if (task == Task.Hide)
            return;
        // The first bob leads 2 away from the place of arrival, and later ones 4, from one end to
        // the other: arrived at height 10 with side 1, it goes to 12, then 8, then 12 again.
        var way = WaveHeight;
        if (task == Task.Wave)
        {
            waveringSide = -waveringSide;
            way *= 2;
        }
        task = Task.Wave;
        MoveTo(Node.LocalPosition + new Vector3(0, waveringSide * way, 0), WaveSpeed);
    }
}
