/*
 * Builds the scene tree of a chest and the two animation machines that move it. One machine pops
 * the body up, lets it hop while it waits and springs it open; the other moves the tutorial's
 * hand. ControllerTreasureChest fires their triggers by name, so a trigger renamed here has to be
 * renamed there too. The sprites of all looks hang under one animated body and share its motion,
 * while shadow, collider and hand stay outside it.
 */
namespace KAVRO.Toys;

partial class ControllerTreasureChest
{
    /// <summary>So far below its origin it stands on the floor.</summary>
    const float Floor = -0.9f;

    /// <summary>
    /// Pop is reached only from Hidden and passes into Wait at its end, while Open can be entered
    /// from any state. The single keys for place and turn in Open set a chest that is caught in
    /// mid-hop back on the floor and upright. In Pop the chest lands at 0.56 s and is squashed
    /// flattest at 0.62 s, so the times of both tracks have to be changed together.
    /// </summary>
    static readonly Machine motions = new("Chest", triggers: ["Pop", "Open"], layers:
    [
        new(
        [
            new("Hidden"),
            new("Pop", new Clip("Pop", 0.95f,
                new("", Channel.Place,
                    new(0, default, Ease.Out),
                    new(0.3f, new(0, 0.9f, 0), Ease.In),
                    new(0.56f, default)),
                new("", Channel.Scale,
                    new(0, new(0.8f, 1.3f, 1)),
                    new(0.5f, Vector3.One),
                    new(0.62f, new(1.16f, 0.78f, 1)),
                    new(0.78f, new(0.95f, 1.08f, 1)),
                    new(0.95f, Vector3.One)))),
            new("Wait", new Clip("Wait", 1.5f,
                new("", Channel.Place,
                    new(0.12f, default, Ease.Out),
                    new(0.34f, new(0, 0.14f, 0), Ease.In),
                    new(0.58f, default)),
                new("", Channel.Scale,
                    new(0, Vector3.One),
                    new(0.12f, new(1.05f, 0.92f, 1)),
                    new(0.3f, new(0.97f, 1.05f, 1)),
                    new(0.62f, new(1.03f, 0.96f, 1)),
                    new(0.75f, Vector3.One)),
                new("", Channel.Turn,
                    new(0.14f, default),
                    new(0.26f, new(0, 0, 5)),
                    new(0.4f, new(0, 0, -5)),
                    new(0.56f, default)))
            {
                // The last key lies at 0.75 s of 1.5 s, so the chest hops in the first half of
                // each round and rests in the second.
                Loops = true,
            }),
            new("Open", new Clip("Open", 0.45f,
                new("", Channel.Place, new Key(0, default)),
                new("", Channel.Turn, new Key(0, default)),
                new("", Channel.Scale,
                    new(0, new(1.15f, 0.7f, 1), Ease.Out),
                    new(0.16f, new(0.92f, 1.16f, 1)),
                    new(0.3f, new(1.04f, 0.96f, 1)),
                    new(0.45f, Vector3.One)))),
        ],
        [
            new("*", "Open", "Open", Fade: 0),
            new("Hidden", "Pop", "Pop", Fade: 0),
            new("Pop", "Wait", "end"),
        ]),
    ]);

    /// <summary>
    /// The lone scale key in Click brings the hand back to full size after Hide has shrunk it to
    /// nothing.
    /// </summary>
    static readonly Machine handMotions = new("ChestHand", triggers: ["ClickAnimation", "HideAnimation"], layers:
    [
        new(
        [
            new("Still"),
            new("Click", new Clip("Click", 0.9f,
                new("Hand", Channel.Place,
                    new(0, new(0, 0.2f, 0)),
                    new(0.35f, default),
                    new(0.9f, new(0, 0.2f, 0))),
                new("Hand", Channel.Scale, new Key(0, Vector3.One)))
            {
                // The hand starts and ends the clip at a height of 0.2, so the loop has no jump.
                Loops = true,
            }),
            new("Hide", new Clip("Hide", 0.15f, new Track("Hand", Channel.Scale, new(0, Vector3.One), new(0.15f, default)))),
        ],
        [
            new("*", "Hide", "HideAnimation", Fade: 0),
            new("*", "Click", "ClickAnimation"),
        ]),
    ]);

    public static ControllerTreasureChest Build()
    {
        var chest = new ControllerTreasureChest();
        // Index 0 becomes Chests1, index 1 Chests2 and so on. Chests.Open must therefore have an
        // entry for each one in Chests.Shut, in the same order.
        chest.treasureChestHolders =
        [
            .. Chests.Shut.Select((shut, i) => new TreasureChestHolder(TTreasureChest.Chests1 + i, new(Chests.Open[i]), new(shut))),
        ];
        // It is hung into Feet, which lies at Floor, so the clips squash and stretch the chest
        // from the floor and not from its middle.
        var body = new SceneNode("Body") { (chest.body = new(motions)) };
        foreach (var (look, opened, closed) in chest.treasureChestHolders)
        {
            body.Add(new SceneNode($"{look}Opened") { opened });
            body.Add(new SceneNode($"{look}Closed") { closed });
        }
        // Kept out of the body, so it stays on the floor while the chest hops.
        var shadow = new SceneNode("Shadow", 0, Floor, 0.52f) { new SpriteRenderer(Chests.Shadow) { Order = -1 } };
        shadow.LocalEuler = new(90, 0, 0);

        // from above, where it hides nothing of the chest
        var finger = new SceneNode("Finger") { new SpriteRenderer(Signs.Hand) { Order = 2 } };
        // Turn and size are set on this child, because the clips write the place and scale of the
        // Hand node above it and would overwrite them there.
        finger.LocalEuler = new(0, 0, 180);
        finger.LocalScale = new(0.62f);
        // The collider belongs to the root, so the area for taps does not hop along. It reaches
        // from -0.95 to 0.45 in height.
        _ = new SceneNode(nameof(ControllerTreasureChest))
        {
            chest,
            new BoxCollider { Centre = new(0, Floor + 0.65f, 0), Size = new(1.36f, 1.4f, 0.3f) },
            shadow,
            new SceneNode("Feet", 0, Floor, 0) { body },
            new SceneNode("hand", 0, Floor + 1.25f, -0.1f) { (chest.hand = new(handMotions)), new SceneNode("Hand") { finger } },
        };
        return chest;
    }
}
