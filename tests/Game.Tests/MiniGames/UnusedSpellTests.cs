/*
 * Runs a staged fight in game time and checks what its spells, casters, older movement tasks,
 * waypoints, ground lines and statistics do. A test opens a scene first, because Ours (team 1),
 * Theirs (team 2) and Team take their fighters from it; then it acts, lets time pass with Frames,
 * Seconds or Await, and reads the fighters back. Two tables, spells and tasks, pair a name with a
 * recipe and its expected outcome, and their theories receive only the name. The recipes are
 * delegates, so nothing in them touches the scene before a test has opened it.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Play;
using static KAVRO.MiniGames.SpellFight.SpellType;
using Effect = KAVRO.MiniGames.SpellFight.ModifierType;
using Older = KAVRO.MiniGames.SpellFight.AiTasks;

namespace KAVRO.Tests.MiniGames;

/// <summary>What the fight can do though no match asks for it.</summary>
public class UnusedSpellTests : OldFightTest
{
    /// <summary>
    /// Record equality compares all four readings in one assertion. The defaults are those of an
    /// untouched fighter, so a table row names only what its spell changes.
    /// </summary>
    record State(float Speed = 3, float Shield = 0.5f, float Strength = 1.5f, bool IsConfused = false);

    /// <param name="Health">What the one watched has gained when all is over. A pup is spared half of all damage.</param>
    record Spell(Action Cast, State During, double Seconds, int Health = 0, int Team = 2);

    /// <summary>
    /// Static fields are initialised in textual order, so these three must stay above the spells
    /// table; below it, the rows would hold null.
    /// </summary>
    static readonly State usual = new();
    /// <summary>
    /// Slowness halves the speed, 3 to 1.5, and also cuts the shield from 0.5 to 0.1.
    /// </summary>
    static readonly State slowed = new(Speed: 1.5f, Shield: 0.1f);
    /// <summary>
    /// Haste adds half to the speed, 3 to 4.5, and raises strength from 1.5 to 2.5.
    /// </summary>
    static readonly State hasty = new(Speed: 4.5f, Strength: 2.5f);

    /// <summary>
    /// Rows with several effects fix how these combine: two heals add up (2 × 70 = 140), a second
    /// slow adds its time (7 + 7 = 14 seconds), and opposites cancel, the later one winning. A
    /// bolt's own hit counts besides its effect, so the poison bolt costs 11 + 35 = 46. Mass haste
    /// and mass shield favour the caster's side, hence Team: 1.
    /// </summary>
    static readonly Dictionary<string, Spell> spells = new()
    {
        ["heal"] = new(Add(Effect.HEAL), usual, 7, Health: 70),
        ["poison"] = new(Add(Effect.POISON), usual, 7, Health: -35),
        ["slow"] = new(Add(Effect.SPEED_REDUCE), slowed, 7),
        ["haste"] = new(Add(Effect.SPEED_INCREASE), hasty, 7),
        ["less shield"] = new(Add(Effect.SHIELD_REDUCE), new(Shield: 0.2f), 5),
        ["more shield"] = new(Add(Effect.SHIELD_INCREASE), new(Shield: 0.8f), 5),
        ["less strength"] = new(Add(Effect.STRENGTH_REDUCE), new(Strength: 1), 7),
        ["more strength"] = new(Add(Effect.STRENGTH_INCREASE), new(Strength: 2), 7),
        ["confusion"] = new(Add(Effect.CONFUSION), new(IsConfused: true), 3),
        ["two heals run side by side"] = new(Add(Effect.HEAL, Effect.HEAL), usual, 7, Health: 140),
        ["a heal ends poison"] = new(Add(Effect.POISON, Effect.HEAL), usual, 7, Health: 70),
        ["a second slow lengthens"] = new(Add(Effect.SPEED_REDUCE, Effect.SPEED_REDUCE), slowed, 14),
        ["haste ends slow and confusion"] = new(Add(Effect.SPEED_REDUCE, Effect.CONFUSION, Effect.SPEED_INCREASE), hasty, 7),
        ["confusion ends strength"] = new(Add(Effect.STRENGTH_INCREASE, Effect.CONFUSION), new(IsConfused: true), 3),
        ["ice bolt"] = new(() => Shoot(ICE_BULLET), slowed, 7, Health: -11),
        ["poison bolt"] = new(() => Shoot(POISON_BULLET), usual, 7, Health: -11 - 35),
        ["ice ball"] = new(() => Drop(FALL_ICE_BULLET), slowed, 7, Health: -27),
        ["poison ball"] = new(() => Drop(FALL_POISON_BULLET), usual, 7, Health: -18 - 35),
        ["mass poison"] = new(() => Spells.CreateeMassPoison(1, -1), usual, 7, Health: -35),
        ["mass slow"] = new(() => Spells.CreateeMassSpeedReduce(1, -1), slowed, 7),
        ["mass haste"] = new(() => Spells.CreateeMassSpeedIncrease(1, -1), hasty, 7, Team: 1),
        ["mass shield"] = new(() => Spells.CreateeMassShieldIncrease(1, -1), new(Shield: 0.8f), 5, Team: 1),
    };

    /// <summary>
    /// The theory gets names and looks the row up itself: Spell is private, so a public test method
    /// could not take one as a parameter.
    /// </summary>
    public static TheoryData<string> SpellNames => [.. spells.Keys];

    /// <summary>
    /// Returns the action without running it, which is why tests that want the effect now write
    /// Add(...)(). Effects are added in the order given, and that order decides which one survives.
    /// </summary>
    static Action Add(params Effect[] effects) => () => Array.ForEach(effects, effect => Theirs(0).AddModifier(effect, -1));
    /// <summary>
    /// One modifier of any type is enough, so waiting for this to turn false waits until the last
    /// effect has ended.
    /// </summary>
    static bool IsBewitched(HumanoidController fighter) => Enum.GetValues<Effect>().Any(fighter.IfHasModifier);

    /// <summary>
    /// Shield and strength are rounded to three decimals, so that tiny float errors don't break the
    /// exact comparison of records. Speed is compared as it comes.
    /// </summary>
    static State StateOf(HumanoidController fighter) => new(
        fighter.GetMoveSpeed(), MathF.Round(fighter.GetShild(), 3), MathF.Round(fighter.GetStrength(), 3), fighter.IfConfusion());

    /// <summary>Beside him: on his head it would burst early.</summary>
    static void Drop(SpellType ball) =>
        OldFightScene.Open.Bullets.Drop(Ours(0), 1, ball, Theirs(0).GetPosition() + new Vector3(0, 0, 1.2f));

    /// <summary>
    /// Sends a bolt from our first fighter. His AI runs for one frame and is off again before the
    /// spell goes into his container, and the spell must be in there before UseSpell asks for it.
    /// </summary>
    static void Shoot(SpellType bolt)
    {
        Ours(0).GetHumanoidAi().ActivateBotAi();
        Frames(1);
        Ours(0).GetHumanoidAi().DeactivateBotAi();
        Ours(0).GetHumanoidWeapon().AddSpellToContainer(bolt, 1);
        Ours(0).GetHumanoidWeapon().UseSpell(bolt);
    }

    /// <summary>
    /// Steps frame by frame until the condition holds, and returns the game time that took. The
    /// condition is asked before the first frame, so one already true gives 0. It is asked more
    /// than once and must not change anything. The result can be late by a frame, so callers
    /// compare with a tolerance.
    /// </summary>
    static double Await(Func<bool> done, double limit)
    {
        var start = Clock.Now;
        while (!done() && Clock.Now < start + limit)
            Frames(1);
        // The loop also ends when time is up, so the condition is asked once more: a timeout fails
        // the test instead of returning a duration.
        Assert.True(done());
        return Clock.Now - start;
    }

    /// <summary>
    /// Follows one table row from cast to end: the effect arrives, shows in the readings and icons,
    /// spares the other side, lasts its time and leaves only the change in health behind.
    /// </summary>
    [Theory]
    [MemberData(nameof(SpellNames))]
    public void A_spell_acts_for_its_time_and_is_undone(string name)
    {
        OpenOld();
        var spell = spells[name];
        var watched = Team(spell.Team)[0];
        // Takes 1000 health down to 500, so a heal has room to show. The heal row ends at 570, and
        // 570 - 500 gives its 70.
        watched.ReduceHealth(500, NONE, 0);
        spell.Cast();
        // Bolts and balls need time to arrive, while a directly added modifier passes at once. The
        // duration below is therefore counted from the effect's arrival and not from the cast.
        Await(() => IsBewitched(watched), 2);
        Assert.Equal(spell.During, StateOf(watched));
        Assert.NotEmpty(Icons());
        // 3 - Team is the other side: 3 - 2 = 1 and 3 - 1 = 2.
        Assert.False(IsBewitched(Team(3 - spell.Team)[0]));

        // The limit of 15 has to stay above the longest row, the doubled slow with 14 seconds.
        Assert.Equal(spell.Seconds, Await(() => !IsBewitched(watched), 15), 0.1);
        Assert.Equal(usual, StateOf(watched));
        Assert.Equal(spell.Health, watched.GetHealth() - 500);
        // Icons get up to two seconds of their own to vanish after the modifier is gone.
        Await(() => Icons().Count == 0, 2);

        // Searches the fighter's container anew on each call, so the waiting loop sees icons come
        // and go.
        List<SimpleSpellController> Icons() =>
            World.FindByName($"ModifierContainer_{watched.Object.Name}")!.Object.AllBelow<SimpleSpellController>();
    }

    /// <summary>
    /// Confusion alone lasts 3 seconds, but on a hasty fighter only 1. The pause of 3 seconds would
    /// use up either if time counted during it; the full second left after Resume shows that it
    /// doesn't.
    /// </summary>
    [Fact]
    public void The_hasty_are_confused_for_a_second_and_a_pause_holds_an_effect()
    {
        OpenOld();
        Add(Effect.SPEED_INCREASE, Effect.CONFUSION)();
        Theirs(0).Pause();
        Seconds(3);
        Theirs(0).Resume();
        Assert.Equal(1, Await(() => !Theirs(0).IfConfusion(), 4), 0.1);
    }

    /// <summary>
    /// The slow has to be removed between Pause and Resume. Removal must leave the animator
    /// standing at 0, and Resume must then bring back the normal 1 and not the slowed speed.
    /// </summary>
    [Fact]
    public void A_slow_that_ends_in_a_pause_slows_no_longer()
    {
        OpenOld();
        Add(Effect.SPEED_REDUCE)();
        Theirs(0).Pause();
        Theirs(0).RemoveModifier(Effect.SPEED_REDUCE);
        Assert.Equal(0, Theirs(0).GetAnimator().Speed);
        Theirs(0).Resume();
        Assert.Equal(1, Theirs(0).GetAnimator().Speed);
    }

    /// <summary>
    /// The caster stands at z = -4, so the rows put the target at -1, -4 and -6. Standing on the
    /// very same spot still counts as before him.
    /// </summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(0, true)]
    [InlineData(-2, false)]
    public void A_push_moves_only_who_stands_before_the_caster(float ahead, bool moves)
    {
        OpenOld();
        Line([Ours(0)], -3, -4, 0);
        // Unrotated, he faces +Z, which makes a positive ahead lie in front of him.
        Ours(0).Node.Rotation = Quaternion.Identity;
        var before = Line([Theirs(0)], -3, -4 + ahead, 0)[0].GetPosition();
        Ours(0).GetHumanoidWeapon().AddSpellToContainer(FORCE_PUSH, 1);
        Ours(0).GetHumanoidWeapon().UseSpell(FORCE_PUSH);
        Seconds(2);
        // Pushed means between 1 and 30 units away; otherwise only a hundredth is allowed for
        // drift.
        Assert.InRange(Vector3.Distance(before, Theirs(0).GetPosition()), moves ? 1 : 0, moves ? 30 : 0.01f);
        Assert.Equal([0], Lost(Theirs(0)));
    }

    [Fact]
    public void A_push_turns_a_ball_back_and_makes_it_nobodys()
    {
        OpenOld();
        Shoot(ICE_BULLET);
        var target = Theirs(0).GetPosition();
        var balls = ObjectReferences.bulletsManagerSettings;
        // The pattern asks for exactly one ball in flight, and it must be within 2.5 units, so
        // that the push is made while the ball is close.
        Await(() => balls.GetBulletControllers() is [var ball] && Vector3.Distance(ball.GetPosition(), target) < 2.5f, 5);
        var ball = balls.GetBulletControllers()[0];
        // The target turns towards the ball, with the height dropped so that he stays upright.
        Theirs(0).Node.Rotation = Turn.Look((ball.GetPosition() - target) with { Y = 0 });
        Theirs(0).GetHumanoidWeapon().ShotPushSpell();
        Assert.Null(ball.GetOwner());
        Seconds(0.2);
        // It was nearer than 2.5 a moment ago, so more than 3 proves that it flies away.
        Assert.True(Vector3.Distance(ball.GetPosition(), target) > 3);
        Seconds(3);
        Assert.Equal([0], Lost(Theirs(0)));
    }

    /// <summary>
    /// The slow would last 7 seconds, so usual readings after 2.5 show that the push itself took it
    /// off. Lost answers in the order of its arguments: 42 for them, 11 for us. The squared
    /// distance of 16 means at least 4 units from the centre.
    /// </summary>
    [Fact]
    public void The_mass_push_hurts_and_scatters_both_sides_and_thaws_them()
    {
        OpenOld();
        var centre = new Vector3(0, 0, -3);
        Add(Effect.SPEED_REDUCE)();
        Spells.CreateeMassPush(centre);
        Seconds(2.5);
        Assert.Equal([42, 11], Lost(Theirs(0), Ours(0)));
        Assert.All([Theirs(0), Ours(0)], fighter => Assert.True(fighter.SqrDistanceTo(centre) > 16));
        Assert.Equal(usual, StateOf(Theirs(0)));
    }

    // --- a caster's judgement

    /// <summary>One fighter is hurt or bewitched, so that the monitor prefers him; for a whole side it is any of them.</summary>
    [Theory]
    [InlineData(HEAL, 2, 65, null, null)]
    [InlineData(HEAL, 2, 50, null, Effect.HEAL)]
    [InlineData(HEAL, 2, 100, Effect.POISON, Effect.HEAL)]
    [InlineData(POISON, 1, 50, null, Effect.POISON)]
    [InlineData(POISON, 1, 100, Effect.SHIELD_REDUCE, Effect.POISON)]
    [InlineData(SHIELD_INCREASE, 2, 100, Effect.POISON, Effect.SHIELD_INCREASE)]
    [InlineData(SHIELD_REDUCE, 1, 100, Effect.SHIELD_INCREASE, Effect.SHIELD_REDUCE)]
    [InlineData(SPEED_INCREASE, 2, 100, Effect.SPEED_REDUCE, Effect.SPEED_INCREASE)]
    [InlineData(SPEED_REDUCE, 1, 100, Effect.SPEED_INCREASE, Effect.SPEED_REDUCE)]
    [InlineData(STRENGTH_INCREASE, 2, 100, Effect.STRENGTH_REDUCE, Effect.STRENGTH_INCREASE)]
    [InlineData(STRENGTH_REDUCE, 1, 100, Effect.STRENGTH_INCREASE, Effect.STRENGTH_REDUCE)]
    [InlineData(MASS_POISON, 1, 100, null, Effect.POISON)]
    [InlineData(MASS_SPEED_REDUCE, 1, 100, null, Effect.SPEED_REDUCE)]
    [InlineData(MASS_SPEED_INCREASE, 2, 100, null, Effect.SPEED_INCREASE)]
    [InlineData(MASS_SPEED_INCREASE, 2, 20, null, null)]
    [InlineData(MASS_SHILD_INCREASE, 2, 100, null, Effect.SHIELD_INCREASE)]
    [InlineData(FALL_ICE_BULLET, 1, 100, null, Effect.SPEED_REDUCE)]
    public void A_caster_bewitches_whom_it_does_most_to(SpellType spell, int team, int percent, Effect? has, Effect? gets)
    {
        OpenOld();
        // Neither the first of his team nor the caster himself, who is Theirs(0).
        var chosen = Team(team)[2];
        // Turns a percentage into damage: 65 gives 1000 - 650 = 350, 100 gives none.
        chosen.ReduceHealth(1000 - percent * 10, NONE, 0);
        if (has is { } effect)
            chosen.AddModifier(effect, -1);
        // UseSpell tells whether the caster found a cast worthwhile; a row without gets expects
        // him to refuse.
        Assert.Equal(gets != null, Theirs(0).GetPlayerAi()!.UseSpell(spell));
        Seconds(1);
        Assert.True(gets == null ? !IsBewitched(chosen) : chosen.IfHasModifier(gets.Value));
    }

    /// <summary>
    /// The mass heal is cast when the caster himself is at 45 percent, but not when only one
    /// companion is. For the lightning the line runs somewhere between 65 and 75 percent.
    /// </summary>
    [Theory]
    [InlineData(MASS_HEAL, 0, 45, true)]
    [InlineData(MASS_HEAL, 1, 45, false)]
    [InlineData(LIGHTNING_HEAL, 1, 65, true)]
    [InlineData(LIGHTNING_HEAL, 1, 75, false)]
    public void A_caster_heals_only_in_need(SpellType spell, int hurt, int percent, bool heals)
    {
        OpenOld();
        Theirs(hurt).ReduceHealth(1000 - percent * 10, NONE, 0);
        Assert.Equal(heals, Theirs(0).GetPlayerAi()!.UseSpell(spell));
        Seconds(3);
        // Health must rise above its starting share just when he agreed to cast.
        Assert.Equal(heals, Theirs(hurt).GetHealthInPercent() > percent);
    }

    [Fact]
    public void A_caster_keeps_his_spells_while_no_enemy_is_near_and_strikes_when_one_is()
    {
        OpenOld();
        var caster = Theirs(0).GetPlayerAi()!;
        Line(Team(2), 0, 5, 1.5f);
        // Offers him the spells one after another, and he must refuse each. Mass haste and mass
        // shield are left out, so nothing is claimed about them here.
        Assert.DoesNotContain(Enum.GetValues<SpellType>().Except([MASS_SPEED_INCREASE, MASS_SHILD_INCREASE]), caster.UseSpell);
        Line(Team(2), 0, -2, 1.5f);
        foreach (var spell in (SpellType[])[LIGHTNING_ELECTRIC, FORCE_MASS_PULL])
        {
            // Taken afresh for each spell, so the second can't pass on damage done by the first.
            var before = Lost(Team(1)).Sum();
            Assert.True(caster.UseSpell(spell));
            Seconds(3);
            Assert.True(Lost(Team(1)).Sum() > before);
        }
        Assert.Equal([0, 0, 0], Lost(Team(2)));
    }

    // --- walking

    static readonly Dictionary<string, (Func<SceneNode, Older.BotAiFightMoveTask> Make, Vector2 Way)> tasks = new()
    {
        ["back"] = (_ => new Older.QzMoveBackAndRotate(2), new(0, -1)),
        ["front"] = (_ => new Older.QzMoveFrontAndRotate(2), new(0, 1)),
        ["aside"] = (target => new Older.QzMoveStrafeAndRotate(target, 2), new(-1, 0)),
        ["too near"] = (target => new Older.KeepDistance(target, 2, 8, 0.5f), new(-0.6f, -0.8f)),
        ["too far"] = (target => new Older.KeepDistance(target, 2, 2, 0.5f), new(0.6f, 0.8f)),
        ["just right"] = (target => new Older.KeepDistance(target, 2, 5, 0.5f), new(0, 0)),
        ["to a place"] = (_ => new Older.MoveToPositionFight(new(4, 0, 1), 2, 90), new(1, 0)),
        ["to a target"] = (target => new Older.MoveToTargetFight(target, 2, 90), new(0.6f, 0.8f)),
        ["circle"] = (_ => new Older.StrafeCircleMovement(2, 1), new(1, 0)),
        ["circle closer"] = (target => new Older.StrafeCircleMovementKeepDistance(target, 2, 2, 0.5f, -1), new(-0.4f, 0.9f)),
    };

    public static TheoryData<string> TaskNames => [.. tasks.Keys];

    /// <summary>
    /// The pup starts at (-2, 1) and the target stands at (1, 5), an offset of (3, 4): distance 5,
    /// direction (0.6, 0.8). So a wanted distance of 8 drives him back along (-0.6, -0.8), 2 draws
    /// him on, and 5 leaves him standing.
    /// </summary>
    [Theory]
    [MemberData(nameof(TaskNames))]
    public void An_older_task_steers_the_walker(string name)
    {
        OpenOld();
        var pup = (BotController)Line([Ours(1)], -2, 1, 0)[0];
        var start = pup.GetPosition();
        pup.Node.Rotation = Quaternion.Identity;
        var task = tasks[name].Make(World.Add(new SceneNode("Target", 1, 0, 5)));
        for (var i = 0; i < 40; i++)
        {
            task.Update(pup);
            Frames(1);
        }
        var way = pup.GetPosition() - start;
        // Less than 0.3 units counts as standing still. This also keeps a zero vector out of
        // Normalize, which would yield NaN.
        var heading = way.Length() < 0.3f ? default : Vector2.Normalize(new(way.X, way.Z));
        Assert.True(Vector2.Distance(tasks[name].Way, heading) < 0.2f, $"{way}");
        // The 40 frames must outlast the task, which has to report by now that it is finished.
        Assert.False(task.NeedUpdate(pup));
    }

    /// <summary>
    /// Enemies are switched off and the post is locked before the AI starts, so the fighter has
    /// nothing to do but patrol there. The post's id, 7, comes from the node's name.
    /// </summary>
    [Fact]
    public void At_a_locked_waypoint_a_fighter_patrols_until_it_is_unlocked()
    {
        OpenOld();
        Array.ForEach(Team(2), fighter => fighter.Deactivate());
        var post = new MoveToPoint(1.5f, 1.5f) { nextMoveToPoints = [ObjectReferences.moveToPointManager.GetMoveToPoint("Point2")!] };
        World.Add(new SceneNode("Point07", -3, 0, 3) { post });
        post.Lock();
        var ai = Ours(1).GetHumanoidAi();
        ai.Reset();
        ai.SetCurrentMoveToPoint(post);
        ai.ActivateBotAi();
        Await(ai.IfPatrolZone, 10);
        Seconds(4);
        var spots = new HashSet<Vector3>();
        for (var i = 0; i < 6; i++)
        {
            Seconds(3);
            Assert.True(Ours(1).SqrDistanceTo(post.GetPosition()) < 8);
            // Rounded to whole units, so that small shifts on the spot don't pass for patrolling.
            spots.Add(Vector3.Round(Ours(1).GetPosition()));
        }
        Assert.True(spots.Count > 1);
        post.Unlock();
        Await(() => ai.GetCurrentMoveToPoint() != post, 1);
        Assert.Equal(7, post.GetId());
    }

    /// <summary>
    /// The zone lies 8 units beside the point at x = -3, so team 2 returns near 5. Team 1 has no
    /// zone there and returns near the point itself.
    /// </summary>
    [Fact]
    public void A_team_comes_back_in_its_own_zone_and_no_waypoint_is_drawn_when_none_will_do()
    {
        OpenOld();
        var point = new MoveToPoint(1, 1) { isDeathMatchPoint = true };
        World.Add(new SceneNode("Spawns", -3, 0, 3) { point, new SceneNode("Zone", 8, 0, 0) { new RespawnZoneController(2, 1, 1) } });
        foreach (var (fighter, x) in ((BotController, float)[])[(Ours(1), -3), (Theirs(1), 5)])
        {
            fighter.Deactivate();
            fighter.Activate(point.GetRandomPosition(fighter.GetTeam()));
            Frames(2);
            Assert.InRange(fighter.GetPosition().X, x - 1, x + 1);
        }
        var points = ObjectReferences.moveToPointManager;
        // Marks all points but number 2 as tutorial ones. From Point1 only 2 can be drawn; from
        // Point2 nothing is left, since a point doesn't lead to itself.
        points.GetMoveToPoints().ForEach(other => other.isTutorial = other.GetId() != 2);
        Assert.Equal(2, points.GetRandomMoveToPoint("Point1")?.GetId());
        Assert.Null(points.GetRandomMoveToPoint("Point2"));
    }

    // --- lines on the ground

    static T Signal<T>() where T : GroundSignalsAnimation
    {
        var signal = ObjectReferences.groundSignalsManager.GetAnimationPoolContainer<T>()!.GetObject()!;
        signal.Activete(Vector3.Zero, 2, 2);
        return signal;
    }

    [Fact]
    public void A_line_grows_for_two_seconds_and_runs_out_at_its_tip()
    {
        OpenOld();
        var line = Signal<GroundSignalsAnimation1>().Object.GetBelow<GroundSignalController>()!;
        Seconds(2);
        Assert.Equal(1, line.Node.LocalScale.Y, 0.05);
        Seconds(1);
        Assert.Equal(0.5, line.Node.LocalScale.Y, 0.05);
        // At half length its first point has moved on to 1.1: the line shortens from its start
        // towards the tip.
        Assert.Equal(1.1, line.GetFirstPoint().Z, 0.05);
        Seconds(1.1);
        Assert.False(line.PoolIfObjectActive());
    }

    [Fact]
    public void Wandering_lines_go_on_and_keep_to_their_zone()
    {
        OpenOld();
        var signal = Signal<GroundSignalsDefaultRandom>();
        for (var i = 0; i < 60; i++)
        {
            Seconds(1);
            // Read again each second, because lines come and go while the signal lives.
            var lines = signal.Object.AllBelow<GroundSignalController>();
            Assert.InRange(lines.Count, 1, 6);
            Assert.All(lines, line => Assert.True(Vector3.Abs(line.GetFirstPoint()) is { X: < 3.1f, Z: < 3.1f }));
        }
    }

    // --- statistics

    [Fact]
    public void After_a_match_the_statistics_tell_what_its_spells_did()
    {
        Open(0);
        var struck = 0;
        foreach (var fighter in Team(1).Concat(Team(2)))
            fighter.GetHumanoidAi().ActivateBotAi();
        // At most 60 rounds of 2 seconds; a win ends the loop early.
        for (var round = 0; round < 60 && !Shows("winState"); round++)
        {
            // Skips the strike when a side has nobody left, and struck counts only rounds in which
            // both bolts were made.
            if (Team(2) is [var enemy, ..] && Team(1) is [var friend, ..])
            {
                Spells.CreateSpellLightning(enemy.GetPosition() + Vector3.UnitZ, enemy, isHeal: false, 1, tutorialMode: false);
                Spells.CreateSpellLightning(friend.GetPosition() + Vector3.UnitZ, friend, isHeal: true, 1, tutorialMode: false);
                struck++;
            }
            Seconds(2);
        }
        Assert.True(Shows("winState"));
        var stats = BattleStatisticObject.GetInstance().GetStats(1);
        Assert.True(stats.oppositeDamageTotal > struck && stats.allyHealTotal > struck);
        Assert.Equal([0, 0, 0], [stats.GetAllyDamagePercent(), stats.GetOppositeHealPercent(), stats.GetDamageBulletAvg()]);
        Assert.Contains($"oppositeDamageTotal: {stats.oppositeDamageTotal}\n", stats.ToString());
    }

    [Fact]
    public void An_avatars_balls_are_rated_and_kills_count_in_streaks()
    {
        OpenOld();
        var statistics = BattleStatisticObject.GetInstance();
        var stats = statistics.GetStats(1);
        // Leaves him 140 of 1000, so low that the healing ball counts as a rescue.
        Ours(0).ReduceHealth(860, NONE, 0);
        Ours(0).AddModifier(Effect.SPEED_REDUCE, -1);
        Add(Effect.SHIELD_INCREASE)();
        OldFightScene.Open.Bullets.Drop(Ours(0), 1, FALL_HEAL_BULLET, new(0, 0, -7));
        OldFightScene.Open.Bullets.Drop(Ours(0), 1, FALL_FIRE_BULLET, new(0, 0, -3));
        Seconds(1);
        Assert.Equal(1, stats.allyRescued);
        Assert.True(stats.IfRemovedModdifiersRelevantStateGood());
        // Only one harmful ball was dropped, so the average is simply its damage to enemies less
        // its damage to friends.
        Assert.Equal(stats.oppositeDamageByFallBullet - stats.allyDamageByFallBullet, stats.GetDamageBulletAvg());
        Assert.InRange(stats.GetAllyDamagePercentByFallBullet(), 10, 60);
        Assert.Equal(stats.allyHealTotal, stats.GetHealBulletAvg());

        for (var i = 0; i < 4; i++)
        {
            statistics.KilledInfo(1, 2);
            Seconds(0.8);
        }
        // One unbroken streak counts once as a double and once as a multiple kill, however many
        // kills follow.
        Assert.Equal([4, 1, 1, 3], [stats.kills, stats.doubleKillsCount, stats.multyKillsCount, stats.maxKillsCount]);
    }
}
