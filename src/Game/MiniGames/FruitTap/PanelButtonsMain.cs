namespace KAVRO.MiniGames.FruitTap;

/// <summary>A pause button of this game's own. The scene shows the fight's instead.</summary>
public sealed class PanelButtonsMain : SpellFight.PanelButtonsMain;
