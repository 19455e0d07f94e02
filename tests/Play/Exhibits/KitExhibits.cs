/*
 * Lays out letters, signs, foods and plates as sample sheets, and then puts them to use in two
 * mock screens. Sets of equal pictures go through Grid, which works out the cells from the number
 * of columns. Alphabet and AllPlates instead move a height down the canvas, because their rows
 * differ in size. Nothing here runs the stage, and the buttons get fresh controllers only because
 * the widgets ask for one.
 */
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>What panels are made of, and two screens made of it.</summary>
static class KitExhibits
{
    [Exhibit("Letters")]
    static void Alphabet(Stage stage)
    {
        var y = 900f;
        // Takes half of the line's height off y before drawing and half after, so lines of
        // different sizes follow without overlap: the first, of size 130, is centred at 811.6 and
        // leaves y at 723.2.
        void Line(string text, float size, bool ink = false)
        {
            y -= size * 0.68f;
            var line = ink ? UiLabel.Ink(text, size, Align.Left) : new UiText(text, size) { Align = Align.Left };
            // Set on each line in place of the default, so that the rarer letters below are drawn
            // from the full face.
            line.Typeface = Letters.FullFace;
            stage.Canvas.Add(new UiRect("Line", 0, y, 1040, size * 1.3f)
            {
                line
            });
            y -= size * 0.68f;
        }
        Line("Play Играть 1250", 130);
        Line("ABCDEFGHIJKLMNOPQRSTUVWXYZ", 64);
        Line("abcdefghijklmnopqrstuvwxyz", 64);
        Line("АБВГДЕЁЖЗИЙКЛМНОПР", 64);
        Line("СТУФХЦЧШЩЪЫЬЭЮЯ", 64);
        Line("абвгдеёжзийклмнопрсту", 64);
        Line("фхцчшщъыьэюя 0123456789", 64);
        Line("ÁÀÂČÄÃĂÅĀĖŐÇĄİŁĐÆŒØÞĽЄҐЇЎ¿¡", 56);
        Line("áàâčäãăåāėőçąıłđæœøþľßєґїўðďťìíîïįģ", 56);
        Line(".,:;…!?'\"„“ -–—+×÷= /()[]<> «»%&№#@*", 56);
        // The same sentences at three sizes show how small the inked letters can get and still be
        // read.
        foreach (var size in new[] { 56f, 40, 28 })
        {
            Line("Barkwell is hungry: feed him an apple!", size, ink: true);
            Line("Zażółć gęślą jaźń, Übergrößenträger, où, niño, İğde", size, ink: true);
            Line("Съешь ещё этих мягких французских булок.", size, ink: true);
        }
    }

    /// <summary>
    /// Fills rows from the top left, centred across the canvas. With five columns a cell is 212, so
    /// sprite 7, in column 2 of row 1, stands at 0, 562. The size does not change the cell, so keep
    /// it under 1060 divided by the columns or neighbours overlap.
    /// </summary>
    static void Grid(Stage stage, IEnumerable<Sprite> sprites, int columns, float size)
    {
        var i = 0;
        foreach (var sprite in sprites)
        {
            var cell = 1060f / columns;
            stage.Canvas.Add(new UiSign(sprite, (i % columns - (columns - 1) / 2f) * cell, 880 - (i / columns + 0.5f) * cell, size) { Pivot = new(0.5f) });
            i++;
        }
    }

    /// <summary>
    /// Reads the public fields of Signs by reflection, so a new sign appears by itself. Single
    /// sprites and arrays are both taken and other values are passed over; reading with null works
    /// only while those fields are static.
    /// </summary>
    [Exhibit("Signs")]
    static void AllSigns(Stage stage) => Grid(stage, typeof(Signs).GetFields().Select(f => f.GetValue(null))
        .SelectMany(v => v is Sprite one ? [one] : v as Sprite[] ?? []), 7, 128);

    [Exhibit("Foods")]
    static void AllFoods(Stage stage) => Grid(stage, Foods.All, 5, 190);

