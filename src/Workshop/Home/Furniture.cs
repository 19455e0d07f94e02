using System.Runtime.CompilerServices;
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>
/// The furniture that the player can exchange, told where it stands in its room. Whatever is painted with
/// <see cref="Clay.Paint"/> alone takes the four colours of the chosen look; the rest keeps its own
/// (<see cref="Fixed"/>).
/// </summary>
public static partial class Furniture
{
    /// <summary>Heights of the floors in the house.</summary>
    public const float Ground = 0.53f;

    /// <summary>How coarse a piece may be: some fill the screen while they are used.</summary>
    const float CloseUp = 1.8f;
    const float AcrossTheRoom = 2.3f;

    /// <summary>No camera looks at a piece from further aside, above or below.</summary>
    static readonly Vector3[] onlookers =
        [new(-16, 4, -11), new(16, 4, -11), new(-12, 22, -8), new(12, 22, -8), new(0, 4, -40)];

    /// <summary>By their rooms and names.</summary>
    static readonly Dictionary<string, Func<Clay[]>> models = new()
    {
        ["Bathroom/CarpetDefault"] = BathroomCarpet,
        ["Bathroom/CarpetFruit"] = CherryCarpet,
        ["Bathroom/CarpetSea"] = FishCarpet,
        ["Bathroom/MirrorDefault"] = Mirror,
        ["Bathroom/MirrorFruit"] = AppleMirror,
        ["Bathroom/MirrorSea"] = ShellMirror,
        ["Bathroom/ShowerDefault"] = Shower,
        ["Bathroom/ShowerFruit"] = PineappleShower,
        ["Bathroom/ShowerSea"] = JellyfishShower,
        ["Bathroom/ToiletDefault"] = Toilet,
        ["Bathroom/ToiletFruit"] = KiwiToilet,
        ["Bathroom/ToiletSea"] = WhaleToilet,
        ["Bedroom/CarpetDefault"] = BedroomCarpet,
        ["Bedroom/CarpetFruit"] = OrangeCarpet,
        ["Bedroom/CarpetSea"] = TurtleCarpet,
        ["Bedroom/CurtainsDefault"] = BedroomCurtains,
        ["Bedroom/CurtainsFruit"] = GrapeCurtains,
        ["Bedroom/CurtainsSea"] = SailCurtains,
        ["Bedroom/BedDefault"] = WoodenBed,
        ["Bedroom/BedFruit"] = FruitBed,
        ["Bedroom/BedSea"] = SeaBed,
        ["Bedroom/WardrobeDefault"] = Wardrobe,
        ["Bedroom/WardrobeFruit"] = PearWardrobe,
        ["Bedroom/WardrobeSea"] = LighthouseWardrobe,
        ["Kitchen/CarpetDefault"] = KitchenCarpet,
        ["Kitchen/CarpetFruit"] = LemonCarpet,
        ["Kitchen/CarpetSea"] = IslandCarpet,
        ["Kitchen/CurtainsDefault"] = KitchenCurtains,
        ["Kitchen/CurtainsFruit"] = StallCurtains,
        ["Kitchen/CurtainsSea"] = KelpCurtains,
        ["Kitchen/FridgeDefault"] = Fridge,
        ["Kitchen/FridgeFruit"] = StrawberryFridge,
        ["Kitchen/FridgeSea"] = SubmarineFridge,
        ["Kitchen/TableDefault"] = Table,
        ["Kitchen/TableFruit"] = MelonTable,
        ["Kitchen/TableSea"] = CrabTable,
        ["Yard/BenchDefault"] = Bench,
        ["Yard/BenchFruit"] = BananaBench,
        ["Yard/BenchSea"] = BoatBench,
        ["Yard/FenceDefault"] = Fence,
        ["Yard/FenceFruit"] = MelonFence,
        ["Yard/FenceSea"] = RopeFence,
    };

    /// <summary>The model's mesh, made to lie right where the game puts it: place, and turn in degrees.</summary>
    /// <param name="model">Its room and name, like "Kitchen/TableDefault".</param>
    public static Mesh Mesh(string model, Vector3 place, Vector3 turn)
    {
        var pieces = Find(models, model)();
        var middle = Join(0, pieces).Bounds.Centre with { Y = 0 };
        return new Sculpture(model, pieces)
        {
            Stands = (place, turn),
            Detail = 5,
            Coarseness = model.Contains("Mirror") || model.Contains("Fridge") ? CloseUp : AcrossTheRoom,
            SeenFrom = Array.ConvertAll(onlookers, eye => middle + eye),
        }.Mesh();
    }

