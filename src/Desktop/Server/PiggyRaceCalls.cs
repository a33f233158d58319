using Newtonsoft.Json.Linq;
using Tumbrix.Meta.Leagues.Server;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.PiggyRace.Server;

namespace Tumbrix.Desktop.Server;

/// <summary>An account's present or next race. Times are Unix seconds.</summary>
sealed class RaceEntry
{
    public int RaceId;
    public long OpensAt;

    /// <summary>The end of the matchmaking; null until the account has joined.</summary>
    public long? StartsAt;
    public PiggyRaceCategory Category;
    public int Coins;

    /// <summary>Whether the player has been told the result. From then on the result no longer changes.</summary>
    public bool IsSettled;

    /// <summary>The time of the last call, which tells whether the clock has been set back.</summary>
    public long LastCall;
}

/// <summary>Runs the player's races. Each begins soon after the player joins and lasts two days. The next one opens a day later.</summary>
sealed class PiggyRaceCalls(Rivals rivals, Account account, long now)
{
    const int MatchmakingSeconds = 8;
    const int RaceSeconds = 48 * 3600;
    const int PauseSeconds = 24 * 3600;
    const int RivalCount = 49;
    const int FewestCoins = 500;
    const int MostCoins = 8000;

    /// <summary>Rivals collect their coins in this many sittings, and stand still in between.</summary>
    const int Sittings = 8;
    const float SittingShare = 0.03f;

    RaceEntry Entry => field ??= CatchUp(account.Race ??= new() { RaceId = FirstRaceId, OpensAt = now });
    int FirstRaceId => 100_000 + new RandomStream((int)now).Range(0, 800_000);

    PiggyRaceStatus Status =>
        Entry.StartsAt is not { } start ? (now < Entry.OpensAt ? PiggyRaceStatus.EVENT_NOT_STARTED : PiggyRaceStatus.RUNNING_WITHOUT_PLAYER)
        : now < start ? PiggyRaceStatus.MATCHMAKING
        : now < start + RaceSeconds ? PiggyRaceStatus.RUNNING_WITH_PLAYER
        : PiggyRaceStatus.FINISHED;

    public PiggyRaceResponse Join(JObject body)
    {
        var request = ApiJson.Read<PiggyRaceJoinRequest>(body.ToString());
        if (!Enum.IsDefined(request.Category))
            throw Refusals.Invalid("There is no such category.");
        if (Status == PiggyRaceStatus.RUNNING_WITHOUT_PLAYER)
        {
            Entry.StartsAt = now + MatchmakingSeconds;
            Entry.Category = request.Category;
        }
        return Describe();
    }

    /// <summary>Records the player's coins. Coins reported after the end still count, until the player has been told the result.</summary>
    public PiggyRaceResponse Sync(JObject body)
    {
        var request = ApiJson.Read<PiggyRaceSyncRequest>(body.ToString());
        if (request.RaceId == Entry.RaceId && now >= Entry.StartsAt && !Entry.IsSettled)
            Entry.Coins = Math.Max(Entry.Coins, request.CurrentRaceBricks);
        return Describe();
    }

    public PiggyRaceResponse End(JObject body)
    {
        if (ApiJson.Read<PiggyRaceEndRequest>(body.ToString()).RaceId != Entry.RaceId || Status != PiggyRaceStatus.FINISHED)
            return Describe();
        account.Race = new()
        {
            RaceId = Entry.RaceId + 1,
            OpensAt = Entry.StartsAt!.Value + RaceSeconds + PauseSeconds,
            LastCall = now,
        };
        return new(new() { Status = PiggyRaceStatus.NO_EVENT });
    }

    /// <summary>When the clock is set back, the race's times are set back too, so that the race neither rewinds nor stands still.</summary>
    RaceEntry CatchUp(RaceEntry entry)
    {
        long lost = Math.Max(0, entry.LastCall - now);
        entry.OpensAt -= lost;
        entry.StartsAt -= lost;
        entry.LastCall = now;
        return entry;
    }

    PiggyRaceResponse Describe()
    {
        Entry.IsSettled = Status == PiggyRaceStatus.FINISHED;
        int untilStart = (int)((Entry.StartsAt ?? Math.Max(now, Entry.OpensAt)) - now);
        var player = Rivals.Player(account, Entry.Coins);
        return new(
            new()
            {
                Player = player,
                OrderedPlayers = Entry.StartsAt is null
                    ? []
                    : [.. Rivals.Rank(untilStart > 0 ? [player] : [player, .. Racers(-untilStart)])],
                Status = Status,
                RaceId = Entry.RaceId,
                RaceCategory = Entry.Category,
                TimingData = new(-untilStart, -untilStart - RaceSeconds),
                SecondsUntilStart = Math.Max(0, untilStart),
                SecondsUntilEnd = Math.Max(0, untilStart + RaceSeconds),
                SecondsUntilAutofill = Status == PiggyRaceStatus.MATCHMAKING ? untilStart : 0,
            }
        );
    }

    /// <summary>Returns the rivals and the coins that they have so far. Many end with few coins, especially in a local race.</summary>
    IEnumerable<PlayerData> Racers(int elapsed)
    {
        int seed = Entry.RaceId * RivalCount;
        var dice = new RandomStream(seed);
        var group = rivals.Seat(seed);
        float progress = Math.Min(1, elapsed / (float)RaceSeconds);
        float skew = Entry.Category == PiggyRaceCategory.LOCAL ? 3 : 1.5f;
        for (int rival = 0; rival < RivalCount; rival++)
        {
            float total = float.Lerp(FewestCoins, MostCoins, MathF.Pow(dice.Unit(), skew));
            float done = Enumerable.Range(0, Sittings).Average(sitting => Mathf.Clamp01((progress - Begin(sitting)) / SittingShare));
            yield return group.At(rival, Mathf.RoundToInt(total * done));
        }

        float Begin(int sitting) => dice.Range(0, sitting == 0 ? SittingShare / 10 : 1 - 2 * SittingShare);
    }
}
