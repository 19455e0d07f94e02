namespace KAVRO.Journey.Collecting;

/// <summary>How one kind of riddle shows its question on the plate.</summary>
public abstract class ComponentPanelQuestBase : Component
{
    /// <summary>The middle of the plate, from the foot of the screen.</summary>
    public const float PlateY = 580;

    /// <summary>For what is to be guessed: only its shadow shows.</summary>
    public static readonly Colour Blacked = new(0, 0, 0, 0.4f);

    const float GlowDegreesPerSecond = 90;

    static readonly Machine pops = Machine.ShowAndHide("Riddle",
        new("Show", 0.45f,
            new("Body", Channel.Active, new Key(0, Vector3.One)),
            new("Body", Channel.Opacity, new(0, default), new(0.12f, Vector3.One)),
            new("Body", Channel.Scale, new(0, new(0.4f), Ease.Back), new(0.45f, Vector3.One))),
        new("Hide", 0.45f,
            new("Body", Channel.Active, new(0, Vector3.One, Ease.Hold), new(0.45f, default)),
            new("Body", Channel.Opacity, new(0.3f, Vector3.One), new(0.45f, default)),
            new("Body", Channel.Scale,
                new(0, Vector3.One, Ease.Out),
                new(0.15f, new(1.06f), Ease.In),
                new(0.45f, new(0.4f)))),
        values: ["ActionShow", "ActionHide"]);

    [Set] protected UiRect container;
    [Set] Animator animator;
    UiRect? levelSubstrateGlow;

    /// <summary>What stands on the plate, around its middle.</summary>
    protected abstract SceneNode[] Looks();

    public UiRect Build() =>
        container = Popping(GetType().Name["ComponentPanelQuest".Length..] + "Riddle", animator = new(pops), Looks());

    /// <summary>The plate comes and goes as the views on it do.</summary>
    public static UiRect BuildPlate(out Animator animator) => Popping("Plate", animator = new(pops),
        [new UiRect("Board", 0, 0, 900, 354) { new UiImage(Plates.Board(Palette.Orange), takesTaps: true) }]);

    static UiRect Popping(string name, Animator animator, SceneNode[] looks)
    {
        var body = new UiRect("Body") { new UiGroup() };
        foreach (var look in looks)
            body.Add(look);
        var root = new UiRect(name, 0, PlateY) { animator, body }.Anchor(0.5f, 0);
        root.Object.Active = false;
        return root;
    }

    public static void SetShown(Animator animator, bool isShown)
    {
        animator.Set("ActionShow", isShown);
        animator.Set("ActionHide", !isShown);
    }

    public void ActionShow()
    {
        container.Object.Active = true;
        SetShown(animator, true);
    }

    public virtual void ActionHide() => SetShown(animator, false);

    protected override void OnFrame()
    {
        if (levelSubstrateGlow?.Object.ActiveInHierarchy == true)
            levelSubstrateGlow.LocalRotation *= Turn.Euler(0, 0, GlowDegreesPerSecond * Clock.Delta);
    }

    /// <summary>Rays that turn behind the thing that is asked about.</summary>
    protected UiRect Glow(float x = 0) =>
        levelSubstrateGlow = new("Glow", x, 0, 340, 340) { new UiImage(Signs.Rays) { Colour = Palette.Coin.Top } };

    protected static UiImage[] Images(int count) => [.. Enumerable.Range(0, count).Select(_ => new UiImage())];

    /// <summary>Square places for the images, in reading order around a point.</summary>
    public static UiRect[] Grid(UiImage[] images, int columns, float step, float size)
    {
        var places = Array.ConvertAll(images, image => new UiRect("Picture", 0, 0, size, size) { image });
        PutInGrid(places, places.Length, columns, step);
        return places;
    }

    /// <summary>Puts the first of them around a point, with a shorter last row in its middle.</summary>
    protected static void PutInGrid(UiRect[] pictures, int count, int columns, float step, float x = 0)
    {
        var rows = (count + columns - 1) / columns;
        for (var i = 0; i < count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var inRow = Math.Min(columns, count - row * columns);
            pictures[i].AnchoredPosition = new(x + (column - (inRow - 1) / 2f) * step, ((rows - 1) / 2f - row) * step);
        }
    }

    /// <summary>Images beyond the sprites are hidden.</summary>
    public static void Fill(IEnumerable<UiImage> images, IReadOnlyList<Sprite> sprites)
    {
        foreach (var (i, image) in images.Index())
        {
            image.Object.Active = i < sprites.Count;
            if (i < sprites.Count)
                image.Sprite = sprites[i];
        }
    }

    /// <summary>Images beyond the sprites show the last one. Without any, all stay as they are.</summary>
    protected static void FillUp(UiImage[] images, IReadOnlyList<Sprite> sprites)
    {
        for (var i = 0; i < images.Length && sprites.Count > 0; i++)
            images[i].Sprite = sprites.AtOrLast(i);
    }

    protected static void Reveal(UiImage[] images)
    {
        foreach (var image in images)
            image.Colour = Colour.White;
    }
}
