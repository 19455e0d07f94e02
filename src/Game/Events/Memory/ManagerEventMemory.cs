namespace KAVRO.Events.Memory;

public sealed class ManagerEventMemory : ManagerEventBase<RepositoryManagerEventMemory>;
