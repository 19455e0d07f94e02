/*
 * Runs one visit to an island, from building the map to going home. A tap on a reachable tile
 * sends the player there; the player's move-start event spends the step, saves the position and
 * picks up a secret, and its move-complete event offers the next tiles and lets the player cheer.
 * SettingsJourney holds the progress, and the panels are refreshed from it after each change.
 * Stars come back from the explore panel, which compares the explored share with its thresholds
 * and reports newly reached ones to ListenerStarOpened. InitializeInherit must have run before the
 * other methods, since they use the player, map, panels and level it prepares.
 */
using KAVRO.Cheats;
using KAVRO.Customization;
using KAVRO.Services;
using GiftType = KAVRO.Journey.PanelJourneySecretPickedUp.GiftType;

namespace KAVRO.Journey;

/// <summary>An island is explored step by step: what is seen earns stars, and chests and gifts wait on the way.</summary>
public sealed partial class GameEngineJourney : GameEngineBase
{
    /// <summary>Tiles nearer than this to the dog count as explored.</summary>
    public const float SightRadius = 5;

    const TJourney tJourney = TJourney.Journey1;
    const float SecretSoundDelay = 0.2f;

    ControllerJourneyPlayer player;
    ManagerJourneyMapCreate managerJourneyMapCreate;
    SettingsJourney settingsJourney;
    SettingsLevel settingsLevel;
    SettingsItems settingsItems;
    CanvasBase canvas;
    PanelClose panelClose;
    PanelJourneyMapExploreInfo panelJourneyMapExploreInfo;
    PanelJourneySecrets panelJourneySecrets;
    PanelJourneyStepPoints panelJourneyStepPoints;
    PanelJourneyMiniMap panelJourneyMiniMap;
    PanelLevel panelLevel;
    List<ControllerJourneyObstacle> obstacles = [];

    /// <summary>The last step has been spent.</summary>
    bool isWaitingForPoints;

    /// <summary>On the tile to which it is on its way.</summary>
    bool hasFoundSecret;
    int level;

    /// <summary>
    /// Reads the stored count anew at each use, so its value can differ before and after Spend
    /// within one method.
    /// </summary>
    int Steps => ActivitySteps.Journey.GetCount(settingsItems);

    protected override void InitializeInherit()
    {
        settingsJourney = GetSelector().GetSettings<SettingsJourney>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        level = settingsJourney.GetLastPlayedLevel();

        managerJourneyMapCreate = GetSelector().GetManager<ManagerJourneyMapCreate>();
        managerJourneyMapCreate.CreateMap(tJourney, level);
        obstacles = managerJourneyMapCreate.GetObstacles();
        managerJourneyMapCreate.OnTileMoveClickAction += ListenerTileMoveClickAction;
        GetSelector().GetModule<ModuleCheats>();
        InitializeHud();

        var socCommon = GetSelector().SceneObjects<SocCommon>();
        player = GetSelector().GetManager<ManagerJourneyPlayer>().GetPlayer();
        socCommon.GetCamera().SetPlayer(player);
        var start = managerJourneyMapCreate.GetStartTile(tJourney, level);
        // The player is placed before the handlers below are attached, so putting it on the start
        // tile can't reach them and cost a step.
        player.SetCurrenTile(start, settingsJourney.GetPlayerRotation(tJourney, level), swap: true);
        player.OnTileChangeMoveStartAction += ListenerPlayerTileChangeMoveStartAction;
        player.OnTileChangeCompleteAction += managerJourneyMapCreate.ActivatePlayerCanMoveTiles;
        player.OnTileChangeCompleteAction += CheerOverSecret;

        managerJourneyMapCreate.ActivatePlayerCanMoveTiles(player);
        // What can be seen from the start tile counts as explored before the first step is taken.
        UpdateMapExploreInfo(start);
        CheckAllSecretsAndActivateCloseButtonAnimation();
        GetSelector().GetManager<ManagerJourneyBackground>()
            .ShowBackground(tJourney, level, socCommon.GetControllerJourneyBackground());
        player.Dress(GetSelector().GetManager<ManagerCustomization>(isGlobal: true));
        ManagerMusic.Play(MusicType.background_nature, new() { loop = true, isBackground = true });
        ManagerMusic.Play(MusicType.background_islands, new() { loop = true, isBackground = true });
        // Comes last because SendEvent reads the star count from the explore panel, which the look
        // around the start tile may have changed.
        SendEvent(TAnalytics.journey_level_started);
    }

