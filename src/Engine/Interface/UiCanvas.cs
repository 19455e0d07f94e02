namespace KAVRO.Engine;

/// <summary>
/// The root of a piece of interface. One of its units is 1/192 of the scene's; its own camera draws this
/// canvas and nothing else, in the order of the tree.
/// </summary>
public sealed class UiCanvas : Component
{
    public const float UnitsPerWorldUnit = 192;

    /// <summary>Higher ones are drawn later and tapped first.</summary>
    public int Order { get; set; }

    /// <summary>The camera that draws it; while it isn't seeing, nothing here can be tapped.</summary>
    public Camera? Camera { get; set; }

    /// <summary>A canvas node that fills the game's screen.</summary>
    public static UiRect New(string name, int order = 0)
    {
        var rect = new UiRect(name, 0, 0, Screen.Width, Screen.Height) { LocalScale = new(1 / UnitsPerWorldUnit) };
        rect.Add(new UiCanvas { Order = order });
        return rect;
    }
}
