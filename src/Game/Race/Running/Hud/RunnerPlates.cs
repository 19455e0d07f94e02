namespace KAVRO.Race.Running;

/// <summary>What a runner's label and its row share: a flag, and a number on a plate that is light for the player's own.</summary>
public abstract class RunnerPlates : ControllerUiBase
{
    public static readonly Sprite Light = Plates.Badge(Palette.Coin);
    public static readonly Sprite Dark = Plates.Badge((Colour.Hex("8C9BC9"), Colour.Hex("5F6CA3")));

    static readonly Colour grey = new(0.44f, 0.44f, 0.44f);

    [Set] protected UiImage pointsBackground;
    [Set] protected UiImage flagIcon;
    [Set] protected UiText points;
    int pointsTotal = -1;

    public void SetParameters(bool isMainPlayer, Sprite flag)
    {
        pointsBackground.Sprite = isMainPlayer ? Light : Dark;
        flagIcon.Sprite = flag;
        SetPoints(0);
    }

    public void SetPoints(int value)
    {
        if (value != pointsTotal)
            points.Text = $"{value}";
        pointsTotal = value;
    }

    /// <summary>The place is decided by the hundredths.</summary>
    public void SetTime(double? seconds) => points.Text = seconds is { } time ? $"{time:0.00}" : "-";

    public virtual void ActivateDisconnectedState()
    {
        flagIcon.Colour = grey;
        pointsBackground.Colour = grey;
        SetPoints(0);
    }

    public virtual void HideFlag() => flagIcon.Object.Active = false;
}
