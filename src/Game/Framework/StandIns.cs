namespace KAVRO.Framework;

// whoever writes one of these classes takes it out here

public class PanelBlockAllClicks : StandInPanel;
public class PanelDebugLogger : StandInPanel { public void Log(string msg) { } }
public class PanelSceneFader : StandInPanel { public void DeactivateSceneFade(float fadeSpeed) { } }

public abstract class StandInPanel : PanelBase;
