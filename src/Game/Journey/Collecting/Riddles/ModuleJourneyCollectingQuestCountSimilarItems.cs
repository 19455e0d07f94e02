/*
 * Shows some swords and some shields with a plus between them, and offers sums such as 2+3. The
 * panel is shown first because the numbers of its images bound the sums. One sum is drawn as the
 * right one, and Activate then gets just as many pictures of each kind, which Lay puts on their
 * own side.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>How many swords, and how many shields?</summary>
public sealed class ModuleJourneyCollectingQuestCountSimilarItems : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var view = Show<ComponentPanelQuestCountSimilarItems>();
        (int Swords, int Shields)[] sums =
        [
            .. from swords in Numbers(1, view.GetSwordsCount())
               from shields in Numbers(1, view.GetShieldsCount())
               select (swords, shields),
        ];
        // With 1 to 4 of each there are 16 sums. If 2+3 is right, the four that make 5 are left
        // out and 12 remain; no total takes away more than four, so two wrong ones can be found.
        var right = Chance.Of(sums);
        view.Activate(
            Different.GetSwordsArray().PickRandomToArray(right.Swords),
            Different.GetShieldsArray().PickRandomToArray(right.Shields));
        // who can add would take 2+3 for 3+2
        Offer(right, sums.Where(sum => sum.Swords + sum.Shields != right.Swords + right.Shields),
            (button, sum) => button.SetValueText($"{sum.Swords}+{sum.Shields}"));
    }
}

public sealed class ComponentPanelQuestCountSimilarItems : ComponentPanelQuestBase
{
    const int Columns = 2;
    const float Step = 128;
    /// <summary>
    /// Shared by the hollows and by Lay, so the things land in their own hollow.
    /// </summary>
    const float FromMiddle = 232;

    readonly UiImage[] swordsImage = Images(4);
    readonly UiImage[] shieldsImage = Images(4);

    protected override SceneNode[] Looks() =>
    [
        Hollow(-FromMiddle),
        Hollow(FromMiddle),
        .. Grid(swordsImage, Columns, Step, size: 128),
        new UiRect("Plus", 0, 0, 140, 160) { UiLabel.Ink("+", 150) },
        .. Grid(shieldsImage, Columns, Step, size: 114),
    ];

    static UiRect Hollow(float x) => new("Hollow", x, 0, 310, 276) { new UiImage(Plates.Slot(Palette.Plate)) };

    public int GetSwordsCount() => swordsImage.Length;
    public int GetShieldsCount() => shieldsImage.Length;

    public void Activate(Sprite[] swords, Sprite[] shields)
    {
        Lay(swordsImage, swords, -FromMiddle);
        Lay(shieldsImage, shields, FromMiddle);
    }

    static void Lay(UiImage[] images, Sprite[] things, float x)
    {
        Fill(images, things);
        // The grid is laid for the number of things shown, not for all four images, so it must be
        // done anew for each riddle.
        PutInGrid(Array.ConvertAll(images, image => image.Rect), things.Length, Columns, Step, x);
    }
}
