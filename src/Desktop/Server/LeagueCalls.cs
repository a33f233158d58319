using Newtonsoft.Json.Linq;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Desktop.Server;

/// <summary>An account's place in the leagues.</summary>
sealed class LeagueSeat
{
    public int Tier;
    public int Score;

    /// <summary>The seed that determines the player's rivals.</summary>
    public int Seed;

    /// <summary>How long the account has been in the tier. Setting the clock back doesn't shorten this time.</summary>
    public long Seconds;

    /// <summary>The time of the last call, in Unix seconds.</summary>
    public long LastCall;
}

/// <summary>Leagues without seasons, in groups of up to a hundred players. A player with enough cups for the next tier moves up.</summary>
sealed class LeagueCalls(BackendData data, Rivals rivals, Account account, long now)
{
    const int GroupSize = 100;

    /// <summary>
    /// A player who reports more new cups than this at once enters the league that fits the total, for example after loading another save.
    /// A won race brings fewer cups than this.
    /// </summary>
    const int MostCupsAtOnce = 45;
    const int PlayersInLowestTier = 184_000;

    /// <summary>The number of players in a tier, as a share of the number in the tier below.</summary>
    const double Thinning = 0.58;

    static readonly List<LeaderboardSettings> Tiers = [.. new LeaguesConfig().Tiers.Select(tier => tier.Leaderboard)];

    public ChampionsLeagueSyncResp Scores(JObject body)
    {
        var request = Read(body);
        bool isNew = account.League is null;
        var reply = Describe(Report(request), request);
        if (isNew)
            reply.State = ChampionsLeagueUserState.NEW;
        return new(reply, Enabled: true);
    }

    public ChampionsLeagueAckResp Ack(JObject body)
    {
        var request = Read(body);
        var seat = Report(request);
        if (IsPromoted(seat))
            seat = Enter(seat.Tier + 1, seat.Score);
        return new(Describe(seat, request), Enabled: true);
    }

    static ChampionsLeagueRequestData Read(JObject body) =>
        ApiJson.Read<ChampionsLeagueRequestData>((body["data"] as JObject ?? throw Refusals.Invalid("\"data\" is missing.")).ToString());

    static bool IsPromoted(LeagueSeat seat) => Tiers.GetLeagueIndexByStars(seat.Score) > seat.Tier;

    /// <summary>Updates the player's cups, which never go down. A new score alone is not saved at once, but with the next change.</summary>
    LeagueSeat Report(ChampionsLeagueRequestData request)
    {
        if (account.League is not { } seat || request.PlayerScore > (long)seat.Score + MostCupsAtOnce)
            seat = Enter(Tiers.GetLeagueIndexByStars(request.PlayerScore), score: 0);
        seat.Score = Math.Max(seat.Score, request.PlayerScore);
        seat.Seconds += Math.Max(0, now - seat.LastCall);
        seat.LastCall = now;
        return seat;
    }

    LeagueSeat Enter(int tier, int score)
    {
        data.HasChanged = true;
        return account.League = new()
        {
            Tier = tier,
            Score = score,
            Seed = (int)(now * Tiers.Count + tier),
            LastCall = now,
        };
    }

    ChampionsLeagueData Describe(LeagueSeat seat, ChampionsLeagueRequestData request)
    {
        var player = Rivals.Player(account, seat.Score);
        var group = Group(seat);
        // A player who is one cup short of a promotion ranks behind rivals with the same number of cups. Otherwise, the table would open
        // for the new place, and soon again for the promotion.
        bool isOneCupShort = seat.Score == Tiers[seat.Tier].MaxStarsCount - 1;
        var ranking = Rivals.Rank(isOneCupShort ? group.Append(player) : group.Prepend(player));
        int place = ranking.IndexOf(player);
        return new()
        {
            LeagueData = new(seat.Tier, HasPromotion: seat.Tier < Tiers.Count - 1, Tiers[seat.Tier].MaxStarsCount, ranking.Count),
            UserData = player,
            TopPlayers = [.. ranking.Take(request.MaxTopScores)],
            AheadPlayers = [.. ranking.Take(place).TakeLast(request.MaxAheadScores)],
            BehindPlayers = [.. ranking.Skip(place + 1).Take(request.MaxBehindScores)],
            UsersPerLevel = [.. Tiers.Select((_, tier) => (int)(PlayersInLowestTier * Math.Pow(Thinning, tier)))],
            State = IsPromoted(seat) ? ChampionsLeagueUserState.PROMOTED : ChampionsLeagueUserState.RUNNING,
        };
    }

    IEnumerable<PlayerData> Group(LeagueSeat seat)
    {
        // In earlier versions the rivals had more cups. The inverted seed replaces them with other people, so that no rival seems to have
        // lost cups.
        var people = rivals.Seat(~seat.Seed);
        return new LeagueGroup(seat, Tiers.GetMinStarsForLeague(seat.Tier), Tiers[seat.Tier].MaxStarsCount)
            .Standings(GroupSize - 1)
            .Select(rival => people.At(rival.Seat, rival.Cups));
    }
}
