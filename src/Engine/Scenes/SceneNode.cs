using System.Collections;

namespace KAVRO.Engine;

/// <summary>
/// Place, turn and scale of an object, and its place in the tree. The world is left-handed: x to the right,
/// y up, z into the screen. Builders nest nodes and components in one expression:
/// <code>new SceneNode("Lamp") { new MeshRenderer(...), new SceneNode("Shade") { ... } }</code>
/// </summary>
public class SceneNode : IEnumerable
{
    readonly List<SceneNode> children = new(0);
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 world;
    bool moved = true;
    int version;

    /// <summary>Something on it is drawn, and must be measured again when it moves.</summary>
    internal bool Watched;

    public SceneNode(string name, float x = 0, float y = 0, float z = 0)
    {
        Object = new(name, this);
        localPosition = new(x, y, z);
    }

    public SceneObject Object { get; }
    public string Name => Object.Name;
    public SceneNode? Parent { get; private set; }
    public IReadOnlyList<SceneNode> Children => children;

    /// <summary>How many children have come so far: one that left and came back stands no longer where it was put.</summary>
    internal int Arrivals { get; private set; }

    // --- place

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set => PutLocal(value);
    }

    private protected void PutLocal(Vector3 value)
    {
        if (localPosition == value)
            return;
        localPosition = value;
        Moved();
    }

    /// <summary>Turns needn't come normalised; all zero is no turn.</summary>
    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            value = Turn.Normal(value);
            if (localRotation == value)
                return;
            localRotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            Moved();
        }
    }

    /// <summary>Degrees, read as 0 to 360: about z first, then x, then y.</summary>
    public Vector3 LocalEuler
    {
        get => Turn.ToEuler(localRotation);
        set => LocalRotation = Turn.Euler(value);
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent == null ? value : Quaternion.Inverse(Parent.Rotation) * Turn.Normal(value);
    }

    public Vector3 Euler
    {
        get => Turn.ToEuler(Rotation);
        set => Rotation = Turn.Euler(value);
    }

    /// <summary>The scale with all scales above it; exact while nothing above is both turned and stretched.</summary>
    public Vector3 WorldScale => Parent == null ? localScale : Parent.WorldScale * localScale;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public ref readonly Matrix4x4 WorldMatrix
    {
        get
        {
            if (moved)
            {
                var own = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
                own.Translation = localPosition;
                world = Parent == null ? own : own * Parent.WorldMatrix;
                moved = false;
            }
            return ref world;
        }
    }

    /// <summary>Changes whenever the world matrix does: for those who keep something made from it.</summary>
    public int Version
    {
        get
        {
            _ = WorldMatrix;
            return version;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 ToLocal(Vector3 place) =>
        Matrix4x4.Invert(WorldMatrix, out var back) ? Vector3.Transform(place, back) : Vector3.Zero;

    /// <summary>Moves along the node's own axes.</summary>
    public void Translate(Vector3 by) => Position += Vector3.Transform(by, Rotation);

    private protected void Moved()
    {
        if (moved)
            return; // then all below are marked, too
        moved = true;
        version++;
        if (Watched)
            Sight.Moved(Object);
        foreach (var child in children)
            child.Moved();
    }

    // --- tree

    /// <summary>For builders: hangs a child on this node, its local place kept.</summary>
    public void Add(SceneNode child) => child.SetParent(this, keepWorld: false);

    public void Add(Component component) => Object.Add(component);

    public void SetParent(SceneNode? parent, bool keepWorld = true)
    {
        if (parent == Parent || Object.Dead || parent is { Object.Dead: true })
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{Object} can't hang below itself");
        var (position, rotation, scale) = keepWorld ? (Position, Rotation, WorldScale) : default;
        var wasInWorld = Object.InWorld;
        LeaveParent();
        Parent = parent;
        if (parent != null)
        {
            parent.children.Add(this);
            parent.Arrivals++;
        }
        else if (wasInWorld)
            World.AddRoot(this);
        moved = false;
        Moved();
        ParentChanged();
        if (keepWorld)
        {
            Rotation = rotation;
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Part(scale.X, above.X), Part(scale.Y, above.Y), Part(scale.Z, above.Z));
            Position = position;
        }
        Object.Refresh();

        static float Part(float whole, float of) => of == 0 ? whole : whole / of;
    }

    private protected virtual void ParentChanged() { }

    internal void LeaveParent()
    {
        if (Parent != null)
            Parent.children.Remove(this);
        else if (Object.InWorld)
            World.RemoveRoot(this);
        Parent = null;
    }

    /// <summary>Place among the parent's children; later ones are drawn above. Past the end means last.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            var brothers = Parent.children;
            var to = Math.Clamp(value, 0, brothers.Count - 1);
            if (brothers[to] == this)
                return;
            brothers.Remove(this);
            brothers.Insert(to, this);
        }
    }

    /// <summary>The first node of that name, this one included, in tree order; inactive ones count.</summary>
    public SceneNode? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in children)
            if (child.Find(name) is { } found)
                return found;
        return null;
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Object.Path;
}
