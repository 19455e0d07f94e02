/*
 * Checks for rest five times a second while the fight is offered or toys are chosen, and SetState
 * calls UpdateRest directly after each change of state. A shortest rest above zero means that no
 * toy can fight yet; in other states it counts as zero.
 */
namespace KAVRO.Toys;

// while every toy rests no fight can start: the player is told so, for how long, and is free to go
partial class PanelToyAttack
{
    const float RestCheckSeconds = 0.2f;

    readonly KAVRO_Timer restCheckTimer = new();
    bool isAllResting;
    int restingCards;

    protected override void UpdateInherit()
    {
        if (state is State.AttackButtonShow or State.SelectToys && restCheckTimer.IfReady())
            UpdateRest();
    }

    void UpdateRest()
    {
        restCheckTimer.Wait(RestCheckSeconds);
        var wasAllResting = isAllResting;
        var seconds = state is State.AttackButtonShow or State.SelectToys ? settingsToys.GetShortestRest() : 0;
        isAllResting = seconds > 0;
        ShowRest(seconds);
        if (state == State.AttackButtonShow && isAllResting != wasAllResting)
        {
            ShowWays();
            if (!isAllResting)
                buttonAttack.AttractAttention();
        }
        if (state == State.SelectToys)
            PointAtWokenToys();
    }

    void PointAtWokenToys()
    {
        var before = restingCards;
        // Only a falling count moves the hands, since a toy that woke may be the next to point at.
        restingCards = FriendCards.Count(card => card.IfLocked());
        if (restingCards < before)
            UpdateHands();
    }
}
