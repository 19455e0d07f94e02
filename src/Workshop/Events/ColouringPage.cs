namespace KAVRO.Workshop;

/// <summary>
/// A page of the colouring book. Colour is poured on the coarse pixels of its stencil; its smooth lines are laid over
/// them, and hide their steps.
/// </summary>
public sealed class ColouringPage
{
    /// <summary>The side of the page, and how far the picture of its lines reaches beyond that.</summary>
    public const float Size = 620;
    public const float Margin = 10;
    public const float LineWidth = 11;

    static readonly Shape paper = Shape.Box(Size - Stencil.UnitsPerPixel, Size - Stencil.UnitsPerPixel);

    readonly Lazy<Stencil> stencil;

    /// <param name="things">From back to front; each hides the lines behind it.</param>
    /// <param name="details">Faces and such, which hold no colour back.</param>
    public ColouringPage(string name, Shape[] things, Func<Drawing, Drawing> details)
    {
        var edges = new Shape(place => DistanceToLines(things, place), paper.Min, paper.Max);
        Edges = edges;
        stencil = new(() => new(edges));
        Lines = Drawing.Sprite("Colouring" + name, Size + 2 * Margin, Size + 2 * Margin, d =>
        {
            d.Fill(edges.Grow(LineWidth).At(0, -3) & paper, Palette.Outline.WithAlpha(0.1f), 16);
            return details(d.Fill(edges.Grow(LineWidth / 2), Palette.Outline));
        }, fineness: 1);
    }

    /// <summary>Its distance is that to the middle of the nearest line.</summary>
    public Shape Edges { get; }
    public Sprite Lines { get; }
    public Stencil Stencil => stencil.Value;

    /// <summary>Has the stencil cut beside the play, and gives the picture to be preloaded.</summary>
    public Sprite Prepare()
    {
        if (!stencil.IsValueCreated)
            Task.Run(() => stencil.Value);
        return Lines;
    }

    static float DistanceToLines(Shape[] things, Vector2 place)
    {
        var outside = paper.Distance(place);
        var nearest = MathF.Abs(outside);
        var hidden = outside;
        for (var i = things.Length - 1; i >= 0; i--)
        {
            var away = things[i].Distance(place);
            nearest = Math.Min(nearest, Math.Max(MathF.Abs(away), hidden));
            hidden = Math.Max(hidden, -away);
        }
        return nearest;
    }
}
