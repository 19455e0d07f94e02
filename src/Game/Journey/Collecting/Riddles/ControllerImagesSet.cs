namespace KAVRO.Journey.Collecting;

/// <summary>A few things to be counted, on an answer button.</summary>
public sealed class ControllerImagesSet : Component
{
    readonly UiImage[] images = [new(), new(), new(), new(), new(), new()];

    public static ControllerImagesSet Build()
    {
        var group = new ControllerImagesSet();
        var root = new UiRect("Things") { group };
        foreach (var place in ComponentPanelQuestBase.Grid(group.images, columns: 3, step: 86, size: 122))
            root.Add(place);
        return group;
    }

    public int GetImagesCount() => images.Length;

    /// <summary>On any of its places.</summary>
    public void SetSprites(Sprite[] items) => ComponentPanelQuestBase.Fill(images.PickRandom(images.Length), items);
}
