/*
 * Plays a two-second sound on a voice in the test world, moves game time on, and checks the
 * voice's own clock and what Voice.CopyHeard hands to the mixer. The constructor puts the voice on
 * a node at x = 20, which the placed test needs for its volume and side.
 */
namespace KAVRO.Tests.Engine;

public class VoiceTests : WorldTest
{
    readonly Voice voice = new() { Sound = new("bark", 2, () => new([])) };
    readonly List<Heard> heard = [];

    public VoiceTests() => World.Add(new SceneNode("Dog", 20, 0, 0) { voice });

    [Fact]
    public void A_sound_lasts_its_length_by_its_pitch_and_rests_while_paused()
    {
        // At pitch 2 the sound takes 1 second. Half a second brings Time to 1, 0.45 more to 1.9,
        // and the last 0.1 past the end at 2.
        voice.Pitch = 2;
        voice.Play();
        Seconds(0.5);
        Assert.Equal(1, voice.Time, 0.01f);
        voice.Pause();
        Seconds(5);
        Assert.True(voice.Playing);
        Voice.CopyHeard(heard);
        Assert.Empty(heard);
        voice.Resume();
        Seconds(0.45);
        Assert.True(voice.Playing);
        Seconds(0.1);
        Assert.False(voice.Playing);
        Assert.Equal(0, voice.Time);
    }

    [Fact]
    public void A_loop_goes_on_until_its_object_is_gone()
    {
        voice.Loops = true;
        // 1.5 + 5 = 6.5, which is three whole lengths of 2 and 0.5 over.
        voice.Time = 1.5f;
        voice.Play();
        Seconds(5);
        Assert.Equal(0.5f, voice.Time, 0.01f);
        voice.Object.Active = false;
        Assert.False(voice.Playing);
    }

    [Fact]
    public void The_mixer_hears_each_start_as_a_new_take_from_where_the_dog_stands()
    {
        World.Add(new SceneNode("Camera") { new Camera() }).Object.Tag = Camera.MainTag;
        voice.Placed = true;
        voice.Play();
        Frames(2);
        Voice.CopyHeard(heard);
        var first = Assert.Single(heard);
        Assert.Equal((0.8f, 0.4f), (first.Volume, first.Side));
        Frames(1);
        Voice.CopyHeard(heard);
        Assert.Equal(first.Take, heard[0].Take);
        voice.Stop();
        voice.Play();
        Frames(1);
        Voice.CopyHeard(heard);
        Assert.NotEqual(first.Take, heard[0].Take);
        Assert.Equal(0, heard[0].Time);
    }
}
