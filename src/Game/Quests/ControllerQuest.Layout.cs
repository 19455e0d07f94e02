/*
 * Builds the card's node tree and its animation. The machine's tracks name the nodes they move, so
 * Face, Stamp and Sparks must match the names given in Build. The card rests in Wait, a 6 second
 * loop with a hop near its fifth second. Land starts only from Wait and goes back there at its
 * end, while Paid starts from any state and has no way out. In Paid the stamp hits at 0.16
 * seconds, just as the sparks are switched on, and from 0.5 to 1.1 seconds the face flies up.
 */
namespace KAVRO.Quests;

partial class ControllerQuest
{
    const float size = 280;

    /// <summary>
    /// Clear to the eye but there to catch taps; TakesTaps is switched off once the card is being
    /// paid.
    /// </summary>
    [Set] UiImage touch;
    [Set] UiImage background;
    [Set] UiImage icon;
    /// <summary>
    /// Switched off while the card rests below the screen's edge. The root stays active, so the
    /// card's own steps go on.
    /// </summary>
    [Set] SceneObject face;
    /// <summary>
    /// Stays off until the picture has been set and the card has been activated, whichever comes
    /// last.
    /// </summary>
    [Set] SceneObject backgroundHolder;
    [Set] ControllerPreloader preloader;
    [Set] Animator motions;

    /// <summary>It hops now and then to be seen, wobbles when it has slid into place, and is stamped and flies off in the end.</summary>
    static readonly Machine machine = new("Quest", triggers: ["Paid"], lapsing: ["Land"], layers:
    [
        new(
        [
            new("Wait", new Clip("Wait", 6,
                new("Face", Channel.Place,
                    new(4.9f, default, Ease.Out),
                    new(5.1f, new(0, 26, 0), Ease.In),
                    new(5.3f, default, Ease.Out),
                    new(5.42f, new(0, 8, 0), Ease.In),
                    new(5.54f, default)),
                new("Face", Channel.Turn,
                    new(4.8f, default),
                    new(5, new(0, 0, -5)),
                    new(5.2f, new(0, 0, 5)),
                    new(5.45f, default)),
                new("Face", Channel.Scale,
                    new(4.7f, Vector3.One),
                    new(4.9f, new(1.06f, 0.92f, 1)),
                    new(5.1f, new(0.97f, 1.05f, 1)),
                    new(5.3f, new(1.05f, 0.94f, 1)),
                    new(5.55f, Vector3.One)))
            { Loops = true }),
            new("Land", new Clip("Land", 0.45f,
                new Track("Face", Channel.Scale,
                    new(0, Vector3.One),
                    new(0.1f, new(1.08f, 0.9f, 1)),
                    new(0.25f, new(0.96f, 1.05f, 1)),
                    new(0.45f, Vector3.One)))),
            new("Paid", new Clip("Paid", 1.3f,
                new("Stamp", Channel.Active, new(0, Vector3.Zero, Ease.Hold), new(0.02f, Vector3.One)),
                new("Stamp", Channel.Scale,
                    new(0, new(2.4f), Ease.In),
                    new(0.16f, new(0.85f), Ease.Out),
                    new(0.3f, Vector3.One)),
                new("Stamp", Channel.Opacity,
                    new(0, Vector3.Zero),
                    new(0.08f, Vector3.One),
                    new(0.65f, Vector3.One),
                    new(1, Vector3.Zero)),
                new("Sparks", Channel.Active, new(0, Vector3.Zero, Ease.Hold), new(0.16f, Vector3.One)),
                new("Face", Channel.Scale,
                    new(0.12f, Vector3.One),
                    new(0.2f, new(1.12f, 0.88f, 1)),
                    new(0.36f, new(1.06f)),
                    new(0.5f, new(1.1f, 0.94f, 1)),
                    new(0.65f, new(0.95f, 1.08f, 1), Ease.In),
                    new(1.1f, new(0.3f))),
                new("Face", Channel.Turn, new(0.5f, default, Ease.In), new(1.1f, new(0, 0, 14))),
                new("Face", Channel.Place, new(0.5f, default, Ease.In), new(1.1f, new(-40, 560, 0))))),
        ],
        [
            new("*", "Paid", "Paid"),
            new("Wait", "Land", "Land"),
            new("Land", "Wait", "end"),
        ]),
    ]);

    /// <summary>
    /// Thrown when Paid switches the Sparks node on at 0.16 seconds. The longest life is 0.8, so
    /// the last star is gone by about 0.96, well before the card is destroyed at 2.
    /// </summary>
    static readonly Recipe sparks = new(Signs.Star)
    {
        Burst = 9,
        Life = (0.5f, 0.8f),
        Area = new(120, 120, 0),
        Outwards = true,
        Speed = (260, 520),
        Drag = 2,
        Gravity = 500,
        Size = (34, 62),
        Sizes = [0.4f, 1, 1, 0],
        Spin = (-200, 200),
        Turn = (0, 72),
    };

    public static ControllerQuest Build()
    {
        var quest = new ControllerQuest();
        var holder = new UiRect("Background").Stretch();
        quest.backgroundHolder = holder.Object;
        UiImage spinner = new(Signs.Spinner);
        var stamp = new UiRect("Stamp", 66, -66, 150, 150) { new UiImage(Signs.Check) };
        var flying = new UiRect("Sparks", 0, 0, 10, 10) { new Particles(sparks) };
        // Stamp and sparks start switched off, and the Active tracks of Paid turn them on, at 0.02
        // and 0.16 seconds.
        stamp.Object.Active = false;
        flying.Object.Active = false;
        // Children further down the list are drawn over earlier ones, so the icon covers the
        // background and the stamp covers both. Sparks stands beside Face, not in it, or the stars
        // would shrink and fly off with the face.
        _ = new UiRect(quest, 0, 0, size, size, nameof(ControllerQuest))
        {
            (quest.motions = new(machine)),
            (quest.touch = new() { Colour = Colour.Clear }),
            new UiRect("Face", 0, 0, size, size)
            {
                holder,
                new UiRect(quest.icon = new(), 0, 4, 200, 200),
                stamp,
            },
            flying,
            new UiRect(quest.preloader = new() { mainModel = spinner }, 0, 0, 110, 110) { new UiRect(spinner).Stretch() },
        };
        holder.Add(new UiRect(quest.background = new()).Stretch());
        // Found by name, as the Face rect is made inline above, so the tree has to be in place by
        // now.
        quest.face = quest.Node.Find("Face")!.Object;
        return quest;
    }
}
