using static KAVRO.Pet.CameraFraming;

namespace KAVRO.Toys;

// toys are small beside the pet: the picture is cut so that they are seen
partial class ModuleToys
{
    const float ClosestZoom = 1.55f;

    /// <summary>From the outermost fighter's feet to the edge of the picture.</summary>
    const float FightMargin = 1.2f;

    /// <summary>Half of what the camera sees of the fighters' line.</summary>
    const float FightHalfWidth = 6;

    /// <summary>They stand below the middle, so a zoom would push them down: this much of it is taken back.</summary>
    const float FightLift = 0.15f;

    /// <summary>From the room's middle. A crop that reached farther would show the pet's nose and no more of it.</summary>
    const float PetsNose = 2.8f;

    /// <summary>The monsters' line on the left is in it, and the pet's face on the right is below the line-up.</summary>
    static readonly Crop heldRoom = new(0.86f, new(0.06f, -0.09f));

    Crop fightCrop;

    void UpdateFraming() => camera.Framing.ForToys =
        fightScene != null ? fightCrop
        : mainManager.GetActiveManager() is ToysAttackManager && !IfGuest() ? heldRoom
        : Crop.Whole;

    /// <summary>As close as the two teams allow.</summary>
    Crop CropFor(FightScene fight)
    {
        var center = roomSettings.GetRoomCenter(fight.tRoom.Parse());
        var left = Rear(fight.enemies) - center - FightMargin;
        var right = Rear(fight.friends) - center + FightMargin;
        if (right > PetsNose)
            return Crop.Whole;
        var zoom = Math.Clamp(2 * FightHalfWidth / (right - left), 1, ClosestZoom);
        return new(zoom, new(-(left + right) / 2 / FightHalfWidth * zoom, FightLift * (zoom - 1)));

        static float Rear(FightScene.Team team) =>
            team.GetPlace(new(team.holders.Select(holder => holder.slot.positionX).DefaultIfEmpty().Max(), 0)).X;
    }
}
