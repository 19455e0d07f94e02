/*
 * Puts together the node tree of the home and registers it with Scenes under the name Home. Build
 * makes the rooms, screens, managers, camera and dog and then chooses what is to be prepared: only
 * the studio's things when GameEngine.IfWalkAhead says so, or else everything in several lots. The
 * Preload methods only list what belongs to a lot, and Build and Ahead combine them. CompileAhead
 * is apart from this and starts compiling the code of screens that may open later; GameEngine
 * calls it when it initializes.
 */
using System.Runtime.CompilerServices;
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Race;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Home;

/// <summary>What stands in the home when it opens.</summary>
static class HomeScene
{
    /// <summary>All that may open over the rooms.</summary>
    static readonly Lazy<Task> compiling = Precompiler.Around(
        typeof(PanelBase), typeof(GameEngine), typeof(PanelInfoGames), typeof(MainManager), typeof(ManagerQuests),
        typeof(PanelCustomization), typeof(ModuleToys), typeof(PanelInfoEvents), typeof(PanelInfoOnline), typeof(Journey.PanelInfoJourney));

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the scene is
    /// known by name without anyone calling Register. Only the method Build is handed over; no node
    /// is made here.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Home", Build, isHome: true);

    /// <summary>Once the home is open, since loading needs all cores. Where nobody watches, a long frame doesn't matter.</summary>
    internal static void CompileAhead()
    {
        // Reading Value starts the work the first time, and every later home gets the same task.
        // It isn't awaited, so the opening goes on meanwhile.
        if (Maker.On)
            _ = compiling.Value;
    }

    static IEnumerable<SceneNode> Build()
    {
        var rooms = Rooms.Build();
        var screens = Screens();
        // The rooms go into SocCommon and the stage comes out of it, so the three have to be made
        // in this order.
        var things = new SocCommon(rooms);
        var stage = things.GetToysTutorialContainer();
        var stageScreen = new CanvasNode(new CanvasInterfaceTutorial(), order: -1);
        var home = new SceneNode("Home")
        {
            things,
            new Gravity(),
            Managers(),
            Eye(),
            Rooms.Light(),
            Dog(),
            rooms,
            stage,
        };
        // not by the scene's own engine: it reads what is saved when it opens, and that may be later
        var stores = new SelectorForSettings(new GameEngine());
        if (GameEngine.IfWalkAhead(stores))
        {
            // Only the studio's own things are asked for on this way. Ahead lists the later lots
            // once more, so a lot added to the other branch has to be considered there too.
            home.Add(StudioAlone(stores.GetSettings<SettingsCustomizationPlayer>().GetCoat()));
            rooms.Add(new Offstage());
        }
        else
        {
            // These are the same screens and rooms that stand in the scene, not a second set.
            home.Add(new Preload { screens, rooms });
            home.Add(Later());
            home.Add(AtLeisure());
            // The stage shares a call with the toy screens because it is shown behind them. Ahead
            // asks for the toy screens alone.
            home.Add(Preload.AtLeisure(ToyScreens(), new Preload { stage }));
        }
        // This engine runs the scene. The one made above only serves the selector that reads the
        // saved settings.
        return SceneBuilder.Scene(new GameEngine(), [screens, stageScreen], home);
    }

    /// <summary>
    /// The coat comes from the saved look, so the icons at the start fit the player's own dog.
    /// </summary>
    static Preload StudioAlone(SettingsCustomizationPlayer.TSkin coat) => new()
    {
        Studio.Build(),
        PanelCustomization.Pictures().AsEnumerable(),
        PanelCustomization.BuildCharacterSelect(),
        PanelCustomization.IconsAtStart(coat),
        Signs.Hand,
    };

    /// <summary>What comes after the studio and the first walk, made beside them.</summary>
    internal static SceneNode Ahead(SceneNode screens, SceneNode rooms) => new("HomeAhead")
    {
        Preload.AtLeisure(new Preload { PanelUiLeaves.Build(), ControllerCharacterReceiveBox.Build(), screens, rooms }, Later()),
        AtLeisure(),
        Preload.AtLeisure(ToyScreens()),
    };

    /// <summary>
    /// SelectMany lays the sprites out in one flat list, two for each sticker: ten stickers give
    /// twenty sprites. Tasks does the same with the card and the picture of each wish.
    /// </summary>
    static Preload AtLeisure() => Preload.AtLeisure(
        PanelInfoGames.Pictures(), PanelInfoEvents.Pictures(), ModuleEventBase.Pictures(),
        new Preload { Stickers.All.Values.SelectMany(sticker => (Sprite[])[sticker.CutOut, sticker.Face]) },
        Tasks(), PopUps(), PanelInfoOnline.Pictures(), GameEngine.TreatPictures(),
        Journey.PanelInfoJourney.Pictures(), PanelInfoGuests.Pictures());

