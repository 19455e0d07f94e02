/*
 * Lights the yard flowers once at start and then, from the fixed step, plays a short spark
 * animation each time a timer runs out. Places, glow speed and delay come from SettingsMainScene
 * and the frames from RepositoryMainScene, so InitializeInherit has to fetch both before the timer
 * is first set.
 */
using KAVRO.Managers.ManagerFlowersYard;

namespace KAVRO.Home;

/// <summary>Flowers that glow, and small sparks on the ground wherever the player looks.</summary>
public sealed class ModuleMainScene : ModuleBase
{
    const float FirstFlash = 0.2f;

    readonly KAVRO_Timer createMagicFlashTimer = new();
    RepositoryMainScene repositoryMainScene;
    SettingsMainScene settingsMainScene;
    ManagerFlowersYard managerFlowersYard;
    ManagerSpriteAnimation managerSpriteAnimation;

    protected override void InitializeInherit()
    {
        managerFlowersYard = GetSelector().GetManager<ManagerFlowersYard>();
        managerSpriteAnimation = GetSelector().GetManager<ManagerSpriteAnimation>();
        repositoryMainScene = GetSelector().Repository<RepositoryMainScene>();
        settingsMainScene = GetSelector().GetSettings<SettingsMainScene>();
        foreach (var place in settingsMainScene.GetFlowerPositions())
            managerFlowersYard.GetControllerFlowersYard(place).ActivateGlow(settingsMainScene.GetFlowerGlowSpeed());
        createMagicFlashTimer.Wait(FirstFlash);
    }

    protected override void FixedUpdateInherit()
    {
        if (!createMagicFlashTimer.IfReady())
            return;
        // The delay is one number for the whole visit, so sparks come at an even beat: with 0.7
        // the first is due at 0.2 seconds, the next about 0.7 after it.
        createMagicFlashTimer.Wait(settingsMainScene.GetCreateMagicFlashDelay());
        // No reference is kept, so the animation has to destroy itself after its last sprite.
        managerSpriteAnimation.GetControllerSpriteAnimationSimple(settingsMainScene.GetMagicFlashPosition())
            .EnableAnimation(repositoryMainScene.animSprites, 0, 39, 0.03f)
            .SetSpriteContainerRotation(90, -Vector3.UnitX)
            .SetSortingLayer("Bushes")
            .SetLocalScale(new(1.5f))
            .SetDestroyOnFinalSpriteShownAction(true);
    }
}

[FullName("KAVRO.Home.RepositoryMainScene")]
public sealed class RepositoryMainScene : RepositoryBase
{
    public readonly Sprite[] animSprites = FlipBooks.Get("magic_flash")!;
}
