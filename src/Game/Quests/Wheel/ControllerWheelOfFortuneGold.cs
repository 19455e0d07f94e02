namespace KAVRO.Quests;

/// <summary>A sector that pays coins.</summary>
public sealed class ControllerWheelOfFortuneGold : ControllerUiBase
{
    [Set] UiText count;
    int addCount;

    public static ControllerWheelOfFortuneGold Build()
    {
        var sector = new ControllerWheelOfFortuneGold();
        _ = new UiRect("SectorGold")
        {
            sector,
            new UiSign(Signs.Coins, 0, -150, 140),
            new UiRect(sector.count = new("", 104), 0, -4, 300, 140),
        };
        return sector;
    }

    public ControllerWheelOfFortuneGold SetInfo(int addCount)
    {
        this.addCount = addCount;
        count.Text = $"+{addCount}";
        return this;
    }

    /// <summary>Figures stay upright: a 6 that hangs upside down would be a 9.</summary>
    protected override void UpdateInherit() => count.Node.Rotation = Quaternion.Identity;

    public int GetMoneyCount() => addCount;
}
