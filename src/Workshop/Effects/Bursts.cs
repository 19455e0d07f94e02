/*
 * Keeps one fixed table from effect names to lists of recipes, and Get is the way to look one up.
 * Entries are either written out in place or put together by Glitter, Wave, Puffs, Hit and
 * Explosion, where Hit and Explosion call the smaller ones and return whole lists. The table is
 * filled once, when the class is initialised, from the colours and size curves above it, so those
 * fields have to stay above it. What Get hands out is the stored array itself, shared by all who
 * ask for the same name.
 */
namespace KAVRO.Workshop;

/// <summary>
/// The particle effects by name: each is a few recipes that play together at one place. Effects of the interface
/// are measured in units of the canvas; in the scene, a toy is about 2 high.
/// </summary>
public static class Bursts
{
    /// <summary>
    /// Tints take single colours, so of a palette pair only the upper one is used here and below.
    /// </summary>
    static readonly Colour gold = Palette.Coin.Top;
    /// <summary>
    /// Where a recipe gives both Colours and Tints, its Colours are white at some alpha, or clear,
    /// and the hue stands in Tints. Keep to that split when adding one.
    /// </summary>
    static readonly Colour white = Colour.White;
    static readonly Colour red = Colour.Hex("FF6B5A");
    static readonly Colour orange = Palette.Orange.Top;
    static readonly Colour lime = Colour.Hex("B6F05A");
    static readonly Colour green = Palette.Go.Top;
    static readonly Colour blue = Palette.Blue.Top;
    static readonly Colour violet = Palette.Violet.Top;
    static readonly Colour pink = Palette.Pink.Top;
    /// <summary>
    /// Used only lightened, by 0.4 and 0.5, for the dust of the whirlwind; the sand explosion has
    /// colours of its own.
    /// </summary>
    static readonly Colour sand = Colour.Hex("F2CF8E");
    static readonly Colour grey = Colour.Hex("9A93A8");
    static readonly Colour night = Colour.Hex("5D5670");

    /// <summary>
    /// Factors on a mote's size over its life: it springs past full size and ends at nothing. A
    /// star of size 60 starts at 12, swells to 66 and shrinks to 0, so it needs no fading colour to
    /// vanish. The array is shared by many recipes: treat it as read-only.
    /// </summary>
    static readonly float[] pop = [0.2f, 1.1f, 1, 0.9f, 0];
    /// <summary>
    /// Swells quickly, then slowly, and does not come back to 0. A recipe with this curve does not
    /// vanish by size alone, which is why the smoke of the explosions also ends in a clear colour.
    /// </summary>
    static readonly float[] grow = [0.4f, 0.8f, 1, 1.1f, 1.15f];

