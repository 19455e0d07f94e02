/*
 * Puts a sponsor break behind a button and covers it with a lock while no break is ready. Offer
 * stores the action through Activate and adds the tap handler; UpdateView then sets the lock and
 * its countdown, on enabling and about twice a second after that. Until an action other than None
 * is set, UpdateView leaves the view alone, so the button may be enabled before it is offered.
 */
using System.Runtime.CompilerServices;
using KAVRO.Services;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Progression;

/// <summary>Offers something for a watched sponsor break. While there is none, a lock shows how long to wait.</summary>
public sealed class ButtonAd : ButtonControllerScalable
{
    /// <summary>
    /// In seconds, 83 minutes and 20 seconds; a longer wait is shown as a fixed text instead of
    /// being counted down.
    /// </summary>
    const int longest = 5000;

    [Set] UiRect lockContainer;
    [Set] UiText lockTimer;
    readonly KAVRO_Timer updateViewTimer = new();
    ManagerAd? managerAd;
    ShowAdAction showAdAction = ShowAdAction.None;

    /// <summary>The button as a piece of a screen; what it gives stands in braces.</summary>
    public static UiRect Button(ButtonAd button, float x, float y, float width, float height, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, x, y, width, height, Palette.Violet, name)
        {
            new UiSign(Signs.Advert, 0, 4, height * 0.72f),
            (button.lockContainer = new UiRect(nameof(lockContainer))
            {
                new UiImage(Plates.Button(Palette.Stone)),
                new UiSign(Signs.Lock, -width * 0.28f, 4, height * 0.6f),
                new UiRect(button.lockTimer = UiLabel.Ink("", height * 0.4f), width * 0.12f, 4, width * 0.6f, height),
            }.Stretch()),
        };

    public void Activate(ShowAdAction showAdAction)
    {
        this.showAdAction = showAdAction;
        UpdateView();
    }

    /// <summary>A tap shows the break, if one is ready; watched to its end it is rewarded.</summary>
    public void Offer(ShowAdAction showAdAction, Action reward)
    {
        Activate(showAdAction);
        // A further call of Offer would add a second handler beside the first, so call it once for
        // a button.
        OnClickAction += _ =>
        {
            // Asked again at the tap because the lock may be half a second out of date; a missing
            // manager counts as not ready.
            if (managerAd?.IfAdReady(showAdAction) != true)
                return;
            managerAd.ShowAd(showAdAction, (_, state) =>
            {
                if (state == ManagerAd.ShowAdState.Finished)
                    reward();
            });
        };
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        UpdateView();
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (!updateViewTimer.IfReady())
            return;
        updateViewTimer.Wait(0.5f);
        UpdateView();
    }

    void UpdateView()
    {
        if (showAdAction == ShowAdAction.None)
            return;
        // Looked up again on later updates while it is still null. Until it is found the lock
        // stays on, with its timer text unchanged.
        managerAd ??= GameEngineBase.GetManagerGlobal<ManagerAd>();
        lockContainer.Object.Active = managerAd?.IfAdReady(showAdAction) != true;
        if (managerAd == null || !lockContainer.Object.Active)
            return;
        var left = managerAd.GetLeftSecondsForAdShow(showAdAction);
        lockTimer.Text = left > longest ? "99:00" : left.ToClock(2);
    }
}
