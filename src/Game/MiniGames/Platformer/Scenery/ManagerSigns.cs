/*
 * Hands out pooled signs made from the template that RepositorySigns lists for this manager's
 * class; the Create of ManagerProps places each one, and numbers it if it is INumbered.
 */
namespace KAVRO.MiniGames.Platformer;

public sealed class ManagerSigns() : ManagerProps("ManagerSignsContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositorySigns>();

    /// <param name="isGolden">Changes nothing: there is one kind.</param>
    public ControllerSign GetControllerSign(bool isGolden, Vector3 localPosition) => Create<ControllerSign>(localPosition);
}

[FullName("KAVRO.Bramblit.Managers.Signs.RepositorySigns")]
public sealed class RepositorySigns : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerSigns))]
    readonly ControllerSign controllerSign = Template.Of(ControllerSign.Build);
}
