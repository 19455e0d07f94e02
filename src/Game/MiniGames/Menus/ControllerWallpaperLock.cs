namespace KAVRO.MiniGames.Menus;

/// <summary>The lock on a wallpaper that isn't won yet.</summary>
public sealed class ControllerWallpaperLock(UiImage icon) : ControllerUiBase
{
    internal const float HideSpeed = 5;

    protected override void EnableInherit() => icon.Colour = Colour.White;

    public void HideActive() => GetIconModifierColorChange().Enable(icon, Colour.White.WithAlpha(0), HideSpeed);

    public ModifierColorChange GetIconModifierColorChange() => icon.Object.GetOrAdd<ModifierColorChange>();
}

/// <summary>Covers a quarter of a wallpaper.</summary>
public sealed class ControllerWallpaperSubstrate(UiImage mainModel) : ControllerUiBase
{
    public void HideActive() => GetModifierColorChange().Enable(mainModel, Colour.White.WithAlpha(0), ControllerWallpaperLock.HideSpeed);

    /// <summary>One of four over a square wallpaper, in reading order.</summary>
    internal static ControllerWallpaperSubstrate Quarter(int number, float wallpaper)
    {
        var image = new UiImage(Plates.Slot(Palette.Stone));
        var substrate = new ControllerWallpaperSubstrate(image);
        var half = wallpaper / 2;
        _ = new UiRect($"substrate{number}", (number % 2 == 1 ? -half : half) / 2, (number < 3 ? half : -half) / 2, half, half) { substrate, image };
        return substrate;
    }
}
