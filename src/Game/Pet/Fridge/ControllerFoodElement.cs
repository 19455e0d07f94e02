/*
 * Shows one food with its shadow and price data, and animates the copy that drops into the basket.
 * PanelFridge takes elements from a pool, fills them through the chained setters and ends with
 * SetSprite, which also puts away the spinner. A bought copy goes through MoveToBasket instead:
 * the mover's finish event leads it from the leap to the fall, and UpdateInherit speeds up that
 * fall. EnableInherit and DestroyInherit undo what an earlier use left behind, so new state needs
 * a reset there too.
 */
namespace KAVRO.Pet;

/// <summary>A food on a shelf of the fridge, and once bought a copy that flies into the basket.</summary>
public sealed class ControllerFoodElement : ButtonControllerScalable
{
    public enum MoveToBasketStep { NONE, UP_RIGHT, UP_LEFT, DOWN }

    /// <summary>Units a second as it leaps and as it begins to fall, and how much faster it falls each second.</summary>
    const float Speed = 500;
    const float Gravity = 3600;

    [Set] UiImage mainModel;
    [Set] UiImage shadow;
    [Set] ControllerPreloader preloader;
    UiGroup? mainModelCanvasGroup;
    /// <summary>
    /// Set only while the food falls. It is the same object that the mover was given, so raising
    /// its speed here changes the running move.
    /// </summary>
    MoveToBase.Settings? fall;
    MoveToBasketStep moveToBasketStep;
    float basketBottom;
    TFood tFood;
    bool isRightSide;
    int price;

    /// <summary>
    /// A pooled element may have been in the basket before, so its step and shadow are put back,
    /// and the spinner shows until SetSprite is called.
    /// </summary>
    protected override void EnableInherit()
    {
        base.EnableInherit();
        moveToBasketStep = MoveToBasketStep.NONE;
        preloader.Active(2, 0);
        shadow.Object.Active = true;
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        // MoveToBasket turned taps off through this group; left in place, it would keep the
        // element deaf when it is used again.
        mainModelCanvasGroup?.RemoveFromObject();
        mainModelCanvasGroup = null;
        GetMoveTo().Deactivate();
        // Needed when the element goes before its fall has ended. Removing a listener that is not
        // there does nothing.
        GetMoveTo().OnMovingFinishAction -= ListenerMovingFinish;
        fall = null;
    }

    // --- what it is

    public ControllerFoodElement SetTFood(TFood value)
    {
        tFood = value;
        return this;
    }

    public ControllerFoodElement SetPrice(int value)
    {
        price = value;
        return this;
    }

    public ControllerFoodElement SetLocationSide(bool isRight)
    {
        isRightSide = isRight;
        return this;
    }

    public TFood GetTFood() => tFood;
    public int GetPrice() => price;
    public bool IfLocationSideRight() => isRightSide;
    public Sprite? GetSprite() => mainModel.Sprite;

    /// <summary>Stands the food on its place; its shadow falls on the wall behind it.</summary>
    public void SetSprite(Sprite? sprite)
    {
        var size = sprite?.Size ?? default;
        mainModel.Sprite = sprite;
        shadow.Sprite = sprite;
        mainModel.Rect.SizeDelta = size;
        shadow.Rect.SizeDelta = size;
        // The pictures hang from their top edge (pivot 0.5, 1). With a height of 200 and an
        // UprightFoot of 10 the top stands at 190 and the lower edge at -10.
        var top = size.Y - Foods.Serve(sprite).UprightFoot;
        mainModel.Rect.AnchoredPosition = new(0, top);
        shadow.Rect.AnchoredPosition = new(15, top - 4.5f);
        preloader.Deactivate(2, 0);
    }

    // --- where it goes

    public void MoveTo(float x, float y, MoveToBase.Settings settings) => GetMoveTo().Activate(new Vector3(x, y, 0), settings);

    /// <summary>Up in a leap, then down onto the heap. From now on it takes no taps.</summary>
    public void MoveToBasket(bool moveRight, float basketBottom)
    {
        this.basketBottom = basketBottom;
        shadow.Object.Active = false;
        mainModelCanvasGroup = Object.GetOrAdd<UiGroup>();
        mainModelCanvasGroup.Interactable = mainModelCanvasGroup.BlocksTaps = false;
        moveToBasketStep = moveRight ? MoveToBasketStep.UP_RIGHT : MoveToBasketStep.UP_LEFT;
        // A food from the left column rises straight up, one from the right also goes 220 to the
        // left. With the panel's columns at -100 and 300 they come down at -100 and 80.
        var place = Rect.AnchoredPosition + new Vector2(moveRight ? 0 : -220, 200);
        GetMoveTo().OnMovingFinishAction += ListenerMovingFinish;
        MoveTo(place.X, place.Y, new() { moveSpeed = Speed });
    }

    protected override void UpdateInherit()
    {
        base.UpdateInherit();
        // The fall starts at 500 and gains 3600 a second, so after a quarter of a second it goes
        // at 1400.
        if (fall != null)
            fall.moveSpeed += Gravity * Clock.Delta;
    }

    /// <summary>
    /// Called at the end of both moves: the first time it starts the fall, the second time it lets
    /// go of the mover. The step must change before the fall starts, as it tells the two apart.
    /// </summary>
    void ListenerMovingFinish(MoveToBase mover)
    {
        if (moveToBasketStep == MoveToBasketStep.DOWN)
        {
            fall = null;
            mover.OnMovingFinishAction -= ListenerMovingFinish;
            return;
        }
        moveToBasketStep = MoveToBasketStep.DOWN;
        MoveTo(Rect.AnchoredPosition.X, basketBottom, fall = new() { moveSpeed = Speed });
    }

    public static ControllerFoodElement Build()
    {
        var food = new ControllerFoodElement { CountsEachClick = true };
        _ = new UiRect("ControllerFoodElement", 0, 0, 0, 0)
        {
            food,
            new UiRect(food.shadow = new() { Colour = Palette.Outline.WithAlpha(0.3f) }).PivotAt(0.5f, 1),
            new UiRect(food.mainModel = new(null, takesTaps: true)).PivotAt(0.5f, 1),
            new UiRect("Preloader", 0, 100, 90, 90) { (food.preloader = new()), (food.preloader.mainModel = new(Signs.Spinner)) },
        };
        food.Node.LocalScale = new(1.6f);
        return food;
    }
}
