/*
 * Drives an image's fill amount to an end value, after an optional delay. ActivateFill stores the
 * settings and starts the task, UpdateInherit advances it, and the task is back at NONE before
 * OnFillFinishAction is raised, so a listener can start another fill.
 */
namespace KAVRO.MiniGames.Menus;

/// <summary>Fills at an even speed, and tells when it has arrived.</summary>
public sealed class ControllerProgressbar(UiImage frontEnd) : ControllerUiBase
{
    enum Task { NONE, FILL }

    public sealed class Settings
    {
        public float startFillDelayTime;

        /// <summary>Parts of the whole bar a second.</summary>
        public float fillSpeed = 1;
        public float endFillAmount = 1;
    }

    Task task;
    Settings settings = new();
    KAVRO_Timer? startFillDelayTimer;

    public event Action<ControllerProgressbar>? OnFillFinishAction;

    protected override void InitializeInherit() => frontEnd.FillKind = FillKind.Right;

    protected override void EnableInherit()
    {
        task = Task.NONE;
        frontEnd.FillAmount = 0;
        startFillDelayTimer = null;
    }

    public void ActivateFill(float startFillAmount, Settings settings)
    {
        task = Task.FILL;
        this.settings = settings;
        frontEnd.FillAmount = startFillAmount;
        // The clamped value is written into the caller's own object, which is kept and read again
        // each frame.
        settings.endFillAmount = Math.Clamp(settings.endFillAmount, 0, 1);
        if (settings.startFillDelayTime > 0)
            startFillDelayTimer = new KAVRO_Timer().Wait(settings.startFillDelayTime);
    }

    protected override void UpdateInherit()
    {
        // A missing timer gives null, not false, so a fill without a delay isn't held up.
        if (task != Task.FILL || startFillDelayTimer?.IfReady() == false)
            return;
        frontEnd.FillAmount = Math.Min(frontEnd.FillAmount + Clock.Delta * settings.fillSpeed, settings.endFillAmount);
        if (frontEnd.FillAmount < settings.endFillAmount)
            return;
        task = Task.NONE;
        OnFillFinishAction?.Invoke(this);
    }

    public float GetFillAmount() => frontEnd.FillAmount;
    /// <summary>
    /// Measures the whole bar: a fill that ends at 0.75 raises the event but isn't full.
    /// </summary>
    public bool IfFull() => frontEnd.FillAmount >= 1;
}
