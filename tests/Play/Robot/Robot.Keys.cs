using KAVRO.Framework;

namespace KAVRO.Play;

// steps of the keyboard
partial class Robot
{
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

    static KeyName KeyOf(Step step) => KAVRO_Helper.FindEnum(typeof(KeyName), step.Word(0, "the key")) is KeyName key
        ? key
        : throw new PlayException($"there is no key \"{step.Words[0]}\"");
}
