namespace KAVRO.Events.Guess;

/// <summary>The card with the bone, or one with an empty bowl. From behind they are the same.</summary>
public sealed class ControllerEventGuessCard : ControllerEventCard
{
    const float ResizeSeconds = 0.5f;

    bool isCorrectCard;

    public event Action<ControllerEventGuessCard>? OnActionClick;

    protected override float SlideSpeed => 700;

    internal static ControllerEventGuessCard Build()
    {
        var card = new ControllerEventGuessCard();
        card.Build(236).Anchor(0.5f, 0);
        return card;
    }

    protected override void Tapped() => OnActionClick?.Invoke(this);

    public void Resize(float scale) => GetModifier<ModifierScaleChangeTime>().Activate(new(scale), ResizeSeconds);

    public bool IfCorrectCard() => isCorrectCard;
    public void SetCorrectCard(bool value) => isCorrectCard = value;
}
