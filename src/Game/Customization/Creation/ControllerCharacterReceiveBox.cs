/*
 * Turns the first tap on the box into a timed series of events. The tap sets off the opening clip
 * and the delayed sound and is reported at once; UpdateInherit then reports the pet's moment after
 * 1.25 s and the box's end 0.5 s later. The box does not remove itself: that is left to whoever
 * listens.
 */
namespace KAVRO.Customization;

/// <summary>The box in the yard: something in it can hardly wait, and a tap lets it out.</summary>
public sealed partial class ControllerCharacterReceiveBox : Controller2DBase, IPointerClick
{
    const float SoundDelay = 0.35f;
    const float ShowPlayerDelay = 1.25f;
    const float DestroyDelay = 0.5f;

    [Set] Animator animator;
    KAVRO_Timer? showPlayerTimer;
    KAVRO_Timer? destroyBoxTimer;
    bool isClicked;

    public event Action? OnShowPlayerAction;
    public event Action? OnDestroyBoxAction;
    public event Action? OnBoxClickAction;

    /// <summary>
    /// Boxes are pooled and used again, so a tap or timer left from the last use must be cleared
    /// here.
    /// </summary>
    protected override void EnableInherit()
    {
        isClicked = false;
        showPlayerTimer = null;
        destroyBoxTimer = null;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (isClicked)
            return;
        isClicked = true;
        animator.Trigger("IsClicked");
        ManagerMusic.Play(MusicType.box_open, delayExtra: SoundDelay);
        showPlayerTimer = new KAVRO_Timer().Wait(ShowPlayerDelay);
        OnBoxClickAction?.Invoke();
    }

    protected override void UpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref showPlayerTimer))
        {
            destroyBoxTimer = new KAVRO_Timer().Wait(DestroyDelay);
            OnShowPlayerAction?.Invoke();
        }
        if (KAVRO_Timer.IfRunOut(ref destroyBoxTimer))
            OnDestroyBoxAction?.Invoke();
    }
}
