/*
 * Tries the building blocks of the interface together: a scrolled list with its bar, a clipped
 * grid, wrapped text and a turned button. Show builds them by hand and runs the stage twice, once
 * to lay them out and once after moving the list. Notice shows the message that interrupts a game.
 */
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class InterfaceExhibits
{
    /// <summary>A list that is scrolled a little, a grid that is clipped, and texts of every kind.</summary>
    [Exhibit("Interface")]
    static void Show(Stage stage)
    {
        Typeface.Default = Letters.Face;
        // Anchor and pivot are both at the top, so the list hangs from the window's upper edge and
        // a positive y scrolls it up.
        var rows = new UiRect("Rows") { new UiRow { Vertical = true, Gap = 14, Padding = new(20) } }.Anchor(0.5f, 1).PivotAt(0.5f, 1);
        string[] names = ["Tea cup", "Чашка чаю", "Honey", "Сон", "A very long name of a thing", "Ball", "Ёжик", "Last"];
        foreach (var name in names)
            rows.Add(new UiRect(name, 0, 0, 620, 130)
            {
                new UiImage(Plates.Button(Palette.Orange), takesTaps: true),
                new UiRect("Name", -60, 6, 400, 100) { new UiText(name, 64) { Align = Align.Left } },
                new UiRect("Price", 220, 6, 120, 100) { new UiText($"{name.Length * 15}", 64, Palette.Coin.Top) },
            });
        var handle = new UiRect("Handle").Stretch();
        handle.Add(new UiImage(Plates.BarFill(Palette.Go)));
        // Window and bar must hold the same scroll, so it is made before both.
        var scroll = new UiScroll { Content = rows };
        stage.Canvas.Add(new UiRect("Board", 0, 330, 860, 860)
        {
            new UiImage(Plates.Board(Palette.Blue), takesTaps: true),
            new UiRect("Window", -20, 0, 700, 760) { new UiClip(), scroll, rows },
            new UiRect("Bar", 365, 0, 24, 740) { new UiImage(Plates.BarBack), new UiScrollBar { Scroll = scroll, Handle = handle }, handle },
        });

        // Four cells of 110 with gaps of 8 take 464 by 228 for two rows, more than the window of
        // 440 by 190, so the clip has something to cut.
        var grid = new UiRect("Grid", 0, 0, 100, 100) { new UiGrid { Columns = 4, Cell = new(110, 110), Gap = new(8) } };
        Sprite[] signs = [Signs.Coin, Signs.Gem, Signs.Star, Signs.Heart, Signs.Paw, Signs.Lock, Signs.Check, Signs.StarUnlit];
        foreach (var sign in signs)
            grid.Add(new UiRect(sign.Name, 0, 0, 100, 100) { new UiImage(sign) });
        stage.Canvas.Add(new UiRect("Clipped", -280, -300, 440, 190) { new UiClip(), grid });
        stage.Canvas.Add(new UiRect("Words", 270, -300, 440, 260)
        {
            new UiImage(Plates.Plate(Palette.Plate)),
            new UiRect("Text", 0, 0, 380, 220)
            {
                new UiText("Words that are too many for one line are broken; too many lines grow smaller.", 60, Palette.Outline) { OutlineWidth = 0, Wraps = true },
            },
        });
        var turned = new UiRect("Turned", 0, -620, 500, 140) { new UiImage(Plates.Button(Palette.Go)), new UiRect("Text", 0, 6, 420, 100) { new UiText("Turned\nin two lines", 60) } };
        turned.LocalEuler = new(0, 0, 12);
        stage.Canvas.Add(turned);
        stage.Run(0.1f);
        // Moved only after a first run has laid out the rows. Eight rows with gaps and padding
        // come to 1178 against a window of 760, so 90 is well within the list; the second run lets
        // the bar follow.
        rows.AnchoredPosition = new(0, 90);
        stage.Run(0.1f);
    }

    /// <summary>The longest of the sentences that interrupt a game.</summary>
    [Exhibit("Notice")]
    static void Notice(Stage stage)
    {
        // The mishap is told before the notice is built, so there is a sentence to show.
        Mishap.Tell(Mishap.CantSave);
        World.Add(MishapNotices.Build());
        stage.Run(0.1f);
    }
}
