namespace KAVRO.Pet;

/// <summary>A food on the table: shakes when it is touched, is eaten when it is tapped.</summary>
public sealed class ControllerDinnerTableFoodElement : Controller2DBase, IPointerDown, IPointerClick
{
    const float ShakeSpeed = 90, ShakeWidth = 0.043f;
    const int ShakeTimes = 5;

    /// <summary>Three of them fit side by side.</summary>
    internal const float Size = 0.8f;

    [Set] SpriteRenderer mainModel = null!;
    [Set] SceneNode preloader = null!;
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
