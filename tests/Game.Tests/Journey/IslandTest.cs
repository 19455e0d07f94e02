/*
 * Gives island tests a running scene and the means to play it by screen taps. Open writes the
 * saved state before the scene starts, and the lookups then search the current world afresh at
 * every use. Tap turns a tile into a pixel, and Walk chains taps, waiting for the dog between
 * them.
 */
using KAVRO.Framework;
using KAVRO.Journey;

namespace KAVRO.Tests.Journey;

/// <summary>The real scene of an island without pictures, opened as the first one.</summary>
public abstract class IslandTest : WorldTest
{
    protected const TJourney Islands = TJourney.Journey1;

    protected static SettingsJourney Store => Saved<SettingsJourney>();
    protected static ControllerJourneyPlayer Pawn => World.Find<ControllerJourneyPlayer>()!;

    protected static T Saved<T>() where T : SettingsBase, new() => KAVRO.Play.Saved.WithoutScene().GetSettings<T>();

    protected static ControllerTile Tile(int sid) => World.All<ControllerTile>().First(tile => tile.GetSid() == sid);

    /// <summary>
    /// With no sid the saved tile is left alone, so the dog starts wherever the settings put it.
    /// </summary>
    protected static void Open(int level, int? sid = null, float angle = 0)
    {
        Store.SetLastPlayedJourney(Islands, level);
        Store.SetPlayerRotation(Islands, level, angle);
        if (sid != null)
            Store.SetPlayerTileSid(Islands, level, sid.Value);
        Scenes.Open(JourneyScene.Name);
        Seconds(2);
    }

    /// <param name="aside">From the tile's middle.</param>
    protected static Vector2 PixelOf(int sid, Vector3 aside = default) =>
        Camera.Main!.ToScreen(Tile(sid).Node.Position + Placement.TileMiddle + aside).AsVector2();

    /// <summary>
    /// Press and release share one pixel with no frame between them, so this can't be taken for a
    /// drag.
    /// </summary>
    protected static void Tap(int sid)
    {
        Input.PutButton(0, true, PixelOf(sid));
        Input.PutButton(0, false, PixelOf(sid));
        Frames(2);
    }

    protected static void Walk(params int[] sids)
    {
        foreach (var sid in sids)
        {
            Tap(sid);
            Assert.Equal(sid, Pawn.GetCurrenTile().GetSid());
            // The dog's current tile changes at the tap, before it gets there, so arrival is told
            // by a ControllerTileMove being present. Any from before the tap must be gone within
            // Tap's two frames, or the wait ends at once.
            for (var frame = 0; World.Find<ControllerTileMove>() == null; frame++)
            {
                Assert.True(frame < 3 * 60, $"The dog didn't reach tile {sid}");
                World.Frame();
            }
        }
    }
}
