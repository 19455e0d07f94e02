using KAVRO.Services;

namespace KAVRO.Pet;

/// <summary>The open fridge: one department at a time on three shelves, and a basket for what is bought.</summary>
public sealed partial class PanelFridge : PanelBase
{
    public enum Department { NONE, Fruit, Beverage, Meat, Candy, Vegetables }

    /// <summary>In the order in which the arrows go through them.</summary>
    static readonly OrderedDictionary<Department, TFood[]> departments = new()
    {
        [Department.Fruit] = [TFood.Apple, TFood.Banana, TFood.Orange, TFood.Pineapple, TFood.Strawberry, TFood.Watermelon],
        [Department.Beverage] = [TFood.Yogurt, TFood.OrangeJuice, TFood.Lemonade, TFood.Shake, TFood.HotChocolate, TFood.Milk],
        [Department.Meat] = [TFood.Chicken, TFood.Chips, TFood.FrenchFries, TFood.Hamburger, TFood.Hotdog, TFood.Pizza],
        [Department.Candy] = [TFood.Cake, TFood.Chocolate, TFood.Donuts, TFood.Icecream, TFood.Lollipop, TFood.Porridge],
        [Department.Vegetables] = [TFood.Brocade, TFood.Carrot, TFood.Cocumber, TFood.Corn, TFood.Onion, TFood.Tomato],
    };

    /// <summary>What the three shelves hold at a time: two foods each, from the top.</summary>
    const int FoodsOnPage = 6;

    static readonly (Department Department, TFood[] Foods)[] pages = PagesOf(departments);

    const float BasketFloor = -900;
    const float BasketFull = -750;
    const float BasketStep = 25;
    const float SlideSpeed = 2000;
    const float DoorSpeed = 3;

    /// <summary>How far to the side foods begin as they slide in, and end as they slide out.</summary>
    const float SlideInFrom = 1500;
    const float SlideOutTo = 2500;

    RepositoryFood repositoryFood;
    List<ControllerFoodElement> controllerFoodElementList = [];
    int shelf1PriceValue;
    int shelf2PriceValue;
    int shelf3PriceValue;
    int currentPage;
    TFood needBuyFood;
    float basketBottomLeftSide = BasketFloor;
    float basketBottomRightSide = BasketFloor;
    bool isAllElementsHidden;

    public event Action? OnActionClose;
    public event Action<TAnalyticsOpenPlace>? OnActionMoreCoins;
    public event Action<ControllerFoodElement>? OnActionFoodClick;

    protected override void InitializeInherit()
    {
        repositoryFood = GetSelector().Repository<RepositoryFood>();
        AddControllerForCreate(GetSelector().Repository<RepositoryFridge>().GetControllerFoodElement(), containerFood, usePool: true);
        buttonCoins.ActivateAutoUpdate(GetSelector().GetSettings<SettingsItems>(), GetSelector().GetManager<ManagerEffects>(), this);
        closeButton.OnClickAction += _ => OnActionClose?.Invoke();
        buttonCoins.OnClickAction += _ => OnActionMoreCoins?.Invoke(TAnalyticsOpenPlace.PanelFridge_Button_Coins);
        foreach (var button in (ButtonController[])[nextDepartment, prevDepartment])
            button.SetClickTimeout(0.3f);
        nextDepartment.OnClickAction += _ => ShowNeighbour(1);
        prevDepartment.OnClickAction += _ => ShowNeighbour(-1);
    }

    protected override void EnableInherit()
    {
        // it swings open: seen from the front, a door grows narrow
        door.LocalScale = Vector3.One;
        door.Object.GetOrAdd<ModifierScaleChange>().Enable(new(0, 1, 1), DoorSpeed);
    }

    public void SetPrices(int shelf1, int shelf2, int shelf3)
    {
        shelf1PriceValue = shelf1;
        shelf2PriceValue = shelf2;
        shelf3PriceValue = shelf3;
        Show(shelf1Price, shelf1);
        Show(shelf2Price, shelf2);
        Show(shelf3Price, shelf3);
    }

    void Show(UiText label, int price)
    {
        var items = GetSelector().GetSettings<SettingsItems>();
        label.Text = $"{price}";
        label.Object.Get<PriceLook>()!.CanPay = () => items.IfEnough(TItem.Coins, price);
    }

    // --- departments

    /// <summary>A department with more foods than the shelves hold goes on behind the next arrow.</summary>
    public static (Department Department, TFood[] Foods)[] PagesOf(IEnumerable<KeyValuePair<Department, TFood[]>> departments) =>
    [
        .. from department in departments
           from foods in department.Value.Chunk(FoodsOnPage)
           select (department.Key, foods),
    ];

