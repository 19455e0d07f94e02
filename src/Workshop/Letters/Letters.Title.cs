using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Letters
{
    static readonly Crayon[] colours =
        [Crayon.Coral, Crayon.Orange, Crayon.Yellow, Crayon.Leaf, Crayon.Teal, Crayon.Blue, Crayon.Violet, Crayon.Pink];

    /// <summary>A name in letters of clay, each a child of its own on a brown back, seen from -z. Scene units.</summary>
    public static SceneNode Title(string text, float width)
    {
        const float gap = 0.025f;
        var size = width / text.Sum(letter => Face.Glyphs[letter].Advance + gap);
        var row = new SceneNode("Title");
        var pen = -width / 2;
        for (var i = 0; i < text.Length; i++)
        {
            var advance = (Face.Glyphs[text[i]].Advance + gap) * size;
            // one mesh serves every size
            var shape = Word($"{text[i]}", 1);
            var colour = colours[i % colours.Length];
            var mesh = new Sculpture($"Title{text[i]}{colour}", Slab(shape, 0.26f).In(colour), Slab(shape.Grow(0.065f), 0.2f).At(0, 0, 0.1f).In(Crayon.Cocoa)).Mesh();
            row.Add(new SceneNode($"{i}", pen + advance / 2) { new SceneNode("Letter") { new MeshRenderer(mesh, Crayons.Shadowless) } });
            row.Children[i].Children[0].LocalScale = new(size);
            pen += advance;
        }
        return row;
    }
}
