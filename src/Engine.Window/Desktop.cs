using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KAVRO.Engine.Window;

/// <summary>What the systems do each in their own way, before there is a window.</summary>
public static unsafe class Desktop
{
    /// <summary>On Windows a program with a window prints nothing, unless it asks for the terminal that it was started from.</summary>
    public static void UseTerminal()
    {
        const uint OfParent = uint.MaxValue;
        if (OperatingSystem.IsWindows())
            AttachConsole(OfParent);
    }

    /// <summary>Those that the player reads, such as "ru-RU", the dearest first. None on Linux, where the environment tells it.</summary>
    public static List<string> PreferredLanguages()
    {
        var languages = new List<string>();
        if (OperatingSystem.IsLinux())
            return languages;
        var count = 0;
        var locales = SDL_GetPreferredLocales(&count);
        for (var i = 0; i < count; i++)
        {
            var language = Marshal.PtrToStringUTF8((nint)locales[i]->language);
            var country = Marshal.PtrToStringUTF8((nint)locales[i]->country);
            languages.Add(country == null ? $"{language}" : $"{language}-{country}");
        }
        SDL_free(locales);
        return languages;
    }

    [DllImport("kernel32")]
    static extern int AttachConsole(uint process);
}
