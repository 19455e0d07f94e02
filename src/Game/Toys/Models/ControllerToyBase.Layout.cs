namespace KAVRO.Toys;

partial class ControllerToyBase
{
    /// <summary>The size in which toys stand in the home.</summary>
    public const float HomeScale = 2.5f;

    /// <summary>
    /// A fight is seen from high above, where the near lane would hide the far one and a hat its wearer. So each keeps to the
    /// outer edge of its place, and leans back to show its face.
    /// </summary>
    static readonly (float Back, float Lean) nearLane = (-0.45f, 12);
    static readonly (float Back, float Lean) farLane = (0.4f, 24);

    const float StanceSpeed = 3;
    const float RingScale = 0.5f;
    const float RingLift = 0.02f;

    [Set] SceneNode stance;

    /// <summary>On the floor, in the colour of its health bar, so that nobody takes one side's frog for the other's.</summary>
    [Set] SpriteRenderer ring;
    (float Back, float Lean) lane;
    bool isInLane;
    bool isSeenClosely;
    float stanceTaken;

    public static ControllerToyBase Build(TToyType kind, ControllerToyBase toy)
    {
        var figure = new ToyFigure($"{kind}");
        toy.Take(figure);
        new SceneNode($"Toy{kind}")
        {
            toy,
            (toy.hashAnimator = new(kind.IfFriend() ? ToyMotions.Friend : ToyMotions.Monster)),
            (toy.boxCollider = new() { Centre = new(0, 0.33f, 0), Size = new(0.5f, 0.66f, 0.5f) }),
            (toy.stance = new("Stance") { figure.Node }),
            new SceneNode("Ring")
            {
                (toy.ring = new(ToyMarkers.Slot)),
            },
        }.LocalScale = new(HomeScale);
        toy.ring.Node.LocalEuler = new(90, 0, 0);
        toy.ring.Object.Active = false;
        return toy;
    }

    protected virtual void Take(ToyFigure figure) => mainModelMeshRenderer = figure.Body;

    /// <summary>Until the fight is over.</summary>
    public void TakeLane(bool isNear)
    {
        lane = isNear ? nearLane : farLane;
        ring.Colour = (tToyTeam == TToyTeam.Enemies ? Palette.Alarm : Palette.Go).Top;
        isInLane = true;
    }

    /// <summary>With all that it wears it is then shown in finer meshes, until the fight is over.</summary>
    public void SetSeenClosely(bool value)
    {
        if (isSeenClosely != value)
            CloseUp.Show(Node, value);
        isSeenClosely = value;
    }

    /// <summary>Shows its face from under its hat to a camera high above.</summary>
    public void LeanBack(float degrees) => stance.LocalEuler = new(-degrees, 0, 0);

    /// <summary>Where its feet are seen.</summary>
    public Vector3 GetFigurePosition() => Node.Position + new Vector3(0, 0, lane.Back * stanceTaken);

    void UpdateStance()
    {
        var wanted = isInLane && state != State.MoveToFight ? 1 : 0;
        if (wanted == 0 && stanceTaken == 0)
            return;
        stanceTaken = ModifierBase.CalculateValue(stanceTaken, wanted, StanceSpeed);
        if (stanceTaken == 0 && !isInLane)
            SetSeenClosely(false);
        var toLocal = Quaternion.Conjugate(Node.LocalRotation);
        var mirror = new Vector3(Node.LocalScale.X < 0 ? -1 : 1, 1, 1);
        var back = Vector3.Transform(Vector3.UnitZ, toLocal) * mirror;
        stance.LocalPosition = (back * lane.Back + new Vector3(0, ToyMat.Height, 0)) * (stanceTaken / HomeScale);
        ring.Object.Active = stanceTaken > 0;
        ring.Node.LocalPosition = stance.LocalPosition + new Vector3(0, RingLift / HomeScale, 0);
        ring.Node.LocalScale = new(RingScale * stanceTaken / HomeScale);
        stance.LocalRotation = Quaternion.CreateFromAxisAngle(
            Vector3.Cross(Vector3.UnitY, back), float.DegreesToRadians(lane.Lean * stanceTaken));
    }
}
