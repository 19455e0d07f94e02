/*
 * Sets pet and enemies against each other when enemies hold the room closest to the camera, and
 * leads from offers and toy screens back into the fight. TryDefendClosestRoom decides, and
 * ActivateDefenseState puts both sides in place. The events subscribed in InitializeToys carry a
 * restore action, which is run last, after manager and pet are back.
 */
using KAVRO.Pet;
using KAVRO.Toys;

namespace KAVRO.Home;

// rooms that monsters hold
partial class GameEngine
{
    ModuleToys moduleToys;

    void InitializeToys()
    {
        moduleToys = GetSelector().GetModule<ModuleToys>();
        moduleToys.OnActionCoinsMore += (place, room, restore) => this.CreatePanelCoinsMore([place], () => ResumeToyAttack(room, restore));
        moduleToys.OnActionGemsMore += (place, room, restore) => this.CreatePanelGemsMore([place], () => ResumeToyAttack(room, restore));
        moduleToys.OnActionToyInfo += (toy, room, place, restore) => ShowToyInfo(toy, place, () => ReturnToDefensePost(room, restore));
        InHome.Camera.OnRequestSettingsToys += GetSelector().GetSettings<SettingsToys>;
    }

    /// <summary>
    /// An offer makes another manager active, so the attack's manager has to be activated again. A
    /// toy's screen sees to that itself in CreatePanelToyInfo and comes back through
    /// ReturnToDefensePost directly.
    /// </summary>
    static void ResumeToyAttack(RoomType room, Action restore)
    {
        InHome.MainManager.ActivateManager(ObjectReferences.toysAttackManager!);
        ReturnToDefensePost(room, restore);
    }

    static void ReturnToDefensePost(RoomType room, Action restore)
    {
        // In a guest home the pet stays where it is, but restore still has to run.
        if (!PermissionsSystem.GetInstance().IfGuest())
            ModuleToys.PetToDefensePost(room);
        restore();
    }

    /// <summary>Whether monsters hold the room before the camera; then they and the pet take their sides.</summary>
    bool TryDefendClosestRoom()
    {
        var room = InHome.Rooms.GetClosestRoom()!.type;
        if (GetSelector().GetSettings<SettingsToys>().GetEnemiesInRoom(room).Length == 0)
            return false;
        ActivateDefenseState(room);
        return true;
    }

    void ActivateDefenseState(RoomType room)
    {
        var pet = InHome.Pet;
        pet.SwapPlayerToCamera();
        ModuleToys.PetToDefensePost(room);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        moduleToys.EnemiesToDefensePositions(room);
    }
}
