using KAVRO.Events;
using KAVRO.Events.Guess;

namespace KAVRO.Play;

/// <summary>
/// Follows the card with the bone, and may lose it whenever another passes right over it; then he guesses, as the
/// careless one always does.
/// </summary>
[Skill(SkillLayer.Game)]
sealed class GuessSkill() : EventSkill(TEvent.Guess)
{
    /// <summary>Pixels between the middles of two cards that look like one.</summary>
    const float Covering = 70;

    /// <summary>His chance to lose it then, for each second of his hand's delay.</summary>
    const float Slip = 0.5f;

    bool isCovered;
    bool isLost;

    public override void Steer()
    {
        if (World.Find<PanelEventGuess>()?.GetCardsList() is not [var marked, ..] cards)
            return;
        var wasCovered = isCovered;
        isCovered = cards.Skip(1).Any(card =>
            Vector2.Distance(card.Rect.AnchoredPosition, marked.Rect.AnchoredPosition) < Covering);
        isLost = !marked.IfFrontSide() && (isLost || isCovered && !wasCovered && Hands.Dice.NextSingle() < Slip * Hands.Delay);
    }

    public override void Play()
    {
        if (World.Find<PanelEventGuess>() is not { } panel || panel.IfSorting()
            || panel.GetCardsList() is not [var marked, ..] cards)
            return;
        if (marked.IfFrontSide() || cards.Any(card => card.GetMoveTo().IfMoveing()))
            return;
        var hidden = cards.Where(card => !card.IfFrontSide()).ToList();
        if (Hands.Tap(isLost || Hands.IsCareless ? hidden[Hands.Dice.Next(hidden.Count)] : marked))
            Hands.Rest(2 * Hands.Delay);
    }
}
