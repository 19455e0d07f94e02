/*
 * Holds one pool for each kind of ground animation and the templates their marks are copied from.
 * A caller asks for a pool by the animation's type and takes a play from it; the pool makes a new
 * one, under a common node, when it needs to. The settings component must wake before the first
 * animation does, since the animation reads the templates then.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The pools of the marks that are drawn on the ground.</summary>
public sealed class GroundSignalsManager : Component
{
    readonly List<PoolContainerBase> animationPoolContainers = [];
    readonly SceneNode groundSignalsContainer = new("GroundSignalsContainer");

    protected override void OnWake()
    {
        ObjectReferences.groundSignalsManager = this;
        World.Add(groundSignalsContainer);
        AddAnimationPoolContainer<GroundSignalsAnimation1>();
        AddAnimationPoolContainer<GroundSignalsAnimationSimpleCircle>();
        AddAnimationPoolContainer<GroundSignalsDefaultRandom>();
    }

    void AddAnimationPoolContainer<T>() where T : GroundSignalsAnimation, new() =>
        animationPoolContainers.Add(new PoolContainer<T>().SetCreateObjectFunction(() =>
        {
            var animation = new T();
            groundSignalsContainer.Add(new SceneNode(typeof(T).Name) { animation });
            return animation;
        }));

    /// <summary>
    /// Null for a type that OnWake hasn't added; a new kind of animation needs its line there.
    /// </summary>
    public PoolContainer<T>? GetAnimationPoolContainer<T>() where T : GroundSignalsAnimation =>
        animationPoolContainers.OfType<PoolContainer<T>>().FirstOrDefault();

    public void Pause() => ActiveRings().ForEach(ring => ring.Pause());
    public void Resume() => ActiveRings().ForEach(ring => ring.Resume());

    /// <summary>
    /// Looked up anew at each call, so that rings the pool has made since are found too.
    /// </summary>
    List<GroundSignalsAnimationSimpleCircle> ActiveRings() =>
        groundSignalsContainer.Object.AllBelow<GroundSignalsAnimationSimpleCircle>();
}

/// <summary>The templates of a line and of a ring.</summary>
public sealed class GroundSignalsManagerSettings : Component
{
    public readonly GroundSignalController lineSignalPrefab =
        Template.Of(() => GroundSignalController.Build("LineSignal", SpellSigns.Line, 1));

    /// <summary>
    /// The picture is 2.4 times as large as it comes, and the ring's growth multiplies that: at
    /// scale 4.1 it is 9.84 times.
    /// </summary>
    public readonly GroundSignalController circleSignalPrefab =
        Template.Of(() => GroundSignalController.Build("CircleSignal", SpellSigns.Ring, 2.4f));

    protected override void OnWake() => ObjectReferences.groundSignalsManagerSettings = this;
}
