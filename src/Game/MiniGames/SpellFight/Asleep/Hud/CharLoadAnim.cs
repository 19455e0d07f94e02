namespace KAVRO.MiniGames.SpellFight;

/// <summary>Shows two things in turn, each for so many seconds.</summary>
public sealed class CharLoadAnim(SceneObject[] chars, float timer) : Component
{
    readonly KAVRO_Timer swapTimer = new();
    bool isFirstShown;

    protected override void OnFrame()
    {
        if (!swapTimer.IfReady())
            return;
        swapTimer.Wait(timer);
        isFirstShown = !isFirstShown;
        chars[0].Active = isFirstShown;
        chars[1].Active = !isFirstShown;
    }
}
