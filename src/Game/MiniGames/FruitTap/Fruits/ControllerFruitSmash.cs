/*
 * Shows the remains of a smashed fruit: a puddle sprite and two particle systems under one node.
 * Build puts them together, and SetSprite and SetSpray give them the look of the kind. Enabling
 * restarts the age, and each frame works out the puddle's size and opacity from that age alone.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>What is left of a fruit: juice and pieces fly, a splash spreads and dries.</summary>
public sealed class ControllerFruitSmash : Controller3DBase
{
    const float Seconds = 2;
    const float SpreadSeconds = 0.16f;
    const float FadeSeconds = 0.9f;

    readonly SpriteRenderer mainModel = new() { SortingLayer = SortingLayer.LevelBack };
    readonly Particles juice = new(FlyingFruits.Juice) { SortingLayer = SortingLayer.LevelFront };
    readonly Particles pieces = new() { SortingLayer = SortingLayer.LevelFrontEffect };
    float age;

    public static ControllerFruitSmash Build()
    {
        var smash = new ControllerFruitSmash();
        _ = new SceneNode("Splash")
        {
            smash,
            new SceneNode("Puddle") { smash.mainModel },
            new SceneNode("Juice") { smash.juice },
            new SceneNode("Pieces") { smash.pieces },
        };
        return smash;
    }

    public void SetSprite(Sprite image) => mainModel.Sprite = image;

    public void SetSpray(FruitLook look)
    {
        juice.Colour = look.Juice;
        pieces.Recipe = look.Pieces;
    }

    protected override void EnableInherit()
    {
        age = 0;
        // any turn will do, so long as no two lie alike
        mainModel.Node.LocalEuler = new(0, 0, Depth.OrderOf(Node));
        // Sets size and opacity at once, so the puddle doesn't start with values left from before.
        UpdateInherit();
        Destroy(Seconds);
    }

    protected override void UpdateInherit()
    {
        age += Clock.Delta;
        // At age 0 this is 1 and the scale 0.4; at 0.08 seconds it is 0.5 and the scale 0.85; from
        // 0.16 on the puddle has its full size.
        var toSpread = 1 - Math.Min(1, age / SpreadSeconds);
        // Drying starts at 2 - 0.9 = 1.1 seconds. At 1.55 it is 0.5, which gives a scale of 0.8875
        // and an opacity of 0.75.
        var dried = 1 - Math.Clamp((Seconds - age) / FadeSeconds, 0, 1);
        mainModel.Node.LocalScale = new(1 - 0.6f * toSpread * toSpread - 0.45f * dried * dried);
        mainModel.Colour = Colour.White.WithAlpha(1 - dried * dried);
    }
}
