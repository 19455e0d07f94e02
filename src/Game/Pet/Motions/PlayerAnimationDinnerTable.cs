/*
 * Passes the motions of a meal on to the animator: sitting down, opening and closing the mouth,
 * chewing, leaving. Only the end of chewing is kept here, as clip events report it.
 */
namespace KAVRO.Pet;

/// <summary>Sits at the table and eats.</summary>
public sealed class PlayerAnimationDinnerTable : PlayerAnimation, IClipEvent
{
    bool chewingComplete;

    public void AcivateAnimationDinnerTable()
    {
        // The opposite trigger is cleared first, here and on leaving, so that a leftover one can't
        // undo the new request at once.
        animator.ResetTrigger("DeactivateDinnerTable");
        animator.Trigger("ActivateDinnerTable");
    }

    public void DeacivateAnimationDinnerTable()
    {
        animator.ResetTrigger("ActivateDinnerTable");
        animator.Trigger("DeactivateDinnerTable");
    }

    public void MouthOpen() => animator.Trigger("MouthOpen");

    /// <summary>For food that is on its way: it chews by itself.</summary>
    public void MouthOpenOnClick() => animator.Trigger("MouthOpenOnClick");
    public void MouthClose() => animator.Trigger("MouthClose");
    public void MouthCloseReset() => animator.ResetTrigger("MouthClose");
    public void MouthChaving() => animator.Trigger("MouthChaving");
    public void SetMouthOpenWidth(float value) => animator.Set("MouthOpenWidth", value);
    public void SetIsHungry(bool value) => animator.Set("IsHungry", value);
    public bool GetChewingComplete() => chewingComplete;

    public void OnClipEvent(string name)
    {
        // Other events leave the flag alone, so it stays true after a bite until the next chewing
        // starts.
        if (name is "ListenerMouthChewingStart" or "ListenerMouthChewingComplete")
            chewingComplete = name == "ListenerMouthChewingComplete";
    }
}
