/*
 * Opens and closes the screens for restyling rooms and pet, and connects their events to the rest
 * of the home. Both take the same path: get the module, hand it a waiting gift, listen to it, and
 * on closing destroy it and return to free roam, with an advert if there was a gift. The sticker
 * picker goes with the room screen; its field is null while no picker exists, and the methods here
 * rely on that.
 */
using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Services;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Home;

// the screens in which rooms and pet get new looks
partial class GameEngine
{
    const int LastLevelWithoutSliding = 2;

    ModuleCustomizationSelect? moduleCustomizationSelect;
    ModuleCustomizationSelectSticker? moduleStickerPicker;

    void InitializeCustomization()
    {
        panelCustomHome.OnActionButtonCustomHomeClick += () => ListenerButtonCustomHomeClickAction(null);
        // The wardrobe's manager must be registered before this runs, since a null here would
        // throw.
        ObjectReferences.wardrobeItemManager!.OnCustomizationCharacterActivateAction += ListenerButtonCustomCharacterClickAction;
    }

    public static CustomizationInfo? GetCustomizationInfoForQuest(
        RoomType roomType, TCustomizationElement customizationBuyTElement, string customizationBuyTItem) =>
        Running.GetSelector().GetSettings<SettingsCustomization>()
            .GetCustomizationInfo(roomType, customizationBuyTElement, customizationBuyTItem);

    /// <summary>
    /// Does nothing when no engine is running, unlike the lookup above, which needs one.
    /// </summary>
    public static void ListenerQuestCustomHomeClickAction(CustomizationInfo? mustBuyCustomization) =>
        instance?.ListenerButtonCustomHomeClickAction(mustBuyCustomization);

    // --- the rooms

    void ListenerButtonCustomHomeClickAction(CustomizationInfo? mustBuyCustomization)
    {
        // Only the default manager lets the screen open; having none at all refuses too. Once
        // CUSTOMIZATION is active, a second click ends here and can't attach the listeners twice.
        if (InHome.MainManager.GetActiveManager()?.GetManagerType() != ManagerType.DEFAULT)
            return;
        ActivateManagerMock(ManagerType.CUSTOMIZATION);
        var module = GetSelector().GetModule<ModuleCustomizationSelect>();
        moduleCustomizationSelect = module;
        // A waiting gift goes before a purchase a quest asks for, which is then dropped. The
        // result is kept for the closing handler, because by then the gift has been taken.
        var afterGift = HandOverGift(module);
        if (!afterGift && mustBuyCustomization != null)
            module.SetCustomizationMustBuy(mustBuyCustomization);
        module.OnCloseClickAction += () => CloseRoomCustomization(module, afterGift);
        module.OnActionMoreCoins += place => OfferCoinsOver(module, place);
        module.OnShowStickersAction += (itemType, delay) => ShowStickerPicker(module, itemType, delay);
        module.OnHideStickersAction += HideStickerPicker;
    }

    void CloseRoomCustomization(ModuleCustomizationSelect module, bool afterGift)
    {
        var camera = InHome.Camera;
        module.Destroy();
        moduleCustomizationSelect = null;
        moduleToys.AutoCheckCurrentRoomForEnemiesEnable();
        camera.SetYardZoomedEnabledValue(true);
        ActivateFreeRoam();
        // Applies at levels 1 and 2; from level 3 on the camera's sliding is left alone.
        if (settingsLevel.GetCurrentLevel() <= LastLevelWithoutSliding)
            camera.SlidingDisable();
        if (afterGift)
        {
            ShowAdvertSoon(SettingsAd.ShowAdAction.Action_LevelUp);
            InHome.Pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        }
        HideStickerPicker();
    }

    void ShowStickerPicker(ModuleCustomizationSelect module, ItemType itemType, float delay)
    {
        // Listeners are attached only when the picker is created. Showing stickers for another
        // thing reuses it, so one choice isn't handled twice.
        if (moduleStickerPicker == null)
        {
            moduleStickerPicker = GetSelector().GetModule<ModuleCustomizationSelectSticker>();
            // A choice without an entry is applied and saved as NONE.
            moduleStickerPicker.OnStickerSelectAction += (entry, thing) => GetSelector().GetModule<ModuleCustomizationSticker>()
                .ActivateSticker(thing, entry?.GetTSticker() ?? TSticker.NONE, save: true);
            moduleStickerPicker.OnActionMoreMoney += place => OfferCoinsOver(module, place);
            moduleStickerPicker.OnActionLockedByLevel += module.AttractAttentionLevel;
            moduleStickerPicker.OnActionNotEnoughParts += () => OfferVisitOver(module);
        }
        moduleStickerPicker.ActivateStickers(itemType, delay, false);
    }

    void HideStickerPicker()
    {
        // May run with no picker there, as closing the room calls it in any case. Clearing the
        // field makes the next show create a fresh picker, and keeps MakeWay from touching the
        // destroyed one.
        moduleStickerPicker?.Destroy();
        moduleStickerPicker = null;
    }

    // --- the pet

    void ListenerButtonCustomCharacterClickAction()
    {
        var module = GetSelector().GetModule<ModuleCustomizationCharacter>();
        var afterGift = HandOverGift(module);
        module.OnActionMoreCoins += place => OfferCoinsOver(module, place);
        module.OnCloseClickAction += () =>
        {
            module.Destroy();
            moduleToys.AutoCheckCurrentRoomForEnemiesEnable();
            ActivateFreeRoam();
            if (afterGift)
                ShowAdvertSoon(SettingsAd.ShowAdAction.Action_LevelUp);
        };
    }

    // --- both

    /// <summary>False when no gift was waiting.</summary>
    bool HandOverGift(ModuleCustomizationSelectBase module)
    {
        // Asking takes the gift, so call this once for each opening and keep the answer.
        if (TakeWaitingGift() is not { } gift)
            return false;
        module.SetCustomizationGift(gift);
        return true;
    }

    void OfferCoinsOver(ModuleCustomizationSelectBase module, TAnalyticsOpenPlace place) => this.CreatePanelCoinsMore([place], MakeWay(module));

    /// <summary>Hides the screen and its sticker picker, and gives what brings them back.</summary>
    Action MakeWay(ModuleCustomizationSelectBase module)
    {
        module.HideAllElements();
        moduleStickerPicker?.HideAllElements();
        // The picker's field is read when the action runs, not when it is made: a picker destroyed
        // in the meantime is skipped, not shown again.
        return () =>
        {
            module.ShowAllElements();
            moduleStickerPicker?.ShowAllElements();
        };
    }
}
