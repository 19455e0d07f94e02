namespace KAVRO.Pet;

/// <summary>The dog is glad to see the player, and says so, but not each time.</summary>
public static class Greeting
{
    const float Pause = 120;

    /// <summary>Of its greeting only the two barks.</summary>
    static readonly ManagerMusic.Settings barks = new() { startTime = 0.68f, volume = 0.5f };

    static double last = double.NegativeInfinity;

    static bool IfBarkedLately => Clock.Now - last is >= 0 and < Pause;

    /// <summary>When the player comes home.</summary>
    public static void Bark(float delay)
    {
        if (IfBarkedLately)
            return;
        last = Clock.Now;
        ManagerMusic.Play(MusicType.purr_at_start, delayExtra: delay);
    }

    /// <summary>Under a hand it barks, or else only breathes out with pleasure.</summary>
    public static void AnswerTouch()
    {
        if (IfBarkedLately)
        {
            ManagerMusic.Play(MusicType.dog_huff);
            return;
        }
        last = Clock.Now;
        ManagerMusic.Play(MusicType.purr_at_start, barks);
    }
}
