/*
 * Shows one runner's flag, points and place on the board. SetPlace slides the whole row sideways
 * to the column of its place, while GoBelow moves only the body inside it downwards, so the two
 * movements add up instead of disturbing each other.
 */
namespace KAVRO.Race.Running;

/// <summary>A runner on the leaders board. It slides to its place.</summary>
public sealed class ControllerCompetitionRunnerPlayersInfoLeaders : RunnerPlates
{
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 800 };

    [Set] UiRect body;
    [Set] UiText place;

    /// <summary>
    /// Is 0 until the first SetPlace, so that even place 1 counts as a change and sends the row to
    /// its column.
    /// </summary>
    public int Place { get; private set; }

    public static ControllerCompetitionRunnerPlayersInfoLeaders Build()
    {
        var row = new ControllerCompetitionRunnerPlayersInfoLeaders();
        row.body = new("body")
        {
            new UiRect(row.pointsBackground = new(Light), 12, 0, 168, 58),
            new UiRect("Medal", -68, 0, 60, 60)
            {
                new UiImage(Plates.Round(Palette.Plate)),
                new UiLabel(row.place = UiLabel.Ink("", 40), 4),
            },
            new UiRect(row.flagIcon = new(), -9, 1, 54, 36),
            new UiRect(row.points = new("", 34), 54, 2, 66, 50),
        };
        _ = new UiRect("Leader") { row, row.body };
        return row;
    }

    public void SetPlace(int value)
    {
        // An unchanged place must not start the slide anew.
        if (value == Place)
            return;
        Place = value;
        place.Text = $"{value}";
        // Columns lie 200 apart, and any place after the second goes to 0.
        var x = value switch
        {
            1 => -400,
            2 => -200,
            _ => 0,
        };
        GetMoveTo().Activate(new(x, 0, 0), sliding);
    }

    /// <summary>Makes for its line among those who share a place; say it in every frame.</summary>
    public void GoBelow(int others) => body.AnchoredPosition = Vector2.Lerp(body.AnchoredPosition, new(0, -62 * others), 0.2f);

    public override void HideFlag()
    {
        base.HideFlag();
        place.Object.Active = false;
    }
}
