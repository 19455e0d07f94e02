/*
 * Draws the frames of the spell effects in code and keeps them once made. Get finds a book by the
 * name of an effect, while Bolt, Hit, Meteor and Blast find one by element; both ways lead through
 * Once, which calls Book only when the shared dictionary lacks the name. Each book has a drawing
 * method that takes a Drawing and the time t and paints from back to front. These methods keep
 * nothing between frames: all motion follows from t, an index and the scatter of Lot. Blaze,
 * Cross, Spiral and some of the flames also serve the spell cards.
 */
using System.Collections.Concurrent;
using static KAVRO.Workshop.FlipBooks;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// The member names become part of the book names, as in SpellBoltIce, and so of the keys under
/// which frames are kept.
/// </summary>
public enum Element { Fire, Ice, Poison }

/// <summary>The spells of the fight, frame by frame, in their own colours. All are drawn 128 wide and shown as large as they reach.</summary>
public static class SpellBooks
{
    /// <summary>From the hot middle to the rim.</summary>
    internal readonly record struct Flame(Colour Core, Colour Body, Colour Rim)
    {
        public Flame(string core, string body, string rim) : this(Colour.Hex(core), Colour.Hex(body), Colour.Hex(rim)) { }
    }

    internal static readonly Flame Fire = new("FFF6C0", "FFB02E", "EE5226");
    internal static readonly Flame Healing = new("F0FFE0", "7CEC84", "23A85C");
    internal static readonly Flame Magic = new("FBEEFF", "C088FF", "7440D0");

    static readonly Flame blueFire = new("FFFFFF", "5CD0FF", "1E64E0");
    static readonly Flame flash = new("FFFFFF", "FFE83C", "E08A10");
    static readonly Flame ice = new("FFFFFF", "9AE4FF", "3D8CE0");
    static readonly Flame poison = new("F4FFB0", "B4E03C", "7A3CB0");
    /// <summary>
    /// Only greys, and the cross that Falling lays over it is grey too, so the healing ball has no
    /// hue of its own.
    /// </summary>
    static readonly Flame pale = new("FFFFFF", "E4E4E4", "A8A8A8");

    /// <summary>The nominal width of a burst whose rim lies four units from its middle.</summary>
    const float BlastSize = 860;

    /// <summary>
    /// Finished books by name. Two threads that ask at once may both draw, but both get the one
    /// array that was stored. LIGHTNING_2 fills two entries, the seven drawn frames and the row of
    /// 32 built from them; its inner Once may run inside the outer factory because
    /// ConcurrentDictionary calls factories outside its locks.
    /// </summary>
    static readonly ConcurrentDictionary<string, Sprite[]> made = new();

    /// <summary>The frames in playing order, or none.</summary>
    public static Sprite[]? Get(string name) => name switch
    {
        "FIRE_BALL" => Bolt(Element.Fire),
        "SPELL_1" => Once("SpellBoltBlue", 36, (d, t) => Flying(d, (int)MathF.Round(t * 36), blueFire, 90), new(210)),
        "EXPLOSION_FIRE_1" => Hit(Element.Fire),
        "FIRE_BULLET_FALL" => Meteor(Element.Fire),
        "FIRE_GROUND_EXPLOSION_2" => Blast(Element.Fire),
        "GLOW_SPHERE_2" => Once("SpellHealBall", 8, (d, t) => Falling(d, t, pale, cross: true), new(420, 280)),
        "HEAL_GROUND_EXPLOSION_2" => Once("SpellHealBlast", 16, Bloom, new(BlastSize), fineness: 2),
        "HEAL_GROUND_EXPLOSION_1" => Once("SpellHealGlow", 22, Mending, new(160)),
        "GLOW_SPHERE" => Once("SpellEngine", 25, Engine, new(380)),
        "SPELL_2" => Once("SpellWave", 33, Wave, new(400), fineness: 2),
        "LIGHTNING_1" => Once("SpellCrackle", 16, Crackle, new(760), fineness: 2),
        "LIGHTNING_2" => made.GetOrAdd("SpellLightningRound", _ => Repeated(Once("SpellLightning", 7, Lightning, new(126, 150), fineness: 2), 32)),
        "MODIFIER_7" => Once("SpellIconSpeed", 35, (d, t) => Icon(d, t, 8, Chevrons()), new(128)),
        "MODIFIER_8" => Once("SpellIconShield", 35, (d, t) => Icon(d, t, 18, Shield()), new(128)),
        "MODIFIER_9" => Once("SpellIconConfusion", 35, (d, t) => Icon(d, t, 16, Spiral(22, 2, 7)), new(128)),
        _ => null,
    };

