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

    /// <summary>The rivals follow from it.</summary>
    public int Seed;

    /// <summary>How long the account has been in the tier. A clock that goes back takes none of it away.</summary>
    public long Seconds;

    /// <summary>In Unix seconds.</summary>
    public long LastCall;
}

/// <summary>Leagues without seasons: a hundred players a group, and promotion at the tier's last cup.</summary>
sealed class LeagueCalls(BackendData data, Rivals rivals, Account account, long now)
{
    const int GroupSize = 100;

    /// <summary>More than a won race brings. Whoever gains so many has come with a save from elsewhere, and is seated by his cups.</summary>
    const int MostCupsAtOnce = 45;
    const float SecondsADay = 86400;
    const float MostCupsADay = 30;

    /// <summary>Rivals stand on steps so far apart, because every one that the player passes opens the table after his level.</summary>
    const int CupsBetweenSteps = 15;

    /// <summary>What two won levels bring. Many try no third one.</summary>
    const int CupsOfAQuickLook = 6;
    const float ShareOfLeavers = 0.45f;
    const float ShareOnTheWay = 0.15f;
    const float TopQuarter = 0.75f;
    const int PlayersInLowestTier = 184_000;

    /// <summary>Of a tier's players, the share that the next one has.</summary>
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

    /// <summary>Cups never go down. A new score is not worth a write in the middle of a level: it goes with the next one.</summary>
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
        var ranking = Rivals.Rank(player, Group(seat));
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

    /// <summary>
    /// Many left as soon as they had come, a few are on the way, and the rest are near the top. One who reaches it leaves, and a newcomer
    /// takes the seat at the bottom.
    /// </summary>
    IEnumerable<PlayerData> Group(LeagueSeat seat)
    {
        var dice = new RandomStream(seat.Seed);
        var group = rivals.Seat(seat.Seed, GroupSize - 1);
        int bottom = Math.Max(CupsOfAQuickLook, Tiers.GetMinStarsForLeague(seat.Tier));
        int height = Tiers[seat.Tier].MaxStarsCount - bottom;
        float days = seat.Seconds / SecondsADay;
        for (int rival = 0; rival < GroupSize - 1; rival++)
        {
            float kind = dice.Unit();
            float start = dice.Unit();
            float pace = MostCupsADay * MathF.Pow(dice.Unit(), 3);
            if (kind >= ShareOfLeavers + ShareOnTheWay)
                start = float.Lerp(TopQuarter, 1, start);
            int cups = kind < ShareOfLeavers ? 0 : (int)(height * start + days * pace);
            yield return group.At(rival, turn: cups / height, bottom + Step(cups % height, height));
        }
    }

    /// <summary>The last step is one cup short of the promotion, so that the two come together.</summary>
    static int Step(int cups, int height) => cups >= height - CupsBetweenSteps ? height - 1 : cups - cups % CupsBetweenSteps;
}
