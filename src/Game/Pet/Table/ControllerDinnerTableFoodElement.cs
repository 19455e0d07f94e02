namespace KAVRO.Pet;

/// <summary>A food on the table: shakes when it is touched, and is eaten when it is tapped.</summary>
public sealed class ControllerDinnerTableFoodElement : Controller2DBase, IPointerDown, IPointerUp
{
    const float ShakeSpeed = 90;
    const float ShakeWidth = 0.043f;
    const int ShakeTimes = 5;

    /// <summary>It fits into its plate.</summary>
    const float Size = 0.54f;

    /// <summary>Above all dishes; the one that is eaten flies before the others.</summary>
    const int ServedOrder = 10;
    const int FlyingOrder = 11;

    /// <summary>As large as it must be to fit into the mouth.</summary>
    const float MouthfulSize = 0.72f;

    /// <summary>Seconds from the tap to the first bite at the latest, and between two bites.</summary>
    const float FirstBite = 0.66f;
    const float BiteSeconds = 0.1f;

    /// <summary>What each bite leaves of it.</summary>
    static readonly float[] leftovers = [0.7f, 0.4f, 0];

    [Set] SpriteRenderer mainModel;
    [Set] SceneNode mainModelTransform;
    [Set] SceneNode preloader;
    [Set] SpriteRenderer shadow;
    ControllerDinnerTableDish? controllerDinnerTableDish;
    ControllerHandHelper? controllerHandHelper;
    TFood tFood;
    bool shakeAnimation;
    bool isMoveToMouth;
    int shakeAnimationTimes;
    int shakeAnimationSide;
    Func<Vector3> mouth;
    Vector3 flownFrom;
    float flight;
    float height;
    float flownFor;
    float bittenFor;

    /// <summary>It shall be eaten.</summary>
    public event Action<ControllerDinnerTableFoodElement>? OnClickAction;

    protected override void EnableInherit() => preloader.Object.Active = true;

    protected override void DestroyInherit()
    {
        StopShaking();
        DropHand();
        shadow.Visible = true;
        if (!isMoveToMouth)
            return;
        // another one will use it
        isMoveToMouth = false;
        mainModel.Node.LocalScale = new(Size);
        mainModel.Order = ServedOrder;
    }

    // --- what it is

    public void SetSprite(Sprite? sprite)
    {
        preloader.Object.Active = false;
        mainModel.Sprite = sprite;
        var served = Foods.Serve(sprite);
        height = ((sprite?.Size.Y ?? 0) / 2 - served.Foot) / 100 * Size;
        mainModelTransform.LocalPosition = new(0, height, 0);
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

    /// <summary>The mouth may move: the pet sits down, or turns its head.</summary>
    public void MoveToMouth(Func<Vector3> mouth, float speed)
    {
        DropHand();
        isMoveToMouth = true;
        mainModel.Order = FlyingOrder;
        shadow.Visible = false;
        this.mouth = mouth;
        GetModifier<ModifierMoveTo>().Deactivate();
        flownFrom = Node.Position;
        flight = Math.Clamp(Vector3.Distance(flownFrom, mouth()) / speed, 0.1f, FirstBite);
        flownFor = 0;
        bittenFor = 0;
    }

    /// <summary>It is in the mouth, and gets smaller bite by bite.</summary>
    public bool IfBitten() => bittenFor > 0;

    void Fly()
    {
        flownFor += Clock.Delta;
        var left = Math.Max(0, 1 - flownFor / flight);
        Node.Position = Vector3.Lerp(mouth(), flownFrom, left);
        if (left == 0)
            bittenFor += Clock.Delta;
        var bites = (int)MathF.Ceiling(bittenFor / BiteSeconds);
        var size = bites == 0 ? 1 : leftovers[Math.Min(bites, leftovers.Length) - 1];
        mainModel.Node.LocalScale = new(Size * size * float.Lerp(MouthfulSize, 1, left));
        // on the plate it stands on its place; in the mouth it has that in its middle
        mainModelTransform.LocalPosition = new(0, height * left, 0);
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

    /// <summary>Wherever the finger is by then: a tap may slip, and the food may still be sliding into its place.</summary>
    public void OnPointerUp(PointerEvent e)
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
        if (isMoveToMouth)
            Fly();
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
