namespace KAVRO.Workshop;

/// <summary>
/// What never stops, whatever motion plays: the dog breathes, blinks, looks about or at something, and its
/// ears and tail swing after its body. It adds to what the clips have written in the same frame, and takes
/// that back before the next.
/// </summary>
public sealed class DogLife : Component
{
    /// <summary>For how long a touch pleases it, and how flat it makes it at first.</summary>
    const float Pleasure = 0.9f;
    const float MostSquash = 0.12f;

    /// <summary>Seconds of one swing in and out again.</summary>
    const float Wobble = 0.32f;

    readonly Part head;
    readonly Part spine;
    readonly Part tail;
    readonly Part[] loose;
    readonly Part[] all;

    /// <summary>Dials of the face: the one that tells how far the clips have shut the eyes, and its own.</summary>
    readonly SceneNode eyelids;
    readonly SceneNode gazeDial;

    /// <summary>Brows, lips and eyes, and where the clips have left them.</summary>
    readonly SceneNode[] mood;
    readonly Vector3[] ownMood;
    readonly Vector3[] leftMood;

    /// <summary>Above all other bones, and how the clips have left them.</summary>
    readonly SceneNode hips;
    Vector3 ownPlace;
    Vector3 ownScale;
    Vector3 leftPlace;
    Vector3 leftScale;

    /// <summary>The free end of each loose part, seen from its joint.</summary>
    static readonly (string Bone, Vector3 End)[] ends =
    [
        ("leftEar", new(-0.8f, -0.6f, 0)), ("rightEar", new(0.8f, -0.6f, 0)),
        ("leftEarTip", new(-0.1f, -0.9f, 0)), ("rightEarTip", new(0.1f, -0.9f, 0)),
        ("tail", new(0, 0.5f, -0.55f)), ("tailTip", new(0, 0.7f, 0.15f)),
    ];

    /// <summary>Left and right, and what is left of the last clap on each.</summary>
    readonly SceneNode[] hands;
    readonly float[] claps = [0, 0];

    /// <summary>Left and right, 0 to 1.</summary>
    readonly float[] earLifts = [0, 0];

    /// <summary>Left and right, in radians: how far an ear is raised over the bed, or sinks onto it.</summary>
    readonly float[] earRests = [0, 0];

    float gloom;
    Vector2 gaze;
    Vector2 wandering;
    double nextBlink;
    double nextGlance;
    float blink;
    float sincePleased = Pleasure;
    float gladness;

    internal DogLife(SceneNode[] bones, SceneNode[] dials)
    {
        Part Of(string name) => new(bones[Dog.IndexOf(name)]);
        head = Of("head");
        spine = Of("spine");
        tail = Of("tail");
        eyelids = dials[0];
        mood = [dials[1], dials[2], eyelids];
        ownMood = new Vector3[mood.Length];
        leftMood = new Vector3[mood.Length];
        gazeDial = dials[^1];
        hips = bones[0];
        loose = Array.ConvertAll(ends, e => e.Bone == "tail" ? tail : Of(e.Bone));
        for (var i = 0; i < loose.Length; i++)
            loose[i].End = ends[i].End;
        hands = [bones[Dog.IndexOf("leftHand")], bones[Dog.IndexOf("rightHand")]];
        all = [head, spine, .. loose];
    }

    /// <summary>A place in the world that it looks at; without one it glances about.</summary>
    public Vector3? LookAt { get; set; }

    /// <summary>Degrees to its right by which chest and head are turned together.</summary>
    public float Twist { get; set; }

    /// <summary>How happily the tail wags, 0 to 1.</summary>
    public float Wag { get; set; } = 0.35f;

    /// <summary>How sad it looks, 0 to 1, whenever nothing makes it smile.</summary>
    public float Gloom { get; set; }

    /// <summary>A table in the world: an ear that would hang into it is lifted over it.</summary>
    public Box? Table { get; set; }

    /// <summary>While it lies in bed: how high that is under a place in the world. Ears come to rest on it.</summary>
    public Func<Vector3, float>? Bedding { get; set; }

    /// <summary>A touch: its ears and tail jump, and it blinks.</summary>
    public void Poke()
    {
        foreach (var part in loose)
            part.Push(new(0, 9, 0));
        blink = 1;
    }

    /// <summary>A touch that it likes: it gives way like a cushion, beams, and wags with all of its body.</summary>
    public void Please()
    {
        Poke();
        blink = 0;
        sincePleased = 0;
    }

    /// <summary>A paw swells for a moment, in the same frame.</summary>
    public void Clap(bool left) => claps[left ? 0 : 1] = 1;

    protected override void OnActive()
    {
        nextBlink = Clock.Now + Chance.Real(1, 3);
        foreach (var part in loose)
            part.Swinging = false;
        Read();
    }

