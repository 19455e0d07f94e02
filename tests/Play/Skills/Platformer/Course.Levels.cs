/*
 * Models how the hero and the things around him move in several kinds of platformer level, so that
 * Plan can try out presses in advance. Of picks the model by level number. Plan has Foresee fill
 * in where things will be, calls Observe for the hero's present Body, and then runs Press and Move
 * on copies of it, frame by frame, with Score as the measure. Press and Move may change only the
 * Body they are given, because many imagined ways share one course. What must outlast a plan is
 * kept in fields by Follow.
 */
using KAVRO.MiniGames;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.Platformer.CaveRun;
using KAVRO.MiniGames.Platformer.CaveSwim;
using KAVRO.MiniGames.Platformer.CloudJump;
using KAVRO.MiniGames.Platformer.RocksJump;
using KAVRO.MiniGames.Platformer.SlideDown;

namespace KAVRO.Play;

// the kinds of levels
partial class Course
{
    const float Floor = -4.36f;
    const float RunSpeed = 3.8f;

    /// <summary>
    /// A number without an arm of its own, such as 11, gets the flying model too. Slowed takes the
    /// first entry of a jump table that fits, so the speeds in a table must fall from entry to
    /// entry.
    /// </summary>
    public static Course Of(int level) => level switch
    {
        0 => new Running(takeOff: 13.5f, crawls: true),
        7 => new Running(takeOff: 12, crawls: true),
        2 or 8 => new Running(takeOff: 12, crawls: false),
        1 => new Bouncing(takeOff: 22.5f, [(9, 40), (4.5f, 10), (1, 5)], safeFall: 5, seconds: 3),
        10 => new Bouncing(takeOff: 15, [(6, 50), (3, 20), (2, 8), (1, 3.5f), (0.5f, 1.5f)], safeFall: 3, seconds: 2.4f),
        3 => new Swimming(),
        4 => new Climbing(),
        5 or 9 => new Hopping(),
        6 => new Steered(new(0, -5.2f), new(4, 0), low: -5, high: 5, HeroShape.Standing),
        _ => new Steered(new(RunSpeed, 0), new(0, 5), low: -4.3f, high: 1.6f, HeroShape.Flying),
    };

    /// <summary>
    /// On the ground Speed is 0 whatever was measured, so that running up a slope isn't taken for a
    /// jump.
    /// </summary>
    static Body Upright(ControllerPlayer hero, Vector2 velocity) => new()
    {
        At = hero.Node.Position.AsVector2(),
        IsInAir = !hero.IfOnGround(),
        Speed = hero.IfOnGround() ? 0 : velocity.Y,
    };

    static float Way(Side side) => side == Side.None ? 0 : side == Side.Left ? -1 : 1;

    sealed class Running(float takeOff, bool crawls) : Course(seconds: 2.8f)
    {
        static readonly (float, float)[] snowballJump = [(6, 50), (3, 10), (2, 4), (1, 2), (0.5f, 1.5f)];

        Vector2 below;
        float slope;

        /// <summary>
        /// The two rays go down one unit apart in X, so their difference in height is already the
        /// slope. If either misses, the last ground found stays in use. GroundAt depends on this,
        /// so a Follow must come before the first plan.
        /// </summary>
        public override void Follow(ControllerPlayer hero)
        {
            var place = hero.Node.Position;
            if (!Space.Ray(place, -Vector3.UnitY, 20, out var here, ModifierForce2D.GroundLayer)
                || !Space.Ray(place + Vector3.UnitX, -Vector3.UnitY, 20, out var ahead, ModifierForce2D.GroundLayer))
                return;
            below = here.Point.AsVector2();
            slope = ahead.Point.Y - here.Point.Y;
        }

        float GroundAt(float x) => below.Y + slope * (x - below.X);

        protected override Body Observe(ControllerPlayer hero, Vector2 velocity) => Upright(hero, velocity);

        /// <summary>
        /// A way that goes on holding Right is dropped by TryHold, so Right must be let go, or
        /// changed for Left, before the next jump.
        /// </summary>
        protected override bool IsWorthHolding(Side side) => side == Side.Left;

        protected override HeroShape ShapeOf(in Body body) =>
            body.IsInAir ? HeroShape.Leaping : body.Held == Side.Left ? HeroShape.Crawling : HeroShape.Standing;

        protected override bool Press(ref Body body, Side side)
        {
            // A crawl can begin on the ground or in a fall, but not while he rises.
            if (side == Side.Left)
                return crawls && body.Speed <= 0;
            // a press in the moment of landing may come too early
            if (body.IsInAir || body.Goal > 0)
                return false;
            body.IsInAir = true;
            body.Speed = takeOff;
            return true;
        }

