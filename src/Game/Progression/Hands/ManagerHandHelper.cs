namespace KAVRO.Progression;

/// <summary>Hands out pointing hands.</summary>
public sealed class ManagerHandHelper : ManagerBase
{
    SceneNode container = null!;
    UiRect containerUi = null!;

    protected override void InitializeInherit()
    {
        var repository = GetSelector().GetRepository<RepositoryHandHelper>()!;
        World.Add(container = new("ManagerHandHelperContainer"));
        GetSelector().GetCanvasByInterface<ICanvasInterface>()!.Node.Add(containerUi = new("ManagerHandHelperContainer"));
        AddControllerForCreate(repository.controllerHandHelper, container, usePool: true);
        AddControllerForCreate(repository.controllerHandHelperUi, containerUi, usePool: true);
    }

    protected override DestroyRules? DestroyInherit()
    {
        container.Object.Destroy();
        containerUi.Object.Destroy();
        return null;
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

    public ControllerHandHelper GetControllerHandHelper(Vector3 localPosition) => CreateController<ControllerHandHelper>(localPosition)!;

    /// <param name="angle">In degrees; the hand of 0 points upwards.</param>
    public ControllerHandHelperUi GetControllerHandHelperUi(Vector3 position, SceneNode parent, float angle, float scale)
    {
        var hand = CreateController<ControllerHandHelperUi>(position)!;
        hand.SetParent(parent, resetTransform: true, worldPositionStays: false);
        hand.Rect.AnchoredPosition = new(position.X, position.Y);
        (hand.Node.LocalScale, hand.Node.LocalEuler) = (new(scale), new(0, 0, angle));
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
