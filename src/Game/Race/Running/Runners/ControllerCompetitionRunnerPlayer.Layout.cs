using KAVRO.Customization;

namespace KAVRO.Race.Running;

partial class ControllerCompetitionRunnerPlayer : ICustomizablePlayer
{
    const float Size = 0.155f;

    /// <summary>Within this another runner is too near, and by this much it gives way.</summary>
    static readonly Vector2 elbowRoom = new(0.55f, 2.2f);
    const float AsideWay = 0.46f;
    const float Outermost = 1.05f;

    /// <summary>Degrees that it heads and leans into a change of lanes.</summary>
    static readonly Vector3 swerve = new(0, 20, -16);

    /// <summary>A runner so far from the camera is heard at half its loudness.</summary>
    const float Earshot = 9;

    [Set] SceneNode mainModel = null!;
    [Set] SceneNode leaning = null!;
    [Set] SceneNode headBone = null!;
    [Set] Animator animator = null!;
    [Set] MeshRenderer skinRenderer = null!;
    [Set] MeshRenderer eyeLeftRenderer = null!;
    [Set] MeshRenderer eyeRightRenderer = null!;
    [Set] Particles sparks = null!;
    float lean;
    bool isSparkling;

    public static ControllerCompetitionRunnerPlayer Build()
    {
        var figure = new DogFigure();
        figure.Body.Mesh = Dog.FarBody;
        var runner = new ControllerCompetitionRunnerPlayer
        {
            mainModel = figure.Node,
            headBone = figure.Bone("head"),
            skinRenderer = figure.Body,
            eyeLeftRenderer = figure.LeftEye,
            eyeRightRenderer = figure.RightEye,
        };
        figure.Node.Add(runner.animator = new(RunnerMachine.Machine));
        figure.Node.LocalScale = new(Size);
        figure.Life.Wag = 0.8f;
        _ = new SceneNode("Runner")
        {
            runner,
            (runner.leaning = new("Leaning")
            {
                figure.Node,
                new SceneNode("Sparks", 0, 0.15f, -0.15f) { (runner.sparks = new(RaceSigns.Sparks) { Order = 1 }) },
            }),
        };
        return runner;
    }

    protected override void OnStart()
    {
        sparks.Stop();
        sparks.Clear();
        animator.Play("Fidget", phase: Chance.Real(0, 1));
    }

    public void UpdateLocomotion(bool isMoveing, bool isTurning, float speed, float angle)
    {
        var turnsOnSpot = isTurning && !isMoveing;
        animator.Set("IsTurningStateBool", turnsOnSpot);
        if (turnsOnSpot)
            animator.Set("Angle", angle);
        else
            animator.Set("Speed", isMoveing ? speed : 0);
    }

    public bool IfTurningStateBool() => animator.Bool("IsTurningStateBool");

    public void SetMood(RunnerMood mood) => animator.Set("Mood", (int)mood);

    /// <summary>Where it is seen, which may be a little beside where it runs.</summary>
    public Vector3 ShownPlace => leaning.Position;

    public bool IsOnAllFours => isMoveignForward || animator.InState("Crouch");

    public bool IfCrowds(ControllerCompetitionRunnerPlayer other)
    {
        var apart = Vector3.Abs(other.Node.LocalPosition - Node.LocalPosition);
        return apart.X < elbowRoom.X && apart.Z < elbowRoom.Y;
    }

    /// <param name="side">-1 for the left, 1 for the right, 0 for back to the middle of its lane; say it in every frame.</param>
    public void StepAside(float side)
    {
        var x = Node.LocalPosition.X;
        var aside = Math.Clamp(x + side * AsideWay, -Outermost, Outermost) - x;
        leaning.LocalPosition = Vector3.Lerp(leaning.LocalPosition, new(aside, 0, 0), 0.12f);
    }

    public void Stumble() => animator.Trigger("Stumble");

    public void PlaySound(MusicType sound)
    {
        var away = Vector3.Distance(Node.Position, Camera.Main?.Node.Position ?? Node.Position) / Earshot;
        // the rivals change lanes all the time, and mustn't drown the player's own
        var volume = isAutoControllActive ? 0.4f / (1 + away * away) : -1;
        ManagerMusic.Play(sound, new() { volume = volume });
    }

    void ShowPace()
    {
        animator.Speed = isMoveignForward ? Speed / MoveSpeed : 1;
        lean += ((isMoveignForward ? Slide : 0) - lean) * 0.2f;
        leaning.LocalRotation = Turn.Euler(swerve * lean);

        var isOnStardust = isMoveignForward && moveSpeedAdditional > 0;
        if (isOnStardust)
            sparks.Colour = Colour.Lerp(ControllerStardust.ColourOf((int)moveSpeedAdditional), Colour.White, 0.55f);
        if (isOnStardust == isSparkling)
            return;
        isSparkling = isOnStardust;
        if (isSparkling)
            sparks.Play();
        else
            sparks.Stop();
    }

    public void ApplyCustomization(TCustomizationElement tElement, Material? material, SceneNode? item)
    {
        switch (tElement)
        {
            case TCustomizationElement.Skin when material != null:
                skinRenderer.Materials[0] = material;
                break;
            case TCustomizationElement.Suit when material != null:
                skinRenderer.Materials[1] = material;
                break;
            case TCustomizationElement.Eyes when material != null:
                eyeLeftRenderer.Materials = [material];
                eyeRightRenderer.Materials = [material];
                break;
            case TCustomizationElement.Head:
                item?.SetParent(headBone, keepWorld: false);
                break;
        }
    }
}
