/*
 * Keeps the guns, the loaded balls and the shoot buttons, and reports shots and hits by events;
 * reloads and points are left to ModuleEventBalloons. Activate must come first, since it creates
 * the guns that CreateBullet and Shoot look up by number. From then on a gun goes round in a
 * circle: CreateBullet loads it, ShowShootButton brings in its button, a click hides the button
 * and shoots, and the event lets the module time the next reload. On destruction the panel sends
 * everything away and lasts DestroySeconds longer, so that this can be seen.
 */
using static KAVRO.Events.Balloons.ControllerEventBalloonsBalloon;

namespace KAVRO.Events.Balloons;

/// <summary>The field of the balloon game: its guns, their balls, and the buttons that fire them.</summary>
public sealed partial class PanelEventBalloons : PanelBase
{
    public enum State { SingleGun, DoubleGun, DoubleGunConnected }
    public enum ButtonShootNumber { Number1, Number2 }

    const int BirthX = 400;
    const float BirthY = 350;
    const float PulseDelay = 2;
    const float DestroySeconds = 2;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] UiRect balloonsContainer;
    [Set] ButtonControllerScalable buttonShoot1;
    [Set] ButtonControllerScalable buttonShoot2;
    [Set] ControllerHandHelperUi controllerHandHelperUi;

    /// <summary>
    /// Gun number n stands at place n - 1, because CreateGun adds the gun and then takes the count
    /// as its number. GetGun relies on that, so the list must not be reordered.
    /// </summary>
    readonly List<ControllerEventBalloonsGun> guns = [];

    /// <summary>Loaded, and not yet fired.</summary>
    readonly List<ControllerEventBalloonsBullet> bullets = [];
    ManagerEventBalloons managerEventBalloons;
    State state;

    /// <summary>The gun with that index has fired.</summary>
    public event Action<int>? OnShootButtonClickAction;
    public event Action<ControllerEventBalloonsBalloon, ControllerEventBalloonsBullet>? OnBalloonExplosionAction;

    protected override void InitializeInherit()
    {
        managerEventBalloons = GetSelector().GetManager<ManagerEventBalloons>();
        buttonShoot1.OnClickAction += _ => ListenerButtonShootClickAction(ButtonShootNumber.Number1);
        buttonShoot2.OnClickAction += _ => ListenerButtonShootClickAction(ButtonShootNumber.Number2);
    }

    protected override void EnableInherit() => controllerHandHelperUi.Deactivate();

    /// <summary>One mouse can't be two thumbs.</summary>
    protected override void UpdateInherit()
    {
        PressByKey(buttonShoot1, KeyName.Right);
        PressByKey(buttonShoot2, KeyName.Left);
    }

    void PressByKey(ButtonController button, KeyName key)
    {
        // True while some of the button lies within the panel's width, measured from the middle.
        // With a panel 1080 wide and a button of 210 the limit is 645: shown at 390 the button
        // takes the key, hidden at 690 it doesn't. This matters with a single gun, where Shoot(2)
        // would reach past the end of the list.
        var isOnScreen = 2 * MathF.Abs(button.Rect.LocalPosition.X) < Rect.Size.X + button.Rect.Size.X;
        if (isOnScreen && Input.Pressed(key))
            button.TapByKey();
    }

    protected override DestroyRules DestroyInherit()
    {
        foreach (var gun in guns)
            gun.Hide();
        HideShootButton(ButtonShootNumber.Number1);
        HideShootButton(ButtonShootNumber.Number2);
        controllerHandHelperUi.Deactivate();
        // They are popped directly and not through the collision listener, so the event isn't
        // raised and clearing the field brings no points.
        foreach (var balloon in GetAllBalloonsEnabled())
            balloon.ActionExplosion(0);
        // The manager is asked because balls in flight have already left the bullets list.
        foreach (var bullet in managerEventBalloons.GetControllersEnabled<ControllerEventBalloonsBullet>())
            bullet.Destroy();
        bullets.Clear();
        return new() { delayTime = DestroySeconds };
    }

    /// <summary>
    /// The hand points at button 1, which serves a gun in every state, and stays until a shoot
    /// button is clicked or the panel is destroyed.
    /// </summary>
    public void ShowTutorial()
    {
        controllerHandHelperUi.Target = buttonShoot1.Node;
        controllerHandHelperUi.Activate(clickType: true, showSpeed: 0.75f);
        controllerHandHelperUi.ActivateClickState();
    }

    // --- balloons

    public List<ControllerEventBalloonsBalloon> GetAllBalloonsEnabled() => managerEventBalloons.GetAllBalloonsEnabled();

    public ControllerEventBalloonsBalloon CreateBalloon(BalloonType balloonType)
    {
        // The container is anchored to the middle of the top edge, so a balloon begins 350 above
        // that edge and up to 400 to either side.
        var balloon = managerEventBalloons.CreateBalloon(balloonType, new(Chance.Int(-BirthX, BirthX), BirthY), balloonsContainer);
        balloon.OnBalloonCollisionAction += ListenerBalloonCollisionAction;
        return balloon;
    }

    void ListenerBalloonCollisionAction(ControllerEventBalloonsBalloon balloon, ControllerEventBalloonsBullet bullet)
    {
        // The balloon pops before the event is raised, because the module's listener then goes
        // through the living balloons around it and must not count this one among them.
        balloon.ActionExplosion(0);
        OnBalloonExplosionAction?.Invoke(balloon, bullet);
    }

    // --- guns

    public void Activate(State state)
    {
        this.state = state;
        if (state == State.SingleGun)
            CreateGun(anchor: new(0.5f, 0), angle: 0);
        else
        {
            // The right-hand gun comes first and so gets number 1, to match button 1 on the right.
            // A turn of 90 degrees makes its up point left, into the field; -90 does the same for
            // the gun on the left edge.
            CreateGun(anchor: new(1, 0.5f), angle: 90);
            CreateGun(anchor: new(0, 0.5f), angle: -90);
        }
    }

    void CreateGun(Vector2 anchor, float angle)
    {
        // The container carries the anchor and the fixed turn, and the gun swings inside it, so
        // the gun's own angle is measured from straight into the field.
        var container = new UiRect("GunContainer") { LocalEuler = new(0, 0, angle) }.Anchor(anchor.X, anchor.Y);
        Node.Add(container);
        var gun = managerEventBalloons.Create<ControllerEventBalloonsGun>(ControllerEventBalloonsGun.HiddenPlace, container);
        guns.Add(gun);
        gun.SetGunIndex(guns.Count);
        gun.Show();
    }

    ControllerEventBalloonsGun GetGun(int gunIndex) => guns[gunIndex - 1];

    public void CreateBullet(int gunIndex)
    {
        // As a child of the gun the ball swings with the barrel while it rises from -20 to
        // LoadedY.
        var bullet = managerEventBalloons.Create<ControllerEventBalloonsBullet>(new(0, -20), GetGun(gunIndex).Node);
        // it rises inside the barrel
        bullet.Node.SiblingIndex = 0;
        bullet.SetGunIndex(gunIndex);
        bullet.Activate();
        bullets.Add(bullet);
        GetGun(gunIndex).ShowAim(true);
    }

    void Shoot(int gunIndex)
    {
        var gun = GetGun(gunIndex);
        if (bullets.Find(loaded => loaded.GetGunIndex() == gunIndex) is { } bullet)
        {
            bullets.Remove(bullet);
            // Left in the gun, the ball would go on swinging with it in flight. In the container,
            // the gun's angle is measured from the same up that Shoot uses.
            bullet.Node.SetParent(gun.Node.Parent, true);
            bullet.Node.SiblingIndex = 0;
            bullet.Shoot(gun.GetAngle());
            gun.Kick();
        }
        // Raised even if no ball was found, so the reload starts in either case.
        OnShootButtonClickAction?.Invoke(gunIndex);
    }

    // --- buttons

    ButtonControllerScalable GetButton(ButtonShootNumber number) => number == ButtonShootNumber.Number1 ? buttonShoot1 : buttonShoot2;

    public void ShowShootButton(ButtonShootNumber number)
    {
        var button = GetButton(number);
        // The last hiding ended with MoveToDisable, so the button is switched on before it slides
        // in. Connected guns share a button, and this then runs once for each of them.
        button.Object.Active = true;
        button.SetActiveState(true);
        button.AttractAttentionAnimationStart(PulseDelay);
        button.MoveToEnable(GetButtonPlace(number, isShown: true), sliding);
    }

    void HideShootButton(ButtonShootNumber number)
    {
        var button = GetButton(number);
        button.AttractAttentionAnimationStop();
        button.SetActiveState(false);
        button.MoveToDisable(GetButtonPlace(number, isShown: false), sliding);
    }

    void ListenerButtonShootClickAction(ButtonShootNumber number)
    {
        // Done before the shot, so that the button takes no further click until a reload shows it
        // again.
        HideShootButton(number);
        Shoot(number == ButtonShootNumber.Number1 ? 1 : 2);
        // Here button 1 has already fired gun 1, and the same click fires gun 2 as well; the
        // module doesn't show button 2 in this state.
        if (state == State.DoubleGunConnected)
            Shoot(2);
        controllerHandHelperUi.Deactivate();
    }
}
