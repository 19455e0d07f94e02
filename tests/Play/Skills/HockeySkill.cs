using KAVRO.Events;
using KAVRO.Events.Hockey;

namespace KAVRO.Play;

/// <summary>Reads where the nearer pucks will come down, and goes for the first of the best run that the stick can make.</summary>
[Skill(SkillLayer.Game)]
sealed class HockeySkill() : EventSkill(TEvent.Hockey)
{
    /// <summary>Seconds of a puck's way that he can foresee.</summary>
    const float Foresight = 1.7f;

    /// <summary>How far beside the blade's middle he still counts on a puck.</summary>
    const float Reach = ControllerHockeyStick.BladeWidth / 2;

    /// <summary>A fainter puck is lost in the mist.</summary>
    const float Faintest = 0.3f;

    /// <summary>Seconds are counted from when his hand can answer.</summary>
    readonly record struct Landing(float X, float Seconds, int Points);

    /// <summary>Where the stick will be by then, and where it is sent.</summary>
    float stickX;
    float aimX;

    public override void Play() { }

    public override void Steer()
    {
        if (World.Find<ControllerHockeyStick>() is not { } stick)
            return;
        List<Landing> landings =
        [
            .. from washer in Eyes.All<ControllerWasher>()
               where washer.IfAlive() && washer.Opacity > Faintest
               let landing = Foresee(washer)
               where landing.Seconds > 0 && landing.Seconds + Hands.Delay < Foresight
               orderby landing.Seconds
               select landing,
        ];
        aimX = BestRun(landings, stickX, 0, stick.Speed).FirstX ?? aimX;
        stickX += Math.Clamp(aimX - stickX, -stick.Speed / 60, stick.Speed / 60);
        Hands.Hold(new Vector2(Screen.Width / 2f + aimX, 300));
    }

    Landing Foresee(ControllerWasher washer)
    {
        var seconds = (Finder.PixelOf(washer.Node).Y - PanelEventHockey.StickY) / -washer.Velocity.Y;
        var x = Rebound(washer.Rect.AnchoredPosition.X + washer.Velocity.X * seconds, ControllerWasher.WallX);
        return new(x, seconds - Hands.Delay, washer.GetWasherType() switch
        {
            ControllerWasher.WasherType.Gold => Numbers.GoldPoints,
            ControllerWasher.WasherType.Ice => 0,
            _ => 1,
        });
    }

    static (int Points, float? FirstX) BestRun(List<Landing> landings, float x, float seconds, float speed)
    {
        (int Points, float? FirstX) best = (0, null);
        for (var i = 0; i < landings.Count; i++)
        {
            var next = landings[i];
            if (next.Points == 0 || MathF.Abs(next.X - x) - Reach > speed * (next.Seconds - seconds))
                continue;
            var points = next.Points + BestRun(landings[(i + 1)..], next.X, next.Seconds, speed).Points;
            if (points > best.Points)
                best = (points, next.X);
        }
        return best;
    }
}
