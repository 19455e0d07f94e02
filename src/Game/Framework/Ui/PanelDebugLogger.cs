namespace KAVRO.Framework;

/// <summary>Lines of plain text over a scene. They stay while it is hidden, and never take a tap.</summary>
public abstract class PanelTextLog : PanelBase
{
    readonly UiText text = new("", 89, Colour.Black) { Wraps = true, Outline = Colour.Clear };

    protected override void InitializeInherit() => Node.Add(new UiRect("Text", 0, 0, 1024, 1024) { text });

    public void Log(string msg) => text.Text += msg + "\n\r";

    protected override void EnableInherit() => Object.Active = true;

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }
}

/// <summary>The canvas's own log.</summary>
public sealed class PanelDebugLogger : PanelTextLog;

/// <summary>For scenes that tell what they load.</summary>
public sealed class PanelResLoadInformer : PanelTextLog;
