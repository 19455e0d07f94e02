using KAVRO.Pet;
using KAVRO.Services;
using static KAVRO.Toys.SettingsToys;

namespace KAVRO.Toys;

/// <summary>Puts friends and monsters into the home, offers a fight wherever the camera finds a room held, and runs it.</summary>
public sealed partial class ModuleToys : ModuleBase
{
    const float DefenseFromCenter = -4.5f;
    const float DefensePitch = -1.25f;
    const float DefenseZ = -6.5f;

    /// <summary>A fifth monster in the line would stand in the wall, and a fourth outside the picture.</summary>
    const int DefenseLineLength = 3;

    /// <summary>From the first line to that of those who found no place in it: the camera sees them before its gaps.</summary>
    static readonly Vector3 nextDefenseLine = new(-DefensePitch, 0, -1.9f);

    /// <summary>The toys go home in front of it.</summary>
    const float PostZ = -4.5f;
    const float PostFromCenter = 4.3f;
    const float PostYaw = -100;

    /// <summary>A toy that is farther from the middle of its room is on its way home, along the line that no wall crosses.</summary>
    const float RoomReach = 12;
    const float RoomEntrance = 8;
    const float CorridorZ = -7.5f;

    static readonly Vector2 offScreen = new(0, 999999);

    SettingsToysInventory settingsToysInventory;
    SettingsToys settingsToys;
    SettingsLevel settingsLevel;
    RepositoryManagerToysInventory repositoryManagerToysInventory;
    ManagerToys managerToys;
    ManagerEffects managerEffects;
    CanvasBase canvas;
    PanelToyAttack panelToyAttack;
    MainManager mainManager;
    RoomSettings roomSettings;
    ControllerCamera camera;
    ToysAttackManager toysAttackManager;
    bool isAutoCheckCurrentRoomForEnemiesEnabled = true;
    RoomSettings.RoomParameters? prevRoom;

    /// <summary>The attack panel has made way; the action brings it back.</summary>
    public event Action<TAnalyticsOpenPlace, RoomType, Action>? OnActionCoinsMore;
    public event Action<TAnalyticsOpenPlace, RoomType, Action>? OnActionGemsMore;
    public event Action<ToyIndex, RoomType, TAnalyticsOpenPlace, Action>? OnActionToyInfo;

    /// <summary>Tells whether the room is free now.</summary>
    public event Action<bool>? OnActionWin;

    RoomType CurrentRoom => (prevRoom ??= roomSettings.GetClosestRoom()!).type;

    static bool IfGuest() => PermissionsSystem.GetInstance().IfGuest();

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        settingsToysInventory = selector.GetSettings<SettingsToysInventory>();
        settingsToys = selector.GetSettings<SettingsToys>();
        settingsLevel = selector.GetSettings<SettingsLevel>();
        repositoryManagerToysInventory = selector.Repository<RepositoryManagerToysInventory>();
        managerToys = selector.GetManager<ManagerToys>();
        managerEffects = selector.GetManager<ManagerEffects>();
        mainManager = InHome.MainManager;
        roomSettings = InHome.Rooms;
        camera = InHome.Camera;
        toysAttackManager = ObjectReferences.toysAttackManager!;
        canvas = selector.InterfaceCanvas;
        AddPanelToyAttack();

