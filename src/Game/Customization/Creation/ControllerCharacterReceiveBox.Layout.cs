/*
 * Builds the delivery box and keeps its motion as data. Build makes the node tree, the tap area,
 * the animator and two bursts that start switched off. The clips find their nodes by name ("Box",
 * "Lid", "Pop", "Leap"), so a node renamed in Build must be renamed in the tracks too. The opening
 * lasts 1.75 s, as long as the two waits (1.25 s and 0.5 s) that the click handling runs beside
 * it, so clip and waits must change together.
 */
namespace KAVRO.Customization;

partial class ControllerCharacterReceiveBox
{
    /// <summary>
    /// The box meets the ground at 0.5 s, is squashed to 0.74 of its height, hops 0.6 up and rests
    /// from 0.74 s. Its scale is back at one just as the clip ends, where Wobbles begins, so the
    /// change does not jump.
    /// </summary>
    static readonly Clip falls = new("Falls", 0.9f,
        new("Box", Channel.Place,
            new(0, new(0, 19, 0), Ease.In),
            new(0.5f, default, Ease.Out),
            new(0.62f, new(0, 0.6f, 0), Ease.In),
            new(0.74f, default)),
        new("Box", Channel.Scale,
            new(0.45f, new(0.94f, 1.1f, 0.94f)),
            new(0.53f, new(1.18f, 0.74f, 1.18f)),
            new(0.65f, new(0.96f, 1.06f, 0.96f)),
            new(0.77f, new(1.06f, 0.92f, 1.06f)),
            new(0.9f, Vector3.One)));

    /// <summary>
    /// All movement is over by 0.72 s, and the other 0.58 s are a pause before the next round. Each
    /// track ends on the value it starts from, which keeps the loop without a seam.
    /// </summary>
    static readonly Clip wobbles = new("Wobbles", 1.3f,
        new("Box", Channel.Scale,
            new(0, Vector3.One),
            new(0.15f, new(1.06f, 0.9f, 1.06f)),
            new(0.32f, new(0.96f, 1.07f, 0.96f)),
            new(0.55f, Vector3.One)),
        new("Box", Channel.Turn,
            new(0.2f, default),
            new(0.32f, new(0, 6, 5)),
            new(0.46f, new(0, -6, -5)),
            new(0.6f, new(0, 2, 2)),
            new(0.72f, default)),
        new("Lid", Channel.Place,
            new(0.14f, default, Ease.Out),
            new(0.32f, new(0, 0.7f, 0), Ease.In),
            new(0.5f, default)),
        new("Lid", Channel.Turn,
            new(0.14f, default),
            new(0.32f, new(0, 0, -8)),
            new(0.5f, default))) { Loops = true };

    // the lid is off with the sound's pop, and the box is gone before the dog has landed
    static readonly Clip opens = new("Opens", 1.75f,
        new("Box", Channel.Scale,
            new(0, Vector3.One),
            new(0.08f, new(1.1f, 0.86f, 1.1f)),
            new(0.36f, new(1.2f, 0.7f, 1.2f), Ease.Out),
            new(0.5f, new(0.9f, 1.18f, 0.9f)),
            new(0.7f, Vector3.One),
            new(0.95f, new(1.22f, 0.66f, 1.22f), Ease.Out),
            new(1.12f, new(0.82f, 1.3f, 0.82f), Ease.In),
            new(1.4f, new(0.001f))),
        new("Lid", Channel.Place, new(0.4f, default, Ease.Out), new(1.1f, new(6, 17, 0))),
        new("Lid", Channel.Turn, new(0.4f, default, Ease.Linear), new(1.1f, new(0, 60, -170))),
        new("Lid", Channel.Active, new(0, Vector3.One, Ease.Hold), new(0.9f, Vector3.Zero)),
        new("Pop", Channel.Active, new(0, Vector3.Zero, Ease.Hold), new(0.42f, Vector3.One)),
        new("Leap", Channel.Active, new(0, Vector3.Zero, Ease.Hold), new(1.05f, Vector3.One)));

    /// <summary>
    /// The "*" lets a tap open the box even while it still falls. Without a tap, the end of Falls
    /// leads to Wobbles, and no transition leads out of Opens.
    /// </summary>
    static readonly Machine machine = new("DeliveryBox", triggers: ["IsClicked"], layers:
    [
        new(
            [new("Falls", falls), new("Wobbles", wobbles), new("Opens", opens)],
            [new("*", "Opens", "IsClicked"), new("Falls", "Wobbles", "end")]),
    ]);

    static readonly Recipe paper = new(Plates.White)
    {
        Burst = 60, Life = (0.9f, 1.3f), Area = new(1.4f, 0.6f, 1), Outwards = true, Speed = (6, 16), Drag = 2.4f,
        Gravity = 7, Size = (0.22f, 0.38f), Sizes = [1, 1, 1, 0], Turn = (0, 360), Spin = (-260, 260),
        Tints = [Palette.Pink.Top, Palette.Coin.Top, Palette.Gem.Top, Palette.Go.Top, Palette.Violet.Top],
    };

    /// <summary>
    /// Opens switches "Leap" on at 1.05 s, and a heart lives up to 0.7 s, so the last goes at about
    /// 1.75 s, when the box is due to be destroyed. A longer life would be cut short.
    /// </summary>
    static readonly Recipe hearts = new(Signs.Heart)
    {
        Burst = 14, Life = (0.5f, 0.7f), Area = new(1.2f, 1.2f, 0.5f), Outwards = true, Speed = (7, 15), Drag = 3,
        Gravity = -6, Size = (0.8f, 1.4f), Sizes = [0.3f, 1, 1, 0], Turn = (-25, 25),
    };

    static readonly Recipe flash = new(Signs.Glow)
    {
        Burst = 1, Life = 0.42f, Size = 12, Sizes = [0.3f, 1, 1, 0], Glow = 0.6f,
    };

    /// <summary>Its node floats before the box's front, where a hand can point at it.</summary>
    public static ControllerCharacterReceiveBox Build()
    {
        const float ground = -3.15f;
        // The box's middle lies half its width plus 0.6 behind the node, which leaves the node 0.6
        // before the front face.
        const float depth = DeliveryBox.Width / 2 + 0.6f;
        var box = new ControllerCharacterReceiveBox();
        _ = new SceneNode("ControllerCharacterReceiveBox")
        {
            box,
            (box.animator = new(machine)),
            new BoxCollider { Centre = new(0, -0.4f, depth), Size = new(5.4f, 6, DeliveryBox.Width) },
            new SceneNode("Ground", 0, ground, depth)
            {
                new SceneNode("Box")
                {
                    DeliveryBox.Body().Renderer(),
                    new SceneNode("Rim", 0, DeliveryBox.Height, 0) { DeliveryBox.Lid().Node("Lid") },
                },
                Burst("Pop", DeliveryBox.Height, paper),
                Burst("Leap", DeliveryBox.Height + 2, flash, hearts),
            },
        };
        return box;
    }

    static SceneNode Burst(string name, float height, params Recipe[] recipes)
    {
        var burst = new SceneNode(name, 0, height, 0);
        foreach (var recipe in recipes)
            burst.Add(new SceneNode("Specks") { new Particles(recipe) });
        // Stays off until the Active track of the same name in Opens turns it on.
        burst.Object.Active = false;
        return burst;
    }
}