    /// <summary>
    /// Hidden in the midst of a motion it takes back what it added, but for bones that the clips have put to rest before:
    /// what stays in them now would pass for their own ever after.
    /// </summary>
    protected override void OnInactive()
    {
        foreach (var part in all)
            if (part.Node.LocalRotation == part.Left)
                part.Node.LocalRotation = part.Own;
        for (var i = 0; i < mood.Length; i++)
            if (mood[i].LocalPosition == leftMood[i])
                mood[i].LocalPosition = ownMood[i];
        if (hips.LocalPosition == leftPlace)
            hips.LocalPosition = ownPlace;
        if (hips.LocalScale == leftScale)
            hips.LocalScale = ownScale;
    }

    /// <summary>How the clips have left the bones.</summary>
    void Read()
    {
        foreach (var part in all)
            part.Own = part.Node.LocalRotation;
        for (var i = 0; i < mood.Length; i++)
            ownMood[i] = mood[i].LocalPosition;
        ownPlace = hips.LocalPosition;
        ownScale = hips.LocalScale;
    }

    /// <summary>How it leaves them itself.</summary>
    void Remember()
    {
        foreach (var part in all)
            part.Left = part.Node.LocalRotation;
        for (var i = 0; i < mood.Length; i++)
            leftMood[i] = mood[i].LocalPosition;
        leftPlace = hips.LocalPosition;
        leftScale = hips.LocalScale;
    }

    protected override void OnFrame()
    {
        foreach (var part in all)
            part.Node.LocalRotation = part.Own;
        for (var i = 0; i < mood.Length; i++)
            mood[i].LocalPosition = ownMood[i];
        hips.LocalPosition = ownPlace;
        hips.LocalScale = ownScale;
    }

    protected override void OnLate()
    {
        Read();
        var awake = 1 - Math.Clamp(eyelids.LocalPosition.X, 0, 1);
        spine.Add(Turn.Euler(0, Twist * 0.45f, 0));
        head.Add(Turn.Euler(0, Twist * 0.55f, 0));
        Breathe();
        Mope();
        Beam(awake);
        gazeDial.LocalPosition = new(Look(awake), Blink());
        tail.Add(Turn.Euler(0, MathF.Sin((float)(Clock.Now * 11 % MathF.Tau)) * 30 * Wag * awake, 0));
        LiftEars();
        RestEars();
        foreach (var part in loose)
            part.Swing();
        for (var i = 0; i < hands.Length; i++)
        {
            hands[i].LocalScale = new(1 + 0.45f * claps[i] * claps[i]);
            claps[i] = MathF.Max(0, claps[i] - Clock.Delta / 0.25f);
        }
        Remember();
    }

    void Mope()
    {
        gloom += (Gloom - gloom) * 0.05f;
        var smile = ownMood[1].Y;
        var much = gloom * (1 - Math.Clamp(MathF.Abs(smile), 0, 1));
        mood[0].LocalPosition += new Vector3(0, much, 0.4f * much);
        mood[1].LocalPosition += new Vector3(0, -much, 0);
        head.Add(Turn.Euler(7 * much, 0, 0));
    }

    void Beam(float awake)
    {
        sincePleased += Clock.Delta;
        gladness = Math.Clamp(gladness + Clock.Delta * (sincePleased < Pleasure ? 20 : -6), 0, 1);
        var much = gladness * awake;
        if (much == 0)
            return;
        mood[0].LocalPosition = Vector3.Lerp(mood[0].LocalPosition, new(0.7f, 0, 0), much);
        mood[1].LocalPosition = Vector3.Lerp(mood[1].LocalPosition, new(0.45f, 1.1f, 0), much);
        mood[2].LocalPosition = Vector3.Lerp(mood[2].LocalPosition, new(0, 2, 0), much);
        var wag = MathF.Sin((float)(Clock.Now * 22 % MathF.Tau)) * much;
        spine.Add(Turn.Euler(0, 0, 4 * wag));
        head.Add(Turn.Euler(0, 0, -7 * wag));
        tail.Add(Turn.Euler(0, 28 * wag, 0));

        var phase = Math.Min(1, sincePleased / Wobble);
        var flat = MostSquash * MathF.Cos(phase * MathF.Tau) * (1 - phase) * awake;
        hips.LocalScale *= new Vector3(1 + flat / 2, 1 - flat, 1 + flat / 2);
        // its feet stay on the ground
        hips.LocalPosition -= new Vector3(0, flat * Dog.Bones[0].Place.Y, 0);
    }

    void LiftEars()
    {
        const float Degrees = 42;
        const float Margin = 0.7f;
        for (var i = 0; i < earLifts.Length; i++)
        {
            var tip = loose[i + 2].Node.ToWorld(loose[i + 2].End);
            var isInTable = Table is { } table && Vector3.Distance(tip, Vector3.Clamp(tip, table.Min, table.Max)) < Margin;
            earLifts[i] += isInTable ? (1 - earLifts[i]) * 0.5f : -earLifts[i] * 0.15f;
            loose[i].Add(Turn.Euler(0, 0, (i == 0 ? -Degrees : Degrees) * earLifts[i]));
        }
    }

