/*
 * Shows the platformer's sceneries, props and hero motions as still pictures. Sceneries and Heroes
 * yield pairs of a name and an action, and the work is done only when the action is called with a
 * stage. Each picture first calls Flat, which sets up a flat view along z, and then places sprites
 * with Show and posed dogs with Held. Show adds its nodes straight to the world, at z = 0, and the
 * dogs stand at z = -2.5, nearer to the camera at z = -10.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The platformer's pictures and motions, without its rules.</summary>
static class PlatformerArtExhibits
{
    /// <summary>
    /// Levels that run up or down rather than sideways. ShowScenery uses this to choose the
    /// direction, the axis of mirroring and the camera's roll.
    /// </summary>
    static readonly int[] upright = [1, 4, 6, 10];

    /// <summary>
    /// Heroes cuts this list into chunks of 6 and makes two exhibits of them, so clips beyond the
    /// twelfth would not be shown unless its range grows too.
    /// </summary>
    static Clip[] Motions =>
    [
        HeroMotions.Run, HeroMotions.SlowRun, HeroMotions.DownhillRun, HeroMotions.Crawl, HeroMotions.SideJump,
        HeroMotions.RunningLand,
        HeroMotions.Bounce, HeroMotions.Fall, HeroMotions.Climb, HeroMotions.ChangeSide, HeroMotions.Swim, HeroMotions.Fly,
    ];

    /// <summary>A screen at the start, over a seam in the middle, and at the end. Those of wide levels lie on their side.</summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Sceneries() =>
        from level in Enumerable.Range(0, Scenery.Count)
        from part in Enumerable.Range(0, 3)
        select ($"Scenery{level:00}{"abc"[part]}", (Action<Stage>)(stage => ShowScenery(stage, level, part)));

    static void ShowScenery(Stage stage, int level, int part)
    {
        var scenery = Scenery.Of(level);
        var isUpright = upright.Contains(level);
        // Ground that is lower at x = 100 than GroundLine marks a level that goes downhill.
        var slopes = scenery.GroundAt(100) < Scenery.GroundLine;
        // Level 6 is the upright one that leads downwards.
        var way = isUpright ? new Vector2(0, level == 6 ? -1 : 1) : Vector2.UnitX;
        // Pictures follow each other one Length apart. On slopes each is also shifted by how far
        // the ground half a length past its place lies from GroundLine, so the row of pictures
        // steps down with the hill.
        Vector2 Place(float picture) => way * picture * Scenery.Length
            + new Vector2(0, slopes ? scenery.GroundAt((MathF.Ceiling(picture) + 0.5f) * Scenery.Length) - Scenery.GroundLine : 0);
        void Lay(Sprite sprite, int picture, bool mirrored)
        {
            var node = Show(sprite, Place(picture).X, Place(picture).Y, 2, SortingLayer.Back);
            // The flip is along the level's own direction, and it multiplies the scale of 2 that
            // Show has set instead of replacing it.
            node.LocalScale *= !mirrored ? Vector3.One : isUpright ? new(1, -1, 1) : new(-1, 1, 1);
        }

        var last = slopes ? 17 : 9;
        // Part 1 looks at 3.3 lengths, between the places of pictures 3 and 4. The last part looks
        // at the end picture, 0.4 of a length further on in upright levels.
        var eye = way * Scenery.Length * (part == 0 ? 0 : part == 1 ? 3.3f : last + (isUpright ? 0.4f : 0));
        if (slopes && part > 0)
            eye.Y = scenery.GroundAt(eye.X) + 2.44f;
        Flat(stage, 9.6f);
        // Flat has just pointed the camera at the origin, so the position and roll have to be set
        // after it.
        stage.Camera.Node.Position = new(eye, -10);
        stage.Camera.Node.LocalEuler = new(0, 0, isUpright ? 0 : 90);
        World.Add(scenery.Backdrop(stage.Camera.Node));
        Lay(scenery.Start, 0, mirrored: false);
        // On level ground every second picture is mirrored, so that equal edges meet at each seam:
        // 1 plain, 2 mirrored, 3 plain, up to 8 mirrored. Slopes can't be mirrored, as a mirrored
        // one would climb.
        for (var i = 1; i < last; i++)
            Lay(scenery.Middle, i, mirrored: !slopes && i % 2 == 0);
        Lay(scenery.End, last, mirrored: slopes);
        // One more end picture, flipped the other way, continues the scenery past the end.
        Lay(scenery.End, last + 1, mirrored: !slopes);

        // The blot marks the point where the dog's feet should touch the ground, so a wrong ground
        // height shows at once.
        var feet = new Vector2(eye.X, isUpright ? eye.Y + Scenery.GroundLine : scenery.GroundAt(eye.X));
        Show(PlatformerProps.Blot, feet.X, feet.Y);
        stage.Put(Held(HeroMotions.Run, 0.1f), feet.X, feet.Y, -2.5f, HeroMotions.SideYaw)
            .LocalScale = new(HeroMotions.Scale);
    }

    [Exhibit("PlatformerProps")]
    static void Props(Stage stage)
    {
        Flat(stage, 19.2f);
        Sprite[] tall =
        [
            PlatformerProps.LowTree, PlatformerProps.CeilingRock, PlatformerProps.Trunk, PlatformerProps.Crown,
        ];
        for (var i = 0; i < tall.Length; i++)
            Show(tall[i], i * 5.2f - 8, 13.8f);
        Sprite[] small =
        [
            PlatformerProps.FloorReef, PlatformerProps.CeilingReef, PlatformerProps.Branch, PlatformerProps.Root,
            PlatformerProps.Balloon[0], PlatformerProps.Balloon[2], .. PlatformerProps.CanyonRocks,
                .. PlatformerProps.CrystalRocks,
            PlatformerProps.Bush, PlatformerProps.FloorRock, PlatformerProps.SmallStone, PlatformerProps.SlopeStone,
            PlatformerProps.FallingStone, PlatformerProps.Snowball, PlatformerProps.Sphere, PlatformerProps.Thorn,
            PlatformerProps.Cloud, PlatformerProps.EveningCloud, PlatformerProps.RainCloud, PlatformerProps.Bone,
            PlatformerProps.Bubble, PlatformerProps.Blot, PlatformerSigns.Arrow, PlatformerSigns.DoubleArrow,
            PlatformerSigns.Pointer, PlatformerSigns.PathMarker(new()), PlatformerSigns.PathGoal,
        ];
        // Five in a row. The rows after the first are moved down by 1 more: row 0 is at 5, row 1
        // at 5 - 3.6 - 1 = 0.4, row 2 at -3.2.
        for (var i = 0; i < small.Length; i++)
            Show(small[i], i % 5 * 4.1f - 8.4f, 5 - i / 5 * 3.6f - (i < 5 ? 0 : 1));
        Show(PlatformerProps.Balloon[0], 8, -17).Object.Get<SpriteRenderer>()?.Colour = Palette.Blue.Bottom;
        // The shine has the balloon's place but a sorting layer of its own, and is not tinted with
        // it.
        Show(PlatformerProps.BalloonShine, 8, -17, layer: SortingLayer.Bushes);
        stage.Put(PlatformerProps.Flag(hanging: true), 1.8f, -17, turn: 0).LocalScale = new(0.6f);
    }

    /// <summary>Four moments of each motion, on a line where the ground is.</summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Heroes() =>
        from half in Enumerable.Range(0, 2)
        select ($"HeroMotions{half}", (Action<Stage>)(stage => ShowMotions(stage, Motions.Chunk(6).ElementAt(half))));

    static void ShowMotions(Stage stage, Clip[] clips)
    {
        Flat(stage, 17);
        for (var row = 0; row < clips.Length; row++)
            for (var i = 0; i < 4; i++)
            {
                var clip = clips[row];
                // The end of a looping clip is its beginning again, so it is cut into quarters,
                // while others are cut into thirds to include the last frame. For a length of 1.2
                // that gives 0, 0.3, 0.6, 0.9 against 0, 0.4, 0.8, 1.2.
                var dog = Held(clip, clip.Length * i / (clip.Loops ? 4 : 3));
                var yaw = clip == HeroMotions.Bounce || clip == HeroMotions.Fall ? HeroMotions.FrontYaw : HeroMotions.SideYaw;
                var place = new Vector2(i * 4.7f - 7, 11.8f - row * 5.55f);
                stage.Put(dog, place.X, place.Y, -2.5f, yaw).LocalScale = new(HeroMotions.Scale);
                Show(PlatformerProps.Blot, place.X, place.Y);
            }
    }

    static SceneNode Held(Clip clip, float time)
    {
        var dog = new DogFigure().Hold(clip, time);
        // With Life switched off, the pose is the one from the clip alone.
        dog.Life.SwitchedOn = false;
        return dog.Node;
    }

    static void Flat(Stage stage, float halfHeight)
    {
        stage.Camera.HalfHeight = halfHeight;
        stage.Look(new(0, 0, -10), default);
    }

    /// <summary>
    /// Returns the node so that callers can mirror or tint it afterwards.
    /// </summary>
    static SceneNode Show(Sprite sprite, float x, float y, float scale = 1, SortingLayer layer = SortingLayer.Default)
    {
        var node = World.Add(new SceneNode(sprite.Name, x, y) { new SpriteRenderer(sprite) { SortingLayer = layer } });
        node.LocalScale = new(scale);
        return node;
    }
}
