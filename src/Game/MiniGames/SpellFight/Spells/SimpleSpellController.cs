/*
 * Shows a flip-book on a sprite in the scene and is handed from one user to the next through a
 * pool. A user activates it, sets book, range, delay and place through calls that can be chained,
 * and listens to its events. OnFrame drives the inner player, whose events are passed on with this
 * object as their argument. Deactivate, at once or after a time, drops the listeners and puts back
 * most of what a user may have changed. The setters also record their values, which the debug mode
 * compares with those written by hand.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A flip-book in the scene. Every flat effect of the fight borrows one from the spell factory.</summary>
public sealed partial class SimpleSpellController : Component, IPoolObject
{
    [Set] SpriteRenderer spriteRenderer;
    [Set] SceneNode spriteContainer;
    [Set] SpellAnimationController spellAnimationController;
    SceneNode? defaultParent2;
    KAVRO_Timer? deactivateTimer;
    bool isActive;
    bool isPaused;

    public event Action<SimpleSpellController>? OnFinalSpriteReachedAction;
    public event Action<SimpleSpellController>? OnFinalSpriteShownAction;
    public event Action<SimpleSpellController>? OnFirstSpriteReachedAction;
    public event Action<SimpleSpellController>? OnSpriteChanged;

    public static SimpleSpellController Build()
    {
        var spell = new SimpleSpellController { spriteRenderer = new() };
        spell.spellAnimationController = new(spell.spriteRenderer);
        // The sprite has a node of its own, so that it can be shifted and turned without touching
        // the node that users place, scale and attach.
        spell.spriteContainer = new("SpriteContainer") { spell.spriteRenderer };
        _ = new SceneNode("SimpleSpell") { spell, spell.spriteContainer };
        return spell;
    }

    protected override void OnWake()
    {
        // These links to the player are made once and last through all uses. Only the outer events
        // are cleared in Deactivate, so a new user starts without the old one's listeners.
        spellAnimationController.OnFinalSpriteReachedAction += () => OnFinalSpriteReachedAction?.Invoke(this);
        spellAnimationController.OnFinalSpriteShownAction += () => OnFinalSpriteShownAction?.Invoke(this);
        spellAnimationController.OnFirstSpriteReachedAction += () => OnFirstSpriteReachedAction?.Invoke(this);
        spellAnimationController.OnSpriteChanged += () => OnSpriteChanged?.Invoke(this);
    }

    protected override void OnFrame()
    {
        // A pause also holds up a delayed Deactivate, as its timer isn't looked at until Resume.
        if (isPaused)
            return;
        spellAnimationController.Update();
        if (debugMode)
            ApplyChangedParameters();
        if (KAVRO_Timer.IfRunOut(ref deactivateTimer))
            Deactivate();
    }

    // --- life

    public bool PoolIfObjectActive() => isActive;

    public SimpleSpellController Activate()
    {
        isActive = true;
        // Deactivate leaves a running timer alone; without this, the last user's wait could end
        // the new user's effect.
        deactivateTimer = null;
        // Deactivate clears only the flag in this class; the player may still be paused from its
        // last use.
        Resume();
        Object.Active = true;
        return this;
    }

    /// <summary>
    /// Nothing ends here: OnFrame does it once the time is up. A second call replaces the first
    /// wait, and Activate cancels it.
    /// </summary>
    public void Deactivate(float time) => deactivateTimer = new KAVRO_Timer().Wait(time);

    /// <summary>Back into the pool, with no trace of its user.</summary>
    public void Deactivate()
    {
        isActive = false;
        isPaused = false;
        // Allowed even while one of these events is being raised: the call that is under way keeps
        // its own list of listeners.
        OnFinalSpriteReachedAction = null;
        OnFinalSpriteShownAction = null;
        OnFirstSpriteReachedAction = null;
        OnSpriteChanged = null;
        Object.Active = false;
        SetCurrentFrame(0).DeactivateReverse();
        SetColor(Colour.White).SetSpriteLayer(SortingLayer.Default).SetSortingOrder(0);
        // Goes back to its default parent before turn and scale are reset, so that these are
        // relative to that parent. The node's position, the book and the delay are not reset; the
        // next user sets them.
        Node.SetParent(defaultParent2, keepWorld: false);
        Node.LocalRotation = Quaternion.Identity;
        Node.LocalScale = Vector3.One;
        spriteContainer.LocalPosition = Vector3.Zero;
        spriteContainer.LocalRotation = Quaternion.Identity;
    }

    public void Pause()
    {
        isPaused = true;
        spellAnimationController.Pause();
    }

    public void Resume()
    {
        isPaused = false;
        spellAnimationController.Resume();
    }

    /// <summary>It stays out of the pool, so that its sound can end.</summary>
    public void HideSprite() => spellAnimationController.SetSpellAnimationParameters(SpellAnimationType.NONE, 0, 0);

    // --- what it plays

    public SpellAnimationController GetSpellAnimationController() => spellAnimationController;
    public SpellAnimationType GetSpellAnimationType() => spellAnimationController.GetSpellAnimationType();
    public int GetCurrentFrame() => spellAnimationController.GetFrame();

    public SimpleSpellController SetSpellAnimationParameters(SpellAnimationType type, int firstIndex, int lastIndex)
    {
        // Recorded with reverse off, so ActivateReverse belongs after this call, the order
        // ApplyChangedParameters keeps too.
        Remember(parameters with { firstIndex = firstIndex, lastIndex = lastIndex, reverse = false });
        spellAnimationController.SetSpellAnimationParameters(type, firstIndex, lastIndex).ActivateCurrentFrameSprit();
        return this;
    }

    /// <summary>One still frame.</summary>
    public SimpleSpellController SetSpellAnimationParameters(SpellAnimationType type, int firstIndex) =>
        SetSpellAnimationParameters(type, firstIndex, firstIndex);

    /// <summary>
    /// Shows the frame at once and raises no event. If the book has no such frame, the old picture
    /// stays, though the index is stored.
    /// </summary>
    public SimpleSpellController SetCurrentFrame(int frame)
    {
        spellAnimationController.SetCurrentFrame(frame);
        spellAnimationController.ActivateCurrentFrameSprit();
        return this;
    }

    public SimpleSpellController SetChangeDelay(float seconds)
    {
        // Written to both copies of the parameters, so that the debug mode doesn't take the
        // program's own change for one made by hand.
        Remember(parameters with { changeDelay = seconds });
        spellAnimationController.SetChangeDelay(seconds);
        return this;
    }

    /// <summary>Back and forth.</summary>
    public SimpleSpellController ActivateReverse()
    {
        Remember(parameters with { reverse = true });
        spellAnimationController.ActivateReverse();
        return this;
    }

    public SimpleSpellController DeactivateReverse()
    {
        Remember(parameters with { reverse = false });
        spellAnimationController.DeactivateReverse();
        return this;
    }

    // --- where and how

    public void SetDefaultParent(SceneNode parent) => defaultParent2 = parent;

    public SimpleSpellController SetParent(SceneNode parent)
    {
        Node.SetParent(parent);
        return this;
    }

    public SimpleSpellController SetLocalPosition(Vector3 position)
    {
        Node.LocalPosition = position;
        return this;
    }

    public SimpleSpellController SetLocalScale(Vector3 scale)
    {
        Node.LocalScale = scale;
        return this;
    }

    public SimpleSpellController SetSpriteContainerLocalPosition(Vector3 position)
    {
        spriteContainer.LocalPosition = position;
        return this;
    }

    /// <summary>As seen from the world.</summary>
    public SimpleSpellController SetSpriteContainerRotation(Quaternion rotation)
    {
        spriteContainer.Rotation = rotation;
        return this;
    }

    /// <summary>Turns it on, about one of its own axes.</summary>
    public SimpleSpellController SetSpriteContainerRotation(float angle, Vector3 axis)
    {
        // Multiplied on the right, so the axis is the container's own, and calls add up: twice 45
        // degrees make 90. The axis must have length 1.
        spriteContainer.LocalRotation *= Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(angle));
        return this;
    }

    /// <summary>
    /// Takes the camera's rotation once; a camera that turns later isn't followed.
    /// </summary>
    public SimpleSpellController FaceCamera() =>
        SetSpriteContainerRotation(ObjectReferences.cameraController.Node.Rotation);

    public SimpleSpellController SetColor(Colour colour)
    {
        spriteRenderer.Colour = colour;
        return this;
    }

    public SimpleSpellController SetSpriteLayer(SortingLayer layer)
    {
        spriteRenderer.SortingLayer = layer;
        return this;
    }

    public SimpleSpellController SetSortingOrder(int order)
    {
        spriteRenderer.Order = order;
        return this;
    }
}
