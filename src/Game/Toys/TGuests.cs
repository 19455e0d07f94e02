namespace KAVRO.Toys;

/// <summary>The kinds of visit to somebody else's home.</summary>
public enum TGuests { None, Default }
