/*
 * Draws trees of user interface, either a whole canvas in a view of its own or a card that hangs
 * in the scene. DrawBranch walks from the root, a node before its children, and hands what it
 * finds to DrawThing, which comes back to DrawImage and DrawText here. Images and letters gather
 * in quads while meshes go out at once, so the queue must be flushed before a mesh or a change of
 * clip. DrawCanvas resets onCanvas, clip and meshesBelow for the walk; a card sets only onCard and
 * keeps the scene's view.
 */
namespace KAVRO.Engine;

public sealed partial class DrawList
{
    /// <summary>
    /// All bytes are 255, so the tint alone decides the colour. The cell spans pixels 1 to 3 of 4,
    /// which keeps sampling a pixel away from the picture's edge.
    /// </summary>
    static readonly Sprite white = new("White", 4, 4, () =>
    {
        var pixels = new Pixels(4, 4);
        pixels.Bytes.AsSpan().Fill(255);
        return pixels;
    })
    { Cell = new(0.25f, 0.25f, 0.5f, 0.5f) };

    Matrix4x4 onCanvas;
    Vector4? clip;
    /// <summary>
    /// True while no flat thing has come since the last mesh; the next mesh then shares its depth
    /// instead of clearing it.
    /// </summary>
    bool meshesBelow;
    bool onCard;

