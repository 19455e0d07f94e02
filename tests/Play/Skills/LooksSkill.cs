using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>
/// The screens of looks: follows the hand to a gift or a task, and else tries one thing on. It leaves after it has
/// pressed a save button, whether or not it could pay.
/// </summary>
[Skill(SkillLayer.Panel)]
sealed class LooksSkill : Skill
{
    /// <summary>Seconds for the camera to glide and the column to grow.</summary>
    const float Watching = 1.2f;

    /// <summary>Element, item and save button, and some that miss an item while its column scrolls.</summary>
    const int MostTaps = 5;

    int turns;
    bool hasSaved;

    /// <summary>Not while a new pet is chosen: that screen has no way out.</summary>
    public override bool IsRunning =>
        IsOpen<PanelCustomization>() && Finder.Find("PanelCustomization/containerSelectPlayerAtStart") == null;

    public override void Play()
    {
        if (hasSaved || turns > MostTaps)
            Leave();
        else if (turns > 0 && (PointedAt() ?? Any()) is { } button)
            hasSaved = Hands.Tap(button) && button is PanelCustomizationSelectedItemSave;
        turns++;
        Hands.Rest(Watching);
    }

    static ButtonController? PointedAt() =>
        World.Find<PanelCustomization>()?.Object.AllBelow<ControllerHandHelperUi>().FirstOrDefault()?.Object.GetAbove<ButtonController>();

    ButtonController? Any() => turns switch
    {
        1 => Eyes.Tappable<PanelCustomizationElementButton>(_ => true),
        2 => Eyes.Tappable<PanelCustomizationItemButton>(item => !item.IfClosedByLevel()),
        _ => Eyes.Tappable<PanelCustomizationSelectedItemSave>(_ => true),
    };

    public override void Leave() => Hands.Press(KeyName.Escape);

    /// <summary>look:Kitchen:Table is 1 for the first table.</summary>
    [Number("look")]
    static int SavedLook(TCustomization target, TCustomizationElement element) =>
        Convert.ToInt32(Saved.Get<SettingsCustomization>().GetCustomizationInfoCurrent(target, element)?.tItem) + 1;

    /// <summary>sticker:WARDROBE is 0 when it wears none.</summary>
    [Number("sticker")]
    static int Sticker(ItemTypes.ItemType thing) => (int)Saved.Get<SettingsSelectSticker>().GetSticker(thing);

    [Prepared("penniless")]
    static void Penniless(SelectorForSettings stores)
    {
        Players.Level5(stores);
        stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, 10);
    }

    /// <summary>The same, with an empty purse.</summary>
    [Prepared("pennilessDecorator")]
    static void PennilessDecorator(SelectorForSettings stores)
    {
        Decorator(stores);
        stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, 0);
    }

    /// <summary>Is asked for a bed that only coins can buy, and to dress the dog.</summary>
    [Prepared("decorator")]
    static void Decorator(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores,
            new(TQuest.CustomizationBuy) { tCustomization = TCustomization.Bedroom, tElement = TCustomizationElement.Bed, tItem = "Bed3" },
            new(TQuest.Wardrobe));
    }
}
