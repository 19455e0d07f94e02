/*
 * Registers the scene "Trial", where a tap on the ground sends the dog there and a tap in a list
 * puts a picture beside it. The engine owns one walker and one animator: Meadow puts both on the
 * dog, Ground sets the walker's destination, and UpdateInherit passes the walker's speed to the
 * animator. PanelPresents keeps the count in SettingsTrial and raises OnActionChosen, which the
 * engine answers by adding the picture to the world.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Workshop;
using static KAVRO.Workshop.Things;

namespace KAVRO.Play;

/// <summary>
/// A bit of everything, in one small scene: the dog goes where the meadow is tapped and leaves there what is chosen from a
/// list. How much it has left is remembered.
/// </summary>
sealed class TrialScene : GameEngineBase
{
    readonly Walker walker = new() { Speed = 6, TurnSpeed = 500 };
    readonly Animator animator = new(gait);

    /// <summary>
    /// Any speed above 0 trots and only exactly 0 stands, so the walker's velocity has to reach a
    /// true zero for the dog to stop trotting.
    /// </summary>
    static readonly Machine gait = new("TrialDog", values: ["Speed"], layers:
    [
        new([new("Stand", Dog.Motions["Stand"]), new("Trot", Dog.Motions["Trot"])], [new("Stand", "Trot", "Speed > 0"), new("Trot", "Stand", "Speed == 0")]),
    ]);

    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Trial", () =>
    {
        // The same instance must be the engine and make the meadow, or UpdateInherit would drive
        // an animator that is not on the dog.
        var engine = new TrialScene();
        return SceneBuilder.Scene(engine, [new CanvasNode(new GalleryCanvas()) { PanelPresents.Build() }], engine.Meadow());
    });

    SceneNode Meadow()
    {
        var dog = new DogFigure().Node;
        dog.Add(walker);
        dog.Add(animator);
        dog.LocalEuler = new(0, 180, 0);
        var sun = new SceneNode("Sun") { new Sun() };
        sun.LocalEuler = new(45, -30, 0);
        // The ground's collider is 0.2 high and centred at -0.1, so its top lies at height 0,
        // where the garden's pieces stand.
        return new("Trial")
        {
            sun, dog,
            SceneBuilder.MainCamera(new() { FieldOfView = 50 }, new(0, 9, -21), new(22, 0, 0)),
            new SceneNode("Ground")
            {
                new BoxCollider { Size = new(60, 0.2f, 50), Centre = new(0, -0.1f, 5) }, new Ground(walker),
                new WalkableStrip(14, 14, new FloorArea(0, 5, 5, 5)),
                new MeshRenderer(FlatMesh.Floor("TrialGround", 90, 70), new Material("TrialGround")
                    { Palette = [Colour.Hex("A9DD7C")], Pattern = Patterns.Meadow("86CC62"), PatternScale = 0.07f, CastsShadow = false }),
            },
            new SceneNode("Garden")
            {
                new MeshRenderer(new Sculpture("TrialGarden",
                [
                    .. Tree(3, 11, 5).At(0, 0, 5), .. Bush(2, 2).At(-9.5f, 0, 8), .. Bush(5, 1.7f, Crayon.Leaf).At(9.5f, 0, 7), .. Kennel(Crayon.Yellow, Crayon.Coral).At(-10, 0, 2),
                    .. Flower(Crayon.Pink).At(-3, 0, 3), .. Tulip(Crayon.Red).At(3.2f, 0, 2.6f), .. Flower(Crayon.White).At(8.4f, 0, 3),
                ]) { Detail = 12 }.Mesh(), Crayons.Materials),
            },
        };
    }

    protected override void InitializeInherit()
    {
        var panel = GetSelector().Panel<PanelPresents>();
        // The offset follows the world's axes, not the way the dog faces: with the dog at the
        // origin the picture appears at x 1 to 2, y 0.8 and z -1.5 to -0.5, on the camera's side.
        panel.OnActionChosen += sign => World.Add(new SceneNode("Present") { new SpriteRenderer(sign) }).Position = walker.Node.Position + new Vector3(Chance.Real(1, 2), 0.8f, Chance.Real(-1.5f, -0.5f));
        panel.Enable();
        animator.Carried += (_, _) => { }; // the walker leads, not the motion
    }

    /// <summary>
    /// A length is never negative, so the two conditions of the gait cover every speed.
    /// </summary>
    protected override void UpdateInherit() => animator.Set("Speed", walker.Velocity.Length());

    sealed class Ground(Walker walker) : Component, IPointerClick
    {
        /// <summary>
        /// Only the goal is set here; a later tap overwrites it.
        /// </summary>
        public void OnPointerClick(PointerEvent e) => walker.Destination = e.Point;
    }
}

[FullName("KAVRO.Play.SettingsTrial")]
sealed class SettingsTrial : SettingsBase
{
    public enum Key { Presents }
}

/// <summary>What the dog can leave on the meadow, and how much it has left so far.</summary>
sealed class PanelPresents : PanelBase
{
    /// <summary>
    /// Build and InitializeInherit both pair this list with the buttons by position, so its order
    /// decides which button gives which sign.
    /// </summary>
    static readonly Sprite[] signs = [Signs.Star, Signs.Heart, Signs.Ball, Signs.Balloon, Signs.Apple, Signs.Butterfly, Signs.Gift];

    [Set] UiText textPresents = null!;
    [Set] ButtonControllerScalable[] buttons = null!;

    /// <summary>
    /// Raised once the new count is stored and shown.
    /// </summary>
    public event Action<Sprite>? OnActionChosen;

    public static UiRect Build()
    {
        var panel = new PanelPresents { buttons = [.. signs.Select(_ => new ButtonControllerScalable())] };
        var rows = new UiRect("Rows") { new UiRow { Vertical = true, Gap = 16, Padding = new(10) } };
        foreach (var (sign, button) in signs.Zip(panel.buttons))
        {
            // Drops the first four characters unchecked: "SignStar" gives the label "Star" and the
            // button name "buttonStar". A sprite with a shorter name would throw.
            var name = sign.Name["Sign".Length..];
            rows.Add(new UiButton(button, 0, 0, 760, 130, Palette.Orange, "button" + name) { new UiSign(sign, -300, 4, 96), new UiLabel(new UiText(name, 60)) });
        }
        return new UiRect("PanelPresents")
        {
            panel,
            new UiCounter(new(), Signs.Paw, panel.textPresents = UiLabel.Ink("", 58), 190, -100, 300, name: "Counter").Anchor(0, 1),
            new UiBoard("Board", 0, 330, 920, 560, "", Palette.Blue) { new UiList(new(), rows, 0, 0, 800, 480) }.Anchor(0.5f, 0),
        }.Stretch();
    }

    protected override void InitializeInherit()
    {
        var settings = GetSelector().GetSettings<SettingsTrial>();
        textPresents.Text = $"{settings.GetPref(SettingsTrial.Key.Presents, 0)}";
        // Each handler captures its own sign, as the loop variables are new in every round.
        foreach (var (sign, button) in signs.Zip(buttons))
            button.OnClickAction += _ =>
            {
                // The count is read afresh at each tap, with 0 if none is stored, so the setting
                // is its only store: the first tap ever stores 1.
                settings.SetPref(SettingsTrial.Key.Presents, settings.GetPref(SettingsTrial.Key.Presents, 0) + 1);
                textPresents.Text = $"{settings.GetPref(SettingsTrial.Key.Presents, 0)}";
                // With no subscriber the tap is still counted, but nothing is placed.
                OnActionChosen?.Invoke(sign);
            };
    }
}
