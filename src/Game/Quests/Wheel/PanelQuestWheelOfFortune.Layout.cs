/*
 * Builds the wheel panel's node tree and animates what moves by itself: pointer, rope and lamps.
 * Build places stand, wheel, arrow and rope out of sight, from where the other half of the class
 * slides them in. That half also calls PositionateController for each sector, Tick for each peg
 * and Celebrate for the prize; the last two leave their mark in sinceTick and hasPaid, which
 * UpdateInherit reads every frame.
 */
namespace KAVRO.Quests;

partial class PanelQuestWheelOfFortune
{
    /// <summary>So far out that the ring, pulled down, passes beside the figures.</summary>
    const float RopeX = 462;
    const float EffectScale = 6;
    const int LampCount = 18;
    const float SpringBack = 1600;

    /// <summary>
    /// Offset from a resting place to the place out of sight. Build starts the parts there, and
    /// DestroyInherit sends them back to it.
    /// </summary>
    static readonly Vector2 away = new(0, -1659);
    static readonly Vector2 arrowPlace = new(3.3f, 442);
    static readonly Vector2 helpFrom = new(RopeX + 15, 635);
    static readonly Vector2 helpTo = new(RopeX + 15, 178);
    static readonly Colour effectTint = Colour.Hex("C0E0FF");

    /// <summary>
    /// Clockwise from the top in steps of 60 degrees, each sector turned to face outwards. The
    /// index is the one used for createdPrizes, so the order has to agree with what GetSectorIndex
    /// returns.
    /// </summary>
    static readonly (float X, float Y, float Turn)[] sectorPlaces =
        [(0, 369, 0), (315, 186, -60), (315, -177, -120), (0, -360, -180), (-315, -177, 120), (-315, 186, 60)];

    [Set] ControllerWheelOfFortune wheelOfFortune;
    [Set] ControllerRope rope;
    [Set] ControllerHandHelperUi handHelp;
    [Set] MoveToUi arrowMoveToUi;
    [Set] MoveToUi standMoveToUi;
    [Set] UiRect pointer;
    [Set] UiVeil dimmer;
    [Set] UiRect hanging;
    [Set] ButtonController elsewhere;
    readonly List<UiImage> lamps = [];
    /// <summary>
    /// Starts at 1 so that the pointer hangs still at first: 26 * exp(-9) is about 0.003 degrees.
    /// </summary>
    float sinceTick = 1;
    float lampPhase;
    float shownPull;
    bool hasPaid;

    public static PanelQuestWheelOfFortune Build()
    {
        var panel = new PanelQuestWheelOfFortune();
        _ = new UiRect("PanelQuestWheelOfFortune")
        {
            panel,
            (panel.dimmer = new(0.5f)),
            // only the rope leads out: a tap elsewhere, or the back key, points at it
            new UiRect(panel.elsewhere = new() { Closes = true, CountsEachClick = true }, 0, 0, 1080, 1920) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } },
            new UiRect(panel.standMoveToUi = new(), away.X, away.Y) { new UiSign(Fairground.Stand, 0, -640, 820) },
            new UiRect(panel.wheelOfFortune = new(), away.X, away.Y, 1070, 1070)
            {
                new UiImage(Fairground.Wheel),
                panel.Lamps(),
            },
            new UiRect(panel.arrowMoveToUi = new(), arrowPlace.X, arrowPlace.Y + away.Y)
            {
                new UiSign(Fairground.Hub, -arrowPlace.X, -arrowPlace.Y, 260),
                (panel.pointer = new UiSign(Fairground.Pointer, -arrowPlace.X, 128, 240)),
            },
            new UiRect(panel.rope = new(), RopeX, ControllerRope.AwayY)
            {
                (panel.hanging = new("Hanging")
                {
                    new UiSign(Fairground.Rope, 0, -170, 1100),
                    new UiSign(Fairground.Handle, 0, -770, 205),
                }),
                // the whole ring and the rope above it, and as much beside them as the wheel leaves free
                new UiRect("Grip", 0, -790, 320, 660) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } },
            },
            new UiHand(panel.handHelp = new(), angle: -30),
        }.Stretch();
        panel.handHelp.handTap.Sprite = Signs.HandHolds;
        return panel;
    }

    UiRect Lamps()
    {
        var ring = new UiRect("Lamps");
        for (var i = 0; i < LampCount; i++)
        {
            // SinCos gives the sine first, so x is the sine and y the cosine: lamp 0 sits at the
            // top and the rest follow clockwise, 20 degrees apart with 18 lamps.
            var (x, y) = MathF.SinCos(i * MathF.Tau / LampCount);
            var light = new UiImage(Fairground.LampOn);
            lamps.Add(light);
            ring.Add(new UiSign(Fairground.LampOff, x * Fairground.LampRadius, y * Fairground.LampRadius, 52)
            {
                new UiRect(light, 0, 0, 110, 110),
            });
        }
        return ring;
    }

    static void PositionateController(ControllerUiBase controller, int index)
    {
        var (x, y, turn) = sectorPlaces[index];
        controller.Rect.AnchoredPosition = new(x, y);
        controller.Node.LocalEuler = new(0, 0, turn);
    }

    void Tick()
    {
        // Restarts the pointer's swing, which UpdateInherit works out from this time.
        sinceTick = 0;
        ManagerMusic.Play(MusicType.wheel_tick);
    }

    void Celebrate(ControllerUiBase prize)
    {
        hasPaid = true;
        prize.GetModifier<ModifierScaleChangeJelly>()
            .ActivateAttractAttentionAnimation(2.5f, delayBetweenAnimations: 0, delay: 0, times: 4);
    }

    /// <summary>The pointer swings out after each peg; the lights run round, and blink together for the prize.</summary>
    protected override void UpdateInherit()
    {
        sinceTick += Clock.Delta;
        // A swing that dies away: 26 degrees at the peg, about -6 after 0.1 seconds, and next to
        // nothing after half a second.
        pointer.LocalEuler = new(0, 0, 26 * MathF.Exp(-9 * sinceTick) * MathF.Cos(22 * sinceTick));

        // the rope goes along with the hand that shows the pull, and springs back
        var pull = handHelp.IfActive() ? helpFrom.Y - handHelp.Rect.AnchoredPosition.Y : 0;
        // Follows the hand down at once but returns at SpringBack at most: from the full pull of
        // 635 - 178 = 457 the rope needs about 0.29 seconds.
        shownPull = MathF.Max(pull, shownPull - SpringBack * Clock.Delta);
        hanging.AnchoredPosition = new(0, -shownPull);

        lampPhase += Clock.Delta * (wheelOfFortune.IfSpinning() || hasPaid ? 2.5f : 0.8f);
        for (var i = 0; i < lamps.Count; i++)
        {
            // While the lights run, each third lamp shares a phase, and as 18 divides by 3 the
            // pattern closes around the ring. After the payout the offset is dropped and they
            // blink as one.
            var wave = MathF.Cos(MathF.Tau * (lampPhase - (hasPaid ? 0 : i / 3f)));
            // The clamp holds a lamp fully lit from a wave of about 0.27 upwards and dark from
            // -0.4 downwards, so it blinks rather than fades.
            lamps[i].Colour = Colour.White.WithAlpha(Math.Clamp(0.6f + 1.5f * wave, 0, 1));
        }
    }
}
