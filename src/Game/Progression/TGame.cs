namespace KAVRO.Progression;

/// <summary>The games with levels: running and jumping, a fight with spells, smashing fruit.</summary>
public enum TGame { None, Bramblit, Valorbout, Crushwick }
