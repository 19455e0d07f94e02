namespace KAVRO.Home;

/// <summary>A present that is gone once it was tapped.</summary>
public sealed class GiftBoxWorld : Component, IPointerClick
{
    bool isDestroyed;

    public bool IfDestroyed() => isDestroyed;

    protected override void OnStart() => isDestroyed = false;

    public void OnPointerClick(PointerEvent e)
    {
        isDestroyed = true;
        Object.Destroy();
    }
}
