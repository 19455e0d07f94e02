namespace KAVRO.Framework;

/// <summary>Gives out flip-books that stand free in the scene, and takes them back when they end.</summary>
public sealed class ManagerSpriteAnimation : ManagerBase
{
    SceneNode container = null!;

    protected override void InitializeInherit()
    {
        container = World.Add(new SceneNode("ContainerControllerSpriteAnimationSimple"));
        AddControllerForCreate(GetSelector().GetRepository<RepositorySpriteAnimation>()!.GetControllerSpriteAnimationSimple(), container, usePool: true);
    }

    protected override DestroyRules? DestroyInherit()
    {
        DestroyContainer(container.Object);
        return null;
    }

    public ControllerSpriteAnimationSimple GetControllerSpriteAnimationSimple(Vector3 localPosition) =>
        CreateController<ControllerSpriteAnimationSimple>(localPosition)!;
}

public sealed class ControllerSpriteAnimationSimple : ControllerAnimationSprite2D;

[FullName("KAVRO.Managers.SpriteAnimation.RepositorySpriteAnimation")]
public sealed class RepositorySpriteAnimation : RepositoryBase
{
    readonly ControllerSpriteAnimationSimple controllerSpriteAnimationSimple = Template.Of(() =>
    {
        var renderer = new SpriteRenderer();
        var controller = new ControllerSpriteAnimationSimple { spriteRenderer = renderer };
        _ = new SceneNode("SpriteAnimation") { controller, new SceneNode("Sprite") { renderer } };
        return controller;
    });

    public ControllerSpriteAnimationSimple GetControllerSpriteAnimationSimple() => controllerSpriteAnimationSimple;
}
