/*
 * Keeps a pool for each pair of kind and team, and hands out fighters for the caller to activate.
 * When a pool needs a new body, CreateHumanoid copies a template, marks it with kind and team,
 * dresses it and subscribes to its events; AddPool then equips those that need a player or an AI.
 * Activation enters a fighter in the two registries, and death or deactivation takes him out. His
 * other events are passed on as the manager's own, so listeners needn't follow single bodies.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>Makes the fighters from pools, in their team's colours, and tells the match what happens to them.</summary>
public sealed partial class ManagerHumanoid : ManagerBase
{
    /// <summary>
    /// Where new bodies are made. Their place on the field comes later, with the caller's Activate.
    /// </summary>
    static readonly Vector3 humanoidCreatePositionWithBackedNavMesh = new(4.96f, 0.3f, 15.7f);
    static readonly Colour rankColor = new(1, 1, 1, 0.4f);

    /// <summary>
    /// These names form the material paths and also choose the body in FighterLooks, so a new kind
    /// needs an entry here to be dressed.
    /// </summary>
    static readonly Dictionary<GameObjectType, string> kindNames = new()
    {
        [GameObjectType.PLAYER] = "Player",
        [GameObjectType.SOLDER] = "Solder",
        [GameObjectType.GENERAL] = "General",
        [GameObjectType.ROBOT] = "Robot",
        [GameObjectType.ROBOT_SUPPORT] = "RobotSupport",
    };

    readonly Dictionary<(GameObjectType Kind, int Team), PoolContainer<HumanoidController>> pools = [];

    public event Action<HumanoidController>? OnBotControllerDeathEvent;
    public event Action<HumanoidController>? OnBotControllerDeactivateEvent;
    public event Action<HumanoidController>? OnBotControllerClickAction;
    public event HumanoidController.CharacterHealthDelegate? OnHealthInfluenceAction;
    public event HumanoidController.CreateBulletDelegate? OnActionCreateBullet;

    static HumanoidManagerSettings Registry => ObjectReferences.humanoidManagerSettings;

    /// <summary>
    /// Runs when the module is loaded, before its other code, so the paths are known by the time
    /// GetMaterial asks for one.
    /// </summary>
    [ModuleInitializer]
    internal static void RegisterMaterials()
    {
        foreach (var (kind, name) in kindNames)
            foreach (var setId in (int[])[1, 2])
            {
                // A PLAYER has no looks of his own: his path ends in Player, but what is
                // registered there is the General's body.
                var body = kind == GameObjectType.PLAYER ? kindNames[GameObjectType.GENERAL] : name;
                Resources.Register(MaterialPath(kind, setId), () => FighterLooks.Of($"Set{setId}", body));
            }
    }

    /// <summary>
    /// Shared by registering and loading, so the two can't drift apart. A kind without a name gets
    /// a path that ends in a slash, which isn't registered here.
    /// </summary>
    static string MaterialPath(GameObjectType kind, int setId) =>
        $"HumanoidSets/Set{setId}/{kindNames.GetValueOrDefault(kind)}";

    public static Material? GetMaterial(GameObjectType gameObjectType, int setId) =>
        Resources.Load<Material>(MaterialPath(gameObjectType, setId));

    protected override void InitializeInherit()
    {
        foreach (var team in (int[])[1, 2])
        {
            AddPool(GameObjectType.PLAYER, team, MakeAvatar);
            AddPool(GameObjectType.GENERAL, team, MakeGeneral);
            AddPool(GameObjectType.SOLDER, team);
            AddPool(GameObjectType.ROBOT_SUPPORT, team);
            AddPool(GameObjectType.ROBOT, team);
        }
    }

    /// <summary>
    /// equip runs once for each new body, not each time one is borrowed, and after CreateHumanoid
    /// because MakeAvatar reads the team. Where equip is null the cast isn't evaluated either; the
    /// kinds that have one must be BotControllers.
    /// </summary>
    void AddPool(GameObjectType kind, int team, Action<BotController>? equip = null) =>
        pools[(kind, team)] = new PoolContainer<HumanoidController>().SetCreateObjectFunction(() =>
        {
            var fighter = CreateHumanoid(kind, team);
            equip?.Invoke((BotController)fighter);
            return fighter;
        });

    static void MakeAvatar(BotController fighter)
    {
        var isOurs = fighter.GetTeam() == 1;
        var avatars = ObjectReferences.avatarsSettings;
        // Without an avatar the id is empty and the rank is just "Avatar".
        fighter.SetRank($"Avatar{(isOurs ? avatars.GetAllyAvatar() : avatars.GetOppositeAvatar())?.GetId()}", rankColor);
        if (isOurs)
            fighter.SetPlayer(ObjectReferences.playersManager.CreatePlayer(fighter));
        else
            fighter.SetPlayerAi(ObjectReferences.playersManager.CreatePlayerAi(fighter));
    }

    /// <summary>
    /// Generals of both teams are led by an AI; only our avatar gets a real player.
    /// </summary>
    static void MakeGeneral(BotController general)
    {
        general.SetRank("General", rankColor);
        general.SetPlayerAi(ObjectReferences.playersManager.CreatePlayerAi(general));
    }

    protected override void PauseInherit() => ForEachOnField(fighter => fighter.Pause());
    protected override void ResumeInherit() => ForEachOnField(fighter => fighter.Resume());

    void ForEachOnField(Action<HumanoidController> action)
    {
        // Goes through the pools and not the registry, which drops a fighter at his death while
        // his body may still be in use. Idle bodies are passed over.
        foreach (var fighter in pools.Values.SelectMany(pool => pool.GetAllPoolObjects()))
            if (fighter.PoolIfObjectActive())
                action(fighter);
    }

    // --- a fighter for the caller to activate; none for a team that doesn't exist

    public HumanoidController? CreatePlayer(int team) => Take(GameObjectType.PLAYER, team);
    public HumanoidController? CreateSolder(int team) => Take(GameObjectType.SOLDER, team);
    public HumanoidController? CreateRobot(int team) => Take(GameObjectType.ROBOT, team);
    public HumanoidController? CreateRobotSupport(int team) => Take(GameObjectType.ROBOT_SUPPORT, team);

    public HumanoidController? CreateGeneral(int team, ManagerBullets managerBullets)
    {
        var general = Take(GameObjectType.GENERAL, team) as BotController;
        // Set each time a general is taken, since the pool's own function has no bullets' manager
        // to give.
        general?.GetPlayerAi()?.SetManagerBullets(managerBullets);
        return general;
    }

    /// <summary>
    /// A pair without a pool throws here, whereas Take returns null for it.
    /// </summary>
    public void Stock(GameObjectType kind, int team, int count) => pools[(kind, team)].Stock(count);

    HumanoidController? Take(GameObjectType kind, int team) => pools.GetValueOrDefault((kind, team))?.GetObject();

    public HumanoidController CreateHumanoid(GameObjectType gameObjectType, int team)
    {
        // GENERAL and PLAYER both fall to the last case and share a template.
        var template = gameObjectType switch
        {
            GameObjectType.SOLDER => Registry.botPrefab,
            GameObjectType.ROBOT => Registry.robotPrefab,
            GameObjectType.ROBOT_SUPPORT => Registry.robotSupportPrefab,
            _ => Registry.bioRobotPrefab,
        };
        var fighter = KAVRO_Helper.Instantiate(template, null, humanoidCreatePositionWithBackedNavMesh);
        // Kind and team come before the material, whose path is made from the kind.
        fighter.SetGameObjectType(gameObjectType);
        fighter.SetTeam(team);
        fighter.SetTeamType(team == 1 ? TeamType.TEAM_1 : TeamType.TEAM_2);
        // The sets are crossed: team 1 wears set 2, and team 2 wears set 1.
        HumanoidSetMaterial(fighter, team == 1 ? 2 : 1);
        Subscribe(fighter);
        return fighter;
    }

    public static void HumanoidSetMaterial(HumanoidController fighter, int setId)
    {
        // If no material is found, the fighter keeps the one he has.
        if (GetMaterial(fighter.GetGameObjectType(), setId) is { } material)
            fighter.SetMaterial(material);
    }

    /// <summary>
    /// Called once for a body's whole life. Subscribing again at each borrowing would make every
    /// event arrive several times.
    /// </summary>
    void Subscribe(HumanoidController fighter)
    {
        fighter.OnActivateEvent += AddHumanoid;
        // Stays ahead of the next handler: the match counts the fighters when it hears of a death,
        // and the fallen one must already be out of the registry.
        fighter.OnDeathAction += RemoveHumanoid;
        // The lambda looks the event up when it is raised, so listeners who join after the body
        // was made are heard too.
        fighter.OnDeathAction += fallen => OnBotControllerDeathEvent?.Invoke(fallen);
        // One who dies and is later deactivated is removed twice, so removal has to bear a fighter
        // who is already gone.
        fighter.OnDeactivateEvent += RemoveHumanoid;
        fighter.OnDeactivateEvent += gone => OnBotControllerDeactivateEvent?.Invoke(gone);
        fighter.OnClickAction += tapped => OnBotControllerClickAction?.Invoke(tapped);
        fighter.OnHealthInfluenceAction += (character, tried, changed, spellType, ownerTeam) =>
            OnHealthInfluenceAction?.Invoke(character, tried, changed, spellType, ownerTeam);
        fighter.OnActionCreateBullet += (owner, bulletType, target, position, direction, strength) =>
            OnActionCreateBullet?.Invoke(owner, bulletType, target, position, direction, strength);
    }

    static void AddHumanoid(HumanoidController fighter)
    {
        // The same fighter is kept in two registries, by team number and by team type.
        // RemoveHumanoid must undo both.
        Registry.AddHumanoid(fighter.GetTeam(), fighter);
        ObjectReferences.teamsManagerSettings.AddObject(fighter.GetTeamType(), fighter);
    }

    public static void RemoveHumanoid(HumanoidController fighter)
    {
        Registry.RemoveHumanoid(fighter);
        ObjectReferences.teamsManagerSettings.RemoveObject(fighter.GetTeamType(), fighter);
    }

    public void DeactivateAll()
    {
        // Deactivating a fighter takes him out of the registry while this loop is still running,
        // so the order of ActiveFromLast matters here.
        foreach (var fighter in Registry.ActiveFromLast())
            fighter.Deactivate();
    }
}
