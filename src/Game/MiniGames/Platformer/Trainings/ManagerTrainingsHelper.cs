/*
 * Creates two kinds of hint: a hand on a button of the interface, and an arrow in the level. Both
 * templates come from the repository and share one looping animation that nudges their child to
 * and fro. The manager only places them, under a button or at a point, and returns them to the
 * caller. Neither kind is pooled.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>Makes the arrows of a training. Who asks for one turns it, and ends it.</summary>
public sealed class ManagerTrainingsHelper : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerTrainingsHelperContainer");
        var containerUi = GetSelector().GetCanvas<CanvasInterface>()!;
        var repository = GetSelector().Repository<RepositoryTrainingsHelper>();
        // The marker is made under the canvas, as it is a piece of interface; the pointer goes
        // into the manager's own container in the level.
        AddControllerForCreate(repository.controllerButtonClickTrainings, containerUi.Node, usePool: false);
        AddControllerForCreate(repository.controllerPointerTranings, container, usePool: false);
    }

    /// <param name="position">From the button, and turned with it.</param>
    public ControllerButtonClickTrainings GetControllerButtonClickTrainings(Vector3 position, ButtonController parent)
    {
        var marker = Create<ControllerButtonClickTrainings>();
        marker.SetParent(parent, resetTransform: true, worldPositionStays: false);
        // Has to follow SetParent, which is told to reset the transform and would undo an earlier
        // placing.
        marker.Rect.AnchoredPosition = new(position.X, position.Y);
        return marker;
    }

    public ControllerPointerTranings GetControllerPointerTranings(Vector3 position, float angleZ)
    {
        var pointer = Create<ControllerPointerTranings>(position);
        // The whole pointer is turned, not its picture, so the nudge turns too: at 90 degrees it
        // runs upwards instead of to the right.
        pointer.Node.LocalEuler = new(0, 0, angleZ);
        return pointer;
    }
}

[FullName("KAVRO.Managers.TrainingsHelper.RepositoryTrainingsHelper")]
public sealed class RepositoryTrainingsHelper : RepositoryBase
{
    public readonly ControllerButtonClickTrainings controllerButtonClickTrainings = Template.Of(() =>
    {
        var marker = new ControllerButtonClickTrainings();
        // a hand: an arrow above the jump button would be read as the key to press
        var hand = new UiSign(Signs.Hand, 200, 12, 220);
        // Only the picture inside is tilted. The animated node above it stays straight, so the
        // hand still moves along the marker's X axis.
        hand.LocalEuler = new(0, 0, -105);
        _ = new UiRect("ButtonMarker") { marker, new Animator(Nudging(70)), new UiRect("Arrow") { hand } };
        return marker;
    });

    public readonly ControllerPointerTranings controllerPointerTranings = Template.Of(() =>
    {
        var pointer = new ControllerPointerTranings();
        var arrow = new SpriteRenderer(PlatformerSigns.Pointer) { SortingLayer = SortingLayer.BramblitFront };
        _ = new SceneNode("Pointer")
        {
            pointer,
            new Animator(Nudging(0.4f)),
            new SceneNode("Arrow", 0, 0, Depth.BeforeHero) { arrow },
        };
        return pointer;
    });

    /// <summary>
    /// The track finds its node by the name "Arrow", so both templates must have a child called
    /// that. The way is in the units of the node's surroundings: 70 on the canvas, 0.4 in the
    /// level. The first and last keys are equal, so the loop closes without a jump.
    /// </summary>
    static Machine Nudging(float way) => Machine.Loop("Nudging", new("Nudge", 0.8f,
        new Track("Arrow", Channel.Place,
            new(0, Vector3.Zero),
            new(0.4f, way * Vector3.UnitX),
            new(0.8f, Vector3.Zero)))
    {
        Loops = true,
    });
}

/// <summary>Points at the button to press.</summary>
public sealed class ControllerButtonClickTrainings : ControllerUiBase;

/// <summary>Points at what stands in the way.</summary>
public sealed class ControllerPointerTranings : Controller2DBase;