    protected override void UpdateInherit()
    {
        // The player moves between frames, so what stands before or behind it has to be sorted out
        // anew.
        foreach (var obstacle in obstacles)
            obstacle.SortAgainst(player.Node.Position);
    }

    /// <summary>
    /// Watches for steps to return, bought or regrown, after the last one was spent. Without the
    /// flag it would stop and restart the pulse of the close button at each fixed update.
    /// </summary>
    protected override void FixedUpdateInherit()
    {
        if (!isWaitingForPoints || Steps <= 0)
            return;
        isWaitingForPoints = false;
        // The pulse has two causes, no steps and no secrets left. Stopping it ends both, so the
        // check that follows starts it again when the secrets are all found.
        panelClose.DeactivateButtonCloseAttractAttentionAnimation();
        CheckAllSecretsAndActivateCloseButtonAnimation();
    }

    // --- a step

    void ListenerTileMoveClickAction(ControllerTileMove tileMove)
    {
        ManagerMusic.Play(MusicType.jump);
        // With no steps the tap still sounds, but the player stays, the tile marks remain and the
        // button for more steps draws attention to itself.
        if (Steps <= 0)
        {
            panelJourneyStepPoints.ButtonMoreStepsAttractAttention();
            return;
        }
        managerJourneyMapCreate.DestroyHandClickHelperAll();
        player.MoveToNextTile(tileMove.GetTile());
        // The marks for the old tile go as soon as the move begins, so no second target can be
        // tapped on the way. ActivatePlayerCanMoveTiles offers new ones when the move is complete.
        managerJourneyMapCreate.DestroyAllControllersTileMove();
        UpdateMapExploreInfo(tileMove.GetTile());
    }

    void ListenerPlayerTileChangeMoveStartAction(ControllerJourneyPlayer player)
    {
        // Has to be read before Spend: with 1 step left the test gives true and this move uses it
        // up, with 2 left it gives false.
        isWaitingForPoints = Steps <= 1;
        ActivitySteps.Journey.Spend(settingsItems);
        panelJourneyStepPoints.CreateControllerStepPointsMinus();
        var tile = player.GetCurrenTile();
        // Tile and angle are saved when the move starts, not when it ends, so leaving in the
        // middle of a jump loses neither the step's progress nor a secret picked up with it.
        settingsJourney.SetPlayerTileSid(tJourney, level, tile.GetSid());
        settingsJourney.SetPlayerRotation(tJourney, level, player.GetCurrenAngle());
        if (isWaitingForPoints)
            panelClose.ActivateButtonCloseAttractAttentionAnimation();
        if (tile.HasSecret)
            PickUp(tile);
    }

    /// <summary>
    /// Runs when the move is complete. PickUp has set the flag at the start of the same move, and
    /// clearing it here keeps the next plain tile from being cheered.
    /// </summary>
    void CheerOverSecret(ControllerJourneyPlayer player)
    {
        if (hasFoundSecret)
            player.Cheer();
        hasFoundSecret = false;
    }

    // --- secrets

