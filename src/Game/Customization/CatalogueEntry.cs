namespace KAVRO.Customization;

/// <summary>An item, for those who make its things.</summary>
/// <param name="Model">None for what only paints something that is there.</param>
/// <param name="Turn">In degrees.</param>
/// <param name="Aside">How far the pet stands from where it uses the element's first item.</param>
sealed record CatalogueEntry(
    TCustomizationElement Kind, Enum Item, string? Model, Vector3 Place, Vector3 Turn, Vector3 Aside);
