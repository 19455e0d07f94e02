/*
 * Keeps the number of triangles in a picture within fixed budgets for the home, the dressed dog
 * and the race. Drawn records what the draw list would send for the current camera and counts the
 * parts in view; AtMost adds these up, prints the account and fails if it is over. Camera and
 * scene must therefore be set up before Drawn is called. Mesh parts are kept in a static cache by
 * mesh name, so the many pictures don't rebuild them.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Tests.Engine;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;
using Xunit.Abstractions;

namespace KAVRO.Tests.Home;

public class TriangleBudgetTests(ITestOutputHelper output) : SceneTest
{
    /// <summary>
    /// The home alone may use what is left after the dog and the toys: 150,000 - 30,000 - 25,000 =
    /// 95,000 triangles.
    /// </summary>
    const int Picture = 150_000;
    const int DressedDog = 30_000;
    const int Toys = 25_000;

    /// <summary>In place of a look: each element in that of its models which has the most triangles.</summary>
    const int Dearest = -1;

    /// <summary>
    /// Shared by all tests of the class and keyed by name alone: two different meshes with one name
    /// would both be counted as the first.
    /// </summary>
    static readonly Dictionary<string, MeshPart[][]> made = [];

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(Dearest)]
    public void From_every_place_of_the_camera_the_home_leaves_room_for_dog_and_toys(int look)
    {
        var rooms = Rooms.Build();
        var scene = new SceneNode("Home") { rooms, new SocCommon(rooms), SceneBuilder.MainCamera(new(), default) };
        var selector = OpenScene(scene: scene).GetSelector();
        var settings = selector.GetSettings<SettingsCustomization>();
        var poses = new List<(Vector3 Place, Quaternion Turn)>();
        // Slides the camera along the home in steps of 2, which makes 59 places. For x from 13 to
        // 57 it stands 5 units further back.
        for (var x = -45; x <= 71; x += 2)
            poses.Add((new(x, 7.28f, x is > 11 and < 59 ? -30 : -25), Quaternion.Identity));
        foreach (var room in Enum.GetValues<TCustomization>().Skip(2))
        {
            foreach (var element in settings.GetAvailableElementsForCustomization(room))
            {
                var items = settings.GetAvailableItems(room, element)!;
                // An element with fewer models than the look asks for falls back to its first one,
                // so look 6 with five models takes index 0. Dearest is handled before that and
                // never serves as an index.
                var item = look == Dearest
                    ? items.MaxBy(item => CostOf(settings.GetCustomizationInfo(room, element, item)!))!
                    : items.ElementAtOrDefault(look) ?? items[0];
                // Saved before the element's info is read, because the camera poses are taken from
                // that info and should belong to the chosen model.
                settings.SaveMakeCustomizationActive(room, element, item);
                var info = settings.GetElementInfo(room, element)!;
                poses.Add((info.cameraActivatePosition, info.cameraActivateRotation));
                poses.Add((info.cameraCustomizationPosition, info.cameraCustomizationRotation));
            }
            // Loaded once per room, after the choice for all its elements has been saved.
            selector.GetManager<ManagerCustomization>(true).LoadCurrentCustomization(room);
        }

        // A pose at the origin counts as not set and is left out. The query is lazy, so MaxBy
        // moves the camera and counts one pose at a time; collecting the poses' pictures apart
        // from the moves would count the same view repeatedly.
        var dearest = poses.Where(pose => pose.Place != default).Select(pose =>
        {
            Camera.Main!.Node.Position = pose.Place;
            Camera.Main.Node.Rotation = pose.Turn;
            return Drawn();
        }).MaxBy(Sum)!;
        AtMost(Picture - DressedDog - Toys, dearest);
    }

    [Fact]
    public void The_dog_keeps_its_budget_in_any_suit_and_hat()
    {
        World.Add(SceneBuilder.MainCamera(new(), new(0, 3, -20)));
        // The range is a start and a count, so this covers Suit2 to Suit16.
        var suit = Enumerable.Range(2, 15).Select(number => $"Suit{number}").MaxBy(name => Whole(PartsOf(Dog.Trim(name)!)))!;
        World.Add(new DogFigure(suit: suit).Node);
        // Numbers without a hat mesh are skipped. The dearest hat is added to the picture's list
        // as a whole instead of being worn, so it counts in full whatever the view.
        var hats = from number in Enumerable.Range(1, 8)
                   let mesh = Dog.Hat($"Hat{number}")?.Mesh
                   where mesh != null
                   select (mesh.Name, Count: Whole(PartsOf(mesh)));
        AtMost(DressedDog, [.. Drawn(), hats.MaxBy(hat => hat.Count)]);
    }

    [Fact]
    public void The_race_keeps_the_budget_at_its_start_where_most_is_seen()
    {
        // The seed changes what the race builds, so thirty starts are measured and the fullest one
        // is held to the budget.
        AtMost(Picture, Enumerable.Range(1, 30).Select(seed =>
        {
            Chance.Seed(seed);
            Scenes.Open(KAVRO.Race.RaceScene.Name);
            Frames(2);
            // or the shadows' pass is counted too
            World.Find<Sun>()!.Object.Destroy();
            return Drawn();
        }).MaxBy(Sum)!);
    }

    void AtMost(int budget, List<(string Name, int Count)> meshes)
    {
        var largest = string.Join(", ", meshes.OrderByDescending(mesh => mesh.Count).Take(8));
        var account = $"{Sum(meshes)} triangles of {budget}: {largest}";
        // Written before the check, so the account can be read from a passing run too.
        output.WriteLine(account);
        Assert.True(Sum(meshes) <= budget, account);
    }

    /// <summary>
    /// Ranks models by their main mesh only. A model without a prefab, or whose prefab isn't a
    /// ControllerItem, costs 0 and is chosen only if no other costs more.
    /// </summary>
    static int CostOf(SettingsCustomizationBase.CustomizationInfo info) =>
        info.prefab != null && Resources.Load<Component>(new RepositoryCustomization().GetPrefabFilePath(info)) is ControllerItem piece
            ? Whole(PartsOf(piece.mainModelMeshRenderer!.Mesh!))
            : 0;

    static int Sum(List<(string Name, int Count)> meshes) => meshes.Sum(mesh => mesh.Count);

    /// <summary>The triangles of each mesh in the main camera's picture, as the window picks them.</summary>
    static List<(string Name, int Count)> Drawn()
    {
        var drawing = new CountedDrawing(told: []);
        new DrawList(drawing).Draw();
        // Six planes bound the view; they come from the first view recorded, so later views don't
        // decide what is visible.
        var sides = new Vector4[6];
        MeshPart.SidesOf(drawing.FirstView!.Value.ToClip, sides);
        // A slot made of a single part counts without a look at the view, while one cut into
        // several counts only the parts in view. Counts are in indices, three to a triangle, and
        // are summed by mesh name: a mesh of 300 indices drawn twice adds 200.
        return
        [
            .. from call in drawing.Meshes
               let parts = PartsOf(call.Mesh)[call.Slot]
               from part in parts
               where parts.Length == 1 || part.InView(sides, call.Place)
               group part.Count / 3 by call.Mesh.Name into mesh
               select (mesh.Key, mesh.Sum()),
        ];
    }

    /// <summary>
    /// The outer index is the mesh's slot, the inner one the part within it.
    /// </summary>
    static MeshPart[][] PartsOf(Mesh mesh)
    {
        if (made.TryGetValue(mesh.Name, out var slots))
            return slots;
        var data = mesh.MakeNow();
        return made[mesh.Name] = Array.ConvertAll(data.Slots, slot => MeshPart.Of(data, slot, []));
    }

    static int Whole(MeshPart[][] slots) => slots.Sum(parts => parts.Sum(part => part.Count / 3));
}
