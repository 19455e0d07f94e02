namespace KAVRO.Events.Butterflies;

/// <summary>Flies in, bobs up and down where it has arrived, and flies off. Its lengths are units of the scene.</summary>
public sealed partial class ControllerButterfly : Controller2DBase
{
    public enum Task { None, Show, Hide, Wave }

    const float ShowSpeed = 10;
    const float HideSpeed = 15;
    const float WaveSpeed = 2;
    const float WaveHeight = 2;

    /// <summary>Each beats and strays at a pace of its own, so that two that meet soon part.</summary>
    const float SlowestPace = 0.75f;
    const float QuickestPace = 1.3f;

    [Set] UiImage wingsFront1 = null!;
    [Set] UiImage wingsFront2 = null!;
    [Set] UiImage wingsBack1 = null!;
    [Set] UiImage wingsBack2 = null!;
    [Set] Animator animator = null!;
    [Set] UiRect figure = null!;

    int waveringSide;

    public Task task { get; private set; }

    /// <summary>Where it is seen.</summary>
    public SceneNode Figure => figure;

    protected override void InitializeInherit() => GetModifier<ModifierMoveTo>().OnActionFinish += _ => ListenerMoveFinish();

    protected override void EnableInherit()
    {
        task = Task.None;
        waveringSide = Chance.Happens(50) ? -1 : 1;
        animator.Speed = Chance.Real(SlowestPace, QuickestPace);
        animator.Play("Beat", layer: 0, phase: Chance.Real(0, 1));
        animator.Play("Stray", layer: 1, phase: Chance.Real(0, 1));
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

    public void MoveTo(Vector3 target, float speed) => GetModifier<ModifierMoveTo>().Activate(target, new() { moveSpeed = speed });

    void ListenerMoveFinish()
    {
        if (task == Task.Hide)
            return;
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
