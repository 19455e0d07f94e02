namespace KAVRO.Pet;

/// <summary>
/// How football is played. The numbers hang together: a kicked ball flies ten units a second, low enough to be
/// seen coming, and hops to the pet's foot; between the two distances it takes as long as the pet's leg takes to swing.
/// </summary>
public sealed class FootballSettings : Component
{
    const float RestHeight = House.YardGround + Football.Radius;

    /// <summary>Two units before the play point, and still in the picture.</summary>
    readonly Vector3 reloadPositionBall = new(35, RestHeight, -8.5f);
    readonly float speedOfReturnOfTheBall = 2;
    readonly float movementSpeedBall = 112;
    readonly float playerPushForce = 730;
    readonly float catPushForce = 525;
    readonly float distanceForPush = 2.25f;
    readonly float distanceForAnimationPush = 5.95f;
    readonly float cycles = 15;
    readonly float catFadesIntoTheDistance = 2.5f;
    readonly float distanceFromTheBall = 9;
    readonly float camMoveSpeed = 1;
    Vector3 positionBallInYard;

    [Set] SceneNode ball;

    protected override void OnWake() => ObjectReferences.footballSettings = this;

    public SceneNode GetBall() => ball;
    public Vector3 GetReloadPositionBall() => reloadPositionBall;
    public float GetSpeedOfReturnOfTheBall() => speedOfReturnOfTheBall;
    public float GetMovementSpeedBall() => movementSpeedBall;
    public float GetPlayerPushForce() => playerPushForce;
    public float GetCatPushForce() => catPushForce;
    public float GetDistanceForPush() => distanceForPush;
    public float GetDistanceForAnimationPush() => distanceForAnimationPush;

    /// <summary>What a return adds to the bar; rounded up, so that the last one fills it.</summary>
    public float GetAdditionalNumber() => 1.0001f / cycles;

    /// <summary>The z at which the pet stands.</summary>
    public float GetCatFadesIntoTheDistance() => catFadesIntoTheDistance;
    public float GetDistanceFromTheBall() => distanceFromTheBall;
    public float GetCamMoveSpeed() => camMoveSpeed;
    public Vector3 GetBallPositionInYard() => positionBallInYard;
    public void SetBallPositionInYard(Vector3 position) => positionBallInYard = position;

    /// <summary>The ball on the lawn, beside the pet and behind its walking line.</summary>
    public static SceneNode Build()
    {
        var settings = new FootballSettings();
        var shade = new SpriteRenderer(Signs.Shade) { Order = -100 };
        var flat = new SceneNode("Shade") { shade };
        flat.LocalEuler = new(90, 0, 0);
        flat.LocalScale = new(1.7f);
        var shadow = new SceneNode("BallShadow", 0, House.YardGround + 0.03f, 0) { flat };
        var model = Football.Model.Node("Model");
        var squashed = new SceneNode("Squashed") { model };
        return new("Football")
        {
            settings,
            new FootballManager(),
            shadow,
            (settings.ball = new("Ball", 38.6f, RestHeight, -4.5f)
            {
                new ControllerItem(ItemType.BALL),
                new SphereCollider { Radius = Football.Radius },
                new BallBody { Mass = 1.5f, Bounciness = 0.55f, RollingDrag = 1, Kinematic = true },
                new BallInYardController(),
                new ShadowBallController(shadow, shade),
                new RollingBall(squashed, model),
                squashed,
                Home.Gleam.Build(new(1.6f, 1.6f, 2)),
            }),
        };
    }
}
