/*
 * Takes the tooth brushing task from its card to the pet standing on the floor again. The
 * constructor opens the home, notes where the brush rests and clicks the task, so each test begins
 * with the pet on its way. WaitForBrush holds until the bar exists and one more second has passed;
 * BrushUntil then presses and strokes until its condition holds, leaving the button down.
 * AllIsPutAway is the common ending and checks the pet, the foam and the brush.
 */
using System.Runtime.Intrinsics;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Tests.Pet;

public class TeethTests : ActivityTest
{
    static SceneNode Brush => ObjectReferences.mirrorSettings!.GetBrush();
    static Vector2 Teeth => Camera.Main!.ToScreen(Pet.GetBoneTransform(ControllerPlayer.BoneType.TEATH)!.Position).AsVector128().AsVector2();

    readonly Vector3 mug;

    public TeethTests()
    {
        // a second report would take the second card
        OpenWith(TQuest.CleanTeeth, TQuest.CleanTeeth);
        mug = Brush.Position;
        World.Find<ControllerQuest>()!.ClickTaskEmulate();
        Until(() => !IsRoaming);
    }

    static void WaitForBrush()
    {
        Until(() => Bar != null);
        Seconds(1);
    }

    /// <summary>Two and a half times to and fro in a second; tells how long it took.</summary>
    static double BrushUntil(Func<bool> enough)
    {
        // The middle is taken once, so the strokes keep to a fixed point on the screen even if the
        // head moves.
        var middle = Teeth;
        var start = Clock.Now;
        Button(true, middle);
        Until(() =>
        {
            Input.PutMove(middle + new Vector2(200 * (float)Math.Sin((Clock.Now - start) * 15), 0));
            return enough();
        }, 20);
        return Clock.Now - start;
    }

    void AllIsPutAway()
    {
        Until(() => IsRoaming);
        // The pet has to be back on its line at z -8, and the foot's height below shows that it
        // stands on the floor.
        Until(() => Pet.Node.Position.Z == -8);
        Seconds(2);
        Assert.True(IsRoaming);
        Assert.InRange(Pet.Node.Find("rightFoot")!.Position.Y - Pet.Node.Position.Y, 0, 0.6);
        Assert.Empty(World.All<ShowerLatherController>());
        Assert.Empty(World.All<ShowerBubbelController>());
        Assert.Equal(0, Vector3.Distance(mug, Brush.Position), 0.001);
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(0.97f)]
    [InlineData(2)]
    public void Lively_strokes_clean_them_and_are_paid_once(float letGoAt)
    {
        WaitForBrush();
        var before = Exp;
        // A bar never reads 2, so that case brushes until IfFinished and does not lift the finger
        // itself.
        var seconds = BrushUntil(() => Bar!.GetValue() >= letGoAt || Bar.IfFinished());
        if (letGoAt < 1)
            Button(false, Teeth);
        // the brush is on its way back to its rest spot as the bar fills
        Frames(letGoAt is > 0.9f and < 1 ? 20 : 0);
        Bar!.SetValue(1, animated: true);
        // Dividing by the share reached gives the time for a whole bar: 0.8 after six seconds
        // counts as 7.5.
        Assert.InRange(seconds / Math.Min(letGoAt, 1), 6, 10);
        AllIsPutAway();
        Assert.Equal(before + 2, Exp);
    }

    [Fact]
    public void Whoever_stops_at_a_full_bar_is_done()
    {
        WaitForBrush();
        var before = Exp;
        BrushUntil(() => Bar!.GetValue() >= 0.98f);
        Button(false, Teeth);
        AllIsPutAway();
        Assert.Equal(before + 2, Exp);
    }

    [Fact]
    public void A_still_brush_adds_nothing()
    {
        WaitForBrush();
        Button(true, Teeth);
        Seconds(16);
        // Sixteen seconds is longer than an untouched round lasts, so the held brush alone keeps
        // the activity open.
        Assert.True(ObjectReferences.mirrorItemManager!.IfHasAktiveBone());
        Assert.Equal(0, Bar!.GetValue());
    }

    [Fact]
    public void Untouched_it_ends_by_itself()
    {
        WaitForBrush();
        // It must still run after 14 seconds and be over by 15.2, counted from the end of
        // WaitForBrush.
        Seconds(14);
        Assert.False(IsRoaming);
        Seconds(1.2);
        Assert.True(IsRoaming);
        AllIsPutAway();
    }

    [Theory]
    [InlineData("walking")]
    [InlineData("rising")]
    [InlineData("brush flies")]
    [InlineData("brushing")]
    public void Closing_leaves_the_pet_on_the_floor_and_no_foam(string when)
    {
        var before = Exp;
        if (when == "walking")
            Seconds(0.3);
        else if (when == "rising")
        {
            Until(() => Main.GetActiveManager()!.IfPlayerClose());
            Seconds(0.5);
        }
        else if (when == "brush flies")
            Until(() => Bar != null);
        else
        {
            WaitForBrush();
            // More than four dabs make sure that there is foam to clear when the activity is
            // closed.
            BrushUntil(() => World.All<ShowerLatherController>().Count > 4);
        }
        Escape();
        AllIsPutAway();
        Assert.Equal(before, Exp);
    }
}
