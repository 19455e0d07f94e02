namespace Tolvex.Hud;

public sealed class Anchor : Component;

/// <summary>The oldest kind of panel. None of today derives from it.</summary>
public abstract class Panel : Component
{
    bool isInialized;

    public void InitializeBase(Anchor anchor) => isInialized = true;
    public bool IfInialized() => isInialized;
}
