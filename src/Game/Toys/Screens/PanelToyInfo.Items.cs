/*
 * Fills the three rows of owned things and the two shelves with the worn weapon and accessory and
 * their other colours. A choice changes the stored toy and the owned items, then rebuilds the row
 * and shelf concerned from that stored state, so cells are short-lived and shouldn't be kept. An
 * item is either owned or worn: putting on and taking off move it between settingsToysInventory
 * and the toy. Locked colours pass through BuyInventoryItemColor first, by coins or an advert.
 * After each rebuild CheckAttractAttention decides anew which cells carry the tutorial hand.
 */
using KAVRO.Quests;
using KAVRO.Services;
using static KAVRO.Progression.TAnalyticsOpenPlace;
using ToyInventory = KAVRO.Toys.SettingsToysInventory.ToyInventory;

namespace KAVRO.Toys;

// what the toy wears, and what it could wear
partial class PanelToyInfo
{
    const float RowPitch = 260;
    const float RowFirstY = -175;
    const float RowExtra = 50;
    const float RowExtraForHand = 150;
    const float ColourPitch = 220;
    const float WornScale = 0.8f;
    const float ColourScale = 0.7f;

    /// <summary>How much of its kind's colour a row takes; all of it would glare beside the cream board.</summary>
    const float RowTint = 0.42f;

    // --- the three rows of what is owned

    public void RecreateToyInventorySlotType(TToyInventorySlotType type, bool isScrollToLast)
    {
        var types = ReadToy().GetTToyInventorySlotTypes();
        var index = Array.IndexOf(types, type);
        // The row follows the place of the type among the toy's own slot types. A type the toy
        // doesn't have gives -1 and lands in the last of them; the clamp keeps the index inside
        // the three rows.
        var row = rows[Math.Clamp(index < 0 ? types.Length - 1 : index, 0, rows.Length - 1)];
        DestroyCells(row.Content);
        var cells = new List<ControllerToyInventorySlot>();
        foreach (var item in settingsToysInventory.GetToyInventories(type))
        {
            var cell = CreateToyInventorySlot(item, row.Content);
            cell.Object.Name = $"{item.tToyInventory}_{item.colorIndex}";
            cell.SetInScrollArea(true);
            // The count before adding is the cell's own index, so the cells stand at -175, -435,
            // -695 and so on.
            cell.Rect.AnchoredPosition = new(0, RowFirstY - RowPitch * cells.Count);
            cell.Node.SiblingIndex = 0;
            cells.Add(cell);
        }
        // Must come before the extra space is worked out, which depends on whether the last cell
        // has got the hand.
        CheckAttractAttention();

        var last = cells.LastOrDefault();
        var extra = last?.IfTrainingActive() == true ? RowExtraForHand : RowExtra;
        row.ActivateCharacterSelectState(RowPitch, cells.Count, extra, () =>
        {
            // Moves to the cell with the hand once the row is set up; if that is the last cell,
            // the jump below has already brought it into view.
            if (isScrollToLast && cells.Find(cell => cell.IfTrainingActive()) is { } wanted && wanted != last)
                row.Scroll.ScrollTo(wanted.Rect);
        });
        // Raises the content by the depth of the last cell: with three cells that is 695.
        if (isScrollToLast && last != null)
            row.Content.AnchoredPosition = new(0, -last.Rect.AnchoredPosition.Y);
        row.SetColour(Colour.Lerp(Colour.White, SettingsToysInventory.GetSlotsColor(type), RowTint));
    }

    static void DestroyCells(UiRect parent)
    {
        foreach (var cell in parent.Object.AllBelow<ControllerToyInventorySlot>(inactive: true))
            cell.Destroy();
    }

    ControllerToyInventorySlot CreateToyInventorySlot(ToyInventory item, UiRect container) =>
        CreateChoice(item, container, PanelToysInfo_NotEnough_OpenInventoryItem, () =>
        {
            // The toy is stored first, since UpdateSlotType reads it again to rebuild the row and
            // the shelf.
            AddToyInventory(item);
            UpdateSlotType(item.tToyInventorySlotType);
        });

    /// <summary>A cell that is chosen by a tap, or by paying for its colour.</summary>
    ControllerToyInventorySlot CreateChoice(ToyInventory item, UiRect parent, TAnalyticsOpenPlace openPlace, Action choose)
    {
        var cell = managerToys.CreateControllerToyInventorySlot(item, default, parent);
        // Asked when needed rather than stored, so the answer follows the purse and the current
        // cost.
        cell.CanPay = () => settingsItems.IfEnough(TItem.Coins, cell.GetOpenCost());
        if (!IfOpen(item))
        {
            // The price is set even where an advert will do, and the advert lock is laid on
            // afterwards.
            cell.SetLockedStateForCoins(GetCost(item));
            if (settingsToysInventory.IfToyInventoryCanOpenForAdv(item.tToyInventory, item.colorIndex))
                cell.SetLockedStateForAdv();
        }
        cell.OnActionBuyButtonClick += _ => BuyInventoryItemColor(item, cell, openPlace, Choose);
        cell.OnActionSelect += _ =>
        {
            // A tap on a locked cell chooses nothing; its buy button leads there through
            // BuyInventoryItemColor, which calls Choose after opening.
            if (IfOpen(item))
                Choose();
        };
        return cell;

        // the task first: the new cells mustn't get its hand
        void Choose()
        {
            ManagerQuests.Running?.CheckQuestComplete(
                new(TQuest.ToyInventorySelect) { tToyInventory = item.tToyInventory, toyInventoryColor = item.colorIndex });
            choose();
        }
    }

