using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

/// <summary>Shown while the pet and the yard put on their looks: a bar, and signs that jump one after another.</summary>
public sealed class PanelSceneLoadProcess : PanelBase
{
    const float attractAttentionTimerDelay = 0.3f;
    const float fadeSpeed = 2;
    const float fadeTime = 1.5f;

    /// <summary>How far a sign grows, and by how much a second.</summary>
    const float grown = 1.2f;
    const float growSpeed = 0.35f;

    /// <summary>Of the bar, a second. What is missing when the panel goes fills quickly: it leaves with a full bar.</summary>
    const float fillSpeed = 1;
    const float lastFillSpeed = 10;

    readonly KAVRO_Timer attractAttentionTimer = new();
    [Set] UiImage background;
    [Set] UiImage foreground;
    [Set] UiImage[] icons;
    bool[] isAttractAttention = [];
    float progressbarValue;
    int attractAttentionIndex;

    protected override void InitializeInherit() => isAttractAttention = new bool[icons.Length];

    protected override void EnableInherit()
    {
        attractAttentionIndex = -1;
        FadeTo(1);
    }

    protected override DisableRules DisableInherit()
    {
        FadeTo(0);
        return new() { delayTime = fadeTime, callback = () => Object.Active = false };
    }

    void FadeTo(float opacity)
    {
        foreach (var image in (UiImage[])[background, foreground, .. icons])
            image.Object.GetOrAdd<ModifierColorChange>().Enable(image, Colour.White.WithAlpha(opacity), fadeSpeed);
    }

    /// <summary>The bar fills up to it in its own time, and never goes back.</summary>
    public void SetProgressbarValue(float value) => progressbarValue = value;

    /// <summary>Where nothing is counted it is as full as the bar that was seen before.</summary>
    public void FillProgressbar() => foreground.FillAmount = 1;

    protected override void FixedUpdateInherit()
    {
        if (!attractAttentionTimer.IfReady())
            return;
        attractAttentionTimer.Wait(attractAttentionTimerDelay);
        attractAttentionIndex = (attractAttentionIndex + 1) % icons.Length;
        isAttractAttention[attractAttentionIndex] = true;
    }

    protected override void UpdateInherit()
    {
        var speed = IfEnable() ? fillSpeed : lastFillSpeed;
        if (foreground.FillAmount < progressbarValue)
            foreground.FillAmount = Math.Min(progressbarValue, foreground.FillAmount + speed * Clock.Delta);
        for (var i = 0; i < icons.Length; i++)
        {
            var scale = icons[i].Node.LocalScale.X + (isAttractAttention[i] ? growSpeed : -growSpeed) * Clock.Delta;
            isAttractAttention[i] &= scale < grown;
            icons[i].Node.LocalScale = new(Math.Clamp(scale, 1, grown));
        }
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelSceneLoadProcess Build()
    {
        var panel = new PanelSceneLoadProcess { icons = [.. new[] { Signs.Paw, Signs.Ball, Signs.Apple, Signs.Heart, Signs.Soap }.Select(Faded)] };
        var rect = new UiRect("PanelSceneLoadProcess")
        {
            panel,
            new UiRect("Bar", 0, -770, 640, 64)
            {
                new UiRect(panel.background = Faded(Plates.BarBack)).Stretch(),
                new UiRect(panel.foreground = Faded(Plates.BarFill(Palette.Go))).Stretch(7),
            },
        };
        panel.foreground.FillKind = FillKind.Right;
        panel.foreground.FillAmount = 0;
        for (var i = 0; i < panel.icons.Length; i++)
            rect.Add(new UiRect(panel.icons[i], (i - (panel.icons.Length - 1) / 2f) * 120, -672, 92, 92, $"Icon{i}"));
        rect.Stretch().Object.Active = false;
        return panel;

        static UiImage Faded(Sprite sprite) => new(sprite) { Colour = Colour.White.WithAlpha(0) };
    }
}
