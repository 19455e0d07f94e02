/*
 * Keeps the tickling motion and its purr together: both start in ActivateTickle and end in
 * DeactivateTickle.
 */
namespace KAVRO.Pet;

/// <summary>Squirms and purrs.</summary>
public sealed class PlayerAnimationTickle : PlayerAnimation
{
    public void ActivateTickle()
    {
        animator.Set("IsTickling", true);
        // Clears an earlier purr first, so that repeated calls don't pile up sounds.
        StopPurring();
        ManagerMusic.Play(MusicType.purr_long, delayExtra: 0.5f);
    }

    public void DeactivateTickle()
    {
        animator.Set("IsTickling", false);
        StopPurring();
    }

    public bool TicklingIsPlay() => animator.Bool("IsTickling");

    /// <summary>Also the purr that hasn't begun yet.</summary>
    static void StopPurring()
    {
        var music = GameEngineBase.GetManagerGlobal<ManagerMusic>();
        music?.RemoveAudioFromDelay(MusicType.purr_long);
        music?.StopAudio(MusicType.purr_long);
    }
}
