/*
 * Shows the dog's face, body and motions on sheets for checking by eye. Faces, Row and Strips do
 * the shared layouts: heads with given moods, whole figures from a factory, and six moments of
 * each motion. Most exhibits only choose what to pass to them, while the blink, spread and blend
 * exhibits also steer time or the animator. The skins, suits, eyes and hats come from the lists in
 * the wardrobe part of this class.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

static partial class DogExhibits
{
    [Exhibit("Dog")]
    static void ShowDog(Stage stage)
    {
        stage.Look(new(0, 3.2f, -28), new(0, 2.9f, 0));
        float[] turns = [180, 225, 270, 20];
        for (var i = 0; i < 4; i++)
            stage.Put(new DogFigure().Node, i % 2 * 5.4f - 2.7f, i < 2 ? 3.7f : -3.7f, turn: turns[i]);
        stage.Run(0.2f);
    }

    [Exhibit("DogFace")]
    static void ShowFace(Stage stage)
    {
        stage.Look(new(0, 4.6f, -12), new(0, 4.3f, 0));
        stage.Put(new DogFigure().Node, turn: 190);
        stage.Run(0.2f);
    }

    /// <summary>
    /// The empty name comes first and shows the face without a mood, for comparison.
    /// </summary>
    [Exhibit("DogMoods")]
    static void ShowMoods(Stage stage) => Faces(stage, 180, ["", .. Dog.Moods.Keys]);

    [Exhibit("DogMoodsHalfTurned")]
    static void ShowMoodsHalfTurned(Stage stage) => Faces(stage, 220, ["", .. Dog.Moods.Keys]);

    [Exhibit("DogMoodsFromTheSide")]
    static void ShowMoodsFromTheSide(Stage stage) => Faces(stage, 265, ["", .. Dog.Moods.Keys]);

    [Exhibit("DogMoodsInAllSkins")]
    static void ShowMoodsInAllSkins(Stage stage) => Faces(stage, 185, ["", .. Dog.Moods.Keys], dressed: true);

    /// <summary>On the way to shut eyes and to an open mouth.</summary>
    [Exhibit("DogFaceBetween")]
    static void ShowFaceBetween(Stage stage) => Faces(stage, 180,
    [
        "lids 0.25", "lids 0.5", "lids 0.75",
        "lids 0.9; mouth 0.1", "squint 1; mouth 0.2; smile 0.5", "squint 1.15; mouth 0.35; smile 1",
        "squint 1.25; mouth 0.5; smile 1", "squint 0.5; lids 0.7; mouth 1.2", "smile 0.6; mouth 0.4; teeth 0.5",
        "smile -0.5; worry -0.5", "tongue 0.5; drool 0.5; mouth 0.2", "worry -1; lids 0.8; smile -1; mouth 0.5",
    ]);

    /// <summary>One blink, frame by frame.</summary>
    [Exhibit("DogBlink")]
    static void ShowBlink(Stage stage)
    {
        Faces(stage, 180, [.. Enumerable.Repeat("", 12)]);
        // One more dog starts to blink before each frame, so those started first are furthest
        // along. Going backwards, the last of the twelve gets 12 frames and the first gets 1, and
        // the sheet reads forwards in time.
        foreach (var life in Enumerable.Reverse(World.All<DogLife>()).ToList())
        {
            life.SwitchedOn = true;
            life.Poke();
            World.Frame();
        }
    }

    /// <summary>Heads in rows of three, each before the body of the one above.</summary>
    static void Faces(Stage stage, float turn, string[] faces, bool dressed = false)
    {
        // A narrow view from far away keeps perspective small, so heads at the edge are seen from
        // nearly the same side as those in the middle.
        stage.Camera.FieldOfView = 5;
        stage.Look(new(0, 20, -250), default);
        for (var i = 0; i < faces.Length; i++)
        {
            // Skins start at the second and eyes at the first, so the two lists are out of step.
            var dog = dressed ? new DogFigure(skins[(i + 1) % skins.Length], eyes: eyes[i % eyes.Length]) : new DogFigure();
            if (dressed && Dog.Hat(hats[i % hats.Length]) is { } hat)
                dog.Bone("head").Add(new MeshRenderer(hat.Mesh, hat.Material));
            // The dog's own life would blink and change the face that is to be shown. ShowBlink
            // switches it on again.
            dog.Life.SwitchedOn = false;
            // Face 4 is at 0 across, -0.8 up and -4 + 1 = -3 deep. Lower rows come nearer to the
            // camera, so their heads cover the bodies above.
            stage.Put(dog.Pose("Stand", 0).Mood(faces[i]).Node, (i % 3 - 1) * 4.1f, 4.2f - i / 3 * 5, -i / 3 * 4 + i % 3, turn);
        }
        stage.Run(0.05f);
    }

    /// <summary>Armpits, crotch and feet, where limbs are spread that touch on the standing body.</summary>
    [Exhibit("DogSpread")]
    static void ShowSpread(Stage stage)
    {
        stage.Camera.FieldOfView = 4.2f;
        stage.Look(new(0, 20, -250), default);
        Clip[] motions =
        [
            HeroMotions.Fall, HeroMotions.FallCheer,
            HeroMotions.Bounce, HeroMotions.SideJump,
            Dog.Motions["Joy"], Dog.Motions["LookAround"],
        ];
        // Each motion is held at 40% of its length, whatever that is in seconds.
        for (var i = 0; i < motions.Length; i++)
            stage.Put(new DogFigure().Hold(motions[i], motions[i].Length * 0.4f).Node, (i % 2 - 0.5f) * 5, 3.2f - i / 2 * 6, turn: 180);
        stage.Run(0.05f);
    }

    [Exhibit("DogSkins")]
    static void ShowSkins(Stage stage) => Row(stage, skins.Length, i => Dressed(i, "Suit1"));

    [Exhibit("DogHats")]
    static void ShowHats(Stage stage) => Row(stage, hats.Length, i =>
    {
        // The suit's index starts at 1, so the bare fur at index 0 isn't used. Skins advance by
        // three so that neighbours differ more.
        var dog = new DogFigure(skins[i * 3 % skins.Length], suits[1 + i % (suits.Length - 1)]);
        if (Dog.Hat(hats[i]) is { } hat)
            dog.Bone("head").Add(new MeshRenderer(hat.Mesh, hat.Material));
        return dog;
    });

    [Exhibit("DogMotions")]
    static void ShowMotions(Stage stage) => Strips(stage, "Walk", "Run", "Joy", "Beckon", "WantSleep", "Kick");

    [Exhibit("DogActivities")]
    static void ShowActivities(Stage stage) => Strips(stage, "Jump", "Chew", "ShakeOff", "Squirm", "ClapBoth", "Refuse");

    [Exhibit("DogIdles")]
    static void ShowIdles(Stage stage) => Strips(stage, "Stand", "LookAround", "SitAbout", "Attention", "Scratch", "Stretch");

    [Exhibit("DogWishes")]
    static void ShowWishes(Stage stage) => Strips(stage, "Beckon", "WantSleep", "WantFood", "WantToilet", "WantShower", "WantTeeth");

    [Exhibit("DogPaws")]
    static void ShowPaws(Stage stage) => Strips(stage, "PawRight", "ClapRight", "PawLeft", "PawBoth", "ClapBoth", "PatJoy");

    /// <summary>From standing to running by speed; below, the dog standing, walking and sitting breaks into joy, 0.04 s apart.</summary>
    [Exhibit("DogBlends")]
    static void ShowBlends(Stage stage)
    {
        stage.Look(new(0, 2, -60), new(0, 2, 0));
        // Speed blends standing at 0, walking at 2 and running at 10, so 6 lies halfway between
        // walking and running. Sits leads from moving to sitting, and the star lets Joy break in
        // from any state.
        var machine = new Machine("Dog", values: ["Speed", "Sits"], triggers: ["Joy"], layers:
        [
            new(
            [
                new("Movement", "Speed", (0, Dog.Motions["Stand"]), (2, Dog.Motions["Walk"]), (10, Dog.Motions["Run"])),
                new("Sit", Dog.Motions["AtTable"]),
                new("Joy", Dog.Motions["Joy"]),
            ],
            [
                new("Movement", "Sit", "Sits"),
                new("*", "Joy", "Joy"),
            ]),
        ]);
        Animator Put(int column, int row, float speed, bool sits = false)
        {
            var animator = new Animator(machine);
            stage.Put(new DogFigure("Skin1", "Suit4").Node, column * 4 - 10, 13 - row * 7.4f, turn: 140).Add(animator);
            animator.Carried += (_, _) => { };
            animator.Set("Speed", speed);
            animator.Set("Sits", sits);
            return animator;
        }
        // The top row has the speeds 0, 2, 4, 6, 8 and 10.
        for (var i = 0; i < 6; i++)
            Put(i, 0, i * 2);
        // Each entry is one column: standing, walking and sitting. ToArray puts the dogs on the
        // stage now; a lazy query would create them only after the run below.
        var glad = Enumerable.Range(0, 6).Select(i => new[] { Put(i, 1, 0), Put(i, 2, 2), Put(i, 3, 0, sits: true) }).ToArray();
        // Gives the walking and sitting dogs time to settle, so that joy starts from the full
        // motion.
        stage.Run(1.2f);
        // The rightmost column is triggered first and gets 6 * 0.04 = 0.24 s of joy, the leftmost
        // only 0.04 s.
        foreach (var animators in glad.Reverse())
        {
            foreach (var animator in animators)
                animator.Trigger("Joy");
            stage.Run(0.04f);
        }
    }

    static void Row(Stage stage, int count, Func<int, DogFigure> make)
    {
        // More than nine figures go four to a row, and the camera moves back to fit the wider
        // rows.
        var across = count > 9 ? 4 : 3;
        stage.Look(new(0, 2, across == 4 ? -50 : -40), new(0, 2, 0));
        for (var i = 0; i < count; i++)
            stage.Put(make(i).Node, (i % across - (across - 1) / 2f) * 5, 8 - i / across * 7.4f);
        stage.Run(0.1f);
    }

    /// <summary>Six moments of each motion.</summary>
    static void Strips(Stage stage, params string[] motions)
    {
        stage.Look(new(0, 2, -68), new(0, 2, 0));
        for (var row = 0; row < motions.Length; row++)
            for (var i = 0; i < 6; i++)
            {
                // At speed 0 the animator doesn't move on, so the moment chosen below is still
                // shown after the stage has run.
                var animator = new Animator(Machine.Loop(motions[row], Dog.Motions[motions[row]])) { Speed = 0 };
                stage.Put(new DogFigure("Skin1", "Suit4").Node, i * 4.4f - 11, 17 - row * 7.4f, turn: 150).Add(animator);
                // The start is a share of the motion's length: 0, 1/6 and so on to 5/6. The end is
                // left out because in a loop it is the start again.
                animator.Play("Idle", 0, i / 6f);
            }
        stage.Run(0.05f);
    }
}
