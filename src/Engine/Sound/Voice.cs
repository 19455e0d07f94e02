namespace KAVRO.Engine;

/// <summary>
/// Plays one sound at a time, on the game's clock. It is silenced when its object becomes inactive.
/// </summary>
public sealed class Voice : Component
{
    const float FarthestHeard = 40;
    const float PartPlaced = 0.4f;
    static readonly List<Voice> playing = [];
    static readonly List<Heard> heard = [];
    float time;
    int take;

    public Sound? Sound { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loops { get; set; }

    /// <summary>Softer with distance to the main camera, and a little to one side; else equally in both ears.</summary>
    public bool Placed { get; set; }

    /// <summary>Seconds into the sound.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = value;
            take++;
        }
    }

    /// <summary>From <see cref="Play"/> until the sound ends or is stopped; a paused voice isn't free, either.</summary>
    public bool Playing { get; private set; }

    public bool Paused { get; private set; }

    /// <summary>Plays from the present <see cref="Time"/>: the beginning, unless it was set.</summary>
    public void Play()
    {
        if (Sound == null || !Listed)
            return;
        // music rises softly anyway: what is seen goes first
        Sound.Ask(Sound.Role == SoundRole.Music ? 1 : 0);
        take++;
        Paused = false;
        if (!Playing)
            playing.Add(this);
        Playing = true;
    }

    public void Stop()
    {
        Playing = false;
        Paused = false;
        time = 0;
        playing.Remove(this);
    }

    public void Pause() => Paused = Playing;
    public void Resume() => Paused = false;

    protected internal override void OnInactive() => Stop();

    protected internal override void CollectMade(List<Made> into)
    {
        if (Playing && Sound != null)
            into.Add(Sound);
    }

    /// <summary>At the end of each frame: tells what is heard, then moves on.</summary>
    internal static void StepAll()
    {
        lock (heard)
        {
            heard.Clear();
            foreach (var voice in playing)
                if (!voice.Paused && voice.Sound != null)
                    heard.Add(voice.Hear());
        }
        for (var i = playing.Count - 1; i >= 0; i--)
            playing[i].Advance();
    }

    void Advance()
    {
        if (Paused)
            return;
        var length = Sound?.Length ?? 0;
        time += Clock.Frame * Pitch;
        if (time >= length && Loops && length > 0)
            time %= length;
        else if (time >= length)
            Stop();
    }

    Heard Hear()
    {
        float volume = Volume, side = 0;
        if (Placed && Camera.Main is { } ear)
        {
            var way = Node.Position - ear.Node.Position;
            var distance = way.Length();
            volume *= 1 - PartPlaced * Math.Min(distance / FarthestHeard, 1);
            side = distance < 0.01f ? 0 : PartPlaced * Vector3.Dot(way, ear.Node.Right) / distance;
        }
        return new(this, take, Sound!, time, volume, side, Pitch, Loops);
    }

    /// <summary>What is to be heard now, for the mixer; any thread may ask.</summary>
    public static void CopyHeard(List<Heard> into)
    {
        into.Clear();
        lock (heard)
            into.AddRange(heard);
    }
}

/// <summary>
/// A voice at the end of a frame. A mixer that knows this take goes on from where it is; a new take starts at
/// <paramref name="Time"/>; a voice that is missing has ended, was stopped, or is paused.
/// </summary>
/// <param name="Side">-1 is left, 1 is right.</param>
public readonly record struct Heard(
    Voice Voice, int Take, Sound Sound, float Time, float Volume, float Side, float Pitch, bool Loops);
