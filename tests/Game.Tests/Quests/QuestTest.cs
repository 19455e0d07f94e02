/*
 * Gives quest tests a small scene holding the managers, a pet and the row of cards, with shortcuts
 * to what they ask about most. Open builds the scene, activates a mock manager and then fetches
 * the quest manager and store, so those fields are null before the first call and are replaced by
 * each later one.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Quests;

/// <summary>The row of cards, a pet, and the manager of tasks in free roam, without a home around them.</summary>
public abstract class QuestTest : SceneTest
{
    protected TestEngine Engine = null!;
    protected ManagerQuests Quests = null!;
    protected SettingsQuests Store = null!;

    protected T Settings<T>() where T : SettingsBase, new() => Engine.GetSelector().GetSettings<T>();
    protected PanelQuests Row => Engine.GetSelector().Panel<PanelQuests>();
    protected ControllerQuest? First => Row.GetQuestsForSave().FirstOrDefault();

    /// <summary>Also the next scene, on the same data.</summary>
    protected void Open(bool freeRoam = true)
    {
        // Comes first because a test may have left the game in guest mode, where the quest manager
        // saves nothing.
        PermissionsSystem.GetInstance().ActivatePlayer();
        var scene = new SceneNode("Scene")
        {
            new SceneNode("Managers") { new MainManager(), new ManagerSettings(), new RoomSettings(), new ManagerMock() },
            ControllerPlayer.Build().Node,
        };
        Engine = OpenScene(engine => engine.GetSelector().Panel<PanelQuests>().Enable(), PanelQuests.Build(), scene);
        ObjectReferences.mainManager!.ActivateManager(World.Find<ManagerMock>()!);
        Quests = GameEngineBase.ManagerGlobal<ManagerQuests>();
        Store = Settings<SettingsQuests>();
        // Without free roam the row isn't shown and the pet's wishes don't run, so the test
        // decides itself when cards appear.
        if (!freeRoam)
            return;
        Quests.ShowQuests(null);
        Quests.ActivateWishes();
    }
}
