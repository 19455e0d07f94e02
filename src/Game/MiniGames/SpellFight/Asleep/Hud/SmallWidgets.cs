namespace KAVRO.MiniGames.SpellFight.Hud;

public sealed class HudAchievementController(UiImage sprite) : Component
{
    public void SetSprite(string name) => sprite.SetSpriteName(name);
}

/// <summary>Shows a card that was taken from the player.</summary>
public sealed class HudValorbout3DPlayerRemovedCardController(UiImage spellIcon) : Component
{
    public void SetSpellIcon(SpellType spellType) => spellIcon.SetSpriteName(CommonSettings.GetHudSpriteName(spellType));
}

/// <summary>Makes the text of its object throb between white and red.</summary>
public sealed class HudLableAlarm : Component
{
    const float Step = 0.04f;
    const float Margin = 0.05f;

    float paleness = 1;
    int glowSide = -1;

    protected override void OnFrame()
    {
        paleness += glowSide * Step;
        this.Require<UiText>().Colour = new(1, paleness, paleness);
        if (paleness > 1 - Margin)
            glowSide = -1;
        else if (paleness < Margin)
            glowSide = 1;
    }
}

/// <summary>Goes with the end of its object's fade; without one it fades out in a second.</summary>
public sealed class HUDCoinText : Component
{
    protected override void OnStart()
    {
        var fade = Object.GetOrAdd<ModifierColorAlphaChange>();
        fade.OnFinishAction += Object.Destroy;
        if (!fade.IfActive())
            fade.Activate(this.Require<Graphic>(), 0, 1);
    }
}

/// <summary>Shows one of its objects after the other, a click for each.</summary>
public sealed class showUI(SceneObject[] prs) : Component, IWidgetClick
{
    int i;

    public void OnClick()
    {
        for (var other = 0; other < prs.Length; other++)
            prs[other].Active = other == i;
        i = i + 1 < prs.Length ? i + 1 : 0;
    }
}

/// <summary>Writes the display's density into the upper left corner of its object.</summary>
public sealed class HudSpriteScreenFit : Component
{
    protected override void OnStart()
    {
        var label = new UiRect("Density", 10, -10, 300, 50) { new UiText($"info: {Screen.Dpi}", 20) };
        Node.Add(label.Anchor(0, 1).PivotAt(0, 1));
    }
}
