using KAVRO.Journey;

namespace KAVRO.Home;

/// <summary>The way to the map in the yard, and from there to an island.</summary>
public sealed class JourneyMapManager() : ExitManager(ItemType.JOURNEY_MAP)
{
    TJourney tJourney;

    protected override void OnWake() => ObjectReferences.journeyMapManager = this;

    public void SetTJourney(TJourney tJourney) => this.tJourney = tJourney;

    protected override bool Leave()
    {
        if (tJourney == TJourney.None)
            return false;
        GameEngine._JourneyManagerComplete(tJourney, level);
        return true;
    }
}
