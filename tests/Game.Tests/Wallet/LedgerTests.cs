/*
 * Plays sequences of earning, buying, saving, closing and crashing, and checks that coins,
 * diamonds and upgrades stay in step. The random test predicts each move as a Books record and
 * compares it with Read, which takes the same figures from the running game. BuyPower and BuyTier
 * carry out a purchase and return the expected books, or do nothing and return null when it is not
 * possible. Two further tests look at the disk during a purchase and at coins collected in a
 * level.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Wallet;

/// <summary>Earns and spends random amounts in the real game, and compares the wallet with the expected balance.</summary>
public sealed class LedgerTests
{
    const UpgradeType Weapon = UpgradeType.WeaponDefaultPower;

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(3, false)]
    public void Every_amount_counts_exactly_once_or_not_at_all(int seed, bool withCloud)
    {
        using var game = new TestGame().With<ServerConfig>(server => server.ServerFeatureEnabled = withCloud).Start();
        var dice = new QVSeededRandom(seed);
        // The last entry is the current state. A crash may take the game back to an earlier entry, but to no other state.
        List<Books> sinceSave = [Read(game)];

        for (var move = 0; move < 250; move++)
        {
            var books = sinceSave[^1];
            switch (dice.Int(24))
            {
                case < 8:
                    var earned = 1 + dice.Int(700);
                    game.Give(earned);
                    sinceSave.Add(books with { Coins = books.Coins + earned });
                    break;
                case < 10:
                    var spent = 1 + dice.Int(900);
                    game.Give(-spent);
                    // Spending more than the balance empties the wallet but does not take it below
                    // zero.
                    sinceSave.Add(books with { Coins = Math.Max(0, books.Coins - spent) });
                    break;
                case < 12:
                    game.Give(40, InventoryType.Diamond);
                    sinceSave.Add(books with { Diamonds = books.Diamonds + 40 });
                    break;
                // A purchase is expected to be saved at once, so the list shrinks to a single
                // entry and a later crash may not undo it. If it cannot be paid, the guard fails
                // and the move ends up in default as a wait.
                case < 16 when BuyPower(game, books, 1 + dice.Int(3)) is { } bought:
                    sinceSave = [bought];
                    break;
                case 16 when BuyTier(game, books) is { } bought:
                    sinceSave = [bought];
                    break;
                case 17:
                    game.Get<PlayerDataManager>().HardSaveAllData();
                    sinceSave = [books];
                    break;
                case 18:
                    game.Restart();
                    sinceSave = [books];
                    break;
                case 19 or 20:
                    game.Restart(crash: true);
                    // Whatever the crash brings back must equal one whole entry, so coins from one
                    // moment with a level from another would fail. That state is then the only one
                    // left to return to.
                    Assert.Contains(Read(game), sinceSave);
                    sinceSave = [Read(game)];
                    break;
                default:
                    // The game may save during the wait, but the test cannot tell, so the older
                    // entries stay allowed.
                    game.Driver.Wait(dice.Int(4));
                    break;
            }
            Assert.Equal(sinceSave[^1], Read(game));
        }
        Assert.True(sinceSave[^1] is { Power: > 10, Tier: > 1 }, "Too little was bought to prove anything.");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void The_disk_never_holds_half_a_purchase(int count)
    {
        // Without a cooldown nothing delays a save, so a half-finished purchase would have every
        // chance to reach the disk.
        using var game = new TestGame().With<GameCoreConfig>(core => core.SaveDataCooldown = 0).Start();
        game.Give(100);
        var before = OnDisk();
        // Registered before the purchase, it samples the disk while the coins are being taken. The
        // single sample must still show the old coins and the old level.
        var midway = game.WrittenWhilePaying(InventoryType.Coin, OnDisk);

        var bought = BuyPower(game, Read(game), count)!;

        Assert.Equal([before], midway);
        Assert.Equal((bought.Coins, count), OnDisk());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_in_the_middle_of_a_level_keeps_its_coins_and_a_crash_adds_none(bool crash)
    {
        using var game = new TestGame().Start();
        game.Give(100);
        game.Restart().Play();
        game.Get<CannonManager>().SetAllCannonsGhost("test");
        // Plays in steps of one second, for at most 60, and stops as soon as a coin has come in.
        for (var seconds = 0; seconds < 60 && game.Balance() == 100; seconds++)
            game.Driver.Autoplay(1);
        var earned = game.Balance();
        Assert.True(earned > 100, "No coin was collected.");

        game.Restart(crash);

        // An orderly close must keep exactly what was earned. After a crash anything from the
        // initial 100 up to that amount is accepted.
        Assert.InRange(game.Balance(), crash ? 100 : earned, earned);
    }

    static (long Coins, int Power) OnDisk() => (Purse.OnDisk(), ((UpgradeData)RecordStorage.Read(typeof(UpgradeData))).Get(Weapon));

    static Books? BuyPower(TestGame game, Books books, int count)
    {
        var upgrades = game.Get<UpgradeManager>();
        // Adds up the single prices instead of using GetNextUpgradePrice, so a bundle that charges
        // another total shows up in the comparison. With power 4 and count 3 it sums levels 4, 5
        // and 6.
        var price = Enumerable.Range(books.Power, count).Sum(level => (long)upgrades.CalculatePrice(Weapon, level));
        if (price > books.Coins)
            return null;
        if (count == 1)
            upgrades.Upgrade(Weapon);
        else
            upgrades.UpgradeSeveralTimes(Weapon, count, upgrades.GetNextUpgradePrice(Weapon, count));
        return books with { Coins = books.Coins - price, Power = books.Power + count };
    }

    static Books? BuyTier(TestGame game, Books books)
    {
        const int Price = 60;
        if (books.Diamonds < Price || books.Tier == AItem.MaxLevel)
            return null;
        // UpgradeItem gets an empty price, so the diamonds are taken separately. The shared save
        // keeps both changes together, or a crash in between could cost diamonds without raising
        // the tier.
        using (game.Get<PlayerDataManager>().SaveTogether())
        {
            game.Give(-Price, InventoryType.Diamond);
            game.Get<ItemsManager>().UpgradeItem(Cannon(game), new Currencies<string>(), balance: 0);
        }
        return books with { Diamonds = books.Diamonds - Price, Tier = books.Tier + 1 };
    }

    /// <summary>
    /// Single throws unless the player owns exactly one weapon, so these tests must not add
    /// another.
    /// </summary>
    static WeaponItem Cannon(TestGame game) => game.Get<ItemsManager>().GetAllItems<WeaponItem>().Single();

    static Books Read(TestGame game) =>
        new(
            game.Balance(),
            game.Balance(InventoryType.Diamond),
            game.Get<UpgradeManager>().GetUpgradeLevel(Weapon),
            Cannon(game).GetLevel()
        );

    /// <summary>
    /// As a record it compares by value, which the Equal and Contains checks above rely on.
    /// </summary>
    sealed record Books(long Coins, long Diamonds, int Power, int Tier);
}