    /// <summary>What any visit soon shows, and no tree holds yet.</summary>
    static Preload Later() => new()
    {
        ControllerQuest.Build(),
        Wishes.Cloud,
        Signs.Hand,
        Signs.HandPressed,
        Skies.Clouds,
        Motes.Dot,
        Suds.All,
        Tableware.Dish,
        Tableware.FoodShadow,
        PanelFridge.Build(),
        PanelDinnerTable.Build(),
        Signs.Fly,
        FlipBooks.Get("magic_flash") ?? [],
        FlipBooks.Get("light_1") ?? [],
        Plates.Button(Palette.Stone),
        BedSettings.Pictures(),
        ControllerInfoMainParametersBase.Fills,
        ControllerQuestProgressBar.Build(),
    };

    /// <summary>The foods are among them.</summary>
    static Preload Tasks() => new()
    {
        Wishes.Names.SelectMany(name => (Sprite[])[Wishes.Card(name), Wishes.Picture(name)]),
    };

    /// <summary>
    /// The studio and the pictures of PanelCustomization are listed here as well as in StudioAlone,
    /// because a home without the walk ahead reaches them only through this lot.
    /// </summary>
    static Preload PopUps() => new()
    {
        PanelLevel.Build(),
        PanelLevelUp.Build(),
        Signs.Gifts,
        PanelLevelUpGift.Build(),
        PanelMoneybox.Build(),
        Signs.Moneybox,
        PanelCoinsMore.Build(),
        PanelGemsMore.Build(),
        PanelSponsorBreak.Build(),
        PanelCustomization.Pictures().AsEnumerable(),
        Plates.Card(IconCell.Chosen),
        Studio.Build(),
    };

    /// <summary>
    /// The two large signs take their size from ControllerToyInventorySlot.EmptySize, so a change
    /// of that size carries over to what is prepared here.
    /// </summary>
    static Preload ToyScreens() => new()
    {
        PanelToyAttack.Build(),
        PanelToysInfoList.Build(),
        PanelToyInfo.Build(),
        ControllerToySelect.Build(),
        ControllerToySlot.Build(),
        ControllerToyInventorySlot.Build(),
        ToyRing.Meshes,
        ToyFrames.Ground(TToyTeam.Enemies),
        Plates.Round(Palette.Go),
        ToySigns.SkinSlot,
        ToySigns.WeaponSlot,
        ToySigns.AccessorySlot,
        Signs.Large(Signs.Sword, ControllerToyInventorySlot.EmptySize),
        Signs.Large(ToySigns.Hat, ControllerToyInventorySlot.EmptySize),
    };

    /// <summary>
    /// Other code counts on finding these in the scene. GameEngine, for one, looks up
    /// LocalNotificationLibrary when it opens and skips removing the notifications if there is
    /// none.
    /// </summary>
    static SceneNode Managers() => new("Managers")
    {
        new MainManager(),
        new ManagerSettings(),
        new RoomSettings(),
        new ItemSettings(),
        new PlayerParameterSettings(),
        new GameManager(),
        new ManagerMock(),
        new DefaultItemManager(),
        new BedSettings(),
        new BedItemManager(),
        new ToiletItemManager(),
        new WardrobeItemManager(),
        new DinnerTableManager(),
        new FridgeManager(),
        new QuestEventManager(),
        new QuestEventBoardManager(),
        new SlotMachineManager(),
        new JourneyMapManager(),
        new GlobeManager(),
        new ToysAttackManager(),
        new GuestHikingManager(),
        new ToysListAttractAttentionManager(),
        new ShowerItemManager(),
        new MirrorItemManager(),
        new TickleSettings(),
        new TickleManager(),
        new PlayerInteractionSettings(),
        new PlayerInteractionManager(),
        new PatACakeManager(),
        new TrainingSettings(),
        new TrainingManager(),
        new HeartManagerSettings(),
        new HeartManager(),
        new CommonSettings(),
        new LocalNotificationLibrary(),
    };

    /// <summary>
    /// Panels that are in the tree from the start. Those that are opened on demand, such as
    /// PanelLevel or PanelToyInfo, aren't listed, since GameEngine gets them through
    /// canvas.OpenPanel.
    /// </summary>
    static CanvasNode Screens() => new(new CanvasInterfacePortrait())
    {
        PanelQuests.Build(),
        PanelParametersMain.Build().Node,
        PanelSettings.Build().Node,
        PanelWishCount.Build().Node,
        PanelCustomHome.Build().Node,
        PanelToysButtons.Build().Node,
        PanelsInfosButtons.Build().Node,
        PanelQuestProgressBar.Build().Node,
        PanelClose.Build().Node,
        PanelCustomizationSelectSticker.Build().Node,
        PanelSceneLoadProcess.Build().Node,
    };

    static SceneNode Eye()
    {
        var eye = SceneBuilder.MainCamera(new(), new(35, 0, -25));
        eye.Add(new ControllerCamera());
        return eye;
    }

    /// <summary>On its walking line.</summary>
    static SceneNode Dog()
    {
        var dog = ControllerPlayer.Build().Node;
        // The x of 35 is also the one given to the camera in Eye; change both together, or dog and
        // camera no longer start in line. The height comes from House, so the dog follows the
        // yard's ground.
        dog.LocalPosition = new(35, House.YardGround, -8);
        return dog;
    }
}
