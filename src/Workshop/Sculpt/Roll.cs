namespace KAVRO.Workshop;

/// <summary>Woven cloth round an axis: its pattern runs on without a gap, and ends only at a seam.</summary>
/// <param name="Round">How much cloth goes round once. Tiles must fit into it a whole number of times.</param>
public readonly record struct Roll(Vector3 From, Vector3 To, float Round)
{
    /// <summary>A place on the seam, and the way from there into this cloth. Without one it takes what others leave.</summary>
    public (Vector3 Place, Vector3 Into)? Seam { get; init; }

    public Roll Mirror()
    {
        var over = new Vector3(-1, 1, 1);
        return new(From * over, To * over, Round) { Seam = Seam is var (place, into) ? (place * over, into * over) : null };
    }

    /// <summary>Below 0 on the far side of the seam.</summary>
    internal float Side(Vector3 place) => Seam is var (on, into) ? Vector3.Dot(place - on, into) : 1;

    /// <param name="beside">A place near by: the cloth isn't parted between the two.</param>
    internal Vector2 At(Vector3 place, Vector3 beside)
    {
        var turn = TurnOf(place);
        turn += MathF.Round(TurnOf(beside) - turn);
        return new(turn * Round, Vector3.Dot(place - From, Vector3.Normalize(To - From)));
    }

    /// <summary>A whole turn is 1; the front is 0.</summary>
    float TurnOf(Vector3 place)
    {
        var along = Vector3.Normalize(To - From);
        var aside = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ));
        var off = place - From;
        return MathF.Atan2(Vector3.Dot(off, aside), Vector3.Dot(off, Vector3.Cross(aside, along))) / MathF.Tau;
    }
}
