namespace KAVRO.MiniGames.Platformer;

/// <summary>One steering button with its arrow, and who holds it down: the finger, keys, or both.</summary>
sealed class ControlButton
{
    /// <summary>Where an arrow points for the player, in degrees from the right.</summary>
    public const float Up = 90;
    public const float Down = 270;

    /// <summary>It takes presses well beside its picture, which is small and clear enough to see the way behind it.</summary>
    const float TouchSize = 330;
    const float Size = 180;
    const float Opacity = 0.9f;

    /// <summary>Where it looks for dangers, in units from its middle. In every level they pass along the screen's x.</summary>
    static readonly Vector2[] probes =
    [
        new(-1.4f, -0.7f), new(0, 0), new(1.4f, 0.7f),
        new(-1.4f, 0), new(0, 0.7f), new(1.4f, -0.7f),
        new(-1.4f, 0.7f), new(0, -0.7f), new(1.4f, 0),
    ];

    static readonly PointerEvent keyPress = new();
    static readonly Colour asleepArrow = Colour.White.WithAlpha(0.45f);

    readonly List<KeyName> heldBy = [];
    readonly UiRect plate;
    readonly UiImage face = new(Plates.Round(Palette.Stone)) { Colour = Colour.White.WithAlpha(Opacity) };
    readonly UiImage rim = new(PlatformerSigns.Rim);
    readonly Vector2 corner;
    readonly float screenTurn;
    int nextProbe;
    Action? onUp;
    float angle;
    bool isDouble;
    bool isDown;

    /// <param name="corner">Of the canvas.</param>
    /// <param name="shownAt">From that corner; it waits as far outside.</param>
    public ControlButton(string name, Vector2 corner, Vector2 shownAt, bool isUpright)
    {
        this.corner = corner;
        ShownAt = shownAt;
        screenTurn = isUpright ? 90 : 0;
        Button.image = new(PlatformerSigns.Arrow);
        plate = new("Plate", 0, 0, Size, Size) { face, new SeeThrough(IfDangerBehind) };
        new UiRect(Button, -shownAt.X, shownAt.Y, TouchSize, TouchSize, name)
        {
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            // these stay clear: a button that can be pressed mustn't look as if it were asleep
            plate,
            new UiRect(rim, 0, 0, Size, Size, "Rim"),
            new UiRect(Button.image, 0, 0, Size * 0.68f, Size * 0.68f, "Arrow"),
        }.Anchor(corner.X, corner.Y);
    }

    public ButtonPlayerControl Button { get; } = new();
    public Vector2 ShownAt { get; }

    public void Listen(Action onDown, Action onUp)
    {
        this.onUp = onUp;
        Button.OnDownAction += _ =>
        {
            isDown = true;
            onDown();
        };
        Button.OnUpAction += _ => TellRelease();
    }

    public void SetAngle(float value)
    {
        angle = value;
        Button.Node.LocalEuler = new(0, 0, angle);
        // the light on the plate always comes from the player's above
        plate.LocalEuler = new(0, 0, screenTurn - angle);
    }

    public void SetView(PanelPlayerControl.ButtonsViews view)
    {
        isDouble = view == PanelPlayerControl.ButtonsViews.DOUBLE;
        Button.SetSprite(isDouble ? PlatformerSigns.DoubleArrow : PlatformerSigns.Arrow);
    }

    /// <summary>Unturned, the double arrow points right and the simple one left.</summary>
    public bool IfPoints(float way) => ((isDouble ? 0 : 180) + angle - screenTurn - way) % 360 == 0;

    /// <summary>Or about to be. One probe a frame is quick enough.</summary>
    bool IfDangerBehind()
    {
        if (Camera.Main is not { } camera)
            return false;
        var half = camera.HalfView(0);
        var middle = (2 * corner - Vector2.One) * half + ShownAt * (2 * half.Y / Screen.Height);
        var from = camera.Node.ToWorld(new(middle + probes[nextProbe], 0));
        nextProbe = (nextProbe + 1) % probes.Length;
        return Space.Ray(from, Vector3.UnitZ, camera.Far, out var hit)
            && hit.Collider.Trigger
            && hit.Collider.Get<ControllerBase>() is not (null or ControllerSign);
    }

    public void PressByKey(KeyName key)
    {
        if (!Button.IfActive())
            return;
        heldBy.Add(key);
        Button.OnPointerDown(keyPress);
    }

    public void LiftReleasedKeys()
    {
        if (heldBy.RemoveAll(static key => !Input.Held(key)) > 0 && heldBy.Count == 0)
            Button.OnPointerUp(keyPress);
    }

    /// <summary>Asleep it takes no presses, and shows it.</summary>
    public void SetAwake(bool isAwake)
    {
        face.Sprite = Plates.Round(isAwake ? Palette.Orange : Palette.Stone);
        rim.Object.Active = isAwake;
        Button.image.Colour = isAwake ? Colour.White : asleepArrow;
        if (isAwake)
        {
            Button.EnableClicks();
            return;
        }
        Button.DisableClicks();
        heldBy.Clear();
        TellRelease();
    }

    void TellRelease()
    {
        if (!isDown)
            return;
        isDown = false;
        onUp?.Invoke();
    }
}
