/*
 * Checks the pet's way into and out of bed: refusal when rested, sleep with its darkness and
 * lullaby, waking, and being called back. GoToBed opens the home, sets the tiredness and activates
 * a bed; Close then presses the panel's button, whose effect depends on how far the pet has got.
 */
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class BedTests : HomeTest
{
    static ManagerMusic Music => GameEngineBase.ManagerGlobal<ManagerMusic>();

    /// <summary>
    /// A high sleep value means rested: 0.9 is refused, 0.2 accepted. The value and the manager's
    /// flag must be set before ActivateItem, which starts the attempt.
    /// </summary>
    static ControllerItem GoToBed(float sleep, bool asleepAtOnce = false)
    {
        Open();
        Seconds(1);
        var bed = new ControllerItem(ItemType.BED);
        World.Add(new SceneNode("Bed") { bed });
        GameEngine.GetSettingsPlayerParameters().SetValue(PlayerParameterType.Sleep, sleep);
        ObjectReferences.bedItemManager!.setInSleepStateOnAcrivate = asleepAtOnce;
        bed.ActivateItem();
        return bed;
    }

    static void Close() => World.Find<PanelClose>()!.Object.GetBelow<ButtonControllerScalable>()!.OnPointerClick(new());

    [Fact]
    public void Who_isnt_tired_refuses()
    {
        GoToBed(0.9f);
        Frames(3);
        Assert.True(Pet.GetAnimator().InState("failure"));
        Assert.Same(FreeRoam, Main.GetActiveManager());
    }

    [Fact]
    public void The_close_button_wakes_a_sleeper_into_the_day()
    {
        GoToBed(0.2f);
        // a lullaby is music
        Music.SoundChangeActive();
        Until(() => Pet.IfSleeping(), 15);
        Until(() => World.Find<PanelClose>()!.IfEnable(), 2);
        var sun = World.Find<Sun>()!;
        Assert.True(sun.Colour.R < 0.5f);
        Assert.True(Music.IfPlaying(SettingsManagerMusic.MusicType.background_sweet));
        Close();
        Until(() => Main.GetActiveManager() == FreeRoam, 6);
        Assert.False(Music.IfPlaying(SettingsManagerMusic.MusicType.background_sweet));
        // Music off and on again must resume the day's tune and not bring back the lullaby.
        Music.MusicChangeActive();
        Music.MusicChangeActive();
        Assert.False(Music.IfPlaying(SettingsManagerMusic.MusicType.background_sweet));
        Assert.True(Music.IfPlaying(SettingsManagerMusic.MusicType.background_motivation));
        Seconds(1);
        Assert.True(sun.Colour.R > 0.95f);
        Assert.True(Pet.GetAnimator().InState("Up", 1));
        Until(() => Pet.GetPositionX() == -21, 8);
    }

    [Fact]
    public void On_its_way_to_bed_it_can_be_called_back()
    {
        GoToBed(0.2f);
        Seconds(1);
        Close();
        Assert.Same(FreeRoam, Main.GetActiveManager());
    }

    /// <summary>
    /// The first press only wakes the pet, which is still in bed 8 seconds later; the second lets
    /// it go and also clears the flag for the next bedtime.
    /// </summary>
    [Fact]
    public void Who_is_put_to_sleep_at_once_stays_in_bed_until_a_second_press()
    {
        GoToBed(0.2f, asleepAtOnce: true);
        Until(() => ObjectReferences.bedItemManager!.IfPlayerClose(), 15);
        Frames(3);
        Assert.True(Pet.IfSleeping());
        Close();
        Seconds(8);
        Assert.True(Pet.GetAnimator().InState("Awake", 1));
        Close();
        Until(() => Main.GetActiveManager() == FreeRoam, 6);
        Assert.False(ObjectReferences.bedItemManager!.setInSleepStateOnAcrivate);
    }
}
