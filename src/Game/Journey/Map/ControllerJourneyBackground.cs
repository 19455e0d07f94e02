/*
 * Draws the backdrop with drifting glints and clouds that give the island its depth. Build creates
 * the drifters with fixed starting places, sizes and speeds; SetBackground then supplies the
 * picture, glint and cloud tint of the level. After that OnLate moves the whole node with the
 * camera and works out each drifter's place from the clock and the camera position, so no movement
 * is accumulated from frame to frame.
 */
namespace KAVRO.Journey;

/// <summary>Sea or sky far below the land. It goes with the camera; glints and clouds slide by, the deeper the slower.</summary>
public sealed class ControllerJourneyBackground : Controller2DBase
{
    const int Glints = 44;
    const int Clouds = 9;

    /// <summary>What leaves this field around the camera comes in again at its other side.</summary>
    static readonly Vector2 field = new(13, 17);

    readonly SpriteRenderer background = new() { SortingLayer = SortingLayer.Back };
    readonly List<Drifter> drifters = [];

    /// <param name="Nearness">1 would move as the land does.</param>
    sealed record Drifter(SpriteRenderer Picture, Vector2 Start, float Nearness, float Wind, bool IsGlint);

    public static ControllerJourneyBackground Build()
    {
        var backdrop = new ControllerJourneyBackground();
        var picture = Placement.Flat("Backdrop", backdrop.background);
        picture.LocalScale = new(3.6f);
        var node = new SceneNode("Background") { backdrop, picture };
        for (var i = 0; i < Glints; i++)
            Add(null, i, Glints, 0.45f + 0.5f * Things.Vary(i), nearness: 0.3f, wind: 0.04f);
        for (var i = 0; i < Clouds; i++)
        {
            // Since 4 and 9 have no common factor, the nine clouds get nine different depths: 0,
            // 4, 8, 3, 7, 2, 6, 1 and 5 ninths. Neighbours in the list thus differ clearly, and a
            // nearer cloud is larger and faster.
            var near = i * 4 % Clouds / (float)Clouds;
            Add(Backdrops.Clouds[i % Backdrops.Clouds.Length], i, Clouds, 0.55f + 0.6f * near, 0.4f + 0.3f * near,
                0.08f + 0.12f * near);
        }
        return backdrop;

        void Add(Sprite? cloud, int number, int count, float size, float nearness, float wind)
        {
            // The order follows the nearness, so glints at about 30 lie behind the clouds, which
            // start at about 40.
            var drifting = new SpriteRenderer(cloud) { SortingLayer = SortingLayer.Back, Order = (int)(nearness * 100) };
            var flat = Placement.Flat(cloud == null ? "Glint" : "Cloud", drifting);
            flat.LocalScale = new(size);
            node.Add(flat);
            // steps of the golden ratio leave neither heaps nor holes
            var start = new Vector2(number * 0.618034f % 1, (number + 0.5f) / count) * field;
            // A missing cloud picture marks the drifter as a glint, whose sprite stays empty until
            // SetBackground provides it.
            backdrop.drifters.Add(new(drifting, start, nearness, wind, cloud == null));
        }
    }

    public void SetBackground(JourneyBackdrop value)
    {
        background.Sprite = value.Picture;
        foreach (var drifter in drifters)
            if (drifter.IsGlint)
                drifter.Picture.Sprite = value.Glint;
            else
                drifter.Picture.Colour = value.CloudTint;
    }

    protected override void OnLate()
    {
        var eye = Camera.Main?.Node.Position ?? default;
        // Follows the camera across the land but keeps its own height of -1.
        Node.Position = eye with { Y = -1 };
        var time = (float)Clock.Now;
        foreach (var (picture, start, nearness, wind, isGlint) in drifters)
        {
            // The node already moves with the camera, so subtracting a part of the camera's way
            // makes the drifter lag behind: at nearness 0.4 a camera step of 1 shifts it back by
            // 0.4.
            var x = Wrap(start.X + wind * time - eye.X * nearness, field.X);
            picture.Node.LocalPosition = new(x, 0, Wrap(start.Y - eye.Z * nearness, field.Y));
            // The opacity swings between 0.1 and 0.8. The starting place shifts the phase, so the
            // glints don't twinkle in unison.
            if (isGlint)
                picture.Colour = Colour.White.WithAlpha(0.45f + 0.35f * MathF.Sin(time * 1.3f + start.X * 5));
        }
    }

    /// <summary>
    /// Brings a value into the range from minus half the length up to plus half. With length 13, 14
    /// becomes -5.5 and -1 becomes 5.5; Floor keeps this right for negative values, where a plain
    /// remainder would not.
    /// </summary>
    static float Wrap(float value, float length) => value - length * MathF.Floor(value / length) - length / 2;
}
