/*
 * Sends a bolt from a point to a fighter, draws it in, and then damages or heals that fighter and
 * leaps on to the nearest one of the same team not yet touched. The owner calls Update once a
 * frame until OnDestroyEvent. currentDistPercent runs from 0 to 1 on the way out and back to 0 on
 * the way in, with humanoidReached telling the two apart. After a leap the bolt starts from the
 * fighter just struck. It ends when no next target is found or its ends are too far apart.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Reaches for a fighter, draws its tail in, strikes or heals, and leaps on to the next of that side.</summary>
public sealed class SpellLightning : SpellBase
{
    const int LastFrame = 31;
    const int CrackleLastFrame = 15;
    const float CrackleDelay = 0.03f;
    const int DamageValue = 80;
    const int HealValue = 50;

    /// <summary>Ways a second, out and in.</summary>
    const float Speed = 4;
    const float LongestReach = 8;
    const float SqrLeapReach = 70;
    const float ChestHeight = 0.94f;
    const float Width = 1.4f;
    const float SheetLength = 1.26f;

    static readonly Colour healTint = new(0.15f, 1, 0.15f);

    readonly List<HumanoidController> damagedHumanoidController = [];
    readonly float positionY;
    readonly int team;
    readonly bool isHeal;
    readonly bool tutorialMode;
    HumanoidController? targetHumanoidController;
    HumanoidController? prevHumanoidController;
    SimpleSpellController? crackle;
    Vector3 currentPosition;
    Vector3 targetPosition;
    float currentDistPercent;
    bool humanoidReached;

    public event Action<SpellLightning>? OnDestroyEvent;

    public SpellLightning(Vector3 position, HumanoidController target, bool isHeal, int team, bool tutorialMode)
        : base(SpellAnimationType.LIGHTNING_2, LastFrame)
    {
        targetHumanoidController = target;
        this.isHeal = isHeal;
        this.team = team;
        this.tutorialMode = tutorialMode;
        // Fixed by the first target, and kept for the whole chain, so the bolt stays level.
        positionY = target.GetPosition().Y + (target.GetGameObjectType().IsBot() ? ChestHeight : 0);
        currentPosition = position with { Y = positionY };
        simpleSpellController
            .SetSpriteContainerRotation(new Quaternion(0.5f, -0.5f, 0.5f, 0.5f))
            .SetLocalPosition(currentPosition)
            .SetLocalScale(new(Width))
            .SetSpriteContainerLocalPosition(new(0, 0, -0.6f))
            .SetColor(isHeal ? healTint : Colour.White)
            .PlaySound(MusicType.Spell_Lightning_damage, 0.35f);
    }

    public void Update()
    {
        // Each way takes a quarter of a second. Clamp returns exactly 0 or 1 at the ends, which is
        // why the tests below can use ==.
        currentDistPercent = Math.Clamp(currentDistPercent + Clock.Delta * (humanoidReached ? -Speed : Speed), 0, 1);
        FollowEnds();
        // Settled before humanoidReached can change below, so reaching and striking never fall in
        // the same frame.
        var isDrawnIn = humanoidReached && currentDistPercent == 0;
        if (isDrawnIn && targetHumanoidController != null)
            Strike(targetHumanoidController);
        if (!humanoidReached && currentDistPercent == 1)
        {
            humanoidReached = true;
            if (targetHumanoidController != null)
                Reach(targetHumanoidController);
        }

        var distance = Vector3.Distance(targetPosition, currentPosition);
        Stretch(distance);
        // Only after Stretch, which still needs the old ends. A leap clears humanoidReached, so
        // the test below lets the bolt live; without a next target it stays true and the bolt
        // ends.
        if (isDrawnIn && ChangeTarget())
            humanoidReached = false;
        if (distance > LongestReach || isDrawnIn && humanoidReached)
            Destroy();
    }

    void FollowEnds()
    {
        if (targetHumanoidController != null)
        {
            // The place is read before a dead or pooled fighter is let go, so the bolt finishes
            // its way to where the fighter was last seen, without striking.
            targetPosition = targetHumanoidController.GetPosition();
            if (IfGone(targetHumanoidController))
                targetHumanoidController = null;
        }
        if (prevHumanoidController == null)
            return;
        // The start moves along with the fighter struck before; once that one is gone, it stays at
        // the last place.
        currentPosition = prevHumanoidController.GetPosition() with { Y = positionY };
        simpleSpellController.SetLocalPosition(currentPosition);
        if (IfGone(prevHumanoidController))
            prevHumanoidController = null;

        static bool IfGone(HumanoidController fighter) => fighter.IfDead() || !fighter.PoolIfObjectActive();
    }

    /// <summary>Sparks cling to whom it has found: from close by, the bolt itself is too short to be seen.</summary>
    void Reach(HumanoidController target)
    {
        // Noted on touch, before the blow, so that ChangeTarget can't choose the same fighter
        // again.
        damagedHumanoidController.Add(target);
        crackle = ObjectReferences.spellsManager.Play(SpellAnimationType.LIGHTNING_1, 0, CrackleLastFrame, CrackleDelay)
            .SetCurrentFrame(0)
            .SetColor(isHeal ? healTint.Shade(0.45f) : Colour.White)
            .SetSortingOrder(1)
            .FaceCamera();
    }

    void Strike(HumanoidController target)
    {
        var statistics = tutorialMode ? null : BattleStatisticObject.GetInstance();
        if (isHeal)
        {
            // The health is read before Heal changes it.
            statistics?.AddHeal(SpellType.LIGHTNING_HEAL, team, target.GetTeam(), HealValue, target.GetHealthInPercent());
            target.Heal(HealValue, SpellType.LIGHTNING_HEAL, team);
            return;
        }
        statistics?.AddDamage(SpellType.LIGHTNING_ELECTRIC, team, target.GetTeam(), DamageValue);
        if (!tutorialMode)
            target.DamageMadeByPlayer(team);
        target.Damage(DamageValue, SpellType.LIGHTNING_ELECTRIC, team);
    }

    void Stretch(float distance)
    {
        crackle?.SetLocalPosition(targetPosition with { Y = positionY });
        SetContainerRotation();
        // With ends 6.3 apart and half the way done, the length is 6.3 / 1.26 * 0.5 = 2.5.
        simpleSpellController.SetLocalScale(new(Width, Width, distance / SheetLength * currentDistPercent));
        if (humanoidReached)
            simpleSpellController.SetLocalPosition(
                Vector3.Lerp(targetPosition, currentPosition, currentDistPercent) with { Y = positionY });
    }

    /// <summary>The picture reaches backwards from its node.</summary>
    public void SetContainerRotation()
    {
        var heading = Vector3.UnitZ.SignedAngleTo((targetPosition - currentPosition).Level());
        // For a target straight along Z the heading is 0 and the node is turned to 180, which
        // points the picture at the target.
        simpleSpellController.Node.LocalEuler = new(0, heading + 180, 0);
    }

    public bool IfBeenDamaged(HumanoidController fighter) => damagedHumanoidController.Contains(fighter);

    public bool ChangeTarget()
    {
        if (targetHumanoidController is not { } struck)
            return false;
        // Stays with the struck fighter's team, for damage and healing alike. Nobody is chosen
        // twice, so the chain comes to an end.
        var next = ObjectReferences.humanoidManagerSettings.FindClosest(struck.GetPosition(), SqrLeapReach,
            fighter => fighter.GetTeam() == struck.GetTeam() && !IfBeenDamaged(fighter));
        if (next == null)
            return false;
        LetCrackleFade();
        // The struck fighter becomes the new start, even if the blow killed it: FollowEnds reads
        // its place once more before letting it go.
        prevHumanoidController = struck;
        targetHumanoidController = next;
        return true;
    }

    /// <summary>They stay where they are, to the end of their book.</summary>
    void LetCrackleFade()
    {
        // The sparks give themselves back at their last frame. With the field cleared, Stretch no
        // longer moves them, and Reach can set new ones.
        crackle?.OnFinalSpriteReachedAction += sparks => sparks.Deactivate();
        crackle = null;
    }

    /// <summary>
    /// The flip-book goes back to the pool here and may soon serve another spell, so the owner must
    /// stop calling Update once it gets the event.
    /// </summary>
    public void Destroy()
    {
        LetCrackleFade();
        simpleSpellController.Deactivate();
        OnDestroyEvent?.Invoke(this);
    }
}
