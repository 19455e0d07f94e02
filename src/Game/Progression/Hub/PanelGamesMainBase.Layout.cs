using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelGamesMainBase
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The upper left corner, 180 units square, stays free for a game's pause button.</summary>
    internal static PanelGamesMainHorizontal Build()
    {
        var panel = new PanelGamesMainHorizontal();
        var bar = StarBar.Build(panel.starBar = new(), -20, -395);
        bar.Add(new UiRect(panel.pointsScoreModifierMoveTo = new(), 190, 230, 124, 84, "pointsScore")
        {
            new UiImage(HubPictures.ScoreTag),
            new UiRect(panel.pointsScoreText = UiLabel.Ink("", 46), -9, 2, 76, 56),
        });
        _ = new UiRect(nameof(PanelGamesMainHorizontal))
        {
            panel,
            new UiRect(panel.timerContainer = new(), -550, -285, 0, 0)
            {
                ClockFace.Build(panel.clockFace = new(), 220, 185),
            }.Anchor(0, 1),
            new UiRect(panel.lifesContainer = new(), -550, -285, 0, 0)
            {
                (panel.lifesRow = new("lifesRow", 100, 170, 0, 0) { LocalScale = new(1.8f) }),
            }.Anchor(0, 1),
            (panel.lifeLoseContainer = new UiRect("lifeLoseContainer", 0, -330, 0, 0)
            {
                panel.lifeLoseFading,
            }.Anchor(0.5f, 1)),
            new UiRect(panel.pointsContainer = new(), -150, -745, 0, 0) { bar }.Anchor(1, 1),
        }.Stretch();
        return panel;
    }

    /// <summary>Puts all boxes beside the screen, from where they slide in.</summary>
    void Arrange()
    {
        if (viewState == ViewState.BramblitVertical)
        {
            Turn(pointsContainer.Rect, anchorY: 1, new(745, -150));
            Turn(lifesContainer.Rect, anchorY: 0, new(285, -520));
            // below the pause button: beside it lies the level's path
            lifesRow.AnchoredPosition = new(-85, 30);
            // small and under the row of hearts: a falling hero has its face in the middle
            Turn(lifeLoseContainer, anchorY: 0, new(370, 130));
            lifeLoseContainer.LocalScale = new(0.7f);
            Turn(timerContainer.Rect, anchorY: 0, new(285, -543));
            return;
        }
        pointsContainer.Rect.AnchoredPosition = pointsContainer.Rect.AnchoredPosition with { X = -150 };
        if (viewState == ViewState.BramblitHorizontal)
        {
            // it ends above the right button
            starBar.Rect.LocalScale = new(0.8f);
            starBar.Rect.AnchoredPosition = new(85, -115);
            // beside the hero, whose head jumps through the middle
            lifeLoseContainer.AnchoredPosition = new(-480, -300);
        }
        timerContainer.Rect.AnchoredPosition = timerContainer.Rect.AnchoredPosition with { X = -550 };
        lifesContainer.Rect.AnchoredPosition = lifesContainer.Rect.AnchoredPosition with { X = -550 };
    }

    static void Turn(UiRect box, float anchorY, Vector2 place)
    {
        box.Anchor(0, anchorY).AnchoredPosition = place;
        box.LocalEuler = new(0, 0, 90);
    }
}
