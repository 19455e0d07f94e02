namespace KAVRO.Customization;

/// <summary>What can be given another look: the pet and the rooms.</summary>
public enum TCustomization { None, Player, Bathroom, Bedroom, Kitchen, Nursery, Yard }
