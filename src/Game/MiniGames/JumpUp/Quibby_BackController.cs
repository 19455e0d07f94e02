using static KAVRO.MiniGames.JumpUp.Quibby_GameManager.NumberBack;

namespace KAVRO.MiniGames.JumpUp;

/// <summary>A piece of the background, which switches on the next one when it comes into view.</summary>
public sealed class Quibby_BackController(Number number, Number activateNumberPlatform) : Component
{
    bool activated;

    public Number GetBackNumber() => number;
    public Quibby_GameManager? GetGameManager() => Quibby_ObjectReferences.gameManager;

    protected override void OnLate()
    {
        if (activated || Get<SpriteRenderer>()?.Seen != true)
            return;
        activated = true;
        GetGameManager()?.ActivateBack(activateNumberPlatform);
    }
}
