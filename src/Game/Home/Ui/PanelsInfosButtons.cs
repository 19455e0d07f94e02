/*
 * Each button is kept in a ButtonHolder together with its activity's steps, its texts, its glow
 * and its own refresh timer. SetState decides which buttons are in the column and slides them in
 * or out, while UpdateButtonsView keeps the numbers and clocks up to date from FixedUpdateInherit.
 * A click is passed on as OnActionInfoShow with the button's type, and the glow is switched from
 * outside. The holders come from Build, so they must be there before InitializeInherit runs.
 */
using KAVRO.Events;
using KAVRO.Quests;

namespace KAVRO.Home.Ui;

/// <summary>
/// The column of buttons that lead out of the rooms. Each tells how many steps of its activity are left, or how long until
/// the next one. The first tasks bring them one by one.
/// </summary>
public sealed partial class PanelsInfosButtons() : PanelAtEdge(-90, HideX)
{
    public enum ButtonType { Events, Games, Journey, Online, Guests }

    sealed record ButtonHolder(
        ButtonType buttonType,
        ActivitySteps activitySteps,
        ButtonControllerScalable button,
        UiText count,
        UiText timer,
        SceneObject glowEffect)
    {
        /// <summary>They don't all change in the same moment.</summary>
        public readonly KAVRO_Timer updateViewDelayTimer = new();
        /// <summary>
        /// The last count handled, so that the text is set only on a change; -1 lets the first
        /// positive count through.
        /// </summary>
        public int shown = -1;
    }

    const float HideX = 200;
    const float ButtonHideX = 290;
    const float SlideSpeed = 500;

    /// <summary>From this task on all are there.</summary>
    const int AllFrom = 19;

    [Set] ButtonHolder[] buttonsArray;
    [Set] UiRect giftIcon;
    SettingsEvents settingsEvents;
    SettingsQuests settingsQuests;
    SettingsItems settingsItems;

    public event Action<ButtonType>? OnActionInfoShow;

    protected override void InitializeInherit()
    {
        settingsEvents = GetSelector().GetSettings<SettingsEvents>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        foreach (var holder in buttonsArray)
        {
            holder.button.OnClickAction += _ => OnActionInfoShow?.Invoke(holder.buttonType);
            holder.updateViewDelayTimer.Wait(Chance.Real(0, 1));
        }
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // The texts may be out of date after a time switched off, so this pass doesn't wait for
        // the timers.
        UpdateButtonsView(isForce: true);
    }

    protected override void FixedUpdateInherit() => UpdateButtonsView(isForce: false);

    /// <summary>Shows those that are listed and that the tasks have reached.</summary>
    public void SetState(IReadOnlyCollection<ButtonType> shownButtons)
    {
        var quest = settingsQuests.GetQuestSid(-1);
        foreach (var (buttonType, _, button, _, _, _) in buttonsArray)
        {
            // The task must be past the button's last one: at task 5 Events (4) is shown, but
            // Guests (5) only from task 6.
            var isShown = shownButtons.Contains(buttonType) && (quest >= AllFrom || quest > LastTaskBefore(buttonType));
            if (isShown)
            {
                // The object must be active before it slides in. On the way out it is the other
                // way round: clicks stop at once, but the object is disabled only when the move
                // has finished.
                button.Object.Active = true;
                button.EnableClicks();
            }
            else
                button.DisableClicks();
            button.GetModifier<ModifierMoveTo>().Activate(new(isShown ? 0 : ButtonHideX, button.Rect.AnchoredPosition.Y, 0), new() { moveSpeed = SlideSpeed },
                isShown ? ModifierMoveTo.BehaviourOnMovingFinish.None : ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        }
    }

    /// <summary>
    /// Build also sorts the rows by these numbers, so two types with the same number would land on
    /// the same spot.
    /// </summary>
    static int LastTaskBefore(ButtonType type) => type switch
    {
        ButtonType.Events => 4,
        ButtonType.Guests => 5,
        ButtonType.Journey => 6,
        ButtonType.Games => 10,
        _ => 15,
    };

    /// <summary>Marks the activity whose board is open.</summary>
    public void ActivateGlow(ButtonType buttonType)
    {
        foreach (var holder in buttonsArray)
            holder.glowEffect.Active = holder.buttonType == buttonType;
    }

    public void DeactivateGlow()
    {
        foreach (var holder in buttonsArray)
            holder.glowEffect.Active = false;
    }

    public void UpdateButtonsView(bool isForce)
    {
        foreach (var holder in buttonsArray)
        {
            // A forced pass ignores the timer but still restarts it, so the next regular refresh
            // of that button comes a second later.
            if (!isForce && !holder.updateViewDelayTimer.IfReady())
                continue;
            holder.updateViewDelayTimer.Wait(1);
            if (holder.buttonType == ButtonType.Events)
                giftIcon.Object.Active = settingsEvents.IfGiftReady();
            var seconds = settingsItems.RestoreItemGetSecondsLeft(holder.activitySteps.Base);
            // The badges exclude each other: steps left show the count, none left shows the clock.
            // It is the parent that is switched, since hiding only the text would leave an empty
            // plate.
            var steps = holder.activitySteps.GetCount(settingsItems);
            // each text stands on a plate of its own
            holder.count.Node.Parent!.Object.Active = steps > 0;
            holder.timer.Node.Parent!.Object.Active = steps <= 0;
            if (steps > 0 && steps != holder.shown)
                holder.count.Text = $"{steps}";
            // Zero is stored too, so a count that returns after the clock is written again.
            holder.shown = steps;
            if (steps <= 0)
                holder.timer.Text = seconds.ToClock(2);
        }
    }
}
