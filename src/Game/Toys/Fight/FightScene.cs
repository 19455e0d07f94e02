namespace KAVRO.Toys;

/// <summary>A toy that takes part in a fight.</summary>
public sealed class FightToyHolder(ControllerToyBase toy, SettingsToys.FightSlot slot)
{
    /// <summary>Only those that make for the centre close up; the others keep their places.</summary>
    public enum FightBehavior { MoveToCenter, MoveToOpponentWall }

    public readonly ControllerToyBase toy = toy;
    public readonly SettingsToys.FightSlot slot = slot;
    public FightBehavior fightBehavior;
    public bool isMoving;

    /// <summary>Its attacks since the last special one.</summary>
    public int attackIncrementer;

    public int expEarned;

    public bool IfInNearLane() => slot.positionZ < 0;
}

public enum FightSceneState { Prepare, PrepareToysGoingToPoints, ReadyForFight, Fighting, FightEnding, Ended }

/// <summary>One fight: two teams close up to their front lines, and hit in turns until one is gone.</summary>
public sealed class FightScene(
    TRoom tRoom, Vector3 fightPositionCenter, List<FightToyHolder> enemiesHolders, List<FightToyHolder> friendsHolders)
{
    const float attackDelay = 0.4f;
    const float SlotPitch = 1.25f;
    const float LaneWidth = 0.5f;
    const float AdvanceSpeed = 5;
    const int AttacksBeforeSpecial = 2;

    /// <summary>One side. It advances along x, to the right (1) or to the left (-1).</summary>
    public sealed class Team(List<FightToyHolder> holders, int moveSide, Vector3 firstColumn)
    {
        /// <summary>How far before its first column a team's front line lies.</summary>
        const float FrontAhead = 0.3f;

        /// <summary>Those that still stand.</summary>
        public readonly List<FightToyHolder> holders = holders;
        public readonly List<FightToyHolder> diedHolders = [];
        public readonly int moveSide = moveSide;
        public readonly float minPositionX = firstColumn.X + moveSide * FrontAhead;

        public ControllerToyBase[] GetToys() => [.. holders.Select(holder => holder.toy)];

        public Vector3 GetPlace(SettingsToys.FightSlot slot) =>
            firstColumn + SlotPitch * new Vector3(-moveSide * slot.positionX, 0, slot.positionZ);

        /// <summary>The x of its last column once all have closed up.</summary>
        public float GetRear()
        {
            var columns = holders.CountBy(holder => holder.slot.positionZ).Select(lane => lane.Value).DefaultIfEmpty(1).Max();
            return minPositionX - moveSide * SlotPitch * (columns - 1);
        }
    }

    static readonly Vector3 toEnemies = new(-2.5f, 0, 0);

    public readonly TRoom tRoom = tRoom;
    public readonly Team enemies = new(enemiesHolders, 1, fightPositionCenter + toEnemies);
    public readonly Team friends = new(friendsHolders, -1, fightPositionCenter);
    public FightSceneState fightSceneState;

    readonly KAVRO_Timer attackDelayTimer = new();
    readonly List<FightToyHolder> attackFightToyHolderList = [];
    int attackToyIndex;

    /// <summary>Just before it falls.</summary>
    public event Action<ControllerToyBase>? OnEnemyBeaten;

    /// <summary>Of those that still stand.</summary>
    public bool IfTakesPart(ControllerToyBase toy) => enemies.GetToys().Contains(toy) || friends.GetToys().Contains(toy);

    public bool IfDecided() => enemies.holders.Count == 0 || friends.holders.Count == 0;

    // --- lining up

    public void SendToSlots()
    {
        foreach (var team in (Team[])[enemies, friends])
            foreach (var holder in team.holders)
            {
                var place = team.GetPlace(holder.slot);
                // those from far away come in file, and not all in one spot
                if (holder.toy.SwapToCamera(place.Y, fightPositionCenter.Z))
                    holder.toy.Node.Position += place - team.GetPlace(new(0, 0));
                holder.toy.MoveToFight(place);
                holder.toy.TakeLane(holder.IfInNearLane());
                holder.toy.SetSide(team == friends ? ControllerToyBase.Side.ToLeft : ControllerToyBase.Side.ToRight);
            }
    }

    public bool IfLinedUp() => enemies.holders.TrueForAll(IfInStance) && friends.holders.TrueForAll(IfInStance);

    static bool IfInStance(FightToyHolder holder) => holder.toy.GetState() == ControllerToyBase.State.IdleFight;

    // --- fighting

    /// <summary>One frame.</summary>
    public void Fight()
    {
        Move(enemies);
        Move(friends);
        Attack();
    }

    void Move(Team team)
    {
        for (var i = team.holders.Count - 1; i >= 0; i--)
        {
            var holder = team.holders[i];
            if (holder.toy.GetHealth() > 0)
            {
                Advance(holder, team);
                continue;
            }
            if (team == enemies)
                OnEnemyBeaten?.Invoke(holder.toy);
            holder.toy.DeathAction();
            team.holders.RemoveAt(i);
            team.diedHolders.Add(holder);
        }
    }

    static void Advance(FightToyHolder holder, Team team)
    {
        if (holder.fightBehavior != FightToyHolder.FightBehavior.MoveToCenter)
            return;
        var node = holder.toy.Node;
        holder.isMoving = (team.minPositionX - node.Position.X) * team.moveSide > 0 && !IfBlocked(holder, team);
        if (!holder.isMoving)
            return;
        var x = ModifierBase.CalculateValue(node.Position.X, team.minPositionX, AdvanceSpeed);
        node.Position = node.Position with { X = x };
    }

    static bool IfBlocked(FightToyHolder holder, Team team)
    {
        foreach (var other in team.holders)
        {
            var way = other.toy.Node.Position - holder.toy.Node.Position;
            if (other != holder && MathF.Abs(way.Z) < LaneWidth && way.X * team.moveSide is >= 0 and < SlotPitch)
                return true;
        }
        return false;
    }

    /// <summary>One toy a frame is asked; only an attack that finds a target makes the next one wait.</summary>
    void Attack()
    {
        if (!attackDelayTimer.IfReady())
            return;
        if (attackToyIndex == 0)
        {
            attackFightToyHolderList.Clear();
            attackFightToyHolderList.AddRange(friends.holders);
            attackFightToyHolderList.AddRange(enemies.holders);
        }
        if (attackToyIndex >= attackFightToyHolderList.Count)
        {
            attackToyIndex = 0;
            return;
        }
        var holder = attackFightToyHolderList[attackToyIndex++];
        var toy = holder.toy;
        if (toy.GetHealth() < 1 || holder.isMoving || !ToysFightAttackAction.IfCanAttack(toy))
            return;

        var isSpecial = holder.attackIncrementer >= AttacksBeforeSpecial;
        var own = toy.GetTToyTeam() == TToyTeam.Friends ? friends : enemies;
        var other = own == friends ? enemies : friends;
        var hits = ToysFightAttackAction.FindTargets(
            toy, isSpecial, own.GetToys(), other.GetToys(), own.moveSide, other.moveSide, isTutorialMode: false);
        if (hits.Length == 0)
            return;
        holder.attackIncrementer = isSpecial ? 0 : holder.attackIncrementer + 1;
        toy.AttackAction(hits, isSpecial);
        attackDelayTimer.Wait(attackDelay);
    }
}