    /// <summary>Start, flight, stop and new start. A bolt of fire flies down the picture, the others up.</summary>
    public static Sprite[] Bolt(Element element) =>
        Once($"SpellBolt{element}", 36, (d, t) => Flying(d, (int)MathF.Round(t * 36), Of(element), element == Element.Fire ? 90 : 270), new(210));

    public static Sprite[] Hit(Element element) => Once($"SpellHit{element}", 12, (d, t) => Spark(d, t, Of(element)), new(230));

    /// <summary>It falls to the left of its picture.</summary>
    public static Sprite[] Meteor(Element element) => Once($"SpellMeteor{element}", 8, (d, t) => Falling(d, t, Of(element)), new(420, 280));

    /// <summary>That of fire is shown at three times its size.</summary>
    public static Sprite[] Blast(Element element) =>
        Once($"SpellBlast{element}", 16, (d, t) => Burst(d, t, Of(element)), new(element == Element.Fire ? BlastSize / 3 : BlastSize), fineness: 2);

    /// <summary>
    /// Poison is also the fallback, so a new element would wear its colours until it gets a case
    /// here.
    /// </summary>
    static Flame Of(Element element) => element switch
    {
        Element.Fire => Fire,
        Element.Ice => ice,
        _ => poison,
    };

    /// <summary>
    /// The name alone decides what comes back; the other arguments count only while it is not yet
    /// stored. Whatever changes the picture must therefore be in the name, as the element is in
    /// Bolt.
    /// </summary>
    static Sprite[] Once(string name, int frames, Action<Drawing, float> draw, Vector2 size, int fineness = 1) =>
        made.GetOrAdd(name, _ => Book(name, frames, draw, fineness, size));

    /// <summary>Each frame twice, round and round.</summary>
    static Sprite[] Repeated(Sprite[] frames, int count) => [.. Enumerable.Range(0, count).Select(i => frames[i / 2 % frames.Length])];

    // ---- what the spells are made of

    static Shape At(this Shape shape, Vector2 place) => shape.At(place.X, place.Y);

    /// <summary>
    /// The clamp lets callers pass a fade that runs past its end: Bloom's 0.9 - t * 2 is already
    /// -0.1 at t = 0.5.
    /// </summary>
    static Colour Faded(this Colour colour, float strength) => colour.WithAlpha(Math.Clamp(strength, 0, 1));

    static void Shine(Drawing d, Vector2 at, float radius, Colour colour, float strength)
    {
        if (radius > 1)
            d.Fill(Circle(radius / 2).At(at), colour.Faded(strength), radius);
    }

    /// <summary>A ball at the origin with tongues of flame along +x; the phase goes round from 0 to 1.</summary>
    internal static Shape Comet(float radius, float tail, float phase)
    {
        var comet = Circle(radius);
        for (var i = -1; i <= 1; i++)
        {
            // The tongues are 0.37 of a round apart, so they do not flicker together. A whole
            // round of phase brings the same shape back.
            var flicker = MathF.Sin((phase + i * 0.37f) * MathF.Tau);
            // With tail 60 and phase 0 the middle tongue is 55.2 long and the outer ones about
            // 29.9 and 42.1.
            var length = tail * (i == 0 ? 0.92f + 0.08f * flicker : 0.6f + 0.14f * flicker);
            // A tongue no longer than the radius is left out, so a ball that stands still, with
            // tail 0, is a plain circle.
            if (length > radius)
                comet = comet.Join(Line(0, i * radius * 0.4f, length, (i * 0.72f + 0.14f * flicker) * radius, radius * 1.2f, 1.5f), radius * 0.2f);
        }
        return comet;
    }

