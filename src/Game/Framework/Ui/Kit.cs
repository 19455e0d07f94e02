using System.Runtime.CompilerServices;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Framework;

// The pieces that all screens are put together from. Each is a node that takes its children in braces, so that a
// screen reads from top to bottom as it looks; what the game keeps in a field is made where it stands:
//
//     new UiBoard("Shop", 0, 0, 900, 1200, "Shop", Palette.Orange, buttonClose = new())
//     {
//         new UiCounter(buttonCoins = new(), Signs.Coin, textCoins = UiLabel.Ink("0"), -200, 480),
//         new UiButton(buttonBuy = new(), 0, -480, 360, 120, Palette.Go) { new UiLabel("Buy") },
//     }

/// <summary>
/// A picture that keeps its proportions; <paramref name="size"/> is its longer side. One that hangs over the edge of its
/// button must take taps itself.
/// </summary>
public sealed class UiSign : UiRect
{
    public UiSign(Sprite sign, float x, float y, float size, bool takesTaps = false) : base(sign.Name, x, y)
    {
        SizeDelta = sign.Size * (size / Math.Max(sign.Size.X, sign.Size.Y));
        Pivot = sign.Pivot;
        Add(new UiImage(sign, takesTaps));
    }
}

/// <summary>A text that fills what it stands on. On coloured ground it is white with a brown line.</summary>
public sealed class UiLabel : UiRect
{
    /// <summary>The text is looked up in the game's language.</summary>
    public UiLabel(string text, float size = 48, float margin = 20) : this(new UiText(text, size), margin) => Add(new LocalizationUiText());

    public UiLabel(UiText text, float margin = 20, [CallerArgumentExpression(nameof(text))] string name = "") : base(text, name: name)
    {
        Stretch(margin);
        // the middle of a button's face lies a little above that of the button
        AnchoredPosition = new(0, 3);
    }

    /// <summary>Brown letters without a line, for cream ground.</summary>
    public static UiText Ink(string text, float size = 40, Align align = Align.Centre) =>
        new(text, size, Palette.Outline) { OutlineWidth = 0, Align = align };
}

/// <summary>A thick button that grows while it is pressed.</summary>
public sealed class UiButton : UiRect
{
    public UiButton(ButtonController button, float x, float y, float width, float height, Tone colours,
        [CallerArgumentExpression(nameof(button))] string name = "") : this(button, x, y, width, height, Plates.Button(colours), name) { }

    /// <summary>A round one with a sign. One with a cross is a way out.</summary>
    public UiButton(ButtonController button, float x, float y, float size, Tone colours, Sprite sign,
        [CallerArgumentExpression(nameof(button))] string name = "") : this(button, x, y, size, size, Plates.Round(colours), name)
    {
        button.Closes = sign == Signs.Close;
        Add(new UiSign(sign, 0, size * 0.02f, size * 0.66f));
    }

    /// <summary>The cross of a whole screen, in its parent's upper right corner.</summary>
    public static UiRect Close(ButtonController button, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, -84, -78, 124, Palette.Pink, Signs.Close, name).Anchor(1, 1);

    UiButton(ButtonController button, float x, float y, float width, float height, Sprite plate, string name)
        : base(button, x, y, width, height, name) => Add(new UiImage(plate, takesTaps: true));
}

/// <summary>A pill that shows how much there is of something; its sign stands on the left end.</summary>
public sealed class UiCounter : UiRect
{
    public UiCounter(ButtonController button, Sprite sign, UiText amount, float x, float y, float width = 250, float height = 84,
        [CallerArgumentExpression(nameof(button))] string name = "", [CallerArgumentExpression(nameof(amount))] string amountName = "")
        : base(button, x, y, width, height, name)
    {
        Add(new UiImage(Plates.Counter(Palette.Plate), takesTaps: true));
        Add(Icon = new UiSign(sign, height * 0.55f, -1, height * 0.76f));
        Icon.Anchor(0, 0.5f);
        Add(new UiRect(amount, height * 0.42f, 0, -height * 1.3f, 0, amountName).Anchor(0, 0, 1, 1));
    }

    /// <summary>Where gains fly to.</summary>
    public UiRect Icon { get; }
}

/// <summary>How every price looks that can't be paid: its plate is grey, and its figures are red.</summary>
public sealed class PriceLook(UiImage plate, UiText amount, Sprite tooDear) : Component
{
    readonly Sprite? payable = plate.Sprite;
    readonly Colour ink = amount.Colour;
    bool canPay = true;

    /// <summary>Asked all the time, so that the look follows the purse.</summary>
    public Func<bool>? CanPay { get; set; }

    protected override void OnFrame()
    {
        if (canPay == (CanPay?.Invoke() ?? true))
            return;
        canPay = !canPay;
        plate.Sprite = canPay ? payable : tooDear;
        // figures without a line need the darker red
        amount.Colour = canPay ? ink : amount.OutlineWidth > 0 ? Palette.Alarm.Top : Palette.Alarm.Bottom;
    }
}

/// <summary>What something costs, as the face of a button.</summary>
public sealed class UiPrice : UiRect
{
    readonly PriceLook look;

