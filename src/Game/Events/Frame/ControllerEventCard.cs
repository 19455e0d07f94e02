/*
 * Runs a card that slides over the field, turns between face and back, and passes its taps to the
 * subclass through Tapped. Build must come first, since it fills front and answer; EnableInherit
 * then sets the starting state. Moves go through ModifierMoveTo and turns through
 * ModifierRotation, while a delayed turn to the back waits in showBackSideTimer until
 * UpdateInherit finds it run out.
 */
namespace KAVRO.Events;

/// <summary>A card that slides over the field and is turned over. It is handed out face up.</summary>
public abstract class ControllerEventCard : ControllerUiBase, IPointerClick
{
    const float TurnSpeed = 150;

    [Set] UiImage front;
    [Set] TapAnswer answer;

    KAVRO_Timer? showBackSideTimer;
    bool isFrontSide;

    /// <summary>Units a second, onto the field and off it.</summary>
    protected abstract float SlideSpeed { get; }

    protected abstract void Tapped();

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        Tapped();
    }

    protected override void EnableInherit()
    {
        // A card reused from the pool may come back turned or with a turn still pending, so flag,
        // timer, rotation and tap answer are all reset.
        isFrontSide = true;
        showBackSideTimer = null;
        GetModifier<ModifierRotation>().Deactivate();
        answer.Rest();
    }

    protected override void UpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref showBackSideTimer))
            ShowBackSide(0);
    }

    /// <summary>Changes as soon as a turn begins.</summary>
    public bool IfFrontSide() => isFrontSide;
    public TapAnswer GetTapAnswer() => answer;
    public Sprite? GetMaterial() => front.Sprite;
    public void SetMaterial(Sprite face) => front.Sprite = face;

    /// <summary>
    /// The flag changes at once, even if the turn itself is given a delay.
    /// </summary>
    public void ShowFrontSide(float delay)
    {
        isFrontSide = true;
        GetModifier<ModifierRotation>().Activate(0, Vector3.UnitY, TurnSpeed, delay);
    }

    /// <summary>
    /// With a delay of 1 the card still counts as face up for that second; then UpdateInherit calls
    /// this again with 0, and flag and turn change together.
    /// </summary>
    public void ShowBackSide(float delay)
    {
        if (delay > 0)
        {
            showBackSideTimer = new KAVRO_Timer().Wait(delay);
            return;
        }
        isFrontSide = false;
        GetModifier<ModifierRotation>().Activate(180, Vector3.UnitY, TurnSpeed);
    }

    public void Activate(Vector2 position) => ChangePosition(position, SlideSpeed);

    public void ChangePosition(Vector2 position, float speed) =>
        GetModifier<ModifierMoveTo>().Activate(new(position, 0), new() { moveSpeed = speed });

    /// <summary>It is destroyed on arrival.</summary>
    public void Deactivate(Vector2 position) => GetModifier<ModifierMoveTo>().Activate(
        new(position, 0), new() { moveSpeed = SlideSpeed }, ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);

    /// <param name="size">Of the card's side.</param>
    /// <param name="behind">Turns with it.</param>
    protected UiRect Build(float size, SceneNode? behind = null)
    {
        // Frame, window and back share one factor: a card of half CardPictures.Size shows each at
        // half its own size.
        var scale = size / CardPictures.Size;
        var face = new UiRect("Face")
        {
            new UiRect(front = new(), 0, 0, CardPictures.Window * scale, CardPictures.Window * scale),
            new UiSign(CardPictures.Frame, 0, 0, CardPictures.Frame.Size.X * scale),
        };
        var back = new UiSign(CardPictures.Back, 0, 0, CardPictures.Back.Size.X * scale);
        // The clear image has no picture and is there to take taps. What is behind joins the
        // answer's body, so bounce and shake move it too.
        return new(GetType().Name, 0, 0, size, size)
        {
            this,
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiTwoSided(face, back),
            TapAnswer.Build(answer = new(), behind == null ? [face, back] : [behind, face, back]),
        };
    }
}
