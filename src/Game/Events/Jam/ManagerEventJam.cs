/*
 * Creates the jam game's berries and jars from its repository's templates.
 */
namespace KAVRO.Events.Jam;

public sealed class ManagerEventJam : ManagerOfContainerUi<RepositoryManagerEventJam>;
