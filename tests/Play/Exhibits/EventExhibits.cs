/*
 * Lays the pictures of the events on a stage's canvas, with one theme to an exhibit. Methods whose
 * pictures stand alone hand a list of sprites to Show, which sets them in four columns at their
 * own size. Butterflies, Memory and Colouring work out their own places, because they build a
 * picture from parts or scale it.
 */
using KAVRO.Events;
using KAVRO.Events.Coloring;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class EventExhibits
{
    /// <summary>
    /// The cards are found by the prefix "Event/", so a new wish under it appears without a change
    /// here.
    /// </summary>
    [Exhibit("EventRoad")]
    static void Road(Stage stage) => Show(stage,
    [
        .. RepositoryManagerInfoEvents.Icons,
        .. from name in Wishes.Names where name.StartsWith("Event/") select Wishes.Card(name),
    ]);

    [Exhibit("EventBalloonsAndHockey")]
    static void Pieces(Stage stage) => Show(stage,
    [
        .. BalloonPictures.Plain.Select(look => look.Sprite),
        BalloonPictures.Bomb.Sprite,
        BalloonPictures.Wind.Sprite,
        BalloonPictures.Ball,
        HockeyPictures.Puck,
        HockeyPictures.Gold,
        HockeyPictures.Wind,
        HockeyPictures.Ice,
        BalloonPictures.Gun,
        HockeyPictures.Stick,
        HockeyPictures.StickIce,
    ]);

    [Exhibit("EventButterflies")]
    static void Butterflies(Stage stage)
    {
        for (var i = 0; i < ButterflyPictures.Styles.Length; i++)
        {
            // Four to a row, 260 apart: style 5 is column 1 of row 1 and stands at -130, 520.
            var butterfly = new UiRect("Butterfly", i % 4 * 260 - 390, 780 - i / 4 * 260);
            foreach (var side in new[] { -1, 1 })
            {
                var wings = new UiRect("Wings")
                {
                    new UiSign(ButterflyPictures.Styles[i].Small, 0, 0, 104),
                    new UiSign(ButterflyPictures.Styles[i].Big, 0, 0, 104),
                };
                // A scale of -1 across mirrors the two wing sprites, so one drawing serves both
                // sides.
                wings.LocalScale = new(side, 1, 1);
                butterfly.Add(wings);
            }
            butterfly.Add(new UiSign(ButterflyPictures.Body, 0, 0, 156));
            stage.Canvas.Add(butterfly);
        }
        stage.Canvas.Add(new UiSign(ButterflyPictures.Roses, -240, 60, 500));
        stage.Canvas.Add(new UiSign(ButterflyPictures.Daisies, 190, -500, 620));
    }

    [Exhibit("EventJam")]
    static void Jam(Stage stage) => Show(stage,
    [
        .. JamPictures.All.SelectMany(kind => new[] { kind.Berry, kind.Label, kind.Jam }),
        JamPictures.Jar,
        JamPictures.Shine,
        JamPictures.Lid,
    ]);

    [Exhibit("EventCards")]
    static void Cards(Stage stage) => Show(stage,
    [
        CardPictures.Frame,
        CardPictures.Back,
        CardPictures.Bone,
        CardPictures.EmptyBowl,
        .. ColouringPictures.Pots.Select(pot => pot.Sprite),
        ColouringPictures.Brush,
    ]);

    [Exhibit("EventMemory")]
    static void Memory(Stage stage)
    {
        // The size passed on is 0.54 of the longer side, so a picture of 600 by 400 gets 324 and
        // tall and wide ones fit the same cell.
        foreach (var (i, picture) in MemoryPictures.All.Index())
            stage.Canvas.Add(new UiSign(picture, i % 3 * 350 - 350, 720 - i / 3 * 470, Math.Max(picture.Size.X, picture.Size.Y) * 0.54f));
    }

    [Exhibit("EventColouring")]
    static void Colouring(Stage stage)
    {
        foreach (var (i, page) in ColouringPictures.Pages.Index())
        {
            var sheet = new PaintedSheet($"Exhibit{i}");
            // The sheet gets its stencil before the fills, which start from the middles of that
            // stencil's areas.
            sheet.Clear(page.Stencil);
            // The pot moves on by one with the area and with the page, and the remainder keeps it
            // in range: area 2 of page 1 takes pot 3 of five.
            foreach (var (area, (x, y)) in page.Stencil.Middles.Index())
                sheet.Fill(x, y, ColouringPictures.Pots[(i + area) % ColouringPictures.Pots.Length].Colour);
            // Colour and lines share the factor 0.55 to stay in register, and the lines are added
            // second to lie over the colour.
            stage.Canvas.Add(new UiRect("Page", i % 3 * 355 - 355, 540 - i / 3 * 360)
            {
                new UiSign(sheet.Sprite, 0, 0, ColouringPage.Size * 0.55f),
                new UiSign(page.Lines, 0, 0, page.Lines.Size.X * 0.55f),
            });
        }
    }

    /// <summary>
    /// Sprite 5 stands at -130, 390. Sizes are not fitted to the cell, so a sprite wider than 260
    /// reaches into the next column.
    /// </summary>
    static void Show(Stage stage, Sprite[] sprites)
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            var size = sprites[i].Size;
            stage.Canvas.Add(new UiRect(sprites[i].Name, i % 4 * 260 - 390, 760 - i / 4 * 370, size.X, size.Y) { new UiImage(sprites[i]) });
        }
    }
}
