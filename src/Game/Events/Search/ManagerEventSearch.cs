namespace KAVRO.Events.Search;

public sealed class ManagerEventSearch : ManagerEventBase<RepositoryManagerEventSearch>;
