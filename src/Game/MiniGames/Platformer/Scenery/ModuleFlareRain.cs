/*
 * Sends single flares across the camera's view at random intervals. The timer is also the switch:
 * it exists only while the rain is enabled, and each fixed update makes a flare when it is ready,
 * then sets the next wait. A direction set by a caller holds until it is reset to auto; otherwise
 * each new flare reads the camera's turn, and those already flying keep their course.
 */
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer;

/// <summary>Specks of light that drift through the view, most of them behind the hero. A pause doesn't hold them.</summary>
public sealed class ModuleFlareRain : ModuleBase
{
    public enum RainDirrection { UP, LEFT, DOWN, RIGHT }

    /// <summary>They set out half of it from the middle of the view.</summary>
    const float Way = 20;
    const int FrontInTen = 3;
    const int Order = 200;

    static readonly Colour[] flareColors =
    [
        new(1, 1, 1, 0.65f),
        new(0.7294f, 1, 0.2274f, 0.35f),
        new(1, 1, 0.2274f, 0.35f),
        new(1, 0.4352f, 1, 0.35f),
        new(0.4352f, 0.75f, 1, 0.35f),
        new(1, 1, 0.4352f, 0.35f),
        new(0.4352f, 1, 1, 0.35f),
    ];

    ManagerEffectsSpritesAnimation managerEffectsSpritesAnimation;
    ControllerCameraMain camera;
    KAVRO_Timer? createFlairTimer;

    /// <summary>None goes by the camera: against the way of the level.</summary>
    RainDirrection? rainDirrection;

    protected override void InitializeInherit()
    {
        managerEffectsSpritesAnimation = GetSelector().GetManager<ManagerEffectsSpritesAnimation>();
        camera = GetSelector().SceneObjects<SocCommon>().GetControllerCameraMain();
    }

    public void EnableRain() => createFlairTimer = new();
    public void DisableRain() => createFlairTimer = null;
    public void SetRainDirrection(RainDirrection value) => rainDirrection = value;
    public void ResetRainDirrectionToAuto() => rainDirrection = null;

    protected override void FixedUpdateInherit()
    {
        // A missing timer gives null here, which isn't true either, so a disabled rain and an
        // unfinished wait both stop at this line.
        if (createFlairTimer?.IfReady() != true)
            return;
        CreateFlare(managerEffectsSpritesAnimation.GetControllerEffects(TSpriteAnimation.flare_1));
        createFlairTimer.Wait(Chance.Real(0.5f, 1.5f));
    }

    void CreateFlare(ControllerEffects flare)
    {
        // Draws of 7, 8 and 9 put the flare in front.
        var isInFront = Chance.Int(10) >= 10 - FrontInTen;
        var aside = Chance.Real(-2.41f, 3.6f);
        var way = (rainDirrection ?? (camera.Node.LocalRotation.Z == 0 ? RainDirrection.LEFT : RainDirrection.DOWN)) switch
        {
            RainDirrection.LEFT => -Vector3.UnitX,
            RainDirrection.RIGHT => Vector3.UnitX,
            RainDirrection.DOWN => -Vector3.UnitY,
            _ => Vector3.UnitY,
        };
        // Going left, a flare starts 10 to the right of the camera and ends 10 to its left,
        // shifted up or down by the random offset.
        var start = camera.Node.LocalPosition - way * Way / 2 + aside * (way.X == 0 ? Vector3.UnitX : Vector3.UnitY);
        // The sum above carried the camera's own depth, which must be replaced before the start is
        // used for both ends of the flight.
        start.Z = isInFront ? Depth.BeforeHero : 0;
        flare.SetSortingLayer(isInFront ? nameof(SortingLayer.BramblitFront) : nameof(SortingLayer.BramblitPlayer))
            .SetSortingOrder(isInFront ? Order : -Order)
            .SetLocalScale(new(isInFront ? Chance.Real(1, 1.5f) : Chance.Real(0.4f, 0.8f)))
            .SetLocalPosition(start);
        // Drawn apart from the scale, so a large flare may be slow.
        var speed = Chance.Real(1.5f, 3.5f);
        flare.SetColor(Chance.Of(flareColors));
        flare.MoveToAndDestroy(start + way * Way, speed);
    }
}