    /// <summary>
    /// Static fields are set from top to bottom: a curve or colour moved below this table would
    /// still be null or default while the table is built. Names are matched with their case. A name
    /// entered twice raises no error; the later entry replaces the earlier one.
    /// </summary>
    static readonly Dictionary<string, Recipe[]> all = new()
    {
        // ---- in the interface: what flies to a counter draws glitter behind it, and lands in a burst
        ["CoinsAdd"] = [Glitter(gold, 110)],
        ["GemsAdd"] = [Glitter(blue, 110)],
        ["ExpAdd"] = [Glitter(gold, 110)],
        ["ExpAdd2"] = [Glitter(gold, 70)],
        ["Landing"] =
        [
            new(Motes.Ring) { Burst = 1, Life = 0.35f, Size = 230, Sizes = [0.2f, 0.7f, 0.9f, 1], Tints = [white] },
            new(Motes.Twinkle, Motes.Dot)
            {
                Burst = 12, Life = (0.35f, 0.7f), Speed = (180, 620), Drag = 3, Gravity = 400, Size = (22, 52),
                Sizes = pop, Spin = (-160, 160), Tints = [gold, white],
            },
        ],

        ["StarLit"] =
        [
            new(Motes.Ring) { Burst = 1, Life = 0.45f, Size = 380, Sizes = [0.2f, 0.7f, 0.9f, 1], Tints = [gold] },
            new(Motes.Star, Motes.Twinkle)
            {
                Burst = 20, Life = (0.6f, 1.1f), Speed = (300, 900), Drag = 3, Gravity = 500, Size = (28, 60),
                Sizes = pop, Spin = (-200, 200), Tints = [gold, white, orange],
            },
        ],

        // in the scene, where a hand meets a paw
        ["Clap"] =
        [
            new(Motes.Ring) { Burst = 1, Life = 0.3f, Size = 2.8f, Sizes = [0.35f, 0.75f, 0.92f, 1], Tints = [white] },
            new(Motes.Twinkle) { Burst = 1, Life = 0.14f, Size = 2.6f, Sizes = [0.7f, 1, 0.3f], Turn = (0, 90), Tints = [white] },
            new(Motes.Star)
            {
                Burst = 9, Life = (0.35f, 0.6f), Way = -Vector3.UnitY, Spread = 120, Speed = (5, 9), Drag = 5, Gravity = 3,
                Size = (0.3f, 0.5f), Sizes = pop, Spin = (-240, 240), Tints = [gold, gold, pink],
            },
        ],

        // over a level that was won
        ["Confetti"] =
        [
            new(Motes.Ribbon, Motes.Ribbon, Motes.Star)
            {
                // The sprite list above names the ribbon twice and the star once, which weighs an
                // even pick two to one in favour of paper.
                Burst = 90, Life = (1.4f, 2.6f), Area = new(300, 40, 0), Spread = 100, Speed = (700, 2300), Drag = 2.4f,
                Gravity = 620, Size = (36, 60), Turn = (0, 360), Spin = (-220, 220), Flutter = (0.8f, 2.2f),
                Tints = [gold, pink, blue, green, violet, orange],
            },
        ],
        ["Sparkle"] =
        [
            new(Motes.Twinkle)
            {
                // One of the two looping kinds here, with Glitter; the other recipes have a burst,
                // a length or both. With a rate of 5 and a mean life of 0.8, about 4 twinkles show
                // at a time. Their size starts and ends at 0, so none appears or goes with a jump.
                Rate = 5, Loops = true, Follows = true, Life = (0.6f, 1), Source = Source.Box, Area = new(400, 130, 0),
                Size = (34, 64), Sizes = [0, 1, 0], Spin = (-60, 60), Tints = [gold, orange],
            },
        ],

        // one thing at a time, for they come in a row
        ["Touch"] =
        [
            new(Motes.Paw, Motes.Heart, Motes.Star)
            {
                // The size ends at 0.85 rather than 0, so here it is the clear last colour that
                // makes the mote vanish. Three sprites and four tints give twelve different looks.
                Burst = 1, Life = (1.2f, 2.2f), Area = new(30, 30, 0), Speed = (150, 420), Drag = 2.2f, Gravity = -40,
                Size = (40, 68), Sizes = [0.2f, 1.1f, 1, 0.95f, 0.85f], Colours = [white, white, white.WithAlpha(0.8f), Colour.Clear],
                Turn = (-30, 30), Spin = (-40, 40), Tints = [gold, pink, blue, orange],
            },
        ],

        // the first is the glow dot, whose size its user sets
        ["NewItemOpened"] =
        [
            new(Motes.Glow)
            {
                // Keep this recipe first in the list. Its size of 1.7 is on another scale than the
                // 620 of the rays after it.
                Burst = 1, Life = 1.1f, Follows = true, Size = 1.7f, Sizes = [0, 1, 0.9f, 0], Tints = [gold], Glow = 0.6f,
            },
            new(Motes.Rays)
            {
                Burst = 1, Life = 1.3f, Follows = true, Size = 620, Sizes = [0.1f, 0.9f, 1, 0.95f, 0.5f], Spin = 50,
                Colours = [white.WithAlpha(0.75f), white.WithAlpha(0.75f), Colour.Clear], Tints = [gold.Shade(0.25f)],
                Glow = 0.3f,
            },
            new(Motes.Star, Motes.Twinkle, Motes.Dot)
            {
                Burst = 34, Life = (0.7f, 1.3f), Speed = (250, 1000), Drag = 2.4f, Gravity = 260, Size = (30, 70),
                Sizes = pop, Spin = (-200, 200), Tints = [gold, white, pink, blue],
            },
        ],

        // a cannon at the edge of the picture fires paper along its forward axis
        ["GameWin"] =
        [
            new(Motes.Ribbon)
            {
                // A burst of 200 and a rate of 120 over 1.1 make about 332 ribbons. The way rises
                // 0.14 for each 1 forward, about 8 degrees. The stars below repeat Area, Way and
                // Spread, so change these in both, or paper and stars leave the cannon
                // differently.
                Burst = 200, Rate = 120, Length = 1.1f, Life = (2.2f, 3), Follows = true, Source = Source.Box,
                Area = new(0.2f, 2.4f, 0.2f), Way = new(0, 0.14f, 1), Spread = 18, Speed = (2, 14), Drag = 1.9f,
                Gravity = 1.1f, Size = (0.15f, 0.25f), Turn = (0, 360), Spin = (-220, 220), Flutter = (0.8f, 2.2f),
                Colours = [white, white, white, white, white.WithAlpha(0)], Tints = [gold, pink, blue, green, violet, orange],
            },
            new(Signs.Star)
            {
                Burst = 30, Life = (1.8f, 2.6f), Follows = true, Source = Source.Box, Area = new(0.2f, 2.4f, 0.2f),
                Way = new(0, 0.14f, 1), Spread = 18, Speed = (2, 13), Drag = 1.9f, Gravity = 0.9f, Size = (0.15f, 0.24f),
                Sizes = pop, Spin = (-160, 160),
            },
        ],

        // ---- the pet at its meal, tinted like the food
        ["Crumbs"] =
        [
            new(Motes.Stone, Motes.Puff)
            {
                // No Tints are given, and the colours are plain white, so that the food's colour
                // can come from outside. About 9 + 16 * 1.1 = 26 crumbs fly up at some 42 degrees
                // towards negative z. The last colour is white without alpha, not a darker one, so
                // they fade without changing hue.
                Burst = 9, Rate = 16, Length = 1.1f, Life = (0.5f, 0.85f), Area = new(0.7f, 0.15f, 0.1f), Way = new(0, 0.9f, -1), Spread = 60,
                Speed = (1.2f, 3), Gravity = 9, Size = (0.14f, 0.32f), Sizes = [0.7f, 1, 1, 0.8f], Spin = (-300, 300), Turn = (0, 360),
                Colours = [white, white, white, white.WithAlpha(0)],
            },
        ],
        ["Drops"] =
        [
            new(Motes.Water)
            {
                // The throw is that of the crumbs, but with fewer pieces: 9 + 10 * 0.8 = 17. Heads
                // takes the place of the Turn and Spin given there.
                Burst = 9, Rate = 10, Length = 0.8f, Life = (0.45f, 0.8f), Area = new(0.7f, 0.1f, 0.1f), Way = new(0, 0.9f, -1), Spread = 60,
                Speed = (1.2f, 3), Gravity = 9, Size = (0.18f, 0.34f), Heads = true, Sizes = [0.7f, 1, 1, 0.6f],
                Colours = [white, white, white, white.WithAlpha(0)],
            },
        ],

        // ---- toys hit toys
        ["ToyHitEffect1"] = Hit(Signs.Star, white, white),
        ["ToyHitEffect2"] =
        [
            new(Motes.Claw)
            {
                // The claw leans about 30 degrees, give or take 5, so repeated hits look alike but
                // not the same. It stands before the pieces of Hit, and so behind their flash.
                Burst = 1, Life = 0.45f, Size = 1.9f, Sizes = [0.5f, 1.1f, 1, 1], Turn = (-35, -25), Tints = [red],
            },
            .. Hit(Motes.Streak, orange, red),
        ],
        ["ToyHitEffect3"] = Hit(Motes.Twinkle, blue, white),
        ["ToyHitEffect4"] = Hit(Motes.Bubble, lime, green, gravity: -1.5f),
        ["ToyHitEffect5"] = Hit(Motes.Feather, orange, Palette.Cream, gravity: 1.2f),
        ["ToyHitEffect9"] = [Wave(green, 2.6f), Wave(white, 1.7f), .. Hit(Motes.Plus, green, white, gravity: -1)],
        ["ToyHitEffect10"] = Hit(Motes.Note, blue, violet, gravity: -1.2f),
        ["ToyHitEffect11"] = Hit(Motes.Water, blue, white, gravity: 7),
        ["ToyHitEffect12"] = Hit(Motes.Leaf, green, lime, gravity: 1.5f),
        ["ToyHitEffect13"] = [Puffs(Palette.Cream, 7, 1.3f), .. Hit(Motes.Bolt, gold, orange)],

        // ---- what stays around a toy for a while; shown at a quarter to a half of this size
        ["ToyHitAOE_DeathSmog"] =
        [
            new(Motes.Smoke)
            {
                // Starting clear lets these large clouds fade in instead of popping up. The last
                // of them is gone after 1.2 + 1.1 = 2.3, close to the bubbles' 1.3 + 0.9 = 2.2, so
                // both parts end together.
                Burst = 8, Rate = 24, Length = 1.2f, Life = (0.7f, 1.1f), Source = Source.Ring, Area = new(4.4f, 0.5f, 4.4f),
                Way = Vector3.UnitY, Spread = 50, Speed = (0.3f, 1), Size = (2.2f, 3.6f), Sizes = grow,
                Colours = [Colour.Clear, white.WithAlpha(0.7f), white.WithAlpha(0.55f), Colour.Clear], Spin = (-40, 40),
                Tints = [lime, grey, night],
            },
            new(Motes.Bubble)
            {
                Rate = 9, Length = 1.3f, Life = (0.5f, 0.9f), Area = new(4, 0.6f, 4), Gravity = -5, Size = (0.4f, 0.9f),
                Sizes = pop, Tints = [lime],
            },
        ],
        ["ToyHitAOE_Whirlwind"] =
        [
            new(Motes.Gust)
            {
                // The funnel comes from size and height growing together: each gust rises without
                // spread while its size goes from 0.25 to 1.2 of the full one. A gust of size 5 is
                // 1.25 wide at the foot and 6 at the top. The single value for Life keeps the
                // gusts in step; at a rate of 17, about 14 of them are stacked at once.
                Burst = 2, Rate = 17, Length = 1.4f, Life = 0.85f, Follows = true, Area = new(0.5f), Way = Vector3.UnitY,
                Spread = 0, Speed = (4.6f, 5.4f), Size = (4.5f, 5.6f), Sizes = [0.25f, 0.5f, 0.75f, 1, 1.2f],
                Colours = [white, white, white.WithAlpha(0.8f), Colour.Clear], Turn = (-12, 12),
                Tints = [white, Colour.Hex("CFE8F2"), sand.Shade(0.5f)],
            },
            new(Motes.Smoke)
            {
                Rate = 22, Length = 1.4f, Life = (0.4f, 0.7f), Source = Source.Ring, Area = new(1.6f, 0, 1.6f),
                Outwards = true, Speed = (1, 3), Gravity = -2, Size = (0.9f, 1.8f), Sizes = grow,
                Tints = [sand.Shade(0.4f), white],
            },
            new(Motes.Leaf)
            {
                Rate = 10, Length = 1.2f, Life = (0.6f, 1), Follows = true, Source = Source.Ring, Area = new(5.4f, 0, 5.4f),
                Speed = (3, 5), Spread = 10, Swirl = 480, Size = (0.6f, 0.9f), Sizes = pop, Spin = (-400, 400),
                Tints = [green, lime],
            },
        ],
        ["ToyHitAOE_Cold"] =
        [
            new(Motes.Flake)
            {
                // Flakes start upwards against a gravity of 2. One with speed 0.5 turns after 0.25
                // and sinks, while one with 2.5 would need 1.25, longer than the longest life, and
                // only slows down.
                Burst = 10, Rate = 24, Length = 0.7f, Life = (0.6f, 1), Source = Source.Ball, Area = new(5, 2, 5),
                Way = Vector3.UnitY, Spread = 60, Speed = (0.5f, 2.5f), Gravity = 2, Size = (0.6f, 1.3f), Sizes = pop,
                Spin = (-120, 120), Tints = [white, Colour.Hex("CDF1FF")],
            },
            new(Motes.Smoke)
            {
                Burst = 9, Life = (0.8f, 1.2f), Source = Source.Ring, Area = new(3.4f, 0, 3.4f), Outwards = true,
                Speed = (0.6f, 1.6f), Size = (2.2f, 3.2f), Sizes = grow,
                Colours = [Colour.Clear, white.WithAlpha(0.6f), Colour.Clear], Tints = [blue, white],
            },
        ],
        ["ToyHitAOE_Fire"] =
        [
            new(Motes.Flame)
            {
                // Here Colours carry the hue themselves, from yellow to red, and there are no
                // Tints. The last one repeats the red before it with an alpha of 00, so the flame
                // fades out without turning another colour.
                Burst = 6, Rate = 50, Length = 0.9f, Life = (0.35f, 0.65f), Source = Source.Ball,
                Area = new(2.4f, 0.3f, 2.4f), Way = Vector3.UnitY, Spread = 14, Speed = (1.8f, 4.2f), Size = (0.9f, 1.6f),
                Sizes = [0.5f, 1, 0.8f, 0],
                Colours = [Colour.Hex("FFE58A"), Colour.Hex("FFB23E"), Colour.Hex("F2603A"), Colour.Hex("F2603A00")],
                Glow = 0.35f,
            },
            new(Motes.Dot)
            {
                Rate = 22, Length = 1, Life = (0.4f, 0.8f), Area = new(2.2f, 0.4f, 2.2f), Way = Vector3.UnitY, Spread = 30,
                Speed = (2.5f, 5), Size = (0.12f, 0.26f), Tints = [gold, orange], Glow = 0.5f,
            },
        ],
        ["ToyHitAOE_HealRay"] =
        [
            new(Motes.Streak)
            {
                // Without spread the streaks rise side by side as rays. They climb between 3 *
                // 0.45 = 1.35 and 5.5 * 0.8 = 4.4. There is no burst, so the rays build up while
                // the wave at the end of the list gives the first beat.
                Rate = 34, Length = 0.9f, Life = (0.45f, 0.8f), Source = Source.Ring, Area = new(2.4f, 0, 2.4f),
                Way = Vector3.UnitY, Spread = 0, Speed = (3, 5.5f), Size = (0.8f, 1.4f), Sizes = [0.4f, 1, 0.6f],
                Tints = [green, lime, white], Glow = 0.4f,
            },
            new(Motes.Plus)
            {
                Burst = 3, Rate = 8, Length = 0.8f, Life = (0.6f, 0.9f), Source = Source.Ball, Area = new(2.2f, 1, 2.2f),
                Way = Vector3.UnitY, Spread = 0, Speed = (1.2f, 2.2f), Size = (0.4f, 0.7f), Sizes = pop,
                Tints = [green, white],
            },
            Wave(green, 3.2f),
        ],

        // ---- magic that bursts
        ["ToyHitDiabolicExplosion"] = Explosion(Motes.Flame, red, orange, night),
        ["ToyHitSandExplosion"] = Explosion(Motes.Twinkle, gold, white, Colour.Hex("FFF6E2")),
        ["ToyHitFelExplosion"] = Explosion(Motes.Leaf, lime, green, Colour.Hex("6FBF4A")),
        ["ToyHitMysticExplosion"] = Explosion(Motes.Twinkle, violet, pink, Colour.Hex("7B5FD0")),
        ["ToyHitDeathExplosion"] = Explosion(Motes.Water, grey, white, night),
    };

