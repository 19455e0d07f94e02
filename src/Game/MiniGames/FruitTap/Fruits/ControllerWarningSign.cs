/*
 * Holds a board that a clip drops and squashes, and a footing of shadow and dust. The clip finds
 * the board by its node name, so the name in Build and the one in the tracks must match. Once the
 * sign is placed, its creator calls UpdateOrder and Settle, which both work from the position at
 * that moment.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>"No tomatoes": thumps down where one was hit, and stays. It lies under all fruit and takes no taps.</summary>
public sealed class ControllerWarningSign : Controller3DBase
{
    /// <summary>
    /// Shared by the clip and the dust, so that the dust rises just as the board touches down.
    /// </summary>
    const float Lands = 0.22f;

    /// <summary>
    /// The board falls 3 units in 0.22 seconds, is flattened to 1.6 by 0.7 at 0.27, and has its own
    /// shape again at 0.6.
    /// </summary>
    static readonly Clip thump = new("Thump", 0.6f,
        new Track("Board", Channel.Place, new(0, new Vector3(0, 3, 0), Ease.In), new(Lands, Vector3.Zero)),
        new Track("Board", Channel.Scale,
            new(0, new Vector3(0.8f, 1.1f, 1)),
            new(Lands, new Vector3(1.1f, 1.5f, 1)),
            new(Lands + 0.05f, new Vector3(1.6f, 0.7f, 1), Ease.Back),
            new(0.6f, Vector3.One)));

    static readonly Machine falling = new("WarningSign", triggers: [], layers: [new([new("Thump", thump)], [])]);

    /// <summary>What stands on the ground only.</summary>
    readonly SceneNode footing = new("Footing")
    {
        new SceneNode("Shadow")
        {
            new SpriteRenderer(FlyingFruits.SignShadow) { SortingLayer = SortingLayer.LevelBackEffect },
        },
        new SceneNode("Dust")
        {
            new Particles(FlyingFruits.Dust with { Delay = Lands }) { SortingLayer = SortingLayer.LevelFront },
        },
    };

    readonly SpriteRenderer mainModel = new() { SortingLayer = SortingLayer.LevelMid };

    public static ControllerWarningSign Build()
    {
        var sign = new ControllerWarningSign();
        _ = new SceneNode("WarningSign")
        {
            sign,
            new Animator(falling),
            sign.footing,
            new SceneNode("Board") { sign.mainModel },
        };
        return sign;
    }

    public void UpdateOrder() => mainModel.Order = Depth.OrderOf(Node);

    /// <summary>Above the lawn it floats.</summary>
    public void Settle()
    {
        // The place is turned into screen coordinates to be compared with LawnEnd; a smaller Y
        // counts as lawn.
        var isOnLawn = Camera.Main!.ToScreen(Node.Position).Y < HarvestGarden.LawnEnd;
        footing.Object.Active = isOnLawn;
        mainModel.Sprite = isOnLawn ? FlyingFruits.Warning : FlyingFruits.FloatingWarning;
    }
}
