/*
 * Keeps the player's cups, the saved league data and the backend in step. Init builds the
 * controller, starts syncing and subscribes to signals; from then on, a change in cups sends a
 * sync and refreshes the table. Replies come back through Receiver, which drops outdated ones and
 * passes the rest to ApplyServerData, and that overwrites the cups, refills the table and updates
 * the screens. Three fields guard this flow: confirmedStars decides whether the backend's order
 * still holds, syncChain ends older repeated syncs, and promotionsConfirmed marks replies from
 * before a promotion.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.Leagues.Server;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Leagues;

/// <summary>Manages the player's league. Names with "Stars" mean the player's cups. The backend decides on promotions.</summary>
public sealed class LeagueManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LeagueProfileAttributesDatabase leagueProfileAttributesDatabase = null!;

    [Inject]
    readonly LeaguesBackendManager leaguesBackendManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    /// <summary>
    /// Null until InitLeaderboardController has run with the feature enabled. Until then the table
    /// and the rank-up are null, and RefreshLeagues does nothing.
    /// </summary>
    LeaderboardServerController? controller;

    /// <summary>The cups in the last reply that was applied.</summary>
    int? confirmedStars;
    /// <summary>
    /// The number of the newest chain of repeated syncs. A chain goes on only while its own number
    /// equals this one, so raising it stops the chains before it.
    /// </summary>
    int syncChain;
    int promotionsConfirmed;

    /// <summary>Raised when the backend has replied.</summary>
    internal event Action? OnUpdateLeaderboard;

    public bool IsReady { get; private set; }
    /// <summary>
    /// Also false when there is no config or when it lists no tiers.
    /// </summary>
    public bool IsFeatureEnabled => Config is { IsFeatureEnabled: true, Tiers.Length: > 0 };
    public bool IsNavBarButton => Config.IsNavBarButton;
    public bool IsLeaguePopupActive { get; private set; }
    internal bool IsConfirmingLeagueUp { get; private set; }
    internal bool IsOnline => leaguesBackendManager.IsOnline();

    internal IReadOnlyList<LeagueTierConfig> LeagueTierConfigsAll => Config.Tiers;
    public IReadOnlyList<LeagueTierSkin> LeagueTierSkinsAll { get; private set; } = [];
    internal IReadOnlyList<LeagueTierData> LeagueTierDatasAll => Data.LeagueTiers;
    /// <summary>
    /// The saved index can lie beyond the configured tiers, so it is clamped; without tiers the
    /// result is 0.
    /// </summary>
    public int CurrentLeagueIndex => Math.Clamp(Data.Leaderboard.LeagueIndex, 0, Math.Max(0, LeagueTierConfigsAll.Count - 1));

    internal LeaderboardTable? CurrentLeaderboardTable => controller?.CurrentLeagueTable;
    internal LeaderboardItem? PlayerLeaderboardTableItem =>
        CurrentLeaderboardTable is { PlayerIndex: >= 0 } table ? table.PlayerMember : null;
    internal RankUpInfo? PlayerRankUp => controller?.RankUpInfo;
    /// <summary>
    /// Offline, a rank-up counts only if the cups have changed since the player last saw the table.
    /// </summary>
    public bool HasPendingRankUp => PlayerRankUp is not null && (IsOnline || Data.Leaderboard.LastSeenPlayerStars != CurrentStarsCount);
    internal bool CanShowPopup => IsReady && CurrentLeaderboardTable is { Members.Count: >= 2 };
    public bool CanShowButton => CurrentStarsCount >= 1 && CanShowPopup;

    /// <summary>How many cups the player needs to reach the next league.</summary>
    internal int PromotionStars => Data.Leaderboard.LeagueMaxStarsCount;

    /// <summary>Whether a promotion's chest is still to come.</summary>
    internal bool IsChestOwed => UnrewardedLeagueIndex < CurrentLeagueIndex;

    /// <summary>The league that formulas use. After a promotion, it changes only when the promotion's chest has been granted.</summary>
    public int UnrewardedLeagueIndex => Math.Min(playerDataManager.Get<FreeChestData>().LastLeagueChestIndex, CurrentLeagueIndex);

    public int PlayerAvatarIndex => Profile.Saved.AvatarIndex;
    public string? PlayerNickname => Profile.Saved.Nickname;

    /// <summary>The sprites of all avatars that the player can choose.</summary>
    public IReadOnlyList<string> PlayerAvatarVariants => leagueProfileAttributesDatabase.PlayerAvatars;
    internal string PlayerAvatar => leagueProfileAttributesDatabase.PlayerAvatar(PlayerAvatarIndex);

    internal int CurrentStarsCount
    {
        get => (int)inventoryManager.Get(InventoryType.Cup);
        set => inventoryManager.Set(InventoryType.Cup, value);
    }

    LeaguesConfig Config => remoteConfigsManager.LeaguesConfig;
    ChampionLeagueData Data => playerDataManager.Get<ChampionLeagueData>();
    /// <summary>
    /// Made on first use, because the container is injected and isn't there yet when fields are
    /// initialized.
    /// </summary>
    LeagueProfile Profile => field ??= diContainer.Make<LeagueProfile>();

    public void Init()
    {
        if (!IsFeatureEnabled)
            return;

        LoadTiersSkins();
        InitLeaderboardController();
        // Has to follow InitLeaderboardController, which raises syncChain and would stop this
        // chain at once if it ran later.
        SyncServerRepeatedly();
        IsReady = true;
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        signalHub.Get<LeagueUserEditedSignal>().AddListener((_, _) => UpdateServerPlayerProfile());
        signalHub.Get<AfterReloadSignal>().AddListener(SyncServerRepeatedly);
        RefreshLeagues();
    }

    /// <summary>
    /// The controller gets the saved profile and leaderboard as the objects that exist now, so it
    /// has to be built anew when they are replaced. The cups go through callbacks and stay current.
    /// No sync is started here.
    /// </summary>
    public void InitLeaderboardController()
    {
        if (!IsFeatureEnabled)
            return;

        // Stops the sync attempts that are still being repeated. They would send the cups of the previous account.
        syncChain++;
        // Without a confirmed count, the rows are sorted by cups. Later they are sorted only while
        // the wallet is ahead: 120 confirmed and 125 held sorts them, 120 and 120 keeps the
        // backend's order.
        confirmedStars = null;
        controller = new(
            () => CurrentStarsCount,
            stars => CurrentStarsCount = stars,
            Data.PlayerProfile,
            Data.Leaderboard,
            () => playerDataManager.Save<ChampionLeagueData>(),
            leagueProfileAttributesDatabase
        )
        {
            SortMembersManually = () => confirmedStars is not { } confirmed || confirmed < CurrentStarsCount,
        };
    }

    public void RefreshLeagues() => controller?.RefreshLeague(skipBotsRankUp: false);

    public void RefreshPlayerProfile() => Profile.TakeUserId();

    internal void UpdateServerPlayerProfile() => Profile.Push();

    public void LoadServerPlayerProfile() =>
        Profile.Load(
            (avatarIndex, nickname) =>
            {
                SetPlayerAvatar(avatarIndex);
                SetPlayerNickName(nickname);
                // Dispatched after both values are saved, because the listener from Init pushes
                // the saved profile to the backend.
                signalHub.Get<LeagueUserEditedSignal>().Dispatch(avatarIndex, nickname);
            }
        );

    public void SetPlayerAvatar(int avatarIndex)
    {
        Profile.Change(profile => profile.AvatarIndex = avatarIndex);
        // Changes the row in the current table too, so that it matches before the next refresh.
        // Without such a row, only the saved profile changes.
        PlayerLeaderboardTableItem?.AvatarIndex = avatarIndex;
    }

    public void SetPlayerNickName(string nickName)
    {
        Profile.Change(profile => profile.Nickname = nickName);
        PlayerLeaderboardTableItem?.Nickname = nickName;
    }

    public void TryShowButton(bool showHolderPanel)
    {
        if (CanShowButton && !IsNavBarButton)
            leaguePopupsController.ShowSideButton(showHolderPanel);
    }

    /// <summary>Shows the player's progress in the league. Calls back afterwards, or at once if there is nothing to show.</summary>
    public void ShowLeaguePopup(Action onFinish, bool refreshLeagues)
    {
        // Refreshes before the check below, which reads the rank-up that the refresh works out.
        if (CanShowPopup && refreshLeagues)
            RefreshLeagues();
        if (!CanShowPopup || !Config.ShowRankUpAfterLevel || !(HasPendingRankUp || IsChestOwed))
        {
            onFinish();
            return;
        }
        IsLeaguePopupActive = true;
        leaguePopupsController.OpenLevelPopup(autoCloseOnRankUpFinish: true, onClosed: () =>
        {
            // Cleared before the callback, so that code run by it no longer sees the popup as
            // active.
            IsLeaguePopupActive = false;
            onFinish();
        });
    }

    internal void SetSeenPlayerRankedUp()
    {
        // This drops a rank-up within the tier, so the next two lines affect only a promotion that
        // is still pending. They make its previous place and cups equal to the current ones.
        controller?.SetPlayerPlaceSeen(force: false);
        PlayerRankUp?.PreviousPlayerIndex = CurrentLeaderboardTable!.PlayerIndex;
        PlayerRankUp?.PreviousPlayerStars = CurrentStarsCount;
    }

    internal void ConfirmLeagueUp()
    {
        // Only one confirmation runs at a time. Both the reply and the failure clear the flag, so
        // a failed one can be repeated.
        if (IsConfirmingLeagueUp)
        {
            Log.Error("Already confirming league up");
            return;
        }
        IsConfirmingLeagueUp = true;
        leaguesBackendManager.Ack(
            GetSyncRequestData(),
            reply =>
            {
                IsConfirmingLeagueUp = false;
                // Has to come before Receiver(), which remembers the count. If it goes from 2 to
                // 3, a sync sent earlier still holds 2 and its reply is dropped, while this reply
                // holds 3 and passes.
                promotionsConfirmed++;
                Receiver()(reply);
            },
            () => IsConfirmingLeagueUp = false
        );
    }

    internal void SyncServer() => leaguesBackendManager.Sync(GetSyncRequestData(), Receiver());

    /// <summary>Repeats the sync until the backend answers or the attempts are stopped.</summary>
    public void SyncServerRepeatedly()
    {
        // The request is built once for the chain, so it carries the cups held at this moment.
        int chain = ++syncChain;
        leaguesBackendManager.SyncRepeatedly(GetSyncRequestData(), Receiver(), () => chain == syncChain);
    }

    ChampionsLeagueRequestData GetSyncRequestData() =>
        new(TamsekKelto.ConfigurationId, CurrentStarsCount, MaxTopScores: 0, LeagueReplies.Neighbours, LeagueReplies.Neighbours);

    /// <summary>Returns the callback for one request. The callback ignores a reply that a promotion has made outdated.</summary>
    Action<ChampionsLeagueData?> Receiver()
    {
        int promotionsBefore = promotionsConfirmed;
        // A reply with fewer cups than the wallet would take away cups won since the request: with
        // 125 held, a reply of 120 is dropped, while 125 or more is applied.
        return reply =>
        {
            if (reply is not { UserData: { } user, LeagueData: not null })
                Log.Warning("[Leagues] A reply without the player or the league is ignored.");
            else if (!reply.IsCredible())
                Log.Warning("[Leagues] A reply with more cups than there can be is ignored.");
            else if (user.Points >= CurrentStarsCount && promotionsBefore == promotionsConfirmed)
                ApplyServerData(reply, user.Points);
            // Raised for ignored replies too, so listeners can't take it as a sign that the table
            // has changed.
            OnUpdateLeaderboard?.Invoke();
        };
    }

    void ApplyServerData(ChampionsLeagueData serverData, int stars)
    {
        // Comes first because the player's own entry is recognized by the saved id, which is also
        // passed to FillFrom.
        RefreshPlayerProfile();
        CurrentStarsCount = stars;
        confirmedStars = stars;
        controller!.FillFrom(serverData, Profile.Saved.Id!, LeagueTierConfigsAll.Count);
        // Set before RefreshLeagues, which saves the whole record, so that the tier counts are
        // stored with it.
        Data.LeagueTiers = LeagueReplies.TierCounts(serverData);
        RefreshLeagues();
        TryShowButton(showHolderPanel: false);
        leaguePopupsController.UpdateTab();
    }

    void LoadTiersSkins()
    {
        var database = ContentData.Load<LeagueTierSkinsDatabase>();
        LeagueColorHandlerBase.SetTiers(database.Skins);
        // Follows the order of the configured tiers, so a league's index also finds its skin.
        LeagueTierSkinsAll = [.. LeagueTierConfigsAll.Select(tier => database.SkinOf(tier.Id))];
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.LevelComplete)
            RefreshLeagues();
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // A write that leaves the cups as they were is skipped and causes no further sync.
        if (type != InventoryType.Cup || before == after)
            return;
        // Tries again on each change in cups until the backend has accepted the profile once.
        if (!Profile.WasEverSent)
            UpdateServerPlayerProfile();
        SyncServer();
        RefreshLeagues();
    }
}
