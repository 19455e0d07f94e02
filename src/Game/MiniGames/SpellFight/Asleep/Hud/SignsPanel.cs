/*
 * Holds two numbers for each team: the signs it has now and the total it has gained. AddValue and
 * ReduceValue both go through Change, which updates the numbers, passes team 1's count to the
 * drawer handle, rewrites the labels and then raises OnChangeSignsCountEvent. Spending leaves the
 * total alone: add 5, reduce by 3, and the count is 2 but the total 5.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>Keeps and shows the signs that both teams buy their cards with.</summary>
public sealed class SignsPanel : Panel
{
    [Set] UiText team1CountLable;
    [Set] UiText team2CountLable;
    [Set] UiRect team1Sign;
    int team1Count;
    int team2Count;
    int team1TotalCount;
    int team2TotalCount;

    /// <summary>
    /// Read in InitializeInherit, so it must be set before Initialize to take effect.
    /// </summary>
    public bool isTeam1Enable = true;

    public event Action? OnChangeSignsCountEvent;

    public static SignsPanel Build()
    {
        var panel = new SignsPanel();
        _ = new UiRect(nameof(SignsPanel), -20, -56, 0, 0)
        {
            panel,
            (panel.team1Sign = Pill("team1Sign", -255)),
            new UiRect(panel.team1CountLable = new("", 36), -232, 0, 96, 56),
            Pill("team2Sign", -80),
            new UiRect(panel.team2CountLable = new("", 36), -57, 0, 96, 56),
        };
        panel.SetColors(Palette.Blue.Top, Palette.Alarm.Top);
        return panel;
    }

    static UiRect Pill(string name, float x) => new(name, x, 0, 164, 84)
    {
        new UiImage(Plates.Counter(Palette.Plate)),
        new UiSign(Signs.Star, -46, 1, 50),
    };

    protected override void InitializeInherit()
    {
        // Only the totals start anew; the current counts are kept and shown.
        team1TotalCount = 0;
        team2TotalCount = 0;
        team1CountLable.Object.Active = isTeam1Enable;
        team1Sign.Object.Active = isTeam1Enable;
        ShowCounts();
    }

    /// <summary>
    /// Any number but 1 reads team 2 here, whereas Change alters no count for numbers other than 1
    /// and 2.
    /// </summary>
    public int GetSingsCount(int team) => team == 1 ? team1Count : team2Count;
    public int GetTotalSingsCount(int team) => team == 1 ? team1TotalCount : team2TotalCount;
    /// <summary>
    /// Doesn't check that the team has enough; the caller compares first, as
    /// CardsContainer.BuyCardRandom does.
    /// </summary>
    public void ReduceValue(int team, int count) => Change(team, -count, gained: 0);
    public void AddValue(int team, int count) => Change(team, count, gained: count);

    public void SetColors(Colour team1, Colour team2)
    {
        team1CountLable.Colour = team1;
        team2CountLable.Colour = team2;
    }

    void Change(int team, int by, int gained)
    {
        if (team == 1)
        {
            team1Count += by;
            team1TotalCount += gained;
            ObjectReferences.bottomRightAnchor?.GetPanelTeam1SingsCount().SetValue(team1Count);
        }
        else if (team == 2)
        {
            team2Count += by;
            team2TotalCount += gained;
        }
        ShowCounts();
        // Comes last, so that listeners read the new counts.
        OnChangeSignsCountEvent?.Invoke();
    }

    void ShowCounts()
    {
        team1CountLable.Text = $"{team1Count}";
        team2CountLable.Text = $"{team2Count}";
    }
}
