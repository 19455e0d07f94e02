using System.Globalization;

namespace KAVRO.Workshop;

/// <summary>
/// Turns poses written as words into clips, as <see cref="DogMotion"/> does for the dog. A word is a bone with its
/// turn, "arms", "legs" or "ears" for both (told for the left one), "move" with a way, "squash" with a height, or one
/// of <see cref="ToyFace.MoodDials"/>. Of a word that is said twice the later one holds.
/// </summary>
static class ToyMotion
{
    public readonly record struct Pose(float Time, string Words, Ease Ease = Ease.Smooth);

    /// <summary>How many seconds what is loose comes after the body.</summary>
    const float Lag = 0.06f;

    static readonly string[] loose = ["leftEar", "rightEar", "tail", "top"];

    static readonly Dictionary<string, string> pairs = new() { ["arms"] = "Arm", ["legs"] = "Leg", ["ears"] = "Ear" };

    /// <summary>After its last pose it goes back to the first, which it reaches at its length.</summary>
    public static Clip Loop(string name, float length, params Pose[] poses) =>
        new(name, length, Tracks([.. poses, poses[0] with { Time = length }])) { Loops = true };

    public static Clip Once(string name, params Pose[] poses) => new(name, poses[^1].Time, Tracks(poses));

    static Track[] Tracks(Pose[] poses)
    {
        var read = Array.ConvertAll(poses, pose => Read(pose.Words));
        var tracks = new List<Track>();
        foreach (var slot in read.SelectMany(pose => pose.Keys).Distinct())
        {
            var rest = slot.Channel == Channel.Scale ? Vector3.One : Vector3.Zero;
            var keys = new Key[poses.Length];
            for (var i = 0; i < keys.Length; i++)
            {
                var lags = loose.Contains(slot.Target) && i > 0 && i < keys.Length - 1;
                var time = poses[i].Time + (lags ? MathF.Min(Lag, (poses[i + 1].Time - poses[i].Time) / 2) : 0);
                keys[i] = new(time, read[i].GetValueOrDefault(slot, rest), poses[i].Ease);
            }
            tracks.Add(new(slot.Target, slot.Channel, keys));
        }
        return [.. tracks];
    }

    static Dictionary<(string Target, Channel Channel), Vector3> Read(string pose)
    {
        var slots = new Dictionary<(string, Channel), Vector3>();
        foreach (var part in pose.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var items = part.Split(' ');
            var word = items[0];
            var value = Vector3.Zero;
            for (var i = 1; i < items.Length; i++)
                value[i - 1] = float.Parse(items[i], CultureInfo.InvariantCulture);

            if (word == "move")
                slots[("root", Channel.Place)] = value;
            else if (word == "squash")
                slots[("root", Channel.Scale)] = new(1 / MathF.Sqrt(value.X), value.X, 1 / MathF.Sqrt(value.X));
            else if (pairs.TryGetValue(word, out var bone))
            {
                slots[("left" + bone, Channel.Turn)] = value;
                slots[("right" + bone, Channel.Turn)] = value * new Vector3(1, -1, -1);
            }
            else if (Array.Find(ToyFace.MoodDials, dial => dial.Words.Contains(word)) is ({ } name, var words))
            {
                var dial = slots.GetValueOrDefault((name, Channel.Place));
                dial[Array.IndexOf(words, word)] = value.X;
                slots[(name, Channel.Place)] = dial;
            }
            else
                slots[(word, Channel.Turn)] = value;
        }
        return slots;
    }
}
