/*
 * Holds the templates of the wheel panel and its three kinds of sector, each made from the static
 * Build method of its class. ModuleQuestWheelOfFortune takes the panel from here, and the panel in
 * turn takes the sectors and registers them for pooled creation.
 */
namespace KAVRO.Quests;

/// <summary>
/// This name is plain text and differs from the class's namespace, so renaming or moving the class
/// doesn't change it.
/// </summary>
[FullName("KAVRO.Mossgroves.Modules.QuestWheelOfFortune.RepositoryQuestWheelOfFortune")]
public sealed class RepositoryQuestWheelOfFortune : RepositoryBase
{
    readonly PanelQuestWheelOfFortune panelQuestWheelOfFortune = Template.Of(PanelQuestWheelOfFortune.Build);
    readonly ControllerWheelOfFortuneSticker controllerWheelOfFortuneSticker = Template.Of(ControllerWheelOfFortuneSticker.Build);
    readonly ControllerWheelOfFortuneGold controllerWheelOfFortuneGold = Template.Of(ControllerWheelOfFortuneGold.Build);
    readonly ControllerWheelOfFortuneToyInventory controllerWheelOfFortuneToyInventory =
        Template.Of(ControllerWheelOfFortuneToyInventory.Build);

    public PanelQuestWheelOfFortune GetPanelQuestWheelOfFortune() => panelQuestWheelOfFortune;
    public ControllerWheelOfFortuneSticker GetControllerWheelOfFortuneSticker() => controllerWheelOfFortuneSticker;
    public ControllerWheelOfFortuneGold GetControllerWheelOfFortuneGold() => controllerWheelOfFortuneGold;
    public ControllerWheelOfFortuneToyInventory GetControllerWheelOfFortuneToyInventory() => controllerWheelOfFortuneToyInventory;
}
