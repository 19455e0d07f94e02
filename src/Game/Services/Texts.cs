/*
 * Registers the lines of the sponsor breaks, each in English with its Russian wording, as the
 * module loads. A pair holds no identifier besides the English text, so a line that is reworded
 * where it is shown must be reworded here too.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Services;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        // sponsor breaks
        { "A short break", "Маленькая пауза" },
        { "Your gift is coming", "Подарок уже в пути" },
        { "Thank you!", "Спасибо!" },
        { "Biscuit & Bone", "Печенька и Косточка" },
        { "Cakes baked before you wake up.", "Печём пироги, пока ты спишь!" },
        { "Puddle Bath House", "Баня «Лужа»" },
        { "Splash first, shake later.", "Плюхнись, намылься, отряхнись!" },
        { "Old Slipper Sofas", "Диваны «Старый тапок»" },
        { "Already chewed. Already yours.", "Слегка погрызены. Зато твои!" },
        { "Sky Ball Club", "Клуб «Мяч до неба»" },
        { "You throw. We fetch.", "Ты бросаешь — мы приносим!" },
    });
}
