/*
 * Plays the island scene and the journey panels by choosing one action for each turn. ExploreSkill
 * walks to secrets first and to unseen land second; IslandSkill shares its IsOnIsland test, so it
 * can run in the same scene, where it looks once and then leaves. JourneyBoardSkill starts the
 * selected island, or taps a pack button when steps are short, and does not run while the mini map
 * is open, which MiniMapSkill closes. The static methods among them read progress as numbers or
 * prepare saved states.
 */
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>An island: after the hand, else to the nearest secret or land unseen, while there are steps and something to win.</summary>
[Skill(SkillLayer.Game)]
sealed class ExploreSkill : Skill
{
    const TJourney Islands = TJourney.Journey1;
    const int AllStars = 3;

    static SettingsJourney Journey => Saved.Get<SettingsJourney>();
    static int Level => Journey.GetLastPlayedLevel();

    public static bool IsOnIsland => Scenes.Current == JourneyScene.Name && !Scenes.IsLoading;

    /// <summary>
    /// The scene test comes first, so steps and tiles are only looked up on a loaded island. Three
    /// stars alone do not end the run: it goes on while a tile still has a secret.
    /// </summary>
    public override bool IsRunning => IsOnIsland
        && ActivitySteps.Journey.IfEnough(Saved.Get<SettingsItems>())
        && (Stars(Level) < AllStars || World.All<ControllerTile>().Exists(tile => tile.HasSecret));

    public override void Play()
    {
        var marks = World.All<ControllerTileMove>();
        if (marks.Count == 0)
            return;
        var hand = World.Find<ControllerHandHelper>();
        // The helper hand overrules the search: the mark nearest to it is taken, whatever lies
        // behind it.
        var next = hand == null
            ? FindWay(marks)
            : marks.MinBy(mark => Vector3.Distance(mark.Node.Position, hand.Node.Position));
        Hands.Tap(next);
        Hands.Rest(Hands.Delay + 0.2f);
    }

    /// <summary>The first step of the shortest way to a tile that is worth it.</summary>
    static ControllerTileMove? FindWay(List<ControllerTileMove> marks)
    {
        var tiles = World.All<ControllerTile>();
        var explored = Journey.GetTilesExploredList(Islands, Level);
        var unseen = tiles.FindAll(tile => !explored.Contains(tile.GetSid()));
        var hidesSecrets = tiles.Exists(tile => tile.HasSecret);

        // The marks' own tiles count as reached from the start, so the search never queues them
        // again from a neighbour.
        var reached = marks.Select(mark => mark.GetTile()).ToHashSet();
        // Searches breadth first from all marks at once, and each entry keeps the mark that its
        // way began with. If mark A's tile borders tile B and B is worth it, (B, A) is dequeued
        // and A is returned.
        Queue<(ControllerTile Tile, ControllerTileMove First)> ways = new(marks.Select(mark => (mark.GetTile(), mark)));
        while (ways.TryDequeue(out var way))
        {
            // While any tile has a secret, only such a tile ends the search. Otherwise a tile will
            // do from which some unseen tile is nearer than SightRadius.
            if (hidesSecrets ? way.Tile.HasSecret : unseen.Exists(tile =>
                Apart(tile, way.Tile) < GameEngineJourney.SightRadius))
                return way.First;
            // Neighbours are known by distance alone: 1.15 apart passes, 1.2 does not. Add stays
            // last because it marks the tile as reached, which must not happen to one that is
            // merely too far from here.
            foreach (var tile in tiles)
                if (tile.IsWalkable && Apart(tile, way.Tile) is > 1.1f and < 1.2f && reached.Add(tile))
                    ways.Enqueue((tile, way.First));
        }
        return null;
    }

    static float Apart(ControllerTile one, ControllerTile other) => Vector3.Distance(one.Node.Position, other.Node.Position);

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Number("islandStars")]
    static int Stars(int level) => Journey.GetStarsOpenedCountForLevel(Islands, [level]);

    [Number("secretsLeft")]
    static int SecretsLeft(int level) => Journey.GetSecretsFound(Islands, level).Left;

    [Number("tile")]
    static int Tile() => World.Find<ControllerJourneyPlayer>()?.GetCurrenTile().GetSid() ?? 0;

    [Prepared("askedToTravel")]
    static void AskedToTravel(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.Journey) { tJourney = Islands });
    }

    /// <summary>May go to all islands, and has the steps to see them whole.</summary>
    [Prepared("explorer")]
    static void Explorer(SelectorForSettings stores)
    {
        Players.Level20(stores);
        stores.GetSettings<SettingsItems>().AddItem(TItem.StepsJourneyAdditional, 400);
        stores.GetSettings<SettingsJourney>().SetLastOpenedLevel(Islands, 4);
        stores.GetSettings<SettingsJourney>().SetTraining(false);
    }

    /// <summary>Stands in the desert, next to two secrets that lie three steps apart, with five steps left.</summary>
    [Prepared("treasureHunter")]
    static void TreasureHunter(SelectorForSettings stores)
    {
        Players.Level20(stores);
        stores.GetSettings<SettingsItems>().SpendItem(TItem.StepsJourneyBase, 35);
        var journey = stores.GetSettings<SettingsJourney>();
        journey.SetLastOpenedLevel(Islands, 2);
        journey.SetLastPlayedJourney(Islands, 2);
        journey.SetPlayerTileSid(Islands, 2, 93);
    }
}

/// <summary>An island with nothing more to do, or no step to do it with.</summary>
[Skill(SkillLayer.Scene)]
sealed class IslandSkill : Skill
{
    const float LookSeconds = 2;

    bool hasLooked;

    public override bool IsRunning => ExploreSkill.IsOnIsland;

    public override void Play()
    {
        // The first turn only looks for two seconds; the next one leaves.
        if (hasLooked)
            Leave();
        hasLooked = true;
        Hands.Rest(LookSeconds);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}

/// <summary>The journey board: the player takes the island that it has picked.</summary>
[Skill(SkillLayer.Panel)]
sealed class JourneyBoardSkill : Skill
{
    const float Reading = 1;

    int turns;

    public override bool IsRunning => IsOpen<PanelInfoJourney>() && !IsOpen<PanelJourneyMiniMap>();

    public override void Play()
    {
        // Turn one only reads. Without enough steps, turn two sees turns at 2 and may tap the pack
        // button; in turn three it is 3, so Pick fails and the board is left.
        if (turns++ > 0 && !Pick())
            Leave();
        Hands.Rest(Reading);
    }

    bool Pick() => ActivitySteps.Journey.IfEnough(Saved.Get<SettingsItems>())
        ? Hands.Tap(Eyes.First<ControllerInfoJourneyLevel>(row => row.IfSelected())?.Node.Find("buttonPlay"))
        : turns <= 2 && Hands.Tap("PanelInfoJourney/pack1Button");

    public override void Leave() => Hands.Press(KeyName.Escape);
}

[Skill(SkillLayer.Panel)]
sealed class MiniMapSkill : Skill
{
    public override bool IsRunning => IsOpen<PanelJourneyMiniMap>();

    public override void Play() => Leave();

    public override void Leave() => Hands.Press(KeyName.Escape);
}
