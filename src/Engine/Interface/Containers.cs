namespace KAVRO.Engine;

/// <summary>Cuts off what its children show, and take, beyond its rectangle. Switched off it lets all through.</summary>
public sealed class UiClip : Component
{
    /// <summary>So far to the left and right things may reach out of it all the same; they take no taps there.</summary>
    public float Beside { get; set; }
}

/// <summary>Whether a whole branch reacts to taps, and whether it keeps them from what lies below.</summary>
public sealed class UiGroup : Component
{
    public bool Interactable { get; set; } = true;
    public bool BlocksTaps { get; set; } = true;

    /// <summary>Multiplied into the opacity of all below.</summary>
    public float Opacity { get; set; } = 1;
}
