using KAVRO.Pet;

namespace KAVRO.Toys;

/// <summary>A task asks for a toy's item: all steps back but the toys button, at which a hand points.</summary>
public sealed class ToysListAttractAttentionManager : Manager
{
    protected override void OnWake() => ObjectReferences.toysListAttractAttentionManager = this;

    public override void Activate(MainManager mainManager) => ObjectReferences.playerController?.EnableLookAtMainCamera();
    public override void Deactivate(MainManager mainManager) { }
    public override bool IfCanCameraChange() => true;
    public override bool IfCanZoomAndSlide() => true;
    public override ManagerType GetManagerType() => ManagerType.ToysListAttractAttentionManager;
}
