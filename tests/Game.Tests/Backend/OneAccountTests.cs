using System.IO;
using Newtonsoft.Json.Linq;
using Tumbrix.Desktop.Autoplay;
using Tumbrix.Desktop.Server;
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>
/// The real game on two computers with one account, which earn and spend in every way there is. Money and goods have to agree with each
/// other whatever the computers, the disk and the line do.
/// </summary>
public sealed class OneAccountTests : IDisposable
{
    const int StartingMoney = 100_000;
    const UpgradeType Power = UpgradeType.WeaponDefaultPower;

    /// <summary>What an account can do only once, be it on one computer or the other, until something has changed.</summary>
    static readonly Dictionary<string, Action<TestGame>> deeds = new()
    {
        ["power"] = game => game.Get<UpgradeManager>().Upgrade(Power),
        ["tier"] = game => Assert.True(game.Get<TierDesk>().TryBuy(Cannon(game))),
        ["quest"] = game => Quests(game).ClaimQuest(Quests(game).ActiveQuestTrackers[0]),
        ["quests' chest"] = game => Open(game, ChestType.DailyQuestChest),
        ["idle earnings"] = game =>
        {
            game.Get<IdleRewardManager>().TryOpenPopup();
            Assert.True(game.Get<IdleRewardManager>().ClaimIdleReward());
        },
        ["quick earnings"] = game => Assert.True(game.Get<IdleRewardManager>().QuickRewardEconomy.TryClaim()),
        ["store's gift"] = game =>
        {
            game.Get<StoreProgressiveRewardsController>().Init();
            Assert.NotNull(game.Get<StoreProgressiveRewardsController>().ClaimNextReward());
        },
        ["free chest"] = game => Open(game, ChestType.DailyChest),
        ["league's chest"] = game => Open(game, ChestType.LeagueChest),
        ["race"] = game =>
        {
            var race = game.Get<DiContainer>().Make<PiggyRaceLedger>();
            race.Data.RaceId = 7;
            race.Pay(new() { Resources = { [InventoryType.Diamond] = 11 } }, place: 0, pool: 11);
        },
        ["castle"] = game => game.Get<MapPurchases>().UpgradeLocalPlayer(),
        ["map's missions"] = game => Assert.True(game.Get<MapPurchases>().TryRefreshMissions()),
    };

    /// <summary>What counts as often as it is done.</summary>
    static readonly Dictionary<string, Action<TestGame>> habits = new()
    {
        ["level"] = game =>
        {
            game.Play();
            game.Give(50);
            game.Get<LevelManager>().CompleteLevel();
            game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        },
        ["boss chest"] = game => Open(game, ChestType.BossChest),
        ["tournament's chest"] = game => Open(game, ChestType.TournamentChest),
        ["trade"] = game =>
            game.Get<InventoryManager>()
                .TrySpend(InventoryType.Diamond, 30, ItemPlacement.trade_hub, () => game.Give(3, InventoryType.ExtraLife)),
    };

    readonly Line line = new(new LocalBackend(null));
    readonly TestGame home;
    readonly TestGame away;

    public OneAccountTests()
    {
        home = Computer();
        away = Computer();
        home.Start();
        LogIn(home);
        home.Record<LevelData>().Level = 60;
        home.Get<PlayerDataManager>().Save<LevelData>();
        foreach (var type in InventoryManager.AllInventoryTypes.Where(WalletShare.Counts))
            home.Give(StartingMoney, type);
        Restart(home);
        var map = home.Get<MapEventManager>();
        home.Driver.Until(() => map.HasConnection && map.State == EventState.CanJoin, seconds: 10);
        map.JoinEvent(isServer: false, onFinish: null);
        home.Driver.Until(() => map.IsMapOpened, seconds: 5);
        Restart(home, after: TimeSpan.FromHours(2));
        LogIn(away.Restart());
        Restart(away);
    }

    public void Dispose()
    {
        home.Dispose();
        away.Dispose();
    }

    [Fact]
    public void Computers_that_take_turns_have_one_purse_and_one_set_of_goods()
    {
        var running = home;
        foreach (var (name, act) in deeds.Concat(habits))
        {
            Restart(running);
            act(running);
            running.Driver.Wait(0.5f);
            var left = Estate(running);
            running = running == home ? away : home;
            Restart(running);
            Assert.Equal((name, left), (name, Estate(running)));
        }
    }

