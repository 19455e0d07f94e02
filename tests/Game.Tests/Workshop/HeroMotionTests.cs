/*
 * Checks the hero's motions against the numbers of the level around them. No world and no frames
 * are needed: Hero holds a clip at a phase between 0 and 1, scales and turns the figure as in the
 * level, and the tests read where a bone is.
 */
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class HeroMotionTests
{
    /// <summary>The hero's origin is so far above its soles.</summary>
    const float Soles = 0.58f;

    /// <summary>
    /// The speed is how far the hero gets in a second while the clip plays.
    /// </summary>
    static readonly Dictionary<string, (Clip Clip, float Speed)> gaits = new()
    {
        ["Run"] = (HeroMotions.Run, 3.8f),
        ["RunningLand"] = (HeroMotions.RunningLand, 3.8f),
        ["SlowRun"] = (HeroMotions.SlowRun, 3),
        ["DownhillRun"] = (HeroMotions.DownhillRun, 3.8f),
    };

    /// <summary>As the level shows it, with its soles at height 0.</summary>
    static DogFigure Hero(Clip clip, float phase)
    {
        var dog = new DogFigure().Hold(clip, clip.Length * phase);
        dog.Node.LocalScale = new(HeroMotions.Scale);
        dog.Node.LocalEuler = new(0, HeroMotions.SideYaw, 0);
        return dog;
    }

    [Theory]
    [InlineData("Run")]
    [InlineData("RunningLand")]
    [InlineData("SlowRun")]
    [InlineData("DownhillRun")]
    public void A_standing_foot_keeps_its_place_on_the_ground(string gait)
    {
        var (clip, speed) = gaits[gait];
        // The clips run on the spot, so the way made since phase 0 is added. A standing foot
        // slides back just as far, and the sum stays the same.
        Vector3 Foot(float phase) => Hero(clip, phase).Bone("leftFoot").Position + new Vector3(speed * clip.Length * phase, 0, 0);
        foreach (var phase in (float[])[0.1f, 0.2f, 0.3f, 0.35f])
        {
            Assert.Equal(Foot(0).X, Foot(phase).X, tolerance: 0.04f);
            Assert.Equal(Dog.PlaceOf("leftFoot").Y * HeroMotions.Scale, Foot(phase).Y, tolerance: 0.04f);
        }
    }

    [Fact]
    public void The_crawl_keeps_its_head_under_what_hangs_over_the_way()
    {
        const float headRadius = 1.45f * HeroMotions.Scale;
        for (var phase = 0f; phase < 1; phase += 0.125f)
        {
            // The head is a ball whose middle lies 1.45 above its bone, so its top is the middle's
            // height plus the scaled radius.
            var middle = Hero(HeroMotions.Crawl, phase).Bone("head").ToWorld(new(0, 1.45f, 0));
            Assert.InRange(middle.Y + headRadius, 2.1f, 2.4f);
        }
    }

    [Fact]
    public void The_swimmers_mouth_is_where_its_bubbles_rise()
    {
        var mouth = Hero(HeroMotions.Swim, 0).Bone("mouth").Position;
        // Heights here count from the soles, but the bubbles' place counts from the hero's origin.
        var seen = new Vector2(mouth.X, mouth.Y - Soles);
        Assert.True(Vector2.Distance(seen, new(0.9f, -0.52f)) < 0.1f, $"It is at {seen}.");
    }
}
