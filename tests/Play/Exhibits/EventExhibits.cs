using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class EventExhibits
{
    [Exhibit("EventRoad")]
    static void Road(Stage stage) => Show(stage,
    [
        .. RepositoryManagerInfoEvents.Icons,
        .. from name in Wishes.Names where name.StartsWith("Event/") select Wishes.Card(name),
    ]);

    [Exhibit("EventBalloonsAndHockey")]
    static void Pieces(Stage stage) => Show(stage,
    [
        .. BalloonPictures.Plain.Select(look => look.Sprite),
        BalloonPictures.Bomb.Sprite,
        BalloonPictures.Wind.Sprite,
        BalloonPictures.Ball,
        HockeyPictures.Puck,
        HockeyPictures.Gold,
        HockeyPictures.Wind,
        HockeyPictures.Ice,
        BalloonPictures.Gun,
        HockeyPictures.Stick,
        HockeyPictures.StickIce,
    ]);

    [Exhibit("EventButterflies")]
    static void Butterflies(Stage stage)
    {
        for (var i = 0; i < ButterflyPictures.Styles.Length; i++)
        {
            var butterfly = new UiRect("Butterfly", i % 4 * 260 - 390, 780 - i / 4 * 260);
            foreach (var side in new[] { -1, 1 })
            {
                var wings = new UiRect("Wings")
                {
                    new UiSign(ButterflyPictures.Styles[i].Small, 0, 0, 104),
                    new UiSign(ButterflyPictures.Styles[i].Big, 0, 0, 104),
                };
                wings.LocalScale = new(side, 1, 1);
                butterfly.Add(wings);
            }
            butterfly.Add(new UiSign(ButterflyPictures.Body, 0, 0, 156));
            stage.Canvas.Add(butterfly);
        }
        stage.Canvas.Add(new UiSign(ButterflyPictures.Roses, -240, 60, 500));
        stage.Canvas.Add(new UiSign(ButterflyPictures.Daisies, 190, -500, 620));
    }

    [Exhibit("EventJam")]
    static void Jam(Stage stage) => Show(stage,
    [
        .. JamPictures.All.SelectMany(kind => new[] { kind.Berry, kind.Label, kind.Jam }),
        JamPictures.Jar,
        JamPictures.Shine,
        JamPictures.Lid,
    ]);

    static void Show(Stage stage, Sprite[] sprites)
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            var size = sprites[i].Size;
            stage.Canvas.Add(new UiRect(sprites[i].Name, i % 4 * 260 - 390, 760 - i / 4 * 370, size.X, size.Y) { new UiImage(sprites[i]) });
        }
    }
}
