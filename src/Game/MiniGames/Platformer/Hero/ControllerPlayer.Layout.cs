/*
 * Builds the hero's scene nodes and, each frame, fits its visible figure, hit shape and ground
 * shadow to what it is doing. Build creates two skins, a trigger capsule and a blot under one
 * node. The hero's update calls FitToPose once the position is final; this picks the shape, eases
 * lean and yaw towards their goals and ends with CastBlot, which relies on FindFooting and
 * SlopeAt. Face only sets the wanted yaw, so a turn takes several frames.
 */
namespace KAVRO.MiniGames.Platformer;

partial class ControllerPlayer
{
    /// <summary>Degrees a second in which it turns round, and by which it leans into a steered move.</summary>
    const float TurnSpeed = 700;
    const float LeanSpeed = 110;
    const float MostLean = 12;

    /// <summary>It cheers towards us.</summary>
    const float CheerYaw = 162;

    /// <summary>So high above the ground its blot has faded away.</summary>
    const float BlotReach = 6;

    /// <summary>From its middle to the crown.</summary>
    const float SeenRadius = 210;

    /// <summary>From its origin to its neck.</summary>
    const float SeenHeight = 1.6f;

    const float BlotHalfWidth = 1.2f;

    [Set] CapsuleCollider body;
    [Set] SpriteRenderer blot;
    /// <summary>
    /// The yaw shown now and the one it turns to; only FitToPose brings the first nearer to the
    /// second.
    /// </summary>
    float yaw = HeroMotions.SideYaw;
    float yawWanted = HeroMotions.SideYaw;
    float lean;
    /// <summary>
    /// Where the hero stood at the last FitToPose; the difference gives the direction and speed for
    /// the lean.
    /// </summary>
    Vector3 lastPlace;

    /// <summary>One view of the dog, with the motions that belong to it.</summary>
    public sealed class Skin
    {
        public readonly SceneObject gameObject;
        public readonly Animator hashAnimator;
        public readonly DogLife life;
        readonly List<MeshRenderer> renderers;
        /// <summary>
        /// Runs parallel to renderers, index by index, and is empty until Initialize; Fade must not
        /// be called before that.
        /// </summary>
        readonly List<ModifierColorChange> modifierColorChangeList = [];

        public Skin(string name, DogLook look, Machine machine, float yaw)
        {
            var figure = look.Figure();
            figure.Node.Add(hashAnimator = new(machine));
            figure.Node.LocalScale = new(HeroMotions.Scale);
            life = figure.Life;
            renderers = figure.Node.Object.AllBelow<MeshRenderer>(inactive: true);
            // The wrapper sits rayDistDown below the hero's origin, which puts the figure's own
            // origin at the height of the soles.
            gameObject = new SceneNode(name, 0, -rayDistDown, Depth.Hero) { figure.Node }.Object;
            gameObject.Node.LocalEuler = new(0, yaw, 0);
        }

        /// <param name="onFaded">Comes at the end of each <see cref="Fade"/>.</param>
        public void Initialize(Action onFaded)
        {
            foreach (var renderer in renderers)
                modifierColorChangeList.Add(renderer.Object.Add<ModifierColorChange>());
            // Only the first modifier reports, so one Fade gives one call however many renderers
            // there are. The figure needs at least one renderer, or this index throws.
            modifierColorChangeList[0].OnFinishAction += onFaded;
        }

        public void Paint(Colour colour)
        {
            foreach (var renderer in renderers)
                renderer.Colour = colour;
        }

        public void Fade(Colour colour, float speed)
        {
            for (var i = 0; i < renderers.Count; i++)
                modifierColorChangeList[i].Enable(renderers[i], colour, speed);
        }
    }

    public static ControllerPlayer Build(DogLook look)
    {
        var hero = new ControllerPlayer
        {
            skinSide = new("Side", look, HeroMachines.Side, HeroMotions.SideYaw),
            skinFront = new("Front", look, HeroMachines.Front, HeroMotions.FrontYaw),
        };
        _ = new SceneNode("Hero")
        {
            hero,
            new SceneNode("Middle", 0, SeenHeight, 0) { new KeptInSight(SeenRadius) },
            hero.skinSide.gameObject.Node,
            hero.skinFront.gameObject.Node,
            new SceneNode("Pose") { (hero.body = new() { Trigger = true }), new ControllerPlayerHelperCollideDetector(hero) },
            new SceneNode("Blot") { (hero.blot = new(PlatformerProps.Blot) { SortingLayer = SortingLayer.BramblitPlayer, Order = 10 }) },
        };
        HeroShape.Standing.Fit(hero.body);
        return hero;
    }

