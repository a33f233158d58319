/*
 * Carries the race between the game and the backend. Sync, forced sync, join and end all hand
 * their replies to Apply, which trims the race, caches it, writes it to Preferences and only then
 * raises OnReply. Init must run before a sync or an end, because it builds their operations; it
 * also restores the last race. A reply without data changes nothing and raises no event.
 */
using Newtonsoft.Json;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Meta.PiggyRace.Server;

/// <summary>Syncs the piggy race with the backend, and keeps the last known race across restarts.</summary>
sealed class PiggyRaceBackendManager : IInitializable
{
    public const string PlayerPrefsCachedKey = "PiggyRaceDataBackend";
    public const float OperationCoolDown = 15;

    /// <summary>The number of racers in a full race, including the player.</summary>
    public const int MostRacers = 50;

    /// <summary>
    /// Far more coins than a race can bring. A limit is needed because every stage up to the leader's gets a row on the screen.
    /// </summary>
    const int MostCoins = 1_000_000;
    const string SyncPath = "/v2/piggy_race/sync";

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    Call<PiggyRaceSyncRequest> syncOperation = null!;
    /// <summary>
    /// Uses the same path as syncOperation but its own operation with a cooldown of 0, so the 15
    /// seconds of the ordinary sync don't hold it back.
    /// </summary>
    Call<PiggyRaceSyncRequest> forceSyncOperation = null!;
    Call<PiggyRaceEndRequest> finishOperation = null!;

    public event Action<PiggyRaceStatus>? OnReply;

    public PiggyRaceData? CachedData { get; private set; }
    public bool Enabled => remoteConfigsManager.PiggyRaceServerConfig.IsFeatureEnabled;

    public void Init()
    {
        syncOperation = new(SyncPath, OperationCoolDown, nakamaServer, Apply);
        forceSyncOperation = new(SyncPath, 0, nakamaServer, Apply);
        finishOperation = new("/v2/piggy_race/end", OperationCoolDown, nakamaServer, Apply);
        CachedData = LoadCache();
    }

    /// <summary>
    /// Race id 0 is sent while no race is cached.
    /// </summary>
    public void SyncRace(int piggyCoins) => syncOperation.Execute(new(piggyCoins, CachedData?.RaceId ?? 0));

    public void ForceSyncRace(int piggyCoins) => forceSyncOperation.Execute(new(piggyCoins, CachedData?.RaceId ?? 0));

    public void JoinRace(PiggyRaceCategory category, Action onSuccess, Action onFailure) =>
        nakamaServer.Client.Call<PiggyRaceResponse>(
            "/v2/piggy_race/join",
            new PiggyRaceJoinRequest(category),
            reply =>
            {
                // Apply comes first, so listeners of OnReply have already handled the race when
                // onSuccess runs. A reply without data counts as a failure.
                Apply(reply);
                (reply.Data is null ? onFailure : onSuccess)();
            },
            _ => onFailure(),
            _ => onFailure()
        );

    public void EndRace()
    {
        // With the feature off, nothing is sent and listeners are told at once that there is no
        // event. Otherwise the id comes from the cache, so call this before ClearCache.
        if (!Enabled)
            OnReply?.Invoke(PiggyRaceStatus.NO_EVENT);
        else if (CachedData is { } race)
            finishOperation.Execute(new(race.RaceId));
    }

    public void ClearCache()
    {
        CachedData = null;
        Preferences.Set(PlayerPrefsCachedKey, "");
    }

    static PiggyRaceData? LoadCache()
    {
        try
        {
            return Preferences.Has(PlayerPrefsCachedKey)
                ? JsonConvert.DeserializeObject<PiggyRaceData>(Preferences.Get(PlayerPrefsCachedKey)) ?? new()
                : null;
        }
        catch (JsonException fault)
        {
            Log.Warning($"The piggy race's last reply can't be read: {fault.Message}");
            return null;
        }
    }

    void Apply(PiggyRaceResponse reply)
    {
        if (reply.Data is not { } race)
        {
            Log.Warning("A reply without the piggy race is ignored.");
            return;
        }
        // Trimming comes before caching and saving, so readers of CachedData get a bounded list
        // without null entries.
        Trim(race);
        CachedData = race;
        Preferences.Set(PlayerPrefsCachedKey, JsonConvert.SerializeObject(race));
        OnReply?.Invoke(race.Status);
    }

    /// <summary>Keeps the player and the best rivals, up to the size of a race, and drops the data that the game doesn't use.</summary>
    void Trim(PiggyRaceData race)
    {
        string playerId = nakamaServer.UserId;
        // The player is picked apart from the rivals, so a low rank can't cut them off: 60th of 80
        // racers, they are kept beside the 49 best rivals. Take(1) drops repeated entries of the
        // player.
        var player = race.OrderedPlayers?.Where(racer => racer?.UserId == playerId).OfType<PlayerData>().Take(1) ?? [];
        var rivals = PlayerData.Rivals(race.OrderedPlayers, playerId).DistinctBy(racer => racer.UserId).Take(MostRacers - 1);
        race.Player = null;
        // The player now stands first whatever their rank, so the list is no longer ordered by
        // points alone. A missing list becomes an empty one, and a missing avatar becomes -1.
        race.OrderedPlayers =
        [
            .. player
                .Concat(rivals)
                .Select(racer => new PlayerData
                {
                    UserId = racer.UserId,
                    DisplayName = LeaguesUtils.PlainName(racer.DisplayName),
                    AvatarId = NumberText.Of(racer.AvatarIndex ?? -1),
                    Points = Math.Clamp(racer.Points, 0, MostCoins),
                }),
        ];
    }

    sealed class Call<TRequest>(string path, float cooldown, NakamaServer server, Action<PiggyRaceResponse> onSuccess)
        : Operation<TRequest, PiggyRaceResponse>(cooldown, server, onSuccess)
        where TRequest : notnull
    {
        protected override string ServerCall => path;
    }
}
