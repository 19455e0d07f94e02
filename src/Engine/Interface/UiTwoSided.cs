namespace KAVRO.Engine;

/// <summary>
/// A card. Flat things are drawn from both sides, so this shows one of two nodes: the front while its own node is turned
/// less than 90 degrees out of its parent's plane, and else the back, which then reads the right way round.
/// </summary>
public sealed class UiTwoSided : Component
{
    readonly SceneNode front;
    readonly SceneNode back;

    /// <summary>Both are children of its node.</summary>
    public UiTwoSided(SceneNode front, SceneNode back)
    {
        this.front = front;
        this.back = back;
        back.LocalEuler = new(0, 180, 0);
        back.Object.Active = false;
    }

    public bool ShowsFront => Vector3.Transform(Vector3.UnitZ, Node.LocalRotation).Z > 0;

    protected internal override void OnLate()
    {
        front.Object.Active = ShowsFront;
        back.Object.Active = !ShowsFront;
    }
}
