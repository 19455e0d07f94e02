namespace KAVRO.Pet;

/// <summary>How teeth are brushed: lively strokes count five times a second, and fill the bar in about eight.</summary>
public sealed class MirrorSettings : Component
{
    public readonly ShowerLatherController latherPrefab = Template.Of(ShowerLatherController.Build);
    public readonly Vector3 latherScale = new(0.33f);

    /// <summary>From the bristles, as the camera sees it; the depth counts from the teeth.</summary>
    public readonly Vector3 latherPosition = new(0, -0.12f, -0.42f);
    public readonly float latherCreateSpeed = 0.1f;
    public readonly int latherLifeTime = 4;

    public readonly ShowerBubbelController bubblePrefab = Template.Of(ShowerBubbelController.Build);
    public readonly Vector3 bubbleScale = new(0.4f);
    public readonly float bubbleCreateSpeed = 0.22f;

    public readonly float brushMoveBackSpeed = 6;
    public readonly float brushFollowSpeed = 20;

    /// <summary>Seconds between two strokes that count, what each gives, and how long it must be.</summary>
    public readonly float increaseSpeed = 0.19f;
    public readonly float increaseValue = 0.026f;
    public readonly float minDistX = 0.2f;
    public readonly float minDistY = 0.25f;

    [Set] SceneNode brush;

    protected override void OnWake() => ObjectReferences.mirrorSettings = this;

    public SceneNode GetBrush() => brush;

    /// <summary>The toothbrush in its mug.</summary>
    public static SceneNode Build()
    {
        var settings = new MirrorSettings();
        var model = new SceneNode("Model", -0.06f) { new MeshRenderer(Washing.Toothbrush, Crayons.Materials) };
        // it is held much nearer to the camera than the teeth, and must not hide them
        model.LocalScale = new(0.62f);
        return new("MirrorTools", -40.45f, House.Ground + 4.2f, 3.35f)
        {
            settings,
            new SceneNode("Mug") { new MeshRenderer(Washing.Mug, Crayons.Materials) },
            (settings.brush = new("Toothbrush", 0.14f, 1.55f, 0)
            {
                model,
                new MirrorBrushController(),
                // reaches from the bristles into the depth, where the teeth are
                new BoxCollider { Trigger = true, Centre = new(0, 0, 1.8f), Size = new(0.1f, 0.5f, 4) },
            }),
        };
    }
}
