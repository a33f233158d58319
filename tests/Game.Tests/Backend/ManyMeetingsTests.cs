/*
 * Plays several devices of one account against a connection that can fail, and checks that their
 * wallets agree afterwards. The helpers Earn, Claim, BuyPower and GiveBackPower act on a started
 * device and pass through Add, which changes the balance and saves. Earn and Claim also keep the
 * field expected, the sum that the account should have received. Trades in power leave it alone,
 * so the checks account for the price of the power held. PlayAtRandom drives the seeded tests, and
 * the others play fixed scenes.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>Tests that all devices of an account end with the same coins, in whatever order they play and connect.</summary>
public sealed class ManyMeetingsTests : BackendTest
{
    const int Claims = 40;

    /// <summary>Before this turn, the wallet stores every purchase of power as a separate entry, as the last version did.</summary>
    const int TurnsOfLastVersion = 20;
    const UpgradeType Power = UpgradeType.Health;

    /// <summary>
    /// Rewards already counted in expected, whichever device claimed them. The test framework
    /// creates a new instance for each case, so this and the fields below start afresh.
    /// </summary>
    readonly HashSet<string> claimed = [];
    Random random = new();
    long expected;
    /// <summary>
    /// Trade reads this to choose how a purchase is recorded. Outside PlayAtRandom it stays 0,
    /// which means separate entries, unless a test sets it.
    /// </summary>
    int turn;

    public ManyMeetingsTests() => IsInProcess = true;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_coin_counts_once_in_whatever_order_devices_meet(int seed) => PlayAtRandom(seed, device =>
        {
            // With only 40 rewards to draw from, devices often claim the same one before they have
            // heard of each other.
            if (random.Next(3) == 0)
                Claim(device, random.Next(Claims));
            else
                Earn(device, random.Next(-2000, 3000));
        });

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Power_that_devices_buy_and_give_back_apart_costs_what_is_left_of_it(int seed) => PlayAtRandom(seed, device =>
        {
            if (random.Next(5) == 0)
                GiveBackPower(device);
            else
                BuyPower(device, levels: random.Next(2) == 0 ? 1 : 10);
        });

    [Theory]
    [InlineData(false, null)]
    [InlineData(true, null)]
    [InlineData(false, "desk")]
    [InlineData(true, "desk")]
    [InlineData(true, "desk", "first")]
    public void A_copy_of_the_save_on_another_computer_earns_for_the_same_purse(bool isApart, string? name, string idAtFirst = "")
    {
        (home.Computer, home.Id) = (name, idAtFirst);
        ShareAnAccount();
        Earn(home.Start(), 1000);
        var signature = home.Records.Get<InventorySuperData>().Device;
        // Saves of the last version lack the computer's id, so the id may be new here.
        home.Id = "first";
        Assert.Equal(signature, home.Start().Records.Get<InventorySuperData>().Device);
        App.Reset();
        using var copy = home.Copy();
        (copy.Computer, copy.Id) = (name, "second");
        // Amounts run from -90 to 99, so five turns spend at most 450 of the 1000 coins and the
        // clamp at zero never plays a part.
        foreach (var device in (Device[])[home, copy, home, copy, copy])
        {
            server.Fail(isApart ? Fault.Refused : Fault.None);
            Earn(device.Start(), random.Next(-90, 100));
        }
        server.Fail(Fault.None);
        Device[] devices = [home, copy, away];
        // The first round lets each device bring what it earned while apart. The second, in the
        // check below, lets the early ones fetch what the later ones brought.
        foreach (var device in devices)
            device.Start();
        Assert.Equal([expected, expected, expected], devices.Select(device => (long)device.Start().Coins));
    }

    [Fact]
    public void Power_bought_on_two_computers_with_one_folder_is_paid_once_though_the_cloud_is_behind()
    {
        turn = TurnsOfLastVersion;
        home.Computer = "desk";
        ShareAnAccount();
        Earn(home.Start(), 1000);
        BuyPower(home, levels: 2);
        server.Fail(Fault.Refused);
        // Both computers use the same folder, so the second goes on from the first's level. The
        // levels go 0, 2, 5, 8 at prices of 4, 21 and 39, together 64, which is PriceOf(8).
        foreach (var computer in (string[])["desk", "lap"])
        {
            home.Computer = computer;
            home.Start();
            BuyPower(home, levels: 3);
        }
        server.Fail(Fault.None);
        Earn(away.Start(), 1);
        Assert.Equal(expected - PriceOf(8), home.Start().Coins);
        Assert.Equal(expected - PriceOf(8), away.Start().Coins);
    }

    [Fact]
    public void A_computer_that_is_given_a_copy_again_has_what_it_earned_with_the_first()
    {
        const int Level = 20;
        ShareAnAccount();
        Earn(home.Start(), 1000);
        App.Reset();
        using var copy = home.Copy();
        home.Start();
        for (var level = 2; level < 6; level++)
        {
            home.Change<LevelData>(data => data.Level = level);
            Earn(home, 10);
        }
        copy.Computer = "lap";
        copy.Start().Change<LevelData>(data => data.Level = Level);
        Earn(copy, 100);

        App.Reset();
        // This copy comes from home's folder, so it lacks level 20 and the 100 coins earned under
        // the same computer name. It has to get them back from the cloud: 1000 + 40 + 100 makes
        // 1140.
        using var again = home.Copy();
        again.Computer = copy.Computer;
        Assert.Equal((Level, expected), (again.Start().Level, again.Coins));
        Earn(again, 1);
        Assert.Equal((Level, expected), (home.Start().Level, home.Coins));
    }

    [Fact]
    public void Coins_that_two_devices_have_spent_both_leave_no_debt()
    {
        ShareAnAccount();
        Earn(away, 100);
        home.Start();
        server.Fail(Fault.Refused);
        Earn(home, -100);
        Earn(away.Start(), -100);
        server.Fail(Fault.None);
        // Each device spent the same 100 coins while apart, which adds up to -100, but both must
        // show 0. The later 7 and 30 then make 37. The field expected would be -63 here, so the
        // test compares plain numbers.
        Assert.Equal((0, 0), (home.Start().Coins, away.Start().Coins));

        Earn(away, 7);
        Earn(home.Start(), 30);
        Assert.Equal((37, 37), (home.Coins, away.Start().Coins));
    }

    [Fact]
    public void A_folder_that_two_computers_use_in_turn_does_not_grow()
    {
        ShareAnAccount();
        foreach (var computer in (string[])["desk", "lap", "desk", "lap", "desk", "lap"])
        {
            home.Computer = computer;
            Earn(home.Start(), 10);
        }

        Assert.Equal(expected, home.Coins);
        Assert.Equal(expected, away.Start().Coins);
        // Six turns by two computers must not leave six shares in the wallet: the count may follow
        // the number of computers, not the number of turns.
        Assert.InRange(home.Start().Records.Get<InventorySuperData>().Others.Count, 1, 3);
    }

    void PlayAtRandom(int seed, Action<Device> act)
    {
        random = new(seed);
        ShareAnAccount();
        using Device third = new(Connect);
        third.Start().LogIn();
        Earn(third, 1_000_000);
        // All devices begin with a lot of money, because a wallet can't go below zero.
        Device[] devices = [third, home.Start(), away.Start()];
        // The field itself is the loop counter, so Trade sees it and changes its form of entry at
        // turn 20. In the test of earnings, 70 turns of at most three deeds spend no more than
        // 420,000 of the million.
        for (turn = 0; turn < 70; turn++)
        {
            var device = devices[random.Next(devices.Length)];
            if (random.Next(8) == 0)
                LogOutAndIn(device.Start());
            var faults = Enum.GetValues<Fault>();
            // Fault.None is also among the seven values, so a turn has a fault in three cases of
            // seven. The restart below then has to load under that fault.
            server.Fail(random.Next(2) == 0 ? Fault.None : faults[random.Next(faults.Length)]);
            device.Start();
            for (var deeds = random.Next(4); deeds > 0; deeds--)
                act(device);
            server.Fail(Fault.None);
        }

        foreach (var device in devices)
            device.Start();
        // Coins spent on power are still counted in expected, so the price of the power held is
        // added back to the balance.
        Assert.All(devices, device => Assert.Equal(expected, device.Start().Coins + PriceOf(PowerOf(device))));
    }

    static void LogOutAndIn(Device device)
    {
        Assert.True(Device.Await(device.Accounts.LogOut()));
        Assert.Equal(LoginResult.Success, device.LogIn());
    }

    void Earn(Device device, int coins)
    {
        expected += coins;
        Add(device, coins);
    }

    /// <summary>Claims a reward, unless the device knows that the reward was already claimed.</summary>
    void Claim(Device device, int number)
    {
        var deed = $"claim {number}";
        var wallet = device.Records.Get<InventorySuperData>();
        if (wallet.Others.Values.Append(wallet.OwnShare()).Any(share => share.Deeds.Exists(known => known.TransactionID == deed)))
            return;
        var coins = number * 100 - 1500;
        // Only the first claim of a reward raises expected, though each device that claims it adds
        // the coins to its own balance. The merge has to take the surplus away. Reward 3, for
        // example, is worth -1200 coins.
        if (claimed.Add(deed))
            expected += coins;
        wallet.Note(deed, InventoryType.Coin, coins);
        Add(device, coins);
    }

    void BuyPower(Device device, int levels)
    {
        var level = PowerOf(device);
        Trade(device, $"{WalletShare.From}{level}", PriceOf(level) - PriceOf(level + levels), power => power.Set(Power, level + levels));
    }

    void GiveBackPower(Device device) => Trade(device, WalletShare.GivenBack, PriceOf(PowerOf(device)), power =>
        {
            // Trade has already built the deed's name when this runs, so the return carries the
            // old count and later purchases carry the new one. That keeps a second purchase from
            // level 0 apart from the first.
            power.Resets[Power] = power.Resets.GetValueOrDefault(Power) + 1;
            power.Set(Power, 0);
        });

    void Trade(Device device, string deed, int coins, Action<UpgradeData> change)
    {
        using (device.Records.SaveTogether())
        {
            var resets = device.Records.Get<UpgradeData>().Resets.GetValueOrDefault(Power);
            var name = $"power {resets}{deed}";
            var wallet = device.Records.Get<InventorySuperData>();
            if (turn < TurnsOfLastVersion)
                wallet.Deeds.Add(new(name, InventoryType.Coin, coins));
            else
                wallet.Note(name, InventoryType.Coin, coins);
            device.Change(change);
            Add(device, coins);
        }
        device.Save();
    }

    static int PowerOf(Device device) => device.Records.Get<UpgradeData>().Get(Power);

    /// <summary>
    /// The price of all levels up to this one, so steps cost as much as one leap: from 0 to 2 costs
    /// 4, from 2 to 5 costs 21, and PriceOf(5) is 25.
    /// </summary>
    static int PriceOf(int level) => level * level;

    static void Add(Device device, int coins)
    {
        device.Change<InventorySuperData>(wallet =>
        {
            wallet.Set(InventoryType.Coin, (wallet.Get(InventoryType.Coin) + coins).Settled());
            wallet.Changes++;
        });
        device.Save();
    }
}
