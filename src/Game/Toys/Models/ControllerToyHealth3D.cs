/*
 * Draws a toy's health bar in the scene from two white plates on sibling nodes, each tinted
 * through its own renderer. Build wires both renderers into the controller, and EnableInherit
 * needs them to start the fade when the bar is enabled.
 */
namespace KAVRO.Toys;

/// <summary>A health bar that stands in the scene. It only fades in.</summary>
public sealed class ControllerToyHealth3D : Controller3DBase
{
    const float changeViewAlphaSpeed = 1.5f;

    [Set] SpriteRenderer background;
    [Set] SpriteRenderer foreground;

    public static ControllerToyHealth3D Build()
    {
        var bar = new ControllerToyHealth3D();
        var back = new SceneNode("Background") { (bar.background = new(Plates.White) { Colour = Palette.Outline }) };
        var fill = new SceneNode("Foreground") { (bar.foreground = new(Plates.White) { Colour = Palette.Go.Top, Order = 1 }) };
        back.LocalScale = new(1, 0.2f, 1);
        // Smaller than the outline by 0.08 both ways, which leaves a rim of 0.04 on each side.
        fill.LocalScale = new(0.92f, 0.12f, 1);
        _ = new SceneNode("ToyHealth3D") { bar, back, fill };
        return bar;
    }

    protected override void EnableInherit()
    {
        foreach (var part in (SpriteRenderer[])[background, foreground])
        {
            part.Colour = part.Colour.WithAlpha(0);
            part.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(part, 1, changeViewAlphaSpeed);
        }
    }
}
