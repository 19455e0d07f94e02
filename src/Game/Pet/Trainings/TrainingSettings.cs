/*
 * Builds the two hint hands and keeps them as templates, from which TrainingManager makes a copy
 * for each task. A hand has two levels: the root carries the animator and is what tasks move and
 * scale, while its child "Poses" carries the picture and is what the clips animate. So a hand can
 * rub to and fro or be resized while a clip plays.
 */
namespace KAVRO.Pet;

/// <summary>The two hands that show what to do: one stands in the rooms, one on the screen.</summary>
public sealed class TrainingSettings : Component
{
    readonly TrainingHand hand = Template.Of(() => TrainingHand.Build(onScreen: false));
    readonly TrainingHand uiHand = Template.Of(() => TrainingHand.Build(onScreen: true));

    protected override void OnWake() => ObjectReferences.trainingSettings = this;

    public TrainingHand GetHand() => hand;
    public TrainingHand GetUiHand() => uiHand;
}

/// <summary>A hand that comes, taps and goes; the tip of its finger stands on the point.</summary>
public sealed class TrainingHand : Component
{
    static readonly Clip come = new("Come", 0.35f,
            new Track("Poses", Channel.Scale, new(0, new(0.3f)), new(0.35f, Vector3.One, Ease.Linear)),
            new Track("Poses", Channel.Opacity, new(0, default), new(0.25f, Vector3.One)));
    static readonly Clip go = new("Go", 0.3f,
            new Track("Poses", Channel.Scale, new(0, Vector3.One), new(0.3f, new(0.5f))),
            new Track("Poses", Channel.Opacity, new(0, Vector3.One), new(0.3f, default)));
    /// <summary>
    /// Shrinks to 0.88, holds that from 0.4 to 0.6 seconds, and springs over to 1.06. It ends at
    /// the scale it began with, so the loop has no jump.
    /// </summary>
    static readonly Clip tap = new("Tap", 1,
            new Track("Poses", Channel.Scale,
                new(0, Vector3.One),
                new(0.4f, new(0.88f)),
                new(0.6f, new(0.88f)),
                new(0.8f, new(1.06f)),
                new(1, Vector3.One)))
        { Loops = true };

    /// <summary>
    /// The trigger names must match those that TraingTask sets. From Stay a tap starts at once,
    /// from Show only when the hand has fully come.
    /// </summary>
    static readonly Machine machine = new("TrainingHand", triggers: ["ClickAnimation"], lapsing: ["ShowAnimation", "HideAnimation"], layers:
    [
        new([new("Show", come), new("Stay"), new("Click", tap), new("Hide", go)],
        [
            new("*", "Hide", "HideAnimation", 0),
            new("Hide", "Show", "ShowAnimation"),
            new("Show", "Click", "end & ClickAnimation"),
            new("Stay", "Click", "ClickAnimation"),
            new("Show", "Stay", "end"),
            new("*", "Show", "ShowAnimation"),
        ]),
    ]);

    /// <summary>Sets the picture off from the hand's place, and leans it by degrees to the left.</summary>
    public static void Aim(SceneNode hand, Vector2 off, float lean, float size)
    {
        // Offset and lean go to the child, the size to the root, because the clips overwrite the
        // child's scale. The offset is divided by the size as the root scales it again: -0.68 at
        // size 0.6 becomes about -1.13, and shows as -0.68.
        var poses = hand.Children[0];
        poses.LocalPosition = new(off / size, 0);
        poses.LocalEuler = new(0, 0, lean);
        hand.LocalScale = new(size);
    }

    /// <summary>
    /// The picture's node must be called "Poses" in both forms, as the clips find it by that name.
    /// </summary>
    public static TrainingHand Build(bool onScreen)
    {
        var hand = new TrainingHand();
        if (onScreen)
            _ = new UiRect("TrainingHand") { hand, new Animator(machine), new UiRect(new UiImage(Signs.Hand), 0, 0, 190, 190, "Poses").PivotAt(Signs.Hand.Pivot.X, Signs.Hand.Pivot.Y) };
        else
            _ = new SceneNode("TrainingHand") { hand, new Animator(machine), new SceneNode("Poses") { new SpriteRenderer(Signs.Hand) { SortingLayer = SortingLayer.SpellsAndBullets } } };
        return hand;
    }
}