    void RestEars()
    {
        const float Thick = 0.34f;
        const float Most = 1;
        const float SinkFrom = 0.9f;
        for (var i = 0; i < earRests.Length; i++)
        {
            var (root, tip) = (loose[i].Node, loose[i + 2].Node.ToWorld(loose[i + 2].End));
            var ear = tip - root.Position;
            var axis = Vector3.Cross(ear, Vector3.UnitY);
            var goal = 0f;
            if (Bedding != null && axis != default)
            {
                var above = tip.Y - Bedding(tip) - Thick;
                var length = ear.Length();
                if (above < SinkFrom)
                    goal = MathF.Asin(Math.Clamp((ear.Y - above) / length, -1, 1)) - MathF.Asin(ear.Y / length);
            }
            // up at once, for it must not go through; down softly
            earRests[i] += (Math.Clamp(goal, -Most, Most) - earRests[i]) * (goal > earRests[i] ? 0.3f : 0.08f);
            if (MathF.Abs(earRests[i]) > 0.001f && axis != default)
                root.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), earRests[i]) * root.Rotation;
        }
    }

    void Breathe()
    {
        var breath = MathF.Sin((float)(Clock.Now * 1.9 % MathF.Tau));
        spine.Add(Turn.Euler(-breath * 0.9f, 0, 0));
        head.Add(Turn.Euler(breath * 1.1f, 0, 0));
        var full = new Vector3(1 + breath * 0.012f, 1 + breath * 0.008f, 1 + breath * 0.02f);
        spine.Node.LocalScale = full;
        head.Node.LocalScale = Vector3.One / full;
    }

    /// <summary>Turns the head, and gives the degrees that are left for the eyes.</summary>
    Vector2 Look(float awake)
    {
        if (Clock.Now >= nextGlance)
        {
            nextGlance = Clock.Now + Chance.Real(0.7f, 2.8f);
            wandering = Chance.Int(3) == 0 ? default : new(Chance.Real(-24, 24), Chance.Real(-9, 9));
        }
        var goal = wandering;
        if (LookAt is { } place)
        {
            var way = Vector3.Transform(place - head.Node.ToWorld(new(0, 1.4f, 0.7f)), Quaternion.Conjugate(head.Node.Rotation));
            goal = new Vector2(MathF.Atan2(way.X, way.Z), -MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())) * (180 / MathF.PI);
            if (MathF.Abs(goal.X) > 100)
                goal = default; // behind its back
        }
        gaze += (goal * awake - gaze) * 0.14f;
        // the eyes go first, and as far as they can; the head follows some of the way
        var nod = Vector2.Clamp(gaze * 0.35f, new(-22, -12), new(22, 12));
        head.Add(Turn.Euler(nod.Y, nod.X, 0));
        return Vector2.Clamp(gaze - nod, new(-13, -8), new(13, 8));
    }

    /// <summary>How far the eyes are shut.</summary>
    float Blink()
    {
        if (Clock.Now >= nextBlink)
        {
            blink = 1;
            nextBlink = Clock.Now + (Chance.Int(5) == 0 ? 0.28f : Chance.Real(1.8f, 5));
        }
        blink = MathF.Max(0, blink - Clock.Delta / 0.2f);
        // half-shut eyes look cross: it shuts them in two frames and opens them in three
        return MathF.Min(1, MathF.Min((1 - blink) * 6, blink * 4));
    }

    /// <summary>A bone, its turn as the clips left it, and, for loose parts, where their end swings.</summary>
    sealed class Part(SceneNode node)
    {
        /// <summary>In radians.</summary>
        const float Loosest = 0.42f;

        public readonly SceneNode Node = node;
        public Quaternion Own;
        public Quaternion Left;
        public Vector3 End;
        public bool Swinging;
        Vector3 at;
        Vector3 speed;

        public void Add(Quaternion turn) => Node.LocalRotation *= turn;

        public void Push(Vector3 by) => speed += by;

        public void Swing()
        {
            var joint = Node.Position;
            var rest = Node.ToWorld(End) - joint;
            var long_ = rest.Length();
            if (!Swinging || (at - joint - rest).LengthSquared() > long_ * long_ * 25)
                (at, speed, Swinging) = (joint + rest, default, true);
            speed += ((joint + rest - at) * 230 - speed * 9) * Clock.Delta;
            at += speed * Clock.Delta;

            var to = at - joint;
            var off = MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(to), rest / long_), -1, 1));
            var axis = Vector3.Cross(rest, to);
            if (off < 0.001f || axis.LengthSquared() < 1e-10f)
                return;
            // the farther, the harder: flying ears must not stand off like wings
            Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Loosest * MathF.Tanh(off / Loosest)) * Node.Rotation;
        }
    }
}
