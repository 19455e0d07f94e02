using KAVRO.Events;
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

    static void Show(Stage stage, Sprite[] sprites)
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            var size = sprites[i].Size;
            stage.Canvas.Add(new UiRect(sprites[i].Name, i % 4 * 260 - 390, 760 - i / 4 * 370, size.X, size.Y) { new UiImage(sprites[i]) });
        }
    }
}
