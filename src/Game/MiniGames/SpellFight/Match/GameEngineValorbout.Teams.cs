/*
 * Brings fighters onto the field, replaces the fallen, calls ours back to their base and awards
 * points for cards. Two counters hold how many may still enter for each team: CreateTeams fills
 * them and CreateHumanoid spends one for each fighter. CountLeft adds them to those on the field,
 * for the panel and for the check that ends the match. The two listeners at the end are driven by
 * the events of ManagerHumanoid. The level's settings must be chosen before CreateTeams runs.
 */
namespace KAVRO.MiniGames.SpellFight;

// who enters the field, and what is scored
partial class GameEngineValorbout
{
    const float Leash = 8;
    const float BaseStopDistance = 0.5f;

    /// <summary>
    /// A card earns a point for each fighter of the right side that it strikes or heals by more than this.
    /// </summary>
    const int PointThreshold = 10;
    const float PointSpeed = 5;

    static readonly Vector3 baseCentre = new(-0.93f, 0.05f, -6.04f);
    static readonly Vector3[] enemySpawnPoints = [new(4.99f, 0.2f, 16.35f), new(21.06f, 0.2f, 0.05f)];

    /// <summary>Those who may still enter the field.</summary>
    int team1Count;
    int team2Count;

    static Vector3 OwnSpawnPoint() => new(Chance.Real(-1.43f, 0.26f), 0.2f, Chance.Real(-6.43f, -4.68f));
    /// <summary>
    /// The farthest corner of this area is about 4.2 from baseCentre, well within the Leash of 8,
    /// so whoever gets there isn't called back again.
    /// </summary>
    static Vector3 PlaceAtBase() => new(Chance.Real(-0.93f, 2.12f), 0.05f, Chance.Real(-6.26f, -3.12f));

    /// <summary>
    /// Returns the counter itself by reference, so that callers can lower it. Any team but Ours
    /// gets the enemies' counter.
    /// </summary>
    ref int Reserve(int team) => ref team == Ours ? ref team1Count : ref team2Count;

    int CountLeft(int team) => Registry.GetAlliesTeamList(team).Count + Reserve(team);

    public void UpdateViewCount() => panelTeamCount.UpdateTeamsCount(0, CountLeft(Theirs));

    void CreateTeams()
    {
        // Both counters are set before the first fighter is made, because CreateHumanoid lets
        // nobody in at zero.
        team1Count = levelSettings.CountAtStart(Ours);
        // With 3 enemies at the start and a Reserve of 3 this is 6, and 3 are left once the
        // opening fighters are in.
        team2Count = levelSettings.CountAtStart(Theirs) + levelSettings.Reserve;
        foreach (var row in levelSettings.createBotAtStartTeam)
            for (var i = 0; i < row.count; i++)
                CreateHumanoid(row.team, row.gameObjectType);
    }

    /// <summary>Nobody comes once the team's reserve is used up.</summary>
    public void CreateHumanoid(int team, GameObjectType gameObjectType)
    {
        // The counter is checked first, so no body leaves its pool in vain. A null fighter costs
        // the team nothing.
        if (Reserve(team) > 0 && TakeFighter(team, gameObjectType) is { } fighter)
        {
            // Spent before Enter activates the fighter and so registers him, or CountLeft would
            // count him twice in between.
            Reserve(team)--;
            Enter(fighter);
        }
        UpdateViewCount();
    }

    HumanoidController? TakeFighter(int team, GameObjectType kind) => kind switch
    {
        GameObjectType.ROBOT => managerHumanoid.CreateRobot(team),
        GameObjectType.ROBOT_SUPPORT => managerHumanoid.CreateRobotSupport(team),
        GameObjectType.GENERAL => managerHumanoid.CreateGeneral(team, managerBullets),
        _ => managerHumanoid.CreateSolder(team),
    };

    void Enter(HumanoidController fighter)
    {
        var team = fighter.GetTeam();
        fighter.Activate(team == Ours ? OwnSpawnPoint() : Chance.Of(enemySpawnPoints));
        fighter.GetHumanoidAi().SetCurrentMoveToPoint(ObjectReferences.moveToPointManager.GetMoveToPoint("Point1"));
        // A level's own health rows go before the usual ones, so an enemy SOLDER may begin with
        // 150 instead of 250.
        fighter.SetHealth(levelSettings.HealthOf(fighter.GetGameObjectType(), team));
        var bar = managerCharacterWorldInfo.CreateControllerCharacterHealth();
        fighter.SetControllerHealth(bar);
        bar.SetParameters(canvas.Rect, fighter, cameraController);
        // A card is being aimed at this team, so the newcomer needs a hand like the others.
        if (team == humanoidTeamCreateHandHelper)
            HumanoidCreateControllerHandHelper(fighter, Chance.Int(HandOrders));
    }

    static void KeepOursNearBase()
    {
        foreach (var fighter in Registry.GetAlliesTeamList(Ours))
            if (fighter.GetPosition().IfFartherToTargetThan(baseCentre, Leash))
                fighter.MoveToImportant(PlaceAtBase(), BaseStopDistance, isMoveToMust: false);
    }

    void ListenerBotDeathAction(HumanoidController fallen)
    {
        // Our team has a replacement row in every level, but its counter is used up by the opening
        // fighters, so nobody comes until more are bought.
        if (levelSettings.PickReplacement(fallen.GetTeam()) is { } kind)
            CreateHumanoid(fallen.GetTeam(), kind);
        else
            UpdateViewCount();
    }

    void ListenerBotHealthInfluenceAction(
        HumanoidController character, int triedToChangeValue, int changedValue, SpellType spellType, int spellOwnerTeam)
    {
        // one who comes back from the pool only refreshes his bar
        if (triedToChangeValue == 0)
            return;
        managerCharacterWorldInfo.ShowHealthChange(character, triedToChangeValue, canvas.Rect);
        // Only our cards score, and only on the team they are meant for; bolts belong to neither
        // list of cards. The attempted change counts, not the achieved one: exactly 10 earns
        // nothing, 11 earns a point.
        if (spellOwnerTeam != Ours || TeamFor(spellType) != character.GetTeam()
            || Math.Abs(triedToChangeValue) <= PointThreshold)
            return;
        if (character.GetControllerHealth() is { } bar)
            moduleGameCommon.AddPoints(1, bar.Rect, PointSpeed, 0);
        else
            moduleGameCommon.AddPoints(1, character.Object, PointSpeed, 0);
    }
}
