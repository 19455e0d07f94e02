/*
 * Shows a number of butterflies and asks how many there are. The panel makes all six once and
 * keeps them; Activate switches on as many as are asked and gives them random wings. From then on
 * OnFrame moves them up and down, and each Butterfly holds its own direction and opens its wings
 * by its height.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>How many butterflies are there?</summary>
public sealed class ModuleJourneyCollectingQuestCountButterflies : ModuleJourneyCollectingQuestBase
{
    const int FewestShown = 3;
    /// <summary>
    /// One less than is ever shown, so the wrong answers come from 2 to 6 while the right one is 3
    /// to 6. A 2 is never right.
    /// </summary>
    const int FewestOffered = 2;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var count = Chance.Of(Numbers(FewestShown, ComponentPanelQuestCountButterflies.Most));
        Show<ComponentPanelQuestCountButterflies>().Activate(Different, count);
        Offer(count, Numbers(FewestOffered, ComponentPanelQuestCountButterflies.Most),
            (button, number) => button.SetValueText($"{number}"));
    }
}

public sealed class ComponentPanelQuestCountButterflies : ComponentPanelQuestBase
{
    /// <summary>
    /// Both the size of the array and the upper end of the numbers, so a count can't ask for more
    /// butterflies than exist.
    /// </summary>
    public const int Most = 6;

    const float Lowest = 555;
    const float Highest = 665;
    const float BobbingSpeed = 90;

    /// <summary>From where their heights are counted, so that they bob about the middle of the plate.</summary>
    const float Foot = -(Lowest + Highest) / 2;

    readonly Butterfly[] butterfliesArray = [.. Enumerable.Range(0, Most).Select(i => new Butterfly(i))];

    protected override SceneNode[] Looks()
    {
        // Foot is -610, so heights from 555 to 665 come out as -55 to 55 about the middle.
        var air = new UiRect("Air", 0, Foot);
        foreach (var butterfly in butterfliesArray)
            air.Add(butterfly.container);
        return [air];
    }

    public void Activate(RepositoryJourneyCollectingDifferent repository, int count)
    {
        var picked = butterfliesArray.PickRandomToArray(count);
        // All go off first, or those of an earlier riddle would stay and spoil the count.
        foreach (var butterfly in butterfliesArray)
            butterfly.container.Object.Active = false;
        foreach (var butterfly in picked)
        {
            butterfly.container.Object.Active = true;
            // The wings numbered 1 take big pictures and those numbered 2 small ones, to match the
            // sizes given in the constructor.
            butterfly.wingsFront1.Sprite = repository.GetButterflyWings1Random();
            butterfly.wingsBack1.Sprite = repository.GetButterflyWings1Random();
            butterfly.wingsFront2.Sprite = repository.GetButterflyWings2Random();
            butterfly.wingsBack2.Sprite = repository.GetButterflyWings2Random();
        }
    }

    protected override void OnFrame()
    {
        // Nothing moves while the panel is off. Otherwise all six bob, hidden ones as well.
        if (!container.Object.Active)
            return;
        foreach (var butterfly in butterfliesArray)
            butterfly.Bob();
    }

    sealed class Butterfly
    {
        public readonly UiRect container;
        public readonly UiImage wingsFront1 = new();
        public readonly UiImage wingsFront2 = new();
        public readonly UiImage wingsBack1 = new();
        public readonly UiImage wingsBack2 = new();
        readonly UiRect left;
        readonly UiRect right;
        Vector2 moveVector = Vector2.UnitY;

        public Butterfly(int place)
        {
            // Across, the six stand 136 apart, from -340 to 340. The remainder scatters their
            // starting heights by 0, 67, 24, 91, 48 and 5, all within the 110 between Lowest and
            // Highest.
            container = new(nameof(Butterfly), (place - 2.5f) * 136, Lowest + place * 67 % 110)
            {
                (left = new("Left") { Wing(wingsBack2, isBig: false), Wing(wingsBack1, isBig: true) }),
                (right = new("Right") { Wing(wingsFront2, isBig: false), Wing(wingsFront1, isBig: true) }),
                new UiSign(ButterflyPictures.Body, 0, 0, ButterflyPictures.Body.Size.Y),
            };
            container.LocalScale = new(0.76f);
        }

        static UiRect Wing(UiImage image, bool isBig)
        {
            // Size and pivot come from the first style whatever picture is put in later, so the
            // wings of other styles are laid out by its measures.
            var model = isBig ? ButterflyPictures.Styles[0].Big : ButterflyPictures.Styles[0].Small;
            return new UiRect("Wing", 0, 0, model.Size.X, model.Size.Y) { image }.PivotAt(model.Pivot.X, model.Pivot.Y);
        }

        public void Bob()
        {
            var way = moveVector;
            var height = container.AnchoredPosition.Y;
            // Only a butterfly on its way out is turned. Testing the height alone would turn one
            // that had overshot again on the next frame and leave it trembling at the edge.
            if (way.Y > 0 ? height > Highest : height < Lowest)
                moveVector = -way;
            // Uses the direction from before the turn, so a new direction takes effect one frame
            // later.
            container.AnchoredPosition += way * Clock.Delta * BobbingSpeed;

            // Runs between 0.7 and 1 and depends on height, not time: the 110 from bottom to top
            // make 12.1 radians, nearly two beats of the wings.
            var spread = 0.85f + 0.15f * MathF.Cos(height * 0.11f);
            // The minus mirrors the left pair, which is built the same way as the right one.
            left.LocalScale = new(-spread, 1, 1);
            right.LocalScale = new(spread, 1, 1);
        }
    }
}
