namespace KAVRO.Framework;

/// <summary>A flip-book that begins in its own pose each time, whatever turned or scaled it.</summary>
public sealed class ControllerBorder : ControllerAnimationSpriteUi
{
    Vector3 defaultScale;
    Quaternion defaultQuaternion;

    protected override void InitializeInherit()
    {
        (defaultScale, defaultQuaternion) = (Node.LocalScale, Node.LocalRotation);
        base.InitializeInherit();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        (Node.LocalScale, Node.LocalRotation) = (defaultScale, defaultQuaternion);
    }
}

/// <summary>A place on the way of a game's levels.</summary>
public sealed class ControllerGamePathSlider : ControllerUiBase;