    /// <summary>
    /// A live view of the table's keys; a dictionary promises no order for them, so sort them where
    /// order matters.
    /// </summary>
    public static IEnumerable<string> Names => all.Keys;

    /// <summary>The recipes of an effect, from back to front, or none.</summary>
    public static Recipe[]? Get(string name) => all.GetValueOrDefault(name);

    /// <summary>
    /// A trail without a burst: it loops, so it does not run out by itself. With a rate of 110 and
    /// a mean life of 0.575, about 63 motes are alive at a time; with 70 about 40.
    /// </summary>
    static Recipe Glitter(Colour colour, float rate) => new(Motes.Twinkle, Motes.Dot)
    {
        Rate = rate, Loops = true, Life = (0.35f, 0.8f), Area = new(46, 46, 0), Speed = (10, 90), Gravity = 160,
        Size = (16, 40), Sizes = pop, Spin = (-120, 120), Tints = [colour, white],
    };

    /// <summary>
    /// One ring that opens fast and then slows. The size is the one it ends with: 2.6 starts at
    /// 0.26 and has reached 1.69 by the second step of the curve.
    /// </summary>
    static Recipe Wave(Colour colour, float size) => new(Motes.Ring)
    {
        Burst = 1, Life = 0.45f, Size = size, Sizes = [0.1f, 0.65f, 0.9f, 1], Tints = [colour],
    };

