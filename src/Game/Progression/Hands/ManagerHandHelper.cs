/*
 * Serves two kinds of pointing hand, one for the scene and one for the canvas, both registered
 * with usePool set so that hands are used again. InitializeInherit takes the templates from
 * RepositoryHandHelper, and the two getters then create from them by type. Pause and resume go
 * through the enabled hands of both kinds.
 */
namespace KAVRO.Progression;

/// <summary>Hands out pointing hands.</summary>
public sealed class ManagerHandHelper : ManagerBase
{
    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryHandHelper>();
        AddControllerForCreate(repository.controllerHandHelper, CreateContainer("ManagerHandHelperContainer"), usePool: true);
        AddControllerForCreate(repository.controllerHandHelperUi, CreateContainerUi("ManagerHandHelperContainer"), usePool: true);
    }

    protected override void PauseInherit()
    {
        foreach (var hand in GetControllersEnabledAll())
            hand.Pause();
    }

    protected override void ResumeInherit()
    {
        foreach (var hand in GetControllersEnabledAll())
            hand.Resume();
    }

    public ControllerHandHelper GetControllerHandHelper(Vector3 localPosition) => Create<ControllerHandHelper>(localPosition);

    /// <param name="angle">In degrees; the hand of 0 points upwards.</param>
    public ControllerHandHelperUi GetControllerHandHelperUi(Vector3 position, SceneNode parent, float angle, float scale)
    {
        var hand = Create<ControllerHandHelperUi>(position);
        // The parent comes first, with its reset, because the position, scale and angle written
        // below are local to it.
        hand.SetParent(parent, resetTransform: true, worldPositionStays: false);
        // The canvas place takes only X and Y; the Z of position is dropped here.
        hand.Rect.AnchoredPosition = new(position.X, position.Y);
        hand.Node.LocalScale = new(scale);
        // The picture lies in the canvas plane, so it turns about Z alone.
        hand.Node.LocalEuler = new(0, 0, angle);
        // an earlier user may have moved the picture
        return hand.PointAt(hand.Rect.AnchoredPosition, angle, scale);
    }

    public List<ControllerHandHelper> GetHandHelperAll() => GetControllersEnabled<ControllerHandHelper>();
    public List<ControllerHandHelperUi> GetHandHelperAllUi() => GetControllersEnabled<ControllerHandHelperUi>();
}

[FullName("KAVRO.Mossgroves.Managers.RepositoryHandHelper")]
public sealed class RepositoryHandHelper : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerHandHelper))]
    public readonly ControllerHandHelper controllerHandHelper = Template.Of(ControllerHandHelper.Build);

    [AttributeRepositoryController(typeof(ManagerHandHelper))]
    public readonly ControllerHandHelperUi controllerHandHelperUi = Template.Of(ControllerHandHelperUi.Build);
}
