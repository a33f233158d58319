/*
 * Checks when a drop is paid, how it leaves the field and what is kept after a win, a restart or a
 * crash. A test opens an empty level with PlayEmpty, makes drops through Manager, then lets the
 * cannon take them (OnCannon) or sends the collect signal itself (Touch). Coins and Drops are
 * checked separately because a touched coin is paid at once but stays in Drops until its flight
 * ends. Driver moves the game on between the steps, so the waits decide which phase of a drop is
 * tested.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Loot;

namespace Tumbrix.Game.Tests.Drops;

public sealed class CollectingTests : DropTest
{
    long PowerUpsCollected => Game.Get<StatManager>().GetStat(StatType.PowerUpsCollected);

    [Fact]
    public void A_coin_that_touches_the_cannon_is_paid_at_once_and_flies_to_the_counter()
    {
        PlayEmpty();
        Manager.CreateCoinDrop(OnCannon, 25);
        // The reference is taken now because the coin will have left Drops by the time its final
        // position is compared with the counter.
        var coin = Drops[0];
        Driver.Step(3);
        Assert.Equal((25, 25), (Coins, Game.Get<LevelResourceManager>().CollectedInLevelCoins));

        Driver.Until(() => Drops.Count == 0, seconds: 1.1f);
        var counter = Game.Get<InventoryHudController>().CoinsTransform;
        Assert.InRange(Vector2.Distance(coin.Transform.Position.AsVector2(), counter.Position.AsVector2()), 0, 0.01f);
        Assert.Equal(25, Coins);
    }

    [Fact]
    public void A_coin_taken_in_its_last_moment_finishes_its_flight_and_leaves_its_next_life_alone()
    {
        PlayEmpty();
        var coin = CoinAside(5);
        // A coin is still there after 9.9 seconds and gone after 10.15 in the tests below, so this
        // touch comes just before expiry.
        Driver.Wait(9.8f);
        Touch(coin);
        // The second touch and the timeout signal both reach a coin that is already flying.
        // Neither may pay again or end the flight, so the balance stays 5 and the coin is still
        // listed 0.6 seconds later, with its blinking stopped at full alpha.
        Touch(coin);
        Game.Signal<DropTimeoutSignal>().Dispatch(coin);
        Driver.Wait(0.6f);
        Assert.Equal([coin], Drops);
        Assert.Equal(1, coin.Icon.Alpha);

        Driver.Wait(0.5f);
        // The flight is over 1.1 seconds after the touch, and the pool hands out the same object.
        // The checks below rely on this reuse: a tween or timer left from the first life would
        // remove or shrink the new coin.
        Assert.Same(coin, CoinAside(1));
        Driver.Wait(3);
        Assert.Equal([coin], Drops);
        Assert.Equal((5, 1f), (Coins, coin.Transform.LocalScale.X));
    }

    [Fact]
    public void A_coin_blinks_and_expires_and_is_then_worth_nothing()
    {
        PlayEmpty();
        var coin = CoinAside(5);
        Driver.Wait(7.9f);
        Assert.Equal(1, coin.Icon.Alpha);
        // At 8.15 seconds the blinking has begun, which shows as an alpha below 0.6. Two seconds
        // later the coin has expired, and a touch on the old reference must pay nothing.
        Driver.Wait(0.25f);
        Assert.True(coin.Icon.Alpha < 0.6f);
        Driver.Wait(2);
        Touch(coin);
        Assert.Empty(Drops);
        Assert.Equal(0, Coins);
    }

    [Fact]
    public void Leaving_a_level_clears_lying_and_flying_coins_for_good()
    {
        PlayEmpty();
        var lying = CoinAside(1);
        var flying = CoinAside(5);
        Touch(flying);
        Driver.Wait(0.3f);
        Enter(GameState.Waiting);
        // The flying coin was paid its 5 at the first touch. A late payment for the lying coin
        // would make the balance 6, and a second one for the flying coin would make it 10.
        Touch(lying);
        Touch(flying);

        // New coins show whether an old flight still acts on the field: they must stay low where
        // they fell, and both must remain.
        CoinAside(25);
        CoinAside(25);
        Driver.Wait(2);
        Assert.Equal(5, Coins);
        Assert.All(Drops, drop => Assert.InRange(drop.Transform.Position.Y, 0, 0.4f));
        Assert.Equal(2, Drops.Count);
    }

    /// <summary>
    /// The touched coin gives 5 in both cases. The 25 still lying on the field are added on closing
    /// only if the level was won, which makes 30.
    /// </summary>
    [Theory]
    [InlineData(true, 30)]
    [InlineData(false, 5)]
    public void Closing_the_game_keeps_the_coins_that_lie_in_a_won_level(bool isWon, long kept)
    {
        PlayEmpty();
        Touch(CoinAside(5));
        CoinAside(25);
        if (isWon)
            Levels.CompleteLevel();

        Game.Restart();

        Assert.Equal(kept, Coins);
    }

    /// <summary>
    /// Right after the win only the touched 5 are in the balance. Three seconds later the 10 and 15
    /// have come in too, which makes 30. The crash must change neither the balance nor the step to
    /// the next level.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(3, 30)]
    public void A_crash_on_the_victory_screen_keeps_the_level_and_the_coins_that_have_come_in(float seconds, long kept)
    {
        PlayEmpty();
        int level = Levels.LevelNumber;
        Touch(CoinAside(5));
        CoinAside(10);
        CoinAside(15);
        Levels.CompleteLevel();
        Driver.Wait(seconds);
        Assert.Equal((GameState.LevelComplete, kept), (Game.State, Coins));

        Game.Restart(crash: true);

        Assert.Equal((level + 1, kept), (Levels.LevelNumber, Coins));
    }

    [Fact]
    public void A_coin_that_came_during_the_offer_of_a_revive_is_collected_after_it()
    {
        PlayEmpty();
        Enter(GameState.SecondChance);
        Manager.CreateCoinDrop(OnCannon, 5);
        // Without its starting speed the coin stays over the cannon, so it is the game state that
        // holds back the payment, not a missed contact.
        Drops[0].Motion.Velocity = default;
        Driver.Step(4);
        Assert.Equal(0, Coins);
        Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Free, default);
        Driver.Wait(0.2f);
        Assert.Equal(5, Coins);
    }

    /// <summary>
    /// The three waits leave the level at once, while the loot is still being drawn in, and after
    /// it has arrived. The totals must be the same each time: 5 + 25 coins, one diamond, one star,
    /// one cup and 3 shards.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    [InlineData(3)]
    public void A_won_level_gives_its_loot_once_however_soon_it_is_left_and_discards_the_rest(float secondsUntilLeft)
    {
        PlayEmpty();
        CoinAside(5);
        Touch(CoinAside(25));
        Manager.CreateDiamondDrop(Aside);
        Manager.CreateStarDrop(Aside);
        Manager.CreateCupDrop(Aside);
        Manager.CreateShardDrop(Aside, LevelDropType.ShardWeaponSaw, 3);
        Manager.CreatePowerUpDrop(Aside, PowerUpType.Freeze, 1);
        Manager.CreateItemDrop(Aside, LevelDropType.WeaponSaw);
        InventoryType[] kinds =
        [
            InventoryType.Coin,
            InventoryType.Diamond,
            InventoryType.Star,
            InventoryType.Cup,
            InventoryType.ShardWeaponSaw,
        ];
        // Diamonds are compared with the balance before the win, while the other kinds are
        // expected to start from zero.
        long diamonds = Game.Balance(InventoryType.Diamond);

        Levels.CompleteLevel();
        Driver.Wait(secondsUntilLeft);
        Enter(GameState.Waiting);
        Driver.Wait(3);

        Assert.Equal([30, diamonds + 1, 1, 1, 3], kinds.Select(kind => Game.Balance(kind)));
        Assert.Equal(0, PowerUpsCollected);
        Assert.Empty(Drops);
    }

    [Fact]
    public void The_sweep_takes_stars_at_once_pulls_coins_to_the_cannon_and_discards_prizes()
    {
        PlayEmpty();
        CoinAside(5);
        Touch(CoinAside(25));
        Manager.CreateStarDrop(Aside);
        Manager.CreatePowerUpDrop(Aside, PowerUpType.Freeze, 1);
        Manager.SetAllDropsToPlayer();
        // The second sweep must not pay the star again. Two drops remain, the flying coin and the
        // swept one, and the balance is still 25 because a swept coin is paid only when it reaches
        // the cannon.
        Manager.SetAllDropsToPlayer();
        Assert.Equal((2, 25, 1), (Drops.Count, Coins, Game.Balance(InventoryType.Star)));

        Driver.Until(() => Drops.Count == 0, seconds: 2);
        var level = Game.Get<LevelResourceManager>();
        // The star went into the balance above, yet the level's own star count stays 0, whereas
        // swept coins are counted in both places.
        Assert.Equal((30, 30, 0), (Coins, level.CollectedInLevelCoins, level.CollectedInLevelStars));
    }

    [Fact]
    public void A_won_level_draws_a_bouncing_charge_in_and_starts_no_more_power_ups()
    {
        PlayEmpty();
        Manager.SpawnBounceDrop(new(0, 8, 0), new(), value: 1);
        Levels.CompleteLevel();
        // This power-up is made on the cannon after the win, so it would be collected at once if
        // winning did not stop that.
        Manager.CreatePowerUpDrop(OnCannon, PowerUpType.GhostCannon, 1);

        Driver.Until(() => Drops.Count == 0, seconds: 3.5f);

        Assert.Equal((false, 0), (Game.Get<PowerUpManager>().IsPowerUpActive(PowerUpType.GhostCannon), PowerUpsCollected));
    }

    [Fact]
    public void A_swept_coin_does_not_expire_on_its_way()
    {
        PlayEmpty();
        CoinAside(5);
        // The sweep starts at 9.9 seconds and the coin is checked at 10.9, well past the age at
        // which a lying coin is gone.
        Driver.Wait(9.9f);
        Manager.SetAllDropsToPlayer();
        Driver.Wait(1);
        Assert.Equal(5, Game.Get<LevelResourceManager>().CollectedInLevelCoins);
    }

    [Fact]
    public void Collected_coins_survive_a_restart()
    {
        PlayEmpty();
        Touch(CoinAside(100));
        Game.Restart();
        Assert.Equal(100, Coins);
    }

    [Fact]
    public void Quick_coins_climb_in_pitch()
    {
        PlayEmpty();
        // Each pause follows its coin. The first three coins come 0.1 seconds apart and climb from
        // 1 to 1.02; the 0.3 seconds after the third start the fourth at 1 again.
        float[] pauses = [0.1f, 0.1f, 0.3f, 0];
        List<float> pitches = [];
        foreach (float pause in pauses)
        {
            Touch(CoinAside(1));
            pitches.Add(MathF.Round(Sound.Voices.Last(voice => voice.Clip == "Coin").Pitch, 2));
            Driver.Wait(pause);
        }
        Assert.Equal([1, 1.01f, 1.02f, 1], pitches);
    }

    [Fact]
    public void With_the_loot_screen_a_coin_is_paid_without_a_flight()
    {
        // The config is changed before the level opens. The coin must then be gone straight after
        // the touch, without a single step of the driver.
        Game.With<LevelLootConfig>(loot => loot.IsEnabled = true);
        PlayEmpty();
        Touch(CoinAside(5));
        Assert.Equal((5, 0), (Coins, Drops.Count));
    }

    [Fact]
    public void A_repair_kit_without_a_bridge_is_only_counted()
    {
        PlayEmpty();
        Manager.CreateBridgeRepairKitDrop(OnCannon, 0.25f);
        Driver.Step(3);
        Assert.Equal((1, 0), (Manager.HealingHitDroppedOnLevel, Drops.Count));
    }

    /// <summary>
    /// The drop is used up in both cases, but an unowned saw leaves the default weapon active.
    /// </summary>
    [Theory]
    [InlineData(true, WeaponType.Saw)]
    [InlineData(false, WeaponType.Default)]
    public void A_weapon_drop_switches_to_that_weapon_if_it_is_owned(bool isOwned, WeaponType expected)
    {
        PlayEmpty();
        if (isOwned)
            Game.Get<ItemsManager>().AddWeaponItem((int)WeaponType.Saw);
        Manager.CreateItemDrop(OnCannon, LevelDropType.WeaponSaw);
        Driver.Step(3);
        Assert.Equal(((int)expected, 0), (Game.Get<WeaponsManager>().ActiveWeapon!.WeaponData.WeaponID, Drops.Count));
    }
}
