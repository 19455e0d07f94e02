namespace KAVRO.Journey;

/// <summary>The kind of riddle that is being asked on the walk, and the draw of the next.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsJourneyCollectingQuests")]
public sealed class SettingsJourneyCollectingQuests : SettingsBase
{
    const int RepeatDistance = 2;

    public enum Key { QuestType, QuestTypeNext }

    public enum QuestType
    {
        None, QuestShape, QuestShapePerimeter, QuestCountButterflies, QuestColorWallpaper, QuestPicture1, QuestPicture2,
        QuestJam, QuestSimilarToys, QuestSearchFood, QuestCombinationToy, QuestCountSimilarItems,
        QuestAssociationsQuestIcons, QuestColorCrushwick, QuestSimilarItems, QuestArrows, QuestMathReverse,
    }

    public QuestType GetQuestType() => GetPref(Key.QuestType, QuestType.None);
    public void SetQuestType(QuestType value) => SetPref(Key.QuestType, value);
    public void ResetQuestType() => SetQuestType(QuestType.None);

    /// <summary>No kind comes again before all have come.</summary>
    public QuestType GetQuestTypeNext() => GetRandomValueFromEnum(
        QuestType.QuestShape, Key.QuestTypeNext, RepeatDistance, [QuestType.None, QuestType.QuestSimilarToys]);
}
