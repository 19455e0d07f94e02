/*
 * Fills and runs the column of items for one element. ShowItems clears the old column, makes a
 * button for each item with its sale state, and queues the pictures. After that GrowColumn unrolls
 * the column, LoadNextIcon fetches one picture at a time, and ShowMoreBelow marks what is hidden;
 * all three do a small step per call and have to be called again and again. A tap goes to
 * ListenerItemSelectAction, which puts the item in triedItems without saving it and raises
 * OnItemSelectAction.
 */
using KAVRO.Services;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Customization;

// the column of items
partial class PanelCustomization
{
    const float ItemX = -107;
    const float FirstItemY = -120;
    const float ItemPitch = 190;
    const float ColumnMargin = 50;
    const float ColumnWidth = 189.29f;
    const float ColumnHeight = 1340;
    const float WindowWidth = 500;
    const float GrowSpeed = 1200;
    /// <summary>
    /// How far below the top of the column a wanted item comes to lie after scrolling.
    /// </summary>
    const float WantedItemDepth = 540;
    const float HandAtItemAngle = 135;
    const float delayedItemIconsLoadTimerDelay = 0.1f;

    /// <summary>Without a wanted item the hand shows this one: the first is what the pet already wears.</summary>
    const int SuggestedItem = 1;

    static readonly Vector2 handAtItem = new(96.5f, 84.5f);

    /// <summary>The right one, over the price: there the hand lies beside the column.</summary>
    static readonly Vector2 edgeOfItem = new(68, 30);

    /// <summary>
    /// Where the lower border lies at height 0; it moves down from there as the column grows.
    /// </summary>
    static readonly Vector2 borderPlace = new(-12, 74);

    /// <summary>
    /// Keeps the item next to its button, because a pooled button may show another item by the time
    /// the picture comes.
    /// </summary>
    sealed record LoadIconForItem(TCustomizationElement tElement, Enum tItem, PanelCustomizationItemButton button);

    /// <summary>
    /// First in, first out, despite its name: the pictures come from the top of the column down.
    /// </summary>
    readonly Queue<LoadIconForItem> loadIconForItemStack = [];
    readonly KAVRO_Timer delayedItemIconsLoadTimer = new();

    /// <summary>What is on show in place of the saved items.</summary>
    readonly Dictionary<TCustomizationElement, Enum> triedItems = [];
    /// <summary>
    /// True while the column is still growing.
    /// </summary>
    bool continerItemsActivate;

    /// <summary>The pictures of eyes and hats show the dog as it stands there.</summary>
    SettingsCustomizationPlayer.TSkin? TriedCoat =>
        triedItems.GetValueOrDefault(TCustomizationElement.Skin) as SettingsCustomizationPlayer.TSkin?;

    public List<PanelCustomizationItemButton> GetAllItemsView() => GetEnabledObjects<PanelCustomizationItemButton>();

    /// <summary>
    /// Equals compares the type and value of the enumeration, where == on two Enum references would
    /// compare the boxed objects. Null when no enabled button has the item, so callers use "?.".
    /// </summary>
    PanelCustomizationItemButton? FindItem(Enum tItem) => GetAllItemsView().Find(button => tItem.Equals(button.GetTItem()));

    public void UpdateItemViewToOpened(Enum tItem) => FindItem(tItem)?.ActivateStateOpened();

    public void HideItems()
    {
        SetOpenElement(TCustomizationElement.None);
        // Waiting pictures are dropped with their buttons. Those already asked for are sorted out
        // in the callback of LoadNextIcon.
        loadIconForItemStack.Clear();
        foreach (var button in GetAllItemsView())
            button.Destroy();
        itemColumn.Object.Active = false;
    }

