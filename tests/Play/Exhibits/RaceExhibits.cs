/*
 * Shows the race's track pieces as a small scene, and its two running motions as rows of held
 * poses seen from the side.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

static class RaceExhibits
{
    [Exhibit("RacePieces")]
    static void Pieces(Stage stage)
    {
        Prop[] grounds = [TrackPieces.GroundStart, TrackPieces.GroundMiddle, TrackPieces.GroundEnd];
        Prop[] bridges = [TrackPieces.BridgeSmall, TrackPieces.BridgeMedium, TrackPieces.BridgeLarge];
        for (var i = 0; i < 3; i++)
        {
            var x = (i - 1) * 4.2f;
            stage.Put(grounds[i].Node(), x, 4, 0, turn: 0);
            // Each bridge begins one ground length further on, so that it joins the ground in its
            // column.
            stage.Put(bridges[i].Node(), x, 4, TrackPieces.GroundLength, turn: 0);
            stage.Put(SkyIslands.All[i].Node(), x * 0.7f, 4, -5, turn: 0);
        }
        stage.Put(Crates.Braced.Node(), -1, 4.35f, 1, turn: 0);
        stage.Put(Crates.Slatted.Node(), 1, 4.35f, 1, turn: 0);
        stage.Put(RaceGates.Barrier.Node(), 0, 4, 3, turn: 0);
        stage.Look(new(0, 17, -22), new(0, 4, 1));
    }

    /// <summary>The gallop from the side, and below it the stumble.</summary>
    [Exhibit("RaceMotions")]
    static void Motions(Stage stage)
    {
        Clip[] clips = [RunnerMotions.Gallop, RunnerMotions.Stumble];
        for (var i = 0; i < 12; i++)
        {
            // The first six cells take the gallop and the next six the stumble, each in steps of a
            // sixth of its length. Cell 8 shows the stumble at 2/6, in column 2 of row 2, at x =
            // 7.5 and y = 27 - 16 = 11.
            var clip = clips[i / 6];
            stage.Put(new DogFigure().Hold(clip, clip.Length * (i % 6) / 6).Node, (i % 3 - 1) * 7.5f, 27 - i / 3 * 8, 0, turn: 90);
        }
        stage.Look(new(0, 17, -66), new(0, 17, 0));
    }
}
