using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>What the panels share that open over everything else: they pop up on a dimmed scene, and shrink away again.</summary>
public abstract class PanelOffer : PanelBase
{
    public enum ViewState { Vertical, Horizontal }

    /// <summary>Until the panel is gone; it is out of the way long before.</summary>
    const float hideSeconds = 1.5f;
    const float pop = 0.35f;
    const float shrink = 0.2f;

    static readonly Machine showAndHide = Machine.ShowAndHide("Offer",
        new("Show", pop,
            new("Dimmer", Channel.Active, new Key(0, Vector3.One)),
            new("Dimmer", Channel.Opacity, new(0, default), new(pop, Vector3.One)),
            new("Container", Channel.Active, new Key(0, Vector3.One)),
            new("Container", Channel.Opacity, new(0, default), new(pop / 3, Vector3.One)),
            new("Container", Channel.Scale, new(0, new(0.6f), Ease.Back), new(pop, Vector3.One))),
        new("Hide", shrink,
            new("Dimmer", Channel.Opacity, new(0, Vector3.One), new(shrink, default)),
            new("Dimmer", Channel.Active, new(0, Vector3.One, Ease.Hold), new(shrink, default)),
            new("Container", Channel.Opacity, new(0, Vector3.One), new(shrink, default)),
            new("Container", Channel.Scale, new(0, Vector3.One, Ease.In), new(shrink, new(0.8f))),
            new("Container", Channel.Active, new(0, Vector3.One, Ease.Hold), new(shrink, default))));

    public event Action? OnActionClose;

    [Set] protected ButtonControllerScalable buttonClose;
    [Set] protected UiRect container;
    protected SettingsItems settingsItems;
    protected ManagerEffects managerEffects;

    /// <summary>Where it was opened from, as analytics is told.</summary>
    protected string openPlace = "";

    /// <summary>The tree of such a panel, before what it shows.</summary>
    protected static UiRect Frame(PanelOffer panel, float raysY, UiRect content)
    {
        panel.container = new("Container")
        {
            new UiGroup(),
            new UiRect("Rays", 0, raysY, 1500, 1500) { new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.WithAlpha(0.55f) }, new Animator(PanelMotions.Spin) },
            content,
        };
        return new UiRect(panel.GetType().Name) { panel, new Animator(showAndHide), new UiDimmer(), panel.container }.Stretch();
    }

    /// <summary>A number as thick as a toy: its shade is a second text behind it.</summary>
    protected static UiRect ThickNumber(UiText number, UiText shade, float x, float y)
    {
        number.Size = 112;
        shade.Size = 112;
        shade.Colour = Palette.Orange.Bottom;
        return new UiRect("Number", x, y, 230, 150)
        {
            new UiRect(shade, 0, -9, 230, 150),
            new UiRect(number, 0, 0, 230, 150),
        };
    }

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        buttonClose.OnClickAction += _ => OnActionClose?.Invoke();
    }

    protected override void EnableInherit() => Get<Animator>()!.Trigger("ActionShow");

    protected override DisableRules? DisableInherit()
    {
        Get<Animator>()!.Trigger("ActionHide");
        return new() { delayTime = hideSeconds, callback = () => Object.Active = false };
    }

    protected override DestroyRules? DestroyInherit()
    {
        Get<Animator>()!.Trigger("ActionHide");
        return new() { delayTime = hideSeconds };
    }

    /// <summary>What it takes of the home's high screen.</summary>
    protected virtual float Height => 1400;

    /// <summary>In the games on a wide screen it stands upright when that is turned, and fits in when it isn't.</summary>
    public void SetView(ViewState viewState)
    {
        if (viewState == ViewState.Horizontal)
            Node.StandUpright(Height);
    }

    public static string GetOpenPlaceKey(TAnalyticsOpenPlace[] openPlace) => string.Join('_', openPlace);

    protected void SendAnalyticsOpenEvent(TAnalytics tAnalytics, TAnalyticsOpenPlace[] openPlace, string prefix)
    {
        this.openPlace = $"{prefix}_{GetOpenPlaceKey(openPlace)}";
        ManagerAnalytic.Send(tAnalytics, ("Place", this.openPlace));
    }
}
