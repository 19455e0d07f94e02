namespace KAVRO.Events.Butterflies;

/// <summary>A wreath that is let down on a ribbon. Butterflies gather at its blossoms.</summary>
public abstract class ControllerButterfliesContainerBase : Controller3DBase
{
    /// <summary>Of the picture's units, in those of the scene.</summary>
    const float PictureScale = 0.01f;

    /// <summary>The wreath hangs so far above its place, clear of the pet's head.</summary>
    const float Lift = 3.6f;

    /// <summary>A butterfly grows when it takes a slot, and bobs less far in a small one.</summary>
    const float SlotScale = 0.6f;
    const float DrawnUpY = 12;

    static readonly MoveToBase.Settings lowering = new() { moveMode = MoveToBase.MoveMode.Lerp, moveSpeed = 6 };
    static readonly MoveToBase.Settings raising = new() { moveSpeed = 14 };

    [Set] SceneNode[] slots;
    [Set] MoveTo3D wreath;

    readonly List<SceneNode> availableSlots = [];

    protected static T Build<T>(Sprite picture, Vector2[] seats) where T : ControllerButterfliesContainerBase, new()
    {
        var container = new T();
        var looks = new UiRect("Looks")
        {
            new UiRect("Ribbon", 0, seats[0].Length(), 20, 1000) { new UiImage(ButterflyPictures.Ribbon) }.PivotAt(0.5f, 0),
            new UiSign(picture, 0, 0, picture.Size.X),
        };
        looks.LocalScale = new(PictureScale);
        var root = new SceneNode(typeof(T).Name) { container, new SceneNode("Wreath") { (container.wreath = new()), looks } };
        container.slots = Array.ConvertAll(seats, seat =>
            new SceneNode("Slot", seat.X * PictureScale, seat.Y * PictureScale + Lift) { LocalScale = new(SlotScale) });
        foreach (var slot in container.slots)
            root.Add(slot);
        return container;
    }

    protected override void EnableInherit()
    {
        availableSlots.Clear();
        availableSlots.AddRange(Chance.Happens(50) ? slots : slots[..(slots.Length / 2)]);
    }

    protected override void DestroyInherit() => wreath.Node.SetParent(Node);

    /// <param name="background">Takes the picture, so that it covers no butterfly of another wreath.</param>
    public void Show(SceneNode background)
    {
        background.Add(wreath.Node);
        wreath.Node.LocalPosition = Node.LocalPosition + new Vector3(0, Lift + DrawnUpY, 0);
        wreath.Activate(Node.LocalPosition + new Vector3(0, Lift, 0), lowering);
    }

    public void Hide() => wreath.Activate(Node.LocalPosition + new Vector3(0, Lift + DrawnUpY, 0), raising);

    /// <summary>It is taken from then on.</summary>
    public SceneNode? GetFreeSlotRandom()
    {
        var slot = availableSlots.PickRandom();
        if (slot != null)
            availableSlots.Remove(slot);
        return slot;
    }
}
