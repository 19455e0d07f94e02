namespace KAVRO.MiniGames.JumpUp;

/// <summary>Falls, and lands with its origin on top of boxes that are no triggers. From below and aside it passes them.</summary>
public sealed class HopperBody : Component
{
    const float Gravity = 20;

    /// <summary>So far beside a box a foot still finds it.</summary>
    const float Stance = 0.35f;

    List<BoxCollider> boxes = [];
    BoxCollider? ground;

    public float Velocity { get; set; }
    public bool UseGravity { get; set; } = true;
    public bool IsKinematic { get; set; }

    public event Action<BoxCollider>? Landed;
    public event Action<BoxCollider>? Left;

    protected override void OnStart() => boxes = World.All<BoxCollider>().FindAll(box => box.Object.GetAbove<HopperBody>() == null);

    protected override void OnPhysicsStep()
    {
        if (IsKinematic)
            return;
        if (UseGravity)
            Velocity -= Gravity * Clock.Delta;
        var before = Node.Position;
        Node.Position += new Vector3(0, Velocity * Clock.Delta, 0);
        if (ground is { } former && Velocity > 0)
        {
            ground = null;
            Left?.Invoke(former);
        }
        if (Velocity >= 0)
            return;
        foreach (var box in boxes)
        {
            var middle = box.Node.Position + box.Centre;
            var top = middle.Y + box.Size.Y / 2;
            if (box.Trigger || top > before.Y || top < Node.Position.Y || MathF.Abs(before.X - middle.X) > box.Size.X / 2 + Stance)
                continue;
            Node.Position = before with { Y = top };
            Velocity = 0;
            ground = box;
            Landed?.Invoke(box);
            return;
        }
    }
}
