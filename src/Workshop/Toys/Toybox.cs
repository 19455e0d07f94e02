/*
 * Finds toys and their items by name, and makes their models, meshes and pictures on first
 * request. Results stay in concurrent dictionaries, so later requests for the same key get the
 * same object. For a picture, Icon or Portrait builds a figure or an item, shows it in the
 * close-up and has it photographed from the angle that ShotOf picks. Names beginning with "Skin"
 * lead to toys, others to the merged table of weapons and hats.
 */
using System.Collections.Concurrent;

namespace KAVRO.Workshop;

/// <summary>All toys and their things by name. The skin of a toy is "Skin" and its kind.</summary>
public static partial class Toybox
{
    const float IconSize = 200;
    const float IconFineness = 1.1f;

    static readonly ConcurrentDictionary<string, ToyModel> models = [];
    static readonly ConcurrentDictionary<string, ToyMeshes> meshes = [];
    /// <summary>
    /// Icons and portraits share this. A portrait's key joins skin, colour and accessory, such as
    /// "SkinBear2Mustache", and so differs from a plain name.
    /// </summary>
    static readonly ConcurrentDictionary<(string, int), Sprite> icons = [];

    static readonly Dictionary<string, ToyThing> things = new(ToyWeapons.All.Concat(ToyHats.All));

    public static string[] Friends { get; } = [.. Plush.Kinds.Keys];
    public static string[] Monsters { get; } = [.. Monster.Kinds.Keys];
    public static string[] Weapons { get; } = [.. ToyWeapons.All.Keys];
    public static string[] Accessories { get; } = [.. ToyHats.All.Keys];

    /// <summary>The photograph of an item, or of a toy in a skin.</summary>
    public static Sprite Icon(string name, int colour) => icons.GetOrAdd((name, colour), _ =>
        Photographer.Sprite(
            $"ToyIcon{name}{colour}", () => CloseUp.Show(Sitter(name, colour)), IconSize, IconSize, ShotOf(name)));

    /// <summary>The photograph of a toy with what it wears on its head.</summary>
    public static Sprite Portrait(string skin, int colour, string accessory, int accessoryColour) => icons.GetOrAdd(
        ($"{skin}{colour}{accessory}", accessoryColour), _ => Photographer.Sprite(
            $"ToyPortrait{skin}{colour}{accessory}{accessoryColour}",
            () => CloseUp.Show(Dressed(skin, colour).Wear(accessory, accessoryColour).Node), IconSize, IconSize, ShotOf(skin)));

    /// <summary>
    /// Cuts off the first four letters to get the kind: "SkinBear" makes a "Bear". The turn is
    /// cleared last, so that the shot alone sets the angle.
    /// </summary>
    static ToyFigure Dressed(string skin, int colour)
    {
        var figure = new ToyFigure(skin["Skin".Length..]).Wear(skin, colour);
        figure.Node.LocalRotation = Quaternion.Identity;
        return figure;
    }

    /// <summary>
    /// Friends are looked up before monsters, so a friend would win if both had the kind. A failure
    /// is not stored.
    /// </summary>
    internal static ToyModel Model(string kind) => models.GetOrAdd(kind, _ =>
        Plush.Kinds.TryGetValue(kind, out var sculpt) || Monster.Kinds.TryGetValue(kind, out sculpt)
            ? sculpt()
            : throw new ArgumentException($"There is no toy \"{kind}\"."));

    /// <summary>Where it is worn.</summary>
    public static ToyFit FitOf(string name) => Find(name).Fit;

    /// <summary>
    /// The key has no colour, as colours change the material and not the mesh.
    /// </summary>
    internal static ToyMeshes Meshes(string name) => meshes.GetOrAdd(name, _ => Find(name) is { Fit: ToyFit.Hand } weapon
        ? ToyMeshes.Of(name, ToyMeshes.WeaponTriangles, weapon.Sculpt().Scale(ToyWeapons.Oversize))
        : ToyMeshes.Of(name, ToyMeshes.HatTriangles, Find(name).Sculpt()));

    static ToyThing Find(string name) =>
        things.GetValueOrDefault(name) ?? throw new ArgumentException($"There is no toy item \"{name}\".");

    /// <summary>
    /// The colour indexes the material array, so a number beyond the item's colours throws.
    /// </summary>
    static SceneNode Sitter(string name, int colour)
    {
        if (name.StartsWith("Skin"))
            return Dressed(name, colour).Node;
        var item = new ToyItem(name);
        item.Renderer.Materials = [Colours(name)[colour]];
        // what is long lies across its cell, and is the larger for it
        if (item.Fit == ToyFit.Hand)
            item.Node.LocalEuler = name.StartsWith("Shield") ? new(12, 0, -8) : new(0, 0, 40);
        return item.Node;
    }

    /// <summary>
    /// Portraits pass the skin, so they get the second angle whatever is worn.
    /// </summary>
    static Shot ShotOf(string name) => Accessories.Contains(name) && name is not ("GlassesA" or "Mustache")
        ? new() { Pitch = 24, Yaw = 150, Fineness = IconFineness }
        : new() { Pitch = 6, Yaw = 168, Fineness = IconFineness };
}
