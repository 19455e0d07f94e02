namespace KAVRO.Engine;

/// <summary>Whatever has a colour that fades and alarms can change.</summary>
public interface ITinted
{
    Colour Colour { get; set; }
}

/// <summary>Whatever shows one sprite at a time, in the scene or on a canvas.</summary>
public interface IPictured : ITinted
{
    Sprite? Sprite { get; set; }
}

/// <summary>The order of flat things in a scene, from back to front; inside a layer by order, then by distance.</summary>
public enum SortingLayer
{
    Back, Back2, Default, Bushes,
    LevelBack, LevelBackEffect, LevelBackAfter, LevelBackAfterEffect, LevelMid, LevelMidEffect,
    Character, CharacterEffect, LevelFront, LevelFrontEffect,
    BramblitPlayer, BramblitFront, JourneyMapTileMove, CrushwickFruits, SpellsAndBullets, MagicFront, UiEffects,
}

/// <summary>What all things drawn in a scene share.</summary>
public abstract class Renderer : Component
{
    /// <summary>Off hides it; its object goes on.</summary>
    public bool Visible { get; set; } = true;

    /// <summary>Whether a camera sees it, if nothing stands before it.</summary>
    public bool Seen => Sight.Sees(this);

    /// <summary>Its place in the row of what can be drawn, and when it came.</summary>
    internal int Place = -1;
    internal int Arrival;
    internal bool Stale;
    internal UiCanvas? Canvas;

    /// <summary>The size that it takes up, seen from its node.</summary>
    internal abstract Box Bounds { get; }

    protected internal override void OnActive() => Sight.Add(this);
    protected internal override void OnInactive() => Sight.Remove(this);
}

/// <summary>What lies over each other by rule instead of by distance alone.</summary>
public abstract class FlatRenderer : Renderer
{
    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;
    public int Order { get; set; }
}

/// <summary>A mesh with a material for each of its slots.</summary>
public sealed class MeshRenderer : Renderer, ITinted
{
    Mesh? mesh;
    Dictionary<Material, Material>? tinted;

    /// <summary>The last mesh that could be drawn: worn until the new one is made.</summary>
    internal Mesh? Shown;

    public MeshRenderer() { }

    public MeshRenderer(Mesh mesh, params Material[] materials) => (Mesh, Materials) = (mesh, materials);

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Sight.MarkStale(this);
        }
    }

    /// <summary>A cheaper mesh of the same shape and slots, for where it is deeper in the view than <see cref="FarDepth"/> times its scale.</summary>
    public Mesh? FarMesh { get; set; }

    public const float FarDepth = 17;

    /// <summary>When a camera last looked.</summary>
    internal bool IsFar;

    /// <summary>May be replaced one by one; a slot without one wears the last.</summary>
    public Material[] Materials { get; set; } = [];

    /// <summary>Multiplies the colours of this one mesh; others that wear its materials stay. Decals and opacity are left alone.</summary>
    public Colour Colour { get; set; } = Colour.White;

    internal Material Tinted(Material material)
    {
        if (Colour == Colour.White)
            return material;
        tinted ??= [];
        if (!tinted.TryGetValue(material, out var copy))
            copy = tinted[material] = material.Copy();
        for (var i = 0; i < copy.Palette.Length; i++)
        {
            var own = material.Palette[i];
            copy.Palette[i] = new(own.R * Colour.R, own.G * Colour.G, own.B * Colour.B, own.A);
        }
        return copy;
    }

    /// <summary>The nodes that move the mesh's bones, in the mesh's order; empty for stiff things.</summary>
    public SceneNode[] Bones { get; set; } = [];

    /// <summary>Those of a limb that throws no shadow, its root first: one so near to its own body would look like a hole there.</summary>
    public SceneNode[] Shadowless { get; set; } = [];

    /// <summary>Nodes whose places are the numbers that a <see cref="Decal"/> draws from.</summary>
    public SceneNode[] Dials { get; set; } = [];

    internal override Box Bounds => mesh == null ? default
        : Bones.Length == 0 ? mesh.Bounds
        : new(mesh.Bounds.Min - mesh.Bounds.Size / 4, mesh.Bounds.Max + mesh.Bounds.Size / 4); // limbs reach out

    protected internal override void CollectMade(List<Made> into)
    {
        if (Mesh != null)
            into.Add(Mesh);
        if (FarMesh != null)
            into.Add(FarMesh);
        foreach (var material in Materials)
            if (material.Pattern != null)
                into.Add(material.Pattern);
    }

    /// <summary>Hangs a node for each bone below the given one, each at its rest place, and follows them.</summary>
    public SceneNode[] GrowBones(SceneNode under)
    {
        var nodes = new SceneNode[Mesh!.Bones.Count];
        for (var i = 0; i < nodes.Length; i++)
        {
            var bone = Mesh.Bones[i];
            nodes[i] = new(bone.Name, bone.Place.X, bone.Place.Y, bone.Place.Z);
            (bone.Parent < 0 ? under : nodes[bone.Parent]).Add(nodes[i]);
        }
        return Bones = nodes;
    }
}

/// <summary>A flat picture in the scene, 100 of its units to one of the scene. On a canvas it is drawn in the tree's order.</summary>
public sealed class SpriteRenderer : FlatRenderer, IPictured
{
    Sprite? sprite;

    /// <summary>The last sprite that could be drawn.</summary>
    internal Sprite? Shown;

    public SpriteRenderer() { }

    public SpriteRenderer(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            // the frames of a flip-book have one size
            var same = value?.Size == sprite?.Size && value?.Pivot == sprite?.Pivot;
            sprite = value;
            if (!same)
                Sight.MarkStale(this);
        }
    }

    public Colour Colour { get; set; } = Colour.White;

    internal override Box Bounds
    {
        get
        {
            if (sprite == null)
                return default;
            var size = sprite.Size / (Canvas == null ? 100 : 1);
            var min = new Vector3(-sprite.Pivot * size, 0);
            return new(min, min + new Vector3(size, 0));
        }
    }

    protected internal override void CollectMade(List<Made> into)
    {
        if (Sprite != null)
            into.Add(Sprite.Picture);
    }
}

/// <summary>Shows the text on its rectangle in the scene, where there is no canvas: on a sign, or on a machine.</summary>
public sealed class SceneText : FlatRenderer
{
    internal UiText? Text => Get<UiText>();

    internal override Box Bounds => new(new(Rect.Min, 0), new(Rect.Max, 0));
}

/// <summary>The one light: warm, from the front right, with soft shadows. Its node's forward axis is where it shines.</summary>
public sealed class Sun : Component
{
    public Colour Colour { get; set; } = Colour.Hex("FFF0D6");
    public Colour Sky { get; set; } = Colour.Hex("E6E3E6");
    public Colour Bounce { get; set; } = Colour.Hex("F2CDA6");

    /// <summary>The depth of the view up to which things have shadows: the less, the sharper they are.</summary>
    public float ShadowReach { get; set; } = 42;

    internal Light Light => new(Node.Forward, Colour, Sky, Bounce);

    static readonly Sun common = new();

    /// <summary>Where no sun stands it shines from the viewer's upper right.</summary>
    internal static Light Beside(Quaternion viewer) =>
        new(Vector3.Transform(Vector3.Normalize(new(-0.5f, -0.8f, 0.9f)), viewer), common.Colour, common.Sky, common.Bounce);

    protected internal override void OnActive() => Sight.Suns.Add(this);
    protected internal override void OnInactive() => Sight.Suns.Remove(this);
}
