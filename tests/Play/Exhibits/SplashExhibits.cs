using KAVRO.Workshop;

namespace KAVRO.Play;

static class SplashExhibits
{
    /// <summary>Whole, with the part that an upright screen shows in the middle column.</summary>
    [Exhibit("Splashes")]
    static void Show(Stage stage)
    {
        Sprite[] all = [Splashes.Main, Splashes.BramblitHorizontal, Splashes.BramblitVertical, Splashes.Valorbout, Splashes.Crushwick, Splashes.Hopwick];
        for (var i = 0; i < all.Length; i++)
            stage.Canvas.Add(new UiRect(all[i].Name, i % 2 * 540 - 270, 640 - i / 2 * 640, 530, 630) { new UiRect("Picture", 0, 0, 630, 630) { new UiImage(all[i]) }, new UiClip() });
    }

    /// <summary>As a screen that lies shows them.</summary>
    [Exhibit("SplashesLying")]
    static void ShowLying(Stage stage)
    {
        Sprite[] all = [Splashes.Main, Splashes.BramblitHorizontal, Splashes.Valorbout, Splashes.Crushwick];
        for (var i = 0; i < all.Length; i++)
            stage.Canvas.Add(new UiRect(all[i].Name, 0, 690 - i * 460, 800, 450) { new UiRect("Picture", 0, 0, 853, 853) { new UiImage(Splashes.Lying(all[i])) }, new UiClip() });
    }
}
