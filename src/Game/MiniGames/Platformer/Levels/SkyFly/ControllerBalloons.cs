/*
 * Shows one balloon that bobs around the place where it was enabled, may drift as well, and bursts
 * when told to. The level gives it a drift through EnableMove after creating it, and calls
 * AnimationExplosion when the hero hits it. Enabling resets the picture, the shine and the
 * movement, so that a burst balloon can be used again.
 */
using static KAVRO.MiniGames.Platformer.ModifierChaoticMovement;

namespace KAVRO.MiniGames.Platformer.SkyFly;

/// <summary>A balloon in the way. It always bobs, whatever else it does.</summary>
public sealed class ControllerBalloons : ControllerAnimationSprite2D, INumbered
{
    const float Radius = 0.8f;
    const float BurstFrameSeconds = 0.06f;

    /// <summary>The whole balloon first, then its burst.</summary>
    readonly Sprite[] balloonStates = PlatformerProps.Balloon;
    readonly SpriteRenderer shine = new(PlatformerProps.BalloonShine) { SortingLayer = SortingLayer.BramblitPlayer, Order = 1 };
    ModifierChaoticMovement modifierChaoticMovement;
    bool isInExplosionState;
    int sid;

    public static ControllerBalloons Build()
    {
        var balloon = InScene<ControllerBalloons>("Balloon");
        ((SpriteRenderer)balloon.spriteRenderer).SortingLayer = SortingLayer.BramblitPlayer;
        balloon.Node.Add(ControllerProp.Ball(Radius));
        balloon.Node.Add(new SceneNode("Shine") { balloon.shine });
        return balloon;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        isInExplosionState = false;
        shine.Visible = true;
        SetSprite(balloonStates[0]);
        modifierChaoticMovement = new(Node);
        // The range is measured from where the balloon is now, so it has to be in place before it
        // is enabled.
        modifierChaoticMovement.EnableMove(Bobbing(new() { moveType = MoveType.VERTICAL }, range: 2, speed: 1));
    }

    protected override void UpdateInherit()
    {
        base.UpdateInherit();
        modifierChaoticMovement.Update();
    }

    public void EnableMove(Settings? settings)
    {
        // Without a drift the bobbing set at enabling simply goes on.
        if (settings == null)
            return;
        // A sideways drift has no up and down of its own, so a smaller, quicker bob is written
        // into the caller's settings object. At a height of 2 it runs from 1 to 3. Other kinds
        // pass unchanged.
        if (settings.moveType == MoveType.HORIZONTAL)
            Bobbing(settings, range: 1, speed: 1.5f).moveType = MoveType.HORIZONTAL_VERTICAL;
        modifierChaoticMovement.EnableMove(settings);
    }

    Settings Bobbing(Settings settings, float range, float speed)
    {
        settings.minY = Node.LocalPosition.Y - range;
        settings.maxY = Node.LocalPosition.Y + range;
        settings.speedY = speed;
        return settings;
    }

    public void AnimationExplosion()
    {
        isInExplosionState = true;
        shine.Visible = false;
        // The balloon destroys itself after the last sprite. Until then IfInExplosionState lets
        // the level ignore further hits.
        EnableAnimation(balloonStates, 0, -1, BurstFrameSeconds).SetDestroyOnFinalSpriteShownAction(true);
    }

    public bool IfInExplosionState() => isInExplosionState;
    public int GetSid() => sid;
    public void SetSid(int value) => sid = value;
}
