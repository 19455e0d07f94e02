namespace KAVRO.Framework;

// whoever writes one of these classes takes it out here

public class PanelBlockAllClicks : StandInPanel;
public class PanelDebugLogger : StandInPanel { public void Log(string msg) { } }
public class PanelSceneFader : StandInPanel { public void DeactivateSceneFade(float fadeSpeed) { } }

public abstract class StandInPanel : PanelBase
{
    protected override void InitializeInherit() { }
    protected override DestroyRules? DestroyInherit() => null;
    protected override void EnableInherit() { }
    protected override DisableRules? DisableInherit() => null;
    protected override void PauseInherit() { }
    protected override void ResumeInherit() { }
    protected override void UpdateInherit() { }
    protected override void FixedUpdateInherit() { }
}
