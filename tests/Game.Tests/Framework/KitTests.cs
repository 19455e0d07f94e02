/*
 * Builds a small shop board and checks that each part's node bears the name of the field it was
 * assigned to within the argument. Code can then find parts by field name.
 */
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Framework;

public class KitTests
{
    ButtonControllerScalable buttonBuy = null!;
    ButtonControllerScalable buttonClose = null!;
    UiText textPrice = null!;
    UiScroll list = null!;

    [Fact]
    public void PartsOfAScreenAreNamedAfterTheFieldsThatKeepThem()
    {
        var content = new UiRect("Content", 0, 0, 500, 900);
        // For textPrice, "this." is dropped and the second "=", inside the text, does no harm. A
        // part without an assignment is named after its type.
        var board = new UiBoard("Shop", 0, 0, 900, 1200, "Shop", Palette.Orange, buttonClose = new())
        {
            new UiButton(buttonBuy = new(), 0, -400, 300, 110, Palette.Go) { new UiRect(this.textPrice = new("15 = 3 x 5"), 40, 0) },
            new UiList(list = new(), content, 0, 0, 500, 600),
            new UiRect(new UiText("a = b")),
        };
        Assert.Equal(buttonBuy.Node, board.Find("buttonBuy"));
        Assert.Equal(textPrice.Node, board.Find("buttonBuy")!.Find("textPrice"));
        Assert.Equal(buttonClose.Node, board.Find("buttonClose"));
        Assert.NotNull(board.Find("UiText"));
        Assert.Equal(content, list.Content);
        // the list shows the upper end of its content at first
        Assert.Equal(300, content.Position.Y, 3);
    }
}
