namespace KAVRO.Race;

/// <summary>The kinds of race.</summary>
public enum TOnline { None, Run1, Run2 }
