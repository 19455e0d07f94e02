namespace KAVRO.Workshop;

/// <summary>What a toy does whatever its motion: it blinks, and its ears make room for a hat.</summary>
sealed class ToyLife(ToyModel model, SceneNode head, SceneNode dial) : Component
{
    const float FrameTime = 1 / 60f;
    const float BlinkEvery = 3.7f;
    const float BlinkLength = 0.2f;

    /// <summary>Small enough to vanish in the head; at nothing the ears' normals would have no length.</summary>
    const float Tucked = 0.01f;

    float time;
    SceneNode? fitted;

    // neighbours must not blink together, and drawing on the game's chance would change its course
    protected override void OnStart() => time = MathF.Abs(Node.Position.X * 7.3f + Node.Position.Z * 3.1f) % BlinkEvery;

    protected override void OnLate()
    {
        time = (time + FrameTime) % BlinkEvery;
        var blink = time < BlinkLength ? MathF.Sin(time / BlinkLength * MathF.PI) : 0;
        dial.LocalPosition = new(blink, time / BlinkEvery, 0);
        FitHat();
    }

    public void FitHat()
    {
        var worn = head.Children.Count > 0 ? head.Children[^1] : null;
        if (worn == fitted)
            return;
        fitted = worn;
        var item = worn?.Find(ToyItem.NodeName)?.Object.Get<ToyItem>();
        item?.Node.LocalPosition = item.Fit switch
        {
            ToyFit.Hat => model.HatShift,
            ToyFit.Helmet => new(0, model.HatShift.Y, 0),
            ToyFit.Eyes => model.GlassesShift,
            _ => default,
        };
        FitEar("left", 1, item?.Fit);
        FitEar("right", -1, item?.Fit);
    }

    void FitEar(string side, float sign, ToyFit? fit)
    {
        if (Node.Find(side + "EarSeat") is not { } seat)
            return;
        var (slide, droop) = fit == ToyFit.Hat ? model.EarsUnderHat : default;
        seat.LocalEuler = new(0, 0, slide * sign);
        seat.LocalScale = new(fit == ToyFit.Helmet && !model.HasLongEars ? Tucked : 1);
        seat.Children[0].LocalEuler = new(0, 0, droop * sign);
    }
}