    /// <summary>Three flames within each other.</summary>
    internal static Drawing Blaze(Drawing d, Flame flame, float radius, float tail, float phase, Func<Shape, Shape> place) => d
        .Fill(place(Comet(radius, tail, phase)), flame.Rim)
        .Fill(place(Comet(radius * 0.8f, tail * 0.76f, phase + 0.1f)), flame.Body, 2)
        .Fill(place(Comet(radius * 0.52f, tail * 0.36f, phase + 0.2f)), flame.Core, 3);

    /// <summary>
    /// One bar repeated at quarter turns; the half turns fall on bars already there.
    /// </summary>
    internal static Shape Cross(float width) => Box(width, width * 0.36f, width * 0.12f).Around(4);

    /// <summary>
    /// Nineteen points make eighteen steps of turns * 20 degrees, which is 360 for each turn. The
    /// distance grows from a tenth of the radius to all of it: Spiral(22, 2, 7) runs from 2.2 to 22
    /// over 720 degrees.
    /// </summary>
    internal static Shape Spiral(float radius, float turns, float width) =>
        Curve(width, [.. Enumerable.Range(0, 19).Select(i => Way(i * turns * 20, radius * (i + 2) / 20)).Select(at => (at.X, at.Y))]);

    static Shape Chevrons() => Chevron().At(0, 11) + Chevron().At(0, -11);

    static Shape Chevron() => Line(0, 9, 18, -7, 10).Mirror();

    static Shape Shield() => Polygon(5, (0, 22), (18, 15), (15, -9), (0, -22), (-15, -9), (-18, 15));

    /// <summary>A cross or a heart in the green of healing.</summary>
    static void Charm(Drawing d, Vector2 at, float size, bool heart)
    {
        // Charms are skipped while tiny, at the start and end of their lives; the outline shrinks
        // along with the size.
        if (size > 2)
            d.Clay((heart ? Heart(size) : Cross(size)).At(at), (Healing.Core, Healing.Body), line: size * 0.07f, rim: 0, lineColour: Healing.Rim);
    }

    // ---- the spells

    static void Flying(Drawing d, int frame, Flame flame, float tailDegrees)
    {
        // Speed climbs from 0 to 0.875 in frames 0 to 7, stays 1 to frame 15, falls to 0 at frame
        // 27 and is back at 1 by frame 35. Frames 8 to 15 cover just one round of phase at
        // constant speed, so they can repeat without a jump.
        var speed = frame switch
        {
            < 8 => frame / 8f,
            < 16 => 1,
            < 28 => 1 - (frame - 15) / 12f,
            _ => (frame - 27) / 8f,
        };
        var radius = 17 * (frame < 8 ? 0.5f + 0.5f * Out(frame / 5f) : 1 + 0.15f * (1 - speed));
        var phase = frame / 8f;
        Shine(d, default, 44, flame.Body, 0.6f);
        Blaze(d, flame, radius, 60 * speed, phase, shape => shape.Turn(tailDegrees));
        // sparks fall behind in flight, and circle it while it stands
        for (var i = 0; i < 4; i++)
        {
            // The four sparks are a quarter of a life apart, and the remainder starts each one
            // anew when its life is over.
            var age = (phase + i / 4f) % 1;
            // Even sparks go to one side of the tail and odd ones to the other, closing from 30 to
            // 18 degrees off it as they move out from 26 to 58.
            var behind = Way(tailDegrees + (i % 2 * 2 - 1) * (30 - 12 * age), 26 + 32 * age);
            // Speed blends two paths: at 0 the sparks circle at distance 28 by 24 degrees a frame,
            // at 1 they only trail behind.
            d.Fill(Circle(0.6f + 3 * Arch(age * speed + 0.5f * (1 - speed))).At(Vector2.Lerp(Way(frame * 24 + i * 90, 28), behind, speed)), flame.Core, 1);
        }
    }

