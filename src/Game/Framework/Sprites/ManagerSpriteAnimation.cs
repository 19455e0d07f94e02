/*
 * Keeps a pool of one kind of flip-book, ControllerSpriteAnimationSimple. On initialisation the
 * repository's template is registered together with a container; later requests go through Create,
 * which names the kind by its type, so initialisation has to come first.
 */
namespace KAVRO.Framework;

/// <summary>Gives out flip-books that stand free in the scene, and takes them back when they end.</summary>
public sealed class ManagerSpriteAnimation : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainer("ContainerControllerSpriteAnimationSimple");
        AddControllerForCreate(GetSelector().Repository<RepositorySpriteAnimation>().GetControllerSpriteAnimationSimple(), container, usePool: true);
    }

    public ControllerSpriteAnimationSimple GetControllerSpriteAnimationSimple(Vector3 localPosition) =>
        Create<ControllerSpriteAnimationSimple>(localPosition);
}

/// <summary>
/// Adds nothing to its base: the separate type is what Create asks for.
/// </summary>
public sealed class ControllerSpriteAnimationSimple : ControllerAnimationSprite2D;

[FullName("KAVRO.Managers.SpriteAnimation.RepositorySpriteAnimation")]
public sealed class RepositorySpriteAnimation : RepositoryBase
{
    readonly ControllerSpriteAnimationSimple controllerSpriteAnimationSimple = 
        Template.Of(() => ControllerAnimationSprite2D.InScene<ControllerSpriteAnimationSimple>("SpriteAnimation"));

    public ControllerSpriteAnimationSimple GetControllerSpriteAnimationSimple() => controllerSpriteAnimationSimple;
}
