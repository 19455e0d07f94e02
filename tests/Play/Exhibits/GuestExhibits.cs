/*
 * Shows chests, houses, fences and prize cards, each built directly without opening a scene. Flat
 * pictures go on the canvas and need no time. Fences and cards are put into the world, so their
 * exhibits also aim the camera and run the stage for a second to let them settle.
 */
using KAVRO.Framework;
using KAVRO.Toys;
using KAVRO.Workshop;
using static KAVRO.Toys.ModuleGuestTreasure;

namespace KAVRO.Play;

/// <summary>What is seen on a visit.</summary>
static class GuestExhibits
{
    [Exhibit("GuestChests")]
    static void AllChests(Stage stage)
    {
        // One index serves both arrays, so Open needs an entry for each shut chest; the open one
        // is drawn 340 below its shut one.
        for (var i = 0; i < Chests.Shut.Length; i++)
            stage.Canvas.Add(new UiRect("Look", i % 3 * 350 - 350, 330 - i / 3 * 620)
            {
                new UiSign(Chests.Shut[i], 0, 340, 320),
                new UiSign(Chests.Open[i], 0, 0, 330),
            });
    }

    [Exhibit("GuestHouses")]
    static void Houses(Stage stage)
    {
        foreach (var (i, house) in Neighbourhood.Houses.Index())
            stage.Canvas.Add(new UiSign(house, i % 2 * 500 - 250, 560 - i / 2 * 440, 440));
        stage.Canvas.Add(new UiSign(Neighbourhood.Door, 0, -720, 400));
    }

    /// <summary>The three fences, with their gates as they stand while the dog runs out.</summary>
    [Exhibit("GuestGates")]
    static void Gates(Stage stage)
    {
        foreach (var (i, model) in Resources.LoadAll<Component>("Customization/Yard/Fence/Prefabs").Index())
        {
            var fence = KAVRO_Helper.Instantiate(model, null, new Vector3(0, i * 11, 0));
            // The fence's own component is switched off before the gate is opened by hand through
            // the animator. A fence without an animator is left as it is.
            fence.SwitchedOn = false;
            fence.Node.LocalEuler = new(0, 180, 0);
            fence.Object.GetBelow<Animator>()?.Set("IsOpen", true);
        }
        stage.Look(new(5, 20, -48), new(0, 13, 0));
        stage.Run(1);
    }

    [Exhibit("GuestCards")]
    static void Cards(Stage stage)
    {
        // One prize of each look: an amount of money, a toy with its slot and icon, and a thing of
        // which two of five parts are found.
        ControllerTreasureInfo.Settings[] prizes =
        [
            new(PrizeType.Money, 47),
            new(PrizeType.ToyInventory, 0) { toyInventorySlotBackground = ToySigns.WeaponSlot, toyInventoryIcon = Toybox.Icon("Wand05", 1) },
            new(PrizeType.Parts, 0) { sticker = Signs.Heart, custIcon = Signs.Hanger, haveParts = 2, needParts = 5 },
        ];
        foreach (var (i, prize) in prizes.Index())
        {
            var card = ControllerTreasureInfo.Build();
            // The cards stand at -3, 0 and 3 across, and the guess card below them in the middle.
            stage.Put(card.Node, i * 3 - 3, 2, turn: 0);
            card.SetState(prize);
        }
        var guess = ControllerTreasureGuessInfo.Build();
        stage.Put(guess.Node, 0, 1, turn: 0);
        guess.SetState(PrizeType.Money, PrizeType.Parts);
        stage.Look(new(0, 4, -26), new(0, 4, 0));
        stage.Run(1);
    }
}
