/*
 * Takes the daily tournament from its start to the claim of its reward. The state is not stored as
 * such: it follows from two flags in TournamentData, the number of starts and the day of the last
 * one. StartTournament sets the data and builds the table, the Tick routine ends the tournament
 * when its time is up, and ClaimTournamentReward clears the flags. TournamentStandings holds the
 * table, and TournamentDoors is told to show buttons and screens. The score is the Star balance,
 * so the table is refreshed when that changes. Init must run first, because it creates both
 * helpers.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Tournament;

/// <summary>The daily tournament, in which the player collects stars in levels and competes with bots.</summary>
public sealed class TournamentsManager : IInitializable
{
    const int SecondsAnHour = 3600;
    /// <summary>
    /// In seconds. Both compared values are midnights, so the same day differs by about 0 and the
    /// next by 86400; the tolerance only has to absorb rounding.
    /// </summary>
    const double SameDayTolerance = 2;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    TournamentStandings standings = null!;
    TournamentDoors doors = null!;
    /// <summary>
    /// Kept so that UpdateTimer can stop the old routine before it starts a new one.
    /// </summary>
    Routine? timer;

    internal TournamentsConfig TournamentsConfig => remoteConfigsManager.TournamentsConfig;
    public bool IsFeatureEnabled => TournamentsConfig.IsFeatureEnabled;
    public bool ShowRankUpAfterLevel => TournamentsConfig.ShowRankUpAfterLevel;
    public bool IsEnoughLevel => levelManager.LevelNumber >= TournamentsConfig.MinLevelToStartTournament;

    /// <summary>Counts down to the end of the tournament.</summary>
    internal SelfUpdatingTimer FinishTimer { get; } = new();

    /// <summary>Counts down to the next midnight in UTC.</summary>
    internal SelfUpdatingTimer AnticipationTimer { get; } = new();
    /// <summary>
    /// A table here does not prove that a tournament is running, because the controller stays after
    /// the claim. Ask HasActiveTournament for that.
    /// </summary>
    internal LeaderboardTable? CurrentLeaderboardTable => standings.Controller?.CurrentLeagueTable;
    internal RankUpInfo? PlayerRankUp => standings.Controller?.RankUpInfo;
    internal bool HasPendingRankUp => PlayerRankUp is not null;
    internal int CurrentStarsCount => standings.Stars;

    TournamentData Data => playerDataManager.Get<TournamentData>();
    long Now => (long)timeManager.DateTime.ToUnixTimestamp();
    double Today => timeManager.DateTime.Date.ToUnixTimestamp();
    /// <summary>
    /// Kept between 0 and the full duration. For an hour that began at 1000, the result is 1800 at
    /// 2800 and 0 at 5000. At 900, before the start, it is 3600 and not 3700.
    /// </summary>
    int SecondsLeft =>
        (int)Math.Clamp(Data.TournamentStartTime + GetTournamentDurationInSeconds() - Now, 0, GetTournamentDurationInSeconds());

    public void Init()
    {
        // The helpers come first because the table and the listeners below use them. A tournament
        // from an earlier session needs its table before a signal can reach RefreshTable, which
        // expects a controller whenever a tournament is active.
        standings = diContainer.Make<TournamentStandings>();
        doors = diContainer.Make<TournamentDoors>();
        if (HasActiveTournament())
            BuildTable();
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        signalHub.Get<ApplicationFocusStatusChangedSignal>().AddListener(OnFocusChanged);
        signalHub.Get<OnGetTimeFromServerSignal>().AddListener(RefreshAnticipationTimer);
        signalHub.Get<OnGetTimeFromServerSignal>().AddListener(doors.RefreshButton);
        popupQueueManager.RegisterPopup<TournamentOver>("TOURNAMENT_OVER", IsActiveTournamentEnd);
        RefreshAnticipationTimer();
        UpdateTimer();
    }

    public bool HasActiveTournament() => Data.HasActiveTournament;

    public bool NeedStarDrop() => Data is { HasActiveTournament: true, CurrentTournamentOver: false };

    public bool IsActiveTournamentEnd() => Data is { HasActiveTournament: true, CurrentTournamentOver: true };

    /// <summary>
    /// The order matters: HasActiveTournament stays true until the reward is claimed, so Over must
    /// be tested before Active. The call can also write data, because CanPlayTournamentToday clears
    /// the count of an earlier day.
    /// </summary>
    public TournamentStateType GetCurrentStateType() =>
        IsActiveTournamentEnd() ? TournamentStateType.Over
        : HasActiveTournament() ? TournamentStateType.Active
        : CanPlayTournamentToday() ? TournamentStateType.Ready
        : TournamentStateType.Wait;

    /// <summary>Returns 1 for the leader, and 0 if there is no tournament.</summary>
    internal int GetPlayerRank()
    {
        // Brings the bots up to date before the rank is read. PlayerIndex starts at 0, so the
        // leader's 0 becomes 1.
        RefreshTable();
        return HasActiveTournament() ? CurrentLeaderboardTable!.PlayerIndex + 1 : 0;
    }

    /// <summary>
    /// The minimum of 1 keeps the division in BuildTable away from zero and gives the clamp in
    /// SecondsLeft a valid range.
    /// </summary>
    internal int GetTournamentDurationInSeconds() => Math.Max(1, (int)(TournamentsConfig.TournamentDurationInHours * SecondsAnHour));

    internal void SetSeenPlayerRankedUp()
    {
        if (!HasActiveTournament())
            return;
        standings.Controller!.SetPlayerPlaceSeen(force: false);
        doors.RefreshButton();
    }

    public void TryShowButton()
    {
        if (!IsEnoughLevel)
            return;
        // ClaimTournamentReward itself does not remove the stars, so leftovers are cleared here
        // once no tournament uses them as a score.
        if (!HasActiveTournament() && CurrentStarsCount != 0)
            inventoryManager.Set(InventoryType.Star, 0);
        doors.ShowButton();
    }

    public void TryOpenTournamentPopup()
    {
        // The first check that fails decides what the player is told: connection, then level, then
        // the day's limit. Without a FlightModeController, the connection is not checked.
        if (FlightModeController.Instance is { } gate && !gate.IsOnline())
            gate.ShowPopup();
        else if (!IsEnoughLevel)
            doors.Refuse("UNLOCKS_AT_LEVEL", TournamentsConfig.MinLevelToStartTournament);
        else if (GetCurrentStateType() is not TournamentStateType.Wait and var state)
            doors.Open(state);
        else
            doors.Refuse("TOURNAMENT_STARTS_IN", AnticipationTimer.Timer.ToPrettyTimeFormat());
    }

    /// <summary>Starts a tournament. Returns false if none may be started now.</summary>
    internal bool StartTournament()
    {
        // This check also clears the count of an earlier day, which must happen before the count
        // goes up below. Otherwise yesterday's 1 would become 2 instead of 1.
        if (GetCurrentStateType() != TournamentStateType.Ready)
            return false;
        doors.ClearTheStage();
        using (playerDataManager.SaveTogether())
        {
            // The stars go before HasActiveTournament is set. A change signal handled at this
            // point then finds no tournament, and RefreshTable leaves alone a controller that may
            // not exist yet.
            inventoryManager.Add(InventoryType.Star, -inventoryManager.Get(InventoryType.Star), ItemPlacement.tournament);
            Data.Leaderboard = new();
            Data.HasActiveTournament = true;
            Data.TournamentStartTime = Now;
            Data.TournamentTodayPlayed++;
            Data.LastTournamentStartDay = Today;
            // Must follow the lines above: the controller is given the new Leaderboard, its
            // progress depends on the new start time, and RefreshTable does nothing without an
            // active tournament.
            BuildTable();
        }
        // Tick ends at once unless the tournament is already marked as running, so the routine
        // starts only now.
        UpdateTimer();
        analyticsManager.TournamentStart();
        return true;
    }

    /// <param name="action">Receives whether the player has won. Not called if there is nothing to claim.</param>
    internal void ClaimTournamentReward(Vector3 chestPosition, Action<bool>? action)
    {
        // Also stops a second claim, because the first one clears both flags.
        if (!IsActiveTournamentEnd())
            return;
        // Must be read before the flags are cleared: without a tournament, the rank is 0 and the
        // place would be -1. The report below likewise needs the number of games before it is
        // reset.
        int place = GetPlayerRank() - 1;
        bool hasWon = place == 0;
        analyticsManager.TournamentFinish(hasWon, place, CurrentStarsCount, Data.TournamentGamesPlayed, standings.BotsMaxStars());

        // The chest is recorded as owed when its popup opens. This must be saved together with the end of the tournament.
        using (playerDataManager.SaveTogether())
        {
            Data.HasActiveTournament = false;
            Data.CurrentTournamentOver = false;
            Data.TournamentGamesPlayed = 0;
            Save();
            if (hasWon)
                doors.OpenChest(chestPosition);
            else
                doors.CloseResult();
        }
        RefreshAnticipationTimer();
        doors.RefreshButton();
        action?.Invoke(hasWon);
    }

    internal void UpdateTimer()
    {
        // Without this, two routines would tick side by side.
        App.Stop(timer);
        timer = App.Start(Tick());
    }

    /// <summary>
    /// At 22:30 this sets one hour and thirty minutes. It runs again when a server's time arrives,
    /// since that can move the clock.
    /// </summary>
    internal void RefreshAnticipationTimer() => AnticipationTimer.SetTimer(timeManager.DateTime.Date.AddDays(1) - timeManager.DateTime);

    /// <summary>
    /// With one tournament a day, a start makes the count 1, and 1 &lt; 1 refuses another. After
    /// midnight the days differ by 86400 seconds, so the count is cleared. The day of the last
    /// start changes only in StartTournament, so the test for 0 avoids a save on every later call.
    /// </summary>
    bool CanPlayTournamentToday()
    {
        if (Math.Abs(Today - Data.LastTournamentStartDay) <= SameDayTolerance)
            return Data.TournamentTodayPlayed < TournamentsConfig.TournamentPerDayCount;
        if (Data.TournamentTodayPlayed != 0)
        {
            Data.TournamentTodayPlayed = 0;
            Save();
        }
        return true;
    }

    /// <summary>
    /// Progress is 1 minus the share of time left: with 900 of 3600 seconds left, it is 0.75. It is
    /// passed as a function, so it can be worked out anew from the clock.
    /// </summary>
    void BuildTable()
    {
        // The device's clock may be hours ahead, so the bots stand still until the game has tried to get a server's time.
        standings.Build(TournamentsConfig, () => timeManager.IsCached ? 1 - SecondsLeft / (float)GetTournamentDurationInSeconds() : 0);
        RefreshTable();
    }

    /// <summary>
    /// Does nothing without a tournament, since there may be no controller then. Once the
    /// tournament is over, the bots are held back so that the final places stay as they were.
    /// </summary>
    void RefreshTable()
    {
        if (HasActiveTournament())
            standings.Controller!.RefreshLeague(skipBotsRankUp: Data.CurrentTournamentOver);
    }

    IEnumerator<Wait> Tick()
    {
        while (NeedStarDrop())
        {
            // Without this correction, the tournament would last longer if the clock was set back to before its start.
            if (timeManager.IsCached && Data.TournamentStartTime > Now)
            {
                Data.TournamentStartTime = Now;
                Save();
            }
            // The loop sets the timer anew each second, so the timer need not count by itself.
            FinishTimer.SetTimer(TimeSpan.FromSeconds(SecondsLeft), selfUpdate: false);
            // The bots win stars while the player is in the menu. Once a minute is enough.
            if (SecondsLeft % 60 == 0)
                doors.RefreshButton();
            // The device's clock alone cannot end the tournament. Until IsCached is true, the
            // timer may stand at 0 while the loop goes on waiting.
            if (SecondsLeft < 1 && timeManager.IsCached)
                Finish();
            yield return Constants.WaitOneSecond;
        }
    }

    void Finish()
    {
        // This must come first, because the bots get no more stars once the tournament is over.
        RefreshTable();
        // HasActiveTournament stays true, so the state becomes Over and not Ready. The flag also
        // ends the loop in Tick at its next test.
        Data.CurrentTournamentOver = true;
        Save();
        doors.AnnounceEnd();
    }

    void Save() => playerDataManager.Save<TournamentData>();

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting)
            RefreshTable();
        // Counts games begun while the tournament runs, whether or not they are completed. The
        // claim reports the number and resets it.
        if (next != GameState.StartPlay || !NeedStarDrop())
            return;
        Data.TournamentGamesPlayed++;
        Save();
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // The controller can write the star balance through the setter from Build. A write that
        // changes nothing stops here instead of refreshing the table again.
        if (type != InventoryType.Star || before == after)
            return;
        RefreshTable();
        doors.RefreshButton();
    }

    void OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus)
            return;
        // Time goes on while the game is in the background, so the table has to catch up on
        // return.
        RefreshTable();
        doors.RefreshButton();
    }
}
