/*
 * Draws the result panel and adapts it to a view, a dog and a kind of limit. Build calls Win, Fail
 * and Paused, which draw the three cards and on the way fill the label, button and picture fields
 * that the setters work on, so the setters need a built panel. SetViewState and SetStepsType add
 * offsets to places already set, so repeating them would move things further.
 */
using System.Runtime.CompilerServices;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Progression;

partial class PanelGamesResultBase
{
    /// <summary>
    /// What an offer shows for one steps type. A type without an entry in the array below keeps the
    /// hearts.
    /// </summary>
    sealed record StepsTypeHolder(StepsType type, Sprite icon, Vector2 iconSize, Vector2 iconOffset, Colour textColor);

    // the upright views set these sizes and places; the wide one has the same, so that one drawing serves all
    const float CoinsPackScale = 0.6f;
    const float LimitPackScale = 0.65f;
    const float ResumeScale = 0.385f;
    const float WinX = 60;
    const float CoinsPackX = 410;

    static readonly StepsTypeHolder[] stepsTypeHolder =
    [
        new(StepsType.AvatarTeam1, HubPictures.TeamMate, new(136), new(0, 2), Palette.Blue.Top),
        new(StepsType.Time, HubPictures.Stopwatch, new(140), new(0, 4), Palette.Orange.Top),
    ];

    /// <summary>
    /// Filled by Unit, once for each limit offer, so that SetStepsType can switch the captions
    /// together.
    /// </summary>
    readonly List<UiRect> timeUnits = [];

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>It hangs on the player's upper right corner in every view.</summary>
    internal static PanelGamesResultHorizontal Build()
    {
        var panel = new PanelGamesResultHorizontal();
        _ = new UiRect(nameof(PanelGamesResultHorizontal), 0, 0, 0, 0)
        {
            panel,
            (panel.animator = new(PanelMotions.Pop)),
            (panel.container = new("container", -622, -165, 0, 0)
            {
                new UiRect("Container", -868, -612)
                {
                    new UiGroup(),
                    (panel.winState = panel.Win()),
                    (panel.failState = panel.Fail()),
                    (panel.pauseState = panel.Paused()),
                    (panel.confetti = Specks("confetti", "Confetti", 0, 200)),
                },
            }),
        }.Anchor(1, 1);
        return panel;
    }

