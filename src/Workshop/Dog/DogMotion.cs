using System.Globalization;

namespace KAVRO.Workshop;

/// <summary>
/// Turns poses written as words into clips. A pose reads "head 10 0 5; arms 0 0 -60; smile 1": the name of a
/// bone with its turn in degrees (x nods forward, y looks to the dog's right, z leans to its left), or one of
/// <list type="bullet">
/// <item>arms, legs, ears ...: both sides, told for the left one;</item>
/// <item>body x y z: the hips move while the feet stay; move x y z: everything moves; squash: its height, 1 is normal;</item>
/// <item>leftStep, rightStep x y z: where a foot stands; leftToes, rightToes: how far its toes point down;</item>
/// <item>leftReach, rightReach: by what part a forearm and its paw grow, as if they came near;</item>
/// <item>the eyes: lids (1 is shut), squint (1 smiles, 2 is shut with joy), tears, sparkle, browsUp, worry (-1 is cross);</item>
/// <item>the mouth: mouth (1 is wide open), smile (-1 frowns), teeth, tongue, drool, pout;</item>
/// <item>the name of one of <see cref="Dog.Moods"/>: a whole face.</item>
/// </list>
/// What a pose doesn't name is as in the standing dog.
/// </summary>
static class DogMotion
{
    public readonly record struct Pose(float Time, string Words, Ease Ease = Ease.Smooth);

    /// <summary>Keys per second, at least 20 for a quick motion. The game draws 60 pictures and goes straight between two keys.</summary>
    const int Rate = 30;

    static readonly Dictionary<string, Vector3> stance = Read("arms 0 0 16; squash 1");

    /// <summary>The word for a pair of bones, and the left one of them.</summary>
    static readonly Dictionary<string, int> pairs = Dog.Bones.Where(b => b.Name.StartsWith("left"))
        .ToDictionary(b => b.Name == "leftFoot" ? "feet" : char.ToLowerInvariant(b.Name[4]) + b.Name[5..] + "s", b => Dog.IndexOf(b.Name));

    /// <summary>Where each word of the face is kept.</summary>
    static readonly Dictionary<string, (int Index, int Axis)> dials = Dog.MoodDials
        .SelectMany((dial, index) => dial.Words.Select((word, axis) => (Word: word, At: (index, axis))))
        .ToDictionary(dial => dial.Word, dial => dial.At);

    /// <summary>The chin makes room for a wide open mouth.</summary>
    static readonly Vector3 jawDrop = new(0, -0.3f, 0.04f);

    /// <summary>How many seconds a part comes after the body: what is loose and far out arrives last.</summary>
    static readonly Dictionary<string, float> late = new()
    {
        ["spine"] = 0.02f, ["head"] = 0.04f, ["arms"] = 0.03f, ["leftArm"] = 0.03f, ["rightArm"] = 0.03f,
        ["forearms"] = 0.06f, ["leftForearm"] = 0.06f, ["rightForearm"] = 0.06f,
        ["hands"] = 0.09f, ["ears"] = 0.08f, ["earTips"] = 0.13f, ["tail"] = 0.05f, ["tailTip"] = 0.1f,
    };

    public static Dictionary<string, Vector3> Read(string pose)
    {
        var words = new Dictionary<string, Vector3>();
        foreach (var part in pose.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var items = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float Number(int i) => i < items.Length ? float.Parse(items[i], CultureInfo.InvariantCulture) : 0;
            if (Dog.Moods.TryGetValue(items[0], out var mood))
                foreach (var (word, value) in Read(mood))
                    words[word] = value;
            else
                words[items[0]] = new(Number(1), Number(2), Number(3));
        }
        return words;
    }

    /// <summary>A motion from pose to pose.</summary>
    /// <param name="loose">The feet go where the legs take them; otherwise they stand on the ground.</param>
    public static Clip Make(string name, bool loops, bool loose, Pose[] poses, ClipEvent[] events)
    {
        var read = Array.ConvertAll(poses, p => Read(p.Words));
        var length = poses[^1].Time;
        var tracks = read.SelectMany(r => r.Keys).Concat(stance.Keys).Distinct().Select(word =>
        {
            var keys = poses.Select((p, i) => new Key(p.Time, read[i].TryGetValue(word, out var value) ? value : stance.GetValueOrDefault(word), p.Ease));
            return (Late: late.GetValueOrDefault(word) * MathF.Min(1, length), Track: new Track(word, Channel.Turn, [.. keys]));
        }).ToArray();
        // the loose ends of a motion that doesn't come back to its start get time to arrive
        var whole = loops ? length : length + 0.12f;
        return Bake(name, whole, loops, loose, time => tracks.ToDictionary(t => t.Track.Target, t => t.Track.At(loops ? (time - t.Late + length) % length : time - t.Late)), events);
    }

