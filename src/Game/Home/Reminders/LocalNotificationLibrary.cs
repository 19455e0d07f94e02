/*
 * Turns the time left for four needs into alarms, counted in hours and minutes from now.
 * CreateNitifications reads the needs and hands them to Plan, which sorts them, keeps them apart,
 * moves them out of the night with GetDelayHours and chooses a text for each. The finished list
 * then goes to Alarms, with the Default entry started in its own way, and DestroyNotifications
 * stops them.
 */
namespace KAVRO.Home;

/// <summary>
/// Plans when the pet calls its player back while he is away: as its needs run out, not too often, and not at night.
/// </summary>
public sealed class LocalNotificationLibrary : Component
{
    public sealed record NotifsStack(PlayerParameterType type, int hours, int minutes, string title, string content);

    const int extraNotificationInHours = 24;
    const int minDelayBetweenNotifs = 30;
    const int delayAfterPouseApp = 30;
    const int sentimentAfterSeconds = 4 * 60 * 60;

    static readonly TimeSpan quietTimeFrom = new(22, 0, 0);
    static readonly TimeSpan quietTimeTo = new(7, 0, 0);

    /// <summary>
    /// Plan chooses among the rows of one type, so each type it plans needs at least one row here.
    /// </summary>
    static readonly (PlayerParameterType parameter, string title, string content)[] notifications =
    [
        (PlayerParameterType.Feed, "I'm hungry!", "Is there anything left in the fridge?"),
        (PlayerParameterType.Feed, "My tummy rumbles", "A sandwich would be nice. Or two."),
        (PlayerParameterType.Toilet, "It's urgent!", "Please open the bathroom door."),
        (PlayerParameterType.Toilet, "I can't wait much longer", "Quick, quick!"),
        (PlayerParameterType.Hygiene, "There are flies around me", "Time for a shower, I think."),
        (PlayerParameterType.Hygiene, "I rolled in something", "It was lovely. Now I need soap."),
        (PlayerParameterType.Sleep, "I'm so sleepy", "Will you tuck me in?"),
        (PlayerParameterType.Sleep, "My eyes keep closing", "Please turn off the light."),
        (PlayerParameterType.Sentiment, "I miss you", "Shall we play with the ball?"),
        (PlayerParameterType.Sentiment, "Nobody throws the ball", "I threw it myself. It's not the same."),
        (PlayerParameterType.Default, "Where are you?", "I've kept a place for you on the sofa."),
        (PlayerParameterType.Default, "I found your slipper", "Come and get it!"),
    ];

    /// <summary>Before the player goes away. Only an open home knows the needs: elsewhere nothing is planned.</summary>
    public void CreateNitifications()
    {
        if (!GameEngine.IfOpen())
            return;
        CreateNitifications(Plan(need => (int)GameEngine.GetSettingsPlayerParameters().GetTimeLeftInSeconds(need)));
    }

    static void CreateNitifications(List<NotifsStack> notifsStack)
    {
        foreach (var (type, hours, minutes, title, content) in notifsStack)
        {
            var tag = type is PlayerParameterType.Sentiment or PlayerParameterType.Default ? "" : type.ToString();
            var alarm = new Alarm((int)type, tag, title, title, content, Sound: "", new(hours, minutes, 0));
            if (type == PlayerParameterType.Default)
                Alarms.StartDefault(alarm);
            else
                Alarms.Start(alarm);
        }
    }

    /// <summary>The player is back.</summary>
    public void DestroyNotifications() => Alarms.Stop();

    /// <param name="secondsLeft">Until a need is empty.</param>
    public static List<NotifsStack> Plan(Func<PlayerParameterType, int> secondsLeft)
    {
        List<(PlayerParameterType type, int seconds)> due =
            [.. from need in new[] { PlayerParameterType.Feed, PlayerParameterType.Toilet, PlayerParameterType.Hygiene, PlayerParameterType.Sleep } select (need, secondsLeft(need))];
        // Needs that ran out long ago may be negative; the floor of 0 keeps the two entries below
        // at least four hours away.
        var latest = Math.Max(0, due.Max(need => need.seconds));
        due.Add((PlayerParameterType.Sentiment, latest + sentimentAfterSeconds));
        // The extra second sorts Default behind Sentiment. It must come last, because the 24 hours
        // added to it below would push back whatever followed.
        due.Add((PlayerParameterType.Default, latest + sentimentAfterSeconds + 1));

        var planned = new List<NotifsStack>();
        var cursor = 0;
        foreach (var (type, seconds) in due.OrderBy(need => need.seconds))
        {
            // In minutes. Needs due in 10 and 45 minutes are planned at 30 and 60: the first waits
            // for the least delay, the second for the gap after it.
            cursor = Math.Max(seconds / 60, cursor == 0 ? delayAfterPouseApp : cursor + minDelayBetweenNotifs);
            var (hours, minutes) = cursor > 60 ? (cursor / 60, cursor % 60) : (0, cursor);
            if (type == PlayerParameterType.Default)
                hours += extraNotificationInHours;
            (hours, minutes) = GetDelayHours(hours, minutes);
            var (_, title, content) = Chance.Of([.. notifications.Where(text => text.parameter == type)]);
            planned.Add(new(type, hours, minutes, title.Localize(), content.Localize()));
            // Takes over the delay as moved by the night, so that several needs due at night come
            // at 7:00, 7:30 and so on, not all at once.
            cursor = minutes + hours * 60;
        }
        return planned;
    }

    /// <summary>The same delay, or the one that ends with the night.</summary>
    static (int hours, int minutes) GetDelayHours(int hours, int minutes)
    {
        var now = new TimeSpan(Clock.Local.Hour, Clock.Local.Minute, 0);
        // May lie days ahead, so whole days are taken off before the hour is compared. 22:00 and
        // 7:00 themselves still count as day.
        var target = now + new TimeSpan(hours, minutes, 0);
        var today = TimeSpan.FromDays(target.Days);
        var isEvening = target - today > quietTimeFrom;
        if (!isEvening && target - today >= quietTimeTo)
            return (hours, minutes);
        // At 20:00 a delay of 3 hours ends at 23:00, which is evening, so it becomes 7 + 24 - 20 =
        // 11 hours. TotalHours is needed since the delay can exceed a day.
        var delay = today + quietTimeTo + TimeSpan.FromDays(isEvening ? 1 : 0) - now;
        return ((int)delay.TotalHours, delay.Minutes);
    }
}
