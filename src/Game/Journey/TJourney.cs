namespace KAVRO.Journey;

/// <summary>Exploring the maps, and collecting toys.</summary>
public enum TJourney { None, Journey1, Journey2 }
