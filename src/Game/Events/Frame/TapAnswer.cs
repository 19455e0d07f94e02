namespace KAVRO.Events;

/// <summary>How a piece answers a tap at once: a right one with a bounce and twinkles, a wrong one with a shake.</summary>
public sealed class TapAnswer : Component
{
    static readonly Machine motions = new("TapAnswer", layers:
    [
        new(
        [
            new("Rest"),
            new("Hit", new("Hit", 0.4f, new Track("Body", Channel.Scale,
                new(0, new(1.1f), Ease.Out), new(0.08f, new(1.22f), Ease.Back), new(0.4f, Vector3.One)))),
            new("Miss", new("Miss", 0.4f, new Track("Body", Channel.Turn,
                new(0, new(0, 0, 5), Ease.Out), new(0.06f, new(0, 0, 11)), new(0.17f, new(0, 0, -9)),
                new(0.28f, new(0, 0, 5)), new(0.4f, default)))),
        ], []),
    ]);

    [Set] Animator animator;
    [Set] Particles twinkles;

    /// <param name="looks">What moves.</param>
    public static UiRect Build(TapAnswer answer, params SceneNode[] looks)
    {
        var body = new UiRect("Body").Stretch();
        foreach (var look in looks)
            body.Add(look);
        return new UiRect(nameof(TapAnswer))
        {
            answer,
            (answer.animator = new(motions)),
            body,
            new UiRect(answer.twinkles = new(EventPictures.Twinkles)),
        }.Stretch();
    }

    /// <summary>For a piece that is handed out.</summary>
    public void Rest()
    {
        twinkles.Object.Active = false;
        animator.Play("Rest");
    }

    public void Hit()
    {
        twinkles.Object.Active = true;
        twinkles.Play();
        animator.Play("Hit");
    }

    public void Miss() => animator.Play("Miss");
}
