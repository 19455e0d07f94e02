namespace KAVRO.Home;

/// <summary>Where clouds drift, how fast, and what they look like. Heights and lengths are seen from their container.</summary>
public sealed class CloudsSettings : Component
{
    readonly int xMin = 0;
    readonly int xMax = 330;
    readonly int yMin = 34;
    readonly int yMax = 66;
    readonly int cloudsCount = 8;

    /// <summary>Units a frame.</summary>
    readonly float speedMin = 0.01f;
    readonly float speedMax = 0.03f;

    readonly MeshRenderer[] clouds = [.. from mesh in Skies.Clouds select Template.Of(() =>
    {
        // they fly to their own left, and are turned so that this is the scene's right
        var cloud = new MeshRenderer(mesh, Skies.CloudLook);
        new SceneNode("Cloud") { cloud }.LocalEuler = new(0, 180, 0);
        return cloud;
    })];

    protected override void OnWake() => ObjectReferences.cloudsSettings = this;

    public int GetMinX() => xMin;
    public int GetMaxX() => xMax;
    public int GetMinY() => yMin;
    public int GetMaxY() => yMax;
    public int GetCloudsCount() => cloudsCount;
    public MeshRenderer GetRandomCloud() => clouds[Chance.Int(clouds.Length)];
    public float GetSpeed() => Chance.Real(speedMin, speedMax);
}

/// <summary>Keeps the sky full: for each cloud that leaves a new one comes.</summary>
public sealed class CloudsManager : Component
{
    CloudsSettings cloudsSettings;

    protected override void OnWake() => ObjectReferences.cloudsManager = this;

    protected override void OnStart()
    {
        cloudsSettings = ObjectReferences.cloudsSettings!;
        var count = cloudsSettings.GetCloudsCount();
        for (var i = 0; i < count; i++)
            Create(i * ((cloudsSettings.GetMaxX() - cloudsSettings.GetMinX()) / count));
    }

    void Create(float x)
    {
        var cloud = KAVRO_Helper.Instantiate(cloudsSettings.GetRandomCloud(), Node, new(x, Chance.Int(cloudsSettings.GetMinY(), cloudsSettings.GetMaxY()), 0));
        cloud.Object.Add<CloudController>().SetSpeedX(-cloudsSettings.GetSpeed()).SetLimitX(cloudsSettings.GetMaxX()).SeOnDestroyListener(_ => Create(0));
    }
}

/// <summary>Drifts along its own axes until it has gone far enough.</summary>
public sealed class CloudController : Component
{
    public event Action<SceneObject>? OnDestroyAction;

    Vector3 moveSpeed;
    float limitX;

    public CloudController SetSpeedX(float value)
    {
        moveSpeed = new(value, 0, 0);
        return this;
    }

    public CloudController SetLimitX(float value)
    {
        limitX = value;
        return this;
    }

    public CloudController SeOnDestroyListener(Action<SceneObject> listener)
    {
        OnDestroyAction += listener;
        return this;
    }

    protected override void OnFrame()
    {
        Node.Translate(moveSpeed);
        if (Node.LocalPosition.X <= limitX)
            return;
        OnDestroyAction?.Invoke(Object);
        Object.Destroy();
    }
}
