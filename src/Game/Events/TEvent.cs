namespace KAVRO.Events;

/// <summary>The short games that are played in the home against the clock.</summary>
public enum TEvent { None, Balloons, Hockey, Memory, Coloring, Butterflies, Guess, Search, Jam }
