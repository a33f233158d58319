/*
 * Checks what bursting balls leave behind: the coins planned for a level, prizes from power-up
 * balls, carried drops, map metal, boss coins and repair kits. Tests either play a whole level or
 * empty the field and kill balls one at a time, then compare the drops lying there or the coins
 * collected. The bag of power-ups behind Manager decides which prize is due, and its content comes
 * from DropConfigs, so this configuration is set before play begins. BurstPrize, Promise and
 * Strike at the end prepare prizes and carry out the ways of dying.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Drops;

public sealed class BallLootTests : DropTest
{
    // Random diamonds would change the drops that the tests count, and so would coins from power-ups.
    public BallLootTests() =>
        Game.With<PowerUpDropsConfig>(drops =>
        {
            drops.DiamondDropFromBallChancePercent = 0;
            drops.DropConfigs = new() { [PowerUpType.GhostCannon] = 1 };
        });

    /// <summary>
    /// Left out are None and the types that do not become a plain PowerUpDrop: coins and diamonds
    /// are paid out directly, and the repair kit has a drop class of its own.
    /// </summary>
    public static TheoryData<PowerUpType> PowerUps =>
        [.. Enum.GetValues<PowerUpType>().Except([PowerUpType.None, PowerUpType.Coins, PowerUpType.Diamonds, PowerUpType.BridgeRepairKit])];

    /// <summary>
    /// The ways in which balls can die, since the coins of a level must not depend on the order of
    /// the bursts or on several in one frame.
    /// </summary>
    public enum Death
    {
        OneByOne,
        AllAtOnce,
        HitTwice,
        BigOnesFirst,
        Shot,
    }

    [Theory]
    [InlineData(1, Death.Shot)]
    [InlineData(1, Death.OneByOne)]
    [InlineData(3, Death.AllAtOnce)]
    [InlineData(12, Death.HitTwice)]
    [InlineData(27, Death.BigOnesFirst)]
    [InlineData(63, Death.AllAtOnce)]
    [InlineData(250, Death.OneByOne)]
    public void The_coins_of_a_level_add_up_to_its_plan(int level, Death death)
    {
        // Coins must not vanish before they are collected, or the sum at the end would fall short
        // of the plan.
        Game.With<GameCoreConfig>(core => core.DropLifetime = 1000);
        Play(level, LevelType.Default);
        int planned = Levels.BallsCoinsDict.Values.Sum();
        Assert.Equal(Levels.LevelCoinsReward, planned);

        // The bound only stops an endless run; the check of the level number after the loop tells
        // whether the level was really finished.
        for (int round = 0; round < 5000 && Levels.LevelNumber == level; round++)
        {
            Strike(death);
            Driver.Step(6);
        }
        Assert.Equal(level + 1, Levels.LevelNumber);
        Driver.Until(() => Drops.Count == 0, seconds: 6);

        Assert.Equal(planned, Coins);
    }

    [Fact]
    public void Each_threshold_is_split_on_its_own_and_paid_once_and_only_by_balls_that_count()
    {
        // The keys of the plan are counts of burst balls. The bystander does not count, so 6 stays
        // 6 and nothing drops. The next ball makes 7 and pays both 3 and 7, each in its own coins:
        // 40 as 25+5+5+5 and 60 as 25+25+5+5. The eighth ball pays nothing, and the 1 at key 9 is
        // not reached.
        PlayEmpty();
        var plan = Levels.BallsCoinsDict;
        plan.Clear();
        plan[3] = 40;
        plan[7] = 60;
        plan[9] = 1;
        Levels.Model!.BlastedBallCount = 6;
        var bystander = Spawn();
        bystander.Model.UseForScore = false;
        Kill(bystander);
        Assert.Empty(Drops);

        Kill(Spawn());
        Kill(Spawn());
        Assert.Equal([25, 5, 5, 5, 25, 25, 5, 5], CoinsOnField);
    }

    [Theory]
    [MemberData(nameof(PowerUps))]
    public void A_prize_ball_leaves_its_power_up_which_starts_when_collected(PowerUpType type)
    {
        BurstPrize(type);
        var drop = Assert.IsType<PowerUpDrop>(Assert.Single(Drops));
        Assert.Equal(type, drop.PowerUpType);
        Touch(drop);
        // The second touch must not count again, as the statistic of 1 shows.
        Touch(drop);
        Assert.True(Game.Get<PowerUpManager>().IsPowerUpActive(type), $"PowerUpsBindings has no controller for {type}.");
        Assert.Equal(1, Game.Get<StatManager>().GetStat(StatType.PowerUpsCollected));
    }

    [Theory]
    [MemberData(nameof(PowerUps))]
    public void A_power_up_that_a_ball_carries_has_a_picture_and_a_word_of_its_own(PowerUpType type)
    {
        PlayEmpty();
        var ball = Spawn();
        var carried = Game.Get<EnumMappings>().GetMapping(type)?.LevelDropType ?? LevelDropType.None;
        var info = Game.Get<LevelDropTypeCollection>().GetInfo(carried);
        Assert.True(info is not null, $"{type} lacks its row in EnumMappings.json or in LevelDropTypeCollection.json.");
        // The drop has to be added before the kill, because the burst hands out what the model
        // carries.
        ball.Model.AddDrops([new(carried, 1)]);
        Kill(ball);

        var drop = Assert.IsType<PowerUpDrop>(Assert.Single(Drops));
        Assert.Equal((type, info.SpriteName), (drop.PowerUpType, drop.Icon.Sprite?.Name));
        Touch(drop);
        string word = Localization.ToUpper(Localization.GetTranslation(info.TranslationKey));
        Assert.Contains(Scene.All<FloaterFxComponent>(), floater => floater.Text.Value == word);
    }

    [Fact]
    public void A_coin_prize_pays_a_level_income_and_then_rests_for_some_levels()
    {
        // With a multiplier of 1 the prize equals the income of the level, cut to a whole number.
        Game.With<EconomyConfig>(economy => economy.CoinPowerUpMultiplier = 1);
        BurstPrize(PowerUpType.Coins);
        Assert.Equal((int)Levels.CurrentLevelCoins, CoinsOnField.Sum());
        // Two levels later the prize still rests; the third level allows it again.
        Game.Record<LevelData>().Level += 2;
        Assert.False(Game.Get<EconomyManager>().CanSpawnCoinPowerUpBall());
        Game.Record<LevelData>().Level++;
        Assert.True(Game.Get<EconomyManager>().CanSpawnCoinPowerUpBall());
    }

    [Fact]
    public void A_shower_of_diamonds_ends_with_its_level()
    {
        Game.With<PowerUpDropsConfig>(drops => drops.DiamondsAmountFormula = "40");
        BurstPrize(PowerUpType.Diamonds);
        Driver.Wait(0.25f);
        // Some 10 of the 40 diamonds are out after a quarter of a second, so they come one after
        // another and the rest is still due when the state changes.
        Assert.InRange(Drops.OfType<DiamondDrop>().Count(), 9, 11);
        Enter(GameState.Waiting);
        Driver.Wait(1);
        Assert.Empty(Drops);
    }

    [Fact]
    public void A_battle_on_the_map_passes_over_coins_and_brings_the_next_prize()
    {
        Game.With<PowerUpDropsConfig>(drops => drops.DropConfigs = new() { [PowerUpType.Coins] = 1, [PowerUpType.Freeze] = 1 });
        Play(12, LevelType.MapEvent);
        // Spawning stops before the field is cleared, so that the forced prize ball is the only
        // one.
        Spawner.StopSpawning();
        Spawner.ClearBalls();
        Promise(PowerUpType.Coins);
        // A forced spawn may pass over a prize that does not fit the level, so up to three
        // attempts are made.
        for (int attempt = 0; attempt < 3 && Balls.Count == 0; attempt++)
            Spawner.ForceSpawnPowerUpBall();
        Kill(Assert.Single(Balls));
        Assert.Equal(PowerUpType.Freeze, Assert.IsType<PowerUpDrop>(Assert.Single(Drops)).PowerUpType);
    }

    [Fact]
    public void A_prize_ball_leaves_what_it_shows_even_when_another_prize_is_due_by_then()
    {
        Game.With<PowerUpDropsConfig>(drops => drops.DropConfigs = new() { [PowerUpType.Coins] = 1, [PowerUpType.Freeze] = 1 });
        PlayEmpty();
        Promise(PowerUpType.Coins);
        var ball = Spawn(type: BallType.PowerUp, prize: PowerUpType.Coins);
        // The bag now promises another prize than the ball was made with, and the ball must still
        // pay its own.
        Promise(PowerUpType.Freeze);
        Kill(ball);
        Assert.NotEmpty(CoinsOnField);
    }

    /// <summary>
    /// Two Freeze and one Coins make a bag of three, so twelve deals are four full bags. Within a
    /// bag the order is free, hence the sorting. Asking twice in a row must give the same answer
    /// until the reset draws the next one.
    /// </summary>
    [Fact]
    public void The_bag_keeps_its_promise_and_deals_each_of_its_power_ups_before_any_comes_again()
    {
        Game.With<PowerUpDropsConfig>(drops => drops.DropConfigs = new() { [PowerUpType.Freeze] = 2, [PowerUpType.Coins] = 1 }).Start();
        List<PowerUpType> dealt = [];
        for (int i = 0; i < 12; i++)
        {
            dealt.Add(Manager.GetCurrentPowerUpType());
            Assert.Equal(dealt[^1], Manager.GetCurrentPowerUpType());
            Manager.ResetCurrentPowerUp();
        }
        Assert.All(dealt.Chunk(3), round => Assert.Equal([PowerUpType.Freeze, PowerUpType.Freeze, PowerUpType.Coins], round.Order()));
    }

    [Theory]
    [InlineData(LevelDropType.Coin, typeof(CoinDrop))]
    [InlineData(LevelDropType.Diamond, typeof(DiamondDrop))]
    [InlineData(LevelDropType.Freeze, typeof(PowerUpDrop))]
    [InlineData(LevelDropType.BridgeRepairKit, typeof(BridgeRepairKitDrop))]
    [InlineData(LevelDropType.ShardSpectral, typeof(ShardDrop))]
    [InlineData(LevelDropType.AbilityTurret, typeof(ItemDrop))]
    [InlineData(LevelDropType.PerkMissile, typeof(PerkDrop))]
    [InlineData(LevelDropType.PerkExtraDamageForLevels, null)]
    [InlineData(LevelDropType.PiggyCoin, null)]
    public void A_ball_leaves_what_it_carries(LevelDropType type, Type? kind)
    {
        PlayEmpty();
        var ball = Spawn();
        ball.Model.AddDrops([new(type, 1)]);
        Kill(ball);
        Driver.Step(2);
        // SingleOrDefault throws on more than one drop, so this also checks the count; null stands
        // for types that leave nothing.
        Assert.Equal(kind, Drops.SingleOrDefault()?.GetType());
        Assert.All(Drops, drop => Assert.Equal(type, drop.DropData.LevelDropType));
    }

    [Fact]
    public void Metal_drops_once_after_each_of_its_steps_and_comes_to_the_battles_reward()
    {
        Game.With<MapEventConfig>(map => map.BattleReward = [243]);
        Game.With<PowerUpDropsConfig>(drops => drops.ProgressDropConfigs[InventoryType.MapMetal].UsualLevelDropProgress = [0.25f, 0.5f]);
        PlayEmpty();
        Levels.LevelParametersConfig.DropTypes = [LevelDropType.MapMetal];
        var length = Levels.LevelTotalSmallBallsCount;
        List<int> droppedAt = [];
        for (int ball = 1; ball <= length; ball++)
        {
            Kill(Spawn());
            // A ball is noted only when the number of drops has grown past the notes taken so far.
            if (Drops.Count > droppedAt.Count)
                droppedAt.Add(ball);
        }
        // The step has to be passed, not just reached: with 100 balls, metal would come at the
        // 26th and the 51st. Both drops together are worth the 243 of the battle.
        Assert.Equal([length / 4 + 1, length / 2 + 1], droppedAt);
        Assert.Equal(243, Drops.Sum(drop => drop.DropData.Value));
    }

    [Fact]
    public void With_the_bridge_defence_a_boss_pays_once_for_each_step_of_its_health_and_all_again_at_its_death()
    {
        Game.With<BridgeDefenceConfig>(bridge => bridge.IsDefenceEnabled = true);
        PlayEmpty();
        Levels.GenerateLevel(LevelType.BossEight);
        Levels.Model!.InitialBossHealth = 100;
        int step = Mathf.RoundToInt(0.1f * Levels.LevelCoinsReward);
        // Health only falls here, and coins stay on the field, so each sum covers all steps so
        // far. The second 65 and the 60 pay nothing new; 50 brings the second step.
        foreach (var (health, steps) in new[] { (95, 0), (65, 1), (65, 1), (60, 1), (50, 2) })
        {
            Levels.Model.CurrentBossHealth = health;
            // The health is changed first, because the payment is worked out when this signal
            // arrives.
            Game.Signal<LevelScoreAddedSignal>().Dispatch(1);
            Assert.Equal(steps * step, CoinsOnField.Sum());
        }
        Game.Get<EconomyManager>().SpawnBossCoins(Aside);
        // The death pays the full reward on top of the two steps, without deducting them.
        Assert.Equal(2 * step + Levels.LevelCoinsReward, CoinsOnField.Sum());
    }

    /// <summary>
    /// A cooldown of 25 and one of 0.25 mean the same. Progress starts at 76 percent, which holds
    /// three full quarters, so three kits are due. The first ball brings none and the next three
    /// one each. A cooldown of 0 turns the kits off.
    /// </summary>
    [Theory]
    [InlineData(25, 3)]
    [InlineData(0.25f, 3)]
    [InlineData(0, 0)]
    public void Repair_kits_earned_by_a_leap_of_progress_come_one_with_each_following_ball(float cooldown, int kits)
    {
        Game.With<PowerUpDropsConfig>(drops =>
            drops.BridgeRepairKitDropConfigs[LevelType.Default | LevelType.Dragon] = new()
            {
                TargetCategories = BridgeRepairKitDropTargetCategory.PresetTargets,
                Ranges = [null, new() { FromLevel = 9, DropCooldownPercent = 1 }, new() { DropCooldownPercent = cooldown }],
            }
        );
        PlayEmpty();
        Levels.Model!.BlastedBallCount = (int)MathF.Ceiling(0.76f * Levels.LevelTotalSmallBallsCount);
        for (int ball = 0; ball < 6; ball++)
        {
            Kill(Spawn(level: 1));
            Assert.Equal(Math.Min(ball, kits), Drops.OfType<BridgeRepairKitDrop>().Count());
        }
    }

    void BurstPrize(PowerUpType type)
    {
        Game.With<PowerUpDropsConfig>(drops => drops.DropConfigs = new() { [type] = 1 });
        PlayEmpty();
        Kill(Spawn(level: 2, type: BallType.PowerUp, prize: type));
    }

    /// <summary>
    /// Draws from the bag until the wanted type is due. The type must be in DropConfigs, or the
    /// loop does not end.
    /// </summary>
    void Promise(PowerUpType type)
    {
        while (Manager.GetCurrentPowerUpType() != type)
            Manager.ResetCurrentPowerUp();
    }

    void Strike(Death death)
    {
        if (death == Death.Shot)
        {
            Driver.Autoplay(1);
            return;
        }
        // The victims are copied into an array first, because the list of balls changes as they
        // burst. HitTwice names the same two balls twice, so the second hit meets balls that have
        // already been struck.
        ABallController[] victims = death switch
        {
            Death.OneByOne => [.. Balls.TakeLast(1)],
            Death.BigOnesFirst => [.. Balls.OrderByDescending(ball => ball.Model.Level).Take(1)],
            Death.HitTwice => [.. Balls.Take(2), .. Balls.Take(2)],
            _ => [.. Balls],
        };
        foreach (var ball in victims)
            Damage(ball, int.MaxValue);
    }
}
