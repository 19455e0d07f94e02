/*
 * Slides a question about one card in from the right and out again. Initialize wires the buttons
 * and must run once, before the first Activate. Activate remembers the card and starts the timer;
 * a yes, a no or four seconds of silence all end in Deactivate. The timer doubles as the state:
 * while it is null the popup is leaving or gone, and the buttons and the end of the slide are
 * judged by that.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>Asks whether a card is to be bought, and leaves by itself if nobody answers.</summary>
public sealed class BuyProvementPopup : Component
{
    public const string TitleKey = "BuyProvementPopup_Buy?";

    const float Speed = 1000;
    const float Seconds = 4;

    /// <summary>
    /// The board is 400 wide and centred on its place, so it covers -415 to -15 from the parent
    /// when shown and 15 to 415, past the edge, when hidden.
    /// </summary>
    static readonly Vector3 shownPlace = new(-215, 464, 0);
    static readonly Vector3 hiddenPlace = new(215, 464, 0);

    [Set] UiImage spellIcon;
    [Set] UiText title;
    [Set] HudButton yesButton;
    [Set] HudButton noButton;
    HudSpellInfoController? hudSpellInfoController;

    /// <summary>None while it leaves.</summary>
    KAVRO_Timer? autoDeactivateTimer;

    public event Action? OnButtonYesClickEvent;

    /// <summary>For a parent on the right edge of the screen.</summary>
    public static BuyProvementPopup Build()
    {
        var popup = new BuyProvementPopup();
        var board = new UiRect(nameof(BuyProvementPopup), hiddenPlace.X, hiddenPlace.Y, 400, 280)
        {
            popup,
            new UiImage(Plates.Board(Palette.Violet), takesTaps: true),
            new UiRect(popup.spellIcon = new(), -105, 48, 110, 116),
            new UiRect(popup.title = UiLabel.Ink("", 50), 62, 48, 210, 80),
            Answer(popup.yesButton = new ButtonHudScaleController(), "yesButton", -84, Palette.Go, "Yes"),
            Answer(popup.noButton = new ButtonHudScaleController(), "noButton", 84, Palette.Pink, "No"),
        };
        // It sleeps until Activate, which also switches the object on.
        board.Object.Active = false;
        return popup;
    }

    static UiRect Answer(HudButton button, string name, float x, (Colour, Colour) colours, string text) => new(name, x, -64, 156, 82)
    {
        button,
        new WidgetTouch(),
        new UiImage(Plates.Button(colours), takesTaps: true),
        new UiLabel(text, 38),
    };

    public void Initialize()
    {
        title.Text = TitleKey.Localize();
        yesButton.OnClickAction += ListenerYes;
        noButton.OnClickAction += Deactivate;
        // Both slides end here. After the way in the timer is set and the popup stays on; after
        // the way out it is null and the object goes off. An Activate during the way out sets the
        // timer again, so the popup isn't switched off under the new question.
        this.GetMoveTo3D().OnMovingStop += _ => Object.Active = autoDeactivateTimer != null;
    }

    public HudSpellInfoController? GetHudSpellInfoController() => hudSpellInfoController;

    public void Activate(HudSpellInfoController card)
    {
        hudSpellInfoController = card;
        spellIcon.Sprite = card.GetSpellIcon().Sprite;
        autoDeactivateTimer = new KAVRO_Timer().Wait(Seconds);
        Object.Active = true;
        this.SlideTo(shownPlace, Speed);
    }

    public void Deactivate()
    {
        // This goes before the slide, because the handler of the slide's end reads the timer. The
        // card is kept, so a listener of the yes event can still ask for it.
        autoDeactivateTimer = null;
        this.SlideTo(hiddenPlace, Speed);
    }

    /// <summary>A second tap on the leaving button must not buy again.</summary>
    void ListenerYes()
    {
        if (autoDeactivateTimer == null)
            return;
        Deactivate();
        OnButtonYesClickEvent?.Invoke();
    }

    protected override void OnPhysicsStep()
    {
        // Deactivate clears the timer, so the time runs out once per showing.
        if (autoDeactivateTimer?.IfReady() == true)
            Deactivate();
    }
}
