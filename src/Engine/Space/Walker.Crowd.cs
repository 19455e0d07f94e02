namespace KAVRO.Engine;

// what moves a walker against its will: pushes, and the others
partial class Walker
{
    /// <summary>The part of a push that is lost in a second, were it lost evenly: a push of 3.5 carries one unit far.</summary>
    const float ShoveFade = 3.5f;
    const float SlowestShove = 0.05f;

    /// <summary>How quickly an overlap is undone, in overlaps a second.</summary>
    const float PartingRate = 12;
    const float SameFloor = 1;

    static readonly List<Walker> crowd = [];
    Vector2 shove;

    /// <summary>Walkers with a radius keep apart from each other.</summary>
    public float Radius { get; set; }

    /// <summary>Adds a velocity along the floor that fades. It never carries off the floor.</summary>
    public void Push(Vector3 velocityChange) => shove += Flat(velocityChange);

    protected internal override void OnActive() => crowd.Add(this);
    protected internal override void OnInactive() => crowd.Remove(this);

    void GiveWay()
    {
        var step = (shove + Overlap() * PartingRate) * Clock.Delta;
        shove = shove.Length() < SlowestShove ? default : shove * (1 - ShoveFade * Clock.Delta);
        if (step != Vector2.Zero)
            Stand(Floor.Nearest(Flat(Node.Position) + step), Feet);
    }

    /// <summary>The way out of all that it stands in.</summary>
    Vector2 Overlap()
    {
        var sum = Vector2.Zero;
        if (Radius <= 0)
            return sum;
        foreach (var other in crowd)
        {
            if (other == this || other.Radius <= 0 || MathF.Abs(other.Feet - Feet) > SameFloor)
                continue;
            var away = Flat(Node.Position - other.Node.Position);
            var distance = away.Length();
            var depth = Radius + other.Radius - distance;
            if (depth > 0)
                sum += depth * (distance > 1e-4f ? away / distance : OwnSide());
        }
        return sum;
    }

    /// <summary>Those who stand on one spot part in different directions.</summary>
    Vector2 OwnSide()
    {
        var (sin, cos) = MathF.SinCos(crowd.IndexOf(this) * 2.4f);
        return new(cos, sin);
    }
}