    void PickUp(ControllerTile tile)
    {
        // The kind is kept before the tile is set to None below; read afterwards, it would be
        // stored wrongly and a gift would be paid as a chest.
        var secret = tile.GetTJourneyMapTileObstacle();
        tile.GetControllerJourneyGift()?.PickUpAction();
        tile.GetControllerJourneyChest()?.PickUpAction();
        hasFoundSecret = true;
        tile.SetTJourneyMapTileObstacle(TJourneyMapTileObstacle.None);
        settingsJourney.SetSecretPickedUp(tJourney, level, tile.GetSid(), secret);
        panelJourneySecrets.UpdateInfo(tJourney, level);
        // A gift asks for a toy and anything else for coins. The card may still turn a toy into
        // coins when there is none to give.
        SecretPickedUp(secret == TJourneyMapTileObstacle.Gift ? GiftType.ToyInventory : GiftType.Money, tile);
        ManagerMusic.Play(MusicType.magic_sound_3, delayExtra: SecretSoundDelay);
        CheckAllSecretsAndActivateCloseButtonAnimation();
    }

    void SecretPickedUp(GiftType giftType, ControllerTile tile)
    {
        var card = Panel<PanelJourneySecretPickedUp>();
        // The card is switched on first, then SetGiftType pays while the coin counter is held
        // still. BurstAt has to follow, because it depends on the view SetGiftType has chosen.
        card.Enable();
        // the counter mustn't tell before the card does
        panelLevel.GetButtonCoins().DisableAutoUpdateActivated();
        card.SetGiftType(giftType);
        panelLevel.GetButtonCoins().EnableAutoUpdateActivated();
        // Without a main camera there is no screen position, so the card appears without its
        // burst.
        if (Camera.Main is { } eye)
            card.BurstAt(eye.ToScreen(tile.Node.Position + Placement.Secret.Position).AsVector2());
    }

    /// <summary>
    /// Called at the start, after each pick-up and when steps return. It can start the pulse but
    /// doesn't stop it.
    /// </summary>
    void CheckAllSecretsAndActivateCloseButtonAnimation()
    {
        if (settingsJourney.GetSecretsFound(tJourney, level).Left == 0)
            panelClose.ActivateButtonCloseAttractAttentionAnimation();
    }

    // --- stars

    void UpdateMapExploreInfo(ControllerTile tile)
    {
        // The comparison is strict: a tile exactly 5 away stays unexplored, one at 4.9 counts.
        // Tiles already explored are handed over again with the new ones.
        var seen = managerJourneyMapCreate.GetTiles()
            .FindAll(other => Vector3.Distance(other.Node.LocalPosition, tile.Node.LocalPosition) < SightRadius);
        settingsJourney.AddTilesExplored(tJourney, level, seen.ConvertAll(other => other.GetSid()));
        panelJourneyMapExploreInfo.UpdateMapExploredPercent(settingsJourney.GetMapExploredPercent(tJourney, level));
    }

    void ListenerStarOpened(List<StarOpened> newStars)
    {
        // The panel lights its new stars before it raises the event, so the count already includes
        // them.
        settingsJourney.SetStarsOpenedCountForLevel(tJourney, level, panelJourneyMapExploreInfo.GetStarsCount());
        // Opens the next level from the first star on, and never takes one back: on level 3 with 3
        // as the last opened it becomes 4, with 5 it stays 5.
        if (settingsJourney.GetLastOpenedLevel(tJourney) <= level)
            settingsJourney.SetLastOpenedLevel(tJourney, level + 1);
        settingsJourney.UpdateStarsOpenedCountForJourney(tJourney);
        // One point of experience goes to the store for each new star, and the level panel is
        // given that star's container to show the gain from.
        foreach (var star in newStars)
        {
            settingsLevel.AddExp(1, isAddMoneyboxGems: true);
            panelLevel.ActionAddExp(star.starContainer, 0);
        }
        SendEvent(TAnalytics.journey_star_opened);
    }

    void Leave()
    {
        // A second tap while home is loading would otherwise send the closing event and start the
        // load again.
        if (Scenes.IsLoading)
            return;
        SendEvent(TAnalytics.journey_closed);
        GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadHome();
    }

    void SendEvent(TAnalytics what) => ManagerAnalytic.Send(
        what, ("Journey", tJourney), ("JourneyLevel", level), ("Stars", panelJourneyMapExploreInfo.GetStarsCount()));
}
