namespace KAVRO.Pet;

/// <summary>A food on the table: shakes when it is touched, is eaten when it is tapped.</summary>
public sealed class ControllerDinnerTableFoodElement : Controller2DBase, IPointerDown, IPointerClick
{
    const float ShakeSpeed = 90, ShakeWidth = 0.043f;
    const int ShakeTimes = 5;

    /// <summary>It fits into its plate.</summary>
    const float Size = 0.54f;

    /// <summary>Above all dishes; the one that is eaten flies before the others.</summary>
    const int ServedOrder = 10;
    const int FlyingOrder = 11;

    [Set] SpriteRenderer mainModel = null!;
    [Set] SceneNode mainModelTransform = null!;
    [Set] SceneNode preloader = null!;
    [Set] SpriteRenderer shadow = null!;
    ControllerDinnerTableDish? controllerDinnerTableDish;
    ControllerHandHelper? controllerHandHelper;
    TFood tFood;
    bool shakeAnimation, isMoveToMouth;
    int shakeAnimationTimes, shakeAnimationSide;

    /// <summary>It shall be eaten.</summary>
    public event Action<ControllerDinnerTableFoodElement>? OnClickAction;

    protected override void EnableInherit() => preloader.Object.Active = true;

    protected override void DestroyInherit()
    {
        StopShaking();
        DropHand();
        if (!isMoveToMouth)
            return;
        // another one will use it
        isMoveToMouth = false;
        Node.LocalScale = Vector3.One;
        GetModifierScaleChange().Disable();
        GetModifierColorChange().Disable();
        mainModel.Colour = Colour.White;
        mainModel.Order = ServedOrder;
        shadow.Visible = true;
    }

    // --- what it is

    public void SetSprite(Sprite? sprite)
    {
        preloader.Object.Active = false;
        mainModel.Sprite = sprite;
        var served = Foods.Serve(sprite);
        mainModelTransform.LocalPosition = new(0, ((sprite?.Size.Y ?? 0) / 2 - served.Foot) / 100 * Size, 0);
        mainModel.Node.LocalEuler = new(0, 0, served.Lean);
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
        mainModel.Order = FlyingOrder;
        shadow.Visible = false;
        MoveTo(position, speed);
        GetModifierScaleChange().Enable(Vector3.Zero, 1.2f);
        GetModifierColorChange().Enable(mainModel, Colour.White.WithAlpha(0), 0.9f);
    }

    // --- touched

    public void OnPointerDown(PointerEvent e)
    {
        if (IfDestroyOrDestroyRequested())
            return;
        if (!shakeAnimation)
            (shakeAnimation, shakeAnimationSide) = (true, 1);
        shakeAnimationTimes = 0;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!IfDestroyOrDestroyRequested())
            OnClickAction?.Invoke(this);
    }

    protected override void UpdateInherit()
    {
        if (preloader.Object.Active)
            preloader.LocalRotation *= Turn.Euler(0, 0, -45 * Clock.Delta);
        if (shakeAnimation)
            Shake();
    }

    void Shake()
    {
        var model = mainModelTransform;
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
        mainModelTransform.LocalRotation = Quaternion.Identity;
    }

    public static ControllerDinnerTableFoodElement Build()
    {
        var food = new ControllerDinnerTableFoodElement();
        _ = new SceneNode("ControllerDinnerTableFoodElement")
        {
            food,
            new BoxCollider { Size = new(1.4f, 1.4f, 0.3f), Centre = new(0, 0.5f, 0) },
            new SceneNode("Shadow", -0.05f, 0, 0.12f) { (food.shadow = new(Tableware.FoodShadow) { Order = ServedOrder - 1 }) },
            (food.mainModelTransform = new("mainModel")
            {
                new SceneNode("Picture") { (food.mainModel = new() { Order = ServedOrder }) },
            }),
            (food.preloader = new("preloader", 0, 0.5f, 0) { new SpriteRenderer(Signs.Spinner) { Order = ServedOrder } }),
        };
        food.mainModel.Node.LocalScale = new(Size);
        food.shadow.Node.LocalEuler = new(90, 0, 0);
        return food;
    }
}
