namespace KAVRO.Workshop;

/// <summary>Where an item sits on a friend, and so what must make room for it.</summary>
public enum ToyFit
{
    Hand,
    Neck,
    Eyes,
    /// <summary>On the head, and so small that nothing gives way.</summary>
    Trinket,
    /// <summary>The ears slide down below its brim.</summary>
    Hat,
    /// <summary>The ears are tucked in.</summary>
    Helmet,
}

/// <summary>
/// A weapon, hat or accessory in its first colour. Its node goes below a mount of a <see cref="ToyFigure"/>.
/// </summary>
public sealed class ToyItem : Component
{
    internal const string NodeName = "ItemModel";

    public ToyItem(string name)
    {
        Fit = Toybox.FitOf(name);
        Renderer = Toybox.Meshes(name).ShowOn(new SceneNode(NodeName) { this }, Toybox.Colours(name)[0]);
    }

    public ToyFit Fit { get; }
    public MeshRenderer Renderer { get; }
}
