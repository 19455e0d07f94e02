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

    /// <summary>By room, element and model, like "Kitchen/Table/TableDefault".</summary>
    static readonly Dictionary<string, Func<Clay[]>> models = new()
    {
        ["Bathroom/Carpet/CarpetDefault"] = BathroomCarpet,
        ["Bathroom/Mirror/MirrorDefault"] = Mirror,
        ["Bathroom/Shower/ShowerDefault"] = Shower,
        ["Bathroom/Toilet/ToiletDefault"] = Toilet,
        ["Bedroom/Carpet/CarpetDefault"] = BedroomCarpet,
        ["Bedroom/Curtains/CurtainsDefault"] = BedroomCurtains,
        ["Bedroom/Bed/BedDefault"] = WoodenBed,
        ["Bedroom/Bed/BedFruit"] = FruitBed,
        ["Bedroom/Bed/BedSea"] = SeaBed,
        ["Bedroom/Wardrobe/WardrobeDefault"] = Wardrobe,
        ["Kitchen/Carpet/CarpetDefault"] = KitchenCarpet,
        ["Kitchen/Curtains/CurtainsDefault"] = KitchenCurtains,
        ["Kitchen/Fridge/FridgeDefault"] = Fridge,
        ["Kitchen/Table/TableDefault"] = Table,
        ["Yard/Bench/BenchDefault"] = Bench,
        ["Yard/Fence/FenceDefault"] = Fence,
    };

    /// <summary>
    /// The model's mesh, made to lie right where the game puts it: place, and turn in degrees. One that nobody has built
    /// yet looks like the common model of its element, moved aside by as much as the pet is there.
    /// </summary>
    public static Mesh Mesh(string element, string model, Vector3 place, Vector3 turn, Vector3 aside = default)
    {
        var pieces = models.TryGetValue($"{element}/{model}", out var build) ? build()
            : models[$"{element}/{element[(element.IndexOf('/') + 1)..]}Default"]().At(aside.X, 0, aside.Z);
        return new Sculpture($"{element}/{model}", pieces) { Stands = (place, turn), Detail = 5, Coarseness = 1.5f }.Mesh();
    }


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
