using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

// a rival follows its plan, the quicker the luckier it is
partial class ControllerCompetitionRunnerPlayer
{
    /// <summary>A rival of this level has all the luck there is: the gift, and what comes with the levels.</summary>
    const int MasterLevel = 50;
    const float MostGift = 0.6f;
    const float MostExperience = 0.4f;

    /// <summary>Seconds between two steps of a rival without any luck.</summary>
    const float BlockedUpdateAutoControlTimerDelayMax = 2;

    /// <summary>The lane to make for from that place on.</summary>
    readonly record struct AutoControllHelper(float z, TrackLine trackLine);

    readonly Queue<AutoControllHelper> autoControlHelperList = [];
    readonly KAVRO_Timer blockedUpdateAutoControlTimer = new();
    AutoControllHelper? autoControllHelperCurrent;
    bool isAutoControllActive;
    float playerLuckPercent;

    /// <summary>Asks for one step to the left or the right.</summary>
    public event Action<ControllerCompetitionRunnerPlayer, TrackLine>? OnAutoControllTryChangeLineAction;

    public void ActivateAutoControl(int playerLevel)
    {
        isAutoControllActive = true;
        var gift = Chance.Int(MasterLevel) < playerLevel ? MostGift : Chance.Real(0, MostGift);
        playerLuckPercent = gift + MostExperience * playerLevel / MasterLevel;
    }

    public void DeactivateAutoControll() => isAutoControllActive = false;
    public bool IfAutoControllActive() => isAutoControllActive;
    public float GetPlayerLuckPercent() => playerLuckPercent;

    public void AddAutoControl(float z, TrackLine line) => autoControlHelperList.Enqueue(new(z, line));
    public bool IfNeedUpdateAutoControl() => autoControlHelperList.Count == 0;

    public bool IfBlockedUpdateAutoControl() => !blockedUpdateAutoControlTimer.IfReady();

    public void ResetBlockToUpdateAutoControl() =>
        blockedUpdateAutoControlTimer.Wait(BlockedUpdateAutoControlTimerDelayMax * (1 - playerLuckPercent));

    void FollowPlan()
    {
        if (autoControlHelperList.TryPeek(out var next) && (autoControllHelperCurrent == null || next.z < Node.LocalPosition.Z))
            autoControllHelperCurrent = autoControlHelperList.Dequeue();
        if (autoControllHelperCurrent is not { } target || target.trackLine == trackLine || IfBlockedUpdateAutoControl())
            return;
        ResetBlockToUpdateAutoControl();
        var direction = SideOf(target.trackLine) < SideOf(trackLine) ? TrackLine.Left : TrackLine.Right;
        OnAutoControllTryChangeLineAction?.Invoke(this, direction);
    }
}