    /// <summary>
    /// A gait: each foot rests on the ground for a part of the round while the body passes over it, and swings
    /// forward for the rest. The ground speed follows from the stride, so feet never slide.
    /// </summary>
    /// <param name="rest">The part of a round that a foot stands.</param>
    /// <param name="turn">Degrees that the body turns to the right while one foot stands.</param>
    /// <param name="body">Adds what the rest of the body does; the phase runs from 0 to 1, the left foot lands at 0.</param>
    public static Clip Gait(string name, float length, float rest, float stride, float lift, float turn, Func<float, string> body) =>
        Bake(name, length, true, false, time =>
        {
            var phase = time / length;
            var words = Read(body(phase % 1));
            foreach (var (word, value) in stance)
                words.TryAdd(word, value);
            foreach (var (side, offset) in new[] { ("left", 0f), ("right", 0.5f) })
            {
                var p = (phase + 1 - offset) % 1;
                var swing = (p - rest) / (1 - rest);
                // from +0.5 in front to -0.5 behind on the ground, then back through the air
                var along = p < rest ? 0.5f - p / rest : -0.5f + swing * swing * (3 - 2 * swing);
                var high = p < rest ? 0 : MathF.Sin(swing * MathF.PI);
                var foot = Dog.PlaceOf(side + "Foot");
                var turned = Vector3.Transform(foot, Turn.Euler(0, turn * along, 0));
                words[side + "Step"] = turned - foot + new Vector3(0, high * lift, along * stride);
                words[side + "Toes"] = new(p < rest ? 0 : MathF.Sin(swing * MathF.Tau) * 28, turn * along, 0);
            }
            return words;
        }, [], stride / (rest * length), turn / (rest * length));

    static Clip Bake(string name, float length, bool loops, bool loose, Func<float, Dictionary<string, Vector3>> at, ClipEvent[] events,
        float travel = 0, float turn = 0)
    {
        var frames = Math.Max(20, (int)MathF.Round(length * Rate));
        var times = new float[frames + 1];
        var bodies = new Body[frames + 1];
        for (var i = 0; i <= frames; i++)
            times[i] = length * i / frames;
        Parallel.For(0, frames + 1, i => bodies[i] = new(at(loops && i == frames ? 0 : times[i]), loose, name));
        var tracks = new List<Track>();
        for (var b = 0; b < Dog.Bones.Count; b++)
        {
            var path = Dog.PathOf(b);
            tracks.Add(new(path, Channel.Turn, Sparse(times, i => bodies[i].Turns[b])));
            if (Dog.Bones[b].Name is "hips" or "jaw")
                tracks.Add(new(path, Channel.Place, Sparse(times, i => bodies[i].Moves[b])));
        }
        for (var d = 0; d < Dog.MoodDials.Length; d++)
        {
            var path = $"{Dog.PathOf(Dog.IndexOf("head"))}/{Dog.MoodDials[d].Name}";
            tracks.Add(new(path, Channel.Place, Sparse(times, i => bodies[i].Dials[d])));
        }
        for (var side = 0; side < 2; side++)
            tracks.Add(new(Dog.PathOf(pairs["forearms"] + side), Channel.Scale, Sparse(times, i => new(1 + bodies[i].Reach[side]))));
        tracks.Add(new(Dog.PathOf(0), Channel.Scale, Sparse(times, i => bodies[i].Squash)));
        return new(name, length, [.. tracks]) { Loops = loops, Events = events, Travel = travel, Turn = turn };
    }

    /// <summary>Only the keys that a straight way between their neighbours would miss.</summary>
    static Key[] Sparse(float[] times, Func<int, Vector3> value)
    {
        var values = new Vector3[times.Length];
        for (var i = 0; i < values.Length; i++)
            values[i] = value(i);
        var keys = new List<Key> { new(0, values[0], Ease.Linear) };
        if (values.AsSpan().IndexOfAnyExcept(values[0]) < 0)
            return [.. keys];
        var last = 0;
        for (var i = 2; i < values.Length; i++)
            for (var j = last + 1; j < i; j++)
                if ((Vector3.Lerp(values[last], values[i], (j - last) / (float)(i - last)) - values[j]).LengthSquared() > 1e-6f)
                {
                    last = i - 1;
                    keys.Add(new(times[last], values[last], Ease.Linear));
                    break;
                }
        keys.Add(new(times[^1], values[^1], Ease.Linear));
        return [.. keys];
    }

