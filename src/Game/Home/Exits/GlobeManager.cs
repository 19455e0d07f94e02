using KAVRO.Race;

namespace KAVRO.Home;

/// <summary>The way to the globe, and from there to a race.</summary>
public sealed class GlobeManager() : ExitManager(ItemType.GLOBE)
{
    TOnline tOnline;

    protected override void OnWake() => ObjectReferences.globeManager = this;

    public void SetTOnline(TOnline tOnline) => this.tOnline = tOnline;

    protected override bool Leave()
    {
        if (tOnline == TOnline.None)
            return false;
        GameEngine._OnlineManagerComplete(tOnline, level);
        return true;
    }
}
