/*
 * Builds a fruit's nodes and animates its body. The tap box sits on the outer node and the picture
 * on an inner one, so Rock and Squash can turn and stretch the picture without touching the box or
 * the flight.
 */
namespace KAVRO.MiniGames.FruitTap;

partial class ControllerFruitBase
{
    /// <summary>A third more than the fruit is wide.</summary>
    const float TapSize = 1.87f;

    const float SeenRadius = 55;

    [Set] SceneNode body;
    float rocking;

    public static T Build<T>(TFruit kind, FruitLook look) where T : ControllerFruitBase, new()
    {
        var fruit = new T();
        _ = new SceneNode($"{kind}")
        {
            fruit,
            new KeptInSight(SeenRadius, fruit.IfShown),
            (fruit.boxCollider = new() { Size = new(TapSize, TapSize, 0.2f) }),
            (fruit.body = new("Body") { new SpriteRenderer(look.Whole) { SortingLayer = SortingLayer.CrushwickFruits } }),
        };
        return fruit;
    }

    /// <summary>Quick ones rock faster, so no two keep time.</summary>
    void Rock()
    {
        rocking += (3 + moveToTargetSpeed) * Clock.Delta;
        // At rocking = π/4 the body leans 9.2 degrees and is 0.965 wide and 1.035 high.
        var stretch = 0.035f * MathF.Sin(2 * rocking);
        body.LocalEuler = new(0, 0, 13 * MathF.Sin(rocking));
        body.LocalScale = new(1 - stretch, 1 + stretch, 1);
    }

    void Squash()
    {
        body.LocalRotation = Quaternion.Identity;
        body.LocalScale = new(2.1f, 0.9f, 1);
    }
}
