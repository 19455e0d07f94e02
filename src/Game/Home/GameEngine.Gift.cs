using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Toys;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Home;

// a present, and the way to the look that was in it
partial class GameEngine
{
    /// <summary>Seconds after which the screen with the new look opens by itself.</summary>
    const float GiftAutoClickDelay = 4;

    static readonly Dictionary<string, string> backToTheRail = new()
    {
        ["cameraNormalize"] = "True",
        ["playerNormalize"] = "True",
    };

    static readonly Dictionary<string, string> cameraAlone = new()
    {
        ["cameraNormalize"] = "True",
        ["playerNormalize"] = "False",
    };

    /// <summary>Where a room's gift is shown, and where the pet waits meanwhile.</summary>
    static readonly Dictionary<TCustomization, (RoomType Camera, RoomType Pet)> giftRooms = new()
    {
        [TCustomization.Bedroom] = (RoomType.BEDROOM, RoomType.KITCHEN),
        [TCustomization.Bathroom] = (RoomType.BATHROOM, RoomType.BEDROOM),
        [TCustomization.Kitchen] = (RoomType.KITCHEN, RoomType.YARD),
        [TCustomization.Nursery] = (RoomType.NURSERY, RoomType.YARD),
        [TCustomization.Yard] = (RoomType.YARD, RoomType.NURSERY),
    };

    KAVRO_Timer? customizationHomeAutoClickTimer;
    KAVRO_Timer? customizationCharacterAutoClickTimer;
    ControllerHandHelper? customizationCharacterClickHandHelper;

    /// <summary>Nothing opens by itself over a gift.</summary>
    int openGifts;

    /// <summary>The dog on the gift is a photograph, which takes a moment.</summary>
    void PrepareGift() =>
        PanelLevelUpGift.Portrait(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook()).Picture.Ask();

    /// <param name="toy">Gets an item; without one the gift is a look.</param>
    /// <param name="OnActionClose">Instead of going back to the rooms.</param>
    void ActivateModuleCustomizationGift(TAnalyticsOpenPlace tAnalyticsOpenPlace, SettingsToys.Toy? toy = null,
        Action<ModuleCustomizationGift.ResultGift?>? OnActionClose = null)
    {
        var room = InHome.Rooms.GetClosestRoom()!.type;
        // monsters mustn't get between a look and the screen that shows it
        if (toy == null)
            moduleToys.AutoCheckCurrentRoomForEnemiesDisable();
        openGifts++;
        var gift = GetSelector().GetModule<ModuleCustomizationGift>(createNew: true, module =>
        {
            module.SetTAnalyticsOpenPlace(tAnalyticsOpenPlace);
            module.SetGiftForToys(toy);
        });
        gift.OnCloseAction += result =>
        {
            openGifts--;
            gift.Destroy();
            if (OnActionClose != null)
            {
                OnActionClose(result);
                return;
            }
            levelUpGiftReceive = gift.GetCustomizationInfo();
            if (levelUpGiftReceive is { } look)
                RoamIn(LeadToGift(look), cameraAlone);
            else
            {
                moduleToys.AutoCheckCurrentRoomForEnemiesEnable();
                InHome.Pet.Visible(true);
                RoamIn(room, backToTheRail);
            }
        };
    }

    static void RoamIn(RoomType room, Dictionary<string, string> parameters)
    {
        InHome.Camera.TeleportToRoom(room);
        InHome.MainManager.ActivateManager(InHome.FreeRoam, parameters: parameters);
    }

    /// <summary>Puts the pet out of the way, and says in which room the look is found.</summary>
    RoomType LeadToGift(CustomizationInfo look)
    {
        var pet = InHome.Pet;
        var timer = new KAVRO_Timer().Wait(GiftAutoClickDelay);
        if (look.tCustomization == TCustomization.Player)
        {
            Park(pet, 0);
            customizationCharacterAutoClickTimer = timer;
            return RoomType.BEDROOM;
        }
        var rooms = giftRooms[look.tCustomization];
        Park(pet, InHome.Rooms.GetRoomCenter(rooms.Pet));
        pet.Visible(false);
        customizationHomeAutoClickTimer = timer;
        return rooms.Camera;
    }

    static void Park(ControllerPlayer pet, float x)
    {
        pet.MoveTo2D(new(x, 0, 0));
        pet.SetMoveSpeed(ControllerPlayer.MoveType.TELEPORT);
    }

    void PointAtWardrobe() => customizationCharacterClickHandHelper ??= GetSelector().GetManager<ManagerHandHelper>()
        .GetControllerHandHelper(new(-16.43f, 4.92f, 5.04f))
        .SetRotation(new(0, 35, 0))
        .SetScale(new(1.2f));

    void OpenGiftWhenDue()
    {
        if (KAVRO_Timer.IfRunOut(ref customizationHomeAutoClickTimer))
            ListenerButtonCustomHomeClickAction(null);
        if (KAVRO_Timer.IfRunOut(ref customizationCharacterAutoClickTimer))
            InHome.Items.FindItem(ItemType.WARDROBE)?.ActivateItem();
    }

    /// <summary>The screen that shows it opens: nothing leads to it any more.</summary>
    CustomizationInfo? TakeWaitingGift()
    {
        var gift = levelUpGiftReceive;
        levelUpGiftReceive = null;
        customizationHomeAutoClickTimer = null;
        customizationCharacterAutoClickTimer = null;
        customizationCharacterClickHandHelper?.Destroy();
        customizationCharacterClickHandHelper = null;
        return gift;
    }
}
