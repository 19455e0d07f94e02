/*
 * Sets up a slide level where snowballs are the one danger: the module passes pace, bouncer speed,
 * burst animation and sound to the shared slide base, and its repository supplies the snowball
 * template.
 */
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer.SlideDown;

/// <summary>Level 2: snowballs only.</summary>
public sealed class ModuleSlideDown1() : ModuleSlideDown(new(
    FirstSnowball: 4,
    AfterSingle: (2.5f, 5),
    BouncerSpeed: 7.6f,
    TSpriteAnimation.firework_1,
    MusicType.snowball_explodes_1))
{
    protected override void InitializeInherit()
    {
        // The repository and settings types are named before the base's own initialization runs.
        Use<RepositorySlideDown1, SettingsSlideDown1>();
        base.InitializeInherit();
    }
}

[FullName("KAVRO.Bramblit.Modules.SlideDown1.RepositorySlideDown1")]
public sealed class RepositorySlideDown1() : RepositoryGameLevelBase(level: 2)
{
    [AttributeRepositoryController(typeof(ManagerSlideDownObstacle))]
    readonly ControllerSnowball controllerSnowball = Template.Of(ControllerSnowball.Build);

    public ControllerSnowball GetControllerSnowball() => controllerSnowball;
}

[FullName("KAVRO.Modules.SlideDown1.SettingsSlideDown1")]
public sealed class SettingsSlideDown1 : SettingsSlideDown;
