/*
 * Builds the board's fixed scene: a street with two houses, two hosts and a chest, and above it an
 * empty scrolling container. Register hands Build to LinkPanel, and the cards are put into the
 * container later, when the board is shown.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

partial class PanelInfoGuests
{
    /// <summary>There is one kind of visit and no levels, so its card is larger than those of other boards.</summary>
    const float SlotScale = 2.15f;

    /// <summary>
    /// The runtime calls this when the module is loaded, so the panel is known before other code
    /// asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows, for the home.</summary>
    public static Preload Pictures() => new() { Build(), ControllerInfoGuestsSlot.Build(), Neighbourhood.Door };

    static PanelInfoGuests Build()
    {
        var panel = new PanelInfoGuests();
        // Fills both fields that the other half of the class relies on for adding cards and
        // scrolling to them.
        var slots = UiLandscape.Slots(panel.slotsContainerScrollRect = new(), panel.slotsContainer = new("slotsContainer"));
        panel.slotsContainer.LocalScale = new(SlotScale);
        panel.slotsContainer.AnchoredPosition = new(0, -88);
        Frame(panel, "Visiting", Palette.Go,
            new UiLandscape(
                new UiRect("Street", 0, 0)
                {
                    new UiSign(Neighbourhood.Street, 0, 160, 840),
                    new UiSign(Neighbourhood.Houses[1], -290, 176, 290),
                    new UiSign(Neighbourhood.Houses[3], 290, 176, 290),
                    Host(0, -140, 112),
                    Host(1, 140, 112),
                    new UiRect("Chest", 0, 30) { new UiSign(Chests.Open[0], 0, 0, 190) },
                }.Anchor(0.5f, 0),
                slots.Anchor(0, 0.36f, 1, 1)));
        return panel;
    }

    /// <summary>
    /// The index picks the picture from Neighbourhood.Hosts. The shadow comes first so that the dog
    /// is drawn over it.
    /// </summary>
    static UiRect Host(int index, float x, float y) => new("Host", x, y)
    {
        new UiRect("Shadow", 0, -80, 130, 34) { new UiImage(Signs.Glow) { Colour = Palette.Outline.WithAlpha(0.6f) } },
        new UiRect("Dog", 0, 0, 170, 187) { new UiImage(Neighbourhood.Hosts[index]) },
    };
}
