/*
 * Simulates and draws clouds of small sprites from a Recipe. OnFrame moves and ages the living
 * specks in Fly, then advances the time and lets Add give birth to new ones; Draw turns those
 * alive into quads. All of them work on the array specks, of which just the first count entries
 * are alive. A speck's place is in the node's space if the recipe Follows, else in world space,
 * and Fly, Add and Draw must agree on that. Play starts the time, and OnFrame ends Playing once
 * emission is over and no speck is left.
 */
namespace KAVRO.Engine;

/// <summary>
/// Specks that fly as their recipe says: in the scene, or on a canvas in the tree's order. Begins anew each time
/// its object becomes active.
/// </summary>
public sealed class Particles : FlatRenderer, ITinted
{
    struct Speck
    {
        public Vector3 Place;
        public Vector3 Speed;
        public float Age;
        public float Life;
        /// <summary>
        /// Width at birth with Scale already in it, so a later change of Scale leaves specks in the
        /// air at their size.
        /// </summary>
        public float Size;
        public float Turn;
        public float Spin;
        public float Flutter;
        public Colour Tint;

        /// <summary>Its own: the recipe may be another by the time it is drawn.</summary>
        public Sprite Sprite;
    }

    Recipe? recipe;
    Speck[] specks = [];
    int count;
    /// <summary>
    /// Seconds since Play, put back to the delay at each new round of a loop. Stop sets
    /// float.MaxValue, which a frame's time can't raise, so emission stays over and no loop
    /// restarts.
    /// </summary>
    float time;
    float owed;
    float side = Next();
    float scale = 1;
    bool burst;
    static uint chance = 0x9E3779B9;

    public Particles() { }

    public Particles(Recipe recipe) => Recipe = recipe;

    public Recipe? Recipe
    {
        get => recipe;
        set
        {
            recipe = value;
            Sight.MarkStale(this);
        }
    }

    /// <summary>Makes everything larger or smaller, on top of the node's own scale.</summary>
    public float Scale
    {
        get => scale;
        set
        {
            scale = value;
            Sight.MarkStale(this);
        }
    }

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Specks are coming, or still flying.</summary>
    public bool Playing { get; private set; }

    /// <summary>Begins anew; specks in the air fly on.</summary>
    public void Play() => (Playing, time, owed, burst) = (true, 0, 0, false);

    /// <summary>Lets no more specks come; those in the air fly on.</summary>
    public void Stop() => time = float.MaxValue;

    /// <summary>Removes all specks.</summary>
    public void Clear() => count = 0;

    /// <summary>Clears and plays all particles and trails on an object and below it.</summary>
    public static void Restart(SceneObject above)
    {
        foreach (var system in above.AllBelow<Particles>(inactive: true))
        {
            system.Clear();
            system.Play();
        }
        foreach (var trail in above.AllBelow<Trail>(inactive: true))
            trail.Clear();
    }

    protected internal override void OnActive()
    {
        base.OnActive();
        Clear();
        Play();
    }

    protected internal override void CollectMade(List<Made> into)
    {
        foreach (var sprite in recipe?.Sprites ?? [])
            into.Add(sprite.Picture);
    }

    internal override Box Bounds
    {
        get
        {
            if (recipe is not { } r)
                return default;
            var life = r.Life.Most;
            // The farthest a speck can get in its longest life, drag left out. With no area, speed
            // up to 5, life 1, gravity 6 and size up to 0.6 it is 5 + 3 + 0.6 = 8.6 each way.
            var reach = (r.Area.Length() / 2 + r.Speed.Most * life + MathF.Abs(r.Gravity) * life * life / 2 + r.Size.Most) * scale;
            return new(new(-reach), new(reach));
        }
    }

    // --- flying

    protected internal override void OnFrame()
    {
        if (!Playing || recipe is not { } r)
            return;
        // Comes before Add, so new specks are first drawn where they were born, at age 0.
        Fly(r);
        time += Clock.Delta;
        var age = time - r.Delay;
        if (age < 0)
            return;
        // The extra frame lets a short recipe emit even when one long frame jumps over it: with
        // Length 0.1 and a first frame of 0.5 seconds, 0.5 < 0.6 still holds.
        if (age < r.Length + Clock.Delta)
        {
            if (!burst)
                Add(r, r.Burst);
            burst = true;
            // Carries the fraction over to the next frame: a rate of 30 at 60 frames a second owes
            // 0.5 each time, so one speck comes every second frame. The cap limits what a long
            // frame can add.
            owed += Math.Min(r.Rate * Clock.Delta, 1000);
            Add(r, (int)owed);
            owed -= (int)owed;
        }
        else if (r.Loops && time < float.MaxValue)
            (time, burst) = (r.Delay, false);
        else
            Playing = count > 0;
    }

