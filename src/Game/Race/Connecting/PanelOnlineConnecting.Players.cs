/*
 * Draws the player and two rivals and plays out their coming and going on the cards.
 * DrawParticipants fills the list when the wait begins; from then on UpdatePlayerInfoParameters,
 * called once at the start and on each physics step, picks who arrives next and advances the
 * timers. When all are connected it starts the countdown, and when one has left it stops it. The
 * list's order matters: index 0 is the player, and the final records are read by index.
 */
namespace KAVRO.Race;

// who takes part, and when each comes and goes
partial class PanelOnlineConnecting
{
    public sealed class PlayerInfoParameters
    {
        public required ControllerPlayerInfo controllerPlayerInfo;
        public required string flagCode;
        public int place;
        public int level;
        public float connectSecconds;
        public float disconectSecconds = Never;
        public bool isConnected;
        public bool isConnectingProcese;
        /// <summary>
        /// Serves the arrival and then the departure. Null means that the present wait hasn't
        /// begun; each change sets it back to null so that the next wait starts afresh.
        /// </summary>
        public KAVRO_Timer? timer;
        public int rerandomLevelMin;
        public int rerandomLevelMax;

        public SettingsOnline.PlayerInfo GetRecord() => new(flagCode, level, place);
    }

    const float Never = -1;
    const int Places = 3;
    const float CardStep = 320;
    const float CardY = 200;

    /// <summary>Most rivals are at most a few levels above the player; the others of any level below the bound.</summary>
    const int NearLevelPercent = 70;
    const int NearLevels = 8;
    const int LevelBound = 50;

    const int LeavePercent = 30;
    const int AtOncePercent = 20;
    const int QuickPercent = 10;
    const int SlowPercent = 20;

    static readonly (float From, float To) firstRaceArrival = (2, 5);
    static readonly (float From, float To) quickArrival = (1.5f, 4);
    static readonly (float From, float To) slowArrival = (7, 11);
    static readonly (float From, float To) usualArrival = (3, 7);
    static readonly (float From, float To) replacementArrival = (1.5f, 6);
    static readonly (float From, float To) stay = (2, 15);

    /// <summary>The player, the first rival, the second.</summary>
    readonly List<PlayerInfoParameters> playerInfoParametersList = [];

    public IReadOnlyList<PlayerInfoParameters> GetParticipants() => playerInfoParametersList;

    static float Draw((float From, float To) seconds) => Chance.Real(seconds.From, seconds.To);

    /// <summary>
    /// The chances are asked in turn, each only if those before failed: 20% at once, 10% of the
    /// other 80 (8%) quick, 20% of the remaining 72 (14.4%) slow, and the last 57.6% usual.
    /// </summary>
    static float DrawArrival() =>
        Chance.Happens(AtOncePercent) ? 0
        : Chance.Happens(QuickPercent) ? Draw(quickArrival)
        : Chance.Happens(SlowPercent) ? Draw(slowArrival)
        : Draw(usualArrival);

    static float DrawDeparture() => Chance.Happens(LeavePercent) ? Draw(stay) : Never;

    /// <summary>
    /// The codes in the list are handed over at each draw, so a rival must be added before the next
    /// one's flag is drawn.
    /// </summary>
    string DrawFlagCode() => settingsFlag.GetFlagCodeRandom(playerInfoParametersList.Select(one => one.flagCode));

    void DrawParticipants(StateParameters parameters)
    {
        var isFirst = parameters.addPlayersFirstGame;
        var place = isFirst ? 0 : Chance.Int(Places);
        // a player who isn't on the first card finds somebody waiting
        float[] arrivals = isFirst ? [Draw(firstRaceArrival), Draw(firstRaceArrival)]
            : place == 0 ? [DrawArrival(), DrawArrival()]
            : Chance.Happens(50) ? [0, DrawArrival()]
            : [DrawArrival(), 0];
        float[] departures = isFirst ? [Never, Never] : [DrawDeparture(), DrawDeparture()];

        foreach (var old in playerInfoParametersList)
            old.controllerPlayerInfo.Destroy();
        playerInfoParametersList.Clear();

        var playerLevel = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel();
        // Arrival after 0 seconds and no departure; the bounds for a new level are 0 because only
        // those who leave draw again.
        var player = CreatePlayerInfoParameters(place, playerLevel, settingsFlag.GetSelectedFlagCode(), 0, 0, 0, Never);
        player.controllerPlayerInfo.MarkAsPlayer();
        playerInfoParametersList.Add(player);

        var lowest = settingsOnline.GetLevelHolder(parameters.tOnline, 0)?.openLevel ?? 1;
        for (var bot = 0; bot < arrivals.Length; bot++)
        {
            // With the player at level 12 and lowest 1, seven draws in ten range from 1 up to 20,
            // the others up to 50.
            var level = Chance.Int(lowest, Chance.Happens(NearLevelPercent) ? playerLevel + NearLevels : LevelBound);
            var flagCode = DrawFlagCode();
            // Rivals take the places after the player's, round the end: with him at 1 they get 2
            // and 0.
            playerInfoParametersList.Add(CreatePlayerInfoParameters(
                (place + bot + 1) % Places, level, flagCode, lowest, LevelBound, arrivals[bot], departures[bot]));
        }
    }

