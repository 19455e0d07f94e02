/*
 * Runs one place of a line-up, a tile that shows by its frame and a plus sign whether it is free,
 * being filled or taken. It starts at scale zero; Activate grows it, and Deactivate shrinks it and
 * destroys it once that has ended. It also keeps the chosen card and the fight slot for others to
 * read, but setting these changes neither the icon nor the state, so the caller keeps them in
 * step.
 */
namespace KAVRO.Toys;

/// <summary>One place of a line-up, with the toy that is to stand there.</summary>
public sealed class ControllerToySlot : ControllerUiBase
{
    public enum State { Available, SelectingFor, Selected }

    /// <summary>
    /// The frame, 216 wide, is 108 at half size and so fits the step of 112 in
    /// PanelToyAttack.SlotPosition.
    /// </summary>
    const float ShownScale = 0.5f;
    const float GrowSeconds = 0.4f;

    [Set] UiImage ground;
    [Set] UiImage stateIconImage;
    [Set] UiImage toyIconImage;
    [Set] UiRect next;
    ControllerToySelect? controllerToySelect;
    SettingsToys.FightSlot fightSlot;
    TToyTeam tToyTeam;
    State state;

    protected override void EnableInherit()
    {
        controllerToySelect = null;
        Node.LocalScale = Vector3.Zero;
        ResetIcon();
        SetState(State.Available);
        // Comes after SetState, which has just painted the frame Free: a new slot is lit although
        // its state is Available, until the next SetState.
        stateIconImage.Colour = ToyFrames.Lit;
    }

    public void Activate() => GetModifier<ModifierScaleChangeTime>().Activate(new(ShownScale), GrowSeconds);

    public void Deactivate() =>
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.Zero, GrowSeconds, OnActionComplete: _ => Destroy());

    public void SetIcon(Sprite? sprite)
    {
        toyIconImage.Sprite = sprite;
        toyIconImage.Object.Active = sprite != null;
    }

    public void ResetIcon() => SetIcon(null);

    public void SetState(State value)
    {
        state = value;
        next.Object.Active = value == State.SelectingFor;
        // Selected depends on the team, so the team has to be set first. A later SetTToyTeam swaps
        // the ground but leaves this colour.
        stateIconImage.Colour = value switch
        {
            State.Available => ToyFrames.Free,
            State.SelectingFor => ToyFrames.Lit,
            _ => tToyTeam == TToyTeam.Enemies ? ToyFrames.ChosenEnemy : ToyFrames.Chosen,
        };
    }

    public void SetTToyTeam(TToyTeam value)
    {
        tToyTeam = value;
        ground.Sprite = ToyFrames.Ground(value);
    }

    public State GetState() => state;
    public TToyTeam GetTToyTeam() => tToyTeam;
    public void SetControllerToySelect(ControllerToySelect card) => controllerToySelect = card;
    public void ResetControllerToySelect() => controllerToySelect = null;
    public ControllerToySelect? GetControllerToySelect() => controllerToySelect;
    public void SetFightSlot(SettingsToys.FightSlot value) => fightSlot = value;
    public SettingsToys.FightSlot GetFightSlot() => fightSlot;

    // --- how it looks

    static readonly Machine pop = Machine.Loop("ToySlotIcon", new("Pop", 0.3f,
        new Track("", Channel.Scale, new(0, new(0.3f), Ease.Back), new(0.3f, Vector3.One))));

    /// <summary>
    /// The ground of the friends is a start value, which CreateControllerToySlot replaces through
    /// SetTToyTeam.
    /// </summary>
    public static ControllerToySlot Build()
    {
        var slot = new ControllerToySlot();
        _ = new UiRect("ToySlot", 0, 0, 210, 210)
        {
            slot,
            (slot.ground = new(ToyFrames.Ground(TToyTeam.Friends))),
            new UiRect(slot.stateIconImage = new(ToyFrames.Frame), 0, 0, 216, 216),
            (slot.next = new UiRect("next", 0, -6, 0, 0)
            {
                new UiRect("Bob", 0, 0, 110, 110) { new UiImage(Signs.Plus), new Animator(PanelMotions.Bob) },
            }),
            new UiRect(slot.toyIconImage = new(), 0, 4, 196, 196) { new Animator(pop) },
        };
        return slot;
    }
}
