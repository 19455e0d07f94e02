/*
 * Creates the hero from a pooled template on first demand, hands out the same one until it is
 * destroyed, and relays its events. Listeners subscribe to the manager, so they needn't care when
 * one hero gives way to the next.
 */
using KAVRO.Customization;

namespace KAVRO.MiniGames.Platformer;

/// <summary>Has the scene's one hero, and passes on what happens to it.</summary>
public sealed class ManagerPlayer : ManagerBase
{
    SettingsPlayer settingsPlayer;
    ControllerPlayer? controllerPlayer;

    public event Action<ControllerSign>? OnSignCollideAction;
    public event Action<ControllerBase>? OnCollideAction;
    public event Action? OnDamageAction;

    protected override void InitializeInherit()
    {
        settingsPlayer = GetSelector().GetSettings<SettingsPlayer>();
        var containerPlayers = CreateContainer("ManagerPlayerContainer");
        // The look is read once, here, and goes into the template that later heroes are made from.
        var look = GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook();
        var template = GetSelector().Repository<RepositoryPlayer>().GetControllerPlayer(look);
        AddControllerForCreate(template, containerPlayers, usePool: true);
    }

    /// <param name="localPosition">Counts only when there is no hero yet.</param>
    public ControllerPlayer GetControllerPlayer(Vector3 localPosition)
    {
        if (controllerPlayer != null)
            return controllerPlayer;
        var hero = controllerPlayer = Create<ControllerPlayer>(localPosition);
        hero.SetPlayerHeightHalf(settingsPlayer.playerHeightHalf);
        // going back into the pool drops these listeners
        hero.OnDestroyAction += _ => controllerPlayer = null;
        // The lambdas read the manager's event only when the hero raises its own, so listeners
        // that subscribe after the hero was made are called too.
        hero.OnSignCollideAction += sign => OnSignCollideAction?.Invoke(sign);
        hero.OnCollideAction += controller => OnCollideAction?.Invoke(controller);
        hero.OnDamageAction += () => OnDamageAction?.Invoke();
        return hero;
    }

    /// <summary>
    /// The node sits at half height: at a local y of -1.56 the feet are at -1.56 - 2.2 = -3.76.
    /// Without a hero it is zero.
    /// </summary>
    public Vector3 GetPlayerFootPosition() => controllerPlayer == null
        ? Vector3.Zero
        : controllerPlayer.Node.LocalPosition - settingsPlayer.playerHeightHalf * Vector3.UnitY;
}

[FullName("KAVRO.Bramblit.Managers.Player.RepositoryPlayer")]
public sealed class RepositoryPlayer : RepositoryBase
{
    public ControllerPlayer GetControllerPlayer(DogLook look) => Template.Of(() => ControllerPlayer.Build(look));
}

[FullName("KAVRO.Bramblit.Managers.Player.SettingsPlayer")]
public sealed class SettingsPlayer : SettingsBase
{
    public readonly float playerHeight = 4.4f;
    /// <summary>
    /// Has to stay half of playerHeight; nothing computes it.
    /// </summary>
    public readonly float playerHeightHalf = 2.2f;
    public readonly float defaultPlayerY = -3.76f;
}