    void ShowItems(TCustomizationElement tElement)
    {
        HideItems();
        itemColumn.Object.Active = true;
        // Must follow HideItems, which sets the open element to None.
        SetOpenElement(tElement);

        // Asked once, so that all the buttons of a list agree.
        var isAdvertReady = ModuleCustomizationSelectBase.IfAdvAvailable();
        // No list counts as an empty one; the column then has only its margin.
        var items = (characterSelectMode
            ? settingsCustomization.GetAvailableItemsForPlayerSelect(tElement)
            : settingsCustomization.GetAvailableItems(tCustomizationCurr, tElement)) ?? [];
        var scrolled = 0f;
        foreach (var (k, tItem) in items.Index())
        {
            var button = Create<PanelCustomizationItemButton>(new(ItemX, FirstItemY - ItemPitch * k, 0));
            // pooled ones come in any order, and a hand must lie over the cells above its own
            button.Node.SiblingIndex = int.MaxValue;
            button.OnItemSelectAction += ListenerItemSelectAction;
            button.SetTItem(tItem);
            button.SetTElement(tElement);
            button.SetPurse(settingsItems);
            button.ActivatePreloader();
            ShowSaleState(button, settingsCustomization.GetCustomizationInfo(tCustomizationCurr, tElement, tItem)!, isAdvertReady);
            loadIconForItemStack.Enqueue(new(tElement, tItem, button));

            // The hand appears only in the ClickItem step. If an item must be bought it points at
            // that one, otherwise at the second in the list.
            if (trainStepPlayerSelect != TrainStepPlayerSelect.ClickItem || !(customizationMustBuy?.tItem.Equals(tItem) ?? k == SuggestedItem))
                continue;
            PointAt(button, handAtItem, HandAtItemAngle).PointAt(edgeOfItem, 90);
            // The suggested item is near the top, so it needs no scrolling, and it is no gift.
            if (customizationMustBuy == null)
                continue;
            // The fifth item (k = 4) lies at -120 - 4 * 190 = -880, so the list is scrolled by 880
            // - 540 = 340.
            scrolled = -button.Rect.AnchoredPosition.Y - WantedItemDepth;
            if (isMustBuyCustomizationGift)
                button.ShowGiftIcon();
        }
        MarkShownItem();
        containerItemButtons.SizeDelta = new(0, ItemPitch * items.Count + ColumnMargin);
        // Set even without a wanted item, when it is 0, so the scroll of the previous list doesn't
        // carry over.
        containerItemButtons.AnchoredPosition = containerItemButtons.AnchoredPosition with { Y = scrolled };
        SetColumnHeight(0);
        continerItemsActivate = true;
    }

    void ShowSaleState(PanelCustomizationItemButton button, CustomizationInfo info, bool isAdvertReady)
    {
        // The order decides. Too low a level locks even an opened item, and holds in character
        // selection too. An item to be had for an advert shows its price when no advert is ready.
        if (info.lvl > settingsLevel.GetCurrentLevel())
            button.ActivateStateCloseLvl(info.lvl);
        else if (info.opened || info.price == 0 || characterSelectMode)
            button.ActivateStateOpened();
        else if (info.openForAdv && isAdvertReady)
            button.ActivateStateCloseAdv();
        else
            button.ActivateStateClosePrice(info.price);
    }

    /// <summary>
    /// A tried item hides the saved one. Null when there is neither, and then no button is marked.
    /// </summary>
    Enum? GetShownItem(TCustomizationElement tElement) => triedItems.GetValueOrDefault(tElement)
        ?? settingsCustomization.GetCustomizationInfoCurrent(tCustomizationCurr, tElement)?.tItem;

    void MarkShownItem()
    {
        var shown = GetShownItem(tCustomizationElementCurr);
        foreach (var button in GetAllItemsView())
            button.SetChosen(button.GetTItem().Equals(shown));
    }

