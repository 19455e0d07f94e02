/*
 * Builds the race board's node tree: a track with three running dogs, the container for the race
 * cards, and the wide button that shows the chosen flag. Register hands Build to LinkPanel when
 * the module loads. The other half of the class fills in cards, flag and the player's own dog, and
 * calls ArrangeCaption whenever the country's name changes.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Race;

partial class PanelInfoOnline
{
    /// <summary>There are few races and no levels, so their cards are larger than those of other boards.</summary>
    const float SlotScale = 1.55f;

    /// <summary>
    /// Up 10 units in 0.18 seconds and down again by 0.36, ending where it began so that the loop
    /// shows no jump.
    /// </summary>
    static readonly Machine hop = Machine.Loop("Hop",
        new("Hop", 0.36f, new Track("", Channel.Place, new(0, default, Ease.Out), new(0.18f, new(0, 10, 0), Ease.In), new(0.36f, default)))
        {
            Loops = true,
        });

    [Set] UiRect caption;
    [Set] UiImage ownDog;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows, for the home.</summary>
    public static Preload Pictures() => new() { Build(), ControllerInfoOnlineSlot.Build(), RepositoryManagerInfoOnline.Icons, Flags.Unknown };

    static PanelInfoOnline Build()
    {
        var panel = new PanelInfoOnline();
        var slots = UiLandscape.Slots(panel.slotsContainerScrollRect = new(), panel.slotsContainer = new("slotsContainer"));
        // Enlarges whatever hangs in the container, so anything that should keep its usual size
        // there has to be scaled by 1 / SlotScale, as ActivateTutorial does for the hand.
        panel.slotsContainer.LocalScale = new(SlotScale);
        panel.slotsContainer.AnchoredPosition = new(0, -32);
        // Two of the runners have fixed pictures; the third is ownDog, which stays empty here and
        // gets the player's look in InitializeInherit. The rect named Ahead carries the pictures
        // of the panels for picking a flag and for connecting.
        Frame(panel, "Race", Palette.Violet,
            new UiLandscape(
                new UiRect("Track", 0, 196)
                {
                    new UiSign(HubPictures.Cloud, -300, -130, 300),
                    new UiSign(HubPictures.Cloud, 320, -150, 280),
                    new UiSign(RacePictures.Track, 0, -34, 760),
                    Runner(new(RacePictures.Runners[0]), 0.9f, -60, 118),
                    Runner(new(RacePictures.Runners[1]), 1.03f, 80, 102),
                    Runner(panel.ownDog = new(), 1.16f, 220, 86),
                }.Anchor(0.5f, 0),
                slots.Anchor(0, 0.52f, 1, 1)),
            new UiButton(panel.buttonSelectFlag = new ButtonWide(), 0, 126, 620, 132, Palette.Plate)
            {
                new UiRect(panel.flagIcon = new(), -216, 5, 128, 88),
                (panel.caption = new("Caption", 42, 0, 370, 40) { UiLabel.Ink("Your flag"), new LocalizationUiText() }),
                new UiRect(panel.countryName = UiLabel.Ink("", 48), 42, -12, 370, 56),
                new UiSign(Signs.ArrowRight, 260, 5, 56),
            }.Anchor(0.5f, 0),
            new UiRect("Ahead") { PanelFlagSelect.Pictures(), PanelOnlineConnecting.Pictures() });
        return panel;
    }

    /// <summary>
    /// The shadow lies beside the hopping rect, not within it, and so stays on the ground.
    /// Different speeds keep the dogs out of step: at 0.9 a hop takes 0.4 seconds, at 1.16 about
    /// 0.31.
    /// </summary>
    static UiRect Runner(UiImage dog, float speed, float x, float y) => new("Runner", x, y)
    {
        new UiRect("Shadow", 0, -76, 130, 34) { new UiImage(Signs.Glow) { Colour = Palette.Outline.WithAlpha(0.6f) } },
        new UiRect("Dog", 0, 0, 150, 165) { dog, new Animator(hop) { Speed = speed } },
    };

    /// <summary>Without a country's name below it, it stands in the middle.</summary>
    void ArrangeCaption()
    {
        // Reads the label's text, so countryName has to be set before the call.
        var isAlone = countryName.Text == "";
        caption.AnchoredPosition = caption.AnchoredPosition with { Y = isAlone ? 6 : 32 };
        caption.LocalScale = new(isAlone ? 1.2f : 0.7f);
    }

    /// <summary>Grows less than others when it is pressed, so that it stays on the board.</summary>
    sealed class ButtonWide : ButtonControllerScalable
    {
        /// <summary>
        /// At 1.07 the button's 620 units grow to about 663.
        /// </summary>
        public override float GetMaxScale() => 1.07f;
    }
}
