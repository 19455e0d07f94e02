/*
 * Checks single rules of the spell fight below the level of a match: what the fighters' minds
 * decide, how health changes are told, how routes go on, and how bolts and animation books are
 * shown. Each test opens a level for real fighters and then calls the object in question directly.
 * Decide makes a mind think at once, so that positions and wounds set just before are what it
 * judges.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Workshop;

namespace KAVRO.Tests.MiniGames;

public class FightRuleTests : FightTest
{
    static HumanoidAI Decide(HumanoidController fighter)
    {
        var mind = fighter.GetHumanoidAi();
        mind.ActivateBotAi();
        // Without the reset UpdateAi could still be waiting for its next turn and leave the old
        // decision in place.
        mind.ResetUpdateTimer();
        mind.UpdateAi();
        return mind;
    }

    /// <summary>
    /// At level 0 the fighter circles at 7.5, keeps its distance at 10 and walks closer at 13. The
    /// robot of level 6 moves alike, but at 10 it still faces the way it walks.
    /// </summary>
    [Theory]
    [InlineData(0, 7.5f, MoveTaskType.STRAFE_CIRCKE_MOVEMENT_KEEP_DISTANCE, RotateTaskType.ROTATE_TO_ENAMY)]
    [InlineData(0, 10, MoveTaskType.KEEP_DISTANCE, RotateTaskType.ROTATE_TO_ENAMY)]
    [InlineData(0, 13, MoveTaskType.MOVE_TO_POSITION, RotateTaskType.ROTATE_TO_MOVE_VECTOR)]
    [InlineData(6, 7.5f, MoveTaskType.STRAFE_CIRCKE_MOVEMENT_KEEP_DISTANCE, RotateTaskType.ROTATE_TO_ENAMY)]
    [InlineData(6, 10, MoveTaskType.KEEP_DISTANCE, RotateTaskType.ROTATE_TO_MOVE_VECTOR)]
    public void A_fighter_walks_closes_in_or_circles_and_a_robot_turns_only_to_shoot(
        int level, float distance, MoveTaskType move, RotateTaskType rotate)
    {
        Open(level);
        // The team is all but stacked on one spot, so the distance is nearly the same whichever of
        // them is the target. A distance of 7.5 puts the enemy at z -1.5.
        Line(Team(1), -5, -9, -0.01f);
        var enemy = Team(2)[0];
        enemy.MoveToWarp(new(-5, 0, distance - 9));
        var mind = Decide(enemy);
        Assert.Equal((move, rotate), (mind.GetMoveTaskType(), mind.GetRotateTaskType()));
    }

    /// <summary>
    /// Against a friend at 50, one at 45 is not worth a change, but one at 30 is.
    /// </summary>
    [Theory]
    [InlineData(45, 0)]
    [InlineData(30, 1)]
    public void The_healer_leaves_a_friend_only_for_one_much_worse_off(int percent, int chosen)
    {
        Open(3);
        var theirs = Line(Team(2), -2, -2, 2);
        void Wound(HumanoidController fighter, int left)
        {
            // Health is set to 100 first, so what is left reads as a percentage.
            fighter.SetHealth(100);
            fighter.ReduceHealth(100 - left, SpellType.NONE, 0);
        }
        Wound(theirs[0], 50);
        Wound(theirs[1], percent);
        // The fourth fighter is nearly dead, yet it must not be chosen in either case.
        Wound(theirs[3], 1);
        Assert.Same(theirs[chosen], Decide(theirs[2]).GetTargetAlly());
    }

    [Fact]
    public void A_fighter_tells_what_was_tried_and_what_changed_and_of_its_death_first()
    {
        Open(0);
        var pup = Team(2)[0];
        var told = new List<string>();
        pup.OnHealthInfluenceAction += (_, tried, changed, _, _) => told.Add($"{tried}/{changed}");
        pup.OnDeathAction += _ => told.Add("dead");
        pup.Heal(50, SpellType.NONE, 0);
        pup.Damage(25, SpellType.NONE, 0);
        pup.Damage(1, SpellType.NONE, 0);
        pup.Heal(100, SpellType.NONE, 0);
        pup.Damage(600, SpellType.NONE, 0);
        pup.Heal(100, SpellType.NONE, 0);
        // Damage is halved here: 25 becomes 12, 600 becomes 300, and 1 becomes nothing and is not
        // told. Healing at full health or after death is not told either. The last blow tries 300
        // but takes the 250 that are left, and the death is told before it.
        Assert.Equal("-12/12 100/12 dead -300/250", string.Join(' ', told));
    }

    [Fact]
    public void A_route_turns_back_only_when_there_is_no_other_way_and_its_finish_is_passed_on()
    {
        Open(0);
        var points = ObjectReferences.moveToPointManager.GetMoveToPoints();
        var here = points[0];
        // Coming from points[1], points[2] is ruled out by the condition and points[1] would be
        // turning back, which leaves points[3]. Twenty draws are made because the choice is
        // random.
        here.randomMoveToPointCondition = [new(points[1], [points[2]])];
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Same(points[3], here.GetNextRandomMoveToPoint(points[1])));
        // With points[1] as the sole way on, turning back is allowed.
        here.nextMoveToPoints = [points[1]];
        Assert.Same(points[1], here.GetNextRandomMoveToPoint(points[1]));

        var finished = new List<HumanoidController>();
        var pup = Team(1)[0];
        pup.OnFinishMoveToPointReachedEvent += finished.Add;
        pup.GetHumanoidAi().ReachFinish(here);
        Assert.Same(pup, Assert.Single(finished));
    }

    [Fact]
    public void A_bolt_without_a_book_shows_the_specks_of_its_phase_turned_its_way()
    {
        Open(0);
        ParticlePhase Phase(string id) =>
            new(id, SpellAnimationType.FIRE_BALL, 0, 7, 0.03f, particle: new(new Recipe(SpellSigns.Ring)));
        var start = Phase(BulletController.PhaseStart);
        var move = Phase(BulletController.PhaseMove);
        var bolt = BulletController.Build<MainBulletFire>(0.1f, start, move);
        World.Add(bolt.Node);
        (bool, bool) Shown() => (start.particle!.Object.Active, move.particle!.Object.Active);
        // Building a bolt shows none of its phases. Each has to be activated, and that hides the
        // one before.
        Assert.Equal((false, false), Shown());
        bolt.ActivatePhase(start.id);
        Assert.Equal((true, false), Shown());
        bolt.ActivatePhase(move.id);
        Assert.Equal((false, true), Shown());
        Assert.Equal(SortingLayer.SpellsAndBullets, move.particle!.SortingLayer);

        bolt.SetMoveVector(Vector3.UnitX);
        // Both phases are turned, the hidden start as well, so a phase is already right when it
        // appears.
        Assert.All([start, move], phase => Assert.Equal(270, phase.particle!.Recipe!.Turn.Most, 0.05));
    }

    [Theory]
    [InlineData(false, "1 2 0 1 2 0 1")]
    [InlineData(true, "1 2 3 4 3 2 1")]
    public void Only_in_debug_mode_a_book_follows_its_changed_parameters(bool debugMode, string expected)
    {
        Open(0);
        var book = Spells.Play(SpellAnimationType.SPELL_2, 0, 2, 0).SetCurrentFrame(0);
        book.debugMode = debugMode;
        // The parameters are changed after the book has started with pages 0 to 2. Outside debug
        // mode it keeps looping over those three, and in debug mode it runs on to 4 and then back.
        book.parameters.lastIndex = 4;
        book.parameters.reverse = true;
        var shown = new List<int>();
        for (var frame = 0; frame < 7; frame++)
        {
            Frames(1);
            shown.Add(book.GetCurrentFrame());
        }
        Assert.Equal(expected, string.Join(' ', shown));
    }
}