    public UiPrice(Sprite sign, UiText amount, float x, float y, float width, float height,
        [CallerArgumentExpression(nameof(amount))] string amountName = "") : base("Price", x, y, width, height)
    {
        amount.Size = height * 0.56f;
        var plate = new UiImage(Plates.Button(Palette.Go), takesTaps: true);
        Add(plate);
        Add(new UiSign(sign, -width * 0.23f, 3, height * 0.62f));
        Add(new UiRect(amount, width * 0.16f, 4, width * 0.48f, height, amountName));
        Add(look = new(plate, amount, Plates.Button(Palette.Stone)));
    }

    public Func<bool> CanPay { set => look.CanPay = value; }
}

/// <summary>A bar that fills from the left.</summary>
public sealed class UiBar : UiRect
{
    public UiBar(UiImage fill, float x, float y, float width, float height, Tone colours,
        [CallerArgumentExpression(nameof(fill))] string name = "") : base("Bar", x, y, width, height)
    {
        (fill.Sprite, fill.FillKind) = (Plates.BarFill(colours), FillKind.Right);
        Add(new UiImage(Plates.BarBack));
        Add(new UiRect(fill, name: name).Stretch(5));
    }
}

/// <summary>A small mark with a number, for the corner of something. On a button it takes taps, like <see cref="UiSign"/>.</summary>
public sealed class UiBadge : UiRect
{
    public UiBadge(UiText text, float x, float y, Tone colours, float height = 56, bool takesTaps = false,
        [CallerArgumentExpression(nameof(text))] string name = "")
        : base("Badge", x, y, height * 1.15f, height)
    {
        text.Size = height * 0.68f;
        Add(new UiImage(Plates.Badge(colours), takesTaps));
        Add(new UiRect(text, name: name).Stretch(6));
    }
}

/// <summary>A picture card: a button with an ivory frame around a coloured ground.</summary>
public sealed class UiCard : UiRect
{
    public UiCard(ButtonController button, float x, float y, float width, float height, Tone colours,
        [CallerArgumentExpression(nameof(button))] string name = "") : base(button, x, y, width, height, name) =>
        Add(new UiImage(Plates.Card(colours), takesTaps: true));
}

/// <summary>A large panel with its name on a ribbon and a button to close it.</summary>
public sealed class UiBoard : UiRect
{
    public UiBoard(string name, float x, float y, float width, float height, string title, Tone colours, ButtonController? buttonClose = null)
        : base(name, x, y, width, height)
    {
        Add(new UiImage(Plates.Board(colours), takesTaps: true));
        if (title != "")
            Add(new UiRect("Title", 0, 8, Math.Min(width - 100, 260 + title.Localize().Length * 30), 110)
            {
                new UiImage(Plates.Ribbon(colours)),
                new UiRect("Text", 0, 8, -200, 0) { new UiText(title, 60), new LocalizationUiText() }.Anchor(0, 0, 1, 1),
            }.Anchor(0.5f, 1));
        if (buttonClose != null)
            Add(new UiButton(buttonClose, -24, -24, 110, Palette.Pink, Signs.Close, nameof(buttonClose)).Anchor(1, 1));
    }
}

/// <summary>Darkens the screen behind a board, and keeps it from being tapped.</summary>
public sealed class UiDimmer : UiRect
{
    public UiDimmer() : base("Dimmer", 0, 0, 4000, 4000) => Add(new UiImage(null, takesTaps: true) { Colour = Plates.Dimmer });
}

/// <summary>A window on a content that is scrolled; give the content a <see cref="UiRow"/> or a <see cref="UiGrid"/> to place its children.</summary>
public sealed class UiList : UiRect
{
    public UiList(UiScroll scroll, UiRect content, float x, float y, float width, float height, bool vertical = true,
        [CallerArgumentExpression(nameof(scroll))] string name = "") : base(scroll, x, y, width, height, name)
    {
        scroll.Content = content;
        scroll.Vertical = vertical;
        scroll.Horizontal = !vertical;
        Add(new UiClip());
        Add(new UiImage(null, takesTaps: true) { Colour = Colour.Clear });
        Add(vertical ? content.Anchor(0.5f, 1).PivotAt(0.5f, 1) : content.Anchor(0, 0.5f).PivotAt(0, 0.5f));
    }
}

/// <summary>
/// A column of buttons that opens downwards from its upper edge; whoever opens it changes the heights of
/// <see cref="Background"/> and <see cref="Window"/> and moves <see cref="BorderBottom"/>.
/// </summary>
public sealed class UiColumn : UiRect
{
    public UiColumn(string name, float x, float y, float width, float height, Tone colours, UiRect content) : base(name, x, y, width, height)
    {
        PivotAt(0.5f, 1);
        Add(Background = Hanging(new("Background", 0, 5, width + 30, height + 10) { new UiImage(Plates.Plate(colours), takesTaps: true) }));
        Add(Window = Hanging(new UiList(new(), content, 0, 0, width, height)));
        Add(BorderBottom = Hanging(new("BorderBottom", 0, -height + 4, width * 0.5f, 26) { new UiImage(Plates.Badge(colours)) }));
    }

    public UiRect Background { get; }
    public UiRect Window { get; }
    public UiRect BorderBottom { get; }

    static UiRect Hanging(UiRect part) => part.Anchor(0.5f, 1).PivotAt(0.5f, 1);
}
