namespace KAVRO.Quests;

/// <summary>A star for a finished task. The tasks show their experience instead, so nothing makes one.</summary>
public sealed class ControllerQuestCompleteStar : ControllerUiBase
{
    public static ControllerQuestCompleteStar Build()
    {
        var star = new ControllerQuestCompleteStar();
        _ = new UiRect(nameof(ControllerQuestCompleteStar)) { star, new UiImage(Signs.Star) };
        return star;
    }
}
