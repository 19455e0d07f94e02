/*
 * Holds one static place where the home's managers, settings and pet parts find each other without
 * being passed around. Objects put themselves in: the pet and the clapping game do so in their
 * OnWake, by plain assignment, so a later one replaces the former. Each property getter sends the
 * stored value through OrNone and may give null, so readers either test for it or must know that
 * the object has woken. Items and floor pieces are kept in private lists and handed out through
 * Living.
 */
using KAVRO.Pet;

namespace KAVRO.Framework;

partial class ObjectReferences
{
    /// <summary>
    /// The list itself is never replaced, only its contents change; outsiders read it through
    /// itemControllers.
    /// </summary>
    static readonly List<ControllerItem> items = [];
    static readonly List<ControllerGround> grounds = [];

    /// <summary>
    /// While this is null the pet answers a touch only with a poke, and a held press does nothing.
    /// </summary>
    public static MainManager? mainManager { get => field.OrNone(); set; }
    public static ManagerSettings? managerSettings { get => field.OrNone(); set; }
    /// <summary>
    /// Without it the pet takes its own x for the middle of the room.
    /// </summary>
    public static RoomSettings? roomSettings { get => field.OrNone(); set; }
    public static ItemSettings? itemSettings { get => field.OrNone(); set; }
    public static GameManager? gameManager { get => field.OrNone(); set; }
    public static DefaultItemManager? defaultItemManager { get => field.OrNone(); set; }
    public static BedItemManager? bedItemManager { get => field.OrNone(); set; }
    public static QuestEventManager? questEventManager { get => field.OrNone(); set; }
    public static QuestEventBoardManager? questEventBoardManager { get => field.OrNone(); set; }
    public static BedSettings? bedSettings { get => field.OrNone(); set; }
    public static MirrorItemManager? mirrorItemManager { get => field.OrNone(); set; }
    public static MirrorSettings? mirrorSettings { get => field.OrNone(); set; }
    public static FootballManager? footballManager { get => field.OrNone(); set; }
    public static FootballSettings? footballSettings { get => field.OrNone(); set; }
    public static WardrobeItemManager? wardrobeItemManager { get => field.OrNone(); set; }
    /// <summary>
    /// Without it no flies are started; once they fly, their place is read from it each frame.
    /// </summary>
    public static CommonSettings? commonSettings { get => field.OrNone(); set; }
    public static DinnerTableManager? dinnerTableManager { get => field.OrNone(); set; }
    public static FridgeManager? fridgeManager { get => field.OrNone(); set; }
    public static HeartManager? heartManager { get => field.OrNone(); set; }
    public static HeartManagerSettings? heartManagerSettings { get => field.OrNone(); set; }
    public static PatACakeManager? patACakeManager { get => field.OrNone(); set; }
    public static PlayerInteractionManager? playerInteractionManager { get => field.OrNone(); set; }
    public static PlayerInteractionSettings? playerInteractionSettings { get => field.OrNone(); set; }
    public static PlayerParameterSettings? playerParameterSettings { get => field.OrNone(); set; }
    public static ShowerItemManager? showerItemManager { get => field.OrNone(); set; }
    public static ShowerSettings? showerSettings { get => field.OrNone(); set; }
    public static TickleManager? tickleManager { get => field.OrNone(); set; }
    public static TickleSettings? tickleSettings { get => field.OrNone(); set; }
    public static ToiletItemManager? toiletItemManager { get => field.OrNone(); set; }
    /// <summary>
    /// The clapping hints use it without a null test, so it must be set before the first hint.
    /// </summary>
    public static TrainingManager? trainingManager { get => field.OrNone(); set; }
    public static TrainingSettings? trainingSettings { get => field.OrNone(); set; }
    public static ControllerPlayer? playerController { get => field.OrNone(); set; }
    /// <summary>
    /// When null, a pet far out of view isn't brought to the edge of it first.
    /// </summary>
    public static ControllerCamera? mainCameraController { get => field.OrNone(); set; }
    public static CameraZooming3D? mainCameraZooming { get => field.OrNone(); set; }
    public static CameraSliding? mainCameraSliding { get => field.OrNone(); set; }

    /// <summary>The things in the rooms that are there now.</summary>
    public static List<ControllerItem> itemControllers => Living(items);

    /// <summary>All pieces of floor.</summary>
    public static List<ControllerGround> groundController => Living(grounds);
}
