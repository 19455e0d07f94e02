/*
 * Draws the dog's face on three patches cut from the head's own skin, so a change of mood needs no
 * change of mesh. Patch joins the head with a box that keeps what lies within it, and Moods gives
 * names to lines of words. Brushes stands before both drawings and ties words to numbers: dials 0
 * to 3 must keep the order of MoodDials, and the words of a dial the order x, y, z, while dial 4
 * is the gaze. EyeDrawing and MouthDrawing paint from positions on the head. Meshes and drawings
 * are built on first use and then kept.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>
/// Eyes, brows and mouth are drawn on the skin of the head from a few numbers, the dials. A dial is a node below
/// the head whose place is three such numbers, so clips write and blend moods as they do everything else.
/// </summary>
public static partial class Dog
{
    /// <summary>The dials that clips turn, and the word of a pose for each of their numbers.</summary>
    internal static readonly (string Name, string[] Words)[] MoodDials =
    [
        ("eyelids", ["lids", "squint", "tears"]),
        ("brows", ["browsUp", "worry", "sparkle"]),
        ("lips", ["mouth", "smile", "teeth"]),
        ("tongue", ["tongue", "drool", "pout"]),
    ];

    /// <summary>The dial that <see cref="DogLife"/> turns: degrees to the right and down, and how far a blink has shut.</summary>
    internal const string GazeDial = "gaze";

    /// <summary>Faces by name. A pose may say the name in place of the words; what it says after that holds.</summary>
    public static IReadOnlyDictionary<string, string> Moods { get; } = new Dictionary<string, string>
    {
        ["joyful"] = "smile 1; mouth 0.8; sparkle 1; browsUp 1; squint 0.3",
        ["laughing"] = "smile 1.2; mouth 1.1; squint 2; tears 1; browsUp 0.6; worry 0.4",
        ["content"] = "smile 1; squint 2",
        ["hungry"] = "smile 0.1; mouth 0.35; tongue 1; drool 1; worry 0.9; sparkle 0.5; browsUp 0.4",
        ["tired"] = "smile -0.4; pout 0.5; mouth 0.2; lids 0.55; worry 1; browsUp -0.5",
        ["yawning"] = "smile -0.3; mouth 1.2; pout 0.6; lids 1; worry 0.8; browsUp 0.8; tears 0.7",
        ["refusing"] = "smile -1; pout 0.8; lids 1; worry -0.8; browsUp -0.5",
        ["sad"] = "smile -1; worry 1; sparkle 0.4; tears 0.8",
        ["surprised"] = "mouth 0.7; pout 1; browsUp 1.3",
        ["asleep"] = "smile 0.4; lids 1; worry 0.25; browsUp -0.3",
        ["grinning"] = "smile 1.1; mouth 1; teeth 1; browsUp 0.6; squint 0.7",
    };

    /// <summary>The patch of the head's skin within a box.</summary>
    static Mesh Patch(string name, Clay box, float coarseness = CloseUp) =>
        new Sculpture(name, Join(0, head, box.Keep()).Unshaded().Net(0.12f))
            { Bones = Bones, Detail = Height, Coarseness = coarseness }.Mesh();

    /// <summary>
    /// The first read makes the mesh and keeps it in the property's own field; later reads hand out
    /// that same mesh, so it is shared by whoever asks. Patch gives it the dog's Bones, so this
    /// skin follows the skeleton as the head beneath it does. Nothing in the mesh shuts when the
    /// dog sleeps: with lids at 1 the drawing's heavy is 1 and open is 0, and the oval is pressed
    /// to a half height of 0.002, which leaves just the dark rim of a closed eye.
    /// </summary>
    public static Mesh LeftEye => field ??= Patch("DogLeftEye", EyeBox);
    /// <summary>
    /// The mirrored box gives the other eye, and one drawing serves both because paint takes
    /// abs(at.x): points at x 0.9 and -0.9 of equal height and depth get the same p, so brow, lids
    /// and tear come out mirrored. The eyeball must not be, or the dog would squint when its gaze
    /// moves. It therefore multiplies by the sign of at.x: the big shine at -0.12 falls on p.x
    /// -0.16 in this eye and on 0.08 in the left one, which is the same side for someone looking at
    /// the dog.
    /// </summary>
    public static Mesh RightEye => field ??= Patch("DogRightEye", EyeBox.Mirror());
    /// <summary>
    /// One patch runs across the middle, and the opening is painted on it, not modelled. The
    /// drawing lays its colours from back to front: the dark hole, the flesh, the tongue within,
    /// the two rows of teeth, the tongue that hangs out, and the line of the lip over them. Flesh,
    /// inner tongue and teeth are multiplied by the cover of the hole, so they vanish with a shut
    /// mouth. The hanging tongue is cut off by the lip alone and may reach below the hole.
    /// </summary>
    public static Mesh Mouth => field ??= Patch("DogMouth", MouthBox);

    /// <summary>With fewer triangles, for a crowd of small dogs.</summary>
    internal static Mesh[] FarFace => field ??=
        [Patch("FarLeftEye", EyeBox, Afar), Patch("FarRightEye", EyeBox.Mirror(), Afar), Patch("FarMouth", MouthBox, Afar)];

    /// <summary>
    /// FarFace hands this coarseness to Patch in place of CloseUp. It changes how finely the skin
    /// is cut but not where: the boxes are the same, and the drawings work from positions on the
    /// head and not from corners of triangles, so the far face can wear the same materials as the
    /// near one. FarFace keeps the order left eye, right eye, mouth, on which code that reads the
    /// array by index depends.
    /// </summary>
    const float Afar = 2;

    /// <summary>
    /// The box has to hold all that the mouth drawing can reach, since paint beyond the patch has
    /// no skin to lie on. The lip is drawn around height 3.72 and the line up to the nose ends at
    /// 4.0. Downwards a yawn goes far: mouth 1.2 and smile -0.3 put the bottom at 3.72 + 0.02 - 0.2
    /// - 0.504 - 0.024, about 3.01. Whoever raises a dial beyond the values in Moods, or moves
    /// middle in the drawing, should check this box as well.
    /// </summary>
    static Clay MouthBox => Block(2.5f, 1.5f, 2, 0.02f).At(0, 3.5f, 1.4f);

    /// <summary>
    /// It lies at negative x, and its mirror image serves the other eye. The drawing has its middle
    /// at height 4.6 and needs room well above and below the eye. The brow of the surprised face,
    /// with browsUp 1.3, is centred 0.7 + 0.143 higher, at about 5.44, and the blush on the cheek
    /// fades out at 4.6 - 0.6 - 0.21, which is 3.79. A smaller box would cut off brow or cheek with
    /// a hard edge, even though the eye itself still fitted.
    /// </summary>
    static Clay EyeBox => Block(1.7f, 2.2f, 2, 0.02f).At(-0.95f, 4.7f, 1.1f);

    /// <summary>What both drawings work with. Shapes are distances, as everywhere in the workshop.</summary>
    const string Brushes = """
        #define lids dials[0].x
        #define squint dials[0].y
        #define tears dials[0].z
        #define browsUp dials[1].x
        #define worry dials[1].y
        #define sparkle dials[1].z
        #define mouth dials[2].x
        #define smile dials[2].y
        #define teeth dials[2].z
        #define tongue dials[3].x
        #define drool dials[3].y
        #define pout dials[3].z
        #define gaze dials[4].xy
        #define blink dials[4].z

        const vec3 ink = vec3(0.22, 0.12, 0.09);
        vec4 drawn = vec4(0);
        float pixel;

        float unit(float x) { return clamp(x, 0.0, 1.0); }
        float square(float x) { return x * x; }
        float inside(float d) { return unit(0.5 - d / pixel); }
        void lay(vec3 colour, float cover) { drawn = mix(drawn, vec4(colour, 1), cover); }
        void measure(vec2 p) { pixel = clamp(0.6 * (length(dFdx(p)) + length(dFdy(p))), 1e-4, 0.1); }

        // exact enough even when it is pressed as flat as a line
        float oval(vec2 p, vec2 radii)
        {
            p = abs(p);
            vec2 t = vec2(0.7071), focus = (radii.x * radii.x - radii.y * radii.y) * vec2(1, -1) / radii;
            for (int i = 0; i < 3; i++)
            {
                vec2 centre = focus * t * t * t;
                t = normalize(clamp((normalize(p - centre) * length(radii * t - centre) + centre) / radii, 1e-4, 1.0));
            }
            return length(p - radii * t) * sign(length(p / radii) - 1.0);
        }

        float stroke(vec2 p, vec2 from, vec2 to, float radius, float endRadius)
        {
            float along = unit(dot(p - from, to - from) / max(dot(to - from, to - from), 1e-6));
            return length(p - mix(from, to, along)) - mix(radius, endRadius, along);
        }

        float meet(float a, float b, float soft) { return min(a, b) - square(unit(1.0 - abs(a - b) / soft)) * soft / 4.0; }

        void drop(vec2 p, vec2 tip, vec2 belly, float radius)
        {
            float d = stroke(p, tip, belly, radius * 0.25, radius), there = unit(radius * 40.0);
            lay(vec3(0.3, 0.6, 0.86), inside(d - 0.014) * there);
            lay(vec3(0.7, 0.9, 1.0), inside(d) * there);
            lay(vec3(1), inside(length(p - belly - radius * 0.3) - radius * 0.3) * there);
        }

        """;

    /// <summary>
    /// An eye is one oval that is pressed flat and bent as it shuts, so that its rim becomes the arc of the closed eye:
    /// hanging in sleep, arched in joy. Its material's colours are iris, white, pupil and shine.
    /// </summary>
    static Decal EyeDrawing => field ??= new("DogEye", Brushes + """
        void brow(vec2 p)
        {
            p -= vec2(-0.03, 0.7 + 0.11 * browsUp);
            float x = clamp(p.x, -0.19, 0.19);
            float arch = 1.3 - 1.9 * unit(worry) - 1.3 * unit(-worry), slope = -0.1 - 0.5 * worry;
            float rise = slope - 2.0 * arch * x;
            vec2 off = p - vec2(x, slope * x - arch * x * x);
            vec2 along = normalize(vec2(1, rise));
            float beyond = x == p.x ? 0.0 : max(dot(off, along) * sign(x), 0.0);
            float across = dot(off, vec2(-along.y, along.x));
            float d = length(vec2(beyond, across)) - (0.052 - 0.06 * x);
            lay(mix(vec3(0.24, 0.1, 0.04), vec3(0.42, 0.22, 0.12), unit(0.4 + across * 10.0)), inside(d) * 0.8);
        }

        vec3 eyeball(vec2 p, float side, float sunk, float open)
        {
            // from here on both eyes are alike, not mirrored: they look the same way and catch the same light
            p = vec2((p.x + 0.04) * side, p.y + sunk - 0.012) - gaze * vec2(0.006, -0.006);
            float r = length(p * vec2(1, 0.89)), iris = 0.395, pupil = 0.265 + 0.03 * sparkle;
            vec3 glass = mix(colours[0].rgb * 0.5, colours[0].rgb * 1.1 + 0.13, smoothstep(0.25, -0.33, p.y));
            glass = mix(glass, colours[2].rgb, 0.6 * smoothstep(iris - 0.04, iris, r));
            vec3 colour = mix(colours[1].rgb, glass, inside(r - iris));
            colour = mix(colour, colours[2].rgb, inside(r - pupil));

            float shine = length(p - vec2(-0.12, 0.15 - sunk * 1.5)) - (0.1 + 0.025 * sparkle) * sqrt(open);
            shine = min(shine, length(p - vec2(0.14, -0.15)) - 0.048 * (open - unit(sparkle)));
            vec2 star = sqrt(abs(p - vec2(0.13, -0.13)));
            shine = min(shine, (square(star.x + star.y) - 0.19 * sparkle) * 0.4 + 0.002);
            return mix(colour, colours[3].rgb, inside(shine));
        }

        vec4 paint(vec3 at)
        {
            // x runs around the head towards the ear, from the middle of the eye
            vec2 p = vec2(atan(abs(at.x), at.z + 0.3) * 1.7 - 0.8, at.y - 4.6);
            measure(p);
            float glad = 0.22 * unit(squint) + 0.78 * smoothstep(1.0, 1.4, squint);
            float heavy = max(unit(lids), blink);
            float open = (1.0 - glad) * (1.0 - heavy), shut = 1.0 - open;
            float arched = smoothstep(0.0, 0.6, glad);

            float blush = 0.14 + 0.2 * unit(smile) + 0.25 * glad;
            lay(vec3(1.0, 0.45, 0.45), blush * smoothstep(1.0, 0.35, length((p - vec2(0.36, -0.6)) / vec2(0.32, 0.21))));
            brow(p);

            vec2 radii = vec2(0.41 - 0.06 * shut * shut, max(0.46 * open, 0.002));
            // lids keep their arch on the way down, and hang only when they meet: a straight one looks cross
            float bend = mix(mix(-0.9 * heavy, 1.2, smoothstep(0.92, 1.0, heavy)), -1.75 * sqrt(glad), arched) + 0.9 * glad * (arched - 1.0);
            float level = mix(-0.24 * heavy, 0.1 * glad, arched);
            float slant = -0.2 * worry * unit(shut * 2.0) * (1.0 - 0.5 * shut);
            float x = clamp(p.x, -radii.x, radii.x);
            vec2 q = vec2(p.x, p.y - level - bend * x * x - slant * x);
            float steep = inversesqrt(1.0 + square(2.0 * bend * x + slant) * shut * shut);
            float d = oval(vec2(q.x, q.y * steep), vec2(radii.x, radii.y * steep));
            // a cross brow presses on the eye
            d = -meet(-d, -(p.y - 0.52 + 0.38 * unit(-worry) - 0.42 * unit(-worry) * p.x) * 0.9, 0.08 * open + 1e-4);

            // the eye lies a little in the head, and its upper rim is the heavier one
            float upper = smoothstep(-0.7, 0.7, q.y / max(radii.y, 0.05));
            float rim = mix(mix(0.014, 0.046, upper), 0.052 - 0.13 * x * x, smoothstep(0.55, 1.0, shut));
            lay(vec3(0.4, 0.17, 0.05), 0.2 * open * smoothstep(0.15, 0.0, d));
            lay(ink, inside(d - max(rim, pixel * 0.45)));
            vec3 ball = eyeball(p, sign(at.x), 0.12 * heavy, open);
            ball *= 1.0 - 0.25 * upper * smoothstep(-0.1, 0.0, d);
            lay(ball, inside(d + 0.004) * smoothstep(0.1, 0.4, open));

            vec2 corner = vec2(0.44, mix(-0.2, -0.14, shut));
            drop(p, corner, corner + vec2(0.11, -0.12) * tears, 0.085 * tears);
            return drawn;
        }
        """);

    /// <summary>The lip is one line from corner to corner, and the mouth opens from it.</summary>
    static Decal MouthDrawing => field ??= new("DogMouth", Brushes + """
        const float middle = 3.72;
        float wide, dip, lift;

        float lip(float x)
        {
            float t = x / wide;
            return middle - dip + (t < 0.4 ? dip * square(1.0 - t / 0.4) : lift * square((t - 0.4) / 0.6));
        }

        // how far below the edge of its gum a row of round teeth reaches
        void row(float x, float depth, float size, float height, float within)
        {
            float across = abs(fract(x / size) - 0.5) * size;
            float round = 0.06;
            float d = length(max(vec2(across - size / 2.0, depth - height) + round, 0.0)) - round;
            vec3 white = mix(vec3(0.9, 0.9, 0.95), vec3(1.1), smoothstep(0.0, 0.09, depth));
            white = mix(white, vec3(0.76, 0.74, 0.8), 0.8 * inside(size / 2.0 - across - 0.006));
            lay(white, inside(d - 0.004) * within);
        }

        vec4 paint(vec3 at)
        {
            // x runs around the muzzle
            vec2 p = vec2(atan(at.x, at.z - 0.3) * 1.35, at.y);
            measure(p);
            float x = abs(p.x), open = max(mouth, 0.0), bare = unit(teeth), frown = unit(-smile);
            wide = (0.66 + 0.13 * smile + 0.06 * bare) * (1.0 - 0.36 * pout);
            dip = mix(0.12, 0.06, max(bare, unit(open) * 0.5)) + 0.02 * frown;
            lift = (0.14 + 0.13 * smile) * (1.0 - 0.6 * pout);

            // a frown loses the two cheeks of the lip, and hangs as one bow
            float on = min(x, wide), e = 0.01;
            #define edge(x) mix(lip(x), middle - 0.06 - 0.2 * square((x) / wide), frown)
            float y = edge(on), rise = (y - edge(on - e)) / e;
            vec2 along = normalize(vec2(1, rise)), off = vec2(x - on, p.y - y);
            float above = dot(off, vec2(-along.y, along.x));
            float line = length(vec2(x > wide ? max(dot(off, along), 0.0) : 0.0, above));

            float parted = smoothstep(0.0, 0.5, open);
            float bottom = middle + 0.02 - 0.2 * sqrt(parted) - 0.42 * open - 0.08 * frown * parted;
            float top = middle + mix(0.12, -0.25 * open, max(unit(pout), frown));
            vec2 radii = vec2(wide * mix(0.4, 0.84 + 0.12 * bare, parted), top - bottom);
            float jaw = oval(vec2(x, p.y - top), radii);
            float hole = -meet(-jaw, -above, 0.03) + 0.08 * (1.0 - smoothstep(0.0, 0.08, open));
            float thick = max(0.03, pixel * 0.45);

            lay(ink, inside(hole - thick * 0.8));
            float within = inside(hole);
            lay(mix(vec3(0.62, 0.17, 0.22), vec3(0.33, 0.08, 0.12), smoothstep(-0.3, 0.0, above)), within);
            float hump = length((vec2(x, p.y - bottom)) / vec2(radii.x * 0.66, 0.06 + 0.24 * open));
            vec3 pink = vec3(1.0, 0.54, 0.6);
            vec3 flesh = pink * (1.0 - 0.16 * smoothstep(0.035, 0.0, x) * smoothstep(0.3, 0.7, hump));
            lay(flesh * mix(1.06, 0.9, hump * hump), inside((hump - 1.0) * 0.2) * within);

            float size = 0.24;
            row(x, -jaw, size * 0.9, 0.15 * bare - 0.02, within * bare * inside(p.y - middle + 0.12));
            float gum = middle - dip + lift * 0.75 * square(x / wide);
            row(x, gum - p.y, size, mix(-0.12, 0.19, bare), within);

            // a tongue that hangs out
            float hang = unit(tongue), there = unit(hang * 8.0);
            vec2 root = vec2(0.05, middle - 0.1), tip = vec2(0.05 + 0.06 * hang, mix(middle, bottom - 0.06, hang));
            float lick = max(stroke(p, root, tip, 0.16 * hang, 0.19 * hang), above + 0.03);
            lay(vec3(0.6, 0.2, 0.25), inside(lick - 0.02) * there);
            lay(mix(pink * 0.8, pink * 1.05, smoothstep(0.0, -0.2, above)), inside(lick) * there);
            lay(pink * 0.78, inside(max(stroke(p, root, tip, 0.016, 0.01), lick)) * there);

            lay(ink, inside(line - thick * (1.0 - 0.25 * on / wide)));
            lay(ink, inside(stroke(p, vec2(0, edge(0.0)), vec2(0, 4.0), thick, thick)));
            // the crease of a cheek that a smile pushes up
            vec2 corner = vec2(wide, edge(wide)), crease = vec2(0.06, -0.045) * unit(smile);
            lay(ink, inside(stroke(vec2(x, p.y), corner - crease, corner + crease, thick * 0.75, thick * 0.75)));

            vec2 wet = vec2(-wide * 0.62, edge(wide * 0.62) - 0.05);
            drop(p, wet, wet - vec2(0, 0.2 * drool), 0.07 * drool);
            return drawn;
        }
        """);

    /// <summary>
    /// No palette is given, because the mouth drawing brings its own colours and never reads those
    /// of the material, so one look does for every coat. Where nothing is laid, drawn stays at zero
    /// cover. The patch repeats skin that the head already has, so a shadow of its own would add
    /// nothing. As an example of how the dials work together, smile 1 gives half the lip a width of
    /// 0.66 + 0.13 = 0.79, and pout 1 on top of it narrows that to 0.79 * 0.64, about 0.51.
    /// </summary>
    public static Material MouthLook => field ??= new("DogMouth") { Decal = MouthDrawing, CastsShadow = false };
}
