namespace KAVRO.Engine;

/// <summary>Whatever has a colour that fades and alarms can change.</summary>
public interface ITinted
{
    Colour Colour { get; set; }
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

    /// <summary>Whether a camera drew it, or would have, in the last frame.</summary>
    public abstract bool Seen { get; }
}

/// <summary>A mesh with a material for each of its slots.</summary>
public sealed class MeshRenderer : Renderer
{
    public MeshRenderer() { }

    public MeshRenderer(Mesh mesh, params Material[] materials) => (Mesh, Materials) = (mesh, materials);

    public Mesh? Mesh { get; set; }

    /// <summary>May be replaced one by one; a slot without one wears the last.</summary>
    public Material[] Materials { get; set; } = [];

    /// <summary>The nodes that move the mesh's bones, in the mesh's order; empty for stiff things.</summary>
    public SceneNode[] Bones { get; set; } = [];

    public override bool Seen => Mesh != null && Views.Sees(Node, Mesh.Bounds);

    protected internal override void CollectMade(List<Made> into)
    {
        if (Mesh != null)
            into.Add(Mesh);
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
public sealed class SpriteRenderer : Renderer, ITinted
{
    public SpriteRenderer() { }

    public SpriteRenderer(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }
    public Colour Colour { get; set; } = Colour.White;
    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;
    public int Order { get; set; }

    public override bool Seen
    {
        get
        {
            if (Sprite == null)
                return false;
            var min = new Vector3(-Sprite.Pivot * Sprite.Size / 100, 0);
            return Views.Sees(Node, new(min, min + new Vector3(Sprite.Size / 100, 0)));
        }
    }

    protected internal override void CollectMade(List<Made> into)
    {
        if (Sprite != null)
            into.Add(Sprite.Picture);
    }
}

/// <summary>The one light: warm, from the front right, with soft shadows. Its node's forward axis is where it shines.</summary>
public sealed class Sun : Component
{
    public Colour Colour { get; set; } = Colour.Hex("FFF0D6");
    public Colour Sky { get; set; } = Colour.Hex("BFD9F2");
    public Colour Bounce { get; set; } = Colour.Hex("E8C7A0");
}

/// <summary>What the cameras see, worked out when somebody asks.</summary>
static class Views
{
    public static bool Sees(SceneNode node, Box bounds)
    {
        if (!node.Object.ActiveInHierarchy)
            return false;
        var centre = node.ToWorld(bounds.Centre);
        var scale = Vector3.Abs(node.WorldScale);
        var radius = bounds.Size.Length() / 2 * Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        foreach (var camera in World.All<Camera>())
        {
            if (!camera.Seeing || (camera.Layers >> node.Object.Layer & 1) == 0)
                continue;
            var view = camera.ToViewport(centre);
            if (view.Z < -radius || view.Z > camera.Far + radius)
                continue;
            var half = camera.HalfView(Math.Max(view.Z, camera.Near));
            float x = radius / half.X / 2, y = radius / half.Y / 2;
            if (view.X > -x && view.X < 1 + x && view.Y > -y && view.Y < 1 + y)
                return true;
        }
        return false;
    }
}
