/*
 * Gives the manager its card template and cuts pictures into parts.
 */
namespace KAVRO.Events.Memory;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventMemory.RepositoryManagerEventMemory")]
public sealed class RepositoryManagerEventMemory : RepositoryBase
{
    /// <param name="materials">The parts, row by row.</param>
    public sealed record ImageHolder(Sprite[] materials);

    [AttributeRepositoryController(typeof(ManagerEventMemory))]
    readonly ControllerMemoryCard controllerMemoryCard = Template.Of(ControllerMemoryCard.Build);

    /// <summary>
    /// Cuts the picture anew on each call; the order of the parts decides the ids of the cards.
    /// </summary>
    public ImageHolder GetImageHolder(int id) => new(MemoryPictures.Cut(MemoryPictures.All[id]));
}
