/*
 * Gives the fight a way to the panels without a search through the node tree. As an anchor wakes
 * it puts itself into its own field of ObjectReferences, and callers go from there through a
 * getter to the panel. Until that moment the field doesn't lead to it, so readers such as the
 * spell cards allow for null.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A corner or an edge of the screen with its panels. The fight reaches the older display only through these.</summary>
public abstract class Anchor : Component
{
    /// <summary>
    /// Switches the anchor's own object, and with it the panels that Anchors.Build hung below its
    /// node.
    /// </summary>
    public void Activate() => Object.Active = true;
    public void Deactivate() => Object.Active = false;
}

public sealed class BottomAnchor(PanelPlayerSpells panelPlayerSpells) : Anchor
{
    public PanelPlayerSpells GetPanelPlayerSpells() => panelPlayerSpells;
    protected override void OnWake() => ObjectReferences.bottomAnchor = this;
}

public sealed class BottomRightAnchor(PanelTeam1SingsCount panelTeam1SingsCount) : Anchor
{
    public PanelTeam1SingsCount GetPanelTeam1SingsCount() => panelTeam1SingsCount;
    protected override void OnWake() => ObjectReferences.bottomRightAnchor = this;
}

public sealed class TopLeftAnchor(KillInfoPanel killInfoPanel, PanelGameTimer panelGameTimer, ExtraPanel extraPanel) : Anchor
{
    public KillInfoPanel GetKillInfoPanel() => killInfoPanel;
    public PanelGameTimer GetPanelGameTimer() => panelGameTimer;
    public ExtraPanel GetExtraPanel() => extraPanel;
    protected override void OnWake() => ObjectReferences.topLeftAnchor = this;
}

public sealed class TopRightAnchor(SignsPanel signsPanel) : Anchor
{
    public SignsPanel GetSignsPanel() => signsPanel;
    protected override void OnWake() => ObjectReferences.topRightAnchor = this;
}
