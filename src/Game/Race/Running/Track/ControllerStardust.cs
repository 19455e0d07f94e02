using KAVRO.Services;

namespace KAVRO.Race.Running;

/// <summary>A patch of glitter on a lane, over an arrow that shows its colour from afar.</summary>
public sealed class ControllerStardust : ControllerEffects
{
    static readonly Colour orange = new(1, 178 / 255f, 11 / 255f);
    static readonly Colour red = new(1, 88 / 255f, 88 / 255f);

    [Set] SpriteRenderer arrow;

    public static ControllerStardust Build()
    {
        var stardust = InScene<ControllerStardust>("Stardust");
        stardust.arrow = new(RaceSigns.Arrow) { Order = -2 };
        var arrowNode = new SceneNode("Arrow")
        {
            stardust.arrow,
            new SceneNode("Shine") { new SpriteRenderer(RaceSigns.ArrowShine) { Order = -1 } },
        };
        arrowNode.LocalEuler = new(90, 0, 0);
        // its parent is squeezed to half its width
        arrowNode.LocalScale = new(2, 1, 1);
        stardust.Node.Add(arrowNode);
        return stardust;
    }

    public static Colour ColourOf(int level) => level switch
    {
        2 => orange,
        3 => red,
        _ => Colour.White,
    };

    public void SetLevel(int level)
    {
        arrow.Colour = ColourOf(level);
        SetColor(arrow.Colour);
    }
}
