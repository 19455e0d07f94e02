using KAVRO.Workshop;

namespace KAVRO.Play;

static partial class DogExhibits
{
    [Exhibit("DogSuits")]
    static void ShowSuits(Stage stage) => Suits(stage, 190, "Stand", 0);

    [Exhibit("DogSuitsFromBehind")]
    static void ShowSuitsFromBehind(Stage stage) => Suits(stage, 35, "Stand", 0);

    [Exhibit("DogSuitsRunning")]
    static void ShowSuitsRunning(Stage stage) => Suits(stage, 130, "Run", 0.1f);

    [Exhibit("DogSuitsSitting")]
    static void ShowSuitsSitting(Stage stage) => Suits(stage, 200, "SitAbout", 1.5f);

    /// <summary>On the cushion, as the camera of a toy fight sees it.</summary>
    [Exhibit("DogSuitsAtRingside")]
    static void ShowSuitsAtRingside(Stage stage)
    {
        stage.Camera.FieldOfView = 9;
        stage.Look(new(0, 152, -199), new(0, 2, -3));
        for (var i = 0; i < 16; i++)
        {
            var dog = new DogFigure($"Skin{i % 7 + 1}", $"Suit{i + 1}", $"Eyes{i % 10 + 1}").Pose(i % 4 == 3 ? "CheerFight" : "WatchFight", 0.3f);
            if (Dog.Hat($"Hat{i % 8 + 1}") is var (mesh, material))
                dog.Bone("head").Add(new MeshRenderer(mesh, material));
            var (x, z) = ((i % 4 - 1.5f) * 5.6f, 15 - i / 4 * 11);
            stage.Put(dog.Node, x, 0, z);
            stage.Put(ToyRing.Seat.Node(), x, 0, z);
        }
        stage.Run(0.05f);
    }

    /// <summary>As near as on a visit, for the seams.</summary>
    [Exhibit("DogSuitsNear")]
    static void ShowSuitsNear(Stage stage)
    {
        stage.Camera.FieldOfView = 18;
        stage.Look(new(0, 1.6f, -33), new(0, 1.6f, 0));
        string[] suits = ["Suit13", "Suit2", "Suit8", "Suit12", "Suit14", "Suit11"];
        for (var i = 0; i < suits.Length; i++)
            stage.Put(new DogFigure(suit: suits[i]).Pose("Stand", 0).Node, (i % 2 - 0.5f) * 4.3f, 3.5f - i / 2 * 3.4f, i / 2 * 2.2f, turn: 185);
        stage.Run(0.05f);
    }

    static void Suits(Stage stage, float turn, string motion, float time)
    {
        stage.Camera.FieldOfView = 7.4f;
        stage.Look(new(0, 30, -250), new(0, 3, 0));
        for (var i = 0; i < 15; i++)
        {
            var dog = new DogFigure($"Skin{i % 7 + 1}", $"Suit{i + 2}", $"Eyes{i % 10 + 1}").Pose(motion, time);
            stage.Put(dog.Node, (i % 3 - 1) * 5.6f, 12.8f - i / 3 * 6.4f, turn: turn);
        }
        stage.Run(0.05f);
    }

    [Exhibit("DogHatsOnAllSkins")]
    static void ShowHatsOnAllSkins(Stage stage)
    {
        stage.Camera.FieldOfView = 14.6f;
        stage.Look(new(0, 20, -250), new(0, 3, 0));
        for (var hat = 0; hat < 8; hat++)
            for (var skin = 0; skin < 7; skin++)
            {
                var dog = new DogFigure($"Skin{skin + 1}").Pose("Stand", 0);
                if (Dog.Hat($"Hat{hat + 1}") is var (mesh, material))
                    dog.Bone("head").Add(new MeshRenderer(mesh, material));
                stage.Put(dog.Node, (skin - 3) * 5.1f, 27.5f - hat * 7.9f);
            }
        stage.Run(0.05f);
    }
}
