namespace KAVRO.Toys;

/// <summary>A little arena far from the rooms, with a camera of its own that draws over them.</summary>
public sealed class ToyStage : Component
{
    const float SlideSpeed = 20;
    const float Pitch = 38.6f;
    const float PitchAway = 12.5f;

    /// <summary>The gaze lifts late, so that the stage is in the picture for most of the slide.</summary>
    const float PitchEasing = 4;

    /// <summary>Seen a little from the side, the back row shows between those in front.</summary>
    const float Yaw = 13;

    static readonly Vector3 away = new(0, 10, 0);

    Action? clearAway;

    /// <summary>The ring and the numbers of hits in it are seen whole between the counters and the board.</summary>
    public Camera Eye { get; } = new() { Order = 1, FieldOfView = 40.5f, Far = 80, Zoom = 0.88f, Shift = new(0, 0.09f) };
    public SceneNode Friends { get; } = new("toysTutorialTeamFriendsContainer") { LocalPosition = ToyArena.FriendsAnchor };
    public SceneNode Enemies { get; } = new("toysTutorialTeamEnemiesContainer") { LocalPosition = ToyArena.EnemiesAnchor };

    ModifierMoveTo Slider => Eye.Object.GetOrAdd<ModifierMoveTo>();

    public bool IfSliding() => Slider.IfActive();

    /// <summary>Asleep, with the camera above it. What the last show has left goes now.</summary>
    public void Reset()
    {
        Slider.Deactivate();
        Eye.Node.LocalPosition = away;
        Object.Active = false;
        clearAway?.Invoke();
        clearAway = null;
    }

    public void SlideIn()
    {
        Object.Active = true;
        Slider.Activate(Vector3.Zero, new() { moveSpeed = SlideSpeed });
    }

    /// <param name="clearAway">Comes once the stage is out of sight, or is needed again.</param>
    public void SlideOut(Action clearAway)
    {
        this.clearAway = clearAway;
        if (Object.Active)
            Slider.Activate(away, new() { moveSpeed = SlideSpeed }, OnActionFinish: _ => Reset());
        else
            Reset();
    }

    /// <summary>The rising camera lifts its gaze, until the stage has sunk out of the picture. Hidden rooms aren't drawn.</summary>
    protected override void OnLate()
    {
        var lift = MathF.Pow(Eye.Node.LocalPosition.Y / away.Y, PitchEasing);
        Eye.Node.LocalEuler = new(float.Lerp(Pitch, PitchAway, lift), 0, 0);
        ShowRooms(!Eye.Seeing || IfSliding());
    }

    protected override void OnInactive() => ShowRooms(true);

    static void ShowRooms(bool isShown)
    {
        if (Camera.Main is { } main)
            main.Seeing = isShown;
    }

    /// <summary>The camera looks well below the toys, so that they stand in the upper part of the screen.</summary>
    public static ToyStage Build()
    {
        var stage = new ToyStage();
        var eye = new SceneNode("toysTutorialCamera") { stage.Eye };
        var crane = new SceneNode("Crane") { eye };
        crane.LocalPosition = new(-3.3f, 8.4f, -14.4f);
        crane.LocalEuler = new(0, Yaw, 0);
        var node = new SceneNode("toysTutorialContainer") { stage, ToyArena.Build(), stage.Friends, stage.Enemies, crane };
        node.LocalPosition = new(-300, 0, -200);
        node.Object.Active = false;
        return stage;
    }
}
