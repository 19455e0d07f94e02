namespace KAVRO.MiniGames.Menus;

/// <summary>
/// A menu for a screen that lies, which comes up from below. No scene of the game opens one; they are kept for a game
/// that wants menus of its own.
/// </summary>
public abstract class PanelMenu(float shownY, float hiddenY, float destroyDelay) : PanelBase
{
    const float Dimness = 0.8f;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 1000 };

    UiRect? bloackAllClicks;

    protected override void EnableInherit()
    {
        GetModifier<ModifierMoveTo>().Activate(new(0, shownY, 0), sliding);
        bloackAllClicks?.Object.Active = true;
        Get<CameraScreenFader>()?.ActivateSceneFade(Dimness, 1);
    }

    protected override DisableRules? DisableInherit()
    {
        GetModifier<ModifierMoveTo>().Activate(new(0, hiddenY, 0), sliding, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        bloackAllClicks?.Object.Active = false;
        Get<CameraScreenFader>()?.DeactivateSceneFade(1);
        return null;
    }

    protected override DestroyRules? DestroyInherit()
    {
        DisableInherit();
        return new() { delayTime = destroyDelay };
    }

    /// <summary>The panel's own rectangle, where it hides.</summary>
    /// <param name="dims">It darkens what lies behind it, and keeps that from being tapped.</param>
    protected UiRect Root(bool dims, params SceneNode[] parts)
    {
        var root = new UiRect(GetType().Name, 0, hiddenY) { this };
        if (dims)
        {
            var cover = new UiImage { Colour = Palette.Dark.WithAlpha(0) };
            root.Add(new CameraScreenFader(cover));
            root.Add(new UiRect("Cover", 0, 0, 5000, 5000) { cover });
            root.Add(bloackAllClicks = new("bloackAllClicks", 0, 0, 5000, 5000) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } });
        }
        foreach (var part in parts)
            root.Add(part);
        root.Object.Active = false;
        return root;
    }

    internal static T Round<T>(string name, float x, float y, float size, (Colour, Colour) colours, Sprite sign) where T : ButtonDefault, new()
    {
        var button = new T();
        var rect = new UiButton(button, x, y, size, colours, sign, name);
        button.image = rect.Children[^1].Object.GetOrAdd<UiImage>();
        return button;
    }

    internal static ButtonDefault Round(string name, float x, float y, float size, (Colour, Colour) colours, Sprite sign) =>
        Round<ButtonDefault>(name, x, y, size, colours, sign);
}
