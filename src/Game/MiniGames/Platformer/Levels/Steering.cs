namespace KAVRO.MiniGames.Platformer;

/// <summary>Two buttons that move the hero while they are held. The later press wins, and only its release stops.</summary>
/// <param name="moveSpeed">Units a second.</param>
public sealed class Steering(float moveSpeed)
{
    Vector3 moveVector;

    public void Press(Vector3 way) => moveVector = way;

    public void Release(Vector3 way)
    {
        if (moveVector == way)
            moveVector = Vector3.Zero;
    }

    public void Move(SceneNode hero) => hero.LocalPosition += moveVector * moveSpeed * Clock.Delta;
}
