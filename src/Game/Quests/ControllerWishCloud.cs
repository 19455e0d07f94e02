/*
 * Shows a quest's wish over the pet for a few seconds and passes a click on to its listeners.
 * SetPlayer has to come before the first update, which reads the player's place unchecked.
 * Activate only prepares the cloud; UpdateInherit makes it appear once the wish animation has been
 * requested and isn't active. From then on lifeTimer rules: when it runs out, or is completed
 * early, the fixed step hides the cloud and destroys it.
 */
using KAVRO.Pet;

namespace KAVRO.Quests;

/// <summary>A cloud over the pet's head with a picture of what it wishes for.</summary>
public sealed partial class ControllerWishCloud : Controller2DBase, IPointerClick
{
    static readonly Vector3 offset = new(0.32f, 6.94f, 0);

    ControllerQuest? quest;
    ControllerPlayer player;
    PlayerAnimationLocomotion playerAnimationLocomotion;
    float lifeTime;
    bool isShown;
    bool isCanBeShown;
    KAVRO_Timer? lifeTimer;

    public event Action<ControllerWishCloud>? OnClickAction;
    public event Action<ControllerWishCloud>? OnShowAction;

    protected override void EnableInherit()
    {
        isShown = false;
        isCanBeShown = false;
        lifeTimer = null;
        quest = null;
    }

    public void SetPlayer(ControllerPlayer player) => this.player = player;
    public ControllerQuest? GetQuest() => quest;

    /// <summary>It appears as soon as the pet has shown what it means.</summary>
    public void Activate(Sprite? wishIcon, ControllerQuest quest, PlayerAnimationLocomotion playerAnimationLocomotion)
    {
        isCanBeShown = true;
        this.wishIcon.Sprite = wishIcon;
        this.quest = quest;
        this.playerAnimationLocomotion = playerAnimationLocomotion;
        lifeTime = quest.GetTQuest() switch { TQuest.Food => 4, TQuest.CleanTeeth => 2.2f, _ => 5 };
        // A scale of 0 stands for no placement of its own. CleanTeeth gets the default of zeros,
        // so its picture goes to (1.24, 1) at full size, while a food with scale 0.8 uses its own
        // x and y at 0.8.
        var (x, y, scale) = quest.GetTQuest() == TQuest.Food ? Foods.Serve($"{quest.GetTFood()}").Wish : default;
        var picture = this.wishIcon.Node;
        picture.LocalPosition = scale == 0 ? new(1.24f, 1, -0.1f) : new(x, y, 0);
        picture.LocalScale = scale == 0 ? Vector3.One : new(scale, scale, 1);
    }

    public void Deactivate()
    {
        // A cloud that never appeared has nothing to animate and goes at once. A shown one has its
        // timer completed, so the next fixed step hides it; if the timer is null, it is already
        // hiding.
        if (!isShown)
            Destroy();
        else
            lifeTimer?.Complete();
    }

    protected override void UpdateInherit()
    {
        Node.LocalPosition = player.Node.LocalPosition + offset;
        // The isCanBeShown test comes before the locomotion is used, which is only set in
        // Activate. As isShown stays true, the cloud appears once for each enabling.
        if (isShown || !isCanBeShown || !playerAnimationLocomotion.IfWishAnimationRequested() || playerAnimationLocomotion.IfWishAnimationActive())
            return;
        isShown = true;
        lifeTimer = new KAVRO_Timer().Wait(lifeTime);
        animator.Trigger("ShowAction");
        OnShowAction?.Invoke(this);
    }

    protected override void FixedUpdateInherit()
    {
        if (lifeTimer == null)
            return;
        // A pet that walks or turns ends the wish early, in this same step, as the timer is tested
        // right after.
        if (player.IfMoveing() || playerAnimationLocomotion.IfTurnOnSpot())
            lifeTimer.Complete();
        if (!lifeTimer.IfReady())
            return;
        // Cleared so that the hiding starts once. The 2 seconds until the end leave ample room for
        // the 0.35 second Hide clip.
        lifeTimer = null;
        animator.Trigger("HideAction");
        Destroy(2);
    }

    public void OnPointerClick(PointerEvent e)
    {
        // With a manager other than the default one active, or none at all, the click is left
        // alone here: no sound and no event.
        e.NextCounts = ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType() != ManagerType.DEFAULT;
        if (e.NextCounts)
            return;
        ManagerMusic.Play(MusicType.magic_sound_2);
        OnClickAction?.Invoke(this);
    }
}
