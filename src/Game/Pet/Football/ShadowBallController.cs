namespace KAVRO.Pet;

/// <summary>Keeps the shadow under the ball: the higher the ball, the wider and fainter.</summary>
public sealed class ShadowBallController(SceneNode shadow, SpriteRenderer sprite) : Component
{
    /// <summary>The height at which the shadow has its own size, and what each unit more does to it.</summary>
    const float PlainHeight = 1.4f;
    const float Growth = 0.2f;
    const float Fading = 0.3f;

    float shodowDefaultY;
    float prevBallX;
    float prevBallZ;

    protected override void OnStart()
    {
        shodowDefaultY = shadow.Position.Y;
        shadow.Position = Node.Position with { Y = shodowDefaultY };
    }

    protected override void OnLate()
    {
        var ball = Node.LocalPosition;
        if (ball.X == prevBallX && ball.Z == prevBallZ)
            return;
        prevBallX = ball.X;
        prevBallZ = ball.Z;
        var height = ball.Y - shodowDefaultY - PlainHeight;
        shadow.Position = Node.Position with { Y = shodowDefaultY };
        shadow.LocalScale = new(1 + Growth * height);
        sprite.Colour = Colour.White.WithAlpha(Math.Clamp(1 - Fading * height, 0, 1));
    }
}
