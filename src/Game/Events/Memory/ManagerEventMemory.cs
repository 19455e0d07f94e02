/*
 * Creates the memory game's cards from its repository's template.
 */
namespace KAVRO.Events.Memory;

public sealed class ManagerEventMemory : ManagerOfContainerUi<RepositoryManagerEventMemory>;
