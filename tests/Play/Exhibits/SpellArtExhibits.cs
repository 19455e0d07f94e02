/*
 * Lays out the art of the spell game for viewing: the arena with fighters, the bodies, their
 * motions, the effect frames and the cards. Models go through Fighter or PupFigure and are stood
 * in the world with stage.Put, while flat pictures go through Show onto the canvas. The two arena
 * exhibits share the Court overload that takes a yaw, and so differ only in where the camera
 * turns.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

static class SpellArtExhibits
{
    [Exhibit("SpellArena")]
    static void Court(Stage stage) => Court(stage, Arena.ViewTurn.Y);

    [Exhibit("SpellArenaTurned")]
    static void Turned(Stage stage) => Court(stage, -60);

    [Exhibit("SpellBodies")]
    static void Bodies(Stage stage)
    {
        // A row for each kind, and in each row Set2, Set1, then Set2 from the other side. The
        // robots in the last two rows are lifted by 0.9: i = 7 is kind 2 in Set1 at x 0, y 7.6 -
        // 5.4 + 0.9 = 3.1.
        for (var i = 0; i < 12; i++)
            stage.Put(Fighter(i / 3, i % 3 == 1 ? "Set1" : "Set2"), (i % 3 - 1) * 2.1f, 7.6f - i / 3 * 2.7f, 0, turn: i % 3 == 2 ? 20 : 195)
                .Position += new Vector3(0, i / 3 < 2 ? 0 : 0.9f, 0);
        stage.Look(new(0, 12, -15), new(0, 4.6f, 0));
    }

    [Exhibit("SpellMotions")]
    static void Motions(Stage stage)
    {
        (Clip Clip, float Until)[] rows =
        [
            (PupMotions.Run, 0.3f), (PupMotions.StepRight, 0.3f), (PupMotions.CastRight, 0.45f), (PupMotions.RollBack, 0.9f),
            (PupMotions.RollLeft, 0.9f), (PupMotions.Jump, 0.8f), (PupMotions.Fall, 1),
        ];
        // Five moments to a row, the last exactly at its Until and none at time 0: Run is held at
        // 0.06, 0.12, 0.18, 0.24 and 0.3. Odd rows use the general.
        for (var i = 0; i < rows.Length * 5; i++)
        {
            var (clip, until) = rows[i / 5];
            var pup = new PupFigure(general: i / 5 % 2 == 1);
            stage.Put(pup.Node, (i % 5 - 2) * 2.2f, 18 - i / 5 * 3, 0, turn: 140);
            // The pose comes from a copy of the clip without the tracks that target "Stars".
            pup.Figure.Hold(new(clip.Name, clip.Length, [.. clip.Tracks.Where(track => track.Target != "Stars")]), until * (i % 5 + 1) / 5);
        }
        stage.Look(new(0, 24, -27), new(0, 10, 0));
    }

    [Exhibit("SpellBooks")]
    static void Books(Stage stage)
    {
        string[] names =
        [
            "FIRE_BALL", "EXPLOSION_FIRE_1", "FIRE_BULLET_FALL", "GLOW_SPHERE_2", "FIRE_GROUND_EXPLOSION_2", "HEAL_GROUND_EXPLOSION_2",
            "HEAL_GROUND_EXPLOSION_1", "GLOW_SPHERE", "SPELL_2", "LIGHTNING_2", "LIGHTNING_1", "MODIFIER_7",
        ];
        stage.Camera.Sky = Colour.Hex("CDB8D2");
        // Six frames spread evenly over each book, so 16 frames give 0, 2, 5, 8, 10 and 13. A name
        // without a book leaves its row empty.
        for (var row = 0; row < names.Length; row++)
            for (var i = 0; i < 6; i++)
                if (SpellBooks.Get(names[row]) is { } frames)
                    Show(stage, frames[frames.Length * i / 6], i * 174 - 435, 870 - row * 158, new(156));
    }

    [Exhibit("SpellCards")]
    static void Cards(Stage stage)
    {
        Sprite[] all =
        [
            SpellCards.Fire, SpellCards.Lightning, SpellCards.Pull, SpellCards.HealBall, SpellCards.HealLightning, SpellCards.MassHeal,
            SpellSigns.Helmet, SpellSigns.OurBar, SpellSigns.TheirBar, SpellSigns.Target, SpellSigns.Ring,
        ];
        for (var i = 0; i < all.Length; i++)
            Show(stage, all[i], (i % 3 - 1) * 350, 500 - i / 3 * 450, all[i].Size * 1.4f);
    }

    static void Show(Stage stage, Sprite sprite, float x, float y, Vector2 size) =>
        stage.Canvas.Add(new UiRect(sprite.Name, x, y, size.X, size.Y) { new UiImage(sprite) });

    static void Court(Stage stage, float yaw)
    {
        // The stage brings its own sun; it is removed before the arena is added, so the search by
        // name can only meet that one.
        World.FindByName("Sun")?.Object.Destroy();
        World.Add(Arena.Node());
        stage.Camera.FieldOfView = 60;
        stage.Camera.Sky = Arena.Sky;
        stage.Camera.Haze = Arena.Haze;
        stage.Camera.Node.Position = Arena.ViewPlace;
        stage.Camera.Node.LocalEuler = Arena.ViewTurn with { Y = yaw };
        stage.Put(Fighter(1, "Set2"), -0.6f, 0, -5.6f, turn: 25);
        stage.Put(Fighter(0, "Set2"), 2.5f, 0, -5, turn: -20);
        stage.Put(Fighter(0, "Set2"), -1.5f, 0, -2, turn: 80);
        stage.Put(Fighter(0, "Set1"), 5, 2.1f, 8, turn: 180);
        stage.Put(Fighter(1, "Set1"), 3, 0, 2, turn: 205);
        stage.Put(Fighter(2, "Set1"), 6, 0.9f, 0, turn: 230);
        stage.Put(Fighter(3, "Set1"), 7, 0.9f, 3, turn: 220);
    }

    /// <summary>
    /// Kind must be 0 to 3, as it indexes the names of the looks: 0 and 1 are pups, 2 and 3 robots.
    /// The look replaces the body's first material, and only pups are put into a standing pose.
    /// </summary>
    static SceneNode Fighter(int kind, string set)
    {
        var look = FighterLooks.Of(set, new[] { "Solder", "General", "Robot", "RobotSupport" }[kind]);
        if (kind > 1)
        {
            var robot = new RobotFigure(kind: kind == 3);
            robot.Body.Materials[0] = look;
            return robot.Node;
        }
        var pup = new PupFigure(general: kind == 1);
        pup.Body.Materials[0] = look;
        return pup.Figure.Hold(PupMotions.Stand, 0).Node;
    }
}
