namespace KAVRO.Toys;

/// <summary>The rooms in which toys fight.</summary>
public enum TRoom { None, Bathroom, Bedroom, Kitchen, Nursery, Yard }