        protected override void Move(ref Body body, int step)
        {
            body.At += new Vector2(RunSpeed, body.Speed) * Frame;
            // Goal is the wait before the next jump: 0.08 seconds while in the air, then counted
            // down. At 60 frames a second that bars a jump for five frames after landing.
            body.Goal = body.IsInAir ? 0.08f : body.Goal - Frame;
            var rest = GroundAt(body.At.X) + Soles;
            // He lands once he no longer rises and is at most 0.1 above his resting height. This
            // must be settled before the next two lines, which stop him and set him on the slope
            // only if he has landed.
            body.IsInAir &= body.Speed > 0 || body.At.Y > rest + 0.1f;
            body.Speed = body.IsInAir ? Slowed(body.Speed, usualJump) : 0;
            body.At.Y = body.IsInAir ? body.At.Y : rest;
        }

        protected override void Foresee(Thing thing)
        {
            if (thing.Is<ControllerCaveSphere>())
                Bob(thing, Floor, Floor + 6);
            else if (thing.Collider.Get<ControllerSnowball>() is { } ball)
                Roll(thing, ball.IfJumpBehaviour());
            else
                Array.Fill(thing.Way, thing.Way[0]);
        }

        /// <summary>
        /// Goes frame by frame, because a bounce can fall inside a step, and keeps every sixth
        /// place: frame 6 fills Way[1], frame 12 fills Way[2]. Way[0] stays the place where the
        /// ball was seen.
        /// </summary>
        void Roll(Thing ball, bool bounces)
        {
            var place = ball.Way[0];
            var speed = ball.Velocity;
            for (var frame = 1; frame <= (ball.Way.Length - 1) * FramesOfStep; frame++)
            {
                place += speed * Frame;
                speed.Y = Slowed(speed.Y, snowballJump);
                var rest = GroundAt(place.X) + ControllerSnowball.snowballHeight;
                if (speed.Y <= 0 && place.Y < rest + 0.1f)
                {
                    place.Y = rest;
                    speed.Y = bounces ? 13 : 0;
                }
                if (frame % FramesOfStep == 0)
                    ball.Way[frame / FramesOfStep] = place;
            }
        }
    }

    sealed class Swimming() : Course(seconds: 2.4f)
    {
        protected override Body Observe(ControllerPlayer hero, Vector2 velocity)
        {
            var body = Upright(hero, velocity);
            // under the roof a stroke goes on unseen
            if (body.IsInAir && velocity.Y == 0)
                body.Speed = 1.5f;
            return body;
        }

        protected override HeroShape ShapeOf(in Body body) => HeroShape.Swimming;

        protected override bool Press(ref Body body, Side side)
        {
            // Right is a stroke upwards and works at any height. Left is a dive, which counts as
            // no press on the floor, so TryHold drops that way.
            body.Speed = side == Side.Right ? 12 : -5;
            return side == Side.Right || body.At.Y > Floor + Soles;
        }

        protected override void Move(ref Body body, int step)
        {
            body.At += new Vector2(RunSpeed, body.Speed) * Frame;
            body.At.Y = Math.Clamp(body.At.Y, Floor + Soles, 3.62f);
            // A stroke fades by the table down to 0.5, and from then on he sinks at 2 a second. A
            // dive stays at -5, since the lower of the two speeds is kept.
            body.Speed = body.Speed > 0.5f ? Slowed(body.Speed, usualJump) : Math.Min(body.Speed, -2);
        }

        protected override void Foresee(Thing thing)
        {
            // A thorn is expected to stay in the half where it was seen: one at height 1.5 moves
            // between 0 and 4, one at -1 between -4 and 0.
            if (thing.Is<ControllerSeaThorn>())
                Bob(thing, thing.Way[0].Y > 0 ? 0 : -4, thing.Way[0].Y > 0 ? 4 : 0);
            else
                Array.Fill(thing.Way, thing.Way[0]);
        }
    }

    /// <summary>Falling or flying: the hero goes on by itself, and a held button moves it across.</summary>
    sealed class Steered(Vector2 onward, Vector2 across, float low, float high, HeroShape shape)
        : Course(seconds: 1.9f, berth: 1.2f)
    {
        protected override Body Observe(ControllerPlayer hero, Vector2 velocity) =>
            new() { At = hero.Node.Position.AsVector2() };
        protected override HeroShape ShapeOf(in Body body) => shape;
        protected override bool IsWorthHolding(Side side) => true;
        /// <summary>
        /// A press changes nothing by itself, because Move steers by Held in every frame.
        /// </summary>
        protected override bool Press(ref Body body, Side side) => true;

        protected override void Move(ref Body body, int step)
        {
            // With across (4, 0) Left and Right move him sideways; with (0, 5) Left lowers him and
            // Right lifts him. Only the steered axis is kept between low and high.
            body.At += (onward + across * Way(body.Held)) * Frame;
            if (across.X != 0)
                body.At.X = Math.Clamp(body.At.X, low, high);
            else
                body.At.Y = Math.Clamp(body.At.Y, low, high);
        }

        protected override void Foresee(Thing thing)
        {
            if (thing.Is<ControllerSign>())
                Array.Fill(thing.Way, thing.Way[0]);
            else
                base.Foresee(thing);
        }
    }

