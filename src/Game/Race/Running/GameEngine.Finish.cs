/*
 * Works out who is ahead, takes the runners through the end of the track and pays for the race.
 * During the race a place comes from how far each has run, at its end from the times. A runner
 * passes two marks that CloseTrack sets: at the first it loses its bonus and its steering, at the
 * second it stops and gets its time. GameCompleteAction turns the times into places, coins and
 * saved progress.
 */
using KAVRO.Services;

namespace KAVRO.Race.Running;

// the places, the finish and what it pays
partial class GameEngine
{
    const int LastPlace = 3;

    static readonly Vector3 finishCameraOffset = new(0, 3, -4.4f);

    /// <summary>Each of the others who has left, or isn't better, is beaten.</summary>
    int GetPlace(Racer racer, Func<ControllerCompetitionRunnerPlayer, double> merit)
    {
        // Starts as last and moves up one for each runner beaten. Equals beat each other and share
        // the better place: merits of 5, 5 and 3 give the places 1, 1 and 3.
        var place = LastPlace;
        if (racer.Player.IfDisconected())
            return place;
        foreach (var other in racers)
            if (other != racer && (other.Player.IfDisconected() || merit(other.Player) <= merit(racer.Player)))
                place--;
        return place;
    }

    /// <summary>Those who stand at the end are level, so among them the earlier is ahead.</summary>
    void PlayerSetPlace(Racer racer) => racer.Row.SetPlace(GetPlace(racer, static player =>
        Z(player) + (player.IfTrackFinishedRotate() ? 1 / player.GetRaseTime() : 0)));

    /// <summary>
    /// Less time is better, hence the minus: 40 seconds count as -40 and beat 45.
    /// </summary>
    int GetPlayerPlace(Racer racer) => GetPlace(racer, static player => -player.GetRaseTime());

    void CheckPlayerTrackFinished(Racer racer)
    {
        var player = racer.Player;
        if (Z(player) <= trackEndZ)
            return;
        player.MoveToTrackLine(racer.Lane);
        // TrackCheckBonus passes over a runner who has finished, so the last bonus would stay if
        // it weren't cleared here.
        player.SetMoveSpeedBonus(0);
        player.DeactivateAutoControll();
        player.SetTrackFinished(true);
        racer.Info.SetPointsBonus(0);
        racer.ShowWay();
        if (racer != gamer)
            return;
        camera.SetFollowTarget(player, SlowCamera, finishCameraOffset);
        panelButtons.ActivateButtons(isButtonMoveRight: false, isButtonMoveLeft: false, isButtonNext: false, isButtonClose: true);
    }

    void CheckPlayerTrackFinishedRotate(ControllerCompetitionRunnerPlayer player)
    {
        if (Z(player) <= trackEndPlayersRotationStartZ)
            return;
        player.MoveStop();
        player.RotateTo(180);
        // Runners overshoot the mark by different amounts. On the same Z, only their times tell
        // them apart.
        player.Node.LocalPosition = player.Node.LocalPosition with { Z = trackEndPlayersRotationStartZ };
        // Set before the flag, because PlayerSetPlace divides by this time once the flag is there:
        // 40 seconds add 0.025, 50 add 0.02.
        player.SetRaseTime(Math.Abs(raceStartTimer.GetLeftTime()));
        player.SetTrackFinishedRotate(true);
    }

    void GameCompleteAction()
    {
        // Comes first: from here on a lost connection or a leaving rival no longer changes the
        // race.
        isGameFinished = true;
        panelButtons.ButtonCloseAttractAttention();
        var panelRewards = Panel<PanelRewards>();
        // All places share these draws, so a better place pays more. With 7, 9 and 11 the third
        // gets 7, the second 16 and the winner 27.
        int[] draws = [DrawCoins(), DrawCoins(), DrawCoins()];
        foreach (var racer in (Racer[])[bot1, bot2, gamer])
        {
            var place = GetPlayerPlace(racer);
            racer.Row.SetPlace(place);
            racer.ShowTime();
            if (racer.Player.IfDisconected())
            {
                // Who has left gets no card and no coins, the player included.
                racer.Player.SetMood(RunnerMood.Sorry);
                continue;
            }
            racer.Player.SetMood(place == 1 ? RunnerMood.Winner : RunnerMood.Glad);
            var coins = draws.Take(LastPlace + 1 - place).Sum();
            var card = panelRewards.ActivateRewardInfo(racer.Player, place, coins, canvasRect);
            racer.Info.LevelLabelMoveToUp();
            if (racer != gamer)
                continue;
            if (place == 1)
                SaveWin();
            GetSelector().GetSettings<SettingsItems>().AddItem(TItem.Coins, coins);
            card.Celebrate(isWinner: place == 1);
        }
        if (isTestMode)
            foreach (var racer in racers)
                Log.Note($"{racer.Player.Object.Name}Place: {GetPlayerPlace(racer)}   t:{racer.Player.GetRaseTime()}");
        SendEvent(TAnalytics.online_level_completed, ("PlayerPlace", GetPlayerPlace(gamer)));
        panelButtons.ActivateButtons(isButtonMoveRight: false, isButtonMoveLeft: false, isButtonNext: true, isButtonClose: true);

        static int DrawCoins() => Chance.Int(Numbers.CoinsLeast, Numbers.CoinsMost + 1);
    }

    void SaveWin()
    {
        // Winning an earlier level again must not take back levels that are already open.
        if (settingsOnline.GetLastOpenedLevel(tOnline) < level + 1)
            settingsOnline.SetLastOpenedLevel(tOnline, level + 1);
        settingsOnline.SetStarsOpenedCountForLevel(tOnline, level, settingsOnline.GetStarsOpenedCountForOnline([tOnline]) + 1);
        settingsOnline.UpdateStarsOpenedCountForOnline(tOnline);
    }
}
