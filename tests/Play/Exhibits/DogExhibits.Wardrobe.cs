/*
 * Shows the dog's suits and hats, on sheets that grow with the wardrobe. The name lists come from
 * the customization enums and are shared with the other exhibits of this class. Dressed combines a
 * suit with a skin and eyes from these lists, Suits lays out the plain sheets, and the ringside,
 * near and hat exhibits place their dogs themselves.
 */
using KAVRO.Workshop;
using static KAVRO.Customization.SettingsCustomizationPlayer;

namespace KAVRO.Play;

static partial class DogExhibits
{
    static readonly string[] suits = Enum.GetNames<TSuit>();
    static readonly string[] skins = Enum.GetNames<TSkin>();
    static readonly string[] eyes = Enum.GetNames<TEyes>();
    /// <summary>
    /// Only the number of THead values counts here, not their names: the first gives Hat1, the
    /// second Hat2.
    /// </summary>
    static readonly string[] hats = [.. Enum.GetNames<THead>().Select((_, i) => $"Hat{i + 1}")];

    /// <summary>A dog in the next of each, so that a sheet shows all.</summary>
    static DogFigure Dressed(int i, string suit) => new(skins[i % skins.Length], suit, eyes[i % eyes.Length]);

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
        // Rounds up, so 9 suits need 12 / 4 = 3 rows. The field of view grows with the rows to
        // keep them all in the picture.
        var rows = (suits.Length + 3) / 4;
        stage.Camera.FieldOfView = 2.25f * rows;
        stage.Look(new(0, 152, -199), new(0, 2, -3));
        for (var i = 0; i < suits.Length; i++)
        {
            // The last dog of each row of four cheers while the others watch.
            var dog = Dressed(i, suits[i]).Pose(i % 4 == 3 ? "CheerFight" : "WatchFight", 0.3f);
            // The pattern matches only if there is a hat to unpack; otherwise the head stays bare.
            // Hung on the head bone, the hat follows the pose.
            if (Dog.Hat(hats[i % hats.Length]) is var (mesh, material))
                dog.Bone("head").Add(new MeshRenderer(mesh, material));
            // With 3 rows, dog 5 is at -2.8 across and 11 - 1.5 - 11 = -1.5 deep. Its seat gets
            // the same place.
            var (x, z) = ((i % 4 - 1.5f) * 5.6f, (rows - 1) * 5.5f - 1.5f - i / 4 * 11);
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
        string[] chosen = ["Suit13", "Suit2", "Suit8", "Suit12", "Suit14", "Suit11"];
        for (var i = 0; i < chosen.Length; i++)
            stage.Put(new DogFigure(suit: chosen[i]).Pose("Stand", 0).Node, (i % 2 - 0.5f) * 4.3f, 3.5f - i / 2 * 3.4f, i / 2 * 2.2f, turn: 185);
        stage.Run(0.05f);
    }

    static void Suits(Stage stage, float turn, string motion, float time)
    {
        // the first is bare fur
        var worn = suits[1..];
        // Three to a row, rounded up. The rows are centred on height 0, so a new suit moves the
        // others and widens the view.
        var rows = (worn.Length + 2) / 3;
        stage.Camera.FieldOfView = 1.48f * rows;
        stage.Look(new(0, 30, -250), new(0, 3, 0));
        for (var i = 0; i < worn.Length; i++)
            stage.Put(Dressed(i, worn[i]).Pose(motion, time).Node, (i % 3 - 1) * 5.6f, ((rows - 1) / 2f - i / 3) * 6.4f, turn: turn);
        stage.Run(0.05f);
    }

    [Exhibit("DogHatsOnAllSkins")]
    static void ShowHatsOnAllSkins(Stage stage)
    {
        // The larger of the two needs decides: 8 hats with 14 skins would give 14.6 * 2 = 29.2
        // degrees.
        stage.Camera.FieldOfView = 14.6f * Math.Max(hats.Length / 8f, skins.Length / 7f);
        stage.Look(new(0, 20, -250), new(0, 3, 0));
        for (var hat = 0; hat < hats.Length; hat++)
            for (var skin = 0; skin < skins.Length; skin++)
            {
                var dog = new DogFigure(skins[skin]).Pose("Stand", 0);
                if (Dog.Hat(hats[hat]) is var (mesh, material))
                    dog.Bone("head").Add(new MeshRenderer(mesh, material));
                // Skins run across and hats downwards, both centred: 7 skins reach from -15.3 to
                // 15.3.
                stage.Put(dog.Node, (skin - (skins.Length - 1) / 2f) * 5.1f, ((hats.Length - 1) / 2f - hat) * 7.9f);
            }
        stage.Run(0.05f);
    }
}
