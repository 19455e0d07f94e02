/*
 * Tries out what the renderer can draw: lit clay, sprites, particles, trails, canvas pictures,
 * photographs of models, and textures changed after they were drawn. Exhibits add nodes to the
 * stage or its canvas, and some also advance frames or take pictures themselves, because what they
 * show depends on earlier frames. The star, dot and plate sprites are drawn once and shared. Clay,
 * Ground and the local helpers build the materials, the floor and the photographs.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>What the drawing itself can do.</summary>
static class DrawingExhibits
{
    /// <summary>
    /// Only the first palette entry varies, so clay without a dye takes the given colour. This
    /// method hides the type of the same name, which is why shapes in this class are written with
    /// their full namespace.
    /// </summary>
    static Material Clay(string colour, float gloss = 0.25f) => new(colour)
    {
        Palette = [Colour.Hex(colour), Palette.Cream, Palette.Ear, Palette.Outline], Gloss = gloss,
    };

    static readonly Sprite star = Workshop.Drawing.Sprite("ExhibitStar", 100, 100, d => d.Clay(Shape.Star(5, 44, 22, 6), Palette.Coin));
    static readonly Sprite dot = Workshop.Drawing.Sprite("ExhibitDot", 64, 64, d => d.Fill(Shape.Circle(10), Colour.White, 20));
    /// <summary>
    /// The border leaves a middle of 20 by 10 to stretch, since 120 - 2 * 50 = 20 and 90 - 2 * 40 =
    /// 10. The plate can so be drawn at 500 by 160 without bending its round corners.
    /// </summary>
    static readonly Sprite plate = Workshop.Drawing.Sprite("ExhibitPlate", 120, 90,
        d => d.Shadow(Shape.Box(100, 60, 30)).Clay(Shape.Box(100, 60, 30), Palette.Plate), border: new(50, 40, 50, 40));

    [Exhibit("DrawingLight")]
    static void Light(Stage stage)
    {
        stage.Look(new(0, 4, -12), new(0, 1.6f, 0));
        Ground();
        var ball = new Sculpture("ExhibitBall", KAVRO.Workshop.Clay.Ball(1)).Mesh();
        var block = new Sculpture("ExhibitBlock", KAVRO.Workshop.Clay.Block(1.8f, 1.8f, 1.8f, 0.4f)).Mesh();
        float[] gloss = [0, 0.25f, 0.5f, 0.75f, 1];
        string[] colours = ["E9A25B", "5FA8B8", "F08A7B", "8BC98A", "5A3A2A"];
        // Each column has a ball and a block of one material, with gloss rising from 0 on the left
        // to 1 on the right.
        for (var i = 0; i < 5; i++)
        {
            stage.Put(new SceneNode("Ball") { new MeshRenderer(ball, Clay(colours[i], gloss[i])) }, (i - 2) * 1.7f, 1, -1).LocalScale = new(0.75f);
            // Every second block is raised by 1, and each is turned 20 degrees further than the
            // last, so light and shadow fall differently on them.
            stage.Put(new SceneNode("Block") { new MeshRenderer(block, Clay(colours[i], gloss[i])) }, (i - 2) * 1.7f, 0.9f + i % 2, 2.5f, 20 * i).LocalScale = new(0.75f);
        }
        // The star stands among the blocks in depth, where the raised one beside it can cover a
        // part.
        stage.Put(new SceneNode("Hidden") { new SpriteRenderer(star) }, 0.9f, 2.4f, 2);
        // Canvas elements are measured in far larger units: at a scale of 0.01 the card of 160 by
        // 80 becomes 1.6 by 0.8 in the scene.
        stage.Put(new UiRect("Price", 0, 0, 160, 80) { new SceneCard(), new UiImage(plate), new UiRect("Text", 0, 0, 140, 70) { new UiText("25", 50) } }, 0, 3.6f, 0, 0).LocalScale = new(0.01f);
    }

    [Exhibit("DrawingSpecks")]
    static void Specks(Stage stage)
    {
        Ground();
        stage.Put(new SceneNode("Burst") { new Particles(new(star) { Burst = 14, Speed = (2, 4), Gravity = 4, Size = (0.3f, 0.7f), Sizes = [0.4f, 1, 1, 0], Spin = (-200, 200) }) }, -1.5f, 3);
        stage.Put(new SceneNode("Fire")
        {
            new Particles(new(dot)
            {
                Rate = 60, Loops = true, Area = new(0.8f, 0.2f, 0.8f), Speed = (1, 2), Spread = 12, Size = (0.6f, 1), Sizes = [0.6f, 1, 0.2f],
                Life = (0.4f, 0.7f), Colours = [Colour.Hex("FFE27A"), Colour.Hex("FF8A3A"), Colour.Hex("D0402000")], Glow = 0.6f,
            }),
        }, 1.5f, 1);
        // Plate, paper and text are added in the order in which they must cover one another: the
        // scraps fly over the plate but behind the word.
        stage.Canvas.Add(new UiRect("Plate", 0, -500, 500, 160) { new UiImage(plate) });
        stage.Canvas.Add(new UiRect("Paper", 0, -400)
        {
            new Particles(new(dot) { Burst = 60, Speed = (200, 700), Gravity = 600, Spread = 60, Size = (24, 50), Life = 3, Flutter = (0.5f, 2), Tints = [Palette.Coral, Palette.Leaf, Palette.Sun] }),
        });
        stage.Canvas.Add(new UiRect("Text", 0, -500, 500, 160) { new UiText("Above", 90) });
        var comet = stage.Put(new SceneNode("Comet") { new Trail { Width = 0.5f, Colours = [Palette.Sun, Palette.Coral, Palette.Coral.WithAlpha(0)] }, new SpriteRenderer(star) { Order = 1 } });
        // A trail needs movement over several frames, so the comet is led along its curve with a
        // frame after each step. The 40 steps of 0.1 radians make about 229 degrees, and the
        // particles age meanwhile.
        for (var i = 0; i < 40; i++)
        {
            comet.LocalPosition = new(MathF.Sin(i * 0.1f) * 1.6f, 5 + MathF.Cos(i * 0.1f) * 0.8f, 0);
            World.Frame();
        }
    }

    [Exhibit("DrawingPlates")]
    static void Plates(Stage stage)
    {
        for (var i = 0; i < 5; i++)
        {
            // Kinds start at 1, so the five rows leave out the value 0. Plate and star show each
            // kind with and without a border.
            var kind = (FillKind)(i + 1);
            stage.Canvas.Add(new UiRect("Fill", -250, 700 - i * 200, 400, 120) { new UiImage(plate) { FillKind = kind, FillAmount = 0.65f } });
            stage.Canvas.Add(new UiRect("Star", 100, 700 - i * 200, 150, 150) { new UiImage(star) { FillKind = kind, FillAmount = 0.65f } });
            // Sizes go from 24 to 120, and the text mixes Cyrillic letters with digits.
            stage.Canvas.Add(new UiRect("Text", 350, 700 - i * 200, 300, 150) { new UiText("Сыр 25", 24 + i * 24) });
        }
        // The clip must cut what leaves the 700 by 300 window: the star reaches to -400 across,
        // past the edge at -350. The group fades its plate and text together.
        stage.Canvas.Add(new UiRect("Window", 0, -450, 700, 300)
        {
            new UiImage(), new UiClip(),
            new UiRect("Faded", 250, 100, 400, 250) { new UiGroup { Opacity = 0.5f }, new UiImage(plate), new UiRect("Text", 0, 0, 300, 100) { new UiText("Half", 80) } },
            new UiRect("Cut", -250, -100, 300, 300) { new UiImage(star) },
        });
    }

    [Exhibit("DrawingPhotographs")]
    static void Photographs(Stage stage)
    {
        // Only one armrest is shaped, at 3.6; Twin mirrors it to the other side before all parts
        // are blended.
        var sofa = new Sculpture("ExhibitSofa", KAVRO.Workshop.Clay.Join(0.3f,
            KAVRO.Workshop.Clay.Cushion(7, 1.6f, 3).At(0, 1.6f, 0), KAVRO.Workshop.Clay.Cushion(7, 3.4f, 1.2f).At(0, 2.6f, 1.4f),
            KAVRO.Workshop.Clay.Cushion(1.3f, 2.6f, 3).At(3.6f, 1.8f, 0).Twin())).Mesh();
        string[] colours = ["5FA8B8", "F08A7B", "8BC98A", "F7C65B"];
        for (var i = 0; i < 4; i++)
        {
            var material = Clay(colours[i]);
            // The photographed node holds a mesh and a sprite, so both kinds of renderer must
            // appear in the icon.
            var icon = Photographer.Sprite($"ExhibitSofaIn{i}", () => new SceneNode("Sofa") { new MeshRenderer(sofa, material), new SceneNode("Star", 0, 4, -1) { new SpriteRenderer(star) } }, 300, 300);
            stage.Canvas.Add(new UiRect("Card", i % 2 * 440 - 220, i / 2 * 440, 400, 400) { new UiImage(plate), new UiRect("Icon", 0, 0, 300, 300) { new UiImage(icon) } });
        }
    }

    /// <summary>Tiles that meet, plants with their shadows, a carpet from above and an eye from close by.</summary>
    [Exhibit("DrawingFramedPhotographs")]
    static void FramedPhotographs(Stage stage)
    {
        // the lawn reaches beyond its frame, which is 3 wide and, seen from 30 degrees, 6 deep
        var lawn = Photograph("Lawn", 300, 300, Shots.Garden,
        [
            KAVRO.Workshop.Clay.Block(5, 1, 9).At(0, -0.5f, 0).In(Crayon.Leaf),
            .. Things.Tuft(1, 0.5f).At(-1.5f, 0, 1),
            .. Things.Tuft(1, 0.5f).At(1.5f, 0, 1),
        ]);
        // Tiles of 300 stand exactly 300 apart, so any difference between opposite edges of the
        // photograph shows as a seam.
        for (var i = 0; i < 12; i++)
            Show(lawn, i % 3 * 300 - 300, i / 3 * 300 - 200);
        // The copy changes scale and pivot but keeps the other settings of the garden shot. The
        // pivot lies off the middle to make room for the shadow at one side.
        var standing = Shots.GardenPlant with { Scale = 28, Pivot = new(0.62f, 0.1f) };
        Show(Photograph("Tree", 560, 560, standing, Things.Tree(1, 11, 5)), 60, 200);
        Show(Photograph("Kennel", 400, 400, Shots.GardenPlant with { Scale = null }, Things.Kennel(Crayon.Yellow, Crayon.Coral)), 0, -100);
        Show(Photograph("Bowl", 300, 300, new() { Pitch = 90, Yaw = 0 }, Things.Bowl(Crayon.Blue)), -250, -650);
        var close = new Shot { Pitch = 0, Yaw = 180, Scale = 130, Aim = new(0, 4.5f, 0) };
        Show(Photographer.Sprite("ExhibitEyes", () => new DogFigure().Node, 300, 300, close), 250, -650);

        void Show(Sprite sprite, float x, float y)
        {
            // The given point is where the pivot goes, but the rectangle is placed by its middle.
            // For the tree at (60, 200) with size 560 and pivot (0.62, 0.1) the shift is (-67.2,
            // 224), so the middle is at (-7.2, 424).
            var middle = new Vector2(x, y) + (new Vector2(0.5f) - sprite.Pivot) * sprite.Size;
            stage.Canvas.Add(new UiRect(sprite.Name, middle.X, middle.Y, sprite.Size.X, sprite.Size.Y) { new UiImage(sprite) });
        }

        static Sprite Photograph(string name, float width, float height, Shot shot, Clay[] clay)
        {
            // The model is made once, and the photographer gets a function that makes a node from
            // it.
            var model = new Prop(new Sculpture($"Exhibit{name}Model", clay).Mesh(), Crayons.Materials);
            return Photographer.Sprite("Exhibit" + name, () => model.Node(), width, height, shot);
        }
    }

    /// <summary>
    /// The floor catches shadows but casts none itself.
    /// </summary>
    static void Ground() => World.Add(new SceneNode("Ground")
    {
        new MeshRenderer(FlatMesh.Floor("ExhibitGround", 40, 40), new Material("ExhibitGround") { Palette = [Palette.Floor], Gloss = 0, CastsShadow = false }),
    });

    /// <summary>A large backdrop, and two pictures of one name: the right one is painted pink, then green in its upper half.</summary>
    [Exhibit("DrawingOwnTextures")]
    static void OwnTextures(Stage stage)
    {
        var backdrop = Workshop.Drawing.Sprite("ExhibitBackdrop", 1000, 1800,
            d => d.Clay(Shape.Box(960, 1760, 80), Palette.Blue), fineness: 1);
        // Both papers have the same name and drawing but are separate calls, so changing this one
        // must leave the blank one as it was.
        var painted = Paper();
        stage.Canvas.Add(new UiRect("Backdrop", 0, 0, 1000, 1800) { new UiImage(backdrop) });
        stage.Canvas.Add(new UiRect("Blank", -220, 0, 400, 400) { new UiImage(Paper()) });
        stage.Canvas.Add(new UiRect("Painted", 220, 0, 400, 400) { new UiImage(painted) });
        stage.Canvas.Add(new UiRect("Star", 0, 200, 300, 300) { new UiImage(star) });
        var pixels = new Workshop.Drawing(100, 100).Clay(Shape.Circle(44), Palette.Pink).Finish();
        // A picture is taken before each change, so that Change has to replace a texture that has
        // already been drawn.
        Eye.Picture(0.1f);
        painted.Picture.Change(pixels);
        Eye.Picture(0.1f);
        var green = new Workshop.Drawing(100, 100).Clay(Shape.Circle(44), Palette.Go).Finish();
        // Both drawings are 100 by 100, so their bytes match in number and place. The first half
        // holds the upper rows, which turn green while the lower ones stay pink.
        green.Bytes.AsSpan(0, green.Bytes.Length / 2).CopyTo(pixels.Bytes);
        // Writing into the bytes alone doesn't reach the picture, so the same pixels are handed
        // over once more.
        painted.Picture.Change(pixels);

        static Sprite Paper() => Workshop.Drawing.Sprite("ExhibitPaper", 100, 100, d => d.Clay(Shape.Circle(44), Palette.Plate));
    }
}