    /// <summary>What food stands on, lies in and is sold with.</summary>
    [Exhibit("Tableware")]
    static void AllTableware(Stage stage)
    {
        // The order of adding is the order of drawing: back of the basket, food, then its front,
        // so the food lies inside. The cake follows its dish for the same reason.
        stage.Canvas.Add(new UiSign(Tableware.BasketBack, 0, 300, 660));
        stage.Canvas.Add(new UiSign(Foods.Of("Apple"), -90, 340, 260));
        stage.Canvas.Add(new UiSign(Foods.Of("Milk"), 90, 360, 260));
        stage.Canvas.Add(new UiSign(Tableware.Basket, 0, 200, 660));
        stage.Canvas.Add(new UiRect("Pane", 0, -100, 900, 60) { new UiImage(Tableware.Pane) });
        stage.Canvas.Add(new UiSign(Tableware.PriceTag, -300, -190, 220));
        stage.Canvas.Add(new UiSign(Tableware.Dish, 100, -500, 500));
        stage.Canvas.Add(new UiSign(Foods.Of("Cake"), 100, -360, 400));
    }

    /// <summary>
    /// The size of 148 just fits the cell of about 151 that seven columns give.
    /// </summary>
    [Exhibit("Wishes")]
    static void AllWishes(Stage stage) => Grid(stage, Wishes.Names.Select(Wishes.Card), 7, 148);

    [Exhibit("Plates")]
    static void AllPlates(Stage stage)
    {
        (Colour, Colour)[] tones = [Palette.Plate, Palette.Coin, Palette.Gem, Palette.Go, Palette.Orange, Palette.Pink, Palette.Blue, Palette.Violet];
        (Func<(Colour, Colour), Sprite> Make, float Width, float Height)[] kinds =
        [
            (Plates.Button, 110, 90), (Plates.Round, 110, 110), (Plates.Plate, 110, 110), (Plates.Card, 110, 130), (Plates.Counter, 112, 60),
            (Plates.Badge, 56, 56), (Plates.Slot, 110, 90), (Plates.BarFill, 110, 30), (Plates.Tab, 110, 70), (Plates.Board, 116, 140),
        ];
        var y = 900f;
        foreach (var (make, width, height) in kinds)
        {
            // Half the height is taken before the row and half after, with 16 each time, which
            // leaves 32 between rows of any height.
            y -= height / 2 + 16;
            // Subtracting 3.5 centres the eight tones, from -462 to 462; another number of tones
            // needs another middle.
            for (var i = 0; i < tones.Length; i++)
                stage.Canvas.Add(new UiRect("Plate", (i - 3.5f) * 132, y, width, height) { new UiImage(make(tones[i])) });
            y -= height / 2 + 16;
        }
        // The four ribbons take tones 3 to 6, Go to Blue, and hang under the last row because y is
        // already past it.
        for (var i = 0; i < 4; i++)
            stage.Canvas.Add(new UiRect("Ribbon", (i - 1.5f) * 262, y - 64, 240, 96) { new UiImage(Plates.Ribbon(tones[i + 3])) });
    }

