namespace KAVRO.Pet;

/// <summary>
/// How the pet is washed. Soap and water give half of what is missing each: at most ten dabs of foam, and the
/// gushes that take them off. A gush gives as much as its dabs did, so the foam never runs out before the bar is full.
/// </summary>
public sealed class ShowerSettings : Component
{
    readonly ShowerLatherController latherPrefab = Template.Of(ShowerLatherController.Build);
    readonly Vector3 latherScale = new(1);
    readonly Vector3 latherPosition = new(0.25f, 0, 0.9f);
    readonly float latherMinDist = 0.3f;
    readonly float leatherDestroyDelay = 0.45f;

    readonly ShowerBubbelController bubblePrefab = Template.Of(ShowerBubbelController.Build);
    readonly float bubbleCreateSpeed = 0.3f;

    readonly float tapFollowSpeed = 9;
    readonly float tapMoveBackSpeed = 5;
    readonly float brushFollowSpeed = 14;
    readonly float brushMoveBackSpeed = 5;

    readonly ShowerDropController dropPrefab = Template.Of(ShowerDropController.Build);
    readonly float dropCreateSpeed = 0.02f;

    readonly float increaseValue = 0.05f;
    readonly float flushIncreaseValue = 0.1f;
    readonly float flushSpeed = 0.14f;
    readonly int flushCount = 2;

    readonly ShowerShakeDropController shakeDropPrefab = Template.Of(ShowerShakeDropController.Build);
    readonly float shakeDropSpeed = 8;
    readonly int shakeDropAngleMin = -10;
    readonly int shakeDropAngleMax = 191;

    [Set] SceneNode tap;
    [Set] SceneNode showerBrush;
    [Set] ShowerSpray spray;

    protected override void OnWake() => ObjectReferences.showerSettings = this;

    public ShowerLatherController GetLatherPrefab() => latherPrefab;
    public Vector3 GetLatherScale() => latherScale;

    /// <summary>Seen from the camera, beside the place that was rubbed.</summary>
    public Vector3 GetLatherPosition() => latherPosition;
    public float GetLatherMinDist() => latherMinDist;

    /// <summary>Seconds of shaking until the last foam flies off.</summary>
    public float GetLeatherDestroyDelay() => leatherDestroyDelay;

    public ShowerBubbelController GetBubblePrefab() => bubblePrefab;
    public float GetBubbleCreateSpeed() => bubbleCreateSpeed;

    public SceneNode GetTap() => tap;
    public ShowerSpray GetSpray() => spray;
    public float GetTapFollowSpeed() => tapFollowSpeed;
    public float GetTapMoveBackSpeed() => tapMoveBackSpeed;

    public SceneNode GetShowerBrush() => showerBrush;
    public float GetBrushFollowSpeed() => brushFollowSpeed;
    public float GetBrushMoveBackSpeed() => brushMoveBackSpeed;

    /// <summary>What each dab of foam gives.</summary>
    public float GetIncreaseValue() => increaseValue;

    public ShowerDropController GetDropPrefab() => dropPrefab;
    public float GetDropCreateSpeed() => dropCreateSpeed;

    /// <summary>Seconds between two gushes that take foam along, how much, and what each gives.</summary>
    public float GetFlushSpeed() => flushSpeed;
    public int GetFlushCount() => flushCount;
    public float GetFlushIncreaseValue() => flushIncreaseValue;

    public ShowerShakeDropController GetShakeDropPrefab() => shakeDropPrefab;
    public float GetShakeDropSpeed() => shakeDropSpeed;
    public int GetShakeDropAngleMin() => shakeDropAngleMin;
    public int GetShakeDropAngleMax() => shakeDropAngleMax;

    /// <summary>Cleaner than this, the shower doesn't gleam; dirtier than that, the pet has flies.</summary>
    public static float GetUsablePercent() => Numbers.ShowerUsablePercent / 100f;
    public static float GetLowPercent() => Numbers.ShowerLowPercent / 100f;

    /// <summary>The sponge on its stand, and the shower head on its hose; both are in view of the pet's shower.</summary>
    public static SceneNode Build()
    {
        var spray = new ShowerSpray();
        var settings = new ShowerSettings { spray = spray };
        var tools = new SceneNode("ShowerTools")
        {
            settings,
            spray,
            spray.Part(Suds.Splash, -37.1f, 6.7f, 2.4f),
            spray.Part(Suds.Splash, -37.1f, 1.6f, 2.6f),
            (settings.tap = new("ShowerTap", -37.4f, 12.5f, 2.5f)
            {
                new MeshRenderer(Furniture.ShowerHead("ShowerDefault"), Furniture.Look("Bathroom/Shower1")),
                new BoxCollider { Centre = new(0, -3, 0), Size = new(2.8f, 1.8f, 2.8f) },
                Glow(0, -3.2f, 0),
                spray.Part(Suds.Mist, 0, -3.3f, 0),
                spray.Part(Suds.Jets, 0, -3.25f, 0),
            }),
            new SceneNode("SpongeStand", -38.5f, 2.75f, 3.9f) { new MeshRenderer(Washing.Stand, Crayons.Materials) },
            (settings.showerBrush = new("ShowerBrush", -38.5f, 3.45f, 3.9f)
            {
                new MeshRenderer(Washing.Sponge, Crayons.Materials),
                // reaches from the sponge into the depth, where the pet is
                new BoxCollider { Trigger = true, Centre = new(0, 0, 3.2f), Size = new(1.1f, 0.9f, 7) },
                Glow(0, 0, 0),
            }),
        };
        // it hangs inside the shower, which would catch the finger before it
        settings.tap.SetLayer(TLayer.Water);
        return tools;
    }

    static SceneNode Glow(float x, float y, float z)
    {
        var glow = new SceneNode("Glow", x, y, z) { new SpriteRenderer(Signs.Glow) { Colour = Colour.White.WithAlpha(0) } };
        glow.LocalScale = new(2.6f);
        return glow;
    }
}
