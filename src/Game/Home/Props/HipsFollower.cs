namespace KAVRO.Home;

/// <summary>A thing that minds where somebody's hips are.</summary>
public abstract class HipsFollower : Component
{
    /// <summary>Those of the home's pet, unless others are named.</summary>
    public SceneNode? Hips
    {
        get => field ??= ObjectReferences.playerController?.Node.Find("hips");
        set;
    }
}
