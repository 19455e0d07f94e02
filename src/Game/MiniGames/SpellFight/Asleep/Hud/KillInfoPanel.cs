/*
 * Stacks short kill notices from a pool, one to a line, and closes the gap when one ends.
 * CreateKillInfo puts a notice on the line after the last; when the notice ends, its event calls
 * ListenerDeactivate, which takes it off the list and moves the rest up. InitializeInherit tells
 * the pool how to make notices, so Initialize comes before the first kill.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>The latest kills, one below the other; the oldest makes room.</summary>
public sealed class KillInfoPanel : Panel
{
    public enum KillInfoStatus { STATE_0, STATE_1, STATE_2 }

    const float LineHeight = 40;

    readonly List<HudKillInfo> hudKillInfoList = [];
    readonly PoolContainer<HudKillInfo> poolContainerHudKillInfo = new();
    Colour team1 = Palette.Blue.Top;
    Colour team2 = Palette.Alarm.Top;
    int maxLablesCount = 4;
    float hudKillInfoLifeTime = 6;

    public bool isEnable = true;

    public static KillInfoPanel Build()
    {
        var panel = new KillInfoPanel();
        _ = new UiRect(nameof(KillInfoPanel), 40, -320, 0, 0) { panel };
        return panel;
    }

    protected override void InitializeInherit()
    {
        poolContainerHudKillInfo.SetCreateObjectFunction(() =>
            KAVRO_Helper.Instantiate(ObjectReferences.commonSettings2.hudKillInfoPrefab, Node, default));
        ObjectReferences.poolManager?.AddPoolConTainer(poolContainerHudKillInfo);
    }

    /// <summary>
    /// At least 1: with 0 the loop in CreateKillInfo would index an empty list.
    /// </summary>
    public void SetMaxLablesCount(int value) => maxLablesCount = Math.Max(1, value);
    public void SetHudKillInfoLifeTime(float seconds) => hudKillInfoLifeTime = seconds;

    public void SetColors(Colour team1, Colour team2)
    {
        this.team1 = team1;
        this.team2 = team2;
    }

    public void CreateKillInfo(int team, string text, KillInfoStatus status)
    {
        if (!isEnable)
            return;
        // Counts on Deactivate raising OnDeactivateEvent at once, for only ListenerDeactivate
        // shortens the list. The limit may have been lowered meanwhile: with four shown and a
        // limit of 2, three go.
        while (hudKillInfoList.Count >= maxLablesCount)
            hudKillInfoList[0].Deactivate();
        if (poolContainerHudKillInfo.GetObject() is not { } notice)
            return;
        notice.Activate(hudKillInfoLifeTime, team == 1 ? team1 : team2, Line(hudKillInfoList.Count), text, status);
        notice.OnDeactivateEvent += ListenerDeactivate;
        hudKillInfoList.Add(notice);
    }

    void ListenerDeactivate(HudKillInfo notice)
    {
        // Pooled notices are used again and subscribed again each time, so a handler left here
        // would run twice.
        notice.OnDeactivateEvent -= ListenerDeactivate;
        hudKillInfoList.Remove(notice);
        for (var i = 0; i < hudKillInfoList.Count; i++)
            hudKillInfoList[i].Node.LocalPosition = Line(i);
    }

    static Vector3 Line(int index) => new(0, -LineHeight * index, 0);
}
