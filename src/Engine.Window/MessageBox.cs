using SDL;
using static SDL.SDL3;

namespace KAVRO.Engine.Window;

/// <summary>The system's own way to say something: it needs neither the game's window nor OpenGL.</summary>
public static unsafe class MessageBox
{
    /// <summary>Waits until it is clicked away; without a screen it does nothing.</summary>
    public static void Show(string title, string text)
    {
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
        }
        catch (DllNotFoundException)
        {
            // then that is what went wrong, and the error stream has said so
        }
    }
}
