/*
 * Enabling a coin picks one of four edges by chance, sets it there and sends it across at a steady
 * speed. Each fixed step then adds a sideways push to its crosswise speed and moves it, and the
 * push's direction is drawn anew every 0.4 seconds. A touch only raises OnClickAction, so paying
 * for the coin and removing it are up to the listener.
 */
namespace KAVRO.Quests;

/// <summary>Comes in from an edge and crosses the screen, swaying by chance.</summary>
public sealed partial class ControllerCoin : ControllerUiBase, IPointerDown
{
    public enum MoveSide { Up, Down, Left, Right }

    const float Speed = 350;
    const float SidePush = 350;
    const float SidePushSeconds = 0.4f;
    const int EdgeX = 920;
    const int EdgeY = 1190;
    const int SpreadX = 300;
    const int SpreadY = 500;

    float moveX;
    float moveY;
    MoveSide moveSide;
    int sideMoveChangeValue;
    KAVRO_Timer sideMoveChangeTimer = new();

    public event Action<ControllerCoin>? OnClickAction;

    /// <summary>Units a second.</summary>
    public Vector2 GetVelocity() => IfPaused() ? Vector2.Zero : new(moveX, moveY);

    public void OnPointerDown(PointerEvent e) => OnClickAction?.Invoke(this);

    protected override void EnableInherit()
    {
        var isVertical = Chance.Happens(50);
        var isFromTopOrLeft = Chance.Happens(50);
        // Y grows upwards, so with sign 1 a vertical coin starts at 1190 with speed -350, and a
        // horizontal one at -920 with speed 350. Place and speed have opposite signs in each case,
        // which sends the coin inwards.
        var sign = isFromTopOrLeft ? 1 : -1;
        if (isVertical)
        {
            moveSide = isFromTopOrLeft ? MoveSide.Down : MoveSide.Up;
            moveX = 0;
            moveY = -sign * Speed;
            Rect.AnchoredPosition = new(Chance.Int(-SpreadX, SpreadX), sign * EdgeY);
        }
        else
        {
            moveSide = isFromTopOrLeft ? MoveSide.Right : MoveSide.Left;
            moveX = sign * Speed;
            moveY = 0;
            Rect.AnchoredPosition = new(-sign * EdgeX, sign * Chance.Int(-SpreadY, SpreadY));
        }
        sideMoveChangeTimer = new();
    }

    protected override void PauseInherit() => sideMoveChangeTimer.Pause();
    protected override void ResumeInherit() => sideMoveChangeTimer.Resume();

    protected override void FixedUpdateInherit()
    {
        if (sideMoveChangeTimer.IfReady())
        {
            sideMoveChangeTimer.Wait(SidePushSeconds);
            sideMoveChangeValue = Chance.Happens(50) ? 1 : -1;
        }
        // The push changes the speed, not the place, so it adds up: one draw shifts the crosswise
        // speed by about 350 * 0.4 = 140, two alike by 280.
        var push = sideMoveChangeValue * SidePush * Clock.Delta;
        if (moveSide is MoveSide.Up or MoveSide.Down)
            moveX += push;
        else
            moveY += push;
        Rect.AnchoredPosition += GetVelocity() * Clock.Delta;
    }
}
