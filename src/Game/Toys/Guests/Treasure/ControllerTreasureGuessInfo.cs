/*
 * A small card in the scene with two places side by side, the left for the first prize and the
 * right for the second. Each place holds a block and a coin at the same spot, and SetState lets
 * Hint choose between them.
 */
using PrizeType = KAVRO.Toys.ModuleGuestTreasure.PrizeType;

namespace KAVRO.Toys;

/// <summary>A card that hints at the kind of prize in each of two chests.</summary>
public sealed class ControllerTreasureGuessInfo : Controller2DBase
{
    [Set] UiRect puzzleIcon1;
    [Set] UiRect moneyIcon1;
    [Set] UiRect puzzleIcon2;
    [Set] UiRect moneyIcon2;

    public static ControllerTreasureGuessInfo Build()
    {
        var info = new ControllerTreasureGuessInfo();
        var sheet = new UiRect("Sheet", 0, 0, 320, 160)
        {
            new SceneCard(),
            new UiImage(Plates.Plate(Palette.Plate)),
            (info.puzzleIcon1 = new UiSign(Signs.Block, -72, 0, 110)),
            (info.moneyIcon1 = new UiSign(Signs.Coin, -72, 0, 110)),
            (info.puzzleIcon2 = new UiSign(Signs.Block, 72, 0, 110)),
            (info.moneyIcon2 = new UiSign(Signs.Coin, 72, 0, 110)),
        };
        // Turns the sheet's 320 by 160 into 3.2 by 1.6 units of the scene.
        sheet.LocalScale = new(0.01f);
        _ = new SceneNode(nameof(ControllerTreasureGuessInfo)) { info, sheet };
        return info;
    }

    public void SetState(PrizeType state1, PrizeType state2)
    {
        Hint(state1, puzzleIcon1, moneyIcon1);
        Hint(state2, puzzleIcon2, moneyIcon2);
    }

    /// <summary>It has no sign for a toy's thing.</summary>
    static void Hint(PrizeType prize, UiRect puzzleIcon, UiRect moneyIcon)
    {
        if (prize == PrizeType.ToyInventory)
            return;
        // Of the two kinds that get this far, Parts shows the block and hides the coin, and Money
        // does the reverse, so the two signs never overlap.
        puzzleIcon.Object.Active = prize == PrizeType.Parts;
        moneyIcon.Object.Active = prize == PrizeType.Money;
    }
}
