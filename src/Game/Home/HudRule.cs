using KAVRO.Customization;

namespace KAVRO.Home;

/// <summary>How much of the level bar is there.</summary>
public enum LevelBar { Hidden, Shown, WithButtons, Experience }

public enum QuestCards { Hidden, Food, All }

/// <summary>What the player sees and may do while something is active in the home. What isn't said is off.</summary>
public sealed record HudRow
{
    public bool Needs { get; init; }
    public LevelBar Level { get; init; }
    public bool CustomHome { get; init; }
    public bool ToysButtons { get; init; }

    /// <summary>The count of wishes, the wishes themselves, and the settings.</summary>
    public bool Wishes { get; init; }
    public QuestCards Quests { get; init; }

    /// <summary>Things and floor can be tapped.</summary>
    public bool Taps { get; init; }

    /// <summary>The one thing that can be tapped all the same.</summary>
    public ItemType OnlyItem { get; init; } = ItemType.NONE;
    public bool Sliding { get; init; }
    public bool GuestPanel { get; init; }
    public bool Activities { get; init; }

    /// <summary>A hand shows where to tap.</summary>
    public bool Hand { get; init; }
}

/// <summary>Which row holds. Free roam goes by the player, everything else by what is active.</summary>
public static class HudRule
{
    /// <summary>From here on the home is open: furniture, floor and rooms.</summary>
    public const int OpenFromLevel = 3;

    static readonly HudRow nothing = new();
    static readonly HudRow atGuests = new() { Level = LevelBar.WithButtons, Sliding = true, GuestPanel = true };
    static readonly HudRow withRoomGift = new() { CustomHome = true, Hand = true };
    static readonly HudRow withPetGift = new() { OnlyItem = ItemType.WARDROBE, Hand = true };
    static readonly HudRow beginner = new() { Needs = true, Level = LevelBar.WithButtons, Wishes = true, Quests = QuestCards.All, Activities = true };
    static readonly HudRow player = beginner with { CustomHome = true, ToysButtons = true, Taps = true, Sliding = true };
    static readonly HudRow care = new() { Needs = true };
    static readonly HudRow board = new() { Level = LevelBar.WithButtons, Activities = true };

    static readonly Dictionary<ManagerType, HudRow> rows = new()
    {
        [ManagerType.SHOWER] = care,
        [ManagerType.BED] = care,
        [ManagerType.TOILET] = care,
        [ManagerType.DINNER_TABLE] = care with { Quests = QuestCards.Food },
        [ManagerType.ModuleQuestCoinsFall] = new() { Level = LevelBar.Shown },
        [ManagerType.ModuleQuestRateUs] = new() { Quests = QuestCards.All },
        [ManagerType.PanelInfoEvents] = board,
        [ManagerType.PanelInfoGames] = board,
        [ManagerType.PanelInfoJourney] = board,
        [ManagerType.PanelInfoOnline] = board,
        [ManagerType.PanelInfoGuests] = board,
        [ManagerType.PanelToysInfoList] = new() { Level = LevelBar.Experience },
        [ManagerType.ToyAttack] = new() { Sliding = true, GuestPanel = true },
        [ManagerType.ToysListAttractAttentionManager] = new() { ToysButtons = true, Hand = true },
    };

    /// <param name="gift">What the look that waits to be shown belongs to.</param>
    public static HudRow InFreeRoam(bool isGuest, TCustomization gift, int level) =>
        isGuest ? atGuests
        : gift == TCustomization.Player ? withPetGift
        : gift != TCustomization.None ? withRoomGift
        : level < OpenFromLevel ? beginner : player;

    public static HudRow In(ManagerType type) => rows.GetValueOrDefault(type, nothing);
}
