namespace KAVRO.Framework;

/// <summary>The picture behind a screen: the dog's or the cat's.</summary>
public sealed class PanleBackground : PanelBase
{
    [Set] public UiRect splashWhiskel;
    [Set] public UiRect splashBarkwell;

    protected override void InitializeInherit()
    {
        splashBarkwell.Object.Active = SettingsGameEngineBase.GetTMossgrove() == TMossgrove.Barkwell;
        splashWhiskel.Object.Active = !splashBarkwell.Object.Active;
    }
}
