namespace KAVRO.Engine;

/// <summary>A ribbon that a moving node draws behind itself. Lengths are those of its node.</summary>
public sealed class Trail : FlatRenderer, ITinted
{
    readonly record struct Mark(Vector3 Place, float Width, double Time);

    Mark[] marks = new Mark[64];
    int first;
    int count;

    /// <summary>A picture laid along it once, its right end at the node; plain without one.</summary>
    public Sprite? Sprite { get; set; }

    public float Width { get; set; } = 1;

    /// <summary>Seconds until a place of it has faded.</summary>
    public float Life { get; set; } = 0.4f;

    /// <summary>A node that moves farther than this in one frame was put there, and hasn't flown.</summary>
    public float Leap { get; set; } = float.MaxValue;

    /// <summary>From the node to the end, in equal steps.</summary>
    public Colour[] Colours { get; set; } = [Colour.White, Colour.White.WithAlpha(0)];
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>From 0 (paint) to 1 (light added to what is behind).</summary>
    public float Glow { get; set; }

    public void Clear() => count = 0;

    protected internal override void OnActive()
    {
        base.OnActive();
        Clear();
    }

    protected internal override void CollectMade(List<Made> into)
    {
        if (Sprite != null)
            into.Add(Sprite.Picture);
    }

    /// <summary>It reaches back to where the node was: measured anew with each step.</summary>
    internal override Box Bounds
    {
        get
        {
            var reach = Width;
            if (count > 1)
                reach += Vector3.Distance(At(0).Place, At(count - 1).Place) * 2 / Math.Max(Sight.Growth(Node.WorldMatrix), 1e-6f);
            return new(new(-reach), new(reach));
        }
    }

    ref Mark At(int age) => ref marks[(first - age + marks.Length) % marks.Length];

    protected internal override void OnLate()
    {
        while (count > 0 && Clock.Now - At(count - 1).Time > Life)
            count--;
        var place = Node.Position;
        var growth = Sight.Growth(Node.WorldMatrix);
        if (count > 0 && At(0).Place == place)
            return;
        if (count > 0 && Vector3.Distance(At(0).Place, place) > Leap * growth)
            Clear();
        first = (first + 1) % marks.Length;
        count = Math.Min(count + 1, marks.Length);
        marks[first] = new(place, Width * growth, Clock.Now);
        Sight.MarkStale(this);
    }

    internal void Draw(Quads quads, Vector3 forward, float opacity, Sprite plain)
    {
        var sprite = Sprite ?? plain;
        for (var i = 0; i + 1 < count; i++)
        {
            ref var near = ref At(i);
            ref var far = ref At(i + 1);
            float a = Age(near), b = Age(far);
            // thinner towards its end
            quads.AddBand(near.Place, Side(i) * (near.Width * (1 - a)), a, Paint(a), far.Place, Side(i + 1) * (far.Width * (1 - b)), b, Paint(b), sprite);
        }

        // pieces meet in one line across the ribbon
        Vector3 Side(int i)
        {
            var aside = Vector3.Cross(At(Math.Max(i - 1, 0)).Place - At(Math.Min(i + 1, count - 1)).Place, forward);
            return aside.LengthSquared() < 1e-12f ? default : Vector3.Normalize(aside) / 2;
        }

        float Age(in Mark mark) => Math.Clamp((float)(Clock.Now - mark.Time) / Life, 0, 1);
        uint Paint(float age) => Quads.Pack(Particles.Along(Colours, age) * Colour, opacity, Glow);
    }
}
