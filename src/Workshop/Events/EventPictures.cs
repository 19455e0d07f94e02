using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What all events share.</summary>
public static class EventPictures
{
    static readonly Shape screen = Box(400, 600);

    /// <summary>For the whole screen: morning haze, thin where the pet stands.</summary>
    public static readonly Sprite Veil = Drawing.Sprite("EventVeil", 108, 192, d => d
        .Fill(screen, Colour.Hex("FFF8EC").WithAlpha(0.1f))
        .Fill(screen - Oval(25, 34).At(0, -14), Colour.Hex("F4FAFF").WithAlpha(0.58f), 26), fineness: 1);
}
