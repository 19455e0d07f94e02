namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A piece of the older display. Whoever shows it initializes it.</summary>
public abstract class Panel : Component
{
    bool isInitialized;

    protected virtual void InitializeInherit() { }

    public bool IfInitialized() => isInitialized;

    public void Initialize()
    {
        isInitialized = true;
        InitializeInherit();
    }
}
