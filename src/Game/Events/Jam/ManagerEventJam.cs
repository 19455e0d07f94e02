namespace KAVRO.Events.Jam;

public sealed class ManagerEventJam : ManagerEventBase<RepositoryManagerEventJam>;
