/*
 * Changes an image's size frame by frame, fast at first and slower near the goal. SetUiSprite
 * gives it the image and the starting size; until then OnFrame does nothing, even after Activate
 * or Deactivate.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>Eases a sprite towards a size, in whole units, and stops when the width is near enough.</summary>
public sealed class UiSpriteModifier : Component
{
    enum Action { ACTIVATE, DEACTIVATE, FINISHED }

    const float CoarseAbove = 2;
    const float FinestAccuracy = 3;

    UiImage? uiSprite;
    Action action = Action.FINISHED;
    Vector2 realSize;
    Vector2 goal;
    float speed;
    float accuracy;

    public UiSpriteModifier SetUiSprite(UiImage sprite)
    {
        uiSprite = sprite;
        realSize = sprite.Rect.SizeDelta;
        return this;
    }

    public void Activate(Vector2 size, float speed, float accuracy) => Begin(Action.ACTIVATE, size, speed, accuracy);
    public void Deactivate(Vector2 size, float speed, float accuracy) => Begin(Action.DEACTIVATE, size, speed, accuracy);
    public void StopModifying() => action = Action.FINISHED;
    public bool IfFinished() => action == Action.FINISHED;

    void Begin(Action action, Vector2 goal, float speed, float accuracy)
    {
        this.action = action;
        this.goal = goal;
        this.speed = speed;
        // An accuracy of 2 or less becomes 3, while 2.5 stays.
        this.accuracy = accuracy > CoarseAbove ? accuracy : FinestAccuracy;
    }

    protected override void OnFrame()
    {
        if (IfFinished() || uiSprite == null)
            return;
        // The fraction is kept in realSize, as steps under one unit would be lost in the truncated
        // size. From 50 towards 100, at speed 5 and 0.02 seconds, it grows by 5.
        realSize += (goal - realSize) * (Clock.Delta * speed);
        uiSprite.Rect.SizeDelta = Vector2.Truncate(realSize);
        // Activate expects to grow and Deactivate to shrink: towards 100 with accuracy 3, growing
        // stops at 97 and shrinking at 103, without a jump to the goal.
        if (action == Action.ACTIVATE ? realSize.X >= goal.X - accuracy : realSize.X <= goal.X + accuracy)
            StopModifying();
    }
}
