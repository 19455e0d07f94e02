/*
 * Starts the real game in a fresh data folder, goes to a room and taps through buttons until the
 * wanted screen is open. The exhibits differ only in the room and in the list of taps, which Show
 * carries out in order.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Toys;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Play;

/// <summary>The screens of a player who has all six toys.</summary>
static class ToyScreenExhibits
{
    [Exhibit("ToyScreenList")]
    static void List(Stage stage) => Show(stage, RoomType.YARD, "buttonToysList");

    [Exhibit("ToyScreenInfo")]
    static void Info(Stage stage) => Show(stage, RoomType.YARD, "buttonToysList", "Friend2/buttonInfo");

    [Exhibit("ToyScreenLineUp")]
    static void LineUp(Stage stage) =>
        Show(stage, RoomType.KITCHEN, "buttonAttack", "Friend0/buttonToySelect", "Friend2/buttonToySelect", "Friend3/buttonToySelect");

    /// <summary>
    /// Buttons are looked up one at a time, after the previous tap has had 1.4 seconds to take
    /// effect, so a later name may belong to a screen that an earlier tap opens. A name that is not
    /// found throws.
    /// </summary>
    static void Show(Stage stage, RoomType room, params string[] buttons)
    {
        var folder = Directory.CreateTempSubdirectory("barkwell-").FullName;
        PreparedAttribute.Make("general", folder);
        Barkwell.Start(new() { DataFolder = folder, Scene = "Home" });
        stage.Run(0.1f);
        ObjectReferences.mainCameraController!.RoomChange(room);
        stage.Run(6);
        foreach (var name in buttons)
        {
            var button = Finder.Find(name)?.Object.Get<ButtonController>() ?? throw new InvalidOperationException($"There is no button {name}");
            button.TapByKey();
            stage.Run(1.4f);
        }
        TextStore.Open("");
        Directory.Delete(folder, recursive: true);
    }
}
