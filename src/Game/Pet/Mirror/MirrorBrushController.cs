namespace KAVRO.Pet;

/// <summary>On the toothbrush, which waits beside the pet's mouth while it isn't held.</summary>
public sealed class MirrorBrushController : HandTool
{
    /// <summary>Once for each <see cref="ActivState"/>, when it has come to a stop.</summary>
    public event Action? OnActivateAction;

    /// <summary>To its rest spot, which is told from the pet.</summary>
    public void ActivState(Vector3 offset, float speed)
    {
        moveToScript.OnMovingStop -= ListenerMovingStop;
        moveToScript.OnMovingStop += ListenerMovingStop;
        RestAt(InHome.Pet.Node.Position + offset, speed);
    }

    void ListenerMovingStop(Tolvex.MoveTo3D mover)
    {
        mover.OnMovingStop -= ListenerMovingStop;
        OnActivateAction?.Invoke();
    }
}
