namespace KAVRO.Framework;

/// <summary>
/// A flip-book in the scene. Taken into use it is as new: white, unturned, in its own size, without listeners. Setters give
/// it back, so that what differs is said in one expression.
/// </summary>
public class ControllerAnimationSprite2D : Controller2DBase
{
    /// <summary>Shows the frames; it stands on a child, which the container's setters move and turn.</summary>
    [Set] public IPictured spriteRenderer;

    readonly KAVRO_Timer activateDelayTimer = new();
    ControllerSpriteAnimationChangeHelper spriteChangeHelper;
    SceneNode? defaultParent2;
    SortingLayer defaultSortingLayer;
    bool layerChanged;
    bool isDestroyOnFinalSpriteShownAction;
    bool isAnimationEnabled;
    bool isDelayed;

    public event Action<ControllerAnimationSprite2D>? OnFinalSpriteReachedAction, OnFinalSpriteShownAction, OnFirstSpriteReachedAction, OnSpriteChanged;

    Component Renderer => (Component)spriteRenderer;
    SceneNode Container => Renderer.Node;

    /// <summary>A template that shows its frames in the scene.</summary>
    public static T InScene<T>(string name) where T : ControllerAnimationSprite2D, new()
    {
        var picture = new SpriteRenderer();
        var flipBook = new T { spriteRenderer = picture };
        _ = new SceneNode(name) { flipBook, new SceneNode("Sprite") { picture } };
        return flipBook;
    }

    // --- life

    protected override void InitializeInherit()
    {
        spriteChangeHelper = new(spriteRenderer);
        defaultParent2 = Node.Parent;
        defaultSortingLayer = (spriteRenderer as SpriteRenderer)?.SortingLayer ?? default;
        spriteChangeHelper.OnFinalSpriteReachedAction += () => OnFinalSpriteReachedAction?.Invoke(this);
        spriteChangeHelper.OnFinalSpriteShownAction += () =>
        {
            OnFinalSpriteShownAction?.Invoke(this);
            if (isDestroyOnFinalSpriteShownAction)
                Destroy();
        };
        spriteChangeHelper.OnFirstSpriteReachedAction += () => OnFirstSpriteReachedAction?.Invoke(this);
        spriteChangeHelper.OnSpriteChanged += () => OnSpriteChanged?.Invoke(this);
    }

    protected override void EnableInherit()
    {
        isAnimationEnabled = isDestroyOnFinalSpriteShownAction = isDelayed = false;
        // a delay that never ended has left it off
        Renderer.Object.Active = true;
        spriteChangeHelper.Resume();
        spriteChangeHelper.DeactivateReverse();
        OnFinalSpriteReachedAction = OnFinalSpriteShownAction = OnFirstSpriteReachedAction = OnSpriteChanged = null;
        Container.LocalPosition = Vector3.Zero;
        Container.LocalRotation = Quaternion.Identity;
        (Node.LocalRotation, Node.LocalScale, spriteRenderer.Colour) = (Quaternion.Identity, Vector3.One, Colour.White);
        if (spriteRenderer is SpriteRenderer inScene)
            (inScene.Order, inScene.SortingLayer) = (0, defaultSortingLayer);
        if (layerChanged)
            Node.SetLayerToAllChildren(TLayer.Default);
        layerChanged = false;
    }

    protected override void DestroyInherit() => Node.SetParent(defaultParent2);
    protected override void PauseInherit() => spriteChangeHelper.Pause();
    protected override void ResumeInherit() => spriteChangeHelper.Resume();

    protected override void UpdateInherit()
    {
        if (!isAnimationEnabled || isDelayed && !activateDelayTimer.IfReady())
            return;
        if (isDelayed)
            Renderer.Object.Active = true;
        isDelayed = false;
        spriteChangeHelper.Update();
    }

    // --- the animation

    /// <summary>Begins with frame 0, whatever the first index. A last index of -1, or beyond the end, is the last frame.</summary>
    public ControllerAnimationSprite2D EnableAnimation(Sprite?[] sprites, int firstIndex, int lastIndex, float changeDelay)
    {
        isAnimationEnabled = true;
        spriteChangeHelper.SetSprites(sprites);
        spriteChangeHelper.SetCurrentFrame(0);
        spriteChangeHelper.SetChangeDelay(changeDelay);
        var last = Math.Max(sprites.Length - 1, 0);
        return SetSpellAnimationParameters(Math.Clamp(firstIndex, 0, last), (uint)lastIndex > last ? last : lastIndex);
    }

