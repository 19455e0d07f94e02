/*
 * Builds the attack panel's tree and shows or hides its parts. Most buttons and both notes sit in
 * a holder made by Shown, whose Animator scales the child Body in and out by the value IsShown.
 * ShowButton, ShowRest and ShowDefeatNote set that value, while ShowReady changes just the look of
 * the start button. Register hands Build to LinkPanel when the assembly loads, and CreateHands
 * adds the tutorial hands later, on first need.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

partial class PanelToyAttack
{
    const float AttackHandScale = 1.3f;
    const float StartHandScale = 1.2f;

    static readonly Colour notReady = Colour.Hex("A6A6A6").WithAlpha(0.5f);

    /// <summary>Meanwhile the picture goes back from the ring: the button would lie on the pet's face.</summary>
    const float AttackDelay = 0.5f;

    static readonly Machine comeAndGo = ComeAndGo("ToyButton", 0);
    static readonly Machine attackComesAndGoes = ComeAndGo("AttackButton", AttackDelay);

    /// <summary>
    /// The tracks find their target by the name Body, which Shown has to give to the child. Showing
    /// takes the delay plus 0.35 seconds, so 0.85 for the attack button, which stays at scale zero
    /// for the first 0.5. While hiding, Hold keeps the body active for the whole 0.18 seconds;
    /// without it the body could vanish before it has shrunk.
    /// </summary>
    static Machine ComeAndGo(string name, float delay) => Machine.ShowAndHide(name,
        new("Show", delay + 0.35f,
            new("Body", Channel.Active, new Key(0, Vector3.One)),
            new("Body", Channel.Scale, new(delay, default, Ease.Back), new(delay + 0.35f, Vector3.One))),
        new("Hide", 0.18f,
            new("Body", Channel.Active, new(0, Vector3.One, Ease.Hold), new(0.18f, default)),
            new("Body", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.18f, default))),
        showOn: "IsShown", hideOn: "!IsShown", values: ["IsShown"]);

    [Set] UiRect blocker;
    [Set] UiRect slots;
    [Set] ControllerContainerElements panelTeamFriends;
    [Set] ControllerContainerElements panelTeamEnemies;
    [Set] ButtonControllerScalable buttonAttack;
    [Set] ButtonControllerScalable buttonLeftRoom;
    [Set] ButtonControllerScalable buttonRightRoom;
    [Set] ButtonControllerScalable buttonStart;
    [Set] UiImage buttonStartPlate;
    [Set] UiImage buttonStartIcon;
    [Set] ButtonControllerScalable buttonClose;
    [Set] ModifierScaleChangeTime counters;
    [Set] ButtonItem buttonCoins;
    [Set] ButtonItem buttonGems;
    [Set] UiRect rays;
    [Set] UiRect restNote;
    [Set] UiRect defeatNote;
    [Set] UiRect restClock;
    [Set] UiText restTime;

    /// <summary>
    /// The runtime calls this by itself before other code of the assembly is used, so no caller is
    /// needed. It passes on the method; no panel is built yet.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelToyAttack Build()
    {
        var panel = new PanelToyAttack();
        // IsGuest is read while the tree is built, here and below, so the sign on the enemies'
        // column and the heights of the attack button and the rest note are settled for this
        // panel's life.
        const float width = ControllerToySelect.ColumnWidth;
        var opponent = IsGuest ? Signs.Friends : ToySigns.Monster;
        _ = new UiRect("PanelToyAttack")
        {
            panel,
            (panel.blocker = new UiRect("blocker", 0, 0, 4000, 4000) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } }),
            (panel.slots = new UiRect("slots", 0, 0, 0, 0)),
            ControllerContainerElements.Column(
                panel.panelTeamEnemies = new(), -372, 716, width, 1320, Palette.Violet, opponent, true),
            ControllerContainerElements.Column(
                panel.panelTeamFriends = new(), 372, 716, width, 1320, Palette.Blue, ToySigns.Teddy, true),
            new UiRect(panel.counters = new(), -250, 884, 0, 0)
            {
                ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -135, 0),
                ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 125, 0, 230),
            },
            // a host stands in the middle of his room, and his hat is to be seen
            Shown(attackComesAndGoes, 0, IsGuest ? 330 : -50,
                panel.rays = new UiRect("Rays", 0, 0, 520, 520)
                {
                    new UiImage(Signs.Rays) { Colour = Palette.Sun },
                    new Animator(PanelMotions.Spin),
                },
                new UiButton(panel.buttonAttack = new(), 0, 0, 240, Palette.Alarm, ToySigns.Swords),
                panel.restClock = new UiRect("restClock", 0, -134, 210, 84)
                {
                    new UiImage(Plates.Counter(Palette.Plate)),
                    new UiSign(Signs.Dream, -62, 0, 46),
                    new UiRect(panel.restTime = UiLabel.Ink("", 50), 26, 0, 120, 70),
                }),
            (panel.defeatNote = Shown(0, -672, DefeatNote())),
            (panel.restNote = Shown(0, IsGuest ? 610 : 250, RestNote())),
            Shown(-450, 60, new UiButton(panel.buttonLeftRoom = new() { CountsEachClick = true }, 0, 0, 132, Palette.Blue, Signs.ArrowLeft)),
            Shown(450, 60, new UiButton(panel.buttonRightRoom = new() { CountsEachClick = true }, 0, 0, 132, Palette.Blue, Signs.ArrowRight)),
            Shown(0, -826, new UiRect(panel.buttonStart = new(), 0, 0, 220, 220)
            {
                (panel.buttonStartPlate = new(Plates.Round(Palette.Stone), takesTaps: true)),
                new UiRect(panel.buttonStartIcon = new(ToySigns.Swords), 0, 5, 150, 150),
            }),
            Shown(456, 882, new UiButton(panel.buttonClose = new(), 0, 0, 124, Palette.Pink, Signs.Close)),
        }.Stretch();
        return panel;
    }

    /// <summary>Holds a button that <see cref="ShowButton"/> lets come and go.</summary>
    static UiRect Shown(float x, float y, params UiRect[] parts) => Shown(comeAndGo, x, y, parts);

    static UiRect Shown(Machine machine, float x, float y, params UiRect[] parts)
    {
        // The Animator sits on the outer holder and not on the body, because the machine turns the
        // body off and has to be able to turn it on again.
        var body = new UiRect("Body", 0, 0, 0, 0);
        foreach (var part in parts)
            body.Add(part);
        return new("Shown", x, y, 0, 0) { new Animator(machine), body };
    }

    /// <summary>It fits between the two columns of the line-up.</summary>
    static UiRect RestNote() => new("restNote", 0, 0, 440, 250)
    {
        new UiImage(Plates.Plate(Palette.Plate)),
        new UiRect("Title", 0, 62, 390, 70) { UiLabel.Ink("The toys are resting", 44), new LocalizationUiText() },
        new UiRect("Advice", 0, -36, 380, 120)
        {
            new UiText("Play something else, or pay coins to wake them", 36, Colour.Hex("8A6440")) { OutlineWidth = 0, Wraps = true },
            new LocalizationUiText(),
        },
    };

    /// <summary>It wears the sign of the cards' buttons that lead to a toy's things.</summary>
    static UiRect DefeatNote() => new("defeatNote", 0, 0, 1000, 96)
    {
        new UiImage(Plates.Counter(Palette.Plate)),
        new UiRect("Badge", -446, 0, 84, 84) { new UiImage(Plates.Round(Palette.Coin)), new UiSign(Signs.Hanger, 0, 2, 56) },
        new UiRect("Advice", 40, 2, 860, 70) { UiLabel.Ink("Give your toys weapons and things to wear", 42), new LocalizationUiText() },
    };

    /// <summary>
    /// The word or joins the two states into one pattern, so the room has to match in both cases.
    /// The field holds the outer holder from Shown, which is why its own Animator is the right one.
    /// </summary>
    void ShowDefeatNote() => defeatNote.Object.GetOrAdd<Animator>()
        .Set("IsShown", lostRoom == tRoom && state is State.AttackButtonShow or State.SelectToys);

    /// <param name="seconds">Until the first toy wakes; 0 while one is awake.</param>
    void ShowRest(int seconds)
    {
        // The note follows the seconds in each state, but the rays and the clock change just while
        // the attack button is up. Call this again on entering that state, or they keep what they
        // showed last.
        restNote.Object.GetOrAdd<Animator>().Set("IsShown", seconds > 0);
        if (state != State.AttackButtonShow)
            return;
        // Rays and clock share the holder of the attack button and take turns: at 0 seconds the
        // rays are on, above that the clock is.
        rays.Object.Active = seconds == 0;
        restClock.Object.Active = seconds > 0;
        restTime.Text = seconds.ToClock();
    }

    static void ShowButton(ButtonController button, bool isShown)
    {
        // The Animator is looked for above the button, in the holder that Shown made. A button
        // without one still has its taps switched.
        button.Object.GetAbove<Animator>()?.Set("IsShown", isShown);
        // Taps stop at once, so a button that is still shrinking can't be pressed.
        button.Object.GetOrAdd<UiImage>().TakesTaps = isShown;
    }

    /// <summary>
    /// Changes colours alone. The plate goes on taking taps, so whoever handles the start button
    /// has to check for itself whether the line-up is ready.
    /// </summary>
    void ShowReady(bool isReady)
    {
        buttonStartIcon.Colour = isReady ? Colour.White : notReady;
        buttonStartPlate.Sprite = Plates.Round(isReady ? Palette.Go : Palette.Stone);
    }

    /// <summary>The two line-ups face each other across the start button.</summary>
    static Vector2 SlotPosition(TToyTeam team, SettingsToys.FightSlot place) =>
        new((team == TToyTeam.Friends ? 1 : -1) * (210 + 112 * place.positionX), -838 + 112 * place.positionZ);

    void CreateHands()
    {
        // Both hands are made together, so the first one tells for both, and calling this again
        // does nothing.
        if (handTutorialButtonAttack != null)
            return;
        var hands = GetSelector().GetManager<ManagerHandHelper>();
        handTutorialButtonAttack = hands.GetControllerHandHelperUi(new(24, -161, 0), Node, 0, AttackHandScale);
        handTutorialButtonAttack.Aim(new(30, 40), lean: 40, size: 0.8f);
        // Made hidden, like the other hand below; they appear when the tutorial activates them.
        handTutorialButtonAttack.Deactivate();
        handTutorialButtonStart = hands.GetControllerHandHelperUi(new(19, -942, 0), Node, 0, StartHandScale);
        handTutorialButtonStart.Aim(new(10, 150), lean: 160, size: 0.8f);
        handTutorialButtonStart.Deactivate();
    }
}
