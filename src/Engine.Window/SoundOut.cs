/*
 * Open starts a stream on the default playback device, and from then on SDL calls Fill whenever it
 * wants more samples. Fill can run on SDL's audio thread while the game calls Listen, and both
 * reach the same mixer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KAVRO.Engine.Window;

/// <summary>Lets the device play what the mixer adds up. Without a sound card the game goes on in silence.</summary>
static unsafe class SoundOut
{
    const int Ears = 2;

    static readonly Mixer mixer = new();
    static readonly float[] stretch = new float[1024 * Ears];

    /// <summary>The device closes with the window.</summary>
    public static void Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Ears, freq = SoundData.Rate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0)
            : null;
        // A failed start of the audio system and a failed opening both end here as null. A new
        // stream is paused until it is resumed.
        if (stream == null)
            Log.Warning($"There will be no sound: {SDL_GetError()}");
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public static void Listen() => mixer.Listen();

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint _, SDL_AudioStream* stream, int bytesNeeded, int bytesInAll)
    {
        // Rounds down to whole left and right pairs: 20000 bytes are 5000 floats, mixed as 2048,
        // 2048 and 904. SDL copies each stretch, so the one buffer can be used again.
        for (var left = bytesNeeded / (sizeof(float) * Ears) * Ears; left > 0; left -= stretch.Length)
        {
            var samples = stretch.AsSpan(0, Math.Min(left, stretch.Length));
            mixer.Mix(samples);
            fixed (float* first = samples)
                SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(float));
        }
    }
}
