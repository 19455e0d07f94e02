/*
 * Drives simulated hands frame by frame against a running world and checks how late, how far off
 * and how fast they act. Watch adds a Witness to the world, then in each frame lets the test give
 * its orders, advances the hands and steps the world, in that order. Witness makes one entry per
 * frame in Finger and Key, so an index in those lists is a frame number. The last test uses the
 * same component as something for Eyes to look at.
 */
using KAVRO.Play;

namespace KAVRO.Tests.Play;

/// <summary>The games are tuned by these hands, so they must be no better than a person's.</summary>
public class HandsTests : WorldTest
{
    static readonly Vector2 aim = new(500, 900);

    /// <summary>Notes what arrives, by the frame.</summary>
    sealed class Witness : Component
    {
        public readonly List<(int Frame, Vector2 At)> Clicks = [];
        public readonly List<Vector2?> Finger = [];
        public readonly List<bool> Key = [];

        protected override void OnFrame()
        {
            // Key gets its entry at the end of the frame, so its count is still the index of this
            // frame here; filled earlier, it would date clicks one frame late.
            if (Input.Pressed() || Input.Pressed(KeyName.Left))
                Clicks.Add((Key.Count, Input.PointerPosition));
            Finger.Add(Input.Held() ? Input.PointerPosition : null);
            Key.Add(Input.Held(KeyName.Left));
        }
    }

    static Witness Watch(string manner, int frames, Action<Hands, int> tell)
    {
        var witness = new Witness();
        World.Add(new SceneNode("Witness") { witness });
        var hands = new Hands(Reflexes.Of(manner), new(1));
        for (var frame = 0; frame < frames; frame++)
        {
            tell(hands, frame);
            hands.Frame();
            World.Frame();
        }
        return witness;
    }

    [Theory]
    [InlineData("attentive", 0.25)]
    [InlineData("slow", 0.45)]
    public void A_tap_comes_late_and_a_little_off_and_leaves_the_chance_of_the_game_alone(string manner, double delay)
    {
        var first = Chance.Int(1_000_000);
        // A single draw from Chance by the hands would shift the number compared at the end.
        Chance.Seed(1);
        var clicks = Watch(manner, 100 * 120, (hands, frame) => _ = frame % 120 == 0 && hands.Tap(aim)).Clicks;
        Assert.Equal(100, clicks.Count);
        Assert.InRange(clicks.Min(click => click.Frame % 120) / 60.0, delay - 0.06, delay - 0.03);
        Assert.InRange(clicks.Max(click => click.Frame % 120) / 60.0, delay + 0.03, delay + 0.06);
        Assert.InRange(clicks.Max(click => Vector2.Distance(click.At, aim)), 20, 25);
        Assert.Equal(first, Chance.Int(1_000_000));
    }

    [Theory]
    [InlineData("attentive", 30)]
    [InlineData("slow", 60)]
    public void Taps_and_keys_share_one_pace(string manner, int framesApart)
    {
        // Something is asked for in each frame, so only the hands set the gap: at 30 frames apart
        // 120 clicks fit into 3600 frames, and more than 108 must come.
        var clicks = Watch(manner, 3600, (hands, frame) => _ = frame % 7 < 3 ? hands.Tap(aim) : hands.Press(KeyName.Left)).Clicks;
        Assert.Equal(framesApart, clicks.Zip(clicks.Skip(1), (one, next) => next.Frame - one.Frame).Min());
        Assert.True(clicks.Count > 0.9 * 3600 / framesApart);
    }

    [Fact]
    public void A_held_key_and_a_finger_follow_as_late()
    {
        var seen = Watch("attentive", 300, (hands, frame) =>
        {
            hands.Hold(KeyName.Left, frame < 100);
            if (frame is >= 60 and < 200)
                hands.Hold(new Vector2(100, frame * 8));
            else
                hands.LetGo();
        });
        Assert.InRange(seen.Key.IndexOf(true), 12, 18);
        Assert.InRange(seen.Key.LastIndexOf(true), 111, 117);
        // The target moves 8 a frame, so at frame 150 the finger is where the target was 12 to 18
        // frames before, give or take 25.
        Assert.InRange(seen.Finger[150]!.Value.Y, (150 - 18) * 8 - 25, (150 - 12) * 8 + 25);
        Assert.Equal(140, seen.Finger.Count(at => at != null));
    }

    [Fact]
    public void Eyes_know_what_is_or_was_in_view_until_it_goes()
    {
        World.Add(new SceneNode("Camera", 0, 0, -10) { new Camera() }).Object.Tag = Camera.MainTag;
        var thing = World.Add(new SceneNode("Thing", 50, 0, 0) { new Witness() });
        World.Add(new SceneNode("Behind", 0, 0, -20) { new Witness() });
        var eyes = new Eyes();
        Assert.Empty(eyes.All<Witness>());
        foreach (var x in (float[])[0, -50])
        {
            thing.LocalPosition = new(x, 0, 0);
            Assert.Same(thing, Assert.Single(eyes.All<Witness>()).Node);
        }
        // Once switched off the thing is forgotten; back on at -50 it is out of view and must be
        // seen afresh.
        thing.Object.Active = false;
        Assert.Empty(eyes.All<Witness>());
        thing.Object.Active = true;
        Assert.Empty(eyes.All<Witness>());
    }
}
