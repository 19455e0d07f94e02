/*
 * Checks that seconds reach the device as whole milliseconds, and that nothing reaches it while
 * the player has vibration switched off.
 */
using KAVRO.Framework;
using KAVRO.Services;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Services;

public class VibrationTests : SceneTest
{
    [Fact]
    public void A_device_vibrates_only_while_the_player_wants_it()
    {
        var shaken = new List<long>();
        App.Vibrate = shaken.Add;
        var settings = OpenScene().GetSelector().GetSettings<SettingsManagerVibration>();
        var vibration = GameEngineBase.ManagerGlobal<ManagerVibration>();
        vibration.Vibration(0.05f);
        // Half a millisecond is cut to 0 but still passed on.
        vibration.Vibration(0.0005f);
        settings.SetVibrationActive(false);
        vibration.Vibration();
        Assert.Equal([50, 0], shaken);
        // Without a handler the device counts as unable to vibrate.
        App.Vibrate = null;
        Assert.False(settings.IfSupportsVibration());
    }
}
