/*
 * Sets up one account on two games that share a single connection, and gives the tests helpers to
 * restart and compare them. The constructor lets home log in first, fill the account and join a
 * map, and then lets away log in and load the result. xUnit creates an instance for each test, so
 * each starts with a fresh backend. Tests act on a game, call Restart to make it meet the cloud
 * again, and compare Estate or Listed texts. The line can be told to drop calls, which stands for
 * a lost connection.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Autoplay;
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
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>The real game on two computers with one rich account at level 60.</summary>
public abstract class TwoComputersTest : IDisposable
{
    protected const int StartingMoney = 100_000;
    protected const string Skin = "weapon_view_circus";
    private protected const UpgradeType Power = UpgradeType.WeaponDefaultPower;

    /// <summary>
    /// Both games get this same object as their backend, so one switch on it affects both
    /// computers.
    /// </summary>
    private protected readonly Line line = new(new LocalBackend(null));
    private protected readonly TestGame home;
    private protected readonly TestGame away;

    protected TwoComputersTest()
    {
        home = Computer();
        away = Computer();
        home.Start();
        LogIn(home);
        home.Record<LevelData>().Level = 60;
        home.Get<PlayerDataManager>().Save<LevelData>();
        // Gives money of just those types that Listed compares, so each deed can be afforded and
        // its price shows.
        foreach (var type in InventoryManager.AllInventoryTypes.Where(WalletShare.Counts))
            home.Give(StartingMoney, type);
        Restart(home);
        var map = home.Get<MapEventManager>();
        // Joining needs both a connection and an open event. The map must be opened before the
        // restart, or away would load an account without one.
        home.Driver.Until(() => map.HasConnection && map.State == EventState.CanJoin, seconds: 10);
        map.JoinEvent(isServer: false, onFinish: null);
        home.Driver.Until(() => map.IsMapOpened, seconds: 5);
        Restart(home, after: TimeSpan.FromHours(2));
        // Away starts empty and logs in only now, when the account is complete. The restart after
        // it lets the game begin with the account's data.
        LogIn(away.Restart());
        Restart(away);
    }

    public void Dispose()
    {
        home.Dispose();
        away.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected static DailyQuestTrackersManager Quests(TestGame game) => game.Get<QuestsManager>().Daily!;

    private protected static EndlessIapBaseManager Ladder(TestGame game)
    {
        // Exactly which of the two ladders is running can depend on the date, so the active one is
        // looked up on each call. First throws if neither is active.
        EndlessIapBaseManager[] ladders = [game.Get<EndlessIap1Manager>(), game.Get<EndlessIap2Manager>()];
        return ladders.First(ladder => ladder.IsActive());
    }

    private protected static ItemEntry Cannon(TestGame game)
    {
        var items = game.Get<ItemsManager>();
        return new(items.GetItemsConfigs().First(row => row.Type == ItemType.Weapon && row.Id == 0).Config, items);
    }

    /// <summary>
    /// Puts goods and wallet in one text, so a single comparison catches goods without their price
    /// and money without its goods, and a failure shows the line that differs. State that a new
    /// deed changes needs a line here, or its loss goes unnoticed.
    /// </summary>
    private protected static string Estate(TestGame game)
    {
        string[] goods =
        [
            $"level {game.Record<LevelData>().Level}",
            $"power {game.Record<UpgradeData>().Get(Power)}",
            $"tier {Cannon(game).Item!.GetLevel()}",
            $"quests {Quests(game).ActiveQuestTrackers[0].State} {Quests(game).MasterQuestTracker.State}",
            $"quick earnings {game.Record<IdleRewardData>().QuickRewardsEarned}",
            $"skin {game.Get<ItemSkinsHelper>().IsSkinUnlocked(Skin)}",
            $"ladder {Ladder(game).CurrentRewardIndex}",
            $"subscription {game.Record<SubscriptionData>().LastSubscriptionPayoutTime}",
            $"free shards {game.Get<StoreShardsForAdsController>().HasFreePack}",
            $"shard pack {game.Get<DailyShardOffers>().IsAvailable(StoreShardsButtonType.Small)}",
            $"energy {game.Get<MapEnergyManager>().CurrentEnergy} {game.Get<MapEnergyManager>().FreeClaimCount}",
            $"gifts {game.Record<StoreProgressiveRewardsData>().ClaimedRewardsCount}",
            $"free chests {game.Record<FreeChestData>().ClaimedChestCount}",
            $"league chest {game.Record<FreeChestData>().LastLeagueChestIndex}",
            $"marches {game.Get<MapEventManager>().CurrentSimulationState.LocalPlayer?.MarchSlotCount}",
            $"castle {game.Get<MapEventManager>().CurrentSimulationState.LocalPlayer?.Level}",
            $"missions {game.Get<MapEventManager>().CurrentSimulationState.MissionsData.TotalRefreshCount}",
        ];
        return string.Join("\n", goods.Append(Listed(game.Wallet())));
    }

    /// <summary>
    /// Leaves out the types that WalletShare does not count. The lines follow the order of the
    /// dictionary, so two wallets are equal here only if they also list their types in the same
    /// order.
    /// </summary>
    private protected static string Listed(Dictionary<InventoryType, long> wallet) =>
        string.Join("\n", wallet.Where(held => WalletShare.Counts(held.Key)));

    TestGame Computer()
    {
        TestGame game = new() { ChangePlatform = platform => platform with { Backend = line } };
        game.With<BridgeDefenceConfig>(config => config.IsDefenceEnabled = false);
        // Reads the switch when the configuration is applied, so a change to it needs a restart to
        // matter here.
        game.With<EconomyConfig>(config => config.EnabledCoinsConversion = !line.IsOfLastVersion);
        // Fixed rewards in place of drawn ones make the gains the same on both computers.
        game.With<BossChestConfig>(config => config.BossChestReward = RewardTest.TableOf(InventoryType.Diamond, 7));
        game.With<FreeChestConfig>(config => config.FreeChestRewards = RewardTest.TableOf(InventoryType.Diamond, 7));
        game.With<DailyQuestsConfig>(config =>
        {
            // With logging in as the sole objective, the quest can be claimed without playing
            // first.
            config.Pools = [new() { ObjectiveVariants = [QuestObjectiveType.Login] }];
            config.MasterQuest.Rewards = new() { Resources = { [InventoryType.ExtraLife] = 1 } };
        });
        return game;
    }

    static void LogIn(TestGame game)
    {
        // The callback answers the question of which progress to keep at once, so no screen has to
        // be tapped.
        var login = game.Get<ServerManager>()
            .NakamaServerManager!.AccountManager.LogIn(ELoginType.Google, _ => Task.FromResult(AccountMergeOption.KeepOther));
        game.Driver.Until(() => login.IsCompleted, seconds: 5);
        game.Until(GameState.Waiting);
    }

    private protected static void Restart(TestGame game, bool crash = false, TimeSpan after = default)
    {
        game.Restart(crash, after);
        // Keeps queued popups from covering the buttons that a test taps. A test that needs such a
        // popup has to call the game's own Restart instead.
        game.Get<PopupQueueManager>().HoldWhile(() => true);
        // Deeds that depend on the date need the time to be known first. Popups that opened during
        // this wait are closed last.
        game.Driver.Until(() => game.Get<TimeManager>().IsCached);
        OpenPopups.Close();
    }

    /// <summary>A connection that can lose the cloud save and the end of a piggy race, but no other calls.</summary>
    private protected sealed class Line(IHttpTransport backend) : IHttpTransport
    {
        public bool KeepsSave { get; set; } = true;

        /// <summary>Whether the call that ends a piggy race gets through.</summary>
        public bool EndsRaces { get; set; } = true;

        /// <summary>Whether uploads leave out what the previous version of the game did not know.</summary>
        public bool IsOfLastVersion { get; set; }
        public bool IsReachable => true;
        public string ServerKey => backend.ServerKey;

        public Task<HttpReply> Send(HttpCall call, CancellationToken token)
        {
            // For the storage path KeepsSave alone decides, so both loading and saving fail while
            // it is false. The end of a race fails by EndsRaces, and other paths get through.
            // IsReachable stays true, so the game learns of the loss from the failed call.
            if (call.Path == "/v2/storage" ? !KeepsSave : call.Path == "/v2/piggy_race/end" && !EndsRaces)
                return Task.FromException<HttpReply>(new HttpRequestException("No answer."));
            if (call.Path != "/v2/storage")
                return backend.Send(call, token);
            return backend.Send(IsOfLastVersion && call.Method == "PUT" ? Aged(call) : call, token);
        }

        /// <summary>
        /// Each stored value is itself JSON inside a string, so it is parsed a second time,
        /// stripped of the two keys and written back as a string. Removing a key that is absent
        /// changes nothing.
        /// </summary>
        static HttpCall Aged(HttpCall upload)
        {
            var request = JObject.Parse(upload.Body!);
            foreach (var stored in request["objects"]!)
            {
                var container = JObject.Parse((string)stored["value"]!);
                container.Remove("shares");
                container.Remove("isConverted");
                stored["value"] = container.ToString();
            }
            return new(upload.Method, upload.Path, request.ToString(), upload.Authorization);
        }
    }
}