    static T Find<T>(Dictionary<string, T> table, string name, [CallerArgumentExpression(nameof(table))] string list = "") =>
        table.TryGetValue(name, out var row) ? row : throw new ArgumentException($"Furniture.{list} lacks [\"{name}\"]");

    /// <summary>The ways in which a moving part is made: the common one, and those for furniture of fruit and from the sea.</summary>
    sealed record Makes(Func<Clay[]> Default, Func<Clay[]> Fruit, Func<Clay[]> Sea)
    {
        public Clay[] Of(string model) => (model.EndsWith(nameof(Fruit)) ? Fruit : model.EndsWith(nameof(Sea)) ? Sea : Default)();
    }

    /// <summary>A part that moves by itself, told from its own origin. It wears the materials of its model.</summary>
    static Mesh Part(string name, string model, Makes makes) =>
        new Sculpture($"{name}/{model}", makes.Of(model)) { Detail = 5, Coarseness = 1.5f }.Mesh();

    static Clay[] Many(int count, Func<int, Clay> make) => [.. Enumerable.Range(0, count).Select(make)];

    static Clay[] Many(int count, Func<int, Clay[]> make) => [.. Enumerable.Range(0, count).SelectMany(make)];

    static Clay[] Tilt(this Clay[] thing, float x, float y, float z) =>
        Array.ConvertAll(thing, piece => piece.Turn(x, y, z));

    /// <summary>A patch of a carpet on a floor at the origin's height; higher layers lie on lower ones.</summary>
    internal static Clay Rug(Shape outline, int layer) =>
        Slab(outline, 0.3f, 0.06f).Turn(90, 0, 0).At(0, layer * 0.04f - 0.07f, 0).Unshaded().Net(0.08f);

    /// <summary>A colour of its own, that no look changes.</summary>
    static Clay Fixed(this Clay clay, Crayon crayon) => clay.Paint((int)crayon % 4).Material(1 + (int)crayon / 4);

    /// <summary>A thing of crayons as a part of a piece of furniture.</summary>
    static Clay[] Fixed(this Clay[] thing) => Array.ConvertAll(thing, piece => piece.Material(piece.Slot + 1));

    /// <summary>
    /// A curtain to the left of a window: it hangs from the origin, and a band gathers it towards its outer edge.
    /// </summary>
    internal static Clay[] Drape(float width, float height)
    {
        const int count = 4;
        var radius = width / count * 0.56f;
        Vector3 waist = new(-width * 0.28f, -height * 0.62f, 0);
        Clay Fold(int i)
        {
            var x = ((i + 0.5f) / count - 0.5f) * width;
            var z = i % 2 * 0.14f;
            return Tube(radius, radius * 0.8f,
                new(x, -radius, z),
                new(waist.X * 0.25f + x * 0.82f, waist.Y * 0.55f, z),
                new(waist.X + x * 0.3f, waist.Y, z),
                new(waist.X + x * 0.42f, (waist.Y - height) / 2, z),
                new(waist.X + x * 0.55f, radius - height, z)).Net(0.14f);
        }
        return
        [
            .. Enumerable.Range(0, count).Select(Fold),
            Block(width * 0.56f, 0.5f, 1, 0.24f).Turn(0, 0, -10).At(waist + new Vector3(0, 0, 0.05f)).Paint(1),
            Ball(0.22f).At(waist + new Vector3(0, 0, -0.5f)).Paint(3),
        ];
    }

    /// <summary>Cloth that falls in round folds from the origin, all of one width.</summary>
    static Clay[] Folds(float width, float height, int count) =>
        [.. Enumerable.Range(0, count).Select(i =>
        {
            float x = ((i + 0.5f) / count - 0.5f) * width, radius = width / count * 0.56f;
            return Limb(new(x, -radius, (i % 2) * 0.12f), new(x, -height + radius, (i % 2) * 0.12f), radius).Stretch(1, 1, 0.6f);
        })];
}
