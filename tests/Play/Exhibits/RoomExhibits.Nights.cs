/*
 * Shows a whole night in bed as one sheet of pictures for each suit. Nights picks the clothes and
 * the look, Night builds the chain of motions, and ShowNight sets the scene up with Use, runs it
 * from moment to moment and keeps a picture of each. Only then does Hang crop the pictures and put
 * them on the canvas.
 */
using KAVRO.Customization;
using KAVRO.Home;
using KAVRO.Workshop;

namespace KAVRO.Play;

// a night in bed, from the jump onto it to the jump out, in every suit and hat
static partial class RoomExhibits
{
    const int Suits = 16;

    /// <summary>When pictures are taken: in seconds since the jump.</summary>
    static readonly float[] moments = [1.1f, 1.4f, 1.6f, 1.8f, 2.4f, 4.5f, 7, 7.5f, 7.8f, 8.1f, 8.4f, 8.7f];

    static Machine Night()
    {
        string[] motions = ["LieDown", "Sleep", "WakeUp", "GetUp", "Stand"];
        return new("Night", layers:
        [
            new([.. motions.Select(name => new MotionState(name, Dog.Motions[name]))],
                [.. motions.Zip(motions.Skip(1), (from, to) => new MotionWay(from, to, "end"))]),
        ]);
    }

    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Nights()
    {
        for (var i = 0; i < Suits; i++)
        {
            // Steps of 3 modulo 7 go through all seven skins before one repeats: 1, 4, 7, 3, 6, 2,
            // 5. For i = 9 this gives Suit10, Skin7, Hat2 and look 0.
            var (suit, skin, hat, look) = ($"Suit{i + 1}", $"Skin{i * 3 % 7 + 1}", $"Hat{i % 8 + 1}", makes[i % 3].Look);
            yield return ($"Night{suit}", stage => ShowNight(stage, suit, look, Dressed(suit, hat, skin)));
        }
    }

    static void ShowNight(Stage stage, string name, int look, DogFigure dog)
    {
        // This overload of Use doesn't run any time itself, so the moments count from the start of
        // LieDown.
        Use(stage, TCustomization.Bedroom, TCustomizationElement.Bed, Night(), look, dog);
        var cells = new List<Pixels>();
        var now = 0f;
        foreach (var moment in moments)
        {
            stage.Run(moment - now);
            now = moment;
            cells.Add(Eye.Picture(0.5f));
        }
        // Hung only when all pictures are taken, so that none of them can appear in a later one.
        for (var i = 0; i < cells.Count; i++)
            Hang(stage, cells[i], name, i);
        stage.Run(0.05f);
    }

    /// <summary>The part of a picture that shows the bed, two side by side.</summary>
    static void Hang(Stage stage, Pixels cell, string name, int index)
    {
        const int Top = 540;
        const int Height = 320;
        // Copies rows 540 to 859, at four bytes a pixel. A picture with fewer than 860 rows would
        // make AsSpan throw.
        var part = new Pixels(cell.Width, Height, cell.Bytes.AsSpan(Top * cell.Width * 4, Height * cell.Width * 4).ToArray());
        var rect = new UiRect($"Moment{index}") { new UiImage(new Sprite($"{name}/{index}", cell.Width, Height, () => part)) };
        rect.SizeDelta = new(cell.Width, Height);
        rect.AnchoredPosition = new((index % 2 - 0.5f) * cell.Width, 800 - index / 2 * Height);
        stage.Canvas.Add(rect);
    }
}
