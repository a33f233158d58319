using Tumbrix.Desktop.Local;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>Two devices and one server on the loopback address.</summary>
public abstract class BackendTest : IDisposable
{
    private protected readonly LoopbackServer server = new();
    private protected readonly Device home;
    private protected readonly Device away;

    protected BackendTest()
    {
        home = new(Connect);
        away = new(Connect);
    }

    /// <summary>The timeout of requests in seconds. It is long, because the machine may be busy.</summary>
    private protected float Timeout { get; set; } = 10;

    /// <summary>Whether requests reach the server without a socket.</summary>
    private protected bool IsInProcess { get; init; }

    public void Dispose()
    {
        home.Dispose();
        away.Dispose();
        server.Dispose();
        GC.SuppressFinalize(this);
        Assert.DoesNotContain(home.Logged.Concat(away.Logged), line => line.Level == LogLevel.Error || line.Text.Contains("eyJ"));
    }

    /// <summary>Signs both devices in to one account. Afterwards only <see cref="away"/> is running.</summary>
    private protected void ShareAnAccount()
    {
        Assert.Equal(LoginResult.Success, home.Start().LogIn());
        Assert.Equal(LoginResult.Success, away.Start().LogIn());
    }

    private protected IHttpTransport Connect() => new Impatient(this);

    sealed class Impatient(BackendTest test) : IHttpTransport
    {
        public bool IsReachable => true;
        public string ServerKey => "test";

        public Task<HttpReply> Send(HttpCall call, CancellationToken token) =>
            test.IsInProcess
                ? test.server.AnswerInProcess(call)
                : WebTransport
                    .To(new LocalSettings { ServerAddress = $"http://127.0.0.1:{test.server.Port}", RequestTimeoutSeconds = test.Timeout })!
                    .Send(call, token);
    }
}
