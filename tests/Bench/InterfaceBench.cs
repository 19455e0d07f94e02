using BenchmarkDotNet.Attributes;

namespace KAVRO.Bench;

/// <summary>A steady frame of 300 interface elements: sixty rows of a list, each a button with a sign and three texts.</summary>
[MemoryDiagnoser, ShortRunJob]
public class InterfaceBench
{
    readonly List<UiText> texts = [];
    float x;

    sealed class Press : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent e) { }
    }

    [GlobalSetup]
    public void Build()
    {
        World.Reset();
        var face = new Typeface("Face", new("Face", 4, 4, () => new(4, 4)),
            "0123456789abcdefghijklmnopqrstuvwxyz ".ToDictionary(c => c, _ => new Glyph(0.5f, default, Vector2.One, default)));
        var rows = new UiRect("Rows") { new UiRow { Vertical = true, Gap = 10 } }.Anchor(0.5f, 1).PivotAt(0.5f, 1);
        for (var i = 0; i < 60; i++)
        {
            var row = new UiRect($"Row{i}", 0, 0, 800, 120) { new UiImage(null, takesTaps: true), new Press(), new UiRect("Sign", -300, 0) { new UiImage() } };
            for (var j = 0; j < 3; j++)
            {
                var text = new UiText($"thing {i * j}") { Typeface = face };
                texts.Add(text);
                row.Add(new UiRect("Text", j * 200 - 200, 0, 180, 100) { text });
            }
            rows.Add(row);
        }
        var canvas = UiCanvas.New("Canvas");
        canvas.Add(new UiRect("Window", 0, 0, 900, 1600) { new UiClip(), new UiScroll { Content = rows }, rows });
        World.Add(canvas);
        World.Frame();
    }

    /// <summary>Nothing happens; all letters are asked for, as drawing does.</summary>
    [Benchmark]
    public int Still()
    {
        World.Frame();
        var letters = 0;
        foreach (var text in texts)
            letters += text.Glyphs.Length;
        return letters;
    }

    /// <summary>The mouse moves: what lies under it is looked for.</summary>
    [Benchmark]
    public void Pointed()
    {
        x = (x + 7) % 1000;
        Input.PutMove(new(x, 900));
        World.Frame();
    }

    /// <summary>A finger drags the whole list.</summary>
    [Benchmark]
    public void Dragged()
    {
        x = (x + 7) % 1000;
        Input.PutButton(0, true, new(540, 900));
        Input.PutMove(new(540, 400 + x));
        World.Frame();
    }
}
