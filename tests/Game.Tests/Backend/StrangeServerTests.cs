using Tumbrix.Desktop.Server;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>The game meets another server than the day before, or a server that sends answers which no server should send.</summary>
public sealed class StrangeServerTests : IDisposable
{
    readonly Server first = new("https://first.example");
    readonly Server second = new("https://second.example");
    readonly Device device;
    Server current;

    public StrangeServerTests()
    {
        current = first;
        device = new(() => current);
    }

    public void Dispose() => device.Dispose();

    [Fact]
    public void Another_server_hears_nothing_of_the_first_ones_account_and_that_account_is_found_again()
    {
        var user = device.Start().Server.UserId;
        // Collected while the first server's session is in place, since the next start replaces
        // the credentials.
        string[] secrets = [Credentials.DeviceId, Credentials.Session!.Token, Credentials.Session.RefreshToken];

        current = second;
        // The login has to succeed here, or a server that heard nothing would pass the check
        // below.
        Assert.NotEqual("", device.Start().Server.UserId);
        current = first;

        Assert.DoesNotContain(second.Heard, call => secrets.Any(call.Contains));
        Assert.Equal(user, device.Start().Server.UserId);
    }

    [Theory]
    [InlineData(500, """{"message":"TEXT"}""")]
    [InlineData(200, """{"objects":"TEXT"}""")]
    [InlineData(200, """{"objects":[{"key":"ServerLevelData","version":"1","value":"TEXT"}]}""")]
    public void Its_text_reaches_the_log_short_escaped_and_without_the_token(int status, string body)
    {
        // The JSON escapes become a real control character and a line break once parsed. The token
        // and 100,000 letters follow, so one text tests escaping, hiding and length together.
        first.Spoil = call =>
            call is { Method: "POST", Path: "/v2/storage" }
                ? new(status, body.Replace("TEXT", $"\\u001b[2J\\n{call.Authorization} {new string('x', 100_000)}"))
                : null;

        device.Start();

        Assert.Contains(device.Logged, line => line.Text.Contains("[hidden]"));
        // Each line must have 1 to 600 characters, no control character and no "eyJ", with which a
        // JSON web token begins. \z is used because $ would let a final line break pass.
        Assert.All(device.Logged, line => Assert.Matches(@"^(?!.*eyJ)\P{Cc}{1,600}\z", line.Text));
    }

    /// <summary>
    /// Both values are numbers that a date can hold, near the end of the year 9999 and one second
    /// into 1970, so they must be refused for being implausible.
    /// </summary>
    [Theory]
    [InlineData(253402300798)]
    [InlineData(1)]
    public void A_time_that_cannot_be_is_not_taken(long seconds)
    {
        first.Spoil = call => call.Path == "/v2/server_time" ? new(200, $$"""{"epoch_seconds":{{seconds}}}""") : null;
        device.Start();

        Assert.Null(Device.Await(ServerTime.Fetch()));
    }

    sealed class Server(string address) : IHttpTransport
    {
        readonly LocalBackend backend = new(null);

        public bool IsReachable => true;
        public string Address => address;
        public string ServerKey => "test";
        public List<string> Heard { get; } = [];
        public Func<HttpCall, HttpReply?>? Spoil { get; set; }

        public Task<HttpReply> Send(HttpCall call, CancellationToken token)
        {
            Heard.Add($"{call.Authorization} {call.Body}");
            // A Spoil that is unset or returns null leaves the answer to the backend.
            return Task.FromResult(Spoil?.Invoke(call) ?? backend.Answer(call));
        }
    }
}
