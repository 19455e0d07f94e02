using System.Text.RegularExpressions;
using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>
/// Finds things as a player would point at them: "PanelFridge/buttonClose" is a buttonClose somewhere below a
/// PanelFridge, "Cell[2]" the second of several. Only what is active counts.
/// </summary>
static class Finder
{
    public static SceneNode? Find(string path)
    {
        IEnumerable<SceneNode> places = World.Roots;
        SceneNode? found = null;
        foreach (var part in path.Split('/'))
        {
            var (name, number) = (part, 1);
            if (part.EndsWith(']') && part.LastIndexOf('[') is > 0 and var open && int.TryParse(part[(open + 1)..^1], out var written))
                (name, number) = (part[..open], written);
            found = places.SelectMany(Active).Where(n => n.Name == name).Skip(number - 1).FirstOrDefault();
            if (found == null)
                return null;
            places = found.Children;
        }
        return found;
    }

    static IEnumerable<SceneNode> Active(SceneNode node)
    {
        if (!node.Object.ActiveInHierarchy)
            yield break;
        yield return node;
        foreach (var child in node.Children)
            foreach (var below in Active(child))
                yield return below;
    }

    /// <summary>The pixel where its middle is drawn.</summary>
    public static Vector2 PixelOf(SceneNode node)
    {
        var middle = node is UiRect rect ? rect.ToWorld(new((rect.Min + rect.Max) / 2, 0)) : MiddleOf(node);
        for (var above = node; above != null; above = above.Parent)
            if (above is UiRect root && root.Object.Get<UiCanvas>() != null)
            {
                var local = root.ToLocal(middle);
                var part = (new Vector2(local.X, local.Y) - root.Min) / root.Size;
                return part * Screen.Size;
            }
        var camera = Camera.Main ?? throw new PlayException("there is no main camera to see the scene with");
        var seen = camera.ToScreen(middle);
        return new(seen.X, seen.Y);
    }

    static Vector3 MiddleOf(SceneNode node) =>
        node.Object.GetBelow<Collider>() is { } collider ? collider.Node.ToWorld(collider.Centre)
        : node.Object.GetBelow<MeshRenderer>() is { Mesh: { } mesh } shown ? shown.Node.ToWorld(mesh.Bounds.Centre)
        : node.Position;

    /// <summary>The middle of what takes its taps, if one would reach it there now.</summary>
    public static Vector2? Target(SceneNode node)
    {
        if (node is not UiRect && Camera.Main == null)
            return null;
        var face = node.Object.AllBelow<Graphic>().Find(graphic => graphic.TakesTaps)?.Node ?? node;
        var at = PixelOf(face);
        return OnScreen(at) && !LateClicks.Expects(at) && Input.At(at) is { } hit && Answers(hit.Node, node) ? at : null;
    }

    /// <summary>All that would hear a tap now, on a canvas or in the scene.</summary>
    public static List<Vector2> LiveButtons() =>
    [
        .. World.All<Component>()
            .Where(part => part is IPointerClick or IPointerDown && (part as ButtonController)?.IfActive() != false)
            .Select(part => Target(part.Node))
            .OfType<Vector2>(),
    ];

    public static bool OnScreen(Vector2 at) => at.X >= 0 && at.Y >= 0 && at.X <= Screen.Width && at.Y <= Screen.Height;

    /// <summary>Whether a tap that lands on one thing is a tap on the other: it lies below that, or the same thing answers for both.</summary>
    public static bool Answers(SceneNode hit, SceneNode wanted)
    {
        for (var node = hit; node != null; node = node.Parent)
            if (node == wanted)
                return true;
        return Listener(wanted) is { } listener && listener == Listener(hit);
    }

    static SceneObject? Listener(SceneNode from)
    {
        for (var node = from; node != null; node = node.Parent)
            if (node.Object.Components.Any(part => part is IPointerClick or IPointerDown or IPointerUp or IPointerDrag))
                return node.Object;
        return null;
    }

    /// <summary>The text on a thing or below it.</summary>
    public static string? TextOf(SceneNode node) => node.Object.GetBelow<UiText>()?.Text;

    /// <summary>The first number in a text: "+30" is 30, "3/5" is 3, and "1:05" is 65 seconds.</summary>
    public static double? NumberIn(string? text) => Regex.Match(text ?? "", @"-?\d+(\.\d+|(:\d\d)*)") is { Success: true } found
        ? found.Value.Split(':').Aggregate(0.0, (sum, part) => sum * 60 + double.Parse(part))
        : null;
}