    /// <summary>
    /// The reach sets the speed, not a distance: 1.3 gives speeds from 2.6 to 7.8, which the strong
    /// drag soon brakes. The colour stays as it is, and the puffs go by shrinking to 0.
    /// </summary>
    static Recipe Puffs(Colour colour, int count, float reach) => new(Motes.Puff)
    {
        Burst = count, Life = (0.35f, 0.6f), Area = new(0.4f), Outwards = true, Speed = (reach * 2, reach * 6), Drag = 4.5f,
        Size = (0.35f, 0.75f), Sizes = [0.5f, 1, 0.8f, 0], Colours = [white], Tints = [colour, colour.Shade(0.25f)],
    };

    /// <summary>A flash, a ring, and a handful of things that fly off.</summary>
    static Recipe[] Hit(Sprite sprite, Colour colour, Colour other, float gravity = 4) =>
    [
        new(Motes.Glow) { Burst = 1, Life = 0.25f, Size = 2.4f, Sizes = [0.4f, 1, 0], Tints = [colour.Shade(0.4f)], Glow = 0.5f },
        Wave(other, 2),
        new(sprite)
        {
            Burst = 11, Life = (0.5f, 0.95f), Area = new(0.8f), Outwards = true, Speed = (3.5f, 7.5f), Drag = 3.4f,
            Gravity = gravity, Size = (0.45f, 0.85f), Sizes = pop, Turn = (-40, 40), Spin = (-220, 220),
            Tints = [colour, other],
        },
    ];

