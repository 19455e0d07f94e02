/*
 * Names the layers and sorting layers and writes them to scene objects and sprite renderers.
 * Sorting layers pass between TSortingLayer and the renderer's SortingLayer by name, while object
 * layers are stored as plain numbers. The overloads for nodes and enum values lead to the few that
 * do the writing. The shared isDebugMode decides whether those also log a missing name; it doesn't
 * change what they assign.
 */
namespace KAVRO.Framework;

/// <summary>The layers of scene objects that cameras and rays choose by.</summary>
public enum TLayer
{
    /// <summary>
    /// These numbers are what an object's Layer holds. Keep new ones within 0 to 31, since the ray
    /// helpers keep just the low five bits: 40 would be searched as 8.
    /// </summary>
    Default = 0,
    TransparentFX = 1,
    IgnoreRaycast = 2,
    Water = 4,
    UI = 5,
    CastleRoomSubstrate = 8,
    UiParticle = 9,
    EffectWorld = 10,
}

/// <summary>The order of flat things that the game names by value; sprites know some more by name.</summary>
public enum TSortingLayer
{
    /// <summary>
    /// GetSortingLayer answers with this when the renderer's layer has no namesake here. Members
    /// are matched by name, so their numbers needn't agree with SortingLayer, but their spelling
    /// must.
    /// </summary>
    None,
    Default,
    LevelBack,
    LevelBackEffect,
    LevelBackAfter,
    LevelBackAfterEffect,
    LevelMid,
    LevelMidEffect,
    Character,
    CharacterEffect,
    LevelFront,
    LevelFrontEffect,
    UiEffects,
}

public static class KAVRO_HelperLayers
{
    /// <summary>Names that don't exist are then told in the log.</summary>
    public static bool isDebugMode { get; private set; }

    public static void ActivateDebugMode(bool onlyEditor)
    {
        isDebugMode = !onlyEditor;
        Log.Warning("KAVRO_HelperLayers DebugMode Active.\r\n\r\n");
    }

    // --- sorting

    public static TSortingLayer GetSortingLayer(SpriteRenderer renderer) =>
        EnumExtensions<TSortingLayer>.Parse(renderer.SortingLayer.ToString(), TSortingLayer.None);

    public static void SetSortingLayer(SpriteRenderer renderer, TSortingLayer sortinglayer) =>
        SetSortingLayer(renderer, sortinglayer.ToString());

    public static void SetSortingLayer(SpriteRenderer renderer, TSortingLayer sortinglayer, int order) =>
        SetSortingLayer(renderer, sortinglayer.ToString(), order);

    /// <summary>An unknown name is "Default".</summary>
    public static void SetSortingLayer(SpriteRenderer renderer, string sortinglayer)
    {
        // The match heeds case. Digits are parsed too, so a number in text is assigned as a value,
        // yet the debug check reports it because it looks for names.
        renderer.SortingLayer = Enum.TryParse<SortingLayer>(sortinglayer, out var layer) ? layer : SortingLayer.Default;
        if (isDebugMode)
            CheckSortingLayerName(sortinglayer);
    }

    public static void SetSortingLayer(SpriteRenderer renderer, string sortinglayer, int order)
    {
        SetSortingLayer(renderer, sortinglayer);
        renderer.Order = order;
    }

    public static void CheckSortingLayerName(string sortinglayer)
    {
        if (!Enum.IsDefined(typeof(SortingLayer), sortinglayer))
            Log.Warning($"Sorting Layer Name Absent: ({sortinglayer}).\r\n\r\n");
    }

    public static string[] GetSortingLayerNames() => Enum.GetNames<SortingLayer>();
    /// <summary>
    /// Names and values both come sorted by value, so an index here fits the same index in
    /// GetSortingLayerNames.
    /// </summary>
    public static int[] GetSortingLayerUniqueIds() => Array.ConvertAll(Enum.GetValues<SortingLayer>(), l => (int)l);

    // --- layers

    public static void SetLayer(SceneNode target, TLayer layer) => SetLayer(target.Object, layer);
    public static void SetLayer(SceneNode target, int layerId) => SetLayer(target.Object, layerId);

    /// <summary>A layer without a name leaves the object where it is.</summary>
    public static void SetLayer(SceneObject target, TLayer layer)
    {
        if (Enum.IsDefined(layer))
            target.Layer = (int)layer;
        else if (isDebugMode)
            Log.Warning($"Layer Name Absent: ({layer}). Object Name({target.Name})\r\n\r\n");
    }

    public static void SetLayer(SceneObject target, int layerId)
    {
        if (isDebugMode && !Enum.IsDefined((TLayer)layerId))
            Log.Warning($"Layer Name Absent: ({layerId}). Object Name({target.Name})\r\n\r\n");
        // Unlike the TLayer overload, this one assigns a number without a name: 3 is stored here,
        // while (TLayer)3 would leave the object unchanged.
        target.Layer = layerId;
    }
}
