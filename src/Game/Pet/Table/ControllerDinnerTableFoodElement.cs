namespace KAVRO.Pet;

/// <summary>A food on the table: shakes when it is touched, is eaten when it is tapped or dragged to the pet's mouth.</summary>
public sealed class ControllerDinnerTableFoodElement : Controller2DBase, IPointerDown, IPointerUp, IPointerClick
{
    const float ShakeSpeed = 90, ShakeWidth = 0.043f;
    const int ShakeTimes = 5;

    /// <summary>Pixels that the finger goes before the food follows it.</summary>
    const float DragStart = 40;

    /// <summary>Three of them fit side by side.</summary>
    internal const float Size = 0.8f;

    [Set] SpriteRenderer mainModel = null!;
    [Set] SceneNode preloader = null!;
    ControllerDinnerTableDish? controllerDinnerTableDish;
    ControllerHandHelper? controllerHandHelper;
    TFood tFood;
    bool shakeAnimation, isMoveToMouth, isDragged;
    int shakeAnimationTimes, shakeAnimationSide;
    PointerEvent? finger;

    /// <summary>It shall be eaten.</summary>
    public event Action<ControllerDinnerTableFoodElement>? OnClickAction;

    /// <summary>It was dragged somewhere and let go.</summary>
    public event Action<ControllerDinnerTableFoodElement>? OnDropAction;

    protected override void EnableInherit() => preloader.Object.Active = true;

    protected override void DestroyInherit()
    {
        StopShaking();
        DropHand();
        (finger, isDragged) = (null, false);
        if (!isMoveToMouth)
            return;
        // another one will use it
        isMoveToMouth = false;
        Node.LocalScale = Vector3.One;
        GetModifierScaleChange().Disable();
        GetModifierColorChange().Disable();
        mainModel.Colour = Colour.White;
    }

    // --- what it is

    public void SetSprite(Sprite? sprite)
    {
        preloader.Object.Active = false;
        mainModel.Sprite = sprite;
        mainModel.Node.LocalPosition = new(0, ((sprite?.Size.Y ?? 0) / 2 - Foods.Serve(sprite).Foot) / 100 * Size, 0);
    }

    public Sprite? GetSprite() => mainModel.Sprite;
    public void SetLinkToDish(ControllerDinnerTableDish dish) => controllerDinnerTableDish = dish;
    public ControllerDinnerTableDish GetLinkToDish() => controllerDinnerTableDish!;

    public ControllerDinnerTableFoodElement SetTFood(TFood value)
    {
        tFood = value;
        return this;
    }

    public TFood GetTFood() => tFood;

    /// <summary>Shows a beginner where to tap, until it is eaten.</summary>
    public void SetControllerHandHelper(ControllerHandHelper hand) => controllerHandHelper = hand;

    void DropHand()
    {
        controllerHandHelper?.Destroy();
        controllerHandHelper = null;
    }

    // --- where it goes

    public void MoveTo(Vector3 position, float speed) => GetModifier<ModifierMoveTo>().Activate(position, new() { moveSpeed = speed });

    public void MoveToMouth(Vector3 position, float speed)
    {
        DropHand();
        isMoveToMouth = true;
        MoveTo(position, speed);
        GetModifierScaleChange().Enable(Vector3.Zero, 1.2f);
        GetModifierColorChange().Enable(mainModel, Colour.White.WithAlpha(0), 0.9f);
    }

    // --- touched

    /// <summary>It hangs on the finger.</summary>
    public bool IfDragged() => isDragged && finger != null;

    public void OnPointerDown(PointerEvent e)
    {
        if (IfDestroyOrDestroyRequested())
            return;
        (finger, isDragged) = (e, false);
        if (!shakeAnimation)
            (shakeAnimation, shakeAnimationSide) = (true, 1);
        shakeAnimationTimes = 0;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!isDragged && !IfDestroyOrDestroyRequested())
            OnClickAction?.Invoke(this);
    }

    public void OnPointerUp(PointerEvent e)
    {
        finger = null;
        if (isDragged && !IfDestroyOrDestroyRequested())
            OnDropAction?.Invoke(this);
    }

    protected override void UpdateInherit()
    {
        if (preloader.Object.Active)
            preloader.LocalRotation *= Turn.Euler(0, 0, -45 * Clock.Delta);
        if (shakeAnimation)
            Shake();
        if (finger != null && !IfDestroyOrDestroyRequested())
            Follow(finger);
    }

    /// <summary>Held by its middle, at its own depth.</summary>
    void Follow(PointerEvent finger)
    {
        if (Camera.Main is not { } camera || !isDragged && Vector2.Distance(finger.Position, finger.PressPosition) < DragStart)
            return;
        isDragged = true;
        GetModifier<ModifierMoveTo>().Deactivate();
        var under = camera.FromScreen(new(finger.Position, camera.ToScreen(Node.Position).Z)) - new Vector3(0, Size, 0);
        Node.Position = Vector3.Lerp(Node.Position, under, 0.4f);
    }

    void Shake()
    {
        var model = mainModel.Node;
        var before = model.LocalRotation.Z;
        model.LocalRotation *= Turn.Euler(0, 0, ShakeSpeed * shakeAnimationSide * Clock.Delta);
        var now = model.LocalRotation.Z;
        if (shakeAnimationTimes >= ShakeTimes)
        {
            if (before * now <= 0)
                StopShaking();
        }
        else if (now * shakeAnimationSide > ShakeWidth)
        {
            shakeAnimationSide = -shakeAnimationSide;
            shakeAnimationTimes++;
        }
    }

    void StopShaking()
    {
        shakeAnimation = false;
        mainModel.Node.LocalRotation = Quaternion.Identity;
    }

    public static ControllerDinnerTableFoodElement Build()
    {
        var food = new ControllerDinnerTableFoodElement();
        _ = new SceneNode("ControllerDinnerTableFoodElement")
        {
            food,
            new BoxCollider { Size = new(1.5f, 1.6f, 0.3f), Centre = new(0, 0.8f, 0) },
            new SceneNode("mainModel") { (food.mainModel = new() { Order = 10 }) },
            (food.preloader = new("preloader", 0, 0.8f, 0) { new SpriteRenderer(Signs.Spinner) { Order = 10 } }),
        };
        food.mainModel.Node.LocalScale = new(Size);
        return food;
    }
}
