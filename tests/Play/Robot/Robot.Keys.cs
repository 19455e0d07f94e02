using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Play;

// steps of the keyboard
partial class Robot
{
    /// <summary>Seconds in which a screen has come or gone.</summary>
    const float ScreenChange = 1.2f;

    /// <summary>key Escape, or key Left 2 to hold it for so many seconds.</summary>
    void DoKey(Step step)
    {
        var key = KeyOf(step);
        Input.PutKey(key, true);
        Seconds(Math.Max(step.Number(1, "seconds", 0.1f), 0.04f));
        Input.PutKey(key, false);
        Frames(1);
    }

    /// <summary>keydown Left: it stays down through all that follows, until keyup Left.</summary>
    void DoKeydown(Step step)
    {
        Input.PutKey(KeyOf(step), true);
        Frames(1);
    }

    void DoKeyup(Step step)
    {
        Input.PutKey(KeyOf(step), false);
        Frames(1);
    }

    /// <summary>
    /// escape PanelGemsMore buttonGames: Esc closes the first, after which the second can be tapped. With one name,
    /// that thing stays. Either way the player has no less of anything than before.
    /// </summary>
    void DoEscape(Step step)
    {
        var screen = step.Word(0, "the screen");
        Say($"see {screen} 20");
        Seconds(ScreenChange);
        var before = Belongings();
        Say("key Escape");
        Seconds(ScreenChange);
        if (step.Words is [_, var behind])
        {
            Say($"gone {screen} 10");
            Say($"reach {behind} 20");
        }
        else
            Say($"see {screen} 0");
        foreach (var (item, count) in Belongings())
            if (count < before[item])
                throw new PlayException($"Esc has cost {before[item] - count} {item}");

        static Dictionary<TItem, int> Belongings() =>
            Enum.GetValues<TItem>().ToDictionary(item => item, Saved.Get<SettingsItems>().GetItem);
    }

    static KeyName KeyOf(Step step) => KAVRO_Helper.FindEnum(typeof(KeyName), step.Word(0, "the key")) is KeyName key
        ? key
        : throw new PlayException($"there is no key \"{step.Words[0]}\"");
}