    void Fly(Recipe r)
    {
        var step = Clock.Delta;
        // Specks that don't follow fly in world space, so the pull needs the node's growth; for
        // the others Draw applies the node's matrix.
        var growth = r.Follows ? 1 : Sight.Growth(Node.WorldMatrix);
        var pull = new Vector3(0, -r.Gravity * scale * growth * step, 0);
        // Exponential, so the speed lost over a second doesn't depend on the frame rate.
        var kept = MathF.Exp(-r.Drag * step);
        var round = r.Swirl == 0 ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Canvas != null ? Vector3.UnitZ : Vector3.UnitY, r.Swirl * step * MathF.PI / 180);
        for (var i = 0; i < count; i++)
        {
            ref var speck = ref specks[i];
            speck.Age += step;
            if (speck.Age >= speck.Life)
            {
                // The last living speck fills the gap, which keeps the living ones together but
                // not in order. Stepping back makes the loop visit the moved one, which has not
                // aged yet this frame.
                speck = specks[--count];
                i--;
                continue;
            }
            speck.Speed = (speck.Speed + pull) * kept;
            speck.Place += speck.Speed * step;
            speck.Turn += speck.Spin * step;
            if (r.Swirl != 0)
                (speck.Place, speck.Speed) = (Vector3.Transform(speck.Place, round), Vector3.Transform(speck.Speed, round));
        }
    }

    void Add(Recipe r, int more)
    {
        if (r.Sprites.Length == 0)
            return;
        if (specks.Length < count + more)
            Array.Resize(ref specks, Math.Max(count + more, specks.Length * 2));
        ref readonly var world = ref Node.WorldMatrix;
        // Growth goes into the size once: here for specks that stay in the world, in Draw for
        // those that follow.
        var growth = r.Follows ? 1 : Sight.Growth(world);
        for (; more > 0; more--)
        {
            var from = Start(r);
            // A speck born exactly in the middle has no outward direction, and normalizing zero
            // would give NaN, so it strays instead.
            var way = r.Outwards && from != default ? Vector3.Normalize(from) : Stray(r);
            var (place, speed) = (from * scale, way * Draw(r.Speed) * scale);
            if (!r.Follows)
                (place, speed) = (Vector3.Transform(place, world), Vector3.TransformNormal(speed, world));
            specks[count++] = new()
            {
                Place = place, Speed = speed, Life = Draw(r.Life), Size = Draw(r.Size) * scale * growth,
                Turn = Draw(r.Turn), Spin = Draw(r.Spin), Flutter = Draw(r.Flutter),
                Tint = r.Tints[(int)(Next() * r.Tints.Length)], Sprite = r.Sprites[(int)(Next() * r.Sprites.Length)],
            };
        }
    }

    Vector3 Start(Recipe r)
    {
        if (r.Area == default)
            return default;
        var half = r.Area / 2;
        if (r.Source == Source.Box)
            return half * new Vector3(Next() * 2 - 1, Next() * 2 - 1, Next() * 2 - 1);
        if (r.Source == Source.Ring)
        {
            var (sin, cos) = MathF.SinCos(Round());
            return half * (Canvas != null ? new Vector3(sin, cos, 0) : new(sin, 0, cos));
        }
        // The root moves specks outwards: a quarter of them start within half the radius, where
        // without it half would.
        return half * Anywhere() * MathF.Sqrt(Next());
    }

    /// <summary>The way of the recipe, less or more astray.</summary>
    Vector3 Stray(Recipe r)
    {
        if (r.Spread <= 0)
            return Vector3.Normalize(r.Way);
        if (r.Spread >= 180)
            return Anywhere();
        // A random axis at right angles to the way, to tilt about. On a canvas both vectors lie in
        // the plane when Way does, so the axis is z and the tilt stays in the plane. If they are
        // nearly parallel there is no usable axis.
        var aside = Vector3.Cross(r.Way, Anywhere());
        if (aside.LengthSquared() < 1e-6f)
            return Vector3.Normalize(r.Way);
        // the root spreads them evenly over the cone
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(aside), r.Spread * MathF.Sqrt(Next()) * MathF.PI / 180);
        return Vector3.Transform(Vector3.Normalize(r.Way), turn);
    }

    /// <summary>Any direction; on a canvas any within its plane.</summary>
    Vector3 Anywhere()
    {
        var (sin, cos) = MathF.SinCos(Round());
        if (Canvas != null)
            return new(cos, sin, 0);
        // An even height with an even angle covers the sphere evenly, without crowding at the
        // poles; wide keeps the length at 1.
        var up = Next() * 2 - 1;
        var wide = MathF.Sqrt(1 - up * up);
        return new(cos * wide, up, sin * wide);
    }

    /// <summary>An angle far from the last ones: a handful of specks flies to all sides, not all to one.</summary>
    float Round()
    {
        // Steps by the golden ratio, about 222 degrees, plus up to 29 at random; the remainder
        // keeps side below 1.
        side = (side + 0.618034f + 0.08f * Next()) % 1;
        return side * MathF.Tau;
    }

    static float Draw(Between range) => range.Least + (range.Most - range.Least) * Next();

    /// <summary>A source of its own: looks must not change what the game draws by lot.</summary>
    static float Next()
    {
        // An xorshift, whose state must not be 0, or it would stay 0 for good.
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        // 24 bits fit a float exactly, so the result is at least 0 and below 1, and Add can use it
        // to pick an array index.
        return (chance & 0xFFFFFF) / 16777216f;
    }

    // --- drawing

    internal void Draw(Quads quads, Vector3 right, Vector3 up, float opacity, IDrawing to)
    {
        if (recipe is not { } r)
            return;
        ref readonly var world = ref Node.WorldMatrix;
        var growth = r.Follows ? Sight.Growth(world) : 1;
        foreach (ref readonly var speck in specks.AsSpan(0, count))
        {
            var sprite = speck.Sprite;
            // Asked for each speck, as they may carry sprites of different pictures.
            if (!sprite.Picture.IsOn(to))
                continue;
            var age = speck.Age / speck.Life;
            var half = speck.Size * Along(r.Sizes, age) * growth / 2;
            var colour = Along(r.Colours, age) * speck.Tint * Colour;
            if (half <= 0 || colour.A <= 0)
                continue;
            var centre = r.Follows ? Vector3.Transform(speck.Place, world) : speck.Place;
            var turn = speck.Turn * MathF.PI / 180;
            if (r.Heads)
            {
                var way = r.Follows ? Vector3.TransformNormal(speck.Speed, world) : speck.Speed;
                // The angle that turns the sprite's up towards its flight as seen in the view:
                // flying right gives -90 degrees, which makes along point right.
                turn += MathF.Atan2(-Vector3.Dot(way, right), Vector3.Dot(way, up));
            }
            var (sin, cos) = MathF.SinCos(turn);
            var across = (right * cos + up * sin) * half;
            var along = (up * cos - right * sin) * half * (sprite.Size.Y / sprite.Size.X);
            // Narrows the width alone; below 0 it mirrors the sprite, as if seen from behind. With
            // Flutter 2 it is edge-on at 0.125 seconds.
            if (speck.Flutter != 0)
                across *= MathF.Cos(speck.Age * speck.Flutter * MathF.Tau);
            quads.Add(centre, across, along, sprite, Quads.Pack(colour, opacity, r.Glow));
        }
    }

    static float Along(float[] steps, float age)
    {
        // Needs at least one step. With three steps, age 0.75 gives 1.5: halfway from the second
        // to the third.
        var at = age * (steps.Length - 1);
        var i = Math.Min((int)at, steps.Length - 2);
        return steps.Length == 1 ? steps[0] : float.Lerp(steps[i], steps[i + 1], at - i);
    }

    internal static Colour Along(Colour[] steps, float age)
    {
        var at = age * (steps.Length - 1);
        // The limit keeps i + 1 inside the array at age 1, where the blend then reaches the last
        // colour in full.
        var i = Math.Min((int)at, steps.Length - 2);
        return steps.Length == 1 ? steps[0] : Colour.Lerp(steps[i], steps[i + 1], at - i);
    }
}
