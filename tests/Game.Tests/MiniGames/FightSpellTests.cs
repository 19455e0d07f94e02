/*
 * Plays short fights in a real match and checks what spells, bolts and bots do to fighters at
 * chosen places. A test of the match calls Open with a level first, which loads the scene and
 * switches the fighters' thinking off, and then sets them out with Line or MoveToWarp. It casts
 * through Spells or Bullets, lets game time run with Seconds or Frames, and reads health,
 * positions or the bolts in flight. Where a bot has to act by itself, the test switches its AI on
 * again.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Workshop;
using Numbers = KAVRO.MiniGames.SpellFight.Numbers;

namespace KAVRO.Tests.MiniGames;

public class FightSpellTests : FightTest
{
    [Fact]
    public void Fire_hurts_both_sides_less_towards_its_edge_throws_them_and_scores_only_for_an_enemy_hit_hard()
    {
        Open(0);
        // The enemies stand 2, 3.6 and 5.2 from the blast, our two 2 and 4.5. The shares expected
        // below fit 1 - d * d / 16: that is 0.75 at distance 2 and 0.19 at 3.6, the latter cut by
        // a further 0.8, and nothing from distance 4 on.
        var theirs = Line(Team(2), 2, -3, 1.6f);
        var ours = Line(Team(1), -2, -3, -2.5f);
        Bullets.Drop(null, 1, SpellType.FALL_FIRE_BULLET, new(0, 0, -3));
        Seconds(1);
        var whole = Numbers.FireBallFall.damage / 2f;
        Assert.Equal(0.75 * whole, Lost(theirs)[0], 1.1);
        Assert.Equal(0.19 * 0.8 * whole, Lost(theirs)[1], 1.1);
        Assert.Equal(0, Lost(theirs)[2]);
        Assert.Equal([Lost(theirs)[0], 0], Lost(ours));
        // Three fighters are hurt, yet only the enemy at distance 2 gives a point: the one at 3.6
        // is hit too lightly and the third is our own.
        Assert.Equal(1, Points);
        Assert.Equal(MainModelAnimator.CurrentAnimation.ROLL, ((BotController)ours[0]).GetCurrentAnimation());
        // He stood at -2, so he has been thrown 0.5 to 1.3 away from the blast.
        Assert.InRange(ours[0].GetPosition().X, -3.3f, -2.5f);
    }

    [Fact]
    public void The_pull_spares_our_own_and_tumbles_the_others_together()
    {
        Open(0);
        var theirs = Line(Team(2), 0, -3, 3.1623f);
        // Our first stands 2 from the centre, nearer than the second enemy at 3.16, so his loss of
        // 0 shows that his side spares him and not his distance.
        var ours = Line(Team(1), -2, -3, -1.5f);
        Spells.CreateeMassPull(new(0, 0, -3), 1, tutorialMode: false);
        Seconds(2);
        Assert.Equal([50, 29, 0], Lost(theirs));
        Assert.Equal([0, 0], Lost(ours));
        Assert.InRange(theirs[1].GetPosition().X, 0, 1.5f);
    }

    [Theory]
    [InlineData(-4, 0, new[] { 40, 40, 40 })]
    [InlineData(1, 0, new[] { 0, 40, 40 })]
    [InlineData(-4, -8.5f, new[] { 0, 0, 0 })]
    public void Lightning_leaps_to_the_nearest_who_was_spared_but_not_far(float x, float z, int[] lost)
    {
        Open(0);
        // The row stands at x -4, 1 and 6. Struck at -4, the bolt leaps 5 to the next one twice.
        // Struck at 1, it goes on to 6, from where the one at -4 is 10 away and out of reach. Cast
        // from z -8.5, it is too far from its first target and hurts nobody.
        var row = Line(Team(2), -4, 0, 5);
        Spells.CreateSpellLightning(new(x, 0, z), row[x > 0 ? 1 : 0], isHeal: false, 1, tutorialMode: false);
        Seconds(3);
        Assert.Equal(lost, Lost(row));
    }

    [Fact]
    public void One_spell_may_fell_many_while_their_replacements_come()
    {
        Open(6);
        var robots = Line(Team(2), 0, 0, 1.2f);
        Array.ForEach(robots, robot => robot.SetHealth(1));
        Spells.CreateeMassPull(new(2, 0, 0), 1, tutorialMode: false);
        Seconds(0.5);
        Assert.All(robots, robot => Assert.True(robot.IfDead()));
        // Team is asked anew here and gives four fighters in full health, while robots still holds
        // the dead ones. Two seconds later those must have left the field.
        Assert.Equal([0, 0, 0, 0], Lost(Team(2)));
        Seconds(2);
        Assert.All(robots, robot => Assert.False(robot.PoolIfObjectActive()));
    }

    [Fact]
    public void A_bolt_passes_its_own_side_and_two_that_meet_both_end()
    {
        Open(0);
        var ours = Line(Team(1), -4, -3, 2);
        var enemy = Line(Team(2), 2, -3, 2)[0];
        // The bolt starts at x -3.5 and has to pass our second fighter at -2 to reach the enemy at
        // 2.
        Bullets.CreateBullet(ours[0], BulletType.FIRE_BULLET, enemy, new(-3.5f, 0.75f, -3), Vector3.UnitX, 1.5f);
        Seconds(1.5);
        // The cast cuts the raised damage to a whole number before the whole-number halving, so
        // the order of the two matters for the expected value.
        Assert.Equal([0, 0, (int)(Numbers.FireBall.damage * 1.5f) / 2], Lost([.. ours, enemy]));

        // These two fly at each other along z 0, 3 away from the fighters lined up at z -3, so
        // only their meeting can end them.
        Bullets.CreateBullet(ours[0], BulletType.FIRE_BULLET, null, new(-2, 0.75f, 0), Vector3.UnitX, 1);
        Bullets.CreateBullet(enemy, BulletType.FIRE_BULLET, null, new(2, 0.75f, 0), -Vector3.UnitX, 1);
        Seconds(0.5);
        Assert.Empty(InFlight);
    }

    [Fact]
    public void A_bolt_that_has_missed_slows_down_and_turns_and_its_next_flight_begins_afresh()
    {
        Open(0);
        // The target stands to the north-east while the shot goes to -x, so the bolt is sure to
        // miss and has to turn round.
        void Shoot() => Bullets.CreateBullet(Team(1)[0], BulletType.FIRE_BULLET, Team(2)[0], new(0, 0.75f, 0), -Vector3.UnitX, 1);
        Shoot();
        var bolt = InFlight[0];
        Seconds(Numbers.FireBall.changeTrajectoryDelay + 0.35);
        Assert.InRange(bolt.GetMoveSpeed(), 0.1f, Numbers.FireBall.moveSpeed / 2f);
        Seconds(0.22);
        Assert.True(bolt.GetMoveVector().X > 0.5f);
        // The speed must differ from the full one here, or the last check would pass even if
        // nothing were reset.
        Assert.NotEqual(Numbers.FireBall.moveSpeed, bolt.GetMoveSpeed());

        Bullets.DeactivateAll();
        Shoot();
        // The second shot reuses the same object, so a speed left over from the first flight would
        // show.
        Assert.Same(bolt, InFlight[0]);
        Assert.Equal(Numbers.FireBall.moveSpeed, bolt.GetMoveSpeed());
    }

    [Theory]
    [InlineData(false, 0, "1 changed, 2 last, 0 shown, 1 changed")]
    [InlineData(true, 2, "1 changed, 0 shown, 0 first, 1 changed, 2 last")]
    [InlineData(false, 7, "0 shown, 1 changed, 2 last, 0 shown")]
    public void A_book_tells_of_its_frames(bool isBackAndForth, int from, string expected)
    {
        // A step to the last frame tells "last" instead of "changed", and the wrap to 0 tells
        // "shown". Going back and forth, frame 0 tells both "shown" and "first", hence five
        // messages from four frames. A start at 7, beyond the end, wraps to 0 on the first step.
        Open(0);
        var book = Spells.Play(SpellAnimationType.SPELL_2, 0, 2, 0).SetCurrentFrame(from);
        if (isBackAndForth)
            book.ActivateReverse();
        var told = new List<string>();
        book.OnSpriteChanged += _ => told.Add($"{book.GetCurrentFrame()} changed");
        book.OnFinalSpriteReachedAction += _ => told.Add($"{book.GetCurrentFrame()} last");
        book.OnFinalSpriteShownAction += _ => told.Add($"{book.GetCurrentFrame()} shown");
        book.OnFirstSpriteReachedAction += _ => told.Add($"{book.GetCurrentFrame()} first");
        Frames(4);
        Assert.Equal(expected, string.Join(", ", told));
    }

    [Fact]
    public void Who_is_killed_in_a_roll_stays_put_and_comes_back_without_his_effects()
    {
        Open(1);
        var pup = Line(Team(2), 0, -3, 3)[0];
        pup.AddModifier(ModifierType.SPEED_REDUCE, 30);
        // Taking 5 from the speed stops at 0 and does not go below it.
        pup.ReduceSpeed(5);
        Assert.Equal(0, pup.GetMoveSpeed());
        pup.IncreaseSpeed(5);
        // A walk and a throw are both under way when he dies, and his death has to stop the two of
        // them.
        pup.MoveTo(new(0, 0, 5), 0.5f);
        ((BotController)pup).ExplosionAction(Vector3.UnitX);
        Kill(pup);
        var place = pup.GetPosition();
        Seconds(6.4);
        Assert.Equal(place, pup.GetPosition());

        Kill(Team(2)[0]);
        // After another death the same object is in the team again, so the modifier and the lost
        // health of his former life must be gone.
        Assert.Contains(pup, Team(2));
        Assert.False(pup.IfHasModifier(ModifierType.SPEED_REDUCE));
        Assert.Equal((0.5f, 3f, 150), (pup.GetShild(), pup.GetMoveSpeed(), pup.GetHealth()));
    }

    [Fact]
    public void A_walk_to_a_place_just_off_the_floor_ends_at_its_edge()
    {
        Open(1);
        var pup = Line(Team(2), 0, -8.5f, 3)[0];
        pup.MoveTo(new(0, 0, -10.4f), 0.2f);
        Seconds(3);
        Assert.True(pup.IfMoveToFinished());
    }

    [Fact]
    public void No_body_has_four_thousand_vertices() => Assert.All(
        [new PupFigure(false).Body, new PupFigure(true).Body, new RobotFigure(false).Body, new RobotFigure(true).Body],
        body => Assert.InRange(body.Mesh!.MakeNow().Positions.Length, 1, 3999));

    [Fact]
    public void Rolls_leave_no_bone_bent()
    {
        Open(0);
        var pup = Team(1)[0];
        var head = pup.Node.Find("head")!;
        var before = head.Up;
        // Each of the four directions comes twice, with time for a roll to end before the next, so
        // that small errors would add up. A dot product of 0.95 allows a tilt of about 18 degrees.
        for (var roll = 0; roll < 8; roll++)
        {
            ((BotController)pup).ExplosionAction(Vector3.UnitX.ModifyAngle(roll * 90, Vector3.UnitY));
            Seconds(1.5);
        }
        Assert.True(Vector3.Dot(before, head.Up) > 0.95f, $"{before} has become {head.Up}");
    }

    [Theory]
    [InlineData(94, true)]
    [InlineData(95, false)]
    public void The_healer_goes_behind_its_friend_and_heals_him_if_he_is_hurt(int percent, bool isHealed)
    {
        Open(2);
        var theirs = Line(Team(2), -1, -1, 3);
        var (friend, healer) = (theirs[0], theirs[2]);
        friend.Node.Rotation = Turn.Euler(0, 180, 0);
        friend.SetHealth(100);
        // At 94 he has lost 6 and is healed, at 95 he has lost 5 and is left alone.
        friend.ReduceHealth(100 - percent, SpellType.NONE, 0);
        healer.GetHumanoidAi().Reset();
        healer.GetHumanoidAi().ActivateBotAi();
        Seconds(5);
        Assert.Equal(isHealed ? 100 : percent, friend.GetHealth());
        // The friend stands at z -1 and is turned by 180 degrees, so the place 2 behind him is at
        // z 1.
        Assert.True(healer.SqrDistanceTo(new(-1, Numbers.Hover, 1)) < 1.1f, $"{healer.GetPosition()}");
    }

    [Theory]
    [InlineData(1.5f, false)]
    [InlineData(4, true)]
    [InlineData(6.5f, false)]
    public void A_general_drops_fire_on_an_enemy_who_is_near_but_not_next_to_him(float distance, bool drops)
    {
        Open(4);
        // A gap of 0 puts the whole team on one spot, so distance is the general's own distance
        // from the enemy at x -4.
        var general = (BotController)Line(Team(2), -4 + distance, 0, 0)[0];
        Team(1)[0].MoveToWarp(new(-4, 0, 0));
        Assert.Equal(drops, general.GetPlayerAi()!.UseSpell(SpellType.FALL_FIRE_BULLET));
        Assert.Equal(drops ? 1 : 0, InFlight.Count);
    }

    [Fact]
    public void A_fighter_steps_out_of_the_way_of_a_bolt()
    {
        Open(0);
        var pup = Team(1)[0];
        var enemy = Team(2)[0];
        pup.MoveToWarp(new(0, 0, -5));
        enemy.MoveToWarp(new(0, 0, 2.5f));
        pup.Node.Rotation = Quaternion.Identity;
        // Without a fire bolt of his own he has none to shoot back with.
        pup.GetHumanoidWeapon().RemoveSpellFromContainer(SpellType.FIRE_BULLET);
        pup.GetHumanoidAi().ActivateBotAi();
        Bullets.CreateBullet(enemy, BulletType.FIRE_BULLET, pup, new(0, 0.75f, 2), -Vector3.UnitZ, 1);
        Seconds(0.4);
        Assert.Equal(MoveTaskType.EVADE_BULLET, pup.GetHumanoidAi().GetMoveTaskType());
        Seconds(0.1);
        Assert.True(MathF.Abs(pup.GetPosition().X) > 0.3f, $"{pup.GetPosition()}");
    }

    [Fact]
    public void Nothing_hurts_in_mid_jump_and_a_death_at_the_edge_frees_the_link()
    {
        Open(0);
        var (jumper, faller) = (Team(2)[0], Team(2)[1]);
        // Steps one frame at a time so that a short state is not missed. The closing assert tells
        // a state that was reached from 300 frames that ran out.
        void SendUntil(HumanoidController pup, HumanoidJumpMode.JumpState state)
        {
            pup.MoveToWarp(new(5, 2, 9));
            pup.GetHumanoidAi().Reset();
            pup.GetHumanoidAi().ActivateBotAi();
            for (var frame = 0; frame < 300 && pup.GetBotJumpMode().State != state; frame++)
                Frames(1);
            Assert.Equal(state, pup.GetBotJumpMode().State);
        }
        SendUntil(faller, HumanoidJumpMode.JumpState.ROTATE_TO_POINT);
        Assert.Single(World.All<FloorLink>(), link => !link.Open);
        Kill(faller);
        Assert.All(World.All<FloorLink>(), link => Assert.True(link.Open));

        SendUntil(jumper, HumanoidJumpMode.JumpState.JUMPING_START);
        // The damage that killed the faller does nothing to a jumper in the air: he lives, ends
        // his jump and stands on the floor at height 0.
        Kill(jumper);
        Seconds(1.1);
        Assert.Equal((false, false, 0f), (jumper.IfDead(), jumper.GetBotJumpMode().IfJumpModeActive(), jumper.GetPosition().Y));
        Assert.Equal(2, World.All<GroundSignalsAnimationSimpleCircle>().Count);
    }
}