    static void Falling(Drawing d, float t, Flame flame, bool cross = false)
    {
        // The ball sits left of the middle so that its tail has room: the longest tongue ends at
        // -22 + 82 = 60, and the picture ends at 64.
        Shine(d, new(-20, 0), 42, flame.Body, 0.6f);
        Blaze(d, flame, 25, 82, t, shape => shape.At(-22, 0));
        if (cross)
            d.Fill(Cross(26).At(-22, 0), Colour.Hex("787878"));
    }

    static void Spark(Drawing d, float t, Flame flame)
    {
        // The last factor falls below zero at about t = 0.79, so the star is gone by then and only
        // the flying dots remain.
        var size = 46 * Out(t * 4 + 0.45f) * (1 - t * t * 1.6f);
        Shine(d, default, 60, flame.Body, 0.7f - t);
        if (size > 3)
            d.Fill(Star(8, size, size * 0.55f, 1), flame.Rim)
                .Fill(Star(8, size * 0.8f, size * 0.45f, 1), flame.Body)
                .Fill(Star(8, size * 0.52f, size * 0.32f, 1), flame.Core, 2);
        for (var i = 0; i < 9; i++)
        {
            // Lot depends on the index and not on t, so each dot keeps its own path from frame to
            // frame.
            var at = Way(i * 40 + 12, 16 + (30 + 12 * Lot(i)) * Out(t));
            d.Fill(Circle(0.5f + 5.5f * (1 - t)).At(at), i % 2 == 0 ? flame.Body : flame.Rim, 1);
        }
    }

    /// <summary>The circle that a spell reaches: it is there at once, and fades last.</summary>
    static void Reach(Drawing d, float t, Flame flame)
    {
        // At full size 59 of the 128 drawn units are shown as 59 / 128 * 860, about 396, which is
        // the four units of BlastSize at 100 to the unit.
        var radius = 59 * Out(t * 3 + 0.3f);
        // Full until t = 0.5, then down to 0 at the end.
        var strength = Math.Min(1, (1 - t) * 2);
        d.Fill(Circle(radius), flame.Body.Faded(0.34f * strength), 2)
            .Fill(Circle(radius).Ring(1 + 3 * (1 - t)), flame.Body.Faded(strength), 1)
            .Fill(Circle(radius).Ring(1.2f), flame.Core.Faded(strength), 0.6f);
    }

    static void Burst(Drawing d, float t, Flame flame)
    {
        Reach(d, t, flame);
        // a ball of fire that opens into a ring, so that those who were struck are soon seen again
        var radius = 46 * Out(t * 1.7f + 0.14f);
        // Max is needed because a negative number to the power 0.9 is NaN; the ring has no
        // thickness left from about t = 0.87.
        var thick = 19 * Out(t * 6 + 0.5f) * MathF.Pow(Math.Max(0, 1 - t * 1.15f), 0.9f);
        foreach (var (colour, part) in new[] { (flame.Rim, 1), (flame.Body, 0.74f), (flame.Core, 0.4f) })
        {
            // The layers go out from the inside: the core is dropped once thick is below 1.25, the
            // rim only below 0.5.
            if (thick * part < 0.5f)
                continue;
            var fire = Circle(radius * 0.86f).Ring(thick * part * 1.3f);
            for (var i = 0; i < 13; i++)
            {
                // Thirteen steps of 27.7 degrees make 360.1, so the tongues close the circle. Each
                // tip lies 5 degrees further on, which gives the ring a swirl.
                var root = Way(i * 27.7f, radius * 0.86f);
                var tip = Way(i * 27.7f + 5, radius * 0.86f + (thick + 9) * part * (0.9f + 0.5f * Lot(i)));
                fire += Line(root.X, root.Y, tip.X, tip.Y, thick * part * 1.3f, 0.8f);
            }
            d.Fill(fire, colour, part < 1 ? 2 : 0);
        }
        for (var i = 0; i < 14; i++)
            d.Fill(Circle(0.2f + 1.5f * Arch(t)).At(Way(i * 137.5f, (14 + 42 * Lot(i, 2)) * Out(t))), flame.Core, 0.6f);
        Shine(d, default, 60, flame.Core, 1 - t * 4);
    }

