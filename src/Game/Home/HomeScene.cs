using System.Runtime.CompilerServices;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Home;

/// <summary>What stands in the home when it opens.</summary>
static class HomeScene
{
    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Home", Build);

    static IEnumerable<SceneNode> Build() => SceneBuilder.Scene(new GameEngine(), [Screens()], new SceneNode("Home")
    {
        new SceneNode("Managers")
        {
            new MainManager(), new ManagerSettings(), new RoomSettings(), new ItemSettings(), new PlayerParameterSettings(),
            new GameManager(), new ManagerMock(), new DefaultItemManager(),
            new BedSettings(), new BedItemManager(), new ToiletItemManager(), new WardrobeItemManager(), new DinnerTableManager(), new FridgeManager(),
            new TickleSettings(), new TickleManager(), new PatACakeManager(), new TrainingSettings(), new TrainingManager(),
            new HeartManagerSettings(), new HeartManager(), new CommonSettings(),
            new LocalNotificationLibrary(),
        },
        Eye(),
        Sunlight(),
        Dog(),
        House(),
    });

    static CanvasNode Screens() => new(new CanvasInterfacePortrait())
    {
        PanelQuests.Build(),
        PanelParametersMain.Build().Node,
        PanelSettings.Build().Node,
        PanelWishCount.Build().Node,
        PanelCustomHome.Build().Node,
        PanelsInfosButtons.Build().Node,
        PanelQuestProgressBar.Build().Node,
        PanelClose.Build().Node,
    };

    static SceneNode Eye()
    {
        var eye = SceneBuilder.MainCamera(new(), new(35, 0, -25));
        eye.Add(new ControllerCamera());
        return eye;
    }

    /// <summary>Over the left shoulder of whoever looks in.</summary>
    static SceneNode Sunlight()
    {
        var sun = new SceneNode("Sun") { new Sun() };
        sun.LocalEuler = new(45, -30, 0);
        return sun;
    }

    static SceneNode House()
    {
        var rooms = Rooms.Build();
        rooms.Add(new SocCommon(rooms));
        return rooms;
    }

    /// <summary>On its walking line.</summary>
    static SceneNode Dog()
    {
        var dog = ControllerPlayer.Build().Node;
        dog.LocalPosition = new(35, Rooms.YardGround, -8);
        return dog;
    }
}
