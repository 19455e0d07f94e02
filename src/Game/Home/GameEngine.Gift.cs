using KAVRO.Customization;

namespace KAVRO.Home;

partial class GameEngine
{
    static readonly Dictionary<string, string> backToTheRail = new() { ["cameraNormalize"] = "True", ["playerNormalize"] = "True" };

    /// <summary>A present over the home; free roam follows, in the room where it was.</summary>
    void ActivateModuleCustomizationGift(TAnalyticsOpenPlace tAnalyticsOpenPlace)
    {
        var room = ObjectReferences.roomSettings!.GetClosestRoom()!.type;
        var gift = GetSelector().GetModule<ModuleCustomizationGift>(createNew: true, module => module.SetTAnalyticsOpenPlace(tAnalyticsOpenPlace));
        gift.OnCloseAction += () =>
        {
            gift.Destroy();
            ObjectReferences.playerController!.Visible(true);
            ObjectReferences.mainCameraController!.TeleportToRoom(room);
            ObjectReferences.mainManager!.ActivateManager(ObjectReferences.gameManager!, parameters: backToTheRail);
        };
    }
}
