using System.Runtime.CompilerServices;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Pet.Ui;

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
        },
        Eye(),
        new SceneNode("Pet", 35, 0, -8) { new ControllerPlayer() },
        Floor(),
    });

    static CanvasNode Screens() => new(new CanvasInterfacePortrait())
    {
        PanelParametersMain.Build().Node,
        PanelSettings.Build().Node,
        PanelQuestProgressBar.Build().Node,
        PanelClose.Build().Node,
    };

    static SceneNode Eye()
    {
        var eye = SceneBuilder.MainCamera(new(), new(35, 0, -25));
        eye.Add(new ControllerCamera());
        return eye;
    }

    static SceneNode Floor()
    {
        var floor = new SceneNode("Floor", 10, -1, 0) { new BoxCollider { Size = new(140, 2, 40) } };
        floor.Object.Tag = Tags.GetTag(Tags.TagType.GROUND);
        return floor;
    }
}