    bool IfOpen(ToyInventory item) => settingsToysInventory.IfToyInventoryColorAvailable(item.tToyInventory, item.colorIndex);
    int GetCost(ToyInventory item) => settingsToysInventory.GetToyInventoryCost(item.tToyInventory, item.colorIndex);

    void UpdateSlotType(TToyInventorySlotType type)
    {
        var toy = ReadToy();
        RecreateToyInventorySlotType(type, isScrollToLast: false);
        UpdateSelectedToyInventory(toy, type);
        UpdateToyParameters(toy, isAnimated: true);
    }

    // --- the worn weapon and accessory, each with its other colours

    public void UpdateSelectedToyInventory(SettingsToys.Toy toy, TToyInventorySlotType type)
    {
        // Skins have a row but no shelf. The test is a range, so it depends on the skin types
        // standing together in the enum.
        if (type is >= TToyInventorySlotType.SlotSkinBear and <= TToyInventorySlotType.SlotSkinMonkey)
            return;
        // The third slot type belongs to the second shelf; anything else goes to the first.
        var area = Array.IndexOf(toy.GetTToyInventorySlotTypes(), type) == 2 ? toyInventorySlot2 : toyInventorySlot1;
        DestroyCells(area);
        var worn = toy.GetToyInventory(type);
        (area == toyInventorySlot1 ? emptyHint1 : emptyHint2).Object.Active = worn == null;
        var asset = repositoryManagerToysInventory.GetToyInventoryItem(worn?.tToyInventory ?? TToyInventory.None);
        // With nothing worn there may be no asset, and the cell is still made, to show the empty
        // sign. Only a skin gets none.
        if (asset?.isSkin != true)
            CreateWornCell(worn, type, area);
        if (worn != null && asset is { isSkin: false })
            CreateColourCells(worn, asset, area);
        CheckAttractAttention();
    }

    void CreateWornCell(ToyInventory? worn, TToyInventorySlotType type, UiRect area)
    {
        var cell = managerToys.CreateControllerToyInventorySlot(worn, default, area);
        cell.Object.Name = "Worn";
        cell.Node.LocalScale = new(WornScale);
        cell.SetBackground(repositoryManagerToysInventoryUi.GetBackground(type));
        // The worn cell isn't chosen by a tap; its close button takes the item off.
        cell.DisableClicks();
        if (worn == null)
        {
            cell.ShowEmpty(type == TToyInventorySlotType.Weapon0 ? Signs.Sword : ToySigns.Hat);
            return;
        }
        cell.SetSelectedState();
        cell.ShowCloseButton();
        cell.OnActionClose += _ => TakeOff(worn);
    }

    void CreateColourCells(ToyInventory worn, ToyInventoryItem asset, UiRect area)
    {
        var place = 0;
        var colours = Enumerable.Range(0, asset.toyInventoryMaterials.Length);
        // Leaves out the colour being worn. With four materials and colour 1 worn, cells are made
        // for 0, 2 and 3, at 220, 440 and 660. The index is clamped first, so one beyond the
        // materials still excludes the colour it is clamped to.
        foreach (var colour in colours.Except([asset.ClampColorIndex(worn.colorIndex)]))
        {
            var item = new ToyInventory(worn.tToyInventory, worn.tToyInventorySlotType, colour, worn.toyInventoryIndex);
            var cell = CreateChoice(item, area, PanelToysInfo_NotEnough_OpenInventoryItemColor, () =>
            {
                UpdateToyInventoryColor(worn, colour);
                UpdateSelectedToyInventory(ReadToy(), worn.tToyInventorySlotType);
            });
            // Counted up before it is used, because offset 0 is taken by the worn cell.
            place++;
            cell.Object.Name = $"Colour{colour}";
            cell.Rect.AnchoredPosition = new(ColourPitch * place, 0);
            cell.Node.LocalScale = new(ColourScale);
            cell.Node.SiblingIndex = 0;
        }
    }

    // --- changing

