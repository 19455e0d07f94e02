namespace KAVRO.Home;

/// <summary>
/// No hat fits between pillow and headboard, so it hops onto the foot of the bed as the pet jumps in, and back onto
/// its head as it jumps out. What hops is a stand-in; the hat itself only hides.
/// </summary>
public sealed class HatPeg : HipsFollower
{
    /// <summary>Hips that are nearer than this to the middle of the bed are on their way to the pillow.</summary>
    const float InBed = 4;

    const float HopSeconds = 0.35f;
    const float HopHeight = 1.5f;
    const float SizeOnPeg = 0.75f;

    readonly Vector3 bed;
    readonly Vector3 peg;
    readonly MeshRenderer standIn = new() { Visible = false };

    /// <summary>Carries the stand-in as the head bone carries the hat.</summary>
    readonly SceneNode carrier;

    MeshRenderer? hat;

    /// <summary>From 0 on the head to 1 on the peg.</summary>
    float way;

    HatPeg(Vector3 bed, Vector3 peg)
    {
        this.bed = bed;
        this.peg = peg;
        carrier = new("Carrier") { new SceneNode("StandIn") { standIn } };
    }

    public static SceneNode Build(string model)
    {
        var (bed, peg) = Furniture.BedAndPeg(model);
        var hatPeg = new HatPeg(bed, peg);
        return new("HatPeg") { hatPeg, hatPeg.carrier };
    }

    protected override void OnInactive() => GiveBack();

    protected override void OnLate()
    {
        if (Hips is not { } sleeper)
            return;
        var inBed = ((sleeper.Position - bed) with { Y = 0 }).Length() < InBed;
        way = Math.Clamp(way + (inBed ? 1 : -1) * Clock.Delta / HopSeconds, 0, 1);
        if (way == 0 || !hat.Alive())
            GiveBack();
        if (way > 0 && (hat ??= Take(sleeper))?.Node.Parent is { } head)
            Carry(head);
    }

    MeshRenderer? Take(SceneNode sleeper)
    {
        var worn = sleeper.Find("head")?.Children.FirstOrDefault(child => child.Name.StartsWith("Hat"));
        if (worn?.Object.Get<MeshRenderer>() is not { } taken)
            return null;
        taken.Visible = false;
        standIn.Visible = true;
        standIn.Mesh = taken.Mesh;
        standIn.Materials = taken.Materials;
        standIn.Node.LocalPosition = worn.LocalPosition;
        standIn.Node.LocalRotation = worn.LocalRotation;
        return taken;
    }

    void Carry(SceneNode head)
    {
        var facing = Turn.Euler(0, 140, 0);
        var seat = Vector3.Transform(Dog.HatSeat(standIn.Mesh?.Name) * SizeOnPeg, facing);
        carrier.Position = Vector3.Lerp(head.Position, peg - seat, way) + Vector3.UnitY * MathF.Sin(way * MathF.PI) * HopHeight;
        carrier.Rotation = Quaternion.Slerp(head.Rotation, facing, way);
        carrier.LocalScale = new(float.Lerp(1, SizeOnPeg, way));
    }

    void GiveBack()
    {
        hat?.Visible = true;
        hat = null;
        standIn.Visible = false;
    }
}
