using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Offers;

namespace Tumbrix.Game.Tests.Offers;

/// <summary>A game whose store and network are controlled by the test. It begins on Monday 4 January 2027.</summary>
public abstract class OfferTest : GameTest
{
    Action<bool>? checkout;
    CuttableLine? line;

    protected OfferTest()
    {
        Game.Chooser.IsOffered = true;
        Game.ChangePlatform = platform =>
            platform with
            {
                Storefront = Store =
                    new LocalStorefront($"{Game.Folder}/store.json", IsStoreOpen, (_, answer) => checkout = answer)
                    {
                        ApprovalSeconds = ApprovalSeconds,
                    },
                Backend = line = new(platform.Backend) { IsReachable = IsOnline },
                Analytics = Events,
            };
    }

    protected LocalStorefront Store { get; private set; } = null!;
    protected bool IsAskedToPay => checkout is not null;
    protected bool IsStoreOpen { get; set; } = true;
    protected float ApprovalSeconds { get; set; }
    protected SentEvents Events { get; } = [];
    protected TimedOffersQueueManager Queue => Game.Get<TimedOffersQueueManager>();
    protected DateTime Now => Game.Get<TimeManager>().DateTime;

    protected bool IsOnline
    {
        get;
        set
        {
            field = value;
            line?.IsReachable = value;
        }
    } = true;

    /// <summary>Restarts the game at a level, as if the given hours had passed, and gives the offers time to start.</summary>
    protected void Reach(int level, double hoursLater = 0)
    {
        if (line is null)
            Game.Start();
        Game.Record<LevelData>().Level = level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Get<StatManager>().SetStat(StatType.GamesPlayed, level - 1);
        Game.Restart(after: TimeSpan.FromHours(hoursLater));
        Driver.Until(() => Queue.IsReady);
        Driver.Wait(1.1f);
    }

    /// <summary>The hours from now to noon of a day. Day 0 is Monday 4 January.</summary>
    protected static double HoursTo(int day) => (new DateTime(2027, 1, 4, 12, 0, 0).AddDays(day) - Clock.Utc).TotalHours;

    protected void Pay(bool isConfirmed = true) => checkout!(isConfirmed);

    protected void PayAndWait(bool isConfirmed = true)
    {
        Pay(isConfirmed);
        Driver.Step(3);
    }

    /// <summary>Moves the clock on without restarting the game, as when the machine sleeps.</summary>
    protected void Sleep(double hours)
    {
        Clock.Utc += TimeSpan.FromHours(hours);
        // TimeManager asks the backend for the new time.
        Game.Get<TimeManager>().Init();
        Driver.Wait(1.1f);
    }

    protected void VisitMenu()
    {
        Game.Get<GameUIStates>().GoTo<GameplayUIState>();
        Game.Get<GameUIStates>().GoTo<MenuUIState>();
    }
}
