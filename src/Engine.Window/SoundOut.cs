using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace KAVRO.Engine.Window;

/// <summary>Lets the device play what the mixer adds up. Without a sound card the game goes on in silence.</summary>
static unsafe class SoundOut
{
    static readonly Mixer mixer = new();
    static volatile bool closed;

    /// <summary>Some systems take their time to open the device: the first picture doesn't wait for it.</summary>
    public static Task Open() => Task.Run(() =>
    {
        Raylib.InitAudioDevice();
        if (closed || !Raylib.IsAudioDeviceReady())
            return;
        var stream = Raylib.LoadAudioStream(SoundData.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    });

    public static void Listen() => mixer.Listen();

    public static void Close()
    {
        closed = true;
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint count) => mixer.Mix(new((float*)samples, (int)count * 2));
}
