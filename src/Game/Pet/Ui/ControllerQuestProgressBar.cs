namespace KAVRO.Pet.Ui;

/// <summary>Shows how far an activity has come. It fills up in its own time and never goes back by itself.</summary>
public sealed class ControllerQuestProgressBar : ControllerUiBase
{
    const float ShownY = 160;
    const float HiddenY = -160;
    const float LooksFullFrom = 0.98f;

    [Set] UiImage foreground;
    [Set] UiImage prize;
    float pgCurrentValue;
    float pgFinalValue;
    float pgFillSpeed;
    bool isComplete;

    /// <summary>Once, when it is full.</summary>
    public event Action<ControllerQuestProgressBar>? OnCompleteAction;

    protected override void EnableInherit()
    {
        Reset();
        pgFillSpeed = 0.2f;
    }

    /// <summary>What waits at its end: a star that is paid, or only the pet's love.</summary>
    public void SetPaid(bool isPaid) => prize.Sprite = isPaid ? Signs.Star : Signs.Heart;

    public bool IfPaid() => prize.Sprite == Signs.Star;

    public void Activate() => GetModifier<ModifierMoveTo>().Activate(new(0, ShownY, 0), new() { moveSpeed = 900 });

    /// <summary>Slides out and ends.</summary>
    public void Deactivate() => GetModifier<ModifierMoveTo>().Activate(new(0, HiddenY, 0), new() { moveSpeed = 400 },
        ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);

    public void SetValue(float value, bool animated)
    {
        pgFinalValue = Math.Min(value, 1);
        if (!animated)
            foreground.FillAmount = pgCurrentValue = pgFinalValue;
    }

    public void IncreaceValue(float delta) => pgFinalValue = Math.Min(pgFinalValue + delta, 1);

    /// <summary>For what the player does: a bar that then looks full is full, or he would be asked for more.</summary>
    public void AddStroke(float delta)
    {
        IncreaceValue(delta);
        if (pgFinalValue >= LooksFullFrom)
            pgFinalValue = 1;
    }

    /// <summary>What it shows.</summary>
    public float GetValue() => pgCurrentValue;

    /// <summary>Part of the bar a second.</summary>
    public void SetFillSpeed(float speed) => pgFillSpeed = speed;

    public bool IfFull() => pgCurrentValue >= 1;
    public bool IfFinished() => foreground.FillAmount >= LooksFullFrom && pgFinalValue >= 1;

    public void Reset()
    {
        isComplete = false;
        foreground.FillAmount = pgCurrentValue = pgFinalValue = 0;
    }

    protected override void UpdateInherit()
    {
        if (pgCurrentValue < pgFinalValue)
            foreground.FillAmount = pgCurrentValue = Math.Min(pgFinalValue, pgCurrentValue + Clock.Delta * pgFillSpeed);
        if (isComplete || !IfFinished())
            return;
        isComplete = true;
        OnCompleteAction?.Invoke(this);
    }

    /// <summary>Below the screen's lower edge.</summary>
    public static ControllerQuestProgressBar Build()
    {
        var bar = new ControllerQuestProgressBar();
        new UiRect("QuestProgressBar", 0, HiddenY, 700, 90)
        {
            bar,
            new UiRect("Plate", 0, 0, 720, 100) { new UiImage(Plates.Counter(Palette.Plate)) },
            // clear of the prize, which would hide the last bit
            new UiBar(bar.foreground = new(), -20, 0, 530, 58, Palette.Go),
            Step(-152),
            Step(-20),
            Step(112),
            new UiSign(Signs.Paw, -336, 4, 124),
            new UiRect("Prize", 334, 6, 140, 140) { (bar.prize = new(Signs.Star)) },
        }.Anchor(0.5f, 0);
        return bar;

        static UiRect Step(float x) => new("Step", x, 0, 38, 38)
        {
            new UiImage(Signs.PawMark) { Colour = Colour.White.WithAlpha(0.6f) },
        };
    }
}
