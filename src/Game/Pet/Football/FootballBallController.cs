namespace KAVRO.Pet;

/// <summary>The ball in play: any tap kicks it to the pet, who kicks it back. Afterwards it travels home.</summary>
public sealed class FootballBallController : BallController
{
    const float DownForce = 30;

    /// <summary>A ball that was put back is braked so near to where it began, harder in each frame, until it stands.</summary>
    const float BrakeDistance = 1;
    const float BrakeStep = 10;
    const float StandingDrag = 90;

    /// <summary>Landing so fast, it thuds at full volume.</summary>
    const float LoudSpeed = 8;

    PlayerAnimationFootball footballAnimator;
    Vector3 catPossition;
    Vector3 starPossition;
    float direction;

    /// <summary>False while it is on its way to the pet.</summary>
    bool swichMove = true;

    /// <summary>It was put back, and rolls to where it began.</summary>
    bool outBall;
    bool animationPlay;

    /// <summary>At each kick of the player.</summary>
    public event Action? OnBallHitAction;

    protected override void OnWake()
    {
        base.OnWake();
        footballAnimator = InHome.Pet.AnimationController<PlayerAnimationFootball>();
        rigidbody.FreezesX = true;
        starPossition = Node.Position;
        footballManager.OnDeactivate += ActivateMove;
        footballManager.MovedToCenterRoom += ListenerMovedToCenterRoom;
        // the pet came to its place before the ball did
        ListenerMovedToCenterRoom();
    }

    protected override void OnEnd()
    {
        footballManager.OnDeactivate -= ActivateMove;
        footballManager.MovedToCenterRoom -= ListenerMovedToCenterRoom;
    }

    public void ListenerMovedToCenterRoom() => catPossition = InHome.Pet.Node.Position;
    public void ActivateMove() => TravelTo(footballSettings.GetBallPositionInYard());

    protected override void OnFrame()
    {
        if (Input.Pressed())
            TapOnBall();
        if (!move)
            Play();
        else if (Travel())
            Become<BallInYardController>();
    }

    void Play()
    {
        if (outBall && Vector3.Distance(Node.Position, starPossition) < BrakeDistance)
            Brake();
        if (!swichMove)
            MeetPet(gap: catPossition.Z - Node.Position.Z);
        if (swichMove && (Node.Position.Z < footballSettings.GetReloadPositionBall().Z || Node.Position.Z > catPossition.Z))
            PutBack();
        rigidbody.AddForce(new(0, -DownForce, direction * footballSettings.GetMovementSpeedBall() * Clock.Delta));
    }

    void Brake()
    {
        rigidbody.Drag += BrakeStep;
        if (rigidbody.Drag <= StandingDrag)
            return;
        outBall = false;
        rigidbody.Kinematic = true;
    }

    void MeetPet(float gap)
    {
        if (gap >= footballSettings.GetDistanceForAnimationPush())
            return;
        if (!animationPlay)
            footballAnimator.PushBall();
        animationPlay = true;
        if (gap >= footballSettings.GetDistanceForPush())
            return;
        CatHitsTheBall(footballSettings.GetCatPushForce());
        swichMove = true;
    }

    void PutBack()
    {
        Node.Position = footballSettings.GetReloadPositionBall();
        rigidbody.Velocity = Vector3.Zero;
        direction = footballSettings.GetSpeedOfReturnOfTheBall();
        swichMove = false;
        outBall = true;
    }

    public void TapOnBall()
    {
        if (move)
            return;
        rigidbody.Drag = 0;
        rigidbody.Kinematic = false;
        outBall = false;
        swichMove = false;
        animationPlay = false;
        PlayerHitsTheBall(footballSettings.GetPlayerPushForce());
    }

    public void PlayerHitsTheBall(float force)
    {
        direction = 1;
        Kick(new(0, force, force));
        OnBallHitAction?.Invoke();
    }

    public void CatHitsTheBall(float force)
    {
        direction = -1;
        footballManager.AddSliderValue();
        Kick(new(0, 0, -force));
    }

    void Kick(Vector3 force)
    {
        rigidbody.Velocity = Vector3.Zero;
        rigidbody.AddForce(force);
        Get<RollingBall>()?.Squash();
        ManagerMusic.Play(MusicType.hand_clap);
    }

    public override void OnBounce(Collider other, float speed)
    {
        base.OnBounce(other, speed);
        if (other.Object.Tag == "Ground")
            ManagerMusic.Play(MusicType.ball_ground_clap, new() { volume = Math.Min(speed / LoudSpeed, 1) });
    }
}
