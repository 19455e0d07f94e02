namespace KAVRO.Events.Butterflies;

/// <summary>
/// Butterflies and wreaths. Their places are units of the scene, from the middle of the view at a depth of 18; yet they
/// are drawn on the canvas, where no furniture can stand before them, however near the camera has come.
/// </summary>
public sealed class ManagerButterflies : ManagerBase
{
    /// <summary>Canvas units to one of the scene, at that depth in the home's camera.</summary>
    const float Magnification = 92.4f;
    const float LeavingSeconds = 3;
    const float DestroySeconds = 1.5f;

    static readonly Vector3 wayOut = new(-20, 0, 0);

    readonly SceneNode background = new("Wreaths");
    readonly SceneNode container = new("ManagerButterfliesContainer") { LocalScale = new(Magnification) };

    /// <summary>Those of this turn.</summary>
    readonly List<ControllerButterfly> activeButterfliesList = [];
    RepositoryManagerButterflies repositoryManagerButterflies;

    protected override void InitializeInherit()
    {
        repositoryManagerButterflies = GetSelector().Repository<RepositoryManagerButterflies>();
        container.Add(background);
        AddControllersForCreate(repositoryManagerButterflies, container, usePool: true);
    }

    protected override DestroyRules DestroyInherit()
    {
        HideAllActiveButterflies();
        return new() { delayTime = DestroySeconds, callback = container.Object.Destroy };
    }

    protected override void UpdateInherit()
    {
        foreach (var butterfly in activeButterfliesList)
            butterfly.KeepClearOf(activeButterfliesList);
    }

    /// <summary>Puts all that it makes right behind that panel.</summary>
    public void PlaceBehind(PanelBase panel)
    {
        container.SetParent(panel.Node.Parent, keepWorld: false);
        container.SiblingIndex = panel.Node.SiblingIndex;
    }

    public List<ControllerButterfly> GetActiveButterflies() => activeButterfliesList;

    new T Create<T>(Vector3 localPosition) where T : ControllerBase
    {
        var piece = base.Create<T>();
        piece.SetParent(container, resetTransform: true, worldPositionStays: false);
        piece.Node.LocalPosition = localPosition;
        return piece;
    }

    public ControllerButterfly CreateControllerButterfly(Vector3 localPosition)
    {
        var butterfly = Create<ControllerButterfly>(localPosition);
        var style = repositoryManagerButterflies.GetRandomButterflyEntity();
        butterfly.SetStyle(style.Big, style.Small);
        activeButterfliesList.Add(butterfly);
        return butterfly;
    }

    public ControllerButterfliesContainerBase CreateControllerButterfliesContainerRandom(Vector3 localPosition)
    {
        ControllerButterfliesContainerBase wreath = Chance.Happens(50)
            ? Create<ControllerButterfliesContainer1>(localPosition)
            : Create<ControllerButterfliesContainer2>(localPosition);
        wreath.Show(background);
        return wreath;
    }

    /// <summary>Those that are leaving already keep their time, or quick turns would never let any go.</summary>
    public void HideAllActiveButterflies()
    {
        foreach (var piece in GetControllersEnabledAll().FindAll(one => !one.IfDestroyOrDestroyRequested()))
        {
            (piece as ControllerButterfly)?.Hide(piece.Node.LocalPosition + wayOut);
            (piece as ControllerButterfliesContainerBase)?.Hide();
            piece.Destroy(LeavingSeconds);
        }
        activeButterfliesList.Clear();
    }
}
