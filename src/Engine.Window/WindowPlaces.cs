namespace KAVRO.Engine.Window;

/// <summary>
/// Where the window stands. It takes the shape of the game's picture, which lies in some scenes, and for each shape the player
/// has a place of his own.
/// </summary>
public sealed class WindowPlaces
{
    /// <summary>From the upper left, as desktops measure.</summary>
    public readonly record struct Place(int X, int Y, int Width, int Height)
    {
        /// <summary>One of another size around the same point.</summary>
        public Place Around(int width, int height) => new(X + (Width - width) / 2, Y + (Height - height) / 2, width, height);
    }

    readonly Dictionary<bool, Place> own = [];
    (bool Lies, int Width, int Height)? proposed;

    /// <summary>Where it goes from where it is now, to take a shape.</summary>
    /// <param name="width">Of a window of that shape for which nobody has a wish.</param>
    public Place Next(bool lies, int width, int height, Place now, Place desktop)
    {
        var former = proposed;
        proposed = (lies, width, height);
        if (former is not { } last || last.Lies == lies)
            return desktop.Around(width, height);
        own[last.Lies] = now;
        if (own.TryGetValue(lies, out var known))
            return known;
        // as much smaller as the player has made the other one
        var scale = Math.Min(1, Math.Min((float)now.Width / last.Width, (float)now.Height / last.Height));
        var place = now.Around((int)(width * scale), (int)(height * scale));
        return place with
        {
            X = Math.Clamp(place.X, desktop.X, desktop.X + desktop.Width - place.Width),
            Y = Math.Clamp(place.Y, desktop.Y, desktop.Y + desktop.Height - place.Height),
        };
    }
}
