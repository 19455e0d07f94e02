/*
 * Moves the hopper and ends the round at the exit. The body reports landing and leaving; landing
 * sets onGround, the next frame starts a short wait, and JumpEnumerator then sends the hopper up.
 * Leaving clears the flags for the next bounce. Landing on the exit sets the shared win flag
 * instead, and the manager's EndGame follows a second later. The camera follows by height alone.
 */
using System.Collections;

namespace KAVRO.MiniGames.JumpUp;

/// <summary>The hopper: it bounces off whatever it lands on, and is steered to the sides.</summary>
public sealed partial class Quibby_PlayerController : Component
{
    public const string ExitName = "ExitPlatform";
    public const string BodyTag = "Player";
    public const string TopTag = "TopPlayer";
    public const string BottomName = "BottomPlayer";

    const float boundaryX = 4.2f;
    /// <summary>
    /// Below this speed the hopper counts as falling, so the turn at the top of a bounce does not
    /// yet change the animation.
    /// </summary>
    const float FallingFrom = -0.5f;
    const float restrictionVelocity = -10;

    [Set] HopperBody body;
    [Set] Quibby_AnimationController animationController;

    /// <summary>The puffs of a landing, by <see cref="PlatformType"/>.</summary>
    [Set] Animator[] landings;

    Quibby_PlayerSettings settings;
    bool onGround;
    /// <summary>
    /// Keeps a landing to one jump while onGround stays set during the delay.
    /// </summary>
    bool jumpActivate;
    bool animationSet;

    public Quibby_StarAnimation? GetStarAnimation() => Quibby_ObjectReferences.starAnimation;

    protected override void OnStart()
    {
        settings = Quibby_ObjectReferences.playerSettings!;
        body.IsKinematic = true;
        body.Landed += ListenerLanded;
        body.Left += ListenerLeft;
    }

    protected override void OnFrame()
    {
        // Set anew in each frame, so the body stops and goes on with the shared flags, and
        // steering rests with it.
        body.IsKinematic = Quibby_GameManager.pause || Quibby_GameManager.win;
        if (body.IsKinematic)
            return;
        if (onGround && !jumpActivate)
        {
            jumpActivate = true;
            animationSet = false;
            animationController.PlayJumpAnimation();
            StartRoutine(JumpEnumerator(settings.delayBeforeJumping));
        }
        var tilt = Quibby_GameManager.Tilt;
        // Only the direction counts: a tilt of 0.05 gives 0, and -0.3 gives -1, the full speed to
        // the left.
        var side = MathF.Abs(tilt) > settings.sensitivityAccelerometer ? MathF.Sign(tilt) : 0;
        Node.Position = Node.Position with { X = Math.Clamp(Node.Position.X + side * settings.moveSpeed * Clock.Delta, -boundaryX, boundaryX) };
        // once: a trigger that was left over would cut the next bounce short
        if (body.Velocity < FallingFrom && !animationSet)
        {
            animationSet = true;
            animationController.PlayFallAnimation();
        }
        // Limits the speed of falling to 10; rising is not limited.
        body.Velocity = Math.Max(body.Velocity, restrictionVelocity);
    }

    public IEnumerator JumpEnumerator(float delay)
    {
        // Counts in FrameTime, so a pause during the wait only prolongs it.
        for (var left = delay; left > 0; left -= Quibby_GameManager.FrameTime)
            yield return null;
        // Landing switched gravity off, so it must come back with the jump or the hopper would
        // rise without end.
        body.UseGravity = true;
        body.Velocity = settings.forceJump;
    }

    public IEnumerator ExitGame(float wait)
    {
        for (var left = wait; left > 0; left -= Quibby_GameManager.FrameTime)
            yield return null;
        Quibby_ObjectReferences.gameManager?.EndGame();
    }

    void ListenerLanded(BoxCollider box)
    {
        // The exit is checked first and returns, so no further bounce is set up.
        if (box.Node.Name == ExitName)
        {
            GetStarAnimation()?.EnableStar();
            animationController.PlayWinAnimation();
            Quibby_GameManager.win = true;
            // Stops the body at once instead of in the next frame.
            body.IsKinematic = true;
            StartRoutine(ExitGame(1));
            return;
        }
        onGround = true;
        // Holds the hopper still on the surface until the jump.
        body.UseGravity = false;
        // The floor has no such component: the hopper bounces there too, but without sound or
        // puff.
        if (box.Get<Quibby_CollisionPlatform>() is not { } platform)
            return;
        ManagerMusic.Play(MusicType.jump);
        var puff = landings[(int)platform.GetPlatformType()];
        puff.Node.Position = Node.Position;
        puff.Trigger("AnimationPlay");
    }

    /// <summary>
    /// Makes the next landing count again, and lets the platform be passed from below once more.
    /// </summary>
    void ListenerLeft(BoxCollider box)
    {
        onGround = false;
        jumpActivate = false;
        box.Get<Quibby_CollisionPlatform>()?.ListenerPlayerLeft();
    }
}

/// <summary>Goes up and down with the hopper.</summary>
public sealed class Quibby_CameraController(SceneNode player) : Component
{
    public const float minHeight = 0;
    public const float maxHeight = 124;

    protected override void OnLate()
    {
        // Outside these limits the camera keeps its last height, so it does not follow the hopper
        // to or below zero, or to 124 and beyond.
        if (player.Position.Y is > minHeight and < maxHeight)
            Node.Position = Node.Position with { Y = player.Position.Y };
    }
}
