/*
 * Tests how a device copes with requests that fail, time out or meet a server with another clock.
 * In most tests home makes progress while Break sets a fault on the server. The fault is then
 * lifted, Settle lets time pass for retries, and away or a new start of home shows what the
 * account holds. OverHttp and InProcess inherit these tests and differ in whether requests pass
 * through a socket. OverHttp adds the tests that need real addresses.
 */
using Tumbrix.Desktop.Local;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>Both subclasses run these tests: one over real HTTP, the other inside the process.</summary>
public abstract class BadLineTests : BackendTest
{
    /// <summary>
    /// GetValues sorts by number and Skip(1) drops the first value, so this relies on None being
    /// the lowest in the enum.
    /// </summary>
    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>().Skip(1)];

    [Theory]
    [MemberData(nameof(Faults))]
    public void An_upload_whose_answer_fails_is_made_up_for_and_spent_coins_stay_spent(Fault fault)
    {
        home.Start().LogIn();
        home.Play(level: 5, coins: 900, time: 100);
        // Only uploads fail, so the log in before and the reads still work. Home can't tell
        // whether the server has kept the 900 coins.
        Break(fault, "PUT");
        home.Save();

        // The level rises while the coins fall from 900 to 20. A merge that took the higher number
        // of each would give the spent coins back.
        home.Play(level: 6, coins: 20, time: 100);
        home.Records.HardSaveAllData();
        Break(Fault.None);
        Device.Settle(frames: 30, seconds: 1);
        Assert.Equal((6, 20), (home.Level, home.Coins));

        away.Start().LogIn();
        Assert.Equal((6, 20), (away.Level, away.Coins));
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_first_start_without_the_server_goes_on_and_connects_later(Fault fault)
    {
        // The fault is set before the first start, so the device has no session yet and has to
        // play on without one.
        Break(fault);
        home.Start();
        Assert.False(home.Server.IsUserAuthenticated);
        Assert.Null(Device.Await(ServerTime.Fetch()));
        home.Play(level: 3, coins: 50, time: 100);

        Break(Fault.None);
        Device.Settle(frames: 30, seconds: 1);
        Assert.Equal(LoginResult.Success, home.LogIn());
        away.Start().LogIn();
        Assert.Equal((3, 50), (away.Level, away.Coins));
    }

    [Fact]
    public void Who_signs_out_after_a_deletion_whose_answer_fails_still_has_the_progress()
    {
        home.Start().LogIn();
        home.Play(level: 9, coins: 90, time: 100);
        Break(Fault.CutOff, "DELETE");
        // The callback for success fails the test, because the answer to the deletion is cut off.
        home.Accounts.DeleteAccountAndRestart((_, _) => { }, () => Assert.Fail("The answer came."));
        Device.Settle();
        Break(Fault.None);

        // The first log out is refused, which keeps the progress on the device. It succeeds only
        // after a new log in, and the log in after that brings level 9 back.
        Assert.False(Device.Await(home.Accounts.LogOut()));
        home.LogIn();
        Assert.True(Device.Await(home.Accounts.LogOut()));
        home.LogIn();
        Assert.Equal((9, 90), (home.Level, home.Coins));
    }

    [Fact]
    public void A_read_that_wrongly_finds_nothing_overwrites_nothing()
    {
        ShareAnAccount();
        away.Play(level: 40, coins: 7, time: 100);
        away.Save();

        // Home now reads an empty store although the account holds level 40. Its save must not
        // replace that with its own lower progress, as the start without the fault shows.
        Break(Fault.EmptyObject, "POST /v2/storage");
        home.Start().Save();
        Break(Fault.None);
        Assert.Equal(40, home.Start().Level);
    }

    /// <summary>
    /// After 2 hours the session can still be refreshed. After 960 hours, which is 40 days, the
    /// device has to sign in anew and must still get the same user.
    /// </summary>
    [Theory]
    [InlineData(2, "POST /v2/account/session/refresh")]
    [InlineData(24 * 40, "POST /v2/account/authenticate/device?create=true")]
    public void An_expired_session_is_renewed_once_for_all_calls_and_keeps_its_account(int hoursLater, string renewal)
    {
        var userId = home.Start().Server.UserId;
        server.Backend.ClockAhead = TimeSpan.FromHours(hoursLater);
        // Forgets the requests of the first sign-in, so that only renewals count below.
        server.Calls.Clear();

        // The query is lazy, and WhenAll starts all three calls before any is awaited. They meet
        // the expired session together and must share one renewal.
        var calls = Enumerable.Range(0, 3).Select(_ => home.Server.Client.Send<object>("POST", "/v2/player_profile", new()));
        Assert.All(Device.Await(Task.WhenAll(calls)), reply => Assert.Contains(userId, reply.ToString()));
        Assert.Single(server.Calls, renewal);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_clock_that_is_off_by_a_day_gets_the_servers_time_and_keeps_its_session(int days)
    {
        server.Backend.ClockAhead = TimeSpan.FromDays(days);
        home.Start().Play(level: 2, coins: 1, time: 100);
        home.Save();

        // Taken before the request, so the server's time may already be one second later.
        var expected = new DateTimeOffset(Clock.Utc.AddDays(days)).ToUnixTimeSeconds();
        Assert.InRange(Device.Await(ServerTime.Fetch())!.Value, expected, expected + 1);
        // The only match is the first sign-in. A clock a day ahead or behind must cause neither
        // another one nor a refresh.
        Assert.Single(server.Calls, call => call.Contains("authenticate") || call.Contains("refresh"));
    }

    /// <summary>
    /// A status code from the server arrives as an api error with its HTTP and gRPC status, where
    /// -1 fills in for the latter in the case of ServerError. Garbage and a refused connection end
    /// in the generic callback.
    /// </summary>
    [Theory]
    [InlineData(Fault.None, "/v2/updatecheck", "success")]
    [InlineData(Fault.None, "/v2/unknown", "api 404 5")]
    [InlineData(Fault.ServerError, "/v2/updatecheck", "api 503 -1")]
    [InlineData(Fault.Garbage, "/v2/updatecheck", "generic")]
    [InlineData(Fault.Refused, "/v2/updatecheck", "generic")]
    public void A_call_is_answered_exactly_once_and_not_inside_itself(Fault fault, string path, string expected)
    {
        home.Start();
        Break(fault);
        List<string> answers = [];
        home.Server.Client.Call<object>(
            path,
            new(),
            _ => answers.Add("success"),
            e => answers.Add($"api {e.HttpStatusCode} {e.GrpcStatusCode}"),
            _ => answers.Add("generic")
        );
        // No callback may run before Call returns, not even when the connection is refused.
        Assert.Empty(answers);
        Device.Settle();
        Assert.Equal([expected], answers);
    }

    [Fact]
    public void An_operation_drops_calls_inside_its_cooldown()
    {
        var replies = 0;
        var check = new UpdateCheck(home.Start().Server, _ => replies++);
        // Each round lasts 2 frames of half a second, so there are 20 attempts in 20 seconds. With
        // a cooldown of 15 seconds, the first gets through and then one more after the cooldown,
        // which makes 2 replies.
        for (var second = 0; second < 20; second++)
        {
            check.Execute(new());
            Device.Settle(frames: 2, seconds: 0.5f);
        }

        Assert.Equal(2, replies);
    }

    /// <summary>
    /// Sets the fault for the named call, or for calls in general when none is named. A slow answer
    /// fails only if the client gives up first, hence the short timeout. Each request over HTTP
    /// reads Timeout anew, so the change holds from the next one on.
    /// </summary>
    void Break(Fault fault, string call = "")
    {
        server.Fail(fault, call);
        Timeout = fault == Fault.Slow ? 0.1f : 10;
    }

    sealed class UpdateCheck(NakamaServer server, Action<object> onSuccess) : Operation<object, object>(15, server, onSuccess)
    {
        protected override string ServerCall => "/v2/updatecheck";
    }

    public sealed class OverHttp : BadLineTests
    {
        [Fact]
        public void The_time_sites_are_asked_in_order_until_one_answers()
        {
            home.Start();
            var site = $"http://127.0.0.1:{server.Port}";
            var settings = new LocalSettings
            {
                ServerAddress = site,
                TimeSites = [$"{site}/gone", $"{site}/v2/server_time", $"{site}/spare"],
            };
            TamsekKelto.Start(LocalPlatform.Create(null, settings));

            Assert.Equal(946_684_800, Device.Await(ServerTime.FetchElsewhere()));
            // The first site fails and the second answers, so the third must not be asked.
            Assert.DoesNotContain("GET /spare", server.Calls);
        }

        /// <summary>
        /// Plain HTTP is accepted only for this machine. In the fourth address, localhost is the
        /// user name and example.org the host, so a check of how the text begins would be fooled.
        /// To returns null for an address that it refuses.
        /// </summary>
        [Theory]
        [InlineData("https://example.org:7350", true)]
        [InlineData("http://localhost:7350", true)]
        [InlineData("http://example.org", false)]
        [InlineData("http://localhost@example.org", false)]
        [InlineData("file:///etc/passwd", false)]
        public void Tokens_travel_unencrypted_only_within_the_machine(string address, bool isUsed) =>
            Assert.Equal(isUsed, WebTransport.To(new LocalSettings { ServerAddress = address }) is not null);
    }

    public sealed class InProcess : BadLineTests
    {
        /// <summary>
        /// The test runner makes a new instance for each case, so the flag is set before a device
        /// sends anything.
        /// </summary>
        public InProcess() => IsInProcess = true;
    }
}
