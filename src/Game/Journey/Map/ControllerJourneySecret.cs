/*
 * Shows a chest or a gift on the map as one picture driven by the clock. While pickedUpAt is null,
 * each update bends the scale for a hop; PickUpAction stamps the time, and from then on the
 * updates play the opening frames and fade the picture out. EnableInherit clears the stamp, so a
 * secret that is used again starts shut and opaque.
 */
namespace KAVRO.Journey;

/// <summary>What waits on a tile to be found. It hops now and then; found, it throws up its lid and fades.</summary>
public abstract class ControllerJourneySecret : Controller2DBase
{
    const float FadeSpeed = 2;
    const float LidFrameSeconds = 0.06f;
    const float HopEvery = 2.2f;
    const float HopSeconds = 0.5f;

    readonly SpriteRenderer mainModel = new();
    Sprite[] opening = [];
    double? pickedUpAt;

    /// <param name="opening">From shut to wide open.</param>
    protected static T Build<T>(string name, Sprite[] opening) where T : ControllerJourneySecret, new()
    {
        var secret = new T { opening = Array.ConvertAll(opening, Placement.Secret.Fit) };
        // The array must hold at least one frame, as the first is the shut picture.
        secret.mainModel.Sprite = secret.opening[0];
        _ = new SceneNode(name) { secret, new Preload { opening }, Placement.Flat("Picture", secret.mainModel, 0.01f) };
        return secret;
    }

    protected override void EnableInherit()
    {
        pickedUpAt = null;
        mainModel.Sprite = opening[0];
        mainModel.Colour = Colour.White;
    }

    protected override void UpdateInherit()
    {
        // The node's X shifts the phase, so that secrets in different columns of the screen do not
        // all hop at once.
        if (pickedUpAt is { } time)
            Open((float)(Clock.Now - time));
        else
            Hop((float)((Clock.Now + Math.Abs(Node.Position.X) * 0.7) % HopEvery / HopSeconds));
    }

    public void SetSortingOrder(int order) => mainModel.Order = order;

    /// <summary>It stays where it is, unseen.</summary>
    public void PickUpAction() => pickedUpAt = Clock.Now;

    /// <summary>
    /// The part runs from 0 to 4.4, and only below 1 is there movement. At 1/6 the stretch is about
    /// -0.117: 1.117 wide and 0.883 high. The factor 1 - part lets the swing die out without a
    /// jump.
    /// </summary>
    void Hop(float part)
    {
        var stretch = part < 1 ? -MathF.Sin(part * 3 * MathF.PI) * (1 - part) * 0.14f : 0;
        mainModel.Node.LocalScale = new(1 - stretch, 1 + stretch, 1);
    }

    /// <summary>
    /// After 0.25 s gone is 0.5, which gives an opacity of 0.94, a scale of 1.18 and frame 5, or
    /// the last if there are fewer. From 0.5 s on it is fully clear.
    /// </summary>
    void Open(float seconds)
    {
        var gone = Math.Min(1, seconds * FadeSpeed);
        mainModel.Sprite = opening[Math.Min(1 + (int)(seconds / LidFrameSeconds), opening.Length - 1)];
        // nearly whole at first, so that the lid is seen
        mainModel.Colour = Colour.White.WithAlpha(1 - gone * gone * gone * gone);
        mainModel.Node.LocalScale = new(1 + 0.25f * MathF.Sqrt(gone));
    }
}

public sealed class ControllerJourneyChest : ControllerJourneySecret
{
    public static ControllerJourneyChest Build() => Build<ControllerJourneyChest>("Chest", Treasures.Chest);
}

public sealed class ControllerJourneyGift : ControllerJourneySecret
{
    public static ControllerJourneyGift Build() => Build<ControllerJourneyGift>("Gift", Treasures.Gift);
}
