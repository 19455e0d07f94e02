/*
 * Opens the home for derived tests and gives them short names for the objects they steer. Saved
 * values are written before the scene opens, so that the home starts with them. The short names
 * read shared references and are usable only after Open has run.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Toys;

namespace KAVRO.Tests.Home;

/// <summary>The real home without pictures, for a player of a certain level.</summary>
public abstract class HomeTest : WorldTest
{
    public static void Open(int level = 5, SceneType from = SceneType.Home, Action<SelectorForSettings>? before = null)
    {
        // The order counts: the place the player comes from is set first, then Home takes over as
        // the next scene.
        GameEngineObject.GetInstance().SetNextSceneType(from);
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Home);
        PermissionsSystem.GetInstance().ActivatePlayer();
        var stores = KAVRO.Play.Saved.WithoutScene();
        stores.GetSettings<SettingsLevel>().SetCurrentLevel(level);
        stores.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);
        stores.GetSettings<SettingsToys>().SetPref(SettingsToys.Key.EnemiesWave0Generated, true);
        stores.GetSettings<SettingsToysInventory>().SetGift0GaveOut(true);
        // Runs after the presets, so a test can still override them.
        before?.Invoke(stores);
        Scenes.Open("Home");
        Frames(1);
    }

    protected static MainManager Main => ObjectReferences.mainManager!;
    protected static ManagerType Active => Main.GetActiveManager()!.GetManagerType();
    protected static GameManager FreeRoam => ObjectReferences.gameManager!;
    protected static ControllerCamera Eye => ObjectReferences.mainCameraController!;
    protected static ControllerPlayer Pet => ObjectReferences.playerController!;
}
