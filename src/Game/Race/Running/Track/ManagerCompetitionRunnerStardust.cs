/*
 * Creates patches of stardust that are already animated, and holds their template. The frames are
 * cut and reversed once at initialization and then handed to each patch, so initialization has to
 * come before the first creation.
 */
using KAVRO.Services;

namespace KAVRO.Race.Running;

public sealed class ManagerCompetitionRunnerStardust : ManagerOfContainer<RepositoryCompetitionRunnerStardust>
{
    const int FirstFrame = 9;
    const float FrameSeconds = 0.03f;

    /// <summary>Backwards, so that the glitter streams the way of the race.</summary>
    Sprite[] frames = [];

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        // The range copies the array, so the reversal below doesn't disturb the repository's own
        // order. Fewer than nine sprites would throw here.
        frames = GetSelector().Repository<RepositoryEffects>().GetEffectSprites(this, TSpriteAnimation.Modifier3)[FirstFrame..];
        Array.Reverse(frames);
    }

    public ControllerStardust CreateControllerStardust(Vector3 position)
    {
        var stardust = Create<ControllerStardust>(position);
        // The halved width is what the arrow's doubled width in ControllerStardust.Build makes up
        // for; change them together.
        stardust.EnableAnimation(frames, 0, -1, FrameSeconds)
            .SetSpriteContainerRotation(90, Vector3.UnitX)
            .SetLocalScale(new(0.5f, 1, 1));
        return stardust;
    }
}

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerStardust")]
public sealed class RepositoryCompetitionRunnerStardust : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerStardust))]
    readonly ControllerStardust controllerStardust = Template.Of(ControllerStardust.Build);
}
