using static KAVRO.Pet.CameraFraming;

namespace KAVRO.Toys;

// a room that monsters hold is shown wider until the fight begins
partial class ModuleToys
{
    /// <summary>The monsters' line on the left is in it, and the pet's face on the right is below the line-up.</summary>
    static readonly Crop heldRoom = new(0.86f, new(0.06f, -0.09f));

    void UpdateFraming() => camera.Framing.ForToys =
        fightScene == null && mainManager.GetActiveManager() is ToysAttackManager && !IfGuest() ? heldRoom : Crop.Whole;
}
