/*
 * Runs a fight as a state machine. ActionFightStart, called when the attack panel reports the
 * chosen toys, builds the FightScene and lays the ring; UpdateInherit then moves it on by at most
 * one state a frame, through Prepare and the blows to End. The fightScene field is shared with the
 * framing, the room check and the line-up of monsters, which all behave differently while it is
 * set. Reward pays friends during the fight, and End clears the field before it puts the room, the
 * toys and the panels in order.
 */
using KAVRO.Pet;
using KAVRO.Quests;
using static KAVRO.Toys.SettingsToys;

namespace KAVRO.Toys;

// a fight from its start to what comes of it; there is only one at a time
partial class ModuleToys
{
    /// <summary>
    /// CameraPose is used both to move the camera and to work out the crop around the ring, so
    /// these three values change both together.
    /// </summary>
    const float CameraHeight = 14.9f;
    const float CameraZ = -18.68f;
    const float CameraPitch = 37.40001f;
    const int ExpForEnemy = 1;
    /// <summary>
    /// Friend 0 gets its star at once, friend 1 after 0.25 and friend 2 after 0.5.
    /// </summary>
    const float StarsApart = 0.25f;

    /// <summary>
    /// Null whenever no fight is on; the check of the room before the camera rests while it is set.
    /// </summary>
    FightScene? fightScene;
    /// <summary>
    /// Opened in Prepare, so Reward and End may use it only after that state.
    /// </summary>
    PanelToysFight panelToysFight;

    public FightScene? GetFightScene() => fightScene;

    public void ActionFightStart(TRoom tRoom, PanelToyAttack.ToySelected[] enemies, PanelToyAttack.ToySelected[] friends)
    {
        // A second start during a fight is ignored.
        if (fightScene != null)
            return;
        fightScene = new(tRoom, settingsToys.GetRoomFightPositionCenter(tRoom),
            Enlist(enemies, tRoom.Parse()), Enlist(friends, RoomType.YARD));
        // The friends are read when a monster falls, so only those still in holders at that moment
        // are paid.
        fightScene.OnEnemyBeaten += enemy => Reward(fightScene.friends.holders, enemy);
        toysAttackManager.IsFighting = true;
        // The ring must be laid before the monsters are sent off: with fightScene set, the others
        // of this room take places measured from the ring.
        OpenRing(fightScene);
        EnemiesToDefensePositions(tRoom.Parse());
    }

    static (Vector3 Place, Quaternion Turn) CameraPose(TRoom tRoom) => (
        new(InHome.Rooms.GetRoomCenter(tRoom.Parse()), CameraHeight, CameraZ),
        Turn.Euler(CameraPitch, 0, 0));

    /// <param name="home">Where a toy will live that has no model yet.</param>
    List<FightToyHolder> Enlist(PanelToyAttack.ToySelected[] chosen, RoomType home)
    {
        // A toy without a record, or for which no model can be made, is left out, so the list may
        // be shorter than the choice.
        var holders = new List<FightToyHolder>();
        foreach (var (slot, toyIndex) in chosen)
        {
            if (settingsToys.GetToy(toyIndex) is not { } toy || (managerToys.FindToy(toyIndex) ?? CreateToy(toy, home)) is not { } model)
                continue;
            // it may have grown in the last fight
            Refresh(model, toy);
            holders.Add(new(model, slot));
        }
        return holders;
    }

    protected override void UpdateInherit()
    {
        // Stands before the check for a fight, so that the picture also returns to its usual crop
        // once there is none.
        UpdateFraming();
        if (fightScene is not { } fight)
            return;
        // The ring stays shut until the pet has stopped moving.
        if (!InHome.Pet.IfMoveing())
            ring?.Open();
        ring?.OfferSeat(Spectator.IfSitting());
        switch (fight.fightSceneState)
        {
            case FightSceneState.Prepare:
                Prepare(fight);
                break;
            // Once all are lined up the guard fails, no case matches, and control drops to the
            // step at the bottom.
            case FightSceneState.PrepareToysGoingToPoints when !fight.IfLinedUp():
                return;
            case FightSceneState.ReadyForFight:
                // The block is set before the first blow, so it is the same for friends that win
                // and friends that fall.
                var rest = settingsToys.GetToyTimersSeconds(ToyTimers.FightBlock);
                foreach (var friend in fight.friends.holders)
                    settingsToys.SetToyTimer(ToyTimers.FightBlock, rest, friend.toy.GetToyIndex());
                break;
            case FightSceneState.Fighting:
                fight.Fight();
                // Returning here keeps the state at Fighting; when the fight is decided, End runs
                // on the next update.
                if (!fight.IfDecided())
                    return;
                break;
            case FightSceneState.FightEnding:
                End(fight);
                break;
        }
        // After End this still steps the local fight, which no longer matters because the field is
        // null.
        fight.fightSceneState++;
    }

