using KAVRO.Home;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>A meal: up to three foods on plates, more at the arrows. What is tapped flies into the pet's mouth.</summary>
public sealed class ModuleDinnerTable : ModuleBase
{
    enum ScrollSide { NONE, RIGHT, LEFT }

    const float MoveSpeed = 5;
    const float DishLeaves = 10;
    const float HandAboveTable = 2.6f;

    /// <summary>Out of the lower lip, so that none hides the nose.</summary>
    const float CrumbsBelow = 0.1f;

    /// <summary>Seconds until the table closes: when nothing happens, and after a beginner's bite.</summary>
    const float AutoDeactivateDelay = 12;
    const float TrainDeactivateDelay = 3;

    /// <summary>Up to that level any food fills the pet; later it adds something between the other two.</summary>
    const int LastLevelOfFullMeals = 2;
    const float SmallestMeal = 0.25f;
    const float LargestMeal = 0.75f;

    /// <summary>Who eats with less in his stomach grows by it.</summary>
    const float Hungry = 0.7f;

    static readonly Vector3 positionLeftHide = new(-5.2f, 4.45f, -1.03f);
    static readonly Vector3 positionRightHide = new(4.24f, 4.45f, -1.03f);
    static readonly Vector3 dishOffset = new(-0.066f, 0.15f, 0);

    /// <summary>Of the left, the middle and the right slot, and the order of their dishes when the table is laid.</summary>
    static readonly Vector3[] positions = [new(-2.2f, 4.45f, -1.03f), new(-0.48f, 4.5f, -2.41f), new(1.24f, 4.45f, -1.03f)];
    static readonly int[] laidOrders = [0, 2, 6];

    /// <summary>Onto the food itself, where the card of its task doesn't cover the hand.</summary>
    static readonly Vector3 fromTip = new(-0.1f, 0.3f, 0);

    readonly ControllerDinnerTableFoodElement?[] controllerDinnerTableFoodElements = new ControllerDinnerTableFoodElement?[3];
    RepositoryFood repositoryFood;
    SettingsFridge settingsFridge;
    ManagerDinnerTable managerDinnerTable;
    PanelDinnerTable panelDinnerTable;
    PlayerAnimationDinnerTable playerAnimationDinnerTable;
    ControllerDinnerTableFoodElement? eaten;
    KAVRO_Timer? autoDeactivateTimer;
    int currentIndex;

    public event Action? OnFridgeLinkClickAction;

    static ControllerPlayer Pet => InHome.Pet;

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        repositoryFood = selector.Repository<RepositoryFood>();
        settingsFridge = selector.GetSettings<SettingsFridge>();
        managerDinnerTable = selector.GetManager<ManagerDinnerTable>();
        managerDinnerTable.OnClickAction += ListenerFoodClickAction;
        ResetAutoDeactivateTimer();

        panelDinnerTable = selector.InterfaceCanvas
            .AddPanel(selector.Repository<RepositoryDinnerTable>().GetPanelDinnerTable(), Vector2.Zero);
        panelDinnerTable.OnNextClickAction += () => ScrollFood(ScrollSide.RIGHT);
        panelDinnerTable.OnPrevClickAction += () => ScrollFood(ScrollSide.LEFT);
        panelDinnerTable.OnFridgeLinkClickAction += () => OnFridgeLinkClickAction?.Invoke();
        panelDinnerTable.Enable();

