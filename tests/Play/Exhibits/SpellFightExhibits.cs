/*
 * Puts the team counter, the main buttons and two controller cards, one unchosen on the left and
 * one chosen on the right, on one canvas.
 */
using KAVRO.MiniGames.SpellFight;

namespace KAVRO.Play;

static class SpellFightExhibits
{
    [Exhibit("SpellFightPanels")]
    static void Panels(Stage stage)
    {
        stage.Camera.Sky = Colour.Hex("CDB8D2");
        var counter = PanelTeamCount.Build();
        stage.Canvas.Add(counter);
        counter.Object.Get<PanelTeamCount>()?.SetViewState(PanelTeamCount.ViewState.Default);
        counter.Object.Get<PanelTeamCount>()?.UpdateTeamsCount(0, 14);
        stage.Canvas.Add(PanelButtonsMain.Build(new()));
        foreach (var isChosen in (bool[])[false, true])
        {
            var card = new ControllerCardUi();
            stage.Canvas.Add(ControllerCardUi.Build(card, isChosen ? 200 : -200));
            card.SetChosen(isChosen);
        }
        // Thirty frames pass, so that the panels have been updated before they are looked at.
        stage.Run(0.5f);
    }
}
