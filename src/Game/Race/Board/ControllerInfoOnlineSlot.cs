namespace KAVRO.Race;

/// <summary>The card of one kind of race.</summary>
public sealed class ControllerInfoOnlineSlot : ControllerInfoSlot
{
    [Set] UiText title;

    TOnline tOnline;

    public static ControllerInfoOnlineSlot Build()
    {
        var slot = Build<ControllerInfoOnlineSlot>();
        slot.button.Node.Add(new UiRect(slot.title = new("", 32), 0, 92, 200, 40));
        return slot;
    }

    public TOnline GetTOnline() => tOnline;

    public void SetTOnline(TOnline tOnline)
    {
        this.tOnline = tOnline;
        Object.Name = $"Slot{tOnline}";
        title.Text = (tOnline == TOnline.Run1 ? "Sprint" : "Marathon").Localize();
    }

    /// <summary>Every win gives a star, so there is no most.</summary>
    public override void SetStarsCount(int stars, int starsTotal) => ShowStars($"{stars}");
}
