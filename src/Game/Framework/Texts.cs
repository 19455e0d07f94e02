/*
 * Registers the Russian wording of common words and error messages with TextTable. Nothing has to
 * call Register by name: the runtime runs it as a module initialiser, before other code of this
 * assembly is used.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Framework;

static class Texts
{
    /// <summary>
    /// The attribute demands a static method without parameters or result that the whole assembly
    /// can reach. The left side of each pair is the key: the Mishap entries follow a change of
    /// wording there, while a literal such as "Wait" has to be changed here, too.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        // on many screens
        { "Play", "Играть" },
        { "Yes", "Да" },
        { "No", "Нет" },
        { "Close", "Закрыть" },
        { "Wait", "Подожди" },

        // what went wrong
        { "Oh dear!", "Ой-ой!" },
        { Mishap.NoScreen, "Игра не запускается: нет экрана, на котором можно открыть окно." },
        { Mishap.NoGraphics, "Игра не запускается: ей нужна графика с OpenGL 3.3." },
        { Mishap.NoFolder, "Игра не запускается: не удаётся создать папку для сохранений." },
        { Mishap.AlreadyRunning, "Игра уже запущена." },
        { Mishap.Unreadable, "Сохранение сейчас не читается, поэтому оно оставлено как есть." },
        { Mishap.Broken, "Игра закрывается: в ней произошла ошибка." },
        { Mishap.NotSaved, "Последние успехи не удалось сохранить." },
        { Mishap.CantSave, "Игра не сохраняется. Может, диск заполнен или защищён? Попытки продолжаются." },
        { Mishap.Overtaken, "Это сохранение продолжили в другой игре. То, что происходит здесь, больше не сохраняется." },
        { Mishap.TookPrevious, "Последнее сохранение повреждено, игра продолжается с предыдущего." },
        { Mishap.KeptAside, "Не получилось открыть сохранённую игру. Файл остался в папке, а мы начнём сначала." },
        { Mishap.WentHome, "Не получилось, поэтому мы вернулись домой." },
    });
}