    void ListenerItemSelectAction(Enum tItem)
    {
        // With no item that must be bought the comparison gives null, not false, so any tap goes
        // on. Otherwise the wrong item is refused and OnItemSelectAction isn't raised.
        if (customizationMustBuy?.tItem.Equals(tItem) == false)
        {
            FindItem(tItem)?.Refuse();
            return;
        }
        // Remembered because the step is reset just below, while the hand for the save button
        // comes only at the end.
        var wasAwaited = trainStepPlayerSelect == TrainStepPlayerSelect.ClickItem;
        if (wasAwaited)
        {
            trainStepPlayerSelect = TrainStepPlayerSelect.None;
            DestroyHands();
            if (characterSelectMode)
                ActivateButtonPlayerSelectFinished();
        }
        var info = settingsCustomization.GetCustomizationInfo(tCustomizationCurr, tCustomizationElementCurr, tItem)!;
        // The price plays no part: a closed item can be tried on as soon as the level allows it.
        if (info.opened || info.lvl <= settingsLevel.GetCurrentLevel())
        {
            triedItems[tCustomizationElementCurr] = tItem;
            MarkShownItem();
            if (FindElement(tCustomizationElementCurr) is { } element)
                ShowOwnIcon(element);
            // The elements' pictures show the dog's coat, so a new skin calls for all of them
            // again. TriedCoat reads triedItems, which therefore had to be set first.
            if (tCustomizationElementCurr == TCustomizationElement.Skin)
                foreach (var button in Object.AllBelow<PanelCustomizationElementButton>())
                    repository.GetElementIcon(this, button.GetElement(), button.SetBackground, TriedCoat);
        }
        else
            FindItem(tItem)?.Refuse();
        // Raised for an item locked by its level as well, after the refusal.
        OnItemSelectAction?.Invoke(tCustomizationCurr, tCustomizationElementCurr, tItem);
        // Searched for after the event, so that a save button added by its listeners can be found.
        if (wasAwaited && customizationMustBuy != null && saveCustomizationButtonList.Find(one => one.IfContainsItem(tItem)) is { } save)
            PointAt(save, handAtSave);
    }

    void GrowColumn()
    {
        if (!continerItemsActivate)
            return;
        // At 1200 per second a full column of 1340 takes about 1.1 s; three items, 3 * 190 + 50 =
        // 620, take about half a second.
        var height = containerItemButtonsScrollContainer.SizeDelta.Y + Clock.Delta * GrowSpeed;
        // a short list has a short column
        var full = Math.Min(ColumnHeight, containerItemButtons.SizeDelta.Y);
        // The frame that reaches the full height ends the growth, and the height is cut to that
        // value below.
        continerItemsActivate = height < full;
        SetColumnHeight(Math.Min(height, full));
    }

    /// <summary>
    /// Keeps the ground, the window and the lower border in step; changing one alone would tear the
    /// column apart. At 620 the border lies at 74 - 620 = -546.
    /// </summary>
    void SetColumnHeight(float height)
    {
        containerItemButtonsBackground.SizeDelta = new(ColumnWidth, height + 10);
        containerItemButtonsScrollContainer.SizeDelta = new(WindowWidth, height);
        containerItemButtonsBorderBottom.AnchoredPosition = borderPlace - new Vector2(0, height);
    }

    /// <summary>Seven cells fill the column exactly: nothing else would tell that there is an eighth.</summary>
    void ShowMoreBelow()
    {
        // Seven items are 1380 high and hide 40, less than half a cell, so there is no mark. Eight
        // are 1570 and hide 230, so there is one, until the list is scrolled by 135.
        var hidden = containerItemButtons.SizeDelta.Y - containerItemButtons.AnchoredPosition.Y - ColumnHeight;
        moreBelow.Object.Active = hidden > ItemPitch / 2;
    }

    void LoadNextIcon()
    {
        // The timer is asked first, so nothing leaves the queue before its turn.
        if (!delayedItemIconsLoadTimer.IfReady() || !loadIconForItemStack.TryDequeue(out var next))
            return;
        delayedItemIconsLoadTimer.Wait(delayedItemIconsLoadTimerDelay);
        // The coat is read when the picture is asked for, not when it was queued, so a skin tried
        // meanwhile counts for the pictures still waiting.
        repository.GetItemIcon(this, tCustomizationCurr, next.tElement, next.tItem, icon =>
        {
            // the cell may have gone to another list meanwhile
            if (!next.button.IfDestroyOrDestroyRequested() && next.tItem.Equals(next.button.GetTItem()))
                next.button.SetBackground(icon);
            // and a quick player has tapped it before its picture came
            saveCustomizationButtonList.Find(one => one.IfContainsItem(next.tItem))?.AddItem(next.tItem, next.tElement, icon);
        }, TriedCoat);
    }
}
