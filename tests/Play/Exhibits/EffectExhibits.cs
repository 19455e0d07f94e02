using KAVRO.Workshop;

namespace KAVRO.Play;

static class EffectExhibits
{
    /// <summary>Each flip-book as nine of its frames, on a colour that shows white.</summary>
    [Exhibit("FlipBooks")]
    static void ShowFlipBooks(Stage stage)
    {
        var y = 890f;
        stage.Canvas.Add(new UiRect("Back") { new UiImage(null) { Colour = Colour.Hex("5B86B0") } }.Stretch());
        foreach (var name in FlipBooks.Names)
        {
            var frames = FlipBooks.Get(name)!;
            for (var i = 0; i < 9; i++)
                stage.Canvas.Add(new UiRect(name, -480 + i * 120, y, 118, 118) { new UiImage(frames[frames.Length * i / 9]) });
            y -= 134;
        }
    }

    /// <summary>The hits and explosions of the toys a fifth of a second after they began; clouds, fire and wind later.</summary>
    [Exhibit("Bursts")]
    static void ShowBursts(Stage stage)
    {
        stage.Look(new(0, 0, -36), default);
        var toys = Bursts.Names.Where(name => name.StartsWith("Toy")).OrderBy(name => !name.Contains("AOE")).ToArray();
        for (var i = 0; i < toys.Length; i++)
        {
            if (i == 5)
                stage.Run(0.5f);
            stage.Put(Effect(new SceneNode(toys[i]), toys[i]), i % 4 * 3.4f - 5.1f, 9 - i / 4 * 4.5f, turn: 0).LocalScale = new(i < 5 ? 0.5f : 0.8f);
        }
        stage.Run(0.2f);
    }

    /// <summary>What flies to a counter, a new thing, and the cannon of the winners.</summary>
    [Exhibit("BurstsOfCanvas")]
    static void ShowCanvasBursts(Stage stage)
    {
        var place = 0;
        var flying = new List<UiRect>();
        foreach (var name in Bursts.Names.Where(name => !name.StartsWith("Toy") && name is not ("GameWin" or "Clap")))
        {
            var rect = new UiRect(name, -300, 700 - place++ * 300);
            stage.Canvas.Add(Effect(rect, name));
            flying.Add(rect);
        }
        flying[^1].AnchoredPosition = new(0, -560);
        var cannon = stage.Put(Effect(new SceneNode("GameWin"), "GameWin"), 5.5f, 3, turn: -90);
        cannon.LocalScale = new(2);
        for (var i = 0; i < 30; i++)
        {
            foreach (var rect in flying.SkipLast(1))
                rect.AnchoredPosition += new Vector2(18, 4 - i * 0.3f);
            stage.Run(1 / 60f);
        }
    }

    static T Effect<T>(T node, string name) where T : SceneNode
    {
        foreach (var recipe in Bursts.Get(name)!)
            node.Add(node is UiRect ? new UiRect("Particles") { new Particles(recipe) } : new SceneNode("Particles") { new Particles(recipe) });
        return node;
    }
}
