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

    /// <summary>Such as "ru-RU". Nothing on Linux, where the environment tells it.</summary>
    public static string? PreferredLanguage
    {
        get
        {
            if (OperatingSystem.IsLinux())
                return null;
            var count = 0;
            var locales = SDL_GetPreferredLocales(&count);
            if (locales == null || count == 0)
                return null;
            var language = Marshal.PtrToStringUTF8((nint)locales[0]->language);
            var country = Marshal.PtrToStringUTF8((nint)locales[0]->country);
            SDL_free(locales);
            return country == null ? language : $"{language}-{country}";
        }
    }

    [DllImport("kernel32")]
    static extern int AttachConsole(uint process);
}