    /// <summary>The frame that is shown stays.</summary>
    public ControllerAnimationSprite2D DisableAnimation() => Do(() => isAnimationEnabled = false);

    public ControllerAnimationSprite2D SetSpellAnimationParameters(int firstIndex, int lastIndex)
    {
        spriteChangeHelper.SetSpellAnimationParameters(firstIndex, lastIndex);
        return ActivateCurrentFrameSprite();
    }

    public ControllerAnimationSprite2D SetChangeDelay(float seconds) => Do(() => spriteChangeHelper.SetChangeDelay(seconds));

    /// <summary>To and fro; to be called after the animation has been enabled.</summary>
    public ControllerAnimationSprite2D ActivateReverse() => Do(spriteChangeHelper.ActivateReverse);
    public ControllerAnimationSprite2D DeactivateReverse() => Do(spriteChangeHelper.DeactivateReverse);
    public ControllerAnimationSprite2D SetCurrentFrame(int index) => Do(() => spriteChangeHelper.SetCurrentFrame(index));
    public ControllerAnimationSprite2D ActivateCurrentFrameSprite() => Do(spriteChangeHelper.ActivateCurrentFrameSprite);
    public ControllerAnimationSprite2D HideSprite() => Do(spriteChangeHelper.HideSprite);
    public ControllerAnimationSprite2D SetSprite(Sprite? sprite) => Do(() => spriteRenderer.Sprite = sprite);

    public int GetCurrentFrame() => spriteChangeHelper.GetFrame();
    public int GetFrame() => spriteChangeHelper.GetFrame();
    public ControllerSpriteAnimationChangeHelper GetSpriteChangeController() => spriteChangeHelper;

    /// <summary>Nothing is seen until then.</summary>
    public ControllerAnimationSprite2D SetActivateDelay(float seconds)
    {
        isDelayed = true;
        activateDelayTimer.Wait(seconds);
        Renderer.Object.Active = false;
        return this;
    }

    /// <summary>For one run: it ends when the last frame has had its time.</summary>
    public ControllerAnimationSprite2D SetDestroyOnFinalSpriteShownAction(bool value) => Do(() => isDestroyOnFinalSpriteShownAction = value);

    // --- its look and place

    public ControllerAnimationSprite2D SetColor(Colour colour) => Do(() => spriteRenderer.Colour = colour);
    public ControllerAnimationSprite2D SetLocalScale(Vector3 value) => Do(() => Node.LocalScale = value);
    public ControllerAnimationSprite2D SetLocalPosition(Vector3 value) => Do(() => Node.LocalPosition = value);
    public ControllerAnimationSprite2D SetSpriteContainerLocalPosition(Vector3 value) => Do(() => Container.LocalPosition = value);

    public ControllerAnimationSprite2D SetSpriteContainerRotation(Quaternion rotation) => Do(() => Container.Rotation = rotation);

    /// <summary>Seen from the scene, whatever the controller's own turn.</summary>
    public ControllerAnimationSprite2D SetSpriteContainerRotation(float angle, Vector3 axis) =>
        SetSpriteContainerRotation(Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(angle)));

    public ControllerAnimationSprite2D SetParent(SceneNode parent) => Do(() => Node.SetParent(parent));

    /// <summary>Where it returns to when it is destroyed.</summary>
    public ControllerAnimationSprite2D SetDefaultParent(SceneNode parent) => Do(() => defaultParent2 = parent);

    public ControllerAnimationSprite2D SetSortingLayer(string name) => Do(() => (spriteRenderer as SpriteRenderer)?.SetSortingLayer(name));

    public ControllerAnimationSprite2D SetSortingOrder(int order)
    {
        if (spriteRenderer is SpriteRenderer inScene)
            inScene.Order = order;
        return this;
    }

    public ControllerAnimationSprite2D SetLayer(TLayer layer)
    {
        layerChanged = true;
        Node.SetLayerToAllChildren(layer);
        return this;
    }

    ControllerAnimationSprite2D Do(Action change)
    {
        change();
        return this;
    }
}

/// <summary>A flip-book on a canvas.</summary>
public class ControllerAnimationSpriteUi : ControllerAnimationSprite2D
{
    MoveToUi? hashMoveTo;

    public UiRect GetRectTransform() => Rect;
    public MoveToUi GetMoveTo() => hashMoveTo ??= Object.GetOrAdd<MoveToUi>();
}
