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

    protected readonly record struct Model(string Name, Pose Pose);

    protected sealed record Element(TCustomizationElement Kind, Type Items)
    {
        /// <summary>By item, like all that follows.</summary>
        public required int[] Prices { get; init; }
        public int[] Levels { get; init; } = [];
        public bool[] Adverts { get; init; } = [];
        public Model[] Models { get; init; } = [];

        public Pose View { get; init; }
        public Pose CameraAtUse { get; init; }

        /// <summary>Where the pet stands when it uses the item; the piece that is on show may decide.</summary>
        public Func<Enum, Pose>? PetAtUse { get; init; }
    }

    /// <summary>A room's wallpaper: five papers, no model.</summary>
    protected static Element Paper<TItems>(string adverts, Pose view) => new(TCustomizationElement.Wallpaper, typeof(TItems))
    {
        Prices = [0, 40, 60, 80, 100], Adverts = Flags(adverts), View = view,
    };

    /// <summary>
    /// A piece of furniture: five looks of one model, then one made of fruit and one from the sea. From the fifth
    /// on they need the given level.
    /// </summary>
    protected static Element Piece<TItems>(TCustomizationElement kind, int level, string adverts, Pose first, Pose fruit, Pose sea, Pose view)
    {
        Model common = new(kind + "Default", first);
        return new(kind, typeof(TItems))
        {
            Prices = [0, 40, 60, 80, 100, 120, 150], Levels = [0, 0, 0, 0, level, level, level], Adverts = Flags(adverts), View = view,
            Models = [common, common, common, common, common, new(kind + "Fruit", fruit), new(kind + "Sea", sea)],
        };
    }

    /// <summary>A mark for each item that an advert may open.</summary>
    protected static bool[] Flags(string marks) => [.. marks.Select(mark => mark != '-')];

    protected static T ByEdition<T>(T dog, T other) => SettingsGameEngineBase.GetTMossgrove() == TMossgrove.Barkwell ? dog : other;

    internal abstract TCustomization Target { get; }

    protected abstract Element[] Elements { get; }

    Element? Find(TCustomizationElement tElement) => Array.Find(Elements, element => element.Kind == tElement);

    internal IEnumerable<CatalogueEntry> Catalogue() =>
        from element in Elements
        from number in Enumerable.Range(0, element.Prices.Length)
        let item = (Enum)Enum.ToObject(element.Items, number)
        let model = element.Models.ElementAtOrDefault(number)
        let aside = element.PetAtUse == null ? default : element.PetAtUse(item).Place - element.PetAtUse((Enum)Enum.ToObject(element.Items, 0)).Place
        let turn = new Vector3(model.Pose.TurnX, model.Pose.TurnY, model.Pose.TurnZ)
        select new CatalogueEntry(element.Kind, item, number, model.Name, model.Pose.Place, turn, aside);

    // --- what they say

    public CustomizationInfo? GetCustomizationInfo(TCustomizationElement tElement, Enum tItem)
    {
        if (Find(tElement) is not { } element)
            return null;
        var index = Convert.ToInt32(tItem);
        var model = element.Models.ElementAtOrDefault(index);
        return new(Target, tElement, tItem)
        {
            material = tElement == TCustomizationElement.Head ? null : tItem.ToString(),
            prefab = model.Name,
            position = model.Pose.Place,
            rotation = model.Pose.Turning,
            opened = IfItemOpened(tItem),
            price = element.Prices[index],
            openForAdv = element.Adverts.ElementAtOrDefault(index),
            lvl = element.Levels.ElementAtOrDefault(index),
        };
    }

    public List<TCustomizationElement> GetAvailableElementsForCustomization() => [.. Elements.Select(element => element.Kind)];

    /// <summary>As many as have a price: another edition may offer fewer than there are names.</summary>
    public List<Enum>? GetAvailableItems(TCustomizationElement tElement) =>
        Find(tElement) is { } element ? [.. Enum.GetValues(element.Items).Cast<Enum>().Take(element.Prices.Length)] : null;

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
        var first = (Enum)Enum.ToObject(element.Items, 0);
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
