/*
 * Runs a ball of two sprites, animated sparks and a core, that bobs and spins while a modifier
 * carries it left. EnableDestroyState ends the motion, fades both sprites and destroys the ball
 * after a delay. Enabling undoes all this, so that a ball can be used again.
 */
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer.CaveRun;

/// <summary>A glowing ball that floats up and down, with sparks around it. Touched, it fades and hurts no more.</summary>
public sealed class ControllerCaveSphere : ControllerAnimationSprite2D, INumbered
{
    /// <summary>Any larger, and one that comes low and rising couldn't be jumped.</summary>
    const float Radius = 0.55f;
    const float FrameSeconds = 0.03f;
    const float SpinSpeed = 40;
    const float FadeSpeed = 2.5f;
    const float FadedSeconds = 2;
    const float FarLeft = 50;

    readonly Fluctuation fluctuation = new();
    [Set] SpriteRenderer core;
    bool isInDestroyState;
    int sid;

    public static ControllerCaveSphere Build()
    {
        var sphere = InScene<ControllerCaveSphere>("Sphere");
        // The base class holds it under a wider type; the sorting layer needs the sprite renderer
        // itself.
        var sparks = (SpriteRenderer)sphere.spriteRenderer;
        sparks.SortingLayer = SortingLayer.BramblitPlayer;
        sparks.Node.LocalScale = new(1.9f);
        sphere.core = new(PlatformerProps.Sphere) { SortingLayer = SortingLayer.BramblitPlayer, Order = 1 };
        sphere.Node.Add(new SceneNode("Core") { sphere.core });
        sphere.Node.Add(ControllerProp.Ball(Radius));
        return sphere;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        fluctuation.ResetToEitherSide();
        // What an earlier fade left behind has to go, or the ball would come back clear and
        // motionless.
        isInDestroyState = false;
        core.Colour = Colour.White;
        GetModifierColorChange().Disable();
        GetModifier<ModifierMoveTo>().Deactivate();
    }

    protected override void PauseInherit()
    {
        base.PauseInherit();
        GetModifier<ModifierMoveTo>().Pause();
    }

    protected override void ResumeInherit()
    {
        base.ResumeInherit();
        GetModifier<ModifierMoveTo>().Resume();
    }

    protected override void UpdateInherit()
    {
        base.UpdateInherit();
        // The fade works on the sparks alone, and the core copies their colour. This has to stay
        // above the return, or the core would remain visible while the sparks fade.
        core.Colour = spriteRenderer.Colour;
        if (isInDestroyState)
            return;
        fluctuation.Move(Node);
        // At 40 degrees a second a full turn takes 9 seconds, whatever the frame rate.
        Node.LocalRotation *= Turn.Euler(0, 0, SpinSpeed * Clock.Delta);
    }

    /// <param name="level">Holds the frames for as long as it lasts.</param>
    public void Sparkle(ModuleBase level)
    {
        var frames =
            level.GetSelector().Repository<RepositoryEffects>().GetEffectSprites(level, TSpriteAnimation.sparkle_2);
        EnableAnimation(frames, 0, -1, FrameSeconds);
    }

    public void SetFluctuationValues(float minValue, float maxValue, float speed) =>
        fluctuation.Set(minValue, maxValue, speed);

    /// <summary>
    /// The goal is 50 units left of where the ball is now: from x = 10 it heads for -40.
    /// </summary>
    public void MoveLeft(float speed) =>
        GetModifier<ModifierMoveTo>().Activate(Node.LocalPosition - FarLeft * Vector3.UnitX, new() { moveSpeed = speed });

    /// <summary>
    /// The flag stops bobbing and spinning at the next update, and lets others ask through
    /// IfInDestroyState whether the ball is already spent.
    /// </summary>
    public void EnableDestroyState()
    {
        isInDestroyState = true;
        GetModifierColorChange().Enable(spriteRenderer, Colour.White.WithAlpha(0), FadeSpeed);
        GetModifier<ModifierMoveTo>().Deactivate();
        Destroy(FadedSeconds);
    }

    public bool IfInDestroyState() => isInDestroyState;
    public int GetSid() => sid;
    public void SetSid(int value) => sid = value;
}
