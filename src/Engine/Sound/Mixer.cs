namespace KAVRO.Engine;

/// <summary>
/// Adds up all that voices let be heard, for the device that asks from a thread of its own. Nothing begins or
/// ends within a wave: that would click.
/// </summary>
/// <param name="samplesOf">Where sounds are to be had; else they are played once the game has made them.</param>
public sealed class Mixer(Func<Sound, SoundData?>? samplesOf = null)
{
    /// <summary>Seconds from silence to full volume and back.</summary>
    const float Fade = 0.008f;
    const float MusicRise = 0.6f;
    const float MusicFall = 0.4f;

    /// <summary>Music beside a jingle: 6 dB less.</summary>
    const float UnderJingle = 0.5f;

    /// <summary>Seconds within which a sound that ends by itself is left to do so.</summary>
    const float Rest = 0.25f;

    sealed class Channel(in Heard heard, SoundData data, double place)
    {
        public readonly Voice Voice = heard.Voice;
        public readonly Sound Sound = heard.Sound;
        public readonly int Take = heard.Take;
        public readonly SoundData Data = data;
        public double Place = place;
        public float Step = heard.Pitch;
        public bool Loops = heard.Loops;
        public bool Kept;
        public readonly TunePlayer? Player = data.Tune == null ? null : new(data.Samples, data.Tune, (int)place);

        /// <summary>Volumes of both ears now, and where they are going.</summary>
        public Vector2 Now = place == 0 && heard.Sound.Role != SoundRole.Music ? Sides(heard) : default;
        public Vector2 Aim = Sides(heard);
    }

    readonly Func<Sound, SoundData?> samplesOf = samplesOf ?? (static sound => sound.Data);
    readonly List<Channel> channels = [];
    readonly List<Heard> heard = [];

    /// <summary>Takes up what is heard since the last frame; while the game is paused that is nothing.</summary>
    public void Listen()
    {
        Voice.CopyHeard(heard);
        if (App.IsPaused)
            heard.Clear();
        lock (channels)
        {
            foreach (var channel in channels)
                channel.Kept = false;
            foreach (var sound in heard)
                if (Find(sound) is { } known)
                    (known.Kept, known.Aim, known.Step, known.Loops) = (true, Sides(sound), sound.Pitch, sound.Loops);
                else if (samplesOf(sound.Sound) is { Samples.Length: > 0 } data)
                {
                    // one that was made a moment late still begins at its beginning
                    var place = sound.Time < 0.1f ? 0 : sound.Time * (double)SoundData.Rate;
                    if (sound.Loops || place < data.Length)
                        channels.Add(new(sound, data, place % data.Length) { Kept = true });
                }
            var isJingle = heard.Exists(static sound => sound.Sound.Role == SoundRole.Jingle);
            foreach (var channel in channels)
                if (isJingle && channel.Kept && channel.Sound.Role == SoundRole.Music)
                    channel.Aim *= UnderJingle;
            foreach (var channel in channels)
                if (!channel.Kept && (channel.Loops || channel.Data.Length - channel.Place > Rest * SoundData.Rate * channel.Step))
                    channel.Aim = default;
        }
    }

    Channel? Find(in Heard sound)
    {
        foreach (var channel in channels)
            if (channel.Voice == sound.Voice && channel.Take == sound.Take && channel.Sound == sound.Sound)
                return channel;
        return null;
    }

    static Vector2 Sides(in Heard sound) => sound.Volume * new Vector2(Math.Min(1, 1 - sound.Side), Math.Min(1, 1 + sound.Side));

    /// <summary>Fills a stretch with samples for the left and the right ear in turn.</summary>
    public void Mix(Span<float> into)
    {
        into.Clear();
        Add(into, static _ => true);
        Press(into);
    }

    /// <summary>Only those sounds, on top of what is there, and without pressing them.</summary>
    public void Add(Span<float> into, Func<Sound, bool> which)
    {
        lock (channels)
            for (var i = channels.Count - 1; i >= 0; i--)
                if (which(channels[i].Sound) && !Add(channels[i], into))
                    channels.RemoveAt(i);
    }

    /// <summary>Loud moments are pressed together instead of being cut off.</summary>
    public static void Press(Span<float> into)
    {
        foreach (ref var sample in into)
            if (MathF.Abs(sample) > 0.7f)
                sample = MathF.CopySign(1 - 0.09f / (MathF.Abs(sample) - 0.4f), sample);
    }

    /// <summary>Says whether more of it will come.</summary>
    static bool Add(Channel it, Span<float> into)
    {
        const float unit = 1f / short.MaxValue;
        var isMusic = it.Sound.Role == SoundRole.Music;
        var rise = new Vector2(1 / ((isMusic ? MusicRise : Fade) * SoundData.Rate));
        var fall = new Vector2(-1 / ((isMusic ? MusicFall : Fade) * SoundData.Rate));
        var (samples, wide, length) = (it.Data.Samples, it.Data.Channels, it.Data.Length);
        for (var i = 0; i < into.Length; i += 2)
        {
            if (it.Place >= length)
            {
                // an ended one is remembered until its voice has ended, too: else it would begin again
                if (!it.Loops)
                    return it.Kept;
                it.Place %= length;
            }
            it.Now += Vector2.Clamp(it.Aim - it.Now, fall, rise);
            if (it.Player != null)
            {
                var both = it.Player.Next() * it.Now;
                into[i] += both.X;
                into[i + 1] += both.Y;
                it.Place++;
                continue;
            }
            var at = (int)it.Place;
            var part = (float)(it.Place - at);
            var next = at + 1 < length ? at + 1 : it.Loops ? 0 : at;
            float left = samples[at * wide], right = samples[at * wide + wide - 1];
            left += (samples[next * wide] - left) * part;
            right += (samples[next * wide + wide - 1] - right) * part;
            into[i] += left * unit * it.Now.X;
            into[i + 1] += right * unit * it.Now.Y;
            it.Place += it.Step;
        }
        return it.Kept || it.Aim != default || it.Now != default;
    }
}
