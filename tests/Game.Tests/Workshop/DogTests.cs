/*
 * Checks the dog's figure: its motions, the life added to them, its moods and its wardrobe. Most
 * tests put a figure into the world, let frames pass and then read the bones, because Animator and
 * Life work on them only as frames go by. The world is shared, so it is reset before and after
 * each test and chance is seeded. Some bones carry numbers instead of a place: the local position
 * of "gaze" holds angles, and those of "eyelids" and "lips" hold the state of the face.
 */
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class DogTests : IDisposable
{
    public DogTests()
    {
        World.Reset();
        // an ear may swing just then after a glance that nobody sowed
        Chance.Seed(1);
    }

    public void Dispose() => World.Reset();

    /// <summary>
    /// Loops one motion on a new figure that is already in the world; the caller still has to let
    /// frames pass.
    /// </summary>
    static (SceneNode Floor, DogFigure Dog, Animator Animator) Play(string motion)
    {
        var dog = new DogFigure();
        var animator = new Animator(Machine.Loop(motion, Dog.Motions[motion]));
        dog.Node.Add(animator);
        World.Add(dog.Node);
        return (dog.Node, dog, animator);
    }

    [Theory, InlineData("Walk"), InlineData("Run"), InlineData("TurnLeft"), InlineData("TurnRight")]
    public void FeetStandStillOnTheGroundWhileTheBodyMovesOn(string motion)
    {
        var (_, dog, _) = Play(motion);
        var standing = 0;
        foreach (var foot in new[] { dog.Bone("leftFoot"), dog.Bone("rightFoot") })
        {
            Vector3? last = null;
            for (var i = 0; i < 120; i++)
            {
                World.Frame();
                var place = foot.Position;
                // A foot counts as standing up to 0.02 above its height at rest, which is the same
                // for left and right.
                if (place.Y > Dog.PlaceOf("leftFoot").Y + 0.02f)
                {
                    // Forgets the place when the foot lifts, so the step through the air isn't
                    // measured as sliding.
                    last = null;
                    continue;
                }
                if (last is { } before)
                {
                    Assert.InRange((place - before).Length(), 0, 0.045f);
                    standing++;
                }
                last = place;
            }
        }
        // Without this a motion whose feet never came down would pass.
        Assert.True(standing > 40, $"the feet touched the ground in {standing} frames only");
    }

    [Fact]
    public void EveryMotionEndsWhereTheNextOneStarts()
    {
        // what stands, stands; what sits, lies or is lifted stays so until it is told to come down
        foreach (var clip in Dog.Motions.Values)
            foreach (var track in clip.Tracks)
                if (clip.Loops)
                    Assert.True((track.At(0) - track.At(clip.Length)).Length() < 0.01f, $"{clip.Name} jumps at {track.Target}");
        (string From, string To)[] ways =
        [
            ("LieDown", "Sleep"), ("Sleep", "WakeUp"), ("WakeUp", "Awake"), ("Awake", "GetUp"), ("GetUp", "Stand"),
            ("OntoStool", "OnStool"), ("OnStool", "OffStool"), ("OffStool", "Stand"), ("SitOnToilet", "OnToilet"), ("OnToilet", "OffToilet"),
            ("SitAtTable", "AtTable"), ("OpenMouth", "Chew"), ("Chew", "AtTable"), ("AtTable", "LeaveTable"), ("Joy", "Stand"),
        ];
        // Only the hips are compared, as they carry the body; up to 0.2 may be left between the
        // two motions.
        foreach (var (from, to) in ways)
            Assert.True((HipsOf(from, end: true) - HipsOf(to, end: false)).Length() < 0.2f, $"the hips jump from {from} to {to}");

        static Vector3 HipsOf(string name, bool end)
        {
            var clip = Dog.Motions[name];
            // First throws if a motion has no track for the place of the hips, so each motion
            // named above needs one.
            return clip.Tracks.First(t => t.Target == "hips" && t.Channel == Channel.Place).At(end ? clip.Length : 0);
        }
    }

    [Fact]
    public void LivingAddsNothingThatStays()
    {
        var (_, dog, animator) = Play("Joy");
        for (var i = 0; i < 300; i++)
            World.Frame();
        // From here no motion sets the bones anew. If Life added its turns to those of the frame
        // before, they would pile up over the 600 frames and leave the ranges below.
        animator.Machine = null;
        dog.Life.SwitchedOn = true;
        for (var i = 0; i < 600; i++)
            World.Frame();
        foreach (var bone in Dog.Bones)
            Assert.InRange(Turn.Angle(dog.Bone(bone.Name).LocalRotation, Quaternion.Identity), 0, 100);
        Assert.InRange(Turn.Angle(dog.Bone("head").LocalRotation, Quaternion.Identity), 0, 30);
        Assert.InRange(Turn.Angle(dog.Bone("leftEar").LocalRotation, Quaternion.Identity), 0, 5);
    }

    /// <summary>
    /// The animator sits either on the dog's own node or on one above it, and the posture must be
    /// given up in both cases.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void ADogThatWasHiddenWhileItSatStandsUpright(bool isMovedFromAbove)
    {
        var dog = new DogFigure();
        var pet = isMovedFromAbove ? new SceneNode("Pet") : dog.Node;
        var animator = new Animator(Machine.Loop("Sit", Dog.Motions["SitAbout"]));
        pet.Add(animator);
        if (isMovedFromAbove)
            pet.Add(dog.Node);
        World.Add(pet);
        dog.Life.LookAt = new(9, 4, 5);
        for (var i = 0; i < 120; i++)
            World.Frame();
        // Makes sure that the dog really sat, with its hips more than 0.2 from their place at
        // rest.
        Assert.NotEqual(Dog.PlaceOf("hips").Y, dog.Bone("hips").LocalPosition.Y, 0.2f);
        // No frame passes between hiding and showing, so neither the end of the motion nor the new
        // aim is seen while the dog is visible.
        pet.Object.Active = false;
        animator.Machine = null;
        dog.Life.LookAt = new(0, 4.4f, 50);
        pet.Object.Active = true;
        for (var i = 0; i < 120; i++)
            World.Frame();
        Assert.InRange(Turn.Angle(dog.Bone("head").LocalRotation, Quaternion.Identity), 0, 4);
        Assert.Equal(Dog.PlaceOf("hips").Y, dog.Bone("hips").LocalPosition.Y, 0.001f);
    }

    [Fact]
    public void EyesFindWhatTheyLookAt()
    {
        var (_, dog, _) = Play("Stand");
        dog.Life.LookAt = new(3, 4.4f, 8);
        for (var i = 0; i < 120; i++)
            World.Frame();
        var head = dog.Bone("head");
        var gaze = dog.Bone("gaze").LocalPosition;
        // The gaze holds its turn to the side in X and up or down in Y, hence the swapped order
        // for Euler. Turned on by the head it gives the direction of sight.
        var sight = Vector3.Transform(Vector3.UnitZ, head.Rotation * Turn.Euler(gaze.Y, gaze.X, 0));
        // The way is measured from a point between the eyes, given in the head's own space.
        var way = Vector3.Normalize(dog.Life.LookAt.Value - head.ToWorld(new(0, 1.4f, 0.7f)));
        Assert.InRange(MathF.Acos(Vector3.Dot(sight, way)) * 180 / MathF.PI, 0, 8);
    }

    [Fact]
    public void OnlyTheEarOverATableIsLifted()
    {
        var (_, dog, _) = Play("Stand");
        dog.Life.LookAt = new(0, 4.5f, 50);
        // The table is a box on the side of negative x, with its top at 4.3. The left ear must end
        // above that and the right one hang below it.
        dog.Life.Table = new(new(-6, 0, -3), new(-1.7f, 4.3f, 3));
        for (var i = 0; i < 60; i++)
            World.Frame();
        // The ear goes on 0.9 below the bone of its tip, so that end is measured.
        float EndOf(string ear) => dog.Bone(ear).ToWorld(new(0, -0.9f, 0)).Y;
        Assert.InRange(EndOf("leftEarTip"), 4.3f, 5.3f);
        Assert.InRange(EndOf("rightEarTip"), 3, 4.2f);
    }

    [Fact]
    public void AMoodGivesWayToTheWordsAfterItAndToTheNextMood()
    {
        var dog = new DogFigure().Pose("Squirm", 0).Mood("joyful; mouth 0.25");
        // The word after the mood wins: the 0.25 arrives as the X of the lips.
        Assert.Equal(new(0.25f, 1, 0), dog.Bone("lips").LocalPosition);
        dog.Mood("asleep");
        Assert.Equal(Vector3.UnitX, dog.Bone("eyelids").LocalPosition);
        // Compared with a fresh figure, the jaw shows that nothing of the first mood is left.
        Assert.Equal(new DogFigure().Bone("jaw").LocalPosition, dog.Bone("jaw").LocalPosition);
    }

    [Fact]
    public void InAPhotographTheFaceIsDrawnOverTheSkin()
    {
        var told = new List<string>();
        new DrawList(new Engine.CountedDrawing(told)).DrawPortrait(new DogFigure().Node, new(), new(new(-6), new(6)));
        // Both calls must be there: a skin not drawn gives -1, below the range, and a missing
        // decal makes its upper end -1.
        Assert.InRange(told.IndexOf("Dog.0"), 0, told.FindIndex(call => call.StartsWith("decal")));
    }

    [Fact]
    public void WardrobeIsComplete()
    {
        foreach (var (element, count) in new[] { ("Skin", 7), ("Suit", 16), ("Eyes", 10) })
            for (var i = 1; i <= count; i++)
                Assert.Equal($"{element}{i}", Dog.Looks[$"{element}{i}"].Name);
        // The first hat stands for a bare head.
        Assert.Null(Dog.Hat("Hat1"));
        for (var i = 2; i <= 8; i++)
            Assert.NotNull(Dog.Hat($"Hat{i}"));
    }
}
