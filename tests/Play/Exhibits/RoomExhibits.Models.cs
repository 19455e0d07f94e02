/*
 * Yields exhibits of the furniture in three makes, and of the dog using it in various suits and
 * hats. Models goes through every make, room and element and names each exhibit after them. The
 * actions it yields run later and call Show for a whole room, Choose for the view in which a piece
 * is chosen, or Use for the dog at it. Dressed builds the figures that are handed to Use.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Workshop;
using static KAVRO.Customization.TCustomization;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Play;

// every model of the furniture: ModelSeaKitchenTable, ModelSeaKitchenTableInUse, ModelSeaKitchen
static partial class RoomExhibits
{
    /// <summary>
    /// Look is the index that Open uses to pick an item from each element's list.
    /// </summary>
    static readonly (string Name, int Look)[] makes = [("Default", 0), ("Fruit", 5), ("Sea", 6)];

    /// <summary>
    /// X is where the camera and the dog stand in that room, the same as in the exhibits of whole
    /// rooms.
    /// </summary>
    static readonly (TCustomization Room, float X, TCustomizationElement[] Elements)[] furnished =
    [
        (Bathroom, -43, [Carpet, Mirror, Shower, Toilet]),
        (Bedroom, -21, [Carpet, Curtains, Bed, Wardrobe]),
        (Kitchen, 0, [Carpet, Curtains, Fridge, Table]),
        (Yard, 35, [Bench, Fence]),
    ];

    /// <summary>
    /// What the dog does at each element. Those without an entry, such as the carpet or the fence,
    /// get no InUse exhibit.
    /// </summary>
    static readonly Dictionary<TCustomizationElement, string> motions = new()
    {
        [Mirror] = "OnStool",
        [Shower] = "Showering",
        [Toilet] = "OnToilet",
        [Bed] = "Sleep",
        [Wardrobe] = "Stand",
        [Fridge] = "AtTable",
        [Table] = "AtTable",
    };

    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Models()
    {
        foreach (var (make, look) in makes)
            foreach (var (room, x, elements) in furnished)
            {
                var name = $"Model{make}{room}";
                var (z, ground) = room == Yard ? (-30, House.YardGround) : (-25, House.Ground);
                // The default make gets neither a room view nor InUse exhibits, as RoomBathroom,
                // UseMirror and the like already show it with look 0.
                if (look > 0)
                    yield return (name, stage => Show(stage, x, z, ground, look));
                foreach (var element in elements)
                {
                    yield return (name + element, stage => Choose(stage, room, element, look));
                    if (look > 0 && motions.TryGetValue(element, out var motion))
                        yield return ($"{name}{element}InUse", stage => Use(stage, room, element, motion, look));
                }
            }
    }

    /// <summary>Each hat waits at the foot of a bed, and the widest suits stay under the blanket.</summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> DressedInBed()
    {
        int[] suits = [8, 9, 6, 10, 12, 15, 16];
        for (var i = 0; i < suits.Length; i++)
        {
            // Copied into locals because the action runs after the loop has moved on, when i would
            // have another value. For i = 4 this gives Hat6, Suit12 and look 5.
            var (hat, suit, look) = ($"Hat{i + 2}", $"Suit{suits[i]}", makes[i % 3].Look);
            yield return ($"UseBedIn{hat}", stage => Use(stage, Bedroom, Bed, "Sleep", look, Dressed(suit, hat)));
        }
    }

    /// <summary>The closest view of a shirt: short sleeves, long ones, and gloves.</summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> DressedAtMirror()
    {
        foreach (var (suit, hat) in new[] { ("Suit2", "Hat4"), ("Suit8", "Hat3"), ("Suit14", "Hat6") })
            yield return ($"UseMirrorIn{suit}", stage => Use(stage, Bathroom, Mirror, "OnStool", 0, Dressed(suit, hat)));
    }

    static DogFigure Dressed(string suit, string hat, string skin = "Skin1")
    {
        var dog = new DogFigure(skin, suit);
        // The pattern matches only a result that isn't null; otherwise the head stays bare. The
        // hat hangs on the head bone and so follows every pose.
        if (Dog.Hat(hat) is var (mesh, material))
            dog.Bone("head").Add(new SceneNode(hat) { new MeshRenderer(mesh, material) });
        return dog;
    }

    /// <summary>Through the camera under which the player chooses it.</summary>
    static void Choose(Stage stage, TCustomization room, TCustomizationElement element, int look)
    {
        // The element must exist in that room, since a null result would fail on the next line.
        var poses = Open(stage, look).GetElementInfo(room, element)!;
        stage.Camera.Node.Position = poses.cameraCustomizationPosition;
        stage.Camera.Node.Rotation = poses.cameraCustomizationRotation;
        stage.Run(0.6f);
    }
}
