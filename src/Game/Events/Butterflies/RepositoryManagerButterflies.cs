/*
 * Holds the templates from which ManagerButterflies creates its butterflies and wreaths, each made
 * by the Build of its own class, and draws the looks of a new butterfly.
 */
namespace KAVRO.Events.Butterflies;

[FullName("KAVRO.Mossgroves.Managers.ManagerButterflies.RepositoryManagerButterflies")]
public sealed class RepositoryManagerButterflies : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerButterflies))]
    readonly ControllerButterfly controllerButterfly = Template.Of(ControllerButterfly.Build);

    [AttributeRepositoryController(typeof(ManagerButterflies))]
    readonly ControllerButterfliesContainer1 controllerButterfliesContainer1 = Template.Of(ControllerButterfliesContainer1.Build);

    [AttributeRepositoryController(typeof(ManagerButterflies))]
    readonly ControllerButterfliesContainer2 controllerButterfliesContainer2 = Template.Of(ControllerButterfliesContainer2.Build);

    /// <summary>
    /// Gives the big and small pictures as one style, so that they belong together.
    /// </summary>
    public Wings GetRandomButterflyEntity() => Chance.Of(ButterflyPictures.Styles);
}
