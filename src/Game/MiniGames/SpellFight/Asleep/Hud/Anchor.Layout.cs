/*
 * Builds the node tree that carries the older display. Every panel is made first, then goes to its
 * anchor twice: as a constructor argument, which the anchor's getters hand out, and as a child
 * node, which puts it on the screen. A new panel needs both.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>The four anchors with their panels, for a root of this height.</summary>
public static class Anchors
{
    public const float ActiveHeight = 1440;

    public static UiRect Build()
    {
        var spells = PanelPlayerSpells.Build();
        var purse = PanelTeam1SingsCount.Build();
        var kills = KillInfoPanel.Build();
        var timer = PanelGameTimer.Build();
        var extra = ExtraPanel.Build();
        var signs = SignsPanel.Build();
        return new UiRect("Anchors")
        {
            At(0.5f, 0, new BottomAnchor(spells), spells),
            At(1, 0, new BottomRightAnchor(purse), purse),
            At(0, 1, new TopLeftAnchor(kills, timer, extra), kills, timer, extra),
            At(1, 1, new TopRightAnchor(signs), signs),
        }.Stretch();
    }

    static UiRect At(float x, float y, Anchor anchor, params Panel[] panels)
    {
        // The node has no size, so a panel's own position counts from the anchor point: (0.5, 0)
        // is the middle of the bottom edge, (1, 1) the top right corner.
        var node = new UiRect(anchor.GetType().Name, 0, 0, 0, 0) { anchor };
        foreach (var panel in panels)
            node.Add(panel.Node);
        return node.Anchor(x, y);
    }
}
