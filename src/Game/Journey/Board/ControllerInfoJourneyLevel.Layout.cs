/*
 * Lays out one row of the journey board and ties its parts to the fields that the other half of
 * the class switches. What belongs to an open island sits under openedView and what belongs to a
 * locked one under lockObject, so each state is shown by switching one object.
 */
namespace KAVRO.Journey;

partial class ControllerInfoJourneyLevel
{
    public static ControllerInfoJourneyLevel Build()
    {
        // These pictures are only a start: SetStarsCount sets each of them anew.
        var row = new ControllerInfoJourneyLevel { stars = [new(Signs.StarUnlit), new(Signs.StarUnlit), new(Signs.Star)] };
        // The rect needs no variable, because row is put into it and is what the caller gets.
        _ = new UiRect("Level", 0, 0, 740, 248)
        {
            row,
            new UiImage(Plates.Plate(Palette.Plate)),
            new UiRect("Sky", -228, 2, 256, 220) { new UiImage(Plates.Slot(Palette.Blue)) },
            new UiRect(row.background = new(), -228, 2, 250, 220),
            new UiRect(row.stars[0], -54, 76, 62, 62, "Star"),
            new UiRect(row.stars[1], 10, 82, 62, 62, "Star"),
            new UiRect(row.stars[2], 74, 76, 62, 62, "Star"),
            (row.openedView = new("openedView")
            {
                new UiSecretCount(Treasures.ChestIcon, row.chests = UiLabel.Ink("", 44), 12, 4),
                new UiSecretCount(Treasures.GiftIcon, row.gifts = UiLabel.Ink("", 44), 12, -73),
                ButtonJourneyMiniMap.Build(row.buttonJourneyMiniMap = new(), 236, 62, 222),
                new UiButton(row.buttonPlay = new(), 236, -52, 222, 112, Palette.Go) { new UiSign(Signs.Play, 4, 4, 72) },
            }),
            (row.lockObject = new("lockObject", 120, 0)
            {
                new UiSign(Signs.Lock, 0, 4, 130),
                (row.levelIcon = new("levelIcon", 84, 52, 110, 110)
                {
                    new UiImage(Signs.Star),
                    new UiRect(row.levelLabel = new("", 50), 0, -5, 66, 58),
                }),
            }),
            (row.handPlace = new("handPlace", 130, -30)),
        };
        // Applies to whatever is hung there, so a hand shrinks without its own size being changed.
        row.handPlace.LocalScale = new(0.55f);
        return row;
    }
}
