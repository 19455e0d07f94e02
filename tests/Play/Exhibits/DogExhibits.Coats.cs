/*
 * Makes two exhibits for each listed coat and suit, one of the standing dog from several sides and
 * one of it in motion. Coats only pairs names with actions; the dogs are made when an action runs,
 * by a factory that gives a new figure for each view. Both layouts use the same camera and a grid
 * of two columns and three rows.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

// each coat and each patterned suit from all sides, as near as at the wardrobe
static partial class DogExhibits
{
    static readonly string[] markedCoats = ["Skin4", "Skin6", "Skin7"];
    static readonly string[] patternedSuits = ["Suit2", "Suit3", "Suit4", "Suit6", "Suit8", "Suit10", "Suit15", "Suit16"];

    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Coats()
    {
        foreach (var coat in markedCoats)
        {
            yield return ($"DogCoat{coat}", stage => AllSides(stage, () => new(coat)));
            yield return ($"DogCoat{coat}Moving", stage => InMotion(stage, () => new(coat)));
        }
        foreach (var suit in patternedSuits)
        {
            yield return ($"DogCloth{suit}", stage => AllSides(stage, () => new(suit: suit)));
            yield return ($"DogCloth{suit}Moving", stage => InMotion(stage, () => new(suit: suit)));
        }
    }

    /// <summary>The last one is the body of far dogs.</summary>
    static void AllSides(Stage stage, Func<DogFigure> make)
    {
        stage.Camera.FieldOfView = 10;
        stage.Look(new(0, 3, -110), new(0, 3, 0));
        (float Turn, float Tilt)[] views = [(180, 0), (225, 0), (270, 0), (0, 0), (180, -50), (225, 0)];
        for (var i = 0; i < views.Length; i++)
        {
            var dog = make().Pose("Stand", 0);
            // The last view has the same angles as the second, so the simpler body can be compared
            // with the full one.
            if (i == views.Length - 1)
                dog.Body.Mesh = Dog.FarBody;
            // View 4 is at -2.7 across and 6.4 - 12.8 + 1.6 = -4.8 up; the extra 1.6 is for tilted
            // dogs only.
            stage.Put(dog.Node, i % 2 * 5.4f - 2.7f, 6.4f - i / 2 * 6.4f + (views[i].Tilt < 0 ? 1.6f : 0));
            // Put was given no turn, so the rotation that joins tilt and turn is set after it.
            dog.Node.Rotation = Turn.Euler(views[i].Tilt, 0, 0) * Turn.Euler(0, views[i].Turn, 0);
        }
        stage.Run(0.05f);
    }

    static void InMotion(Stage stage, Func<DogFigure> make)
    {
        stage.Camera.FieldOfView = 10;
        stage.Look(new(0, 3, -110), new(0, 3, 0));
        (string Motion, float Time, float Turn)[] poses =
            [("SitAbout", 1, 205), ("Run", 0.1f, 130), ("Joy", 0.86f, 160), ("Scratch", 0.6f, 200), ("Run", 0.2f, 40), ("SitAbout", 1, 30)];
        for (var i = 0; i < poses.Length; i++)
            stage.Put(make().Pose(poses[i].Motion, poses[i].Time).Node, i % 2 * 5.4f - 2.7f, 6.4f - i / 2 * 6.4f, turn: poses[i].Turn);
        stage.Run(0.05f);
    }
}
