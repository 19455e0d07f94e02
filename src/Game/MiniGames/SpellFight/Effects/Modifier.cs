/*
 * Carries an effect through one life on a fighter: Begin starts the timer and applies it, Update
 * runs or ends it, and Destroy undoes it and tells the listeners. Subclasses fill in the Main
 * hooks. An instance serves for one life, since nothing sets isEnable back to true.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>An effect on a fighter: it begins, runs for its time, and is undone.</summary>
public abstract class Modifier(HumanoidController botController, ModifierType modifierType)
{
    protected readonly HumanoidController botController = botController;
    readonly KAVRO_Timer lifeTimer = new();
    bool isEnable = true;

    public event Action<Modifier>? OnDestroyAction;

    protected virtual void BeginMain() { }
    protected virtual void UpdateMain() { }
    protected virtual void DestroyMain() { }

    public ModifierType GetModifierType() => modifierType;
    public void SetLifeTimer(float seconds) => lifeTimer.Wait(seconds);
    public void IncreaseLifeTimer(float seconds) => lifeTimer.IncreaseWait(seconds);
    public virtual void Pause() => lifeTimer.Pause();
    public virtual void Resume() => lifeTimer.Resume();

    public void Begin(float lifeTime)
    {
        SetLifeTimer(lifeTime);
        BeginMain();
    }

    public void Update()
    {
        // Expiry is checked first, so the Update that ends the effect does not run UpdateMain.
        if (lifeTimer.IfReady())
            Destroy();
        else if (isEnable)
            UpdateMain();
    }

    public void Destroy()
    {
        if (!isEnable)
            return;
        // Cleared before the hook and the event, so a Destroy called from within either returns at
        // once and nothing is undone twice.
        isEnable = false;
        DestroyMain();
        OnDestroyAction?.Invoke(this);
    }
}
