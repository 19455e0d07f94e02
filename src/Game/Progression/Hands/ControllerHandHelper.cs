namespace KAVRO.Progression;

/// <summary>A hand in the scene that shows where to tap: its finger tip stands on the point, and taps once a second.</summary>
public sealed class ControllerHandHelper : Controller2DBase
{
    const float ShowSpeed = 0.5f;

    /// <summary>Of one that is told when to be seen.</summary>
    const float SwitchSpeed = 4;
    const float size = 3;

    [Set] SpriteRenderer handNormal;
    [Set] SpriteRenderer handTap;
    SceneNode? folowTransform;
    Vector3 folowTransformOffset;

    HandPoses<SpriteRenderer> Poses => field ??= new(handNormal, handTap);

    public static ControllerHandHelper Build()
    {
        var hand = new ControllerHandHelper();
        var poses = new SceneNode("Poses")
        {
            new SceneNode("handNormal") { (hand.handNormal = new(Signs.Hand)) },
            new SceneNode("handTap") { (hand.handTap = new(Signs.HandPressed)) },
        };
        poses.LocalScale = new(size);
        _ = new SceneNode("ControllerHandHelper") { hand, poses };
        return hand;
    }

    protected override void EnableInherit()
    {
        folowTransform = null;
        Node.LocalScale = Vector3.One;
        Node.LocalRotation = Quaternion.Identity;
        SetSortingLayer("Default", 0);
        Poses.Begin(taps: true, ShowSpeed);
    }

    protected override void PauseInherit() => Poses.Pause();
    protected override void ResumeInherit() => Poses.Resume();
    protected override void FixedUpdateInherit() => Poses.Tap();

    protected override void UpdateInherit()
    {
        if (folowTransform.Alive())
            Node.LocalPosition = folowTransform.LocalPosition + folowTransformOffset;
        Poses.Fade();
    }

    // --- where it is, and how

    /// <summary>For one of several hands that take turns.</summary>
    public void SetSeen(bool isSeen) => Poses.SetSeen(isSeen, SwitchSpeed);

    public ControllerHandHelper SetSortingLayer(string sortingLayerName, int sortingOrder)
    {
        handNormal.SetSortingLayer(sortingLayerName, sortingOrder);
        handTap.SetSortingLayer(sortingLayerName, sortingOrder);
        return this;
    }

    public ControllerHandHelper SetParent(ControllerUiBase controller, Vector3 position)
    {
        SetParent(controller, resetTransform: false, worldPositionStays: false);
        Node.LocalPosition = position;
        return this;
    }

    /// <summary>Goes where the target goes, without hanging below it.</summary>
    public ControllerHandHelper SetParent(SceneNode target, Vector3 offset)
    {
        folowTransform = target;
        folowTransformOffset = offset;
        return this;
    }

    public ControllerHandHelper SetScale(Vector3 scale)
    {
        Node.LocalScale = scale;
        return this;
    }

    /// <summary>Sets the finger tip off from its point, in the hand's own units, for this and all later uses.</summary>
    public void SetReach(Vector3 reach) => handNormal.Node.Parent!.LocalPosition = reach;

    public ControllerHandHelper SetRotation(Vector3 euler)
    {
        Node.LocalEuler = euler;
        return this;
    }
}