    static void Bloom(Drawing d, float t)
    {
        Reach(d, t, Healing);
        Shine(d, default, 56, Healing.Core, 0.9f - t * 2);
        for (var i = 0; i < 16; i++)
        {
            // Steps of 137.5 degrees with a square root for the distance spread the charms evenly
            // over the disc, from about 9 to 51 units out when fully opened.
            var at = Way(i * 137.5f + 25 * t, 52 * MathF.Sqrt((i + 0.5f) / 16) * Out(t * 1.8f + 0.15f));
            Charm(d, at, (9 + 4 * Lot(i)) * MathF.Sqrt(Arch(t * 0.92f + 0.06f)), heart: false);
            Twinkle(d, Way(i * 137.5f + 60, at.Length()), 5 * Arch(t * 1.4f - 0.4f * Lot(i, 1)));
        }
    }

    static void Mending(Drawing d, float t)
    {
        Shine(d, new(0, -8), 52, Healing.Body, 0.55f * Arch(t));
        for (var i = 0; i < 6; i++)
        {
            // Each charm starts a little after the one before: the first lives from t = 0 to 0.67,
            // the sixth from 0.33 to 1.
            var life = Math.Clamp(t * 1.5f - 0.1f * i, 0, 1);
            // The remainder scatters the columns, at x = -42, -5, 32, -15, 22 and -25. Max keeps a
            // value just below zero out of the square root, which would give NaN.
            Charm(d, new(i * 37 % 84 - 42, -34 + 70 * life + 10 * Lot(i)), (22 + 6 * Lot(i, 1)) * MathF.Sqrt(Math.Max(0, Arch(life))), i % 3 == 1);
        }
    }

    /// <summary>Loops.</summary>
    static void Engine(Drawing d, float t)
    {
        Shine(d, default, 60 + 3 * MathF.Sin(t * MathF.Tau * 2), Colour.Hex("FFB870"), 0.8f);
        // Each sparkle moves only a third of a circle, to where the next one began, and that is
        // enough for the loop to close.
        for (var i = 0; i < 3; i++)
            Twinkle(d, Way((t + i) * 120, 50), 8, 0.9f);
    }

    /// <summary>The first fifteen frames draw everything in; the rest push it out.</summary>
    static void Wave(Drawing d, float t)
    {
        var frame = t * 33;
        // The limit lies between two whole frames, so a rounding error in t * 33 cannot put frame
        // 15 in the wrong half.
        var pulls = frame < 14.5f;
        var part = pulls ? frame / 15 : (frame - 15) / 18;
        // Fades in the last third of both halves: frame 14 is down to 0.2, and frame 15 starts
        // again at full strength.
        var strength = Math.Min(1, (1 - part) * 3);
        var radius = pulls ? 55 * (1 - 0.85f * part * part) : 8 + 47 * part;
        d.Fill(Circle(59), Magic.Rim.Faded(0.3f * strength), 2)
            .Fill(Circle(59).Ring(1.6f), Magic.Body.Faded(strength), 1);
        for (var i = 0; i < 6; i++)
        {
            // An arm has five points, each 24 degrees further round and a fifth of the radius
            // nearer the middle.
            var points = Enumerable.Range(0, 5).Select(n => Way(i * 60 + part * 170 + n * 24, radius * (1 - n * 0.2f))).ToArray();
            var arm = Curve(1 + radius * 0.08f, Array.ConvertAll(points, at => (at.X, at.Y)));
            d.Fill(arm.Grow(1.2f), Magic.Rim.Faded(strength * 0.8f), 2).Fill(arm, Magic.Core.Faded(strength), 2);
        }
        Twinkle(d, default, 20 * Arch(part), 1, 60 * part);
    }