    /// <summary>
    /// He climbs at a steady speed and leaps between two walls. Goal is the wall he is on or heads
    /// for, -1 or 1, and Pace is the wait after landing.
    /// </summary>
    sealed class Climbing() : Course(seconds: 2.8f)
    {
        const float Wall = 2.76f;

        protected override Body Observe(ControllerPlayer hero, Vector2 velocity) => new()
        {
            At = hero.Node.Position.AsVector2(),
            IsInAir = !hero.IfOnGround(),
            Speed = -MathF.Abs(velocity.X),
            Goal = hero.GetGravity() == ModifierForce2D.ForceSide.LEFT ? -1 : 1,
        };

        protected override bool Press(ref Body body, Side side)
        {
            // Only the button of the opposite wall does anything, and only after he has landed and
            // waited.
            if (body.IsInAir || body.Pace > 0 || body.Goal == Way(side))
                return false;
            body.Goal = Way(side);
            body.Speed = 0;
            return body.IsInAir = true;
        }

        protected override void Move(ref Body body, int step)
        {
            // Speed is 0 or negative, like a fall, so that Slowed makes it grow. Turning the sign
            // round points it at the wall: Speed -3 and Goal -1 move him by -3 a second in X.
            body.At += new Vector2(-body.Speed * body.Goal, 3.5f) * Frame;
            body.Pace = body.IsInAir ? 0.08f : body.Pace - Frame;
            body.IsInAir &= body.At.X * body.Goal < Wall;
            body.Speed = body.IsInAir ? Slowed(body.Speed, usualJump) : 0;
            body.At.X = Math.Clamp(body.At.X, -Wall, Wall);
        }

        /// <summary>
        /// Anything but a sign keeps its velocity for the whole plan, not just for the Trust
        /// seconds of the base method.
        /// </summary>
        protected override void Foresee(Thing thing)
        {
            thing.Velocity = thing.Is<ControllerSign>() ? Vector2.Zero : thing.Velocity;
            GoStraight(thing);
        }
    }

    sealed class Bouncing(float takeOff, (float, float)[] jump, float safeFall, float seconds) : Course(seconds)
    {
        const float WorthOfHeight = 0.7f;

        /// <summary>He doesn't count on a cloud's very edge.</summary>
        const float Foothold = ControllerCloud.Width / 2 - 0.5f;

        /// <summary>
        /// Remembered because a plan may begin in mid-air, where his present height doesn't tell
        /// how far he has fallen since the bounce.
        /// </summary>
        float lastBounce = Floor + Soles;

        public override void Follow(ControllerPlayer hero) =>
            lastBounce = hero.IfOnGround() ? hero.Node.Position.Y : lastBounce;

        protected override Body Observe(ControllerPlayer hero, Vector2 velocity) => new()
        {
            At = hero.Node.Position.AsVector2(),
            Speed = hero.IfOnGround() ? takeOff : velocity.Y,
            Goal = hero.IfOnGround() ? hero.Node.Position.Y : lastBounce,
        };

        protected override bool IsWorthHolding(Side side) => true;
        protected override bool Press(ref Body body, Side side) => true;

        protected override void Move(ref Body body, int step)
        {
            var before = body.At.Y;
            body.At += new Vector2(5 * Way(body.Held), body.Speed) * Frame;
            body.At.X = Math.Clamp(body.At.X, -5, 5);
            body.Speed = Slowed(body.Speed, jump);
            if (body.Speed > 0)
                return;
            // Comparing the heights before and after charges the loss only in the frame that
            // crosses the line: after a bounce at 2 with safeFall 5, that is at -3.
            if (before >= body.Goal - safeFall && body.At.Y < body.Goal - safeFall)
                body.Score -= Hit;
            if (body.At.Y < Floor + Soles)
                Land(ref body, aside: 0);
            foreach (var cloud in platforms)
            {
                var off = body.At - cloud.Way[step];
                // He bounces if he is between 0 and Soles + 0.1 above the cloud's top; the 0.1
                // allows for the distance covered in one frame.
                var above = off.Y - cloud.HalfSize.Y;
                if (above > Soles + 0.1f || above < 0 || MathF.Abs(off.X) > Foothold || (body.Met & cloud.Bit) != 0)
                    continue;
                // A weak cloud carries him only once: with its bit in Met, the test above passes
                // over it for the rest of this way.
                if (cloud.Collider.Get<ControllerCloud>()?.IfWeakState() == true)
                    body.Met |= cloud.Bit;
                Land(ref body, MathF.Abs(off.X));
                return;
            }
        }

