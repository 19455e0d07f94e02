using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;

namespace KAVRO.Play;

/// <summary>Watches a spell fight: it counts what happens, and logs an error when a fighter leaves the floor or is stuck.</summary>
sealed class Referee : Component
{
    const float StuckSeconds = 5;
    const float StuckRadius = 0.3f;

    /// <summary>Where each has last come to, and for how long it has stayed there.</summary>
    readonly Dictionary<HumanoidController, (Vector3 Place, float Seconds)> stays = [];
    readonly HashSet<HumanoidController> jumping = [];
    readonly HashSet<BulletController> missed = [];
    readonly Dictionary<string, int> counts = [];

    protected override void OnLate()
    {
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAllActiveHumanoidControllers())
            if (!fighter.IfPaused())
                Watch(fighter);
        missed.RemoveWhere(bolt => !bolt.PoolIfObjectActive());
        foreach (var bullet in ObjectReferences.bulletsManagerSettings.GetBulletControllers())
            if (bullet is MainBullet bolt && bolt.IfMissed() && missed.Add(bolt)
                && bolt.GetTarget()?.GetHumanoidAi().GetMoveTaskType() == MoveTaskType.EVADE_BULLET)
                Count("dodges");
    }

    void Watch(HumanoidController fighter)
    {
        var feet = SpellFightSkill.Feet(fighter);
        if (!stays.TryGetValue(fighter, out var stay))
            fighter.OnHealthInfluenceAction += CountHit;
        var isJumping = fighter.GetBotJumpMode().IfJumpModeActive();
        if (!isJumping)
            jumping.Remove(fighter);
        else if (jumping.Add(fighter))
            Count("jumps");
        if (!isJumping && !Space.Ray(feet + Vector3.UnitY * 0.1f, -Vector3.UnitY, 0.2f, out _, FightLayers.Ground))
            Log.Error($"{fighter} has left the floor at {feet}");

        // a healer may stand behind a friend who doesn't move
        var mayStand = fighter.GetHumanoidAi().GetMoveTaskType() == MoveTaskType.STAY_BEHIND_ALLY && fighter.IfMoveToFinished();
        var hasMoved = mayStand || Vector3.Distance(stay.Place, feet) > StuckRadius;
        stays[fighter] = hasMoved ? (feet, 0) : (stay.Place, stay.Seconds + Clock.Delta);
        if (stays[fighter].Seconds > StuckSeconds)
            Log.Error($"{fighter} is stuck at {feet}: {fighter.GetHumanoidAi().GetMoveTaskType()}");
    }

    void CountHit(HumanoidController fighter, int change, int changed, SpellType spell, int casterTeam)
    {
        if (casterTeam == GameEngineValorbout.Ours && changed > 0)
            Count($"{spell}-{fighter.GetTeam()}");
        if (change >= 0)
            return;
        Count("hits");
        if (!SpellFightSkill.InReach(Eyes.PixelOf(fighter.GetPosition())))
            Count("hitsUnseen");
    }

    void Count(string what) => counts[what] = counts.GetValueOrDefault(what) + 1;

    /// <summary>
    /// refereed:dodges, jumps, hits, or hitsUnseen: those outside the picture or behind a card. refereed:MASS_HEAL-1 is how
    /// often that spell of ours has changed the health of somebody of that team.
    /// </summary>
    [Number("refereed")]
    static int Refereed(string what) =>
        (World.Find<Referee>() ?? throw new PlayException("there is no referee")).counts.GetValueOrDefault(what);
}