    /// <summary>
    /// The panel has to be open before toys are added to it, and before any monster can fall, as
    /// Reward sends its stars through it.
    /// </summary>
    void Prepare(FightScene fight)
    {
        panelToysFight = canvas.OpenPanel<PanelToysFight>();
        panelToysFight.Enable();
        fight.SendToSlots();
        foreach (var holder in fight.enemies.holders.Concat(fight.friends.holders))
            panelToysFight.AddToy(holder.toy, isBarBelow: holder.IfInNearLane());
        var (place, turn) = CameraPose(fight.tRoom);
        camera.MoveToPosition(place, turn);
    }

    /// <summary>
    /// Runs once for each beaten monster: a friend that stands through three of them earns 3, and
    /// one that falls after the first keeps 1.
    /// </summary>
    void Reward(List<FightToyHolder> friends, ControllerToyBase enemy)
    {
        for (var i = 0; i < friends.Count; i++)
        {
            panelToysFight.AddExpEffect(friends[i].toy, enemy, i * StarsApart);
            // Without a record the star still flies, but nothing is earned or stored.
            if (settingsToys.GetToy(friends[i].toy.GetToyIndex(), TToyTeam.Friends) is not { } toy)
                continue;
            toy.AddExp(ExpForEnemy);
            // Counted apart from the toy's own total, for the verdict to show what this fight
            // gave.
            friends[i].expEarned += ExpForEnemy;
            settingsToys.AddToySmart(toy);
        }
    }

    void End(FightScene fight)
    {
        // Cleared first, so that EnemiesToDefensePositions below uses the room's usual line
        // instead of places beside the mat, and leaves out none as fighters.
        fightScene = null;
        toysAttackManager.IsFighting = false;
        LateClicks.AwaitRest();
        // Must come before the room is counted and the survivors line up: it removes the beaten
        // from the settings and refills health, and monsters without health are not lined up.
        Dismiss(fight);
        settingsToys.DeleteFightSlots(TToyTeam.Friends, fight.tRoom);
        settingsToys.DeleteFightSlots(TToyTeam.Enemies, fight.tRoom);
        var roomType = fight.tRoom.Parse();
        camera.NormalizePosition(roomType);
        CloseRing(fight);

        // Winning and freeing the room differ: if two of five monsters fought and fell, the fight
        // is won but three still hold the room.
        var isRoomFree = settingsToys.GetEnemiesInRoom(roomType).Length == 0;
        var isWon = fight.enemies.holders.Count == 0;
        panelToysFight.ShowVerdict(FightVerdict.Build(isWon, isRoomFree, isWon ? GetEarnings(fight) : []), isWon);
        panelToyAttack.SetOutcome(fight.tRoom, isWon);
        // The verdict is added before this call, because the destroyed panel lingers just long
        // enough to show it.
        panelToysFight.Destroy();
        if (isRoomFree)
        {
            Home.GameEngine.ActivateFreeRoam();
            PetPastWinners(roomType);
            ManagerQuests.Running?.CheckQuestComplete(new(TQuest.ToyFightRoom) { tRoom = fight.tRoom });
        }
        else
        {
            PetToDefensePost(roomType);
            EnemiesToDefensePositions(roomType);
        }
        panelToyAttack.SetState(isRoomFree ? PanelToyAttack.State.Hidden : PanelToyAttack.State.AttackButtonShow, fight.tRoom);
        // A lost fight ends here; what follows is for a win, even in a room that is still held.
        if (!isWon)
            return;

        // he was on his way to the table
        if (settingsLevel.IfNewcomer())
            GetSelector().GetPanel<PanelQuests>()?.QuestActivateClickHelp(TQuest.Food);
        if (IfGuest())
            settingsToys.SetGuestFirstWon(true);
        OnActionWin?.Invoke(isRoomFree);
    }

    /// <summary>Beaten monsters are gone for good; everybody else is whole again.</summary>
    void Dismiss(FightScene fight)
    {
        // The record goes at once, while the model stays for DeathSeconds.
        foreach (var beaten in fight.enemies.diedHolders)
        {
            settingsToys.RemoveToy(beaten.toy.GetToyIndex(), TToyTeam.Enemies);
            beaten.toy.ResetFightState();
            beaten.toy.Destroy(ControllerToyBase.DeathSeconds);
        }
        // Survivors are not moved here; End lines them up afterwards.
        foreach (var enemy in fight.enemies.holders)
        {
            Restore(enemy.toy);
            if (!IfGuest())
                settingsToys.TireMonster(enemy.toy.GetToyIndex());
        }
        // The fallen are put straight on their points, while friends still standing walk home.
        foreach (var fallen in fight.friends.diedHolders)
        {
            fallen.toy.AppearAfterDeathAction();
            Restore(fallen.toy);
            SwapToyToPoint(fallen.toy);
        }
        foreach (var friend in fight.friends.holders)
        {
            Restore(friend.toy);
            friend.toy.MoveToDefault();
        }

        static void Restore(ControllerToyBase toy)
        {
            toy.ResetFightState();
            toy.SetHealth(toy.GetHealthMax());
        }
    }
}
