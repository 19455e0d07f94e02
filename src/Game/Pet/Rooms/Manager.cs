using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>One thing to do at home: roaming, sleeping, eating, a screen over the rooms. Exactly one is active at a time.</summary>
public abstract class Manager : Component
{
    bool isActive;
    bool isPlayerClose;
    bool isDone;
    bool firstTimeActivated = true;
    ManagerActivateType managerActivateType;
    IReadOnlyDictionary<string, string> parameters = NoParameters;

    /// <summary>What is hidden while it is active.</summary>
    IReadOnlyList<SceneObject> hideObjects = [];

    static readonly Dictionary<string, string> NoParameters = [];

    protected static ControllerPlayer Pet => InHome.Pet;

    public abstract void Activate(MainManager mainManager);
    public abstract void Deactivate(MainManager mainManager);

    /// <summary>The pet has come to the manager's thing, or leaves it.</summary>
    public virtual void PlayerCloseSet(bool value) => isPlayerClose = value;

    public virtual bool IfCanClickItem(ItemType itemType) => false;
    public virtual bool IfCanCameraChange() => false;
    public virtual bool IfCanZoomAndSlide() => false;
    public virtual ManagerType GetManagerType() => ManagerType.DEFAULT;

    public bool IfActive() => isActive;
    public bool IfPlayerClose() => isPlayerClose;

    /// <summary>True until the end of the first activation.</summary>
    public bool IfFirstTimeActivated() => firstTimeActivated;
    public void FirstTimeActivatedOff() => firstTimeActivated = false;

    public ManagerActivateType GetManagerActivateType() => managerActivateType;

    public Manager SetManagerActivateType(ManagerActivateType value)
    {
        managerActivateType = value;
        return this;
    }

    public IReadOnlyDictionary<string, string> GetParameters() => parameters;

    public Manager SetParameters(IReadOnlyDictionary<string, string>? value)
    {
        parameters = value ?? NoParameters;
        return this;
    }

    /// <summary>What this activation was told under that name, or nothing.</summary>
    public string? GetParameter(string name) => parameters.GetValueOrDefault(name);

    /// <summary>The activity ends as usual, even if the tasks fail to take the news.</summary>
    protected void ReportDone(TQuest tQuest)
    {
        SetDone();
        Log.Guard(tQuest, static done => ManagerQuests.Running?.CheckQuestComplete(new(done)));
    }

    protected void SetDone() => isDone = true;

    /// <summary>The last activation has reached its end, and wasn't broken off.</summary>
    public bool IfDone() => isDone;

    internal void ActivateBase(MainManager mainManager)
    {
        isActive = true;
        isDone = false;
        if (firstTimeActivated)
            hideObjects = ObjectReferences.managerSettings?.FindHidePanels(GetManagerType()) ?? [];
        SetHiddenObjectsActive(false);
        Activate(mainManager);
        FirstTimeActivatedOff();
    }

    internal void DeactivateBase(MainManager mainManager)
    {
        isActive = false;
        SetHiddenObjectsActive(true);
        Deactivate(mainManager);
    }

    void SetHiddenObjectsActive(bool value)
    {
        foreach (var hidden in hideObjects)
            hidden.Active = value;
    }
}
