namespace KAVRO.Pet;

/// <summary>The dog is glad to see the player, and says so, but not each time.</summary>
public static class DogGreeting
{
    const float Pause = 120;

    /// <summary>Of its greeting only the two barks.</summary>
    static readonly ManagerMusic.Settings barks = new() { startTime = 0.68f, volume = 0.5f };

    static readonly PerStart<KAVRO_Timer> pause = new(() => new());

    /// <summary>When the player comes home.</summary>
    public static void Bark(float delay)
    {
        if (!pause.Value.IfReady())
            return;
        pause.Value.Wait(Pause);
        ManagerMusic.Play(MusicType.purr_at_start, delayExtra: delay);
    }

    /// <summary>Under a hand it barks, or else only breathes out with pleasure.</summary>
    public static void AnswerTouch()
    {
        if (!pause.Value.IfReady())
        {
            ManagerMusic.Play(MusicType.dog_huff);
            return;
        }
        pause.Value.Wait(Pause);
        ManagerMusic.Play(MusicType.purr_at_start, barks);
    }
}
