/*
 * The manager through which the search's foods and cloud are created.
 */
namespace KAVRO.Events.Search;

public sealed class ManagerEventSearch : ManagerOfContainerUi<RepositoryManagerEventSearch>;
