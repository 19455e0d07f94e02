/*
 * Plays the making of the first pet in the home. Begin opens the home without a pet, Choose and
 * Finish tap through the panel, and the box then hands the dog over in two taps. Saved looks
 * outlast Begin, which lets a test go through the choice a second time.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Home;
using KAVRO.Workshop;
using static KAVRO.Customization.SettingsCustomizationPlayer;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Tests.Customization;

public class CreationTests : HomeTest
{

    static bool HasPet => Selector.GetSettings<SettingsCharacterSelect>().GetCharacterSelectedValue();

    static Enum Saved(TCustomizationElement tElement) =>
        Selector.GetSettings<SettingsCustomization>().GetCustomizationInfoCurrent(TCustomization.Player, tElement)!.tItem;

    /// <summary>
    /// The world is reset first because a test may call this twice. Both flags are set before the
    /// home opens, since the start of the game depends on them; the second tells it that the
    /// collecting journey is already behind the player.
    /// </summary>
    static void Begin()
    {
        World.Reset();
        Open(level: 1, before: stores =>
        {
            stores.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(false);
            stores.GetSettings<SettingsGames>().SetIsJourneyCollectingCompleted(true);
        });
        Seconds(1);
    }

    static void Click(ButtonController button)
    {
        button.OnPointerClick(new());
        Seconds(1);
    }

    /// <summary>
    /// The tab has to be tapped before the item, so that the item's button is there to be found.
    /// Single fails the test if there is no such button or more than one.
    /// </summary>
    static void Choose(TCustomizationElement tElement, Enum tItem)
    {
        Click(World.All<PanelCustomizationElementButton>().Single(tab => tab.GetElement() == tElement));
        Click(World.All<PanelCustomizationItemButton>().Single(item => tItem.Equals(item.GetTItem())));
    }

    static void Finish() =>
        Click(World.Find<PanelCustomization>()!.Node.Find("buttonPlayerSelectFinished")!.Object.Get<ButtonController>()!);

    [Fact]
    public void The_chosen_dog_comes_out_of_the_box_and_only_then_is_it_the_player_s()
    {
        Begin();
        Choose(Skin, TSkin.Skin2);
        Choose(Skin, TSkin.Skin4);
        Finish();
        Until(() => World.Find<ControllerHandHelper>() != null);
        // Finishing the choice is not enough: until the box is tapped there is neither a saved pet
        // nor a dog to be seen.
        Assert.False(HasPet || Pet.Object.Active);
        Assert.Null(World.Find<PanelCustomization>());

        var box = World.Find<ControllerCharacterReceiveBox>()!;
        // The first tap already marks the pet as the player's, and the second brings the dog out.
        box.OnPointerClick(new());
        Assert.True(HasPet);
        Seconds(1);
        box.OnPointerClick(new());
        Until(() => Pet.Object.Active, 0.35);
        Seconds(1);
        // Two skins were tapped and the later one counts. Same compares references, so the dog
        // must wear the very material held in Dog.Looks and not a copy.
        Assert.Same(Dog.Looks["Skin4"], Pet.GetMainModel().Materials[0]);
        Assert.InRange(Vector3.Distance(new(35, House.YardGround, -8), Pet.Node.Position), 0, 0.1f);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        // The search takes in inactive objects, so a box that was merely hidden would fail here.
        Assert.Null(World.Find<ControllerCharacterReceiveBox>(inactive: true));
        Assert.Null(World.Find<ControllerHandHelper>());
    }

    [Fact]
    public void A_second_choice_begins_from_the_first_and_keeps_its_eyes()
    {
        Begin();
        Choose(Skin, TSkin.Skin3);
        Choose(Eyes, TEyes.Eyes5);
        Finish();

        // Begin clears the selected pet but not its looks. The dog therefore starts in Skin3, and
        // choosing Skin6 must leave Eyes5 as saved.
        Begin();
        Assert.Same(Dog.Looks["Skin3"], Pet.GetMainModel().Materials[0]);
        Choose(Skin, TSkin.Skin6);
        Finish();
        Assert.Equal([TSkin.Skin6, TEyes.Eyes5], [Saved(Skin), Saved(Eyes)]);
    }

    [Fact]
    public void Who_had_a_pet_from_an_older_game_keeps_it()
    {
        // Begin sets the pet as not selected, yet this older preference must lead straight to free
        // roam without the choice.
        PrefsObject.GetInstance().SetPref("app box received", 1, false);
        Begin();
        Assert.Same(FreeRoam, Main.GetActiveManager());
    }
}
