namespace KAVRO.Home;

/// <summary>The home's screen.</summary>
public sealed class CanvasInterfacePortrait : CanvasInterfaceBase;

/// <summary>For a screen that lies; the home always stands.</summary>
public sealed class CanvasInterfaceLandscape : CanvasInterfaceBase;

/// <summary>Bars and numbers over the toys' stage.</summary>
public sealed class CanvasInterfaceTutorial : CanvasBase;
