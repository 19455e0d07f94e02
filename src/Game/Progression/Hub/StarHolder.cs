namespace KAVRO.Progression;

/// <summary>One star of the bar.</summary>
public sealed class StarHolder
{
    const float LightSpeed = 2;
    const float MarkScale = 0.6f;

    static readonly Machine lighting = Machine.Once("Star", "ActionLight", new("Light", 0.6f,
        new("", Channel.Scale,
            new(0, Vector3.One, Ease.Out),
            new(0.18f, new(1.8f), Ease.Back),
            new(0.6f, Vector3.One)),
        new("", Channel.Turn,
            new(0, default, Ease.Out),
            new(0.18f, new(0, 0, 24), Ease.Back),
            new(0.6f, default))));

    readonly UiImage starActive = new(Signs.Star);
    readonly ModifierColorAlphaChange starActiveColorAlphaChange = new();
    readonly Animator animator = new(lighting);
    readonly UiRect glowEffect;
    bool isActive;
    bool isNew;
    bool isEarned;

    public StarHolder()
    {
        glowEffect = new("glowEffect")
        {
            new UiRect("Rays", 0, 0, 250, 250)
            {
                new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.Shade(0.4f) },
                new Animator(PanelMotions.Spin),
            },
        };
        foreach (var recipe in Bursts.Get("StarLit")!)
            glowEffect.Add(new UiRect("Burst") { new Particles(recipe) });
        starContainer = new("Star")
        {
            glowEffect,
            new UiRect("starInactive", 0, 0, 104, 104)
            {
                animator,
                new UiImage(Signs.StarUnlit),
                new UiRect("starActive") { starActive, starActiveColorAlphaChange }.Stretch(),
            },
            // a mark hangs itself beside its goal, and so takes this size
            new UiRect("Marks", 0, 0, 0, 0) { goal },
        };
        goal.Parent?.LocalScale = new(MarkScale);
    }

    public UiRect starContainer { get; }

    /// <summary>Where the marks of points fly to.</summary>
    public UiRect goal { get; } = new("Goal");

    public bool IfActiveState() => isActive;

    /// <summary>Lit in this play, and not in an earlier one.</summary>
    public bool IfNew() => isNew;

    /// <summary>Reached in this play, whether or not it had been before.</summary>
    public bool IfEarned() => isEarned;

    /// <summary>One that is lit already stays as it is, but is no longer pale once it is reached again.</summary>
    public void SetActiveState(bool isAnimated)
    {
        if (isAnimated && !isEarned)
        {
            isEarned = true;
            starActive.Sprite = Signs.Star;
            animator.Trigger("ActionLight");
        }
        if (isActive)
            return;
        isActive = true;
        isNew = isAnimated;
        glowEffect.Object.Active = isAnimated;
        starActiveColorAlphaChange.Activate(starActive, 1, LightSpeed, isAnimated);
    }

    public void SetInactiveState()
    {
        isActive = false;
        isNew = false;
        isEarned = false;
        starActive.Sprite = Signs.StarPale;
        glowEffect.Object.Active = false;
        starActive.Colour = Colour.White.WithAlpha(0);
    }
}
