namespace KAVRO.MiniGames.Platformer;

/// <summary>The scene's one flag. It waits out of sight until a level puts it at its end.</summary>
public sealed class ControllerFinishFlag : Controller2DBase
{
    const string Idle = "Idle";
    const string FinishAnimation = "FinishAnimation";

    static readonly Machine machine = new("FinishFlag",
        [new([new(Idle, PlatformerProps.FlagIdle), new(FinishAnimation, PlatformerProps.FlagFinish)])]);

    [Set] Animator hashAnimator;

    public static ControllerFinishFlag Build(bool isHanging)
    {
        var flag = new ControllerFinishFlag();
        var model = PlatformerProps.Flag(isHanging);
        model.Add(flag.hashAnimator = new(machine));
        new SceneNode("FinishFlag") { flag, model }.Object.Active = false;
        return flag;
    }

    protected override void EnableInherit() => hashAnimator.Play(Idle);

    /// <param name="sunk">So much lower its picture stands.</param>
    public void Activate(Vector3 position, float sunk = 0)
    {
        Object.Active = true;
        Node.LocalPosition = position;
        hashAnimator.Node.LocalPosition = new(0, -sunk, 0);
        hashAnimator.Play(Idle);
    }

    public void PlayFinishAnimation() => hashAnimator.Play(FinishAnimation);
}
