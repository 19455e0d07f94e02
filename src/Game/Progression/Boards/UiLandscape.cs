using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

/// <summary>The window of a board: cards hang in its sky, and levels lie on a meadow that is scrolled with them.</summary>
public sealed class UiLandscape : UiRect
{
    /// <summary>Enough for sixteen levels, and for a pull beyond either end.</summary>
    const int MeadowPieces = 6;
    const float HandRoom = 44;

    /// <summary>Fills a board below its line of steps.</summary>
    public UiLandscape(params UiRect[] lists) : base("Landscape", 0, -90, -84, -264)
    {
        Anchor(0, 0, 1, 1);
        var view = new UiRect("View")
        {
            new UiClip(),
            new UiImage(HubPictures.Sky),
            new UiSign(HubPictures.Cloud, 90, -70, 210).Anchor(0, 1),
            new UiSign(HubPictures.Cloud, -70, -130, 170).Anchor(1, 1),
        }.Stretch();
        foreach (var list in lists)
            view.Add(list);
        Add(view);
        Add(new UiRect("Frame") { new UiImage(HubPictures.WindowFrame) }.Stretch());
    }

    /// <summary>The upper third: a row that stands in the middle while it is short.</summary>
    public static UiRect Slots(UiScroll scroll, UiRect content, [CallerArgumentExpression(nameof(scroll))] string name = "")
    {
        content.Add(new UiRow());
        content.AnchoredPosition = new(0, -15);
        return List(scroll, content, name).Anchor(0, 0.66f, 1, 1);
    }

    public static UiRect Levels(UiScroll scroll, UiRect content, [CallerArgumentExpression(nameof(scroll))] string name = "")
    {
        for (var i = 0; i < MeadowPieces; i++)
            content.Add(new UiSign(HubPictures.Meadow, HubPictures.MeadowWidth * i, 0, HubPictures.Meadow.Size.X).Anchor(0, 0.5f));
        content.Add(new UiSign(HubPictures.PathRising, 110, 0, 260).Anchor(0, 0.5f));
        content.Add(new UiSign(HubPictures.Kennel, 74, -70, 128).Anchor(0, 0.5f));
        var list = List(scroll, content.Anchor(0, 0.5f).PivotAt(0, 0.5f), name).Anchor(0, 0.03f, 1, 0.66f);
        // room for a hand that points at the first level from the left
        list.AnchoredPosition = new(HandRoom / 2, 0);
        list.SizeDelta = new(-HandRoom, 0);
        return list;
    }

    /// <summary>A child of the board: it lies in the lower edge of the window's frame.</summary>
    public static UiRect ScrollBar(UiScrollBar bar, UiScroll scroll)
    {
        bar.Scroll = scroll;
        bar.Handle = new UiRect("Handle", 0, 0, 0, 0) { new UiImage(Plates.BarFill(Palette.Plate)) };
        return new UiRect("ScrollBar", 0, 42, -240, 18)
        {
            bar,
            new UiRect("Groove") { new UiImage(Plates.BarFill(Palette.Plate), takesTaps: true) { Colour = Palette.Outline } }.Stretch(-4),
            bar.Handle,
        }.Anchor(0, 0, 1, 0);
    }

    /// <summary>Only the window cuts it off, so that a hand may reach from one list over the other.</summary>
    static UiRect List(UiScroll scroll, UiRect content, string name)
    {
        scroll.Content = content;
        scroll.Horizontal = true;
        scroll.Vertical = false;
        return new(scroll, 0, 0, 0, 0, name) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear }, content };
    }
}
