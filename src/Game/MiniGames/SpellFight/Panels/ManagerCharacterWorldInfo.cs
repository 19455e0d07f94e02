/*
 * Makes health bars and damage numbers from pooled templates and puts each kind into a container
 * of its own. InitializeInherit creates those containers and registers the templates held by the
 * repository class below, so it must run before anything is created. ShowHealthChange decides
 * whether a change joins a number already on show or starts another. A bar is handed out bare, and
 * its user has to call SetParameters on it.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Hands out health bars and damage numbers. They lie below all panels, the bars lowest.</summary>
public sealed class ManagerCharacterWorldInfo : ManagerBase
{
    UiRect containerHealth;
    UiRect containerDamage;

    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerCharacterWorldInfoContainer");
        containerHealth = CreateContainerUi("ManagerCharacterWorldInfoContainerHealth");
        containerDamage = CreateContainerUi("ManagerCharacterWorldInfoContainerDamage");
        containerHealth.SiblingIndex = 0;
        containerDamage.SiblingIndex = 1;
        // With the pool, instances come back into use, which is why both controllers reset their
        // values in EnableInherit.
        AddControllersForCreate(GetSelector().Repository<RepositoryManagerCharacterWorldInfo>(), container, usePool: true);
    }

    public ControllerCharacterHealth CreateControllerCharacterHealth() =>
        Create<ControllerCharacterHealth>(Vector3.Zero, containerHealth);

    public ControllerCharacterDamageInfo CreateControllerCharacterDamageInfo(Vector3 position) =>
        Create<ControllerCharacterDamageInfo>(position, containerDamage);

    /// <summary>What quickly follows on one fighter adds up in one number; an older number makes way for a new one.</summary>
    public void ShowHealthChange(HumanoidController fighter, int change, UiRect canvas)
    {
        // Changes of -10 and then -15 within 0.6 seconds become one -25, and each addition starts
        // that time anew. A +5 after them has another sign, so the -25 is told to hide and the +5
        // gets its own number.
        ControllerCharacterDamageInfo? growing = null;
        foreach (var number in GetControllersEnabled<ControllerCharacterDamageInfo>())
            if (number.IfGrowing(fighter, change))
                growing = number;
            else if (number.IfOf(fighter))
                number.Hide();
        // The zero position is only provisional: Add places the number at the fighter.
        growing ??= CreateControllerCharacterDamageInfo(Vector3.Zero);
        growing.Add(fighter, change, canvas);
    }

    /// <summary>
    /// The inherited Create makes the object, and this overload adds the parent that decides its
    /// layer.
    /// </summary>
    T Create<T>(Vector3 position, UiRect parent) where T : ControllerUiBase
    {
        var made = Create<T>(position);
        made.SetParent(parent, resetTransform: false, worldPositionStays: false);
        return made;
    }
}

[FullName("KAVRO.Valorbout.Managers.ManagerCharacterWorldInfo.RepositoryManagerCharacterWorldInfo")]
public sealed class RepositoryManagerCharacterWorldInfo : RepositoryBase
{
    /// <summary>
    /// The attribute names the manager that the template belongs to. Template.Of receives the Build
    /// method itself, not a finished bar.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerCharacterWorldInfo))]
    readonly ControllerCharacterHealth controllerCharacterHealth = Template.Of(ControllerCharacterHealth.Build);

    [AttributeRepositoryController(typeof(ManagerCharacterWorldInfo))]
    readonly ControllerCharacterDamageInfo controllerCharacterDamageInfo = Template.Of(ControllerCharacterDamageInfo.Build);
}
