namespace KAVRO.Engine;

// from one floor to another
partial class Walker
{
    /// <summary>So near to its start a walker is on a link; several may be crowding there.</summary>
    const float LinkReach = 0.6f;

    /// <summary>The way round that is worth taking to avoid a closed link.</summary>
    const float ClosedLinkDetour = 6;
    const float DropSpeed = 9;

    FloorLink? nextLink;
    Vector3 leapFrom;
    float leapt;

    /// <summary>What is left to fall after a link was completed early.</summary>
    float drop;

    /// <summary>The link that it stands or flies on.</summary>
    public FloorLink? Link { get; private set; }

    /// <summary>Off, it waits on a link until this is switched on. It crosses at its <see cref="Speed"/>.</summary>
    public bool CrossesLinks { get; set; } = true;

    /// <summary>Leaves the link where it is, comes down on the floor and goes on its way.</summary>
    public void CompleteLink()
    {
        if (Link is not { } link)
            return;
        Link = null;
        speed = 0;
        var at = Floor.Nearest(Flat(Node.Position));
        drop = Math.Max(0, Feet - Floor.Height(at, link.End.Y));
        Stand(at, link.End.Y);
        FindWay();
    }

    static FloorLink? FindLink(Vector2 start, Vector2 end)
    {
        FloorLink? best = null;
        var least = float.PositiveInfinity;
        foreach (var link in FloorLink.All)
        {
            var length = Vector2.Distance(start, Flat(link.Start)) + (link.Open ? 0 : ClosedLinkDetour);
            if (length >= least || !Floor.Find(start, Flat(link.Start), trial) || !Floor.Find(Flat(link.End), end, trial))
                continue;
            best = link;
            least = length;
        }
        return best;
    }

    void EnterLink()
    {
        if (nextLink is not { Open: true } link || Stopped || Speed <= 0
            || Vector2.Distance(Flat(Node.Position), Flat(link.Start)) > LinkReach)
            return;
        Link = link;
        nextLink = null;
        leapFrom = Node.Position;
        leapt = 0;
        drop = 0;
        shove = default;
    }

    void Cross(FloorLink link)
    {
        pushed = false;
        velocity = default;
        if (!CrossesLinks)
            return;
        var to = link.End + Hover * Vector3.UnitY;
        leapt = Math.Min(1, leapt + Speed * Clock.Delta / Vector3.Distance(leapFrom, to));
        Node.Position = Vector3.Lerp(leapFrom, to, leapt) + 4 * link.Arc * leapt * (1 - leapt) * Vector3.UnitY;
        if (leapt == 1)
            CompleteLink();
    }

    void Land()
    {
        if (drop == 0)
            return;
        var feet = Feet;
        drop = Math.Max(0, drop - DropSpeed * Clock.Delta);
        Stand(Flat(Node.Position), feet);
    }
}
