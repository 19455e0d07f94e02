namespace KAVRO.MiniGames.SpellFight.Hud;

public interface IWidgetClick
{
    void OnClick();
}

public interface IWidgetPress
{
    /// <summary>Comes for the press, and again for the release.</summary>
    void OnPress();
}

/// <summary>Tells the widgets on its object of the pointer.</summary>
public sealed class WidgetTouch : Component, IPointerDown, IPointerUp, IPointerClick
{
    public void OnPointerDown(PointerEvent e) => Tell<IWidgetPress>(widget => widget.OnPress());
    public void OnPointerUp(PointerEvent e) => Tell<IWidgetPress>(widget => widget.OnPress());

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        Tell<IWidgetClick>(widget => widget.OnClick());
    }

    void Tell<T>(Action<T> message) => Array.ForEach([.. Object.Components.OfType<T>()], message);
}
