/*
 * Runs the race on the player's side by turning backend replies into the saved state that buttons
 * and popups ask for. Syncs send the player's coins, and each reply returns through OnReply, which
 * notes its times, then resets the race or lets Follow move it to the matching state, and at last
 * raises OnRefresh. Standings hold the table and prizes, Clock the timers, Doors the popups and
 * button, and Ledger the saved record that they are steered by. Init must run first, and it
 * subscribes to nothing if the feature is off.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;
using Tumbrix.Meta.PiggyRace.Server;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race, in which players collect piggy coins in levels to win diamonds.</summary>
public sealed class ServerPiggyRaceManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly PiggyRaceBackendManager piggyRaceBackendManager = null!;

    [Inject]
    readonly PiggyRaceHintController piggyRaceHintController = null!;

    /// <summary>
    /// False until a reply with a known status arrives, and again after ProfileReload. Meanwhile
    /// State is NoEvent, so IsOver and IsVisibleButton are false and no prize can be claimed.
    /// </summary>
    bool hasConnectedToServer;

    /// <summary>Raised after a reply of the backend has been applied.</summary>
    public event Action? OnRefresh;

    /// <summary>
    /// Decided once in Init, so a configuration that changes later has no effect on it.
    /// </summary>
    public bool IsFeatureEnabled { get; private set; }

    /// <summary>Whether the player takes part in a race.</summary>
    public bool IsStarted { get; private set; }

    /// <summary>Whether the race has ended and its prize can be claimed.</summary>
    public bool IsOver => State == PiggyRaceEventState.Claimable && Ledger.Data.RaceId != Ledger.Data.ClaimedRaceId;

    /// <summary>Without a reply from the backend there is no event, whatever the save says.</summary>
    public PiggyRaceEventState State => hasConnectedToServer ? Ledger.Data.State : PiggyRaceEventState.NoEvent;
    public PiggyRaceCategory Category => Ledger.Data.Category;
    public bool IsEnoughLevel => levelManager.LevelNumber >= Config.MinLevelToStart;
    internal bool IsVisibleButton => State is not (PiggyRaceEventState.NoEvent or PiggyRaceEventState.Claimed);
    internal bool IsHintActive => playerDataManager.Get<PiggyRaceHintStatusData>().CurrentHint != HintType.None;
    /// <summary>
    /// These are the seconds as the last reply gave them and don't count down between replies;
    /// CurrentTimer does. MaxValue means that no race is cached.
    /// </summary>
    public TimeSpan TimeToStart => Race is { } race ? TimeSpan.FromSeconds(race.SecondsUntilStart) : TimeSpan.MaxValue;
    public TimeSpan TimeToEnd => Race is { } race ? TimeSpan.FromSeconds(race.SecondsUntilEnd) : TimeSpan.MaxValue;

    /// <summary>Counts down to the end of the race's current phase.</summary>
    public SelfUpdatingTimer CurrentTimer => Clock.CurrentTimer;

    /// <summary>Null while the feature is off.</summary>
    public PiggyRaceLeaderboardTable? CurrentPiggyTable => Standings.Table;
    internal PiggyRacePrizes Prizes => Standings.Prizes;
    public int PiggyCoinsForDestroyedBall => Config.PiggyCoinsForDestroyedBall;
    public int BossPiggyCoinsCount => Config.BossPiggyCoinsCount;

    PiggyRaceConfig Config => remoteConfigsManager.PiggyRaceConfig;
    PiggyRaceData? Race => piggyRaceBackendManager.CachedData;
    /// <summary>
    /// This helper and the three below are made at first use, when diContainer has been injected,
    /// and are then kept.
    /// </summary>
    PiggyRaceStandings Standings => field ??= diContainer.Make<PiggyRaceStandings>();
    PiggyRaceClock Clock => field ??= diContainer.Make<PiggyRaceClock>();
    PiggyRaceDoors Doors => field ??= diContainer.Make<PiggyRaceDoors>();
    PiggyRaceLedger Ledger => field ??= diContainer.Make<PiggyRaceLedger>();

    public void Init()
    {
        IsFeatureEnabled = Config.IsFeatureEnabled && piggyRaceBackendManager.Enabled;
        if (!IsFeatureEnabled)
            return;
        // Taken from the save, so unlike State it can be true before the first reply.
        IsStarted = Ledger.Data.IsStarted;
        Doors.Register(this);
        Standings.Load();
        Clock.Start(SyncBackend, ForceSyncBackend);
        // The listeners come last, so that a reply or a change of coins finds the standings loaded
        // and the clock started.
        piggyRaceBackendManager.OnReply += OnReply;
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public void SyncBackend()
    {
        if (IsEnoughLevel)
            piggyRaceBackendManager.SyncRace(Standings.Coins);
    }

    /// <summary>
    /// Skips the level check that SyncBackend makes, as well as the cooldown.
    /// </summary>
    internal void ForceSyncBackend() => piggyRaceBackendManager.ForceSyncRace(Standings.Coins);

    internal void EndRace() => piggyRaceBackendManager.EndRace();

    public void ProfileReload()
    {
        // Another profile's reply says nothing about this one, so the event stays hidden until a
        // new reply arrives.
        IsStarted = false;
        hasConnectedToServer = false;
        if (IsFeatureEnabled)
            Standings.Load();
    }

    public bool TryShowButton() => IsFeatureEnabled && IsEnoughLevel && IsVisibleButton && Doors.TryShowButton();

    public void TryShowPopup()
    {
        // The order of the checks matters: a player without a connection is refused even if a
        // prize is waiting, and a waiting prize goes before the race's own screen. The phases
        // before joining end in the launch popup.
        if (!IsVisibleButton)
            Doors.Refuse("PIGGY_RACE_NOT_AVAILABLE");
        else if (!Network.IsReachable)
            Doors.Refuse("NO_INTERNET_KEY");
        else if (IsOver)
            Doors.OpenRewards();
        else if (State is PiggyRaceEventState.PlayerInEvent or PiggyRaceEventState.ExistRewardNotClaimed)
            ShowEventPopup();
        else
            TryStartEvent();
    }

    public void ShowEventPopup() => Doors.OpenRace();

    internal void TryStartEvent()
    {
        Doors.OpenLaunch();
        piggyRaceHintController.SetSeen();
    }

    internal void TryJoinEvent(PiggyRaceCategory category)
    {
        // Saved before the request, so it stays set even if joining fails. A successful join needs
        // nothing more here, because its reply also passes through OnReply and reaches JoinEvent.
        Ledger.Data.IsServerRace = true;
        playerDataManager.Save<ServerPiggyRaceData>();
        piggyRaceBackendManager.JoinRace(category, () => Log.Info("Join Piggy Success"), () => Log.Warning("Join Failure"));
    }

    public int GetRewardForTier(int tierIndex) => Prizes.GetRewardForTier(tierIndex);

    public int GetDiamondsRewardSum(bool lastSeen) => CurrentPiggyTable is { } table ? Prizes.GetDiamondsRewardSum(table, lastSeen) : 0;

    internal Currencies<SuperNumber> GetPlayerRaceReward() =>
        Prizes.RewardFor(CurrentPiggyTable!.PlayerIndex, GetDiamondsRewardSum(lastSeen: false));

    public void SetSeenMembersProgress(bool force)
    {
        Standings.SetSeen(force);
        piggyRaceHintController.SetSeen();
    }

    /// <summary>Pays the prize of the race if it can be claimed.</summary>
    internal void ClaimEventReward()
    {
        // Once the prize is taken, the state is Claimed, so a second call pays nothing.
        if (!IsOver)
            return;
        using var together = playerDataManager.SaveTogether();
        // The prize and the rank are read from the table, so paying must come before ResetEvent
        // reloads the standings.
        Ledger.Pay(GetPlayerRaceReward(), CurrentPiggyTable!.PlayerIndex, GetDiamondsRewardSum(lastSeen: false));
        // EndRace needs the race id from the cache, which ResetEvent clears.
        EndRace();
        ResetEvent();
        // Set after the reset, so that Ledger.Forget can't overwrite it.
        Ledger.SetState(PiggyRaceEventState.Claimed);
    }

    void OnReply(PiggyRaceStatus status)
    {
        if (Race is { } reply)
            Ledger.NoteTimes(reply);
        // An unknown status leaves the state as it was and raises no OnRefresh, although the
        // reply's times have been noted by now.
        if (!Enum.IsDefined(status))
        {
            Log.Warning($"The piggy race's status {status} is unknown.");
            return;
        }
        hasConnectedToServer = true;
        leagueManager.RefreshPlayerProfile();
        if (Clock.IsTooLateToJoin)
            ResetEvent();
        else
        {
            // The button and the hint depend on the state, so Follow must have set it before they
            // are refreshed.
            Follow(status);
            TryShowButton();
            ShowHint();
        }
        OnRefresh?.Invoke();
    }

    void Follow(PiggyRaceStatus status)
    {
        // The race can be null here, as EndRace reports NO_EVENT without a reply while the backend
        // feature is off. The cases below that use Race! are reached only from a reply, which is
        // cached just before the event is raised.
        if (Race is { } reply)
            Clock.Set(reply);
        switch (status)
        {
            case PiggyRaceStatus.NO_EVENT:
                ResetEvent();
                break;
            case PiggyRaceStatus.EVENT_NOT_STARTED:
                WaitIn(PiggyRaceEventState.AnticipationTime);
                break;
            case PiggyRaceStatus.MATCHMAKING:
                WaitIn(PiggyRaceEventState.MatchMaking);
                break;
            case PiggyRaceStatus.RUNNING_WITHOUT_PLAYER:
                WaitIn(PiggyRaceEventState.EventRunningWithoutPlayer);
                break;
            case PiggyRaceStatus.RUNNING_WITH_PLAYER:
                JoinEvent(Race!);
                break;
            case PiggyRaceStatus.FINISHED:
                ConfirmFinishEvent(Race!);
                break;
        }
    }

    void WaitIn(PiggyRaceEventState state)
    {
        AdmitRacers();
        Ledger.SetState(state);
    }

    void JoinEvent(PiggyRaceData race)
    {
        // A late reply from before the race's end must not start the race again.
        if (race.RaceId == Ledger.Data.ClaimedRaceId || (IsOver && race.RaceId == Ledger.Data.RaceId))
            return;
        IsStarted = true;
        // TryEnter must stand first, because it has to run for each category. It is true only for
        // the first reply of a race, so later syncs don't close the launch popup again.
        if (TryEnter(race) && Category == PiggyRaceCategory.COMPETITIVE)
            Doors.CloseLaunch();
        Ledger.SetState(PiggyRaceEventState.PlayerInEvent);
        // Racers are admitted after TryEnter, which reloads the standings for a new race.
        AdmitRacers();
        Doors.ResetCooldowns();
    }

    void ConfirmFinishEvent(PiggyRaceData race)
    {
        // Without this check, a player who never raced could win a prize.
        bool hasRaced = race.RaceId == Ledger.Data.RaceId || race.OrderedPlayers!.Any(racer => racer!.UserId == Standings.PlayerId);
        // A race that is already paid or was never entered is only reported to the backend as
        // ended. The saved state stays as it is, and no prize is offered.
        if (race.RaceId == Ledger.Data.ClaimedRaceId || !hasRaced)
        {
            EndRace();
            return;
        }

        // If the game was closed from the matchmaking to the end, the race has not been entered yet.
        TryEnter(race);
        // The final racers must be in the table before Finish takes the player's rank from it.
        AdmitRacers();
        IsStarted = false;
        Ledger.Finish(CurrentPiggyTable!.PlayerIndex);
        Doors.OfferRewards();
    }

    bool TryEnter(PiggyRaceData race)
    {
        // With race 7 saved, another reply for 7 keeps the standings and returns false, while a
        // reply for 8 enters the new race, reloads them and returns true.
        if (Ledger.Data.RaceId == race.RaceId)
            return false;
        Ledger.Enter(race);
        Standings.Load();
        return true;
    }

    void ResetEvent()
    {
        IsStarted = false;
        // Clearing the cache also makes TimeToStart and TimeToEnd MaxValue. No event is raised, so
        // OnReply can call this without starting itself again.
        piggyRaceBackendManager.ClearCache();
        Ledger.Forget();
        Standings.Load();
        piggyRaceHintController.Clear();
        Doors.CloseAll();
    }

    void AdmitRacers() => Standings.Admit([.. (Race?.OrderedPlayers ?? []).OfType<PlayerData>()]);

    void ShowHint()
    {
        if (!Doors.IsInMenu)
            return;
        piggyRaceHintController.RefreshStatus();
        piggyRaceHintController.ShowIfAny();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        // Each return to the menu asks for a sync; the operation's cooldown is there for players
        // who go back and forth.
        if (next is MenuUIState)
            SyncBackend();
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type == InventoryType.PiggyCoin && before != after)
            Standings.Refresh();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Once the game leaves Waiting, the progress shown so far counts as seen, so that the next
        // changes can be told from it.
        if (previous == GameState.Waiting && IsVisibleButton)
            SetSeenMembersProgress(force: false);
    }
}