        GameEngine.PanelClose().OnCloseButtonClickAction += GameEngine.ActivateFreeRoam;
        playerAnimationDinnerTable = Pet.AnimationController<PlayerAnimationDinnerTable>();
        playerAnimationDinnerTable.SetIsHungry(true);
    }

    protected override void DestroyInherit()
    {
        panelDinnerTable.Destroy();
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        Pet.Watch(null);
    }

    public static bool IfTrainMode() => GameEngine.GetSettingsLevel().IfNewcomer();

    public void ResetAutoDeactivateTimer()
    {
        if (!IfTrainMode())
            autoDeactivateTimer = new KAVRO_Timer().Wait(AutoDeactivateDelay);
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref autoDeactivateTimer))
            return;
        GameEngine.ActivateFreeRoam();
    }

    // --- laying the table

    /// <summary>With the wanted food in the middle, if there is more than the table holds.</summary>
    public void ShowFood(TFood wanted)
    {
        var stock = settingsFridge.GetFoodAll();
        if (stock.Count > 0)
        {
            currentIndex = Math.Max(0, stock.IndexOf(wanted));
            if (wanted != TFood.None && stock.Count > 3)
                currentIndex = Wrap(currentIndex - 1, stock.Count);
            ScrollFood(ScrollSide.NONE);
            panelDinnerTable.HideButtonFridgeLink();
        }
        else
            panelDinnerTable.ShowButtonFridgeLink();
        ShowScrollButtons(stock.Count > 3);
        if (IfTrainMode())
            foreach (var food in controllerDinnerTableFoodElements)
                food?.SetControllerHandHelper(PointAt(food));
        OfferClose();
    }

    ControllerHandHelper PointAt(ControllerDinnerTableFoodElement food)
    {
        var hand = GetSelector().GetManager<ManagerHandHelper>().GetControllerHandHelper(default);
        hand.SetParent(food, resetTransform: true, worldPositionStays: false);
        hand.Node.LocalPosition = new(0.4f, 0.17f, 0);
        hand.SetRotation(new(0, 0, 36.07f)).SetSortingLayer("SpellsAndBullets", 300);
        // nearer to the eye, and smaller by as much, it looks the same and doesn't dip into the table
        var tip = hand.Node.Position;
        var toEye = Camera.Main!.Node.Position - tip;
        var nearer = HandAboveTable / toEye.Length();
        hand.SetScale(new(0.2f * (1 - nearer))).SetReach(hand.Node.ToLocal(tip + fromTip + toEye * nearer));
        return hand;
    }

    void ShowScrollButtons(bool value)
    {
        if (value)
            panelDinnerTable.ShowScrollButtons();
        else
            panelDinnerTable.HideScrollButtons();
    }

    /// <summary>A beginner may leave only a table without food.</summary>
    void OfferClose()
    {
        if (IfTrainMode() && controllerDinnerTableFoodElements.Any(food => food != null))
            GameEngine.PanelClose().Disable();
        else
            GameEngine.PanelClose().Enable();
    }

    /// <summary>To the next or previous food, or filling the slots of an empty table.</summary>
    void ScrollFood(ScrollSide side)
    {
        ResetAutoDeactivateTimer();
        var (foods, stock) = (controllerDinnerTableFoodElements, settingsFridge.GetFoodAll());
        if (side == ScrollSide.RIGHT)
        {
            Remove(0, positionLeftHide);
            Shift(1, 0, 8);
            Shift(2, 1, 2);
        }
        else if (side == ScrollSide.LEFT)
        {
            Remove(2, positionRightHide);
            Shift(1, 2, 8);
            Shift(0, 1, 2);
        }
        currentIndex = Wrap(currentIndex + (side == ScrollSide.RIGHT ? 1 : side == ScrollSide.LEFT ? -1 : 0), stock.Count);
        if (stock.Count == 1)
        {
            foods[1] = CreateFood(stock.GetAt(0).Key, positions[1], 2);
            return;
        }
        for (var slot = 0; slot < Math.Min(foods.Length, stock.Count); slot++)
        {
            if (foods[slot] != null)
                continue;
            var food = stock.GetAt(Wrap(currentIndex + slot, stock.Count)).Key;
            foods[slot] = side switch
            {
                ScrollSide.RIGHT => Enter(food, positionRightHide, slot, 8),
                ScrollSide.LEFT => Enter(food, positionLeftHide, slot, 6),
                _ => CreateFood(food, positions[slot], laidOrders[slot]),
            };
        }
    }

    static int Wrap(int index, int count) => (index + count) % count;

    void Remove(int slot, Vector3 to)
    {
        if (controllerDinnerTableFoodElements[slot] is not { } food)
            return;
        controllerDinnerTableFoodElements[slot] = null;
        Move(food, to, 6);
        food.Destroy(1.5f);
        food.GetLinkToDish().Destroy(1.5f);
    }

    void Shift(int from, int to, int order)
    {
        var foods = controllerDinnerTableFoodElements;
        if (foods[from] is not { } food)
            return;
        foods[from] = null;
        foods[to] = food;
        Move(food, positions[to], order);
    }

    ControllerDinnerTableFoodElement Enter(TFood tFood, Vector3 from, int slot, int order)
    {
        var food = CreateFood(tFood, from, order);
        Move(food, positions[slot], order);
        return food;
    }

    static void Move(ControllerDinnerTableFoodElement food, Vector3 to, int order)
    {
        food.MoveTo(to, MoveSpeed);
        food.GetLinkToDish().MoveTo(to + dishOffset, MoveSpeed);
        food.GetLinkToDish().SetSortingLayerOrder(order);
    }

    ControllerDinnerTableFoodElement CreateFood(TFood tFood, Vector3 position, int order)
    {
        var food = managerDinnerTable.GetControllerDinnerTableFoodElement(position).SetTFood(tFood);
        food.SetSprite(repositoryFood.GetFoodSprite(tFood));
        var dish = managerDinnerTable.GetControllerDinnerTableDish(position + dishOffset);
        dish.SetSortingLayerOrder(order);
        food.SetLinkToDish(dish);
        return food;
    }

    // --- eating

    public bool IfFoodExistsAndVisible(TFood tFood) => Find(tFood) != null;

    /// <summary>Eats it as if it had been tapped.</summary>
    public void AutoFoodClick(TFood tFood)
    {
        if (Find(tFood) is not { } food)
            return;
        ResetAutoDeactivateTimer();
        ListenerFoodClickAction(food);
    }

    ControllerDinnerTableFoodElement? Find(TFood tFood) => Array.Find(controllerDinnerTableFoodElements, food => food?.GetTFood() == tFood);

    void ListenerFoodClickAction(ControllerDinnerTableFoodElement food)
    {
        var slot = Array.IndexOf(controllerDinnerTableFoodElements, food);
        if (slot < 0)
            return;
        ResetAutoDeactivateTimer();
        var (tFood, dish) = (food.GetTFood(), food.GetLinkToDish());
        food.Destroy(1);
        dish.Destroy(1);
        var isRight = dish.Node.LocalPosition.X > 0.5f;
        settingsFridge.RemoveFood(tFood, 1);
        if (settingsFridge.GetFoodCount(tFood) > 0)
            controllerDinnerTableFoodElements[slot] = Enter(tFood, isRight ? positionRightHide : positionLeftHide, slot, dish.GetSortingLayerOrder());
        else
        {
            controllerDinnerTableFoodElements[slot] = null;
            GroupFoodAfterRemove();
        }

        eaten = food;
        playerAnimationDinnerTable.MouthOpenOnClick();
        food.MoveToMouth(static () => Lips, MoveSpeed);
        dish.MoveTo(dish.Node.LocalPosition + new Vector3(isRight ? DishLeaves : -DishLeaves, 0, 0), MoveSpeed);
        ManagerMusic.Play(MusicType.eat, delayExtra: 0.5f);

        Feed(tFood);
        if (IfTrainMode())
            autoDeactivateTimer = new KAVRO_Timer().Wait(TrainDeactivateDelay);
        OfferClose();
    }

    /// <summary>
    /// Before the mouth, which lies inside the head: there nobody would see the bites. While the pet is only just sitting
    /// down, its mouth is below the table, and the food stays above.
    /// </summary>
    static Vector3 Lips
    {
        get
        {
            var lips = Pet.GetBoneTransform(ControllerPlayer.BoneType.MOUTH)!.Position - new Vector3(0, 0.22f, 0.6f);
            return lips with { Y = Math.Max(lips.Y, positions[1].Y) };
        }
    }

    /// <summary>Who was hungry grows by it; else it may be what a task asks for.</summary>
    static void Feed(TFood tFood)
    {
        var (needs, levels) = (GameEngine.GetSettingsPlayerParameters(), GameEngine.GetSettingsLevel());
        var before = needs.GetValue(PlayerParameterType.Feed);
        needs.AddValue(PlayerParameterType.Feed, levels.GetCurrentLevel() <= LastLevelOfFullMeals ? 1 : Chance.Real(SmallestMeal, LargestMeal));
        var quests = GameEngineBase.ManagerGlobal<ManagerQuests>();
        if (before < Hungry && quests.GetQuestFirstActivate(TQuest.Food) == null)
        {
            levels.AddExp(1, true);
            GameEngine.GetPanelLevel()?.ActionAddExp(0);
        }
        else
            quests.CheckQuestComplete(new(TQuest.Food) { tFood = tFood });
    }

    /// <summary>Closes the gap that a food has left, as long as there are enough others.</summary>
    void GroupFoodAfterRemove()
    {
        var (foods, stock) = (controllerDinnerTableFoodElements, settingsFridge.GetFoodAll());
        if (stock.Count < 3)
            return;
        if (foods[0] == null)
            Shift(1, 0, 8);
        if (foods[1] == null)
            Shift(2, 1, 2);
        if (foods[0] is { } first)
            currentIndex = Math.Max(0, stock.IndexOf(first.GetTFood()));
        foods[2] = Enter(stock.GetAt(Wrap(currentIndex + 2, stock.Count)).Key, positionRightHide, 2, 8);
        ShowScrollButtons(stock.Count > 3);
    }

    // --- what the pet makes of it

    protected override void UpdateInherit()
    {
        Pet.Watch(eaten?.Node);
        if (eaten == null || eaten.IfEnabled() && !eaten.IfBitten())
            return;
        managerDinnerTable.DropCrumbs(eaten.GetSprite(), Lips - new Vector3(0, CrumbsBelow, 0));
        eaten = null;
    }
}