    public PlayerInfoParameters CreatePlayerInfoParameters(
        int place, int level, string flagCode,
        int rerandomLevelMin, int rerandomLevelMax,
        float connectSecconds, float disconectSecconds)
    {
        // Places 0, 1 and 2 give x of -320, 0 and 320.
        var card = CreateControllerPlayerInfo(new(CardStep * (place - 1), CardY));
        card.Object.Name = $"Card{place}";
        card.ActivateEmptyState();
        return new()
        {
            controllerPlayerInfo = card,
            place = place,
            level = level,
            flagCode = flagCode,
            rerandomLevelMin = rerandomLevelMin,
            rerandomLevelMax = rerandomLevelMax,
            connectSecconds = connectSecconds,
            disconectSecconds = disconectSecconds,
        };
    }

    public ControllerPlayerInfo CreateControllerPlayerInfo(Vector2 position)
    {
        var card = Create<ControllerPlayerInfo>();
        card.Rect.AnchoredPosition = position;
        return card;
    }

    /// <summary>They arrive one at a time, but for those who take no time.</summary>
    public void UpdatePlayerInfoParameters()
    {
        if (state is not (State.WaitingForPlayers or State.Launching))
            return;
        if (playerInfoParametersList.Find(one => !one.isConnected) is { } next)
        {
            // Somebody has left during the countdown: it stops until the card is filled again.
            if (state == State.Launching)
                DeactivateLaunchTimer();
            // A new turn begins only when nobody is arriving. It goes to the first who is missing
            // and to all missing with a wait of 0: for waits of 0, 5 and 0 the first and third
            // come together, and the 5 seconds start after them.
            if (!playerInfoParametersList.Exists(one => one.isConnectingProcese))
                foreach (var one in playerInfoParametersList)
                    one.isConnectingProcese = one == next || !one.isConnected && one.connectSecconds == 0;
        }
        else if (state != State.Launching)
            ActivateLaunchTimer(LaunchSeconds);

        foreach (var one in playerInfoParametersList)
            if (one.isConnected && one.disconectSecconds != Never)
                UpdateLeaving(one);
            else if (one.isConnectingProcese)
                UpdateArriving(one);
    }

    void UpdateLeaving(PlayerInfoParameters one)
    {
        one.timer ??= new KAVRO_Timer().Wait(one.disconectSecconds);
        if (!one.timer.IfReady())
            return;
        one.controllerPlayerInfo.ActivateEmptyState();
        one.connectSecconds = Draw(replacementArrival);
        one.level = Chance.Int(one.rerandomLevelMin, one.rerandomLevelMax);
        one.flagCode = DrawFlagCode();
        // A replacement stays, so each rival leaves at most once and the gathering comes to an
        // end.
        one.disconectSecconds = Never;
        one.isConnected = false;
        one.timer = null;
        ManagerMusic.Play(MusicType.Whoosh);
    }

    void UpdateArriving(PlayerInfoParameters one)
    {
        var card = one.controllerPlayerInfo;
        one.timer ??= new KAVRO_Timer().Wait(one.connectSecconds);
        if (!one.timer.IfReady())
        {
            // Asked first because entering the state restarts the card's count, and this runs on
            // every step of the wait.
            if (!card.IfConnectingState())
                card.ActivateConnectingState();
            return;
        }
        var flag = GetSelector().GetRepository<RepositoryFlag>()?.GetFlagIcon(this, one.flagCode);
        card.ActivatePlayerInfoState(one.level, settingsFlag.GetCountryName(one.flagCode).Localize(), flag);
        one.isConnected = true;
        one.isConnectingProcese = false;
        one.timer = null;
        ManagerMusic.Play(MusicType.star);
    }
}