    void DrawCanvas(UiCanvas canvas, bool clears)
    {
        onCanvas = canvas.View;
        clip = null;
        meshesBelow = false;
        right = canvas.Node.Right;
        up = canvas.Node.Up;
        spriteUnits = 1;
        // whatever stands up to 10,000 units before or behind the canvas is seen
        var toClip = onCanvas * Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 0.0001f) * Matrix4x4.CreateTranslation(-1, -1, 0);
        to.BeginView(new(toClip, canvas.Node.Position - canvas.Node.Forward * 10, clears ? Colour.Black : null, Sun.Beside(canvas.Node.Rotation), false));
        DrawBranch(canvas.Node, 1);
        quads.Flush(inScene: false);
    }

    /// <summary>Sprites and meshes below a card belong to the scene and are drawn there; nothing is cut off.</summary>
    void DrawCard(SceneCard card)
    {
        onCard = true;
        try
        {
            DrawBranch(card.Node, 1);
        }
        finally
        {
            // DrawThing catches what is thrown in here and the picture goes on, so a flag left set
            // would make later canvases skip their meshes and clips.
            onCard = false;
        }
    }

    void DrawBranch(SceneNode node, float opacity)
    {
        // Groups and clips are read before anything is drawn, so their place among the components
        // doesn't matter. Opacities multiply down the tree: 0.5 inside 0.5 gives 0.25. Of several
        // clips on one node the last one switched on counts.
        var parts = node.Object.Components;
        UiClip? cut = null;
        for (var i = 0; i < parts.Count; i++)
            if (parts[i] is UiGroup group)
                opacity *= group.Opacity;
            else if (!onCard && parts[i] is UiClip { SwitchedOn: true } found)
                cut = found;
        if (opacity <= 0)
            return;
        for (var i = 0; i < parts.Count; i++)
            switch (parts[i])
            {
                case UiImage { Visible: true, Colour.A: > 0 }:
                case UiText { Visible: true, Colour.A: > 0, Text.Length: > 0 }:
                    DrawThing(parts[i], opacity);
                    break;
                // Must stand before the renderer cases below, which would otherwise draw on a card
                // what the scene draws itself.
                case Renderer when onCard:
                    break;
                case SpriteRenderer { Visible: true, Sprite: not null }:
                case Particles { Visible: true }:
                case Trail { Visible: true }:
                    DrawThing(parts[i], opacity);
                    break;
                case MeshRenderer { Visible: true, Mesh: { } mesh } body:
                    FlushFlat();
                    if (!meshesBelow)
                        to.ClearDepth();
                    for (var slot = 0; slot < mesh.Slots; slot++)
                        DrawThing(body, opacity, slot);
                    meshesBelow = true;
                    break;
            }
        var children = node.Children;
        if (children.Count == 0)
            return;
        var outside = clip;
        // The clip holds for the children only, as the node's own parts are drawn by now. It needs
        // a UiRect node, or the cast throws.
        if (cut != null)
            ClipTo(Overlap(outside, OnScreen((UiRect)node, cut.Beside)));
        for (var i = 0; i < children.Count; i++)
            if (children[i].Object.Active)
                DrawBranch(children[i], opacity);
        if (cut != null)
            ClipTo(outside);
    }

    /// <summary>Meshes that follow each other are one thing and hide each other's back; flat things in between part them.</summary>
    void FlushFlat()
    {
        // Must be read before the flush empties the queue: waiting flat things will lie over the
        // earlier meshes, so the next mesh has to clear the depth.
        meshesBelow &= quads.Empty;
        quads.Flush(inScene: false);
    }

    // --- clipping

    void ClipTo(Vector4? part)
    {
        // What waits in the queue was added under the old clip and must be sent before the device
        // learns the new one.
        FlushFlat();
        clip = part;
        to.Clip(part);
    }

    /// <summary>Lower left and upper right of a rectangle as parts of the screen.</summary>
    Vector4 OnScreen(UiRect rect, float beside)
    {
        var whole = rect.WorldMatrix * onCanvas;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var i = 0; i < 4; i++)
        {
            // Bit 0 of i picks left or right, bit 1 low or high. All four corners are needed
            // because a turned rectangle may have any of them outermost; beside widens it to the
            // left and right only.
            var corner = new Vector2((i & 1) == 0 ? rect.Min.X - beside : rect.Max.X + beside, (i & 2) == 0 ? rect.Min.Y : rect.Max.Y);
            var point = Vector2.Transform(corner, whole) / Screen.Size;
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return new(min, max.X, max.Y);
    }

    static Vector4 Overlap(Vector4? outside, Vector4 part)
    {
        if (outside is not { } o)
            return part;
        float left = Math.Max(o.X, part.X), low = Math.Max(o.Y, part.Y);
        // Rectangles that don't meet give an empty one, never a negative size: 0 to 0.4 against
        // 0.6 to 0.9 gives left 0.6 and right max(0.6, 0.4) = 0.6.
        return new(left, low, Math.Max(left, Math.Min(o.Z, part.Z)), Math.Max(low, Math.Min(o.W, part.W)));
    }

    // --- images

    void DrawImage(UiImage it, float opacity)
    {
        var sprite = it.Sprite ?? white;
        // While a new picture isn't on the device yet, the last one shown stays in its place, so a
        // change of sprite leaves no gap.
        if (sprite.Picture.IsOn(to))
            it.Shown = sprite;
        else if ((sprite = it.Shown)?.Picture.OnPage == null)
            return;
        var rect = it.Rect;
        Vector2 min = rect.Min, size = rect.Size;
        var cell = Quads.Within(sprite.Picture.OnPage!.Cell, sprite.Cell);
        var page = sprite.Picture.OnPage.Page;
        var colour = Quads.Pack(it.Colour, opacity);
        ref readonly var world = ref rect.WorldMatrix;

        var amount = it.FillKind == FillKind.None ? 1 : it.FillAmount;
        if (amount <= 0)
            return;
        // A full round image falls through and is drawn like any other, with border and overhang.
        if (it.FillKind == FillKind.Round && amount < 1)
        {
            quads.AddRound(world, min, size, cell, page, colour, amount);
            return;
        }
        // plates reach beyond their rectangle; their edges keep their size, unless there is no room for both
        var b = sprite.Border;
        var beyond = new Vector2(sprite.Beyond);
        var inner = sprite.Size - beyond * 2;
        // Without a border the sprite stretches freely: size 120 with 10 beyond has 100 inside, so
        // a rectangle of 200 gives fit 2 and a plate of 240. With a border fit is one factor of at
        // most 1: borders of 30 and 30 with 10 beyond need 40, so a width of 20 halves them.
        var fit = b == default ? size / inner
            : new(Math.Min(1, Math.Min(size.X / Math.Max(b.Left + b.Right - beyond.X * 2, 1), size.Y / Math.Max(b.Bottom + b.Top - beyond.Y * 2, 1))));
        min -= beyond * fit;
        size += beyond * fit * 2;
        // what is filled, from 0 to 1
        var shown = it.FillKind switch
        {
            FillKind.Right => new Vector4(0, 0, amount, 1),
            FillKind.Left => new(1 - amount, 0, 1, 1),
            FillKind.Up => new(0, 0, 1, amount),
            FillKind.Down => new(0, 1 - amount, 1, 1),
            _ => new(0, 0, 1, 1),
        };
        if (b == default)
        {
            quads.AddPart(world, min, size, cell, page, colour, new(0, 0, 1, 1), new(0, 0, 1, 1), shown);
            return;
        }
        // Cuts at the borders, as parts of the plate (x, y) and of the sprite (u, v), from left
        // and from below. Corners keep their scale and only the middle stretches.
        Span<float> x = [0, b.Left * fit.X / size.X, 1 - b.Right * fit.X / size.X, 1], u = [0, b.Left / sprite.Size.X, 1 - b.Right / sprite.Size.X, 1];
        Span<float> y = [0, b.Bottom * fit.Y / size.Y, 1 - b.Top * fit.Y / size.Y, 1], v = [0, b.Bottom / sprite.Size.Y, 1 - b.Top / sprite.Size.Y, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                quads.AddPart(world, min, size, cell, page, colour, new(x[column], y[row], x[column + 1], y[row + 1]),
                    new(u[column], v[row], u[column + 1], v[row + 1]), shown);
    }

    // --- texts

    void DrawText(UiText it, float opacity)
    {
        if (it.Face is not { } face || !face.Sheet.IsOn(to))
            return;
        var glyphs = it.Glyphs;
        var size = it.ShownSize;
        // distances on the sheet change by this much over one unit
        var slope = face.Slope / size;
        if (it.OutlineWidth > 0 && it.Outline.A > 0)
        {
            // lines and shadows of all letters lie below the letters
            var width = it.OutlineWidth * size;
            // The outline's opacity is multiplied by the text's own, so that both fade together.
            var shade = Quads.Pack(it.Outline with { A = it.Outline.A * 0.35f }, opacity * it.Colour.A);
            // Distance 0.5 is the letter's edge, and a lower one lies outside it. Size cancels out
            // of width * slope: OutlineWidth 0.1 with a face.Slope of 2 always gives 0.5 - 0.2 =
            // 0.3.
            Letters(it, glyphs, new(0, -size * 0.06f), shade, 0.5f - width * slope, 0.05f * face.Slope);
            Letters(it, glyphs, default, Quads.Pack(it.Outline, opacity * it.Colour.A), 0.5f - width * slope, 0);
        }
        Letters(it, glyphs, default, Quads.Pack(it.Colour, opacity), 0.5f, 0);
    }

    void Letters(UiText it, ReadOnlySpan<PlacedGlyph> glyphs, Vector2 moved, uint colour, float edge, float soft)
    {
        // Only valid after DrawText has found the face and its sheet on the device.
        var sheet = it.Face!.Sheet.OnPage!;
        ref readonly var world = ref it.Node.WorldMatrix;
        foreach (ref readonly var glyph in glyphs)
            quads.Add(world, glyph.Corner + moved, glyph.Corner + glyph.Size + moved, Quads.Within(sheet.Cell, glyph.Cell), sheet.Page, colour, edge, soft);
    }
}
