/*
 * Polls Mishap each frame and shows the sentence it gives on a canvas of its own, one at a time.
 * The canvas field is both the open board and the sign that one is open; Close destroys it and
 * clears the field, which lets the next sentence through.
 */
namespace KAVRO.Framework;

/// <summary>Tells the player what went wrong around the game, on a board above all scenes that stays until it is tapped.</summary>
public sealed class MishapNotices : Component, IPointerClick
{
    const int AboveAll = 1000;
    const float Height = 560;

    UiRect? canvas;

    public static SceneNode Build()
    {
        var node = new SceneNode("MishapNotices") { new MishapNotices() };
        node.Object.Survives = true;
        return node;
    }

    protected override void OnFrame()
    {
        if (Input.Pressed(KeyName.Escape))
            Close();
        // The order matters: Take is asked only while no board is up, so no sentence is fetched
        // that couldn't be shown.
        if (canvas != null || Mishap.Take() is not { } sentence)
            return;
        canvas = UiCanvas.New("Notices", AboveAll);
        canvas.Add(Board(sentence));
        Node.Add(canvas);
        LateClicks.AwaitRest();
    }

    public void OnPointerClick(PointerEvent e) => Close();

    void Close()
    {
        canvas?.Object.Destroy();
        canvas = null;
    }

    static UiRect Board(string sentence)
    {
        var text = UiLabel.Ink(sentence, 52);
        text.Wraps = true;
        // Ok is only a picture without a button controller; closing is left to OnPointerClick.
        var board = new UiBoard("Notice", 0, 0, 900, Height, "Oh dear!", Palette.Orange)
        {
            new UiRect("Sentence", 0, 50, 760, 260) { text, new LocalizationUiText() },
            new UiRect("Ok", 0, -160, 280, 120)
            {
                new UiImage(Plates.Button(Palette.Go)),
                new UiSign(Signs.Ok, 0, 4, 80),
            },
        };
        board.StandUpright(Height);
        return new UiRect("Shade") { new UiDimmer(), board };
    }
}