        void Land(ref Body body, float aside)
        {
            // Height won since the last bounce pays, and landing off the middle costs: 3 units
            // higher and 1 aside give 0.7 * 3 - 0.3 = 1.8. A lower landing counts against him.
            body.Score += WorthOfHeight * (body.At.Y - body.Goal) - 0.3f * aside * aside;
            body.Goal = body.At.Y;
            body.Speed = takeOff;
        }

        protected override void Foresee(Thing thing)
        {
            thing.Velocity = thing.Is<ControllerSign>() ? Vector2.Zero : thing.Velocity;
            base.Foresee(thing);
        }
    }

    sealed class Hopping() : Course(seconds: 2.8f)
    {
        const float WorthOfWay = 0.25f;
        const float FirstRock = 11.29f;

        /// <summary>
        /// Lets Observe work out where a hop that is already under way will end.
        /// </summary>
        float lastStand;

        public override void Follow(ControllerPlayer hero) =>
            lastStand = hero.IfOnGround() ? hero.Node.Position.X : lastStand;

        /// <summary>
        /// A start well before the first rock counts as one step short of it, so one step ends at
        /// 11.29 and two end one stepX further. From a rock, the steps count from his own X.
        /// </summary>
        static float GoalOf(float from, int steps) =>
            Math.Max(from, FirstRock - ModuleRocksJump.stepX) + steps * ModuleRocksJump.stepX;

        protected override Body Observe(ControllerPlayer hero, Vector2 velocity)
        {
            var body = Upright(hero, velocity);
            // 3.4 lies between the two hop speeds, 3 and 3.8, and so tells a short hop from a far
            // one.
            body.Pace = hero.IfMoveing() ? velocity.X > 3.4f ? RunSpeed : 3 : 0;
            body.Goal = hero.IfMoveing() ? GoalOf(lastStand, velocity.X > 3.4f ? 2 : 1) : body.At.X;
            return body;
        }

        protected override HeroShape ShapeOf(in Body body) => body.IsInAir ? HeroShape.Leaping : HeroShape.Standing;

        protected override bool Press(ref Body body, Side side)
        {
            // On the ground Move takes 40 a second off Pace, so he can't hop again for five frames
            // after a short hop, or six after a far one.
            if (body.IsInAir || body.Pace > 0)
                return false;
            var isFar = side == Side.Left;
            // Left hops two rocks on and Right one. Before the first rock he must get up from the
            // ground, so those hops start faster.
            body.Speed = body.At.X < FirstRock - 1 ? isFar ? 17 : 13 : isFar ? 8 : 3;
            body.Pace = isFar ? RunSpeed : 3;
            body.Goal = GoalOf(body.At.X, isFar ? 2 : 1);
            return body.IsInAir = true;
        }

        protected override void Move(ref Body body, int step)
        {
            var x = body.At.X;
            var goal = body.Goal;
            if (!body.IsInAir)
            {
                // he waits a moment after landing, and doesn't stay on what shakes
                body.Pace -= 40 * Frame;
                body.Score -= RockAt(x)?.Velocity.Y is not (null or 0) ? 8 * Frame : 0;
                return;
            }
            // X stops at the goal, so a hop that is still high there only comes down, and earns
            // nothing more for the way.
            body.At = new(Math.Min(x + body.Pace * Frame, goal), body.At.Y + body.Speed * Frame);
            body.Score += WorthOfWay * (body.At.X - x);
            body.Speed = Slowed(body.Speed, usualJump);
            if (body.Speed > 0)
                return;
            // The landing height is taken at the goal, not below his present X, and he is then put
            // exactly there.
            var rock = RockAt(goal);
            var rest = Soles + (rock == null ? Floor : rock.Way[0].Y + rock.HalfSize.Y);
            if (body.At.Y > rest + 0.1f)
                return;
            body.At = new(goal, rest);
            body.Speed = 0;
            body.IsInAir = false;
            // behind the last rock in sight there may be more, or the finish
            body.Score -= rock == null && platforms.Exists(ahead => ahead.Way[0].X > goal) ? Hit : 0;
        }

        /// <summary>
        /// Way[0] serves for any step, because Foresee keeps rocks where they are. Null means that
        /// there is no rock within 1 unit.
        /// </summary>
        Thing? RockAt(float x)
        {
            foreach (var rock in platforms)
                if (MathF.Abs(rock.Way[0].X - x) < 1)
                    return rock;
            return null;
        }

        protected override void Foresee(Thing thing)
        {
            if (thing.Is<ControllerCaveSphere>())
                Bob(thing, -5.5f, 5.5f);
            else if (thing.Is<ControllerSign>())
                base.Foresee(thing);
            else
                Array.Fill(thing.Way, thing.Way[0]);
        }
    }
}