    /// <summary>
    /// Five recipes from back to front: smoke, flash, ring, puffs and flying pieces. The first
    /// colour appears in all five, the other only in the pieces. Hit differs in this: its ring
    /// takes the other colour.
    /// </summary>
    static Recipe[] Explosion(Sprite sprite, Colour colour, Colour other, Colour smoke) =>
    [
        new(Motes.Smoke)
        {
            // Much slower than the pieces, which start at 3.5 to 8, so the smoke stays near the
            // middle. Its gravity has the opposite sign to theirs, so it drifts up while they
            // fall.
            Burst = 10, Life = (0.7f, 1.2f), Area = new(0.6f), Outwards = true, Speed = (0.8f, 2.2f), Drag = 2,
            Gravity = -0.6f, Size = (0.9f, 1.6f), Sizes = grow,
            Colours = [white.WithAlpha(0.8f), white.WithAlpha(0.5f), Colour.Clear], Tints = [smoke, colour],
        },
        new(Motes.Glow) { Burst = 1, Life = 0.35f, Size = 3.4f, Sizes = [0.3f, 1, 0], Tints = [colour.Shade(0.5f)], Glow = 0.7f },
        Wave(colour, 3.2f),
        Puffs(colour, 12, 1.3f),
        new(sprite)
        {
            Burst = 16, Life = (0.6f, 1.1f), Area = new(0.8f), Outwards = true, Speed = (3.5f, 8), Drag = 2.8f, Gravity = 4,
            Size = (0.35f, 0.7f), Sizes = pop, Turn = (0, 360), Spin = (-260, 260), Tints = [colour, other],
        },
    ];
}
