namespace KAVRO.Framework;

/// <summary>A flip-book that begins in its own pose each time, whatever turned or scaled it.</summary>
public sealed class ControllerBorder : ControllerAnimationSpriteUi
{
    Vector3 defaultScale;
    Quaternion defaultQuaternion;

    protected override void InitializeInherit()
    {
        defaultScale = Node.LocalScale;
        defaultQuaternion = Node.LocalRotation;
        base.InitializeInherit();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        Node.LocalScale = defaultScale;
        Node.LocalRotation = defaultQuaternion;
    }
}

/// <summary>A place on the way of a game's levels.</summary>
public sealed class ControllerGamePathSlider : ControllerUiBase;
