namespace KAVRO.Pet;

/// <summary>Stands for a screen over the home: nothing in the rooms can be tapped, and the camera rests.</summary>
public sealed class ManagerMock : Manager
{
    ManagerType managerType;

    public void SetManagerType(ManagerType value) => managerType = value;
    public override ManagerType GetManagerType() => managerType;

    public override void Activate(MainManager mainManager) { }
    public override void Deactivate(MainManager mainManager) { }
}
