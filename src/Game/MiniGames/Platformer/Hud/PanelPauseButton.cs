namespace KAVRO.MiniGames.Platformer;

/// <summary>The pause button, in the corner that the player sees as the upper left. It answers Esc.</summary>
public abstract class PanelPauseButton(Vector2 disablePosition) : PanelSliding(Vector2.Zero, disablePosition)
{
    [Set] ButtonDefault buttonPause;

    public event Action? OnPauseClickAction;

    protected override void InitializeInherit() => buttonPause.OnClickAction += _ => OnPauseClickAction?.Invoke();

    protected UiRect Build(float anchorY, float y, float angle)
    {
        var button = new UiButton(buttonPause = new(), 100, y, 130, Palette.Blue, Signs.Pause).Anchor(0, anchorY);
        button.LocalEuler = new(0, 0, angle);
        buttonPause.image = button.Object.Get<UiImage>()!;
        buttonPause.Closes = true;
        button.Add(new SeeThrough());
        return Hidden(new UiRect(GetType().Name) { this, button }.Stretch());
    }
}

/// <summary>For the levels that lie.</summary>
public sealed class PanelButtonsTopLeft() : PanelPauseButton(new(-340, 0))
{
    public static UiRect Build() => new PanelButtonsTopLeft().Build(anchorY: 1, y: -100, angle: 0);
}

/// <summary>For the levels that stand.</summary>
public sealed class PanelButtonsTopRight() : PanelPauseButton(new(0, -340))
{
    public static UiRect Build() => new PanelButtonsTopRight().Build(anchorY: 0, y: 100, angle: 90);
}
