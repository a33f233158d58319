using System.IO;
using Newtonsoft.Json.Linq;
using Tumbrix.Desktop.Server;

namespace Tumbrix.Game.Tests.Leagues;

/// <summary>Climbs from the first cup to the highest league of the built-in backend, and checks the table after every game.</summary>
public sealed class LeagueClimbTests : IDisposable
{
    const int TopLeague = 9;
    const int LevelsADay = 15;
    const int RowsInSight = 8;
    const int EverybodyElse = 99;
    const int MostCupsOfAGame = 11;
    const int MostNewcomers = 3;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("league");
    readonly Dictionary<string, int> cupsSeen = [];
    LocalBackend? backend;
    string session = "";
    int cups;

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void It_leads_past_people_and_not_past_too_many_at_a_time(int seed)
    {
        Clock.Utc = new(2027, 1, 4, 9, 0, seed, DateTimeKind.Utc);
        var dice = new RandomStream(seed);
        int league = 0;
        int climbs = 0;
        int cupsAtLastClimb = 0;
        int gamesSince = 0;
        for (int game = 1; league < TopLeague; game++)
        {
            if (game % LevelsADay == 1)
                ComeBack(days: dice.Range(0, 4));
            bool isLost = game > 1 && dice.Unit() < 0.15f;
            int before = cups;
            cups += isLost ? dice.Range(0, 3) : 3;
            gamesSince++;
            // The game counts the new cups before the backend has answered, and ranks the rivals by the cups that it last heard of.
            List<string?> passed = [.. cupsSeen.Where(rival => rival.Value > before && rival.Value <= cups).Select(rival => rival.Key)];
            Dictionary<string, int> earlier = new(cupsSeen);
            var table = Look("scores");
            var gains = cupsSeen.Select(rival => rival.Value - earlier.GetValueOrDefault(rival.Key, rival.Value));
            Assert.InRange(gains.Max(), 0, MostCupsOfAGame);
            Assert.InRange(table["behind_players"]!.Count(rival => !earlier.ContainsKey((string)rival["user_id"]!)), 0, MostNewcomers);
            // A player who is one cup short of a promotion is ranked behind rivals with as many cups.
            if (cups != (int)table["league_data"]!["promotion_points"]! - 1)
                Assert.Empty(passed.Except(table["behind_players"]!.Select(rival => (string?)rival["user_id"])));
            bool isPromoted = (string?)table["state"] == "PROMOTED";
            // The game opens the table by itself when the player has passed somebody since last seeing it.
            if (!isPromoted && !table["behind_players"]!.Any(rival => (int)rival["points"]! > cupsAtLastClimb))
                continue;

            Assert.True(isPromoted || gamesSince >= (cupsAtLastClimb == 0 ? 2 : 4), $"The table opens again after {gamesSince} games.");
            climbs++;
            cupsAtLastClimb = cups;
            gamesSince = 0;
            if (!isPromoted)
                continue;
            Assert.True(climbs >= 3, $"In league {league} the player climbs {climbs} times.");
            climbs = 0;
            cupsSeen.Clear();
            Assert.Equal(++league, (int)Look("ack")["league_data"]!["league_id"]!);
        }
    }

    static int MostAlike(IEnumerable<int> cups) => cups.CountBy(count => count).Max(group => (int?)group.Value) ?? 0;

    /// <summary>
    /// Restarts the backend some days later. A profile update comes first, because new cups alone don't make the backend write its file.
    /// </summary>
    void ComeBack(int days)
    {
        if (backend is not null)
            Ask("player_profile/update", new { display_name = "Me" });
        backend = new($"{folder.FullName}/backend.json") { ClockAhead = (backend?.ClockAhead ?? default) + TimeSpan.FromDays(days) };
        session = (string)Ask("account/authenticate/device", new { id = "me" })["token"]!;
        int before = cupsSeen.Values.Sum();
        if (before == 0)
            return;
        Look("scores");
        Assert.True(days == 0 || cupsSeen.Values.Sum() > before, "Nobody has played while the player was away.");
    }

    JToken Look(string call)
    {
        var request = new
        {
            player_score = cups,
            max_ahead_scores = EverybodyElse,
            max_behind_scores = EverybodyElse,
        };
        var table = Ask($"champions_league/{call}", new { data = request })["data"]!;
        Assert.InRange(MostAlike(CupsOf(table["ahead_players"]!)), 0, 3);
        Assert.InRange(MostAlike(CupsOf(table["behind_players"]!).Take(RowsInSight)), 1, 4);
        return table;
    }

    List<int> CupsOf(JToken rivals)
    {
        foreach (var rival in rivals)
        {
            string id = (string)rival["user_id"]!;
            Assert.True((int)rival["points"]! >= cupsSeen.GetValueOrDefault(id), $"{id} has lost cups.");
            cupsSeen[id] = (int)rival["points"]!;
        }
        return [.. rivals.Select(rival => (int)rival["points"]!)];
    }

    JToken Ask(string path, object body)
    {
        var reply = backend!.Answer(new("POST", $"/v2/{path}", JObject.FromObject(body).ToString(), $"Bearer {session}"));
        Assert.True(reply.IsSuccess, reply.Body);
        return JToken.Parse(reply.Body);
    }
}