    [Fact]
    public void Computers_that_play_apart_earn_all_their_levels_and_do_once_what_is_done_once()
    {
        var expected = home.Restart().Wallet();
        line.KeepsSave = false;
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer);
            // The first to meet the cloud is the one whose deeds count.
            if (computer == home)
                AddGains(expected, home, deeds);
            else
                DoAll(away, deeds);
            AddGains(expected, computer, habits);
        }
        line.KeepsSave = true;

        Restart(home);
        Restart(away);
        Assert.Equal(Listed(expected), Listed(away.Wallet()));
        var estate = Estate(away);
        Restart(home);
        Assert.Equal(estate, Estate(home));
    }

    [Fact]
    public void The_prize_of_a_map_that_both_play_is_paid_once()
    {
        Restart(home, after: TimeSpan.FromDays(5));
        home.Driver.Until(() => home.Get<MapEventManager>().State == EventState.Finished, seconds: 10);
        home.Get<MapEventManager>().FinishEvent(onFinish: null);
        home.Driver.Wait(1);

        Restart(away);
        away.Driver.Wait(3);
        Assert.NotEqual(EventState.Finished, away.Get<MapEventManager>().State);
    }

    [Fact]
    public void A_disk_or_a_cloud_that_fails_alone_loses_a_deed_with_its_price_or_neither()
    {
        Restart(home);
        var before = Estate(home);
        var obstacle = Directory.CreateDirectory($"{home.Folder}/preferences.json.new");
        DoAll(home, deeds);
        DoAll(home, habits);
        App.Quit();
        obstacle.Delete();
        Restart(home, crash: true);
        Assert.Equal(before, Estate(home));

        line.KeepsSave = false;
        DoAll(home, deeds);
        DoAll(home, habits);
        var after = Estate(home);
        line.KeepsSave = true;
        Restart(home);
        Assert.Equal(after, Estate(home));
        Restart(away);
        Assert.Equal(after, Estate(away));
    }

    [Fact]
    public void A_damaged_wallet_has_what_the_cloud_has_seen_since_its_backup()
    {
        Restart(home);
        DoAll(home, deeds);
        var estate = Estate(home);
        Preferences.Set($"Tumbrix_{nameof(InventorySuperData)}", "{");
        Preferences.Commit();

        Restart(home, crash: true);
        Assert.Equal(estate, Estate(home));
        Restart(away);
        Assert.Equal(estate, Estate(away));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Coins_of_the_old_economy_are_converted_once_and_what_one_computer_does_with_them_stays(bool isCloudLate)
    {
        const int FireSpeed = 100;
        line.IsOfLastVersion = true;
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer, crash: true);
            computer.Get<UpgradeManager>().SetUpgrade(UpgradeType.CoinMultiplier, 1, silent: true);
            computer.Get<UpgradeManager>().SetUpgrade(UpgradeType.FireSpeed, FireSpeed, silent: true);
            computer.Record<EconomyConversionData>().IsConvertedNew = false;
            computer.Get<PlayerDataManager>().Save<EconomyConversionData>();
            computer.Give(1);
            computer.Driver.Wait(1);
            App.Quit();
        }
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer, crash: true);
            Strip<InventorySuperData>("Device", "Changes", "Deeds", "Others");
            Strip<EconomyConversionData>("IsConvertedNew");
            Preferences.Commit();
        }
        line.IsOfLastVersion = false;

        Restart(home, crash: true);
        var upgrades = home.Get<UpgradeManager>();
        var rate = (double)(upgrades.GetUpgradeCost(UpgradeType.FireSpeed) / upgrades.GetOldUpgradePrice(UpgradeType.FireSpeed));
        Assert.Equal(StartingMoney * rate, home.Balance(), tolerance: 2);
        home.Give(500);
        upgrades.Upgrade(Power);
        home.Driver.Wait(1);
        var estate = Estate(home);

        line.KeepsSave = !isCloudLate;
        Restart(away);
        line.KeepsSave = true;
        away.Get<DataServerManager>().dataManager.SavePendingData();
        away.Driver.Wait(1);
        Assert.Equal(estate, Estate(away));
        Restart(home);
        Assert.Equal(estate, Estate(home));

        static void Strip<T>(params string[] fields)
        {
            var key = $"Tumbrix_{typeof(T).Name}";
            var record = JObject.Parse(Preferences.Get(key));
            Array.ForEach(fields, field => record.Remove(field));
            Preferences.Set(key, record.ToString(Newtonsoft.Json.Formatting.None));
        }
    }

    static void DoAll(TestGame game, Dictionary<string, Action<TestGame>> acts)
    {
        foreach (var act in acts.Values)
            act(game);
        game.Driver.Wait(0.5f);
    }

    static void AddGains(Dictionary<InventoryType, long> sum, TestGame game, Dictionary<string, Action<TestGame>> acts)
    {
        var before = game.Wallet();
        DoAll(game, acts);
        foreach (var (type, gain) in game.ChangesSince(before))
            sum[type] += gain;
    }

    static string Listed(Dictionary<InventoryType, long> wallet) =>
        string.Join("\n", wallet.Where(held => WalletShare.Counts(held.Key) && held.Key != InventoryType.MapEnergy));

    TestGame Computer()
    {
        TestGame game = new() { ChangePlatform = platform => platform with { Backend = line } };
        game.With<BridgeDefenceConfig>(config => config.IsDefenceEnabled = false);
        game.With<EconomyConfig>(config => config.EnabledCoinsConversion = !line.IsOfLastVersion);
        game.With<BossChestConfig>(config => config.BossChestReward = RewardTest.TableOf(InventoryType.Diamond, 7));
        game.With<FreeChestConfig>(config => config.FreeChestRewards = RewardTest.TableOf(InventoryType.Diamond, 7));
        game.With<DailyQuestsConfig>(config =>
        {
            config.Pools = [new() { ObjectiveVariants = [QuestObjectiveType.Login] }];
            config.MasterQuest.Rewards = new() { Resources = { [InventoryType.ExtraLife] = 1 } };
        });
        return game;
    }

    static void LogIn(TestGame game)
    {
        var login = game.Get<ServerManager>()
            .NakamaServerManager!.AccountManager.LogIn(ELoginType.Google, _ => Task.FromResult(AccountMergeOption.KeepOther));
        game.Driver.Until(() => login.IsCompleted, seconds: 5);
        game.Until(GameState.Waiting);
    }

    static void Restart(TestGame game, bool crash = false, TimeSpan after = default)
    {
        game.Restart(crash, after);
        game.Get<PopupQueueManager>().HoldWhile(() => true);
        game.Driver.Until(() => game.Get<TimeManager>().IsCached);
        OpenPopups.Close();
    }

    static void Open(TestGame game, ChestType chest)
    {
        var owed = game.Get<OwedRewards>();
        Assert.NotNull(owed.Settle(owed.OweChest(chest, isSecond: false)));
    }

    static DailyQuestTrackersManager Quests(TestGame game) => game.Get<QuestsManager>().Daily!;

    static ItemEntry Cannon(TestGame game)
    {
        var items = game.Get<ItemsManager>();
        return new(items.GetItemsConfigs().First(row => row.Type == ItemType.Weapon && row.Id == 0).Config, items);
    }

    static string Estate(TestGame game)
    {
        string[] goods =
        [
            $"level {game.Record<LevelData>().Level}",
            $"power {game.Record<UpgradeData>().Get(Power)}",
            $"tier {Cannon(game).Item!.GetLevel()}",
            $"quests {Quests(game).ActiveQuestTrackers[0].State} {Quests(game).MasterQuestTracker.State}",
            $"quick earnings {game.Record<IdleRewardData>().QuickRewardsEarned}",
            $"gifts {game.Record<StoreProgressiveRewardsData>().ClaimedRewardsCount}",
            $"free chests {game.Record<FreeChestData>().ClaimedChestCount}",
            $"league chest {game.Record<FreeChestData>().LastLeagueChestIndex}",
            $"castle {game.Get<MapEventManager>().CurrentSimulationState.LocalPlayer?.Level}",
            $"missions {game.Get<MapEventManager>().CurrentSimulationState.MissionsData.TotalRefreshCount}",
        ];
        return string.Join("\n", goods.Append(Listed(game.Wallet())));
    }

    /// <summary>To a backend that can lose the cloud save alone.</summary>
    sealed class Line(IHttpTransport backend) : IHttpTransport
    {
        public bool KeepsSave { get; set; } = true;
        public bool IsReachable => true;
        public string ServerKey => backend.ServerKey;

        public Task<HttpReply> Send(HttpCall call, CancellationToken token) =>
            KeepsSave || call.Path != "/v2/storage"
                ? backend.Send(
                    IsOfLastVersion && call.Method == "PUT"
                        ? new HttpCall(call.Method, call.Path, Old(call.Body!), call.Authorization)
                        : call,
                    token
                )
                : Task.FromException<HttpReply>(new HttpRequestException("No storage."));

        public bool IsOfLastVersion { get; set; }

        static string Old(string body)
        {
            var request = JObject.Parse(body);
            foreach (var stored in request["objects"]!)
            {
                var value = JObject.Parse((string)stored["value"]!);
                value.Remove("shares");
                value.Remove("isConverted");
                stored["value"] = value.ToString(Newtonsoft.Json.Formatting.None);
            }
            return request.ToString();
        }
    }
}
