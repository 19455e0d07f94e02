/*
 * Plays the hopper game by holding the left or right key towards a platform. Each Steer predicts
 * where the keys already pressed will carry the body, asks Goal for the platform's X, and records
 * its own key in underWay for later predictions. JumpUpEndSkill takes over once endGamePanel
 * exists, as the two IsRunning tests differ only in that.
 */
using KAVRO.MiniGames.JumpUp;

namespace KAVRO.Play;

/// <summary>Steers to the platform that the hopper will come down on, and knows that his keys take a moment.</summary>
[Skill(SkillLayer.Game)]
sealed class JumpUpSkill : Skill
{
    const float Gravity = 20;
    const float Near = 0.45f;

    /// <summary>Where the keys that he has pressed will have brought it.</summary>
    readonly Queue<int> underWay = new();

    public override bool IsRunning => Scenes.Current == "Hopwick" && !Scenes.IsLoading && Finder.Find("endGamePanel") == null;

    public override void Play()
    {
        if (Eyes.First<Quibby_TutorialController>() is { } tutorial)
            Hands.Tap(tutorial);
    }

    public override void Steer()
    {
        if (Quibby_GameManager.pause || World.Find<HopperBody>() is not { } body)
            return;
        var place = body.Node.Position;
        var step = Quibby_ObjectReferences.playerSettings!.GetMoveSpeed() * Clock.Frame;
        // Works from the predicted place, not the present one; otherwise it would keep steering
        // for a gap that earlier keys already close.
        var x = Math.Clamp(place.X + underWay.Sum() * step, -4.2f, 4.2f);
        var side = Goal(place, body.Velocity, x) is { } goal && MathF.Abs(goal - x) > Near ? MathF.Sign(goal - x) : 0;
        // Hold is called for both keys in every frame, with false for the side not wanted.
        var isLeft = Hands.Hold(KeyName.Left, side < 0) && side < 0;
        var isRight = Hands.Hold(KeyName.Right, side > 0) && side > 0;
        underWay.Enqueue(isRight ? 1 : isLeft ? -1 : 0);
        // Keeps one entry for each frame of delay: 0.2 s at 60 frames a second makes 12.
        if (underWay.Count > Hands.Delay / Clock.Frame)
            underWay.Dequeue();
    }

    /// <summary>The highest platform below the top of this bounce, or the next one when the landing can no longer be changed.</summary>
    float? Goal(Vector3 place, float speed, float x)
    {
        var platforms = Eyes.All<Quibby_CollisionPlatform>().ConvertAll(platform => platform.Node.Position);
        platforms.Sort((a, b) => a.Y.CompareTo(b.Y));
        // Rising at 10 adds 100 / 40 = 2.5 to the height; when falling, the peak is the present
        // height.
        var peak = place.Y + (speed > 0 ? speed * speed / (2 * Gravity) : 0);
        var next = platforms.FindLastIndex(platform => platform.Y < peak - 0.2f);
        // Too late to change: falling at 10 with a delay of 0.2 s, that means less than 2 above
        // the platform and less than 1.5 beside it.
        var lands = next >= 0 && speed < 0 && MathF.Abs(platforms[next].X - x) < 1.5f && place.Y - platforms[next].Y < -speed * Hands.Delay;
        var index = lands || next < 0 ? next + 1 : next;
        // With no platform left above, null makes Steer hold neither key.
        return index < platforms.Count ? platforms[index].X : null;
    }

    public override void Leave()
    {
        if (!Hands.Tap("btn_Home") && !Hands.Tap("tutorial"))
            Hands.Tap("buttonPause");
    }

    [Number("hopperHeight")]
    static float Height() => World.Find<HopperBody>()!.Node.Position.Y;

    [Number("hopperTime")]
    static float TimeLeft() => Finder.Find("Time")?.Object.AllBelow<UiImage>().Min(image => image.FillAmount) * 60 ?? -1;

    [Number("hopperWon")]
    static int Won() => Quibby_GameManager.win ? 1 : 0;
}

[Skill(SkillLayer.Panel)]
sealed class JumpUpEndSkill : Skill
{
    public override bool IsRunning => Scenes.Current == "Hopwick" && !Scenes.IsLoading && Finder.Find("endGamePanel") != null;

    public override void Play() => Leave();
    public override void Leave() => Hands.Tap("endGamePanel/btn_Home");
}
