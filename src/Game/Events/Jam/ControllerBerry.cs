/*
 * Runs one berry from popping up to its end. EnableInherit resets it and starts its waiting time;
 * SetBerryType gives it the picture and lets it grow. HideAction ends it in two ways: without a
 * jar, as when the time runs out, it shrinks on the spot; with a jar it flies there, which
 * UpdateInherit draws until the splash. Both ways raise OnHideAction and destroy it after a delay.
 */
namespace KAVRO.Events.Jam;

/// <summary>Pops up, and waits a few seconds to be picked.</summary>
public sealed class ControllerBerry : ControllerUiBase, IPointerClick
{
    public enum BerryType { Carrot, Cherry, Cone, Raspberry, Strawberry }

    const float ScaleSpeed = 2;
    const float HiddenSeconds = 2;
    const float FlightSeconds = 0.4f;
    const float FlightHeight = 260;
    const float FlightSpin = 360;

    /// <summary>So that it is still seen when it reaches its jar.</summary>
    const float FlightShrinkDelay = 0.2f;

    /// <summary>
    /// Turns the inner rect, while the flight turns the root, so the two do not overwrite each
    /// other.
    /// </summary>
    static readonly Machine sway = Machine.Loop("Sway", new Clip("Sway", 1.8f,
        new Track("Sway", Channel.Turn,
            new(0, new(0, 0, -7)),
            new(0.9f, new(0, 0, 7)),
            new(1.8f, new(0, 0, -7)))) { Loops = true });

    [Set] UiImage mainModel;
    [Set] UiImage tapArea;
    [Set] TapAnswer answer;

    BerryType berryType;
    KAVRO_Timer? hideActionTimer;
    bool isHideAction;
    (Vector3 From, ControllerJar To, KAVRO_Timer Timer)? flight;

    public event Action<ControllerBerry>? OnClickAction;

    /// <summary>It begins to hide.</summary>
    public event Action<ControllerBerry>? OnHideAction;

    internal static ControllerBerry Build()
    {
        var berry = new ControllerBerry();
        var picture = new UiRect("Sway")
        {
            new UiRect(berry.mainModel = new())
            {
                new UiRect(berry.tapArea = new(null, takesTaps: true) { Colour = Colour.Clear }).Stretch(-14),
            },
        };
        picture.LocalScale = new(1.45f);
        _ = new UiRect(nameof(ControllerBerry))
        {
            berry,
            new Animator(sway),
            new UiSign(Signs.Glow, 0, 0, 300),
            TapAnswer.Build(berry.answer = new(), picture),
        };
        return berry;
    }

    protected override void EnableInherit()
    {
        isHideAction = false;
        flight = null;
        tapArea.TakesTaps = true;
        answer.Rest();
        hideActionTimer = new KAVRO_Timer().Wait(Chance.Real(Numbers.ShortestBerrySeconds, Numbers.LongestBerrySeconds));
    }

    public void SetBerryType(BerryType berryType, Sprite picture, Vector2 size)
    {
        this.berryType = berryType;
        mainModel.Sprite = picture;
        mainModel.Rect.SizeDelta = size;
        Node.LocalScale = Vector3.Zero;
        GetModifierScaleChange().Enable(Vector3.One, ScaleSpeed);
    }

    public BerryType GetBerryType() => berryType;
    public bool IfHiding() => isHideAction;

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        if (!isHideAction)
            OnClickAction?.Invoke(this);
    }

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref hideActionTimer))
            HideAction();
    }

    protected override void UpdateInherit()
    {
        if (flight is not var (from, jar, timer))
            return;
        // The timer's value is used as a share from 0 to 1, whatever its name says, and is capped
        // so that a late update does not overshoot the jar.
        var part = Math.Min(1, (float)timer.GetPassedTimeInPercent());
        // The mouth is read anew each time, so a jar that moves is still met.
        Node.Position = Vector3.Lerp(from, jar.GetMouth(), part);
        // Adds an arc that is 0 at both ends and 260 high halfway; at a quarter it is 195. It does
        // not pile up, since the position has just been set afresh.
        Rect.AnchoredPosition += new Vector2(0, 4 * part * (1 - part) * FlightHeight);
        Node.LocalEuler = new(0, 0, part * FlightSpin);
        if (part < 1)
            return;
        flight = null;
        // The shrinking may still run, so it is stopped before the scale is set to zero.
        GetModifierScaleChange().Disable();
        Node.LocalScale = Vector3.Zero;
        jar.Splash();
    }

    /// <param name="jar">Into which it flies meanwhile.</param>
    public void HideAction(ControllerJar? jar = null)
    {
        isHideAction = true;
        hideActionTimer = null;
        tapArea.TakesTaps = false;
        GetModifierScaleChange().Enable(Vector3.Zero, ScaleSpeed, jar == null ? 0 : FlightShrinkDelay);
        if (jar != null)
        {
            flight = (Node.Position, jar, new KAVRO_Timer().Wait(FlightSeconds));
            answer.Hit();
        }
        // Two seconds outlast the flight of 0.4, so the splash comes before the end.
        Destroy(HiddenSeconds);
        OnHideAction?.Invoke(this);
    }

    public void Shake() => answer.Miss();
}
