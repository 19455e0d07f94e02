namespace KAVRO.Pet;

/// <summary>Moves the hands that show what to do. Those of the important tasks must be followed first.</summary>
public sealed class TrainingManager : Component
{
    List<TraingTask> traingTasks = [];
    readonly List<TraingTask> traingTasksNotImportant = [];
    bool isEnable;

    protected override void OnWake()
    {
        ObjectReferences.trainingManager = this;
        isEnable = true;
    }

    /// <param name="useUiHand">The one for the screen; then the parent is there, too.</param>
    public ClickTrain CreateClickTrain(bool useUiHand, SceneNode parent, Vector3 position, bool important = true) =>
        Add(new ClickTrain(Hand(useUiHand, parent, position)), important);

    public TickleTrain CreateTickleTrain(bool yMode, bool useUiHand, SceneNode parent, Vector3 position) =>
        Add(new TickleTrain(Hand(useUiHand, parent, position), yMode), important: true);

    /// <summary>Rubs the pet, which must be seen behind it.</summary>
    public TickleTrain TrainTickleManager(bool important)
    {
        var pet = InHome.Pet.Node;
        var rubs = new TickleTrain(Hand(false, pet.Parent!, pet.LocalPosition + new Vector3(0, 3.2f, -4.68f)), yMode: true);
        // it floats far before the pet: seen from the camera, lower is where the belly is
        TrainingHand.Aim(rubs.GetHand(), off: new(0.05f, -0.68f), lean: 28, size: 0.6f);
        return Add(rubs, important);
    }

    T Add<T>(T task, bool important) where T : TraingTask
    {
        (important ? traingTasks : traingTasksNotImportant).Add(task);
        return task;
    }

    static SceneNode Hand(bool useUiHand, SceneNode parent, Vector3 position)
    {
        var settings = ObjectReferences.trainingSettings!;
        var hand = Tolvex_Helper.Instantiate(useUiHand ? settings.GetUiHand() : settings.GetHand(), parent, position)!.Node;
        if (Camera.Main is { } camera)
            hand.Rotation = camera.Node.Rotation;
        return hand;
    }

    public bool IfHastasks() => isEnable && traingTasks.Count > 0;
    public bool IfTrainModeEnable() => isEnable;
    public bool IfPanelCustomizationSwitcherEnable() => traingTasks.Count == 0;

    public void TrainDestroyImidetly()
    {
        for (var i = traingTasks.Count - 1; i >= 0; i--)
            traingTasks[i].DestroyImidetly();
        traingTasks = [];
    }

    /// <summary>For good: the player knows what to do.</summary>
    public void DeactivateTranings()
    {
        isEnable = false;
        TrainDestroyImidetly();
        if (ObjectReferences.mainManager?.IfCanZoomAndSlide() != true || ObjectReferences.mainCameraController is not { } camera)
            return;
        camera.ZoomingEnable();
        camera.SlidingEnable();
    }

    protected override void OnPhysicsStep()
    {
        if (!PermissionsSystem.GetInstance().IfTrainingManagerAvailable())
            return;
        Step(traingTasksNotImportant);
        if (isEnable)
            Step(traingTasks);
    }

    static void Step(List<TraingTask> tasks)
    {
        for (var i = tasks.Count - 1; i >= 0; i--)
        {
            var task = tasks[i];
            if (!task.IfFinished())
            {
                task.Update();
                task.UpdateBase();
            }
            if (task.IfFinished())
                tasks.RemoveAt(i);
        }
    }
}