    /// <summary>Along x from edge to edge. It is shown about four times as long, so it is drawn that much pressed together.</summary>
    static void Lightning(Drawing d, float t)
    {
        const int joints = 9;
        // Each frame gets twenty seeds of its own, more than the joints use, so no two frames
        // share a bolt by overlap.
        var seed = (int)MathF.Round(t * 7) * 20;
        // Both ends stay at height 0, while the joints between lie below and above the line by
        // turns.
        Vector2 Joint(int i) => new(-250 + 500f * i / joints, i is 0 or joints ? 0 : (i % 2 * 2 - 1) * (6 + 30 * Lot(seed + i)));
        Shape Stroke(float width) => Enumerable.Range(0, joints)
            .Select(i => Line(Joint(i).X, Joint(i).Y, Joint(i + 1).X, Joint(i + 1).Y, width))
            .Aggregate((all, next) => all + next)
            .Stretch(0.25f, 1);
        d.Fill(Stroke(40), flash.Body.Faded(0.4f), 8)
            .Fill(Stroke(27), flash.Rim)
            .Fill(Stroke(21), flash.Body)
            .Fill(Stroke(9), flash.Core);
    }

    /// <summary>A stroke from the sky and forks that dance round somebody; they burst outwards when he is struck.</summary>
    static void Crackle(Drawing d, float t)
    {
        // Cutting t * 8 to a whole number holds each shape of the forks for two of the sixteen
        // frames.
        var seed = (int)(t * 8) * 30;
        // Stays 0 until t = 0.45, when the glow also jumps from 0.2 to 0.6, and then grows to 1.1.
        var burst = Math.Max(0, t * 2 - 0.9f);
        var reach = 21 + 9 * Out(burst * 2);
        var strength = Math.Min(1, (1 - t) * 3);
        Shine(d, default, 34, flash.Body, t < 0.45f ? 0.2f : 0.6f - burst * 1.2f);
        for (var i = 0; i < 5; i++)
        {
            var heading = i * 72 + 40 * Lot(seed + i);
            var inner = 0.45f + 0.3f * burst;
            Fork(4, n => Way(heading + (n % 2 * 2 - 1) * (15 - 3 * n), reach * float.Lerp(inner, 1, n / 3f)), 2 * strength);
        }
        // The stroke runs up from y = 8 to 60, so it is thickest at its foot. It is gone for the
        // last quarter.
        if (t < 0.75f)
            Fork(6, n => new(n == 0 ? 0 : (n % 2 * 2 - 1) * (2 + 5 * Lot(seed + n, 1)), 8 + 10.4f * n), 5 - 3 * burst);

        // it tapers towards its last joint
        void Fork(int joints, Func<int, Vector2> joint, float width)
        {
            // The last joint keeps a quarter of the width. Neighbouring pieces get the same width
            // where they meet, so no step shows.
            float Width(int n) => width * (1 - 0.75f * n / (joints - 1));
            var fork = Enumerable.Range(0, joints - 1)
                .Select(n => Line(joint(n).X, joint(n).Y, joint(n + 1).X, joint(n + 1).Y, Width(n), Width(n + 1)))
                .Aggregate((all, next) => all + next);
            d.Fill(fork.Grow(0.9f * strength), flash.Rim)
                .Fill(fork.Grow(0.3f * strength), flash.Body)
                .Fill(fork.Grow(-width * 0.2f), flash.Core);
        }
    }

    /// <summary>White, for a tint: it grows until frame 9, beats in rounds of so many frames, and shrinks from frame 27.</summary>
    static void Icon(Drawing d, float t, int round, Shape sign)
    {
        var frame = t * 35;
        // The three factors are growth, shrinking and beat. With a round of 18, frames 9 to 27
        // hold exactly one beat, between 1.35 and 1.65 times the size of the sign.
        var size = Out(frame / 9 + 0.05f) * Math.Min(1, (35 - frame) / 8) * (1.5f + 0.15f * MathF.Sin((frame - 9) / round * MathF.Tau));
        d.Clay(sign.Scale(size), (Colour.White, Colour.Hex("D8D8E0")), line: 3, lineColour: Colour.Hex("60586C"));
    }
}