    [Exhibit("ColumnsAndTabs")]
    static void Columns(Stage stage)
    {
        var cards = new UiRect("Cards", 0, 0, 240, 0) { new UiRow { Vertical = true, Gap = 20, Padding = new(0, 10, 0, 20) } };
        // Eight cards of 220 with gaps of 20 are taller than the column of 1000, so the column has
        // to scroll.
        foreach (var food in Foods.All.Take(8))
            cards.Add(new UiCard(new ButtonControllerScalable(), 0, 0, 220, 220, Palette.Violet) { new UiSign(food, 0, 0, 160) });
        stage.Canvas.Add(new UiColumn("Column", -370, 800, 250, 1000, Palette.Plate, cards));

        (string Name, (Colour, Colour) Tone)[] tabs = [("Hats", Palette.Plate), ("Suits", Palette.Orange), ("Eyes", Palette.Orange)];
        for (var i = 0; i < tabs.Length; i++)
            stage.Canvas.Add(new UiRect("Tab", -60 + i * 190, 172, 180, 90)
            {
                new UiImage(Plates.Tab(tabs[i].Tone)),
                new UiLabel(i == 0 ? UiLabel.Ink(tabs[i].Name, 48) : new UiText(tabs[i].Name, 48)),
            });
        stage.Canvas.Add(new UiRect("Ground", 155, -120, 640, 500) { new UiImage(Plates.Plate(Palette.Plate)) });
        // Rows stand at 40, -110 and -260. The last is the locked one, so its button takes the
        // plain tone and a clock in place of the tick.
        for (var i = 0; i < 3; i++)
            stage.Canvas.Add(new UiRect("Row", 155, 40 - i * 150, 580, 130)
            {
                new UiImage(Plates.Slot((Colour.Hex("F2D9B0"), Colour.Hex("F8E6C6")))),
                new UiSign(new[] { Signs.Star, Signs.Gift, Signs.Lock }[i], -220, 0, 96),
                new UiRect("Text", 20, 0, 320, 110) { UiLabel.Ink(new[] { "A star for you", "Three gifts", "Opens at level 7" }[i], 46, Align.Left) },
                new UiButton(new ButtonControllerScalable(), 215, 0, 120, 84, i == 2 ? Palette.Plate : Palette.Go) { new UiSign(i == 2 ? Signs.Clock : Signs.Ok, 0, 4, 60) },
            });
        stage.Canvas.Add(new UiSign(Wishes.Cloud, 0, -620, 420));
        stage.Canvas.Add(new UiSign(Signs.Hand, 250, -150, 190) { LocalEuler = new(0, 0, 30) });
    }

    [Exhibit("ShopBoard")]
    static void ShopBoard(Stage stage)
    {
        // Three cells with gaps and padding take 776 of the list's 820. Ten foods make four rows,
        // 1234 high against 990, so the last row shows the list cut off.
        var shelf = new UiRect("Shelf") { new UiGrid { Columns = 3, Cell = new(240, 290), Gap = new(18), Padding = new(10) } };
        foreach (var name in new[] { "Cake", "Icecream", "Donuts", "Pizza", "Watermelon", "Milk", "Corn", "Hotdog", "Banana", "Tomato" })
            shelf.Add(new UiCard(new ButtonControllerScalable(), 0, 0, 240, 290, Palette.Blue)
            {
                new UiSign(Foods.Of(name), 0, 22, 190),
                new UiButton(new ButtonControllerScalable(), 0, 18, 170, 74, Palette.Go)
                {
                    new UiSign(Signs.Coin, -42, 3, 50),
                    new UiRect("Price", 26, 4, 90, 60) { new UiText("15", 46) },
                }.Anchor(0.5f, 0),
            });
        // Added before the board, so that it darkens what is behind and not the board itself.
        stage.Canvas.Add(new UiDimmer());
        stage.Canvas.Add(new UiBoard("Shop", 0, 0, 940, 1400, "Холодильник", Palette.Orange, new ButtonControllerScalable())
        {
            new UiCounter(new ButtonControllerScalable(), Signs.Coin, UiLabel.Ink("1250", 58), -260, 560),
            new UiCounter(new ButtonControllerScalable(), Signs.Gem, UiLabel.Ink("20", 58), 0, 560, 210),
            new UiList(new UiScroll(), shelf, 0, -10, 820, 990),
            new UiButton(new ButtonControllerScalable(), -190, -595, 340, 120, Palette.Violet) { new UiSign(Signs.Advert, -110, 4, 84), new UiRect("Text", 40, 4, 200, 90) { new UiText("+25", 58) } },
            new UiButton(new ButtonControllerScalable(), 190, -595, 340, 120, Palette.Go) { new UiLabel("Купить", 58) },
        });
    }
}