    /// <summary>
    /// The state node stands 60 to the right and Middle 60 back to the left, so the two cancel and
    /// this card lies where the other two lie.
    /// </summary>
    UiRect Win() => new("winState", WinX, 0)
    {
        new UiRect("Middle", -WinX, 0)
        {
            new UiRect("Rays", 0, 40, 1400, 1400)
            {
                new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.WithAlpha(0.8f) },
                new Animator(PanelMotions.Spin),
            },
            Card("Well done!", Palette.Go, Palette.Coin, dogWins = new()),
            Specks("glowEffects", "Sparkle", 150, 160),
            new UiSign(Signs.CoinPiles[1], 40, 164, 150),
            new UiRect(resultCoinsLabel = new("", 116, Palette.Coin.Top), 230, 160, 230, 130),
            Hollow(152, 32, 424, 104),
            Hollow(152, -82, 424, 104),
            Hollow(152, -196, 424, 104),
            CoinsPack(32, pack1CoinsLabel1 = Amount(), ButtonAd.Button(pack1Button = new(), 0, 0, 180, 88)),
            CoinsPack(-82, pack2CoinsLabel1 = Amount(), Price(pack2Button = new(), pack2GemsLabel1 = new("", 50))),
            CoinsPack(-196, pack3CoinsLabel1 = Amount(), Price(pack3Button = new(), pack3GemsLabel1 = new("", 50))),
        },
    };

    UiRect Fail()
    {
        // Each offer needs its own image object, as each has its own place in the tree. They must
        // exist before the LimitOffer calls below take them.
        stepImages = [new(Signs.Heart), new(Signs.Heart)];
        return new("failState")
        {
            Card("L e v e l f a i l e d", Palette.Violet, Palette.Blue, dogFails = new()),
            new UiRect("Question", 152, 184, 420, 70) { UiLabel.Ink("Play on?", 56), new LocalizationUiText() },
            LimitOffer(44, stepImages[0], pack4CoinsLabel1 = new("", 68, Palette.Pink.Top)),
            LimitOffer(260, stepImages[1], pack5CoinsLabel1 = new("", 68, Palette.Pink.Top)),
            Pack(new(44, -152), ButtonAd.Button(pack4Button = new(), 0, 0, 180, 92), Vector2.Zero, LimitPackScale),
            Pack(new(260, -152), Price(pack5Button = new(), pack5GemsLabel1 = new("", 50), 92), new(0, -50), LimitPackScale),
        };
    }

    /// <summary>
    /// The button is drawn at 280 / 0.385, about 727 units, and shrunk by 0.385, so it is seen at
    /// 280. Its face is enlarged by 1 / 0.385 to undo the shrinking and keep the drawn sizes.
    /// </summary>
    UiRect Paused() => new("pauseState")
    {
        Card("Pause", Palette.Blue, Palette.Go, dogWaits = new()),
        new UiRect(resumeButton = new() { Closes = true }, 152, 50, 280 / ResumeScale, 280 / ResumeScale)
        {
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiRect("Face")
            {
                new UiSign(HubPictures.Resume, 0, 16, 280),
                new UiRect("Caption", 0, -150, 320, 64) { UiLabel.Ink("Go on", 52), new LocalizationUiText() },
            }.Scaled(1 / ResumeScale),
        }.Scaled(ResumeScale),
    };

    /// <summary>The dog stands on the left; the right is free.</summary>
    static UiRect Card(string title, Tone frame, Tone ground, UiImage dog) => new UiBoard("Card", 0, 0, 820, 590, title, frame)
    {
        new UiRect("Window", -220, -16, 290, 464)
        {
            new UiImage(Plates.Card(ground)),
            new UiRect("Light")
            {
                new UiClip(),
                new UiRect("Rays", 0, 30, 640, 640) { new UiImage(Signs.Rays), new Animator(PanelMotions.Spin) },
            }.Stretch(20),
            new UiRect("Shade", 0, -176, 230, 54) { new UiImage(Signs.Shade) },
            new UiRect("Dog", 0, -30, 294, 340) { dog, new Animator(PanelMotions.Bob) },
        },
    };

    /// <summary>
    /// Adds one particle node for each recipe of the effect. The name must be one that Bursts
    /// knows, since the result is looped over without a null check.
    /// </summary>
    static UiRect Specks(string name, string effect, float x, float y)
    {
        var node = new UiRect(name, x, y);
        foreach (var recipe in Bursts.Get(effect)!)
            node.Add(new UiRect("Particles") { new Particles(recipe) });
        return node;
    }

    /// <summary>Its paw print shows when the pack on it is gone.</summary>
    static UiRect Hollow(float x, float y, float width, float height) => new("Hollow", x, y, width, height)
    {
        new UiImage(Plates.Slot(HubPictures.Hollow)),
        new UiRect("Print", 116, 0, 64, 64) { new UiImage(Signs.Paw) { Colour = Colour.White.WithAlpha(0.3f) } },
    };

    static UiText Amount() => new("", 58) { Align = Align.Left };

    /// <summary>
    /// C# fills name with the caller's source text for amount, the whole assignment such as
    /// "pack1CoinsLabel1 = Amount()", and it is handed to UiRect.
    /// </summary>
    static UiRect CoinsPack(float y, UiText amount, UiRect button,
        [CallerArgumentExpression(nameof(amount))] string name = "")
    {
        var pack = Pack(new(268, y), button, new(CoinsPackX, 0), CoinsPackScale);
        // The gift is shrunk like the button and shares its enlarged group, so it too is seen as
        // drawn. Its x of 410 - 200 * 0.6 = 290 puts it 200 seen units left of the button.
        pack.Add(new UiRect("Gives", CoinsPackX - 200 * CoinsPackScale, 0)
        {
            new UiSign(Signs.Coin, -82, 0, 70),
            new UiRect("Plus", -24, 0, 40, 70) { new UiText("+", 58) },
            new UiRect(amount, 48, 0, 104, 70, name),
        }.Scaled(CoinsPackScale));
        return pack;
    }

    UiRect LimitOffer(float x, UiImage icon, UiText amount,
        [CallerArgumentExpression(nameof(amount))] string name = "") =>
        new("Offer", x, -56, 206, 384)
        {
            new UiImage(Plates.Slot(HubPictures.Hollow)),
            new UiRect(icon, 0, 114, 128, 128),
            new UiRect("Plus", -46, 6, 44, 80) { new UiText("+", 68) },
            new UiRect(amount, 18, 6, 96, 80, name),
            Unit(),
        };

    UiRect Unit()
    {
        var unit = new UiRect("Unit", 0, -50, 170, 44) { UiLabel.Ink("seconds", 36), new LocalizationUiText() };
        // Hidden at first, because the offers start with hearts, which need no unit.
        unit.Object.Active = false;
        timeUnits.Add(unit);
        return unit;
    }

    /// <summary>
    /// The group of a button that stands at <paramref name="inside"/> and is shrunk. The group is as much larger, so
    /// the button is seen at <paramref name="seen"/> and as it was drawn.
    /// </summary>
    static UiRect Pack(Vector2 seen, UiRect button, Vector2 inside, float scale)
    {
        // For a coins pack at seen x 268, inside 410 and scale 0.6, the origin is 268 - 683.3 =
        // -415.3. The group is enlarged by 1 / 0.6, so the button lands at -415.3 + 683.3 = 268,
        // and 0.6 / 0.6 leaves its size as drawn.
        var origin = seen - inside / scale;
        button.AnchoredPosition = inside;
        return new UiRect("Pack", origin.X, origin.Y) { button.Scaled(scale) }.Scaled(1 / scale);
    }

    static UiRect Price(ButtonController button, UiText gems, float height = 88,
        [CallerArgumentExpression(nameof(button))] string name = "") =>
        new(button, 0, 0, 180, height, name) { new UiPrice(Signs.Gem, gems, 0, 0, 180, height) };

    /// <summary>To be called once, before the panel is first shown.</summary>
    public void SetViewState(ViewState viewState)
    {
        // Build already draws the horizontal view, so nothing has to move.
        if (viewState == ViewState.Horizontal)
            return;
        // Here the picture is shown turned by 90 degrees, so the player's upper right corner is
        // the upper left one of the canvas.
        if (viewState == ViewState.VerticalBramblit)
        {
            Rect.Anchor(0, 1).AnchoredPosition = Vector2.Zero;
            Rect.LocalEuler = new(0, 0, 90);
        }
        Rect.Scaled(0.9f);
        container.AnchoredPosition = new(150, -210);
        // The group enlarges this step: 25 / 0.65 is about 38 units down on the card.
        pack4Button.Rect.AnchoredPosition += new Vector2(0, -25);
        // The extra -50 is the inside offset that Fail gave this button. Its group starts 50 /
        // 0.65 higher, so both buttons are again seen at one height, about y -190.
        pack5Button.Rect.AnchoredPosition = pack4Button.Rect.AnchoredPosition + new Vector2(0, -50);
        resumeButton.Rect.AnchoredPosition += new Vector2(0, -80);
    }

    /// <summary>The dog on the three cards. Its photographs are taken now, long before a card shows.</summary>
    public void SetDogLook(DogLook look)
    {
        dogWins.Sprite = HubPictures.DogWins(look);
        dogFails.Sprite = HubPictures.DogFails(look);
        dogWaits.Sprite = HubPictures.DogWaits(look);
        World.Add(new SceneNode("ResultDogs") { new Preload { dogWins.Sprite, dogFails.Sprite, dogWaits.Sprite } });
    }

    /// <summary>What a failed game goes on with; hearts, unless this is called, and once.</summary>
    public void SetStepsType(StepsType stepsType)
    {
        // An unknown type returns before anything is touched, so the hearts, their colours and the
        // hidden units stay.
        if (Array.Find(stepsTypeHolder, holder => holder.type == stepsType) is not { } look)
            return;
        pack4CoinsLabel1.Colour = look.textColor;
        pack5CoinsLabel1.Colour = look.textColor;
        foreach (var unit in timeUnits)
            unit.Object.Active = stepsType == StepsType.Time;
        foreach (var image in stepImages)
        {
            image.Sprite = look.icon;
            image.Rect.SizeDelta = look.iconSize;
            // The offset is added to the current place, not set: a second call with Time would
            // raise the icon by 8 instead of 4.
            image.Rect.AnchoredPosition += look.iconOffset;
        }
    }
}

file static class Scaling
{
    /// <summary>
    /// Sets the scale rather than multiplying it, so a second call replaces the first. It returns
    /// the same rect, so that it can end a building expression.
    /// </summary>
    public static UiRect Scaled(this UiRect rect, float scale)
    {
        rect.LocalScale = new(scale);
        return rect;
    }
}
