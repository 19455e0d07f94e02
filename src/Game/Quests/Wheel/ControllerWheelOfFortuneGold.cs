namespace KAVRO.Quests;

/// <summary>A sector that pays coins.</summary>
public sealed class ControllerWheelOfFortuneGold : ControllerUiBase
{
    [Set] UiText count = null!;
    int addCount;

    public static ControllerWheelOfFortuneGold Build()
    {
        var sector = new ControllerWheelOfFortuneGold();
        _ = new UiRect("SectorGold")
        {
            sector,
            new UiSign(Signs.Coins, 0, -135, 150),
            new UiRect(sector.count = new("", 120), 0, -10, 300, 140),
        };
        return sector;
    }

    public ControllerWheelOfFortuneGold SetInfo(int addCount)
    {
        this.addCount = addCount;
        count.Text = $"+{addCount}";
        return this;
    }

    public int GetMoneyCount() => addCount;
}
