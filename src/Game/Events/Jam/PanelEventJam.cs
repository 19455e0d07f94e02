/*
 * Keeps the berries and jars in play and finds places for them. Both lists drop a member as soon
 * as it begins to hide, so lookups, limits and places ignore whatever is still on its way out.
 * Jars are unique by kind, and the row is centred again whenever one comes or goes. Taps on
 * berries are only passed on; the module decides what they do.
 */
using System.Runtime.CompilerServices;
using static KAVRO.Events.Jam.ControllerBerry;

namespace KAVRO.Events.Jam;

/// <summary>The field of the jam game: berries round the pet, and a row of jars below.</summary>
public sealed class PanelEventJam : PanelBase
{
    /// <summary>
    /// Kept by the overload that takes a count; the one that takes a kind does not check it.
    /// </summary>
    const int MostOfOneKind = 2;
    const float JarPitch = 300;
    const float JarY = 100;

    /// <summary>How many of its own sizes a new berry keeps from the edges of the others.</summary>
    const float Elbowroom = 1.2f;

    /// <summary>
    /// Below the bottom edge, since jars are anchored to the bottom centre; from here they slide up
    /// to JarY.
    /// </summary>
    static readonly Vector2 jarBirthPlace = new(0, -600);
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 900 };

    static readonly Machine tableMotions = new("JamTable", layers:
    [
        new(
        [
            new("Rise", new("Rise", 0.4f,
                new Track("Cloth", Channel.Place, new(0, new(0, -160, 0), Ease.Out), new(0.4f, default)))),
        ], []),
    ]);

    /// <summary>Where a place is looked for, try by try: above the pet, then on its left and on its right.</summary>
    static readonly (int Left, int Right, int Bottom, int Top)[] patches =
    [
        (-420, 420, -60, 620),
        (-420, -270, -630, 620),
        (270, 420, -630, 620),
    ];

    /// <summary>
    /// The order of the list is the order of the row from left to right, so a new jar joins on the
    /// right.
    /// </summary>
    readonly List<ControllerJar> createdControllerJars = [];

    /// <summary>Without those that are hiding.</summary>
    readonly List<ControllerBerry> createdControllerBerries = [];
    ManagerEventJam managerEventJam;
    RepositoryManagerEventJam hashRepositoryManagerEventJam;

    public event Action<ControllerBerry>? OnControllerBerryClickAction;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>
    /// The table is the first child, at index 0. CreateJarRandom counts on this when it puts a jar
    /// at index 1, straight above the table.
    /// </summary>
    internal static PanelEventJam Build()
    {
        var panel = new PanelEventJam();
        _ = new UiRect(nameof(PanelEventJam))
        {
            panel,
            new UiRect("Table", 0, 0, 0, 0)
            {
                new Animator(tableMotions),
                new UiRect("Cloth") { new UiSign(JamPictures.Table, 0, 60, JamPictures.Table.Size.X) },
            }.Anchor(0.5f, 0),
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// Must run before any berry or jar is created, as both fields are needed for that.
    /// </summary>
    protected override void InitializeInherit()
    {
        managerEventJam = GetSelector().GetManager<ManagerEventJam>();
        hashRepositoryManagerEventJam = GetSelector().Repository<RepositoryManagerEventJam>();
    }

    // --- berries

    /// <summary>Fewer come when the field is crowded.</summary>
    public void CreateControllerBerry(int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Worked out anew for each berry, because the one just made may have filled up its
            // kind. When every kind has two berries out, nothing is made.
            var rare = Array.FindAll(EnumExtensions<BerryType>.GetValues(),
                kind => createdControllerBerries.Count(berry => berry.GetBerryType() == kind) < MostOfOneKind);
            if (rare is not [])
                CreateControllerBerry(Chance.Of(rare));
        }
    }

    /// <returns>Nothing if no free place was found.</returns>
    public ControllerBerry? CreateControllerBerry(BerryType berryType)
    {
        // The place is sought before the berry is created, so a failed search leaves nothing to
        // clean up.
        if (GetBerryNewPosition(berryType) is not { } place)
            return null;
        var berry = managerEventJam.Create<ControllerBerry>(place, Node);
        berry.SetBerryType(berryType, hashRepositoryManagerEventJam.GetBerryParameters(berryType).Berry,
            GetBerrySize(berryType));
        berry.OnClickAction += tapped => OnControllerBerryClickAction?.Invoke(tapped);
        // Hiding frees the place and the share of the kind at once, while the berry is still to be
        // seen.
        berry.OnHideAction += hiding => createdControllerBerries.Remove(hiding);
        createdControllerBerries.Add(berry);
        return berry;
    }

    /// <summary>
    /// Gives the oldest such berry, or null when no berry in play has a jar.
    /// </summary>
    public ControllerBerry? FindBerryWithJar() => createdControllerBerries.Find(berry => GetJar(berry.GetBerryType()) != null);

    Vector2 GetBerrySize(BerryType berryType) => hashRepositoryManagerEventJam.GetBerryParameters(berryType).Berry.Size;

    /// <summary>
    /// Each patch gets one random try, three in all, so a crowded field can yield null although a
    /// gap exists. The sides are used only when the try above the pet is blocked.
    /// </summary>
    Vector2? GetBerryNewPosition(BerryType berryType)
    {
        foreach (var (left, right, bottom, top) in patches)
        {
            var place = new Vector2(Chance.Int(left, right), Chance.Int(bottom, top));
            if (!createdControllerBerries.Exists(other => IfInTheWay(other, place, berryType)))
                return place;
        }
        return null;
    }

    bool IfInTheWay(ControllerBerry other, Vector2 place, BerryType berryType)
    {
        // Measured from centre to centre on each axis. For a new berry of 100 and an old one of
        // 120 it is 120 + 60 = 180, which leaves a gap of 70 between their edges.
        var room = Elbowroom * GetBerrySize(berryType) + GetBerrySize(other.GetBerryType()) / 2;
        // The place is blocked only if it is too close on both axes; enough distance on one of
        // them will do.
        return Vector2.LessThanOrEqualAll(Vector2.Abs(place - other.Rect.AnchoredPosition), room);
    }

    // --- jars

    public ControllerJar? GetJar(BerryType berryType) => createdControllerJars.Find(jar => jar.GetBerryType() == berryType);
    public int GetJarsCount() => createdControllerJars.Count;

    /// <summary>Of a kind that has none.</summary>
    public void CreateJarRandom()
    {
        // Null means that every kind has its jar. The casts from the index need BerryType to count
        // up from 0 without gaps. Picking only free kinds is what lets GetJar stop at its first
        // match.
        if (EventChance.FindFrom(EnumExtensions<BerryType>.Count(), kind => GetJar((BerryType)kind) == null) is not { } free)
            return;
        var pictures = hashRepositoryManagerEventJam.GetBerryParameters((BerryType)free);
        var jar = managerEventJam.Create<ControllerJar>(jarBirthPlace, Node);
        // on the table; berries fly, and full jars leave, before it
        jar.Node.SiblingIndex = 1;
        jar.OnHideAction += ListenerControllerJarHideAction;
        jar.SetBerryType((BerryType)free);
        jar.SetJamSprite(pictures.Jam, pictures.Label, pictures.Juice);
        createdControllerJars.Add(jar);
        // Comes after the jar is in the list, so the new one gets a target too and the others make
        // room.
        PositionateJars();
    }

    /// <summary>
    /// The jar leaves the list before the row is laid out; otherwise its slide into the row would
    /// compete with its leaving.
    /// </summary>
    void ListenerControllerJarHideAction(ControllerJar jar)
    {
        createdControllerJars.Remove(jar);
        PositionateJars();
    }

    void PositionateJars()
    {
        // Half steps need the float division: two jars give 0.5 and stand at -150 and 150, three
        // give 1 and stand at -300, 0 and 300.
        var middle = (createdControllerJars.Count - 1) / 2f;
        for (var i = 0; i < createdControllerJars.Count; i++)
            createdControllerJars[i].MoveToEnable(new((i - middle) * JarPitch, JarY), sliding);
    }
}
