/*
 * Drives the home scene through quest cards: a card is tapped, frames run until a place or game
 * becomes the active manager, and the pet's needs, the camera's task or an open panel are then
 * checked. Card opens the scene and makes the quest, so it has to come before code that reads or
 * changes the running world. Until waits for a condition, while Seconds and Frames let a set time
 * pass in which a wrong change could show.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Tests.Home;

/// <summary>A card leads to where its task is done, and the deed finds its way back to the card.</summary>
public class TaskCardTests : HomeTest
{
    /// <summary>
    /// Opens the home anew, so whatever an earlier call left in the running scene must not be used
    /// afterwards. The panel is found first because the new quest's card is then taken from it by
    /// type and activated.
    /// </summary>
    static ControllerQuest Card(TQuest tQuest, int level = 5)
    {
        Open(level, before: stores => stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 40));
        var panel = World.Find<PanelQuests>()!;
        ManagerQuests.Running!.CreateQuestFromCheats(new(tQuest));
        var card = panel.GetQuestFirst(tQuest)!;
        panel.ActivateQuest(card);
        return card;
    }

    static float Need(PlayerParameterType need) => GameEngine.GetSettingsPlayerParameters().GetValue(need);

    /// <summary>
    /// The need starts at 0.95, almost satisfied, so a reading of 0.55 to 0.6 on arrival shows that
    /// the task itself lowered it. The upper bound matters as much as the lower one: the pet must
    /// have something left to do. Once the card is completed and the pet has left, the need must be
    /// back at 0.9 or more.
    /// </summary>
    [Theory]
    [InlineData(TQuest.Sleep, ManagerType.BED, PlayerParameterType.Sleep)]
    [InlineData(TQuest.Toilet, ManagerType.TOILET, PlayerParameterType.Toilet)]
    public void The_pet_needs_what_it_has_asked_for(TQuest tQuest, ManagerType place, PlayerParameterType need)
    {
        var card = Card(tQuest);
        GameEngine.GetSettingsPlayerParameters().SetValue(need, 0.95f);
        card.ClickTaskEmulate();
        Until(() => Main.GetActiveManager()!.GetManagerType() == place);
        Assert.InRange(Need(need), 0.55f, 0.6f);
        Until(() => card.IfCompleted(), 60);
        Until(() => Main.GetActiveManager() == FreeRoam, 20);
        Assert.InRange(Need(need), 0.9f, 1);
    }

    /// <summary>
    /// Going to FreeRoam as soon as BED is active cuts the sleep short. The need must then read
    /// exactly 0, so the early exit may not count as rest.
    /// </summary>
    [Fact]
    public void Who_is_called_out_of_bed_is_still_tired()
    {
        Card(TQuest.Sleep).ClickTaskEmulate();
        Until(() => Main.GetActiveManager()!.GetManagerType() == ManagerType.BED);
        Main.ActivateManager(FreeRoam);
        Assert.Equal(0, Need(PlayerParameterType.Sleep));
    }

    [Theory]
    [InlineData(TQuest.Tickle, ManagerType.TICKLE)]
    [InlineData(TQuest.PatACake, ManagerType.PAT_A_CAKE)]
    public void Games_with_the_pet_begin_where_it_stands(TQuest tQuest, ManagerType game)
    {
        // No frame is run between the tap and the check: the game has to become active within the
        // click itself, without a walk.
        Card(tQuest, level: 1).ClickTaskEmulate();
        Assert.Equal(game, Main.GetActiveManager()!.GetManagerType());
    }

    [Theory]
    [InlineData(TQuest.Shower, TQuest.Food, ManagerType.DINNER_TABLE)]
    [InlineData(TQuest.Food, TQuest.PatACake, ManagerType.PAT_A_CAKE)]
    public void Pet_and_camera_meet_at_the_second_task_when_the_first_is_dropped_on_the_way(TQuest first, TQuest second, ManagerType place)
    {
        // The delays cut the first walk at different stages, and Card reopens the home for each,
        // so no round inherits the last one's positions.
        foreach (var after in (double[])[0.1, 0.6, 1.5])
        {
            var card = Card(first);
            ManagerQuests.Running!.CreateQuestFromCheats(new(second) { tFood = TFood.Apple });
            card.ClickTaskEmulate();
            Seconds(after);
            // If the first task has already reached its place, there is no walk left to interrupt
            // and the round is skipped.
            if (Main.GetActiveManager() != FreeRoam)
                continue;
            World.Find<PanelQuests>()!.GetQuestFirst(second)!.ClickTaskEmulate();
            Until(() => Main.GetActiveManager()!.GetManagerType() == place);
            // Both have to be at rest before the distance is taken; a pet or camera still moving
            // could be within 6 units by chance.
            Until(() => !Pet.IfMoveing() && Eye.GetTask()!.IfFinished());
            Assert.InRange(Eye.Node.Position.X - Pet.Node.Position.X, -6, 6);
        }
    }

    /// <summary>The camera is still on its way to the kitchen for a new look there.</summary>
    [Theory]
    [InlineData("nothing", ManagerType.CUSTOMIZATION)]
    [InlineData("a meal", ManagerType.DINNER_TABLE)]
    [InlineData("the floor", ManagerType.DEFAULT)]
    public void What_was_tapped_last_counts(string second, ManagerType place)
    {
        // The quest is made without a target and gets its data afterwards, which points the card
        // at the kitchen table before it is tapped.
        var look = Card(TQuest.CustomizationBuy);
        look.SetQuestData(new(TQuest.CustomizationBuy)
        {
            tCustomization = TCustomization.Kitchen,
            tElement = TCustomizationElement.Table,
            tItem = "Table2",
        });
        ManagerQuests.Running!.CreateQuestFromCheats(new(TQuest.Food) { tFood = TFood.Apple });
        look.ClickTaskEmulate();
        Seconds(0.8);
        // "nothing" matches neither branch and serves as the control: the look left alone must end
        // in CUSTOMIZATION, or the other two rows would prove little.
        if (second == "a meal")
            World.Find<PanelQuests>()!.GetQuestFirst(TQuest.Food)!.ClickTaskEmulate();
        else if (second == "the floor")
            Eye.NormalizePosition();
        // A fixed wait rather than Until, since the dropped look might still take over after the
        // right manager was briefly active.
        Seconds(8);
        Assert.Equal(place, Active);
    }

    /// <summary>He looks into the fridge, asks for coins, changes his mind, and still gets to his table.</summary>
    [Fact]
    public void Who_cannot_pay_for_the_wanted_food_is_not_sent_to_the_fridge_again()
    {
        var card = Card(TQuest.Food);
        // With no coins and the fridge's foods taken out, tapping the wanted food leads to the
        // offer of more coins instead of a meal.
        Settings<SettingsItems>().SetItem(TItem.Coins, 0);
        foreach (var food in Settings<SettingsFridge>().GetFoodAll().Keys)
            Settings<SettingsFridge>().RemoveFood(food, 99);
        card.ClickTaskEmulate();
        Until(() => World.Find<PanelFridge>() != null, 20);
        var wanted = World.All<ControllerFoodElement>().Find(food => food.GetTFood() == card.GetTFood())!;
        wanted.OnPointerClick(new());
        Until(() => World.Find<PanelCoinsMore>() != null);
        // The panels are closed from the top down, and the coins panel must be gone before the
        // fridge's own button is pressed.
        Press("PanelCoinsMore", "buttonClose");
        Until(() => World.Find<PanelCoinsMore>() == null);
        Press("PanelFridge", "closeButton");
        Until(() => World.Find<PanelDinnerTable>() != null, 20);
        // The table's panel alone isn't enough: a second trip to the fridge would begin only after
        // it appears, so time passes before the manager is read.
        Seconds(1);
        Assert.Equal(ManagerType.DINNER_TABLE, Main.GetActiveManager()!.GetManagerType());
    }

    static T Settings<T>() where T : SettingsBase, new() => Selector.GetSettings<T>();

    /// <summary>
    /// Calls the button's click handler directly, without a ray from the screen, so it works even
    /// when something covers the button. A wrong name fails with a null reference.
    /// </summary>
    static void Press(string panel, string button) => World.FindByName(panel)!.Find(button)!.Object.Get<ButtonController>()!.OnPointerClick(new());

    [Fact]
    public void A_fight_is_looked_for_in_its_room()
    {
        // Made as PlayBall so that Card can find it by type, then given the data of a room fight,
        // which the tap follows.
        var card = Card(TQuest.PlayBall);
        card.SetQuestData(new(TQuest.ToyFightRoom) { tRoom = TRoom.Kitchen });
        card.ClickTaskEmulate();
        Until(() => ObjectReferences.roomSettings!.GetClosestRoom()!.type == RoomType.KITCHEN && Eye.GetTask()!.IfFinished());
        var task = Eye.GetTask();
        // A second tap with the camera already there must not start another move. Comparing the
        // task by reference catches a new one even if it has the same goal.
        card.ClickTaskEmulate();
        Frames(2);
        Assert.Same(task, Eye.GetTask());
    }
}
