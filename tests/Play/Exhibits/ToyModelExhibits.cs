/*
 * Shows the toys in sheets, as icons and in a staged fight. Most exhibits only build an array of
 * posed figures and leave the grid and the camera to Sheet, so the order of the array decides
 * which row and column a toy gets. Turned, Fine and Friend wrap a figure in a node that carries
 * its turn, because Sheet sets the position of the outer node and nothing else. The arena differs:
 * it places its toys itself, runs their animators and times the blow by running frames between
 * triggers.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>Toys, monsters and their things, as the workshop makes them.</summary>
static class ToyModelExhibits
{
    const float RoomScale = 2.5f;

    /// <summary>
    /// The order here decides the pages: Dressed puts nine items on each, so the tenth item begins
    /// "ToyModelWorn2".
    /// </summary>
    static string[] Items => [.. Toybox.Weapons, .. Toybox.Accessories];

    /// <summary>
    /// The first half of the sheet shows each friend plain, the second half the same friends in
    /// their own skins.
    /// </summary>
    [Exhibit("ToyModelFriends")]
    static void Friends(Stage stage) => Sheet(stage, 3, 0.9f,
    [
        .. Toybox.Friends.Select(kind => Fine(new(kind), 170)),
        .. Toybox.Friends.Select(kind => Fine(new ToyFigure(kind).Wear("Skin" + kind, 2), 130)),
    ]);

    [Exhibit("ToyModelMonsters")]
    static void Monsters(Stage stage) => Sheet(stage, 3, 0.9f, [.. Toybox.Monsters.Select(kind => Fine(new(kind), 160))]);

    /// <summary>Every item on every friend, with the meshes of a room.</summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Dressed() => Items.Chunk(9).Select((items, page) =>
        ($"ToyModelWorn{page + 1}", new Action<Stage>(stage => Sheet(stage, 6, 0.92f,
        [
            .. from item in items
               from kind in Toybox.Friends
               select Turned(new ToyFigure(kind).Wear(item, Array.IndexOf(Toybox.Friends, kind) % 4), 195),
        ]))));

    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Icons()
    {
        string[] names = [.. Toybox.Friends.Concat(Toybox.Monsters).Select(kind => "Skin" + kind), .. Items];
        // One entry for each colour of each name, so the colours of a thing lie side by side.
        var all = from name in names
                  from colour in Enumerable.Range(0, Toybox.Colours(name).Length)
                  select (Name: name, Colour: colour);
        // 104 icons are 13 rows of 8, which run from y 870 down to -870.
        return all.Chunk(104).Select((icons, page) => ($"ToyModelIcons{page + 1}", new Action<Stage>(stage =>
        {
            for (var i = 0; i < icons.Length; i++)
                stage.Canvas.Add(new UiRect("Icon", (i % 8 - 3.5f) * 133, (6 - i / 8) * 145, 128, 128)
                {
                    new UiImage(Toybox.Icon(icons[i].Name, icons[i].Colour)),
                });
        })));
    }

    /// <summary>A row for each motion, a column for each of its moments.</summary>
    [Exhibit("ToyModelMotionsIdle")]
    static void Idles(Stage stage) => Sheet(stage, 6, 0.92f,
    [
        .. from state in ToyMotions.FriendStates
           where state.Key is 1 or >= 30
           from step in Enumerable.Range(0, 6)
           select Turned(new ToyFigure(Toybox.Friends[state.Key % 6]).Hold(state.Value, state.Value.Length * step / 7),
               170),
    ]);

    /// <summary>
    /// Every attack and every state yields six poses, which is also the number of columns, so each
    /// fills one row. Change one number without the other and the rows run into each other. State
    /// poses are taken at 0 to 5/6 of the length, never at the end.
    /// </summary>
    [Exhibit("ToyModelMotionsFight")]
    static void Fighting(Stage stage) => Sheet(stage, 6, 0.9f,
    [
        .. from attack in ToyMotions.FriendAttacks
           from time in new[] { 0, 0.11f, 0.2f, 0.3f, 0.4f, 0.55f }
           let weapon = attack.Key is 1 or 4 ? "Wand01" : "Sword04"
           select Friend(new ToyFigure(Toybox.Friends[attack.Key]).Wear(weapon).Hold(attack.Value, time)),
        .. from state in ToyMotions.FriendStates
           where state.Key is > 1 and < 30
           from step in Enumerable.Range(0, 6)
           select Friend(new ToyFigure("Dog").Wear("Shield06").Hold(state.Value, state.Value.Length * step / 6)),
    ]);

    /// <summary>
    /// Six poses for each monster, one row each: standing moments from states 1, 2 and 5, then two
    /// moments of the first attack.
    /// </summary>
    [Exhibit("ToyModelMotionsMonsters")]
    static void MonsterMotions(Stage stage) => Sheet(stage, 6, 0.85f,
    [
        .. from kind in Toybox.Monsters
           let attack = ToyMotions.MonsterAttacks[0]
           let states = ToyMotions.MonsterStates
           from pose in new[] { (states[1], 0), (states[2], 0), (states[2], 0.11f), (states[5], 0), (attack, 0.11f),
               (attack, 0.2f) }
           select Turned(new ToyFigure(kind).Hold(pose.Item1, pose.Item2), 120),
    ]);

    /// <summary>The teams play their own machines; the picture is taken as a blow lands.</summary>
    [Exhibit("ToyModelArena")]
    static void Arena(Stage stage)
    {
        stage.Put(ToyArena.Build(), turn: 0);
        stage.Look(new(0, 7.5f, -17), new(0, 0.6f, 0));
        var animators = new List<Animator>();
        for (var i = 0; i < 4; i++)
        {
            // Two by two places, 1.25 apart: i = 0 is (0, 0, -1.25) and i = 3 is (1.25, 0, 0).
            var place = new Vector3(i % 2 * 1.25f, 0, i / 2 * 1.25f - 1.25f);
            var figure = new ToyFigure(Toybox.Friends[i]).Wear(Toybox.Weapons[(6 + i * 6) % 13])
                .Wear(Toybox.Accessories[8 + i * 2]);
            Fighter(figure, ToyMotions.Friend, ToyArena.FriendsAnchor + place, -110).Set("animation", 19);
            // Only the offset is mirrored, not the anchor, so the monsters' formation reflects
            // that of the friends.
            Fighter(new(Toybox.Monsters[i * 3]), ToyMotions.Monster,
                ToyArena.EnemiesAnchor + place with { X = -place.X }, 110);
        }
        stage.Put(new("Marker") { ToyMarkers.Protection() }, 2.2f, 1.716f, -1.65f, turn: 0);
        stage.Put(new("Marker") { ToyMarkers.AttackReduce() }, -2.2f, 1.716f, -1.65f, turn: 0);
        stage.Run(0.5f);
        // Fighter adds to the list as it is called, friend and monster in turn, so 0 is the first
        // friend and 1 the monster set up with it. The flinch is triggered only after the time of
        // the blow has run.
        animators[0].Trigger("ActionAttack");
        stage.Run(ToyMotions.Blow);
        animators[1].Trigger("Flinch");
        stage.Run(0.05f);

        Animator Fighter(ToyFigure figure, Machine machine, Vector3 at, float turn)
        {
            var animator = new Animator(machine);
            var toy = stage.Put(CloseUp.Show(new("Toy") { figure.Node, animator }), at.X, at.Y, at.Z, turn);
            // Friends, who have the negative turn, are mirrored by a negative x scale, as in the
            // sheets.
            toy.LocalScale = new(turn < 0 ? -RoomScale : RoomScale, RoomScale, RoomScale);
            var slot = stage.Put(new("Slot") { new SpriteRenderer(ToyMarkers.Slot) { Colour = Colour.Hex("CDCDCD") } },
                at.X, 0.01f, at.Z);
            // Put has just written an upright turn; this overwrites it to lay the slot flat, a
            // little above the ground.
            slot.LocalEuler = new(90, 0, 0);
            slot.LocalScale = new(0.56f);
            animators.Add(animator);
            return animator;
        }
    }

    [Exhibit("ToyMat")]
    static void Mat(Stage stage)
    {
        stage.Put(ToyMat.Node(7), turn: 0);
        stage.Look(new(0, 14.4f, -11.5f), new(0, 0, 0));
    }

    static SceneNode Turned(ToyFigure figure, float turn)
    {
        var node = new SceneNode("Toy") { figure.Node };
        node.LocalEuler = new(0, turn, 0);
        return node;
    }

    static SceneNode Fine(ToyFigure figure, float turn) => CloseUp.Show(Turned(figure, turn));

    /// <summary>As a friend stands in a fight.</summary>
    static SceneNode Friend(ToyFigure figure)
    {
        var node = Turned(figure, -120);
        node.LocalScale = new(-1, 1, 1);
        return node;
    }

    /// <summary>
    /// Fills a grid from the top left and narrows the camera's view until the whole grid fits.
    /// </summary>
    static void Sheet(Stage stage, int columns, float rowHeight, SceneNode[] toys)
    {
        const float ColumnWidth = 0.7f;
        const float Distance = 20;

        // Rounds up, so a last row that is not full counts: 13 toys in 6 columns need 3 rows.
        var rows = (toys.Length + columns - 1) / columns;
        for (var i = 0; i < toys.Length; i++)
        {
            var x = (i % columns - (columns - 1) / 2f) * ColumnWidth;
            // The 0.95 puts a toy's origin near the bottom of its cell, so that it stands there:
            // the first of 3 rows at height 0.9 lies at y 0.495.
            World.Add(toys[i]).LocalPosition = new(x, (rows / 2f - i / columns - 0.95f) * rowHeight, 0);
        }
        // The width is turned into the height that an upright 9:16 picture needs for it, and the
        // larger one wins: 3 rows of 0.9 take 2.7, but 6 columns need about 7.7.
        var halfHeight = MathF.Max(rows * rowHeight, (columns + 0.2f) * ColumnWidth * 16 / 9) / 2;
        stage.Camera.FieldOfView = float.RadiansToDegrees(MathF.Atan(halfHeight / Distance)) * 2;
        stage.Look(new(0, 3, -Distance), default);
        // or each row would stand in the shade of the one above
        World.Find<Sun>()?.ShadowReach = 1;
    }
}
