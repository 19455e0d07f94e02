namespace KAVRO.Customization;

/// <summary>
/// The looks of one target: what there is, what the player opened, and which one is on show. A look is a value of
/// its element's own enumeration; its name is also that of its material and of its stored keys. Each target gives
/// the tables, and the first look of each element is the one to begin with.
/// </summary>
public abstract class SettingsCustomizationBase : SettingsBase
{
    public enum JsonItem { Open }

    /// <summary>One look, as it was when asked for.</summary>
    public sealed class CustomizationInfo(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem)
    {
        /// <summary>None for hats, which have one look only.</summary>
        public string? material;

        /// <summary>The model to place; none for what only paints something that is there.</summary>
        public string? prefab;

        public Vector3 position;
        public Quaternion rotation;
        public bool opened;

        /// <summary>In coins; 0 is free.</summary>
        public int price;

        public bool openForAdv;

        /// <summary>The player's level from which it can be opened.</summary>
        public int lvl;

        public readonly Enum tItem = tItem;
        public readonly TCustomizationElement tElement = tElement;
        public readonly TCustomization tCustomization = tCustomization;

        public TCustomization GetTCustomization() => tCustomization;
        public TCustomizationElement GetTElement() => tElement;
        public Enum GetTItem() => tItem;
    }

    /// <summary>Where camera and pet go for an element of a room. All zero where the pet can't use it.</summary>
    public sealed class ElementInfo
    {
        public Vector3 cameraActivatePosition;
        public Vector3 playerActivatePosition;
        public Vector3 cameraCustomizationPosition;
        public Quaternion cameraActivateRotation;
        public Quaternion playerActivateRotation;
        public Quaternion cameraCustomizationRotation;
    }

    // --- the tables

    /// <summary>A place, and a turn in degrees.</summary>
    protected readonly record struct Pose(float X, float Y, float Z, float TurnX, float TurnY, float TurnZ)
    {
        public Vector3 Place => new(X, Y, Z);

        /// <summary>Only a pose that was given turns anything.</summary>
        public Quaternion Turning => this == default ? default : Turn.Euler(TurnX, TurnY, TurnZ);
    }

    /// <summary>One look and what it takes to open it.</summary>
    /// <param name="Price">In coins; 0 is free.</param>
    /// <param name="Level">The player's level from which it can be opened.</param>
    /// <param name="Model">The model to place, if it has its own.</param>
    /// <param name="Pose">Where that stands.</param>
    protected sealed record Look(
        Enum Item, int Price, int Level = 0, bool ForAdvert = true, string? Model = null, Pose Pose = default);

    protected sealed record Element(TCustomizationElement Kind, Look[] Looks)
    {
        /// <summary>Where the camera stands while looks are tried on.</summary>
        public Pose View { get; init; }

        /// <summary>Where the camera stands while the pet uses the item.</summary>
        public Pose CameraAtUse { get; init; }

        /// <summary>Where the pet stands when it uses the item; the piece that is on show may decide.</summary>
        public Func<Enum, Pose>? PetAtUse { get; init; }

        public Type Items => Looks[0].Item.GetType();
    }

    /// <summary>A piece of furniture. All looks that name no model of their own share the common one.</summary>
    /// <param name="place">Where that stands.</param>
    protected static Element Piece(TCustomizationElement kind, Pose place, Look[] looks) => new(kind, Array.ConvertAll(
        looks, look => look.Model != null ? look : look with { Model = $"{kind}Default", Pose = place }));

    protected static T ByEdition<T>(T dog, T other) => SettingsGameEngineBase.GetTMossgrove() == TMossgrove.Barkwell ? dog : other;

    internal abstract TCustomization Target { get; }

    protected abstract Element[] Elements { get; }

    Element? Find(TCustomizationElement tElement) => Array.Find(Elements, element => element.Kind == tElement);

    internal IEnumerable<CatalogueEntry> Catalogue() =>
        from element in Elements
        from look in element.Looks
        let aside = element.PetAtUse is { } stand ? stand(look.Item).Place - stand(element.Looks[0].Item).Place : default
        let turn = new Vector3(look.Pose.TurnX, look.Pose.TurnY, look.Pose.TurnZ)
        select new CatalogueEntry(element.Kind, look.Item, look.Model, look.Pose.Place, turn, aside);

    // --- what they say

    public CustomizationInfo? GetCustomizationInfo(TCustomizationElement tElement, Enum tItem)
    {
        if (Array.Find(Find(tElement)?.Looks ?? [], look => look.Item.Equals(tItem)) is not { } look)
            return null;
        return new(Target, tElement, tItem)
        {
            material = tElement == TCustomizationElement.Head ? null : tItem.ToString(),
            prefab = look.Model,
            position = look.Pose.Place,
            rotation = look.Pose.Turning,
            opened = IfItemOpened(tItem),
            price = look.Price,
            openForAdv = look.ForAdvert,
            lvl = look.Level,
        };
    }

    public List<TCustomizationElement> GetAvailableElementsForCustomization() => [.. Elements.Select(element => element.Kind)];

    /// <summary>Another edition may offer fewer than there are names.</summary>
    public List<Enum>? GetAvailableItems(TCustomizationElement tElement) =>
        Find(tElement) is { } element ? [.. element.Looks.Select(look => look.Item)] : null;

    public ElementInfo? GetElementInfo(TCustomizationElement tElement)
    {
        if (Target == TCustomization.Player || Find(tElement) is not { } element)
            return null;
        var pet = element.PetAtUse?.Invoke(GetCurrentCustomization(tElement)!) ?? default;
        return new()
        {
            cameraActivatePosition = element.CameraAtUse.Place, cameraActivateRotation = element.CameraAtUse.Turning,
            playerActivatePosition = pet.Place, playerActivateRotation = pet.Turning,
            cameraCustomizationPosition = element.View.Place, cameraCustomizationRotation = element.View.Turning,
        };
    }

    public Enum? GetCurrentCustomization(TCustomizationElement tElement)
    {
        if (Find(tElement) is not { } element)
            return null;
        var first = element.Looks[0].Item;
        return ItemOf(element.Items, GetPref(tElement, first.ToString())) ?? first;
    }

    public CustomizationInfo? GetCustomizationInfoCurrent(TCustomizationElement tElement) =>
        GetCurrentCustomization(tElement) is { } tItem ? GetCustomizationInfo(tElement, tItem) : null;

    public bool IfCurrentCustomization(TCustomizationElement tElement, Enum tItem) => tItem.Equals(GetCurrentCustomization(tElement));

    public bool IfItemOpened(Enum tItem) => GetPref<Json>(tItem)?.GetField(JsonItem.Open, false) ?? false;

    public void SaveMakeCustomizationActive(TCustomizationElement tElement, Enum tItem) => SetPref(tElement, tItem.ToString());

    public void SaveMakeCustomizationOpened(Enum tItem) => SetPref(tItem, new Json().AddField(JsonItem.Open, true));

    /// <summary>The element's item of that name, whatever its case; numbers are no names.</summary>
    internal Enum? ItemOf(TCustomizationElement tElement, string name) => Find(tElement) is { } element ? ItemOf(element.Items, name) : null;

    static Enum? ItemOf(Type items, string? name) =>
        Array.Find(Enum.GetNames(items), known => known.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } known
            ? (Enum)Enum.Parse(items, known) : null;
}
