/*
 * Adds an id, a tap event and a glow of turning rays to the common event card. The panel uses the
 * same card for the grid and for the sample, and only the sample has its glow switched on.
 */
namespace KAVRO.Events.Memory;

/// <summary>One part of a picture: in the grid, or as the sample that is asked for.</summary>
public sealed class ControllerMemoryCard : ControllerEventCard
{
    /// <summary>
    /// A full turn in 24 s at even speed, 15 degrees a second; it ends as it began, so the loop
    /// shows no jump.
    /// </summary>
    static readonly Machine turning = Machine.Loop("Glow", new Clip("Glow", 24,
        new Track("Rays", Channel.Turn, new(0, default, Ease.Linear), new(24, new(0, 0, -360)))) { Loops = true });

    [Set] UiRect glowEffect;

    /// <summary>
    /// The card's index in the panel's list and in the parts of the picture.
    /// </summary>
    int id;

    public event Action<ControllerMemoryCard>? OnActionClick;

    protected override float SlideSpeed => 1200;

    internal static ControllerMemoryCard Build()
    {
        var card = new ControllerMemoryCard();
        card.glowEffect = new(nameof(glowEffect))
        {
            new Animator(turning),
            new UiRect("Rays", 0, 0, 480, 480) { new UiImage(Signs.Rays) { Colour = Palette.Coin.Top } },
            new UiRect("Rim", 0, 0, 280, 280) { new UiImage(CardPictures.Glow) },
        };
        card.Build(200, card.glowEffect);
        return card;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // Enabling switches the glow off, so ShowGlowEffect has to come after it.
        glowEffect.Object.Active = false;
    }

    protected override void Tapped() => OnActionClick?.Invoke(this);

    public int GetId() => id;
    public void SetId(int id) => this.id = id;
    public void ShowGlowEffect() => glowEffect.Object.Active = true;
}
