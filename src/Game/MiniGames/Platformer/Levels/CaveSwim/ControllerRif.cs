namespace KAVRO.MiniGames.Platformer.CaveSwim;

/// <summary>A reef. Touched, it draws back into the rock that it grows from.</summary>
/// <param name="retreat">How far up it goes then.</param>
public abstract class ControllerRif(float retreat) : ControllerBreakable
{
    const float RetreatSeconds = 4;

    protected override void DestroyInherit() => GetModifier<ModifierMoveTo>().Deactivate();

    public void DestroyAnimation()
    {
        BreakUp(RetreatSeconds);
        GetModifier<ModifierMoveTo>().Activate(Node.LocalPosition + retreat * Vector3.UnitY, new() { moveSpeed = 1 });
    }
}

public sealed class ControllerRifDown() : ControllerRif(retreat: -4)
{
    public static ControllerRifDown Build() =>
        Build<ControllerRifDown>("FloorReef", PlatformerProps.FloorReef, Post(0.85f, -3, 1.85f));
}

public sealed class ControllerRifUp() : ControllerRif(retreat: 4)
{
    public static ControllerRifUp Build() =>
        Build<ControllerRifUp>("CeilingReef", PlatformerProps.CeilingReef, Post(0.85f, -2.05f, 3));
}
