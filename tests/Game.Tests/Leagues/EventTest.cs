using Newtonsoft.Json.Linq;
using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Leagues;

/// <summary>
/// The real game in the menu. By default, no popup opens by itself. The test can cut the connection to the backend and change the answers.
/// </summary>
public abstract class EventTest : GameTest, IDisposable
{
    private protected readonly LoopbackServer server = new();
    private protected readonly SentEvents events = [];
    readonly List<Action> held = [];
    string? heldPath;

    protected bool IsOverHttp { get; init; }
    protected bool IsOnline { get; set; } = true;
    protected bool HoldsPopups { get; set; } = true;
    protected LeagueManager League => Game.Get<LeagueManager>();
    protected TournamentsManager Tournament => Game.Get<TournamentsManager>();
    protected ServerPiggyRaceManager Race => Game.Get<ServerPiggyRaceManager>();

    void IDisposable.Dispose()
    {
        GC.SuppressFinalize(this);
        server.Dispose();
        Dispose();
    }

    protected void Begin(int level, DateTime? on = null)
    {
        bool isFirstStart = true;
        Game.ChangePlatform = platform =>
        {
            if (isFirstStart)
            {
                Clock.Utc = on ?? Clock.Utc;
                var save = new PlayerDataManager();
                save.PreInit();
                HeadStart.Give(save, level);
                save.HardSaveAllData();
            }
            isFirstStart = false;
            return platform with { Backend = new Line(this), Analytics = events };
        };
        Settle(Game.Start());
    }

    protected void Restart(bool crash = false, TimeSpan after = default) => Settle(Game.Restart(crash, after));

    /// <summary>Lets real time pass in one frame, as on a machine that sleeps.</summary>
    protected void Sleep(TimeSpan span)
    {
        float scale = Time.Scale;
        Time.Scale = 0;
        App.Step((float)span.TotalSeconds);
        Time.Scale = scale;
        Driver.Step(12);
    }

    /// <summary>Changes the backend's successful answers to a call.</summary>
    protected void Falsify(string path, Action<JObject> change) =>
        server.Tamper = (call, reply) =>
        {
            if (!call.Path.EndsWith(path, StringComparison.Ordinal) || !reply.IsSuccess)
                return reply;
            var body = JObject.Parse(reply.Body);
            change(body);
            return reply with { Body = body.ToString() };
        };

    /// <summary>Restores the connection and the correct answers of the backend.</summary>
    protected void MendLine()
    {
        server.Fail(Fault.None);
        server.Tamper = (_, reply) => reply;
        IsOnline = true;
    }

    /// <summary>
    /// Holds back the answer to the next call of this path until <see cref="Deliver"/>. Until then, frames may only be stepped with <see
    /// cref="Run"/>.
    /// </summary>
    protected void HoldNext(string path) => heldPath = path;

    protected void Deliver()
    {
        held.ForEach(deliver => deliver());
        held.Clear();
        Driver.Step(10);
    }

    protected static void Run(float seconds)
    {
        for (int frame = 0; frame < Time.FramesIn(seconds); frame++)
            App.Step();
    }

    protected int Count(string analyticsEvent) => events.Count(sent => sent.Name == analyticsEvent);

    /// <summary>How often the wallet has reported that it received this currency at this placement.</summary>
    protected int Bookings(ItemPlacement placement, InventoryType type) =>
        events.Count(sent =>
            sent.Name == "item_transaction"
            && $"{sent.Context["transaction_type"]} {sent.Context["placement"]} {sent.Context["item_name"]}"
                == $"{TransactionType.In} {placement} {type}"
        );

    void Settle(TestGame started)
    {
        started.Get<PopupQueueManager>().HoldWhile(() => HoldsPopups);
        Run(0.3f);
    }

    sealed class Line(EventTest test) : IHttpTransport
    {
        public bool IsReachable => test.IsOnline;
        public string ServerKey => "test";

        public Task<HttpReply> Send(HttpCall call, CancellationToken token)
        {
            var reply =
                !test.IsOnline ? Task.FromException<HttpReply>(new HttpRequestException("No route."))
                : test.IsOverHttp
                    ? WebTransport.To(new LocalSettings { ServerAddress = $"http://127.0.0.1:{test.server.Port}" })!.Send(call, token)
                : test.server.AnswerInProcess(call);
            Task.WaitAny([reply], token);
            if (test.heldPath is null || !call.Path.EndsWith(test.heldPath, StringComparison.Ordinal))
                return reply;
            test.heldPath = null;
            var late = new TaskCompletionSource<HttpReply>();
            test.held.Add(() => late.SetFromTask(reply));
            return late.Task;
        }
    }
}
