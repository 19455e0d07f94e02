using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Toys;

/// <summary>Active while the camera is in a room that monsters hold: nothing there can be used, but one may leave.</summary>
public sealed class ToysAttackManager : Manager
{
    /// <summary>A fight keeps the camera until it is over.</summary>
    public bool IsFighting { get; set; }

    protected override void OnWake() => ObjectReferences.toysAttackManager = this;

    public override void Activate(MainManager mainManager) =>
        GameEngine.PanelClose().OnCloseButtonClickAction += GameEngine.ActivateFreeRoam;
    public override void Deactivate(MainManager mainManager) =>
        GameEngine.PanelClose().OnCloseButtonClickAction -= GameEngine.ActivateFreeRoam;

    public override bool IfCanCameraChange() => !IsFighting;
    public override bool IfCanZoomAndSlide() => !IsFighting;
    public override ManagerType GetManagerType() => ManagerType.ToyAttack;
}