    /// <summary>The department of a food that the player was sent to buy; with none he only looks round.</summary>
    public void ActivateDepartment(TFood food)
    {
        needBuyFood = food;
        if (food == TFood.None)
            closeButton.AttractAttentionAnimationStart(1.5f);
        ActivateDepartment(departments.FirstOrDefault(department => department.Value.Contains(food)).Key, food, 0);
    }

    /// <param name="slideFromSide">1: the new foods come from the right, -1: from the left, 0: they are there.</param>
    public void ActivateDepartment(Department department, TFood food, int slideFromSide)
    {
        var wanted = Array.FindIndex(pages, page => page.Department == department && page.Foods.Contains(food));
        var first = Array.FindIndex(pages, page => page.Department == department);
        ShowPage(Math.Max(0, wanted >= 0 ? wanted : first), food, slideFromSide);
    }

    void ShowPage(int page, TFood food, int slideFromSide)
    {
        foreach (var old in controllerFoodElementList)
        {
            old.Destroy(1);
            var away = slideFromSide < 0 ? SlideOutTo : -SlideOutTo;
            old.MoveTo(away, old.Rect.AnchoredPosition.Y, new() { moveSpeed = SlideSpeed });
        }
        controllerFoodElementList = [];
        currentPage = page;
        var foods = pages[page].Foods;
        for (var i = 0; i < foods.Length; i++)
        {
            var (shelf, price) = i <= 1 ? (shelf1, shelf1PriceValue) : i <= 3 ? (shelf2, shelf2PriceValue) : (shelf3, shelf3PriceValue);
            var isRight = i % 2 == 1;
            var slot = shelf.AnchoredPosition + new Vector2(isRight ? 300 : -100, -5);
            var button = GetControllerFoodElement(slot + new Vector2(slideFromSide * SlideInFrom, 0));
            if (slideFromSide != 0)
                button.MoveTo(slot.X, slot.Y, new() { moveSpeed = SlideSpeed });
            button.SetTFood(foods[i]).SetLocationSide(isRight).SetPrice(price).SetSprite(repositoryFood.GetFoodSprite(foods[i]));
            if (foods[i] == food)
                button.AttractAttentionAnimationStart(1);
            controllerFoodElementList.Add(button);
        }
        if (food == TFood.None || foods.Contains(food))
            nextDepartment.AttractAttentionAnimationStop();
        else
            nextDepartment.AttractAttentionAnimationStart(1);
    }

    void ShowNeighbour(int side) => ShowPage((currentPage + side + pages.Length) % pages.Length, needBuyFood, side);

    public int GetCurrentDepartmentIndex() => departments.IndexOf(pages[currentPage].Department);

    /// <summary>A new button at that place; its taps are told.</summary>
    public ControllerFoodElement GetControllerFoodElement(Vector2 position)
    {
        var food = Create<ControllerFoodElement>(new(position, 0));
        food.OnClickAction += _ => OnActionFoodClick?.Invoke(food);
        return food;
    }

    // --- buying

    /// <summary>Drops one into the basket. The heaps of both sides grow until they are full.</summary>
    public void BuyFood(ControllerFoodElement button)
    {
        if (button.GetTFood() == needBuyFood)
        {
            closeButton.AttractAttentionAnimationStart(1.5f);
            button.AttractAttentionAnimationStop();
            needBuyFood = TFood.None;
        }
        var bought = GetControllerFoodElement(button.Rect.AnchoredPosition);
        bought.SetSprite(button.GetSprite());
        bought.Node.SiblingIndex = 9999;
        // a heap, not a tower
        bought.Node.LocalEuler = new(0, 0, Chance.Real(-16, 16));
        ref var bottom = ref button.IfLocationSideRight() ? ref basketBottomRightSide : ref basketBottomLeftSide;
        bought.MoveToBasket(!button.IfLocationSideRight(), bottom);
        if (bottom < BasketFull)
            bottom += BasketStep;
    }

    // --- while another panel lies on top

    public void HideAllElements() => SetElementsHidden(true);
    public void ShowAllElements() => SetElementsHidden(false);
    public bool IfAllElementsHidden() => isAllElementsHidden;

    void SetElementsHidden(bool value)
    {
        isAllElementsHidden = value;
        foreach (var button in (ButtonController[])[closeButton, nextDepartment, prevDepartment, buttonCoins])
            button.Object.Active = !value;
    }
}
