namespace KAVRO.Events.Coloring;

/// <summary>A page of the colouring book: the sample, or the one that a tap pours colour on.</summary>
public sealed class ControllerColoringPicture : ControllerUiBase
{
    /// <summary>A pixel with no part brighter than this is a line.</summary>
    const float Dark = 0.5f;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 1200 };

    static readonly Recipe splash = new(Motes.Dot)
    {
        Burst = 14, Life = (0.25f, 0.45f), Speed = (450, 900), Drag = 4, Size = (70, 130), Sizes = [1, 1, 0.2f],
    };

    [Set] UiImage mainModel;
    [Set] UiImage lines;
    [Set] Particles drops;

    PaintedSheet hashTexture;
    Colour color = Colour.White;
    bool drawable;

    /// <summary>After every fill, also one that changed nothing.</summary>
    public event Action? OnActionFill;

    /// <summary>Whether the area of that pixel may be filled. Without it only white ones may.</summary>
    public Func<int, int, bool>? OnRequestIfCanFill { get; set; }

    internal static ControllerColoringPicture Build()
    {
        var picture = new ControllerColoringPicture();
        _ = new UiRect(nameof(ControllerColoringPicture), 0, 0, 730, 730)
        {
            picture,
            new UiRect("Frame") { new UiImage(ColouringPictures.Frame) }.Stretch(-46),
            new UiRect(picture.mainModel = new()).Stretch(),
            new UiRect(picture.lines = new()).Stretch(-730 * ColouringPage.Margin / ColouringPage.Size),
            new UiRect(picture.drops = new(splash)),
        };
        return picture;
    }

    protected override void EnableInherit()
    {
        OnRequestIfCanFill = null;
        drops.Object.Active = false;
    }

    protected override void UpdateInherit()
    {
        if (!drawable || !Input.Pressed() || Object.GetAbove<UiCanvas>() is not { } canvas)
            return;
        var place = canvas.FromScreen(Input.PointerPosition, mainModel.Rect);
        if (!mainModel.Rect.Contains(place))
            return;
        var pixel = Vector2.Min((place - mainModel.Rect.Min) / mainModel.Rect.Size * Stencil.Size, new(Stencil.Size - 1));
        if (!FloodFillArea((int)pixel.X, (int)pixel.Y, color))
            Refusal.Show(Node);
        else if (color != Colour.White)
            Splash(place);
    }

    void Splash(Vector2 place)
    {
        drops.Rect.AnchoredPosition = place;
        drops.Colour = color.Shade(-0.12f);
        drops.Object.Active = true;
        drops.Play();
    }

    /// <param name="sheet">Is wiped, and painted on from now on.</param>
    public void SetTexture(ColouringPage texture, PaintedSheet sheet)
    {
        hashTexture = sheet;
        sheet.Clear(texture.Stencil);
        mainModel.Sprite = sheet.Sprite;
        lines.Sprite = texture.Lines;
    }

    public void SetColot(Colour color) => this.color = color;
    public void SetDrawable(bool drawable) => this.drawable = drawable;
    public Colour GetColor(int x, int y) => hashTexture.GetColor(x, y);

    /// <summary>Where in the scene that pixel is.</summary>
    public Vector3 GetPosition(int x, int y) =>
        mainModel.Rect.ToWorld(new(mainModel.Rect.Min
            + new Vector2(x + 0.5f, y + 0.5f) / Stencil.Size * mainModel.Rect.Size, 0));

    /// <returns>Whether it was allowed.</returns>
    public bool FloodFillArea(int aX, int aY, Colour aFillColor)
    {
        var target = GetColor(aX, aY);
        var isAllowed = OnRequestIfCanFill?.Invoke(aX, aY) ?? target == Colour.White;
        if (!isAllowed || target is { R: <= Dark, G: <= Dark, B: <= Dark })
            return false;
        hashTexture.Fill(aX, aY, aFillColor);
        OnActionFill?.Invoke();
        return true;
    }

    public void Activate(Vector2 position) => GetModifier<ModifierMoveTo>().Activate(new(position, 0), sliding);

    /// <summary>It takes no more colour, and is destroyed on arrival.</summary>
    public void Deactivate(Vector2 position)
    {
        drawable = false;
        GetModifier<ModifierMoveTo>().Activate(new(position, 0), sliding,
            ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);
    }
}
