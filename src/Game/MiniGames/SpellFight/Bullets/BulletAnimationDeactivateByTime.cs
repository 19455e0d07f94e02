namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// The burst where a ball has ended: a flip-book shown once, or without one whatever its template shows for a time.
/// </summary>
public sealed class BulletAnimationDeactivateByTime(SpellAnimationType spellAnimationType, int lastIndex, float changeDelay)
    : Component, IPoolObject
{
    const float GroundFireScale = 3;

    readonly KAVRO_Timer lifeTimer = new();
    SimpleSpellController? simpleSpellController;
    Vector3 moveVector;
    bool isActive;

    /// <summary>How long it stays without a book. With one, how long it stays after it, for its sound to end.</summary>
    public float LifeTime { get; init; }

    public static BulletAnimationDeactivateByTime Build(
        SpellAnimationType book, int lastIndex, float changeDelay, float lifeTime = 0)
    {
        var burst = new BulletAnimationDeactivateByTime(book, lastIndex, changeDelay) { LifeTime = lifeTime };
        _ = new SceneNode("Explosion") { burst };
        return burst;
    }

    public bool PoolIfObjectActive() => isActive;

    public void Activate(Vector3 position, Vector3 moveVector)
    {
        isActive = true;
        Object.Active = true;
        this.moveVector = moveVector;
        Node.LocalPosition = position;
        lifeTimer.Wait(LifeTime);
        if (spellAnimationType == SpellAnimationType.NONE)
            return;
        simpleSpellController = ObjectReferences.spellsManager
            .Play(spellAnimationType, 0, lastIndex, changeDelay)
            .SetParent(Node)
            .SetLocalPosition(Vector3.Zero)
            .SetLocalScale(new(spellAnimationType == SpellAnimationType.FIRE_GROUND_EXPLOSION_2 ? GroundFireScale : 1))
            .SetCurrentFrame(0);
        simpleSpellController.OnFinalSpriteShownAction += ListenerFinalSpriteShownAction;
        UpdateAngle();
    }

    public void Deactivate()
    {
        isActive = false;
        Object.Active = false;
        GiveSpriteBack();
    }

    protected override void OnFrame()
    {
        if (simpleSpellController == null && lifeTimer.IfReady())
            Deactivate();
        UpdateAngle();
    }

    /// <summary>It faces the camera, turned the way that the ball came.</summary>
    void UpdateAngle()
    {
        var offset = spellAnimationType == SpellAnimationType.EXPLOSION_FIRE_1 ? -180 : 90;
        var heading = moveVector.SignedAngleTo(Vector3.UnitZ).Floor(2);
        simpleSpellController?.FaceCamera().SetSpriteContainerRotation(heading + offset, Vector3.UnitZ);
    }

    void ListenerFinalSpriteShownAction(SimpleSpellController sprite)
    {
        GiveSpriteBack();
        lifeTimer.Wait(LifeTime);
    }

    void GiveSpriteBack()
    {
        simpleSpellController?.Deactivate();
        simpleSpellController = null;
    }
}
