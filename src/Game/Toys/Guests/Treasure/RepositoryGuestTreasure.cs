/*
 * Holds three prefabs, each made from its own Build method through Template.Of when the repository
 * is constructed, and hands out the same instance at each call; the two icons are looked up in
 * Signs at the moment they are asked for.
 */
namespace KAVRO.Toys;

[FullName("KAVRO.Mossgroves.Managers.GuestTreasure.RepositoryGuestTreasure")]
public sealed class RepositoryGuestTreasure : RepositoryBase
{
    readonly ControllerTreasureChest controllerTreasureChest = Template.Of(ControllerTreasureChest.Build);
    readonly ControllerTreasureGuessInfo controllerTreasureGuessInfo = Template.Of(ControllerTreasureGuessInfo.Build);
    readonly ControllerTreasureInfo controllerTreasureInfo = Template.Of(ControllerTreasureInfo.Build);

    public ControllerTreasureChest GetControllerTreasureChestPrefab() => controllerTreasureChest;
    public ControllerTreasureGuessInfo GetControllerTreasureGuessInfoPrefab() => controllerTreasureGuessInfo;
    public ControllerTreasureInfo GetControllerTreasureInfoPrefab() => controllerTreasureInfo;
    public Sprite GetMirrorIcon() => Signs.Toothbrush;
    public Sprite GetWardrobeIcon() => Signs.Hanger;
}
