using KAVRO.Journey;

namespace KAVRO.Play;

partial class Robot
{
    /// <summary>island 3: straight to that island, open or not.</summary>
    void DoIsland(Step step)
    {
        Frames(1);
        Saved.Get<SettingsJourney>().SetLastPlayedJourney(TJourney.Journey1, (int)step.Number(0, "the island"));
        Scenes.Open(JourneyScene.Name);
        Frames(2);
    }
}
