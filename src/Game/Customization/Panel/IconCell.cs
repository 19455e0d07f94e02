namespace KAVRO.Customization;

/// <summary>A button with a photograph, and a spinner until that has come.</summary>
public abstract class IconCell : ButtonControllerScalable
{
    const float FadeSpeed = 2;

    /// <summary>The grounds of a cell, and of the one that is on show.</summary>
    internal static readonly (Colour, Colour) Plain = (Colour.Hex("F4FBFF"), Colour.Hex("CFE6F2"));
    internal static readonly (Colour, Colour) Chosen = (Colour.Hex("FFF3A8"), Colour.Hex("FFCB45"));

    [Set] protected UiImage background;
    [Set] protected UiImage card;
    [Set] protected UiImage frame;
    [Set] protected ControllerPreloader controllerPreloader;
    bool isRefused;

    public override float GetMaxScale() => 1.1f;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        background.Sprite = null;
        background.Object.Active = false;
        SetChosen(false);
    }

    public void ActivatePreloader() => controllerPreloader.Active(FadeSpeed, 0);

    public void SetBackground(Sprite? sprite)
    {
        background.Sprite = sprite;
        background.Object.Active = sprite != null;
        controllerPreloader.Deactivate(FadeSpeed, 0);
    }

    public Sprite? GetIcon() => background.Sprite;

    /// <summary>Answers the tap that is being told: something else is wanted.</summary>
    public void Refuse()
    {
        isRefused = true;
        Refusal.Show(Node);
    }

    /// <summary>A refusal has a sound of its own.</summary>
    protected override MusicType OnClickPlaySound()
    {
        var sound = isRefused ? MusicType.None : base.OnClickPlaySound();
        isRefused = false;
        return sound;
    }

    /// <summary>The ground alone won't tell: eyes and wallpapers cover it.</summary>
    public void SetChosen(bool value)
    {
        card.Sprite = Plates.Card(value ? Chosen : Plain);
        frame.Object.Active = value;
    }

    /// <summary>Its own rectangle, for the subclass to put its marks on.</summary>
    protected UiRect Face(string name, float x, float width, float height)
    {
        var side = Math.Min(width, height) - 32;
        controllerPreloader = new() { mainModel = new(Signs.Spinner) };
        return new(name, x, 0, width, height)
        {
            this,
            (card = new(Plates.Card(Plain), takesTaps: true)),
            new UiRect("Preloader", 0, 0, 80, 80) { controllerPreloader, controllerPreloader.mainModel },
            new UiRect(background = new(), 0, 0, side, side),
            new UiRect(frame = new(Plates.Frame(Palette.Go)), 0, 0, width + 8, height + 8),
        };
    }
}
