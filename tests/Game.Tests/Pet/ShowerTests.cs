/*
 * Washes the pet with simulated pointer moves and checks hygiene, foam, pay and the way back to
 * free roam. Step sets the stores before the home opens, goes to the bathroom and activates the
 * shower; the progress bar then tells that washing has begun. Press decides by its place whether
 * the sponge or the shower head is taken, so Rub starts on the pet and Rinse on the tap. Both let
 * go at the end, and the test then waits for the pet to leave or reads the state.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class ShowerTests : HomeTest
{
    static readonly Vector2 face = new(540, 920);
    static readonly Vector2 tap = new(530, 1700);

    static float Hygiene => Selector.GetSettings<SettingsPlayerParameters>().GetValue(PlayerParameterType.Hygiene);
    static int Exp => Selector.GetSettings<SettingsLevel>().GetCurrentLevelExp();
    static ControllerQuestProgressBar? Bar => World.Find<ControllerQuestProgressBar>();
    static List<ShowerLatherController> Foam => World.All<ShowerLatherController>();

    /// <summary>The pet stands in the shower, ready to be washed.</summary>
    static void Step(float hygiene)
    {
        Open(before: stores =>
        {
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19);
            stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Hygiene, hygiene);
            // no task may ask for the shower
            stores.GetSettings<SettingsItems>().SetItem(TItem.QuestsCanComplete, 0);
        });
        Eye.TeleportToRoom(RoomType.BATHROOM);
        Frames(2);
        ObjectReferences.itemSettings!.FindItem(ItemType.SHOWER)!.ActivateItem();
        Until(() => Bar != null, 20);
        Seconds(0.5);
    }

    static void Press(Vector2 at)
    {
        // The pointer is moved first, so that the press already finds it at its place.
        Input.PutMove(at);
        Input.PutButton(0, true, at);
        Frames(1);
    }

    static void Release()
    {
        Input.PutButton(0, false, Input.PointerPosition);
        Frames(1);
    }

    /// <summary>Up and down the pet with the sponge.</summary>
    static void Rub(double seconds)
    {
        Press(face);
        // One pass is one frame, at 60 to the second. The loop also ends when free roam returns,
        // as the wash may be over before the time is.
        for (var i = 0; i < seconds * 60 && Main.GetActiveManager() != FreeRoam; i++)
        {
            // The two sines differ in pace, so the strokes cover an area instead of one line: x
            // from 350 to 730 and y from 480 to 1140.
            Input.PutMove(face + new Vector2(190 * MathF.Sin(i * 0.19f), 330 * MathF.Sin(i * 0.031f) - 110));
            Frames(1);
        }
        Release();
    }

    static void Rinse(double seconds)
    {
        Press(tap);
        Input.PutMove(new(540, 1200));
        Seconds(seconds);
        Release();
    }

    /// <summary>One wash and one rinse must always be enough, whatever the need reads.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.01f)]
    [InlineData(0.2f)]
    [InlineData(0.33f)]
    [InlineData(0.4f)]
    [InlineData(0.5f)]
    [InlineData(0.58f)]
    [InlineData(0.76f)]
    [InlineData(0.8f)]
    public void Whoever_is_lathered_and_rinsed_gets_clean(float hygiene)
    {
        Step(hygiene);
        Rub(2);
        Rinse(5);
        Until(() => Main.GetActiveManager() == FreeRoam, 12);
        Assert.InRange(Hygiene, 0.99f, 1);
        // Experience depends on the hygiene at the start: 0.58 still earns one point, 0.76 earns
        // none although the pet gets just as clean.
        Assert.Equal(hygiene < 0.7f ? 1 : 0, Exp);
        Seconds(2);
        Assert.Empty(Foam);
    }

    [Fact]
    public void Whoever_lets_go_at_a_full_bar_is_done()
    {
        // the third gush brings the bar to 0.99; the need itself has run down a little meanwhile
        Step(0.35f);
        Rub(2);
        Press(tap);
        Input.PutMove(new(540, 1200));
        Until(() => Hygiene >= 0.95f);
        Release();
        Until(() => Main.GetActiveManager() == FreeRoam, 12);
        Assert.Equal(1, Exp);
    }

    [Fact]
    public void Soap_alone_gives_no_more_than_half_of_what_is_missing()
    {
        Step(0.2f);
        Rub(14);
        // From 0.2 on, 0.8 is missing and half of that is 0.4, so soap should stop near 0.6. The
        // second rub below must not lift it past the same limit.
        Assert.InRange(Hygiene, 0.5f, 0.63f);
        Assert.InRange(Foam.Count, 15, 80);
        // Only dabs under the same parent are compared, and those must keep 0.28 units apart; foam
        // on different parents may come closer.
        foreach (var a in Foam)
            Assert.DoesNotContain(Foam, b => a != b && a.Node.Parent == b.Node.Parent && Vector3.Distance(a.Node.Position, b.Node.Position) < 0.28f);
        Rub(4);
        Assert.InRange(Hygiene, 0.5f, 0.63f);
    }

    [Fact]
    public void Foam_stays_on_the_pet_wherever_the_sponge_goes()
    {
        Step(0.2f);
        Press(face);
        for (var i = 0; i < 600; i++)
        {
            // This sweep is wider than Rub's, x from 60 to 1020 and y from 320 to 1520, so that
            // the sponge also leaves the pet.
            Input.PutMove(face + new Vector2(480 * MathF.Sin(i * 0.11f), 600 * MathF.Sin(i * 0.023f)));
            Frames(1);
        }
        Assert.NotEmpty(Foam);
        var camera = Camera.Main!;
        foreach (var lather in Foam)
        {
            var bone = lather.Node.Parent!.Parent!;
            // The dab's grandparent is the bone that carries it. The allowed circle lies 1.35
            // along the bone's up axis for the head, with radius 2, and half a unit the other way
            // for the rest.
            var (above, radius) = bone.Object.Name == "head" ? (1.35f, 2f) : (-0.5f, 1.7f);
            var middle = camera.ToScreen(bone.Position + bone.Up * above);
            // The dab takes the depth of the circle's middle before both are turned back into
            // world points, so the distance is the one the camera sees and depth does not count.
            var seen = camera.FromScreen(camera.ToScreen(lather.Node.Find("spot")!.Position) with { Z = middle.Z });
            Assert.InRange(Vector3.Distance(seen, camera.FromScreen(middle)), 0, radius);
        }
    }

    [Fact]
    public void Who_rinses_too_early_is_shown_the_sponge_again()
    {
        Step(0);
        var sponge = World.FindByName("ShowerBrush")!.Object.Get<ShowerBrushController>()!;
        Rub(0.2);
        Assert.NotEmpty(Foam);
        Assert.False(sponge.IfGlowActive());
        Rinse(2);
        Assert.True(sponge.IfGlowActive());
        // but not while the pet shakes itself dry
        ObjectReferences.showerItemManager!.ListenerButtonExitClick();
        Frames(2);
        Assert.False(sponge.IfGlowActive());
    }

    [Fact]
    public void Water_alone_gives_nothing()
    {
        Step(0.2f);
        Rinse(3);
        // The lower bound leaves room for the need to run down a little during the three seconds.
        Assert.InRange(Hygiene, 0.19f, 0.2f);
    }

    [Fact]
    public void The_press_decides_what_is_held_and_the_shower_head_stays_over_the_pet()
    {
        Step(0.2f);
        var (head, sponge) = (World.FindByName("ShowerTap")!, World.FindByName("ShowerBrush")!);
        var (headHome, spongeHome) = (head.Position, sponge.Position);
        Press(tap);
        foreach (var corner in (Vector2[])[new(20, 1900), new(1060, 20), new(1060, 1900), new(20, 20)])
        {
            Input.PutMove(corner);
            Seconds(1);
            // Clamping gives back the same position only when the head is already inside the box,
            // so this one comparison checks all six bounds.
            Assert.Equal(head.Position, Vector3.Clamp(head.Position, new(-38.51f, 9.99f, 1.49f), new(-36.49f, 12.01f, 2.91f)));
            Assert.Equal(spongeHome, sponge.Position);
        }
        Release();
        Seconds(3);
        Assert.InRange(Vector3.Distance(headHome, head.Position), 0, 0.1f);
    }

    [Theory]
    [InlineData(false, 0.2)]
    [InlineData(true, 1.2)]
    public void Only_who_got_wet_shakes_before_he_leaves(bool wet, double longest)
    {
        Step(0.2f);
        Rub(1);
        if (wet)
            Rinse(0.3);
        Seconds(9.5);
        Assert.NotSame(FreeRoam, Main.GetActiveManager());
        // The close button going off marks the start of leaving. From then on a dry pet has 0.2
        // seconds to be gone, and a wet one 1.2 for its shaking.
        Until(() => !World.FindByName("PanelClose")!.Object.Get<PanelClose>()!.IfEnable(), 1);
        Until(() => Main.GetActiveManager() == FreeRoam, longest);
        Assert.InRange(Hygiene, 0.2f, 0.9f);
        Seconds(2);
        Assert.Empty(Foam);
    }

    [Fact]
    public void A_budget_that_is_exactly_used_up_gives_nothing_more()
    {
        // half of the missing 0.9 is 9 dabs, and a need at 0.1 has minutes to go before it reads less
        Step(0.109f);
        Rub(20);
        Seconds(3);
        // The nine dabs add 0.45 to 0.1. The tight tolerance would show a tenth dab, which would
        // be worth 0.05 more.
        Assert.Equal(0.55f, Bar!.GetValue(), 0.002f);
    }
}