    /// <summary>What the toy wore in its place is owned again.</summary>
    void AddToyInventory(ToyInventory item)
    {
        var toy = ReadToy().AddToyInventory(item, out var replaced);
        // The replaced things return to the owned list and the new one leaves it, so nothing is
        // lost or held twice: with sword A worn, choosing B puts A in the row and takes B out.
        settingsToysInventory.AddToyInventories(item.tToyInventorySlotType, replaced);
        settingsToysInventory.RemoveToyInventory(item);
        UpdateToyTutorial(toy);
    }

    void TakeOff(ToyInventory worn)
    {
        settingsToysInventory.AddToyInventories(worn.tToyInventorySlotType, [worn]);
        UpdateToyTutorial(ReadToy().RemoveToyInventory(worn));
        UpdateSlotType(worn.tToyInventorySlotType);
    }

    void UpdateToyInventoryColor(ToyInventory worn, int colorIndex)
    {
        // The worn object itself is recoloured and put back on the toy; the owned list isn't
        // touched, as no item changes hands.
        worn.colorIndex = colorIndex;
        UpdateToyTutorial(ReadToy().AddToyInventory(worn));
    }

    /// <summary>Stores the toy, and has it shown on the stage.</summary>
    void UpdateToyTutorial(SettingsToys.Toy toy)
    {
        settingsToys.AddToySmart(toy);
        OnUpdateToysTutorial?.Invoke();
    }

    void BuyInventoryItemColor(ToyInventory item, ControllerToyInventorySlot cell, TAnalyticsOpenPlace openPlace, Action bought)
    {
        const SettingsAd.ShowAdAction placement = SettingsAd.ShowAdAction.PanelToyInfo_OpenItem;
        // Four outcomes: an open colour is taken without charge, a coin lock is paid, a ready
        // advert is shown, and without a ready advert the cell turns to its coin price and this
        // tap buys nothing.
        var price = GetCost(item);
        // a second copy of the item may still wear the lock of a colour that has been opened
        if (IfOpen(item))
            Open();
        else if (!cell.IfOpenForAdv())
            Pay();
        else if (GameEngineBase.GetManagerGlobal<ManagerAd>() is { } adverts && adverts.IfAdReady(placement))
        {
            isBehindAdvert = true;
            adverts.ShowAd(placement, (_, state) =>
            {
                // Cleared however the advert ends; only a finished one opens the colour.
                isBehindAdvert = false;
                if (state == ManagerAd.ShowAdState.Finished)
                    Open();
            });
        }
        else
            cell.SetLockedStateForCoins(price);

        void Pay()
        {
            if (!settingsItems.IfEnough(TItem.Coins, price))
            {
                OnActionCoinsMore?.Invoke(openPlace, $"_{item.tToyInventory}_{item.colorIndex}");
                return;
            }
            settingsItems.SpendItem(TItem.Coins, price);
            Open();
        }

        void Open()
        {
            // Stored before the check for a closing panel, so what has been paid for or watched
            // for is kept even if the panel goes away meanwhile.
            settingsToysInventory.SetToyInventoryColorAvailable(item.tToyInventory, item.colorIndex);
            if (IfRequestForDestroy())
                return;
            // Other copies of the item may show the same lock, so each cell whose colour is now
            // open loses it.
            foreach (var other in managerToys.GetControllerToyInventorySlotList())
                if (other.GetToyInventory() is { } shown && IfOpen(shown))
                    other.ResetLockedState();
            ManagerMusic.Play(MusicType.magic_sound_2);
            bought();
        }
    }

    // --- the hand

    void CheckAttractAttention()
    {
        var target = GetItemToPointAt();
        // Goes through all cells, so the hand is also taken from those that no longer lead to the
        // target.
        foreach (var cell in managerToys.GetControllerToyInventorySlotList())
            if (target is var (item, colour) && IfLeadsTo(cell, item, colour))
                cell.ActivateTraining();
            else
                cell.DeactivateTraining();
    }

    /// <summary>An item in another colour has to be put on first; then it can be dyed.</summary>
    static bool IfLeadsTo(ControllerToyInventorySlot cell, ToyInventoryItem item, int colour)
    {
        if (cell.GetToyInventory() is not { } shown || shown.tToyInventory != item.tToyInventory)
            return false;
        // If the task wants colour 2, an owned copy in colour 2 gets the hand, and so does the
        // locked colour 2 on the shelf. An owned copy in colour 0 gets it as well, to be put on
        // first, unless it is a skin, which has no colours on a shelf.
        return shown.colorIndex == colour
            ? cell.IfInScrollArea() || cell.IfLockedState() || IfDyesForTask(cell)
            : cell.IfInScrollArea() && !item.isSkin;
    }

    /// <summary>
    /// A task may ask for a colour that has been opened since. Without a hand at it, the one at a spare copy of the
    /// item would lead from copy to copy for ever.
    /// </summary>
    static bool IfDyesForTask(ControllerToyInventorySlot cell) =>
        !cell.IfSelectedState() && ManagerQuests.Running?.GetQuestFirstActivate(TQuest.ToyInventorySelect) != null;
}
