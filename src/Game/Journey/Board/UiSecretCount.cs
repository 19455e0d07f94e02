using System.Runtime.CompilerServices;

namespace KAVRO.Journey;

/// <summary>A pill with a chest or a gift on its left end, and how many are found.</summary>
sealed class UiSecretCount : UiRect
{
    public UiSecretCount(Sprite icon, UiText count, float x, float y,
        [CallerArgumentExpression(nameof(count))] string name = "")
        : base("SecretCount", x, y, 184, 72)
    {
        Add(new UiImage(Plates.Counter((Colour.White, Palette.Plate.Top)), takesTaps: true));
        Add(new UiSign(icon, -50, 6, 84));
        Add(new UiRect(count, 36, 0, 88, 60, name));
    }
}
