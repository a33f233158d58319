/*
 * Plays on two devices, home and away, against a test server that can be told to fail, and checks
 * what the devices and the server hold afterwards. A test changes records through Play, Change,
 * Earn or PlayOffline, hands them over with Save, and picks up the other device's progress with a
 * further Start. The order of these calls is part of each case, since a device can't know of the
 * other's progress before that has reached the server. Stored and WriteBehindItsBack talk to the
 * server directly, past the sync code of the devices.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Backend;

public sealed class TwoDevicesTests : BackendTest
{
    /// <summary>
    /// Each kind of record has its own rule. Level, power, score and chest count take the higher
    /// value, the first play takes the earlier time (50 of 50 and 70), coins add up (30 + 800), and
    /// items and purchases are united. Neither device is better at everything, so copying one whole
    /// save over the other would fail.
    /// </summary>
    [Fact]
    public void Devices_that_played_offline_end_with_the_better_of_each_record()
    {
        ShareAnAccount();
        server.Fail(Fault.Refused);
        PlayOffline(away, level: 12, coins: 30, time: 200, power: 4, score: 900, firstPlay: 50, ultimate: 1000, chests: 1, purchase: "a");
        PlayOffline(
            home.Start(),
            level: 9,
            coins: 800,
            time: 100,
            power: 7,
            score: 300,
            firstPlay: 70,
            ultimate: 1001,
            chests: 3,
            purchase: "b"
        );

        server.Fail(Fault.None);
        // Home starts while the server still lacks what away did offline, so home gets the full
        // result only from its further start in the loop below.
        home.Start();
        away.Start();
        foreach (var device in (Device[])[home, away])
        {
            var records = device.Start().Records;
            Assert.Equal((12, 30 + 800), (device.Level, device.Coins));
            Assert.Equal(7, records.Get<UpgradeData>().Get(UpgradeType.WeaponDefaultPower));
            Assert.Equal(
                (900, 50),
                (records.Get<StatData>().Get(StatType.ScoreRecord), records.Get<StatData>().Get(StatType.FirstPlayTimestamp))
            );
            Assert.Equal([1000, 1001], records.Get<ItemsData>().Items.Select(item => item.Data.GetId()).Order());
            Assert.Equal(3, records.Get<FreeChestData>().ClaimedChestCount);
            Assert.Equal(["a", "b"], records.Get<PurchaseData>().ChargedProducts.Select(product => product.TransactionID).Order());
        }

        // Once both devices agree, another start and save must find nothing to upload. A merge
        // that kept changing its own result would show up here as a PUT.
        server.Calls.Clear();
        away.Start().Save();
        Assert.DoesNotContain("PUT /v2/storage", server.Calls);
    }

    /// <summary>The previous version of the game uploads the wallet's balances, but not how much of them each device has earned.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_wallet_uploaded_by_the_last_version_is_not_added_to_what_it_was_made_of(bool awayFirst)
    {
        // The coins reach 50 + 100 = 150 before the foreign upload. Its 160 has the later wallet
        // time, 300, and must replace that sum. Adding it would give 310.
        ShareAnAccount();
        Earn(away, 50, time: 100);
        Earn(home.Start(), 100, time: 200);
        Assert.Equal(150, away.Start().Coins);
        Earn(away, 5, time: 250, InventoryType.Star);
        WriteBehindItsBack(
            nameof(ServerInventorySuperData),
            "{'walletTime':300,'currencies':{'keys':[10,60],'values':[{'Value':160},{'Value':2}]}}"
        );

        // Each device starts twice, in either order, because a wrong addition might appear only
        // when a device meets its own upload again.
        Device[] devices = awayFirst ? [away, home] : [home, away];
        foreach (var device in devices.Concat(devices))
            Assert.Equal(160, device.Start().Coins);
        // Spending must still work after the takeover: 160 - 60 = 100 has to reach the other
        // device too.
        Earn(devices[1], -60, time: 400);
        Assert.Equal(100, devices[0].Start().Coins);
        // A tournament's stars stay on the device that earned them.
        Assert.Equal(5, (int)away.Start().Records.Get<InventorySuperData>().Get(InventoryType.Star));
    }

    /// <summary>
    /// Merging a container with its own copy must change nothing, even as an account merge. A rule
    /// that adds instead of comparing would double its values here.
    /// </summary>
    [Fact]
    public void Every_container_comes_back_from_the_cloud_as_it_went()
    {
        foreach (var container in home.Start().Cloud.dataManager.Containers)
        {
            var copy = ContainerJson.CreateFromRawData(container.GetType(), ContainerJson.Write(container, "me"))!;
            // Taken before MergeWith, which works on the container itself. Read afterwards, the
            // values would be compared with themselves.
            var before = ContainerJson.Values(container);
            container.MergeWith(copy, isMergeAccounts: true);
            Assert.Equal((before, before), (ContainerJson.Values(copy), ContainerJson.Values(container)));
        }
    }

    /// <summary>
    /// The foreign write makes home's next save conflict. During the level home keeps its own level
    /// 2, and the stored 30 is taken over after the level has ended.
    /// </summary>
    [Fact]
    public void A_write_of_the_wrong_version_is_merged_but_not_during_a_level()
    {
        home.Start().Enter(GameState.Playing);
        WriteBehindItsBack(nameof(ServerLevelData), """{"level":30}""");
        home.Play(level: 2, coins: 5, time: 100);
        home.Save();
        Assert.Equal(2, home.Level);

        // No Save follows, so leaving the level must by itself bring about both the merge and the
        // upload of the 5 coins.
        home.Enter(GameState.Waiting);
        Device.Settle();
        Assert.Equal((30, 5), (home.Level, home.Coins));
        Assert.Equal(5, (int)Stored().Open<ServerInventorySuperData>()!.Currencies[InventoryType.Coin]);
    }

    /// <summary>
    /// Text in place of a number can't be parsed, so there is nothing to merge. The save must still
    /// go through and put level 8 over the broken value.
    /// </summary>
    [Fact]
    public void An_unreadable_container_is_reported_and_replaced()
    {
        home.Start().Play(level: 8, coins: 0, time: 100);
        WriteBehindItsBack(nameof(ServerLevelData), """{"level":"many"}""");
        home.Save();

        // RemoveAll gives the number of matching lines and also takes them out of the log.
        Assert.Equal(1, home.Logged.RemoveAll(line => line.Text.Contains("parse error")));
        Assert.Equal(8, Stored().Open<ServerLevelData>()!.Level);
    }

    /// <summary>
    /// These values can be read but lie outside what a game can reach: the largest int, NaN, a
    /// negative balance, a far too late time. Level 8 and 50 coins must survive, although a plain
    /// "higher or later wins" would pick several of the bad values.
    /// </summary>
    [Theory]
    [InlineData(nameof(ServerLevelData), "{'level':2147483647}")]
    [InlineData(nameof(ServerUpgradeData), "{'levels':{'keys':[10],'values':[2147483647]}}")]
    [InlineData(nameof(ServerInventorySuperData), "{'walletTime':900,'currencies':{'keys':[10],'values':[{'Value':NaN}]}}")]
    [InlineData(nameof(ServerInventorySuperData), "{'walletTime':900,'currencies':{'keys':[10],'values':[{'Value':-5}]}}")]
    [InlineData(nameof(ServerInventorySuperData), "{'walletTime':9000000000000000000}")]
    public void An_impossible_container_is_reported_once_and_not_merged(string key, string value)
    {
        home.Start().Play(level: 8, coins: 50, time: 100);
        home.Save();
        WriteBehindItsBack(key, value);

        // Two starts meet the same bad value, yet the log may hold one error.
        home.Start().Start();

        Assert.Equal(1, home.Logged.RemoveAll(line => line.Level == LogLevel.Error));
        Assert.Equal((8, 50), (home.Level, home.Coins));
    }

    /// <summary>
    /// The local save comes before the upload, so the server can't get ahead of what the device
    /// would load after a restart.
    /// </summary>
    [Fact]
    public void Nothing_is_uploaded_before_the_disk_has_it()
    {
        home.Start().Play(level: 5, coins: 50, time: 100);
        home.Save();
        // A folder with the name of the new preferences file keeps that file from being written,
        // which makes the local save fail until the folder is deleted.
        var obstacle = System.IO.Directory.CreateDirectory($"{Preferences.Folder}/preferences.json.new");
        home.Play(level: 6, coins: 20, time: 200);
        home.Save();
        Assert.Equal(5, Stored().Open<ServerLevelData>()!.Level);

        obstacle.Delete();
        home.Save();
        Assert.Equal(6, Stored().Open<ServerLevelData>()!.Level);
    }

    /// <summary>
    /// Perks can be used up, so they must not be united as items are. The cloud's older list still
    /// has the perk when home clears its own, and the emptied list has to win.
    /// </summary>
    [Fact]
    public void Perks_that_were_lost_do_not_come_back_from_the_cloud()
    {
        ShareAnAccount();
        away.Change<PerksData>(data => data.Perks.Add(new PerkData { ClaimTime = 1 }));
        away.Save();
        Assert.Single(home.Start().Records.Get<PerksData>().Perks);

        home.Change<PerksData>(data => data.Perks.Clear());
        home.Records.HardSaveAllData();
        Assert.Empty(home.Start().Records.Get<PerksData>().Perks);
    }

    /// <summary>
    /// KeepOther gives away the account's level 20. KeepCurrent puts away's progress into the
    /// account, so home drops from 500 coins to 10. Cancel leaves both sides as they were and away
    /// logged out.
    /// </summary>
    [Theory]
    [InlineData(AccountMergeOption.KeepOther, 20, 500)]
    [InlineData(AccountMergeOption.KeepCurrent, 4, 10)]
    [InlineData(AccountMergeOption.Cancel, 4, 500)]
    public void Signing_in_to_an_account_with_progress_keeps_what_the_player_chose(
        AccountMergeOption choice,
        int levelHere,
        int coinsInAccount
    )
    {
        home.Start().Play(level: 20, coins: 500, time: 100);
        home.LogIn();
        away.Start().Play(level: 4, coins: 10, time: 200);
        away.Save();

        away.LogIn(choice);
        Assert.Equal(levelHere, away.Start().Level);
        Assert.Equal(choice != AccountMergeOption.Cancel, away.Accounts.IsLoggedIn(ELoginType.Google));
        Assert.Equal(coinsInAccount, home.Start().Coins);
    }

    /// <summary>
    /// A failed upload must stop the logout, or the progress would be lost with the local wipe. The
    /// single reload shows that the refused attempt did not restart the game, and the last login
    /// proves that level 9 had been saved.
    /// </summary>
    [Fact]
    public void Logging_out_saves_first_and_is_refused_when_that_fails()
    {
        home.Start().LogIn();
        home.Play(level: 9, coins: 90, time: 100);
        server.Fail(Fault.ServerError, "PUT");
        Assert.False(Device.Await(home.Accounts.LogOut()));
        Assert.Equal(9, home.Level);

        server.Fail(Fault.None);
        Assert.True(Device.Await(home.Accounts.LogOut()));
        Assert.Equal((1, 0, 1, false), (home.Level, home.Coins, home.Reloads, home.Accounts.IsLoggedIn(ELoginType.Google)));

        home.LogIn();
        Assert.Equal((9, 90), (home.Level, home.Coins));
    }

    /// <summary>
    /// The callbacks note the level at the moment they run, which shows that the wipe comes after
    /// the server's consent and before the final callback.
    /// </summary>
    [Fact]
    public void A_deletion_wipes_only_after_the_backend_agreed_and_leaves_nothing_there()
    {
        List<string> answers = [];
        home.Start().Play(level: 9, coins: 90, time: 100);
        home.LogIn();
        foreach (var fault in (Fault[])[Fault.ServerError, Fault.None])
        {
            server.Fail(fault, "DELETE");
            home.Accounts.DeleteAccountAndRestart(
                (status, _) => answers.Add($"{status} at level {home.Level}"),
                () => answers.Add($"done at level {home.Level}")
            );
            // A save right after each attempt must not bring the deleted progress back. Away would
            // then find level 9 in the account.
            home.Save();
        }

        Assert.Equal(["503 at level 9", "done at level 1"], answers);
        away.Start().LogIn();
        Assert.Equal(1, away.Level);
    }

    /// <summary>
    /// Sets the wallet's time and change count by hand along with the balance, because the merge
    /// cases depend on chosen times. A negative amount spends.
    /// </summary>
    static void Earn(Device device, int amount, long time, InventoryType type = InventoryType.Coin)
    {
        device.Change<InventorySuperData>(wallet =>
        {
            wallet.Set(type, wallet.Get(type) + amount);
            wallet.LastUpdateTime = time;
            wallet.Changes++;
        });
        device.Save();
    }

    /// <summary>
    /// Changes one value in each kind of record and saves once at the end. It does not cut the
    /// connection itself; the caller does that through the server's fault.
    /// </summary>
    static void PlayOffline(
        Device device,
        int level,
        int coins,
        long time,
        int power,
        int score,
        int firstPlay,
        int ultimate,
        int chests,
        string purchase
    )
    {
        device.Play(level, coins, time);
        device.Change<UpgradeData>(data => data.Set(UpgradeType.WeaponDefaultPower, power));
        device.Change<StatData>(data =>
        {
            data[StatType.ScoreRecord] = score;
            data[StatType.FirstPlayTimestamp] = firstPlay;
        });
        device.Change<ItemsData>(data => data.AddItem(new UltimateItem(ultimate)));
        device.Change<FreeChestData>(data => data.ClaimedChestCount = chests);
        device.Change<PurchaseData>(data => data.ChargedProducts.Add(new PurchasedProductInfo { TransactionID = purchase }));
        device.Save();
    }

    /// <summary>
    /// Reads with home's client and keys, so it shows what home's account has on the server,
    /// whatever home holds in memory.
    /// </summary>
    List<StorageObject> Stored() => Device.Await(CloudStorage.Read(home.Server.Client, home.Cloud.dataManager.Keys));

    /// <summary>
    /// Reads the stored object and changes just its value, so the rest of it is current and the
    /// write is accepted. The key must already be stored exactly once, or Single throws; a device
    /// therefore has to upload first.
    /// </summary>
    void WriteBehindItsBack(string key, string value) =>
        Assert.NotNull(Device.Await(CloudStorage.Write(home.Server.Client, [Stored().Single(o => o.Key == key) with { Value = value }])));
}