    /// <summary>The bones of one moment.</summary>
    sealed class Body
    {
        public readonly Vector3[] Turns = new Vector3[Dog.Bones.Count];
        public readonly Vector3[] Moves = new Vector3[Dog.Bones.Count];
        public readonly Vector3[] Dials = new Vector3[Dog.MoodDials.Length];
        public readonly float[] Reach = [0, 0];
        public readonly Vector3 Squash;

        public Body(Dictionary<string, Vector3> words, bool loose, string motion)
        {
            Vector3 move = default, body = default;
            var steps = new Vector3[4];
            var squash = 1f;
            foreach (var (word, v) in words)
                switch (word)
                {
                    case "move": move = v; break;
                    case "body": body = v; break;
                    case "squash": squash = v.X; break;
                    case "leftReach": Reach[0] = v.X; break;
                    case "rightReach": Reach[1] = v.X; break;
                    case "leftStep": steps[0] = v; break;
                    case "rightStep": steps[1] = v; break;
                    case "leftToes": steps[2] = v; break;
                    case "rightToes": steps[3] = v; break;
                    default:
                        if (dials.TryGetValue(word, out var dial))
                            Dials[dial.Index][dial.Axis] = v.X;
                        else if (pairs.ContainsKey(word))
                            Both(word, v);
                        else if (Dog.IndexOf(word) >= 0)
                            Add(word, v);
                        else
                            throw new FormatException($"{motion}: no bone and no word is named \"{word}\"");
                        break;
                }

            Moves[Dog.IndexOf("jaw")] = jawDrop * MathF.Max(0, words.GetValueOrDefault("mouth").X);
            Squash = new(1 / MathF.Sqrt(squash), squash, 1 / MathF.Sqrt(squash));
            // squashed things stay on the ground
            var hips = Dog.Bones[0].Place;
            Moves[0] = move + body + new Vector3(0, hips.Y * (squash - 1), 0);
            if (!loose)
                for (var side = 0; side < 2; side++)
                    Stand(side == 0 ? "left" : "right", move + steps[side], steps[side + 2]);

            void Add(string bone, Vector3 v) => Turns[Dog.IndexOf(bone)] += v;

            // the right one of a pair comes next to the left
            void Both(string pair, Vector3 v)
            {
                Turns[pairs[pair]] += v;
                Turns[pairs[pair] + 1] += new Vector3(v.X, -v.Y, -v.Z);
            }
        }

        /// <summary>Bends a leg so that its foot is where it shall be, flat on the ground.</summary>
        void Stand(string side, Vector3 step, Vector3 toes)
        {
            int leg = Dog.IndexOf(side + "Leg"), knee = Dog.IndexOf(side + "Knee"), foot = Dog.IndexOf(side + "Foot");
            var hips = Turn.Euler(Turns[0]);
            var target = Dog.PlaceOf(side + "Foot") + step - (Dog.Bones[0].Place + Moves[0]);
            target = Vector3.Transform(target, Quaternion.Conjugate(hips)) / Squash - Dog.Bones[leg].Place;

            Vector3 thigh = Dog.Bones[knee].Place, shin = Dog.Bones[foot].Place;
            float low = 0, high = 150;
            Vector3 Reach(float bend) => thigh + Vector3.Transform(shin, Turn.Euler(bend, 0, 0));
            for (var i = 0; i < 16; i++)
            {
                var middle = (low + high) / 2;
                if (Reach(middle).LengthSquared() > target.LengthSquared())
                    low = middle;
                else
                    high = middle;
            }
            var from = Vector3.Normalize(Reach(low));
            var to = Vector3.Normalize(target);
            var swing = Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));
            Turns[leg] = Near(Turn.ToEuler(swing));
            Turns[knee] = new(low, 0, 0);
            Turns[foot] = Near(Turn.ToEuler(Quaternion.Conjugate(hips * swing * Turn.Euler(low, 0, 0)) * Turn.Euler(toes)));
        }

        /// <summary>Angles from -180 to 180, so that the way between two keys is the short one.</summary>
        static Vector3 Near(Vector3 degrees) => new(Near(degrees.X), Near(degrees.Y), Near(degrees.Z));
        static float Near(float degree) => degree > 180 ? degree - 360 : degree;
    }
}
