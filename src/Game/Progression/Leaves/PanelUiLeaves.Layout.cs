/*
 * Draws and assembles the curtain that the other half of the class runs. One foliage picture
 * serves both sides, a state machine sweeps them in and out, and Build hangs everything under a
 * node that starts inactive. EnableInherit wakes that node and plays LeavesClose; Open later sets
 * the trigger Deactivate, and UpdateInherit waits for DeleteState before it switches the node off.
 * The names of states, trigger and children are plain strings that must agree between the two
 * halves.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Progression;

partial class PanelUiLeaves
{
    const float width = 760;
    const float height = 2080;
    /// <summary>
    /// How far each side travels between open and closed; Sweep also derives the tilt from it.
    /// </summary>
    const float away = 900;

    /// <summary>Half of the curtain, seen from the left: rows of leaves, the lighter the nearer, with a loose right edge.</summary>
    static readonly Sprite foliage = Drawing.Sprite("Foliage", width, height, d =>
    {
        (Colour Top, Colour Bottom)[] greens =
        [
            (Colour.Hex("4E8F4C"), Colour.Hex("37733F")), (Colour.Hex("6DB35C"), Colour.Hex("4A8F4B")),
            (Colour.Hex("8FCF6C"), Colour.Hex("5FA653")), (Colour.Hex("B5E07F"), Colour.Hex("7CBF5F")),
        ];
        // A dark ground from the left edge of the picture to x = 220, so that no gap between
        // leaves shows through; only the strip to the right of it stays loose.
        d.Fill(Box(width - 160, height).At(-80, 0), greens[0].Bottom);
        var leaf = Leaf(128, 252, 12);
        for (var layer = 0; layer < greens.Length; layer++)
            for (var row = 0; row < 11; row++)
                for (var column = 0; column < (layer == 0 ? 2 : 5 - layer / 2); column++)
                {
                    // steps of the golden ratio: strewn, but never twice on one place
                    var chance = (row * 5 + column + layer * 7) * 0.618034f % 1;
                    // Each layer starts 26 further left and every other row shifts by 60, so edges
                    // don't line up. Layer 1, row 0, column 0 gives chance 0.326, and so x = 164
                    // and y = about -1011.
                    var (x, y) = (width / 2 - 130 - column * 160 - layer * 26 - (row + layer) % 2 * 60, (row - 5) * 200 + chance * 90 - layer * 40);
                    var one = leaf.Scale(0.85f + chance * 0.35f).Turn(-115 + chance * 80);
                    // The vein repeats the scale, turn and place of its leaf, or it would slip off
                    // it.
                    d.Shadow(one.At(x, y), down: 10).Clay(one.At(x, y), greens[layer])
                        .Fill(Curve(7, (0, -90), (5, 0), (0, 95)).Scale(0.85f + chance * 0.35f).Turn(-115 + chance * 80).At(x, y), greens[layer].Bottom.WithAlpha(0.8f));
                }
        return d;
    }, fineness: 0.75f);

    /// <summary>
    /// Opening needs both the trigger and the end of the closing clip, so a curtain told to open
    /// halfway through closing still closes fully first. DeleteState moves nothing: it is there to
    /// be polled.
    /// </summary>
    static readonly Machine curtain = new("Leaves", triggers: ["Deactivate"], layers:
    [
        new(
        [
            new("LeavesClose", Sweep("LeavesClose", 0.7f, away, 0, Ease.Out)),
            new("LeavesOpen", Sweep("LeavesOpen", 0.7f, 0, away, Ease.In)),
            new("DeleteState"),
        ],
        [
            new("LeavesClose", "LeavesOpen", "Deactivate & end"),
            new("LeavesOpen", "DeleteState", "end"),
        ]),
    ]);

    /// <summary>
    /// Left takes the negated distances, so the sides part and meet as mirror images. The tilt
    /// follows the distance: 900 / 60 gives 15 degrees when away, and 0 when closed.
    /// </summary>
    static Clip Sweep(string name, float length, float from, float to, Ease ease) => new(name, length,
        new("Left", Channel.Place, new(0, new(-from, 0, 0), ease), new(length, new(-to, 0, 0))),
        new("Right", Channel.Place, new(0, new(from, 0, 0), ease), new(length, new(to, 0, 0))),
        new("Left", Channel.Turn, new(0, new(0, 0, from / 60), ease), new(length, new(0, 0, to / 60))),
        new("Right", Channel.Turn, new(0, new(0, 0, from / 60), ease), new(length, new(0, 0, to / 60))));

    internal static PanelUiLeaves Build()
    {
        var panel = new PanelUiLeaves();
        // Both sides are 760 wide and set 205 off the middle, so as laid out they overlap by 350
        // units.
        var right = new UiRect("Right", 205, 0, width, height) { new UiImage(foliage) };
        // Flips the shared picture, so that its loose edge points to the middle from this side
        // too.
        right.LocalScale = new(-1, 1, 1);
        _ = new UiRect("PanelUiLeaves")
        {
            panel,
            (panel.leaves = new("leaves")
            {
                new Animator(curtain),
                new UiRect("Taps") { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } }.Stretch(),
                right,
                new UiRect("Left", -205, 0, width, height) { new UiImage(foliage) },
            }),
        }.Stretch();
        panel.leaves.Stretch();
        // EnableInherit does nothing while this node is active, so it has to start inactive for
        // the first closing to play.
        panel.leaves.Object.Active = false;
        return panel;
    }
}
