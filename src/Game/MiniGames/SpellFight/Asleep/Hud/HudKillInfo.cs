/*
 * Shows one line of text with an icon for a given time and then frees itself for the pool.
 * Activate fills it and starts the timer, OnFrame watches the timer, and Deactivate hides the
 * notice and tells its listeners.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>One notice of a kill.</summary>
public sealed class HudKillInfo : Component, IPoolObject
{
    /// <summary>
    /// Indexed by the number of the KillInfoStatus, so the order must follow that enum and each
    /// value used needs a colour here.
    /// </summary>
    static readonly Colour[] statusColours = [Colour.White, new(1, 0.6f, 0.6f), new(1, 0, 0)];

    readonly KAVRO_Timer lifeTimer = new();
    [Set] UiText label;
    [Set] UiImage icon;
    bool isActive;

    public event Action<HudKillInfo>? OnDeactivateEvent;

    public static HudKillInfo Build()
    {
        // Places count from the icon's centre: the icon covers -20 to 20, the label 28 to 224, and
        // the dark back -28 to 228 holds both.
        var notice = new HudKillInfo();
        _ = new UiRect(nameof(HudKillInfo), 0, 0, 0, 0)
        {
            notice,
            new UiRect("Back", 100, 0, 256, 36) { new UiImage(null) { Colour = Palette.Dark.WithAlpha(0.7f) } },
            new UiRect(notice.icon = new(Signs.Sword), 0, 0, 40, 40),
            new UiRect(notice.label = new("", 30) { Align = Align.Left }, 126, 0, 196, 40),
        };
        return notice;
    }

    public bool PoolIfObjectActive() => isActive;

    public void Activate(float lifeTime, Colour colour, Vector3 position, string text, KillInfoPanel.KillInfoStatus status)
    {
        // All is filled in before the object goes on, so a reused notice doesn't show its last
        // text.
        isActive = true;
        lifeTimer.Wait(lifeTime);
        Node.LocalPosition = position;
        icon.Colour = statusColours[(int)status];
        label.Colour = colour;
        label.Text = text;
        Object.Active = true;
    }

    public void Deactivate()
    {
        // The notice already counts as free when the listeners hear of it.
        isActive = false;
        Object.Active = false;
        OnDeactivateEvent?.Invoke(this);
    }

    protected override void OnFrame()
    {
        if (isActive && lifeTimer.IfReady())
            Deactivate();
    }
}