    /// <summary>
    /// The two yaws mirror each other around 180, so a turn passes through 180, close to CheerYaw,
    /// and the hero shows its face on the way.
    /// </summary>
    void Face(MoveSide side) => yawWanted = side == MoveSide.LEFT ? 360 - HeroMotions.SideYaw : HeroMotions.SideYaw;

    /// <summary>Clips only move bones: what can be hit, the blot and the turn of the figure follow here.</summary>
    void FitToPose()
    {
        var motion = GetAnimator().StateName();
        // The playing clip decides before the player state does, and the first match wins. A jump
        // seen from the front keeps the standing shape.
        var shape = motion switch
        {
            HeroMachines.Swim => HeroShape.Swimming,
            HeroMachines.FlySide or HeroMachines.FlyCheer => HeroShape.Flying,
            _ when playerStateCurr == PlayerState.CREEP => HeroShape.Crawling,
            _ when playerStateCurr == PlayerState.JUMP && !IfCurrentSkinStateFront() => HeroShape.Leaping,
            _ => HeroShape.Standing,
        };
        shape.Fit(body);

        var moved = Node.LocalPosition - lastPlace;
        lastPlace = Node.LocalPosition;
        // Seen from the front, any sideways step asks for the full 12 degrees against it. Flying
        // or swimming it goes by vertical speed: 2 units a second give 2 / 4 = 0.5, so 6 degrees,
        // and from 4 units on it stays at 12.
        var leanWanted = IfCurrentSkinStateFront() ? -MathF.Sign(moved.X)
            : shape == HeroShape.Flying || shape == HeroShape.Swimming ? Math.Clamp(moved.Y / Clock.Delta / 4, -1, 1)
            : 0;
        lean = ModifierBase.CalculateValue(lean, leanWanted * MostLean, LeanSpeed);
        var isCheering = motion is HeroMachines.Cheer or HeroMachines.FlyCheer;
        yaw = ModifierBase.CalculateValue(yaw, isCheering ? CheerYaw : yawWanted, TurnSpeed);
        skinCurrent.gameObject.Node.LocalRotation =
            Turn.Euler(0, 0, lean) * Turn.Euler(0, IfCurrentSkinStateFront() ? HeroMotions.FrontYaw : yaw, 0);
        CastBlot();
    }

    /// <summary>In degrees; the edge of a rock or a cloud is no slope.</summary>
    static float SlopeAt(Vector3 ground)
    {
        // The ray starts one step to the right and one up and reaches two steps down, so it finds
        // ground up to 0.3 higher or lower. A rise of 0.15 gives atan(0.15 / 0.3), about 27
        // degrees; a miss counts as level.
        const float step = 0.3f;
        var above = ground + new Vector3(step, step, 0);
        return KAVRO_HelperCollides.IfCollides(out Vector3 ahead, above, -Vector3.UnitY, ModifierForce2D.GroundLayer, 2 * step)
            ? float.RadiansToDegrees(MathF.Atan2(ahead.Y - ground.Y, step))
            : 0;
    }

    /// <summary>On a cloud or a rock the whole blot lies on it, however near its edge the hero is.</summary>
    bool FindFooting(out Vector3 ground)
    {
        if (!Space.Ray(Node.LocalPosition, -Vector3.UnitY, GroundSight, out var hit, ModifierForce2D.GroundLayer & 31))
        {
            ground = default;
            return false;
        }
        ground = hit.Point;
        if (hit.Collider is BoxCollider box && box.Get<ControllerProp>() != null)
        {
            // A box 4 wide leaves 2 - 1.2 = 0.8 of room to either side of its centre. One narrower
            // than the blot leaves 0, and the blot stays in the middle.
            var room = Math.Max(0, box.Size.X * box.Node.WorldScale.X / 2 - BlotHalfWidth);
            ground.X = Math.Clamp(ground.X, box.Node.Position.X - room, box.Node.Position.X + room);
        }
        return true;
    }

    void CastBlot()
    {
        // 1 with the soles on the ground, 0 at BlotReach above it or with no ground in sight. At a
        // height of 3 it is 0.5: three quarters of full size and half transparent.
        var nearness = FindFooting(out var ground) ? 1 - (Node.LocalPosition.Y - rayDistDown - ground.Y) / BlotReach : 0;
        blot.Visible = nearness > 0 && GetGravity() == ModifierForce2D.ForceSide.DOWN;
        blot.Node.Position = ground;
        blot.Node.LocalEuler = new(0, 0, SlopeAt(ground));
        // Soles slightly inside the ground would give more than 1, so size and alpha are capped.
        blot.Node.LocalScale = new(0.5f + 0.5f * Math.Min(nearness, 1));
        blot.Colour = Colour.White.WithAlpha(Math.Clamp(nearness, 0, 1));
    }
}