        CheckToysGiveOutByLevel();
        if (!IfGuest())
        {
            settingsToys.RoomsOccupationCheck(repositoryManagerToysInventory);
            foreach (var room in RoomsForEnemies)
                CreateToys(TToyTeam.Enemies, room);
        }
        CreateToys(TToyTeam.Friends, RoomType.YARD);
    }

    void AddPanelToyAttack()
    {
        panelToyAttack = canvas.OpenPanel<PanelToyAttack>();
        panelToyAttack.Enable();
        panelToyAttack.OnActionToysSelected += ActionFightStart;
        panelToyAttack.OnActionStateChanged += _ => UpdateViewGuestPanel();
        panelToyAttack.OnActionCoinsMore += place => OnActionCoinsMore?.Invoke(place, CurrentRoom, MakeWay());
        panelToyAttack.OnActionGemsMore += place => OnActionGemsMore?.Invoke(place, CurrentRoom, MakeWay());
        panelToyAttack.OnActionToyInfo += toyIndex => OnActionToyInfo?.Invoke(
            toyIndex, CurrentRoom, TAnalyticsOpenPlace.PanelToyAttack_ToyInfo, MakeWay() + (() => panelToyAttack.UpdateToyIcon(toyIndex)));
    }

    /// <summary>Moves the attack panel off the screen, and gives what brings it back.</summary>
    Action MakeWay()
    {
        panelToyAttack.Rect.AnchoredPosition = offScreen;
        return () => panelToyAttack.Rect.AnchoredPosition = Vector2.Zero;
    }

    // --- models

    void CreateToys(TToyTeam team, RoomType roomType)
    {
        foreach (var toy in settingsToys.GetToys(team, roomType))
            if (managerToys.FindToy(toy.toyIndex) == null)
                CreateToy(toy, roomType);
    }

    ControllerToyBase? CreateToy(Toy toy, RoomType roomType)
    {
        if (managerToys.CreateToy(toy, default) is not { } model)
            return null;
        model.SetRoomType(roomType);
        model.SetTToyTeam(toy.tToyTeam);
        model.KeepsToFloor = true;
        Refresh(model, toy);
        SwapToyToPoint(model);
        model.OnRequestMoveToDefaultPosition += room => FindMovePoint(model, room);
        model.OnActionAttack += (attacker, target, damage, _, action, effect, scale) =>
            ToysFightDamageAction.DamageAction(attacker, target, damage, action, effect, managerEffects, scale, managerToys);
        return model;
    }

    static void Refresh(ControllerToyBase model, Toy toy)
    {
        model.SetHealth(toy.GetHealth() + toy.GetHealthFromInventory());
        model.SetStrength(toy.GetStrength() + toy.GetStrengthFromInventory());
    }

    /// <summary>None while the ball is in play: they would walk through the game.</summary>
    ControllerToyBase.MoveToPoint? FindMovePoint(ControllerToyBase toy, RoomType roomType)
    {
        var points = settingsToys.GetMovePoints(roomType);
        if (points.positions.Length == 0 || ObjectReferences.footballManager?.IfActive() == true)
            return null;
        var center = roomSettings.GetRoomCenter(roomType);
        var away = toy.Node.Position.X - center;
        return MathF.Abs(away) > RoomReach
            ? new(new Vector3(center + MathF.CopySign(RoomEntrance, away), points.positions[0].position.Y, CorridorZ))
            : new(points.GetMovePointHolder(toy, HostXFor(toy)).position);
    }

    void SwapToyToPoint(ControllerToyBase toy)
    {
        var points = settingsToys.GetMovePoints(toy.GetRoomType());
        toy.Node.Position = points.GetMovePointHolder(toy, HostXFor(toy)).position;
        toy.RotateTo(isImmediately: true);
        toy.AnimationActivateState(ControllerToyBase.Animation.Idle);
    }

    /// <summary>Shows a friend with what it wears now.</summary>
    public void RecreateToys(ToyIndex toyIndex)
    {
        if (Array.Find(managerToys.FindToysAll(TToyTeam.Friends), toy => toy.GetToyIndex() == toyIndex) is not { } old)
            return;
        var roomType = old.GetRoomType();
        old.Destroy();
        if (settingsToys.GetToy(toyIndex) is { } toy)
            CreateToy(toy, roomType);
    }

    // --- the room before the camera

    public void AutoCheckCurrentRoomForEnemiesEnable() => isAutoCheckCurrentRoomForEnemiesEnabled = true;
    public void AutoCheckCurrentRoomForEnemiesDisable() => isAutoCheckCurrentRoomForEnemiesEnabled = false;

    /// <summary>The next check takes the room for a new one.</summary>
    public void ResetPrevRoom() => prevRoom = null;

    protected override void FixedUpdateInherit()
    {
        var active = mainManager.GetActiveManager();
        if (!isAutoCheckCurrentRoomForEnemiesEnabled || fightScene != null || active is not (GameManager or ToysAttackManager))
            return;
        // a trip to a room farther on isn't held up by the monsters on the way
        if (roomSettings.GetClosestRoom() is not { } room || room == prevRoom || camera.IfPassingBy())
            return;
        prevRoom = room;
        EnemiesToDefaultPositions(except: room.type);

        if (settingsToys.GetEnemiesInRoom(room.type).Length > 0)
        {
            if (active is GameManager)
            {
                mainManager.ActivateManager(toysAttackManager);
                if (IfGuest())
                    ObjectReferences.playerController?.EnableLookAtMainCamera();
            }
            panelToyAttack.SetState(PanelToyAttack.State.AttackButtonShow, room.type.Parse());
        }
        else if (active is ToysAttackManager)
        {
            Home.GameEngine.ActivateFreeRoam();
            panelToyAttack.SetState(PanelToyAttack.State.Hidden, room.type.Parse());
        }
    }

    /// <param name="except">Its monsters may have seen the camera coming, and be lining up already.</param>
    void EnemiesToDefaultPositions(RoomType except)
    {
        foreach (var enemy in managerToys.FindToysAll(TToyTeam.Enemies))
            if (enemy.GetBehaviourState() == ControllerToyBase.BehaviourState.Fight && enemy.GetRoomType() != except && enemy.GetHealth() > 0)
                enemy.MoveToDefault();
    }

    /// <summary>
    /// The room's monsters line up on its left side, in the order in which they will fight. Once some of them do, the others
    /// watch from beside the mat.
    /// </summary>
    public void EnemiesToDefensePositions(RoomType roomType)
    {
        if (settingsToys.GetEnemiesInRoom(roomType).Length == 0)
            return;
        var isBesideMat = fightScene?.tRoom.Parse() == roomType;
        ControllerToyBase[] enemies =
        [
            .. from toy in managerToys.GetToysList(TToyTeam.Enemies, roomType)
               where toy.GetHealth() > 0 && fightScene?.IfTakesPart(toy) != true
               // to the mat each goes from where it stands: nobody walks through another
               orderby isBesideMat ? -toy.Node.Position.X : toy.GetToyIndex().index, toy.Node.Position.Z
               select toy,
        ];
        if (isBesideMat)
            ring!.Onlookers = enemies.Length;
        var first = new Vector3(roomSettings.GetRoomCenter(roomType) + DefenseFromCenter, 0, DefenseZ);
        foreach (var (i, enemy) in enemies.Index())
        {
            var place = isBesideMat ? GetPlaceBesideMat(i)
                : first + new Vector3(i % DefenseLineLength * DefensePitch, 0, 0) + i / DefenseLineLength * nextDefenseLine;
            enemy.MoveToFight(place with { Y = enemy.Node.Position.Y });
        }
    }

    /// <summary>The pet watches from the room's right side.</summary>
    public static void PetToDefensePost(RoomType roomType)
    {
        var pet = InHome.Pet;
        pet.MoveTo3D(new(InHome.Rooms.GetRoomCenter(roomType) + PostFromCenter, 0, PostZ));
        pet.RotateTo(PostYaw);
    }
}
