using System.Collections;
using KAVRO.Customization;
using KAVRO.Home.Ui;

namespace KAVRO.Home;

// the looks that are seen first
partial class GameEngine
{
    static readonly (TCustomization, TCustomizationElement)[] firstLooks =
    [
        (TCustomization.Player, TCustomizationElement.Skin), (TCustomization.Player, TCustomizationElement.Eyes),
        (TCustomization.Player, TCustomizationElement.Suit), (TCustomization.Player, TCustomizationElement.Head),
        (TCustomization.Yard, TCustomizationElement.Fence), (TCustomization.Yard, TCustomizationElement.Bench),
    ];

    /// <summary>After the launcher: one look after another behind a bar, so that nothing pops up in the yard later.</summary>
    IEnumerator StartAsyncSceneLoad()
    {
        const float longest = 15;
        var fader = GetSelector().GetPanel<PanelSceneFader>()!;
        var panel = GetSelector().GetPanel<PanelSceneLoadProcess>()!;
        fader.ShowPicture(Splashes.Main, 2048);
        fader.ActivateSceneFade(1, 10);
        panel.Enable();
        canvas.MovePanelToTop(panel);
        canvas.DisableAllClicks();
        var end = Clock.Now + longest;
        for (var i = 0; i < firstLooks.Length; i++)
        {
            var isDone = false;
            GetSelector().GetManager<ManagerCustomization>(true).LoadCurrentCustomizationForItemAsync(firstLooks[i].Item1, firstLooks[i].Item2, () => isDone = true);
            while ((!isDone || Maker.Outstanding > 0) && Clock.Now < end)
                yield return null;
            panel.SetProgressbarValue((i + 1f) / firstLooks.Length);
        }
        panel.Disable();
        fader.DeactivateSceneFade(0.6f);
        canvas.EnableAllClicks();
        OpenRooms();
    }

    void OpenRooms()
    {
        ActivateFreeRoam();
        GetSelector().GetModule<ModuleCustomizationGradualLoading>(beforeInitializeDispatcher: module => module.OnActivateCustomizationForItemWithStickerAction +=
            itemType => GetSelector().GetModule<ModuleCustomizationSticker>().ActivateSticker(itemType, PermissionsSystem.GetInstance().IfGuest()));
    }
}
