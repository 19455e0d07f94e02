using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Follows the hand from the toys button through the list to an item, and leaves when there is no hand.</summary>
[Skill(SkillLayer.Panel)]
sealed class ToyScreensSkill : Skill
{
    /// <summary>Seconds for a column to unroll.</summary>
    const float Watching = 1.2f;

    /// <summary>Button, toy, item, colour, and some to spare: what can't be paid is given up.</summary>
    const int MostTaps = 8;

    /// <summary>After some weeks the columns are long.</summary>
    const int MostPulls = 30;

    int taps;
    int pulls;

    public override bool IsRunning => IsLedToButton || World.All<PanelToyScreen>().Exists(panel => !panel.IfRequestForDestroy());

    static bool IsLedToButton => AtHome == ManagerType.ToysListAttractAttentionManager;

    public override void Play()
    {
        if (taps < MostTaps && !IsLedToButton && PointedAt() is { } wanted)
        {
            if (Hands.Tap(wanted) || ++pulls > MostPulls)
                taps++;
            else
                ScrollTo(Hands, wanted);
        }
        else
            Leave();
        Hands.Rest(Watching);
    }

    /// <summary>Pulls the column in which it hangs.</summary>
    public static void ScrollTo(Hands hands, SceneNode cell)
    {
        if (cell.Object.GetAbove<UiScroll>() is not { } column)
            return;
        var middle = Finder.PixelOf(column.Node);
        var way = Math.Clamp(middle.Y - Finder.PixelOf(cell).Y, -260, 260);
        hands.Drag(middle, middle + new Vector2(0, way), 0.5f);
    }

    public override void Leave()
    {
        if (IsLedToButton)
            Hands.Tap("buttonToysList");
        else
            Hands.Press(KeyName.Escape);
    }

    static SceneNode? PointedAt()
    {
        if (!IsOpen<PanelToyInfo>())
            return World.All<ControllerToySelect>().Find(card => card.IfTrainingActive())?.Node;
        // a colour before a second copy of the item, and a copy in sight before one that isn't
        return ButtonOf(World.All<ControllerToyInventorySlot>()
            .Where(cell => cell.IfTrainingActive())
            .MinBy(cell => (cell.IfInScrollArea(), Finder.Target(cell.Node) == null)));
    }

    public static SceneNode? ButtonOf(ControllerToyInventorySlot? cell) =>
        cell?.IfLockedState() == true ? cell.Node.Find("lockState")?.Find("lockStateButtonOpen") : cell?.Node;

    static SettingsToys.Toy Friend(int number) => Saved.Get<SettingsToys>().GetToys(TToyTeam.Friends)[number];

    /// <summary>wornColour:0:Weapon0 is -1 when the first toy holds nothing.</summary>
    [Number("wornColour")]
    static int WornColour(int toy, TToyInventorySlotType slot) => Friend(toy).GetToyInventory(slot)?.colorIndex ?? -1;

    /// <summary>Seconds that the toy still rests.</summary>
    [Number("toyRest")]
    static int Rest(int toy) => Math.Max(0, Saved.Get<SettingsToys>().GetToyTimer(SettingsToys.ToyTimers.FightBlock, Friend(toy).toyIndex));

    /// <summary>All that is owned and not worn.</summary>
    [Number("toyItems")]
    static int Items() =>
        Enum.GetValues<TToyInventorySlotType>().Sum(slot => Saved.Get<SettingsToysInventory>().GetToyInventories(slot).Length);

    /// <summary>Ahead of the lessons: the sword is there and the bedroom is free before the dog asks for either.</summary>
    [Prepared("hastyFencer")]
    static void HastyFencer(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 4, level: 3, exp: 0, coins: 30, gems: 4, moneybox: 0);
        var toys = stores.GetSettings<SettingsToys>();
        var items = stores.GetSettings<SettingsToysInventory>();
        var bear = toys.CreateToy(TToyType.Bear, TToyTeam.Friends).SetContainer(TRoom.Yard);
        toys.AddToySmart(bear.AddToyInventory(NewItem(TToyInventory.SkinBear)));
        items.AddToyInventories(TToyInventorySlotType.Weapon0, [NewItem(TToyInventory.Sword03)]);
        toys.SetToysGiveOutLevelsLastIndex(1);
        items.SetGift0GaveOut(true);

        SettingsToysInventory.ToyInventory NewItem(TToyInventory item)
        {
            items.SetToyInventoryColorAvailable(item, 0);
            return items.CreateToyInventory(item, item.GetSlotType(), 0);
        }
    }

    /// <summary>Has a full toy box, and no task. The second colour of the first sword costs coins, the third an advert.</summary>
    [Prepared("toyKeeper")]
    static void ToyKeeper(SelectorForSettings stores)
    {
        Players.Level5(stores);
        stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
        var items = stores.GetSettings<SettingsToysInventory>();
        foreach (var item in (TToyInventory[])
            [
                TToyInventory.Shield09, TToyInventory.Wand05, TToyInventory.Sword03,
                TToyInventory.ScarfA, TToyInventory.Santahat, TToyInventory.CaptainsHat01,
            ])
        {
            items.AddToyInventories(item.GetSlotType(), [items.CreateToyInventory(item, item.GetSlotType(), 0)]);
            if (item != TToyInventory.Santahat)
                items.SetToyInventoryColorAvailable(item, 0);
        }
        items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, -1, "Sword03", "1");
        items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, 1, "Sword03", "2");
    }
}
