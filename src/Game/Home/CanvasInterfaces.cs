namespace KAVRO.Home;

/// <summary>The home's screen.</summary>
public sealed class CanvasInterfacePortrait : CanvasInterfaceBase;
