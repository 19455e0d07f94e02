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
    readonly UiImage[] swordsImage = Images(4);
    readonly UiImage[] shieldsImage = Images(4);

    protected override SceneNode[] Looks() =>
    [
        Hollow(-232),
        Hollow(232),
        .. Grid(swordsImage, columns: 2, step: 128, size: 128, x: -232),
        new UiRect("Plus", 0, 0, 140, 160) { UiLabel.Ink("+", 150) },
        .. Grid(shieldsImage, columns: 2, step: 128, size: 114, x: 232),
    ];

    static UiRect Hollow(float x) => new("Hollow", x, 0, 310, 276) { new UiImage(Plates.Slot(Palette.Plate)) };

    public int GetSwordsCount() => swordsImage.Length;
    public int GetShieldsCount() => shieldsImage.Length;

    public void Activate(Sprite[] swords, Sprite[] shields)
    {
        Fill(swordsImage, swords);
        Fill(shieldsImage, shields);
    }
}
