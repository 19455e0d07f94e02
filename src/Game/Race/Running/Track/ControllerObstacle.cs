using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

/// <summary>A crate in a lane. It jumps over whoever runs into it, and is there again for the next.</summary>
public abstract class ControllerObstacle : Controller3DBase
{
    /// <summary>A runner is hit well before the crate's place, so it is shown where that happens.</summary>
    const float ShownNearer = 0.75f;

    /// <summary>From this part of its jump on, it is down again and in the way of the next runner.</summary>
    const float LandingPhase = 0.63f;

    static readonly Machine machine = Machine.Once("Crate", "Jump", Crates.Jump);

    [Set] Animator animator;
    [Set] SceneNode model;
    TrackLine trackLine;
    ControllerTrackElementBase? trackElement;

    public static T Build<T>(Prop look) where T : ControllerObstacle, new()
    {
        var crate = new T();
        _ = new SceneNode(look.Mesh.Name)
        {
            crate,
            new SceneNode("Holder", 0, 0, -ShownNearer)
            {
                (crate.animator = new(machine)),
                new SceneNode("Jumper", 0, Crates.Size / 2, 0) { (crate.model = look.Node("Model")) },
            },
        };
        return crate;
    }

    public TrackLine GetTrackLine() => trackLine;
    public void SetTrackLine(TrackLine value) => trackLine = value;

    public ControllerTrackElementBase? GetTrackElement() => trackElement;
    public void SetTrackElement(ControllerTrackElementBase value) => trackElement = value;

    public void SetYaw(float degrees) => model.LocalEuler = new(0, degrees, 0);

    /// <summary>Not while it is in the air.</summary>
    public void Jump()
    {
        if (animator.InState("Idle") || animator.Phase() > LandingPhase)
            animator.Play("Jump");
    }
}

public sealed class ControllerWoodenBox1 : ControllerObstacle;
public sealed class ControllerWoodenBox2 : ControllerObstacle;
