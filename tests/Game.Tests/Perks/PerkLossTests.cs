/*
 * Takes a run with perks through defeat, revive, giving up and restart, and checks which perks,
 * bonuses and diamonds are left. The constructor starts the game and gives 100 diamonds, so a
 * balance below that shows what was paid. PlayWith fills the run and enters a level without balls.
 * GiveUp then opens the offer to buy perks back, whose cards the tests tap or press, while Revive
 * continues the level instead.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.Shared;
using static Tumbrix.Gameplay.Perks.PerkRarity;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>What a revive, a game over and a level without perks do to a run.</summary>
public sealed class PerkLossTests : PerkTest
{
    public PerkLossTests()
    {
        StartAt();
        Game.Give(100, InventoryType.Diamond);
    }

    /// <summary>
    /// Looked up anew at each use, so it works only while the popup is open, which means after
    /// GiveUp.
    /// </summary>
    PerksLostPopup Offer => Ui.GetScreen<PerksLostPopup>()!;

    LevelParametersConfig Rules => Game.Get<RemoteConfigsManager>().LevelTypeConfig.Find(LevelType.Default)!;

    [Fact]
    public void A_revive_gives_the_run_back_and_a_second_loss_without_an_offer_ends_it()
    {
        PlayWith(4, PerkType.ExtraDamage);
        // Read while all four perks are at work, as the measure for the bonus after the loss.
        float factor = DamageFactor;

        Game.Lose();
        // A loss empties the run's list at once, but the damage bonus stays until the game is
        // over. That is why the two are checked apart.
        Assert.Empty(Run.Perks);
        Assert.Equal(factor, DamageFactor);
        Revive();
        Assert.Equal(4, Run.Perks.Count);
        Assert.Equal(7, Run.LevelsPassed);
        // Entering GameOver directly skips the offer, so the perks must go without any purchase
        // being reported.
        Enter(GameState.GameOver);
        Driver.Until(Ui.IsShown<GameOverPanel>, seconds: 5);

        Assert.Empty(Run.Perks);
        Assert.Equal(1, DamageFactor);
        Assert.Empty(Reported("perk_regain"));
    }

    [Fact]
    public void Perks_are_bought_back_at_rising_prices_and_the_others_are_lost_once()
    {
        PlayWith(4, PerkType.ExtraDamage);
        Game.Lose();
        Revive();
        GiveUp();

        Driver.Tap("Perk1/Button");
        // The first card is pressed again after it was bought. A second charge or a second count
        // would spoil the balance and the factor below.
        Offer.Cards[0].Press();
        Driver.Tap("Perk2/Button");
        Driver.Until(Ui.IsShown<GameOverPanel>, seconds: 5);

        // Two of the four perks may be kept, for 20 and 40 diamonds.
        Assert.Equal(40, Game.Balance(InventoryType.Diamond));
        // Bonuses add up and don't multiply, so two kept perks give one plus twice the bonus of
        // one.
        Assert.Equal(1 + 2 * Perks.GetPerkBonus(Perk(PerkType.ExtraDamage)), DamageFactor, tolerance: 0.001f);
        Assert.Single(Reported("perk_lost"));
        Assert.Equal(2, Assert.Single(Reported("perk_regain")).Context["perks_regained"]);
    }

    [Fact]
    public void Nothing_can_be_bought_once_the_player_has_let_go()
    {
        PlayWith(4, PerkType.ExtraDamage);
        GiveUp();

        Driver.Tap("PERKS_LET_GO");
        // The card is pressed directly, without the driver looking for it on the screen, to reach
        // it after the choice to let go.
        Offer.Cards[0].Press();
        Driver.Until(Ui.IsShown<GameOverPanel>, seconds: 5);

        Assert.Empty(Run.Perks);
        Assert.Equal(100, Game.Balance(InventoryType.Diamond));
    }

    [Fact]
    public void A_perk_is_locked_until_what_it_needs_has_been_kept()
    {
        // The huge weight makes a rare perk all but certain to be picked, so the test doesn't hang
        // on chance.
        Game.Get<RemoteConfigsManager>().PerksLostConfig.PerksWeights[Rare] = 1e9f;
        Take(PerkType.FlameUpgrade);
        Take(PerkType.FlameMissile);
        PlayWith(2, PerkType.ExtraDamage);
        GiveUp();

        // The second card depends on the first. Tapping its icon names what is missing, and buying
        // the first card gives the second one its price.
        Assert.Equal(RewardButtonState.Locked, Offer.Cards[1].State);
        Driver.Tap("Perk2/PerkIcon");
        Driver.Expect("PERK_NEEDS_FIRST");
        Ui.Close<PerkDependenciesNestedPopup>();
        Driver.Tap("Perk1/Button");

        Assert.Equal(RewardButtonState.Diamond, Offer.Cards[1].State);
    }

    [Fact]
    public void A_helper_that_is_bought_back_comes_back_alone()
    {
        PlayWith(3, PerkType.ExtraCannonWeaponDefault);
        GiveUp();

        Driver.Tap("Perk1/Button");
        Driver.Until(Ui.IsShown<GameOverPanel>, seconds: 5);
        Enter(GameState.Waiting);

        // The main cannon and one helper make two. The two helpers that weren't bought back must
        // not return with the third.
        Assert.Equal(2, Game.Get<CannonManager>().GetAllCannons().Count);
    }

    [Fact]
    public void A_perk_that_expires_lasts_no_longer_for_being_bought_back()
    {
        PlayWith(3, PerkType.InvulnerabilityForLevels);
        GiveUp();
        Driver.Tap("Perk1/Button");
        Driver.Until(Ui.IsShown<GameOverPanel>, seconds: 5);
        Enter(GameState.Waiting);

        // A single win after the purchase has to end the perk. A count begun afresh by the
        // purchase could carry it further.
        PlayEmptyLevel();
        Enter(GameState.LevelComplete);

        Assert.Empty(Run.Perks);
    }

    [Fact]
    public void A_revive_names_its_perk_bonuses_and_they_last_until_the_level_ends()
    {
        DropData bonus = new(LevelDropType.PerkExtraDamage, 0.25f);
        Game.Get<RemoteConfigsManager>().ProgressiveReviveConfig.ReviveRewards = [new() { Rewards = [bonus, bonus] }];
        PlayEmptyLevel();
        Game.Lose();
        // Set by hand after the loss, because the title of the bonus is worded by the reason for
        // the defeat.
        Levels.Model!.LevelEndReason = LevelEndReason.Lava;

        Driver.Tap("ReviveBonusView");
        Driver.Expect("Your lava bonus");
        Driver.Expect("All damage +25% x2 (50% in total)");
        Revive();
        // Two equal bonuses of 0.25 are shown as one line but both count: 1 + 0.25 + 0.25 = 1.5.
        Assert.Equal(1.5f, DamageFactor);
        Enter(GameState.LevelComplete);

        Assert.Equal(1, DamageFactor);
    }

    /// <summary>
    /// The first purchase costs 20 diamonds, hence 80 of 100. Without one, the restart must not
    /// bring any perk back.
    /// </summary>
    [Theory, InlineData(false, 0, 100), InlineData(true, 1, 80)]
    public void Closing_the_game_after_a_loss_rescues_only_what_was_paid_for(bool buysOne, int perks, long diamonds)
    {
        PlayWith(4, PerkType.ExtraDamage);
        Game.Lose();
        if (buysOne)
        {
            Game.Signal<RetryRequestedSignal>().Dispatch();
            Driver.Tap("Perk1/Button");
        }

        Game.Restart();

        Assert.Equal(perks, Run.Perks.Count);
        Assert.Equal(diamonds, Game.Balance(InventoryType.Diamond));
    }

    [Theory, InlineData(GameState.GameOver), InlineData(GameState.LevelComplete)]
    public void In_a_level_without_perks_the_run_rests_and_what_is_picked_up_ends_with_it(GameState end)
    {
        Rules.UsePerks = false;
        Take(PerkType.Missile);
        PlayWith(3, PerkType.ExtraDamage);
        Assert.Equal(1, DamageFactor);
        Assert.Equal(0, Game.Get<CannonManager>().GetActiveMissileLaunchersCount());

        // Unlike the perks taken before, this one works in the level at once, and it lasts through
        // a loss and a revive.
        Take(PerkType.ExtraCannon, Snake);
        Game.Lose();
        Revive();
        Assert.Equal(2, Game.Get<CannonManager>().GetAllCannons().Count);
        Enter(end);
        Enter(GameState.Waiting);

        Assert.Single(Game.Get<CannonManager>().GetAllCannons());
        // The missile perk and the three damage perks are left. The extra cannon was never part of
        // the lasting run.
        Assert.Equal(4, Run.Perks.Count);
        Assert.True(DamageFactor > 1);
        Assert.Equal(1, Game.Get<CannonManager>().GetActiveMissileLaunchersCount());
    }

    /// <summary>
    /// Adds the perks one call at a time with claim times from 1 to count, each at the first rarity
    /// its kind is configured with. LevelsPassed is set first because every perk copies it.
    /// </summary>
    void PlayWith(int count, PerkType kind)
    {
        Run.LevelsPassed = 7;
        var rarity = Game.Get<RemoteConfigsManager>().PerksConfig.Of(kind).BonusSettings[0].Rarity;
        for (int claimed = 1; claimed <= count; claimed++)
            Perks.TryAddPerks([
                new()
                {
                    Type = kind,
                    Rarity = rarity,
                    ClaimTime = claimed,
                    ConsecutiveLevelsPassed = Run.LevelsPassed,
                },
            ]);
        PlayEmptyLevel();
    }

    void Revive()
    {
        Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, 0);
        Driver.Wait(1);
    }

    /// <summary>
    /// Enters the second chance state itself, so a test needn't lose the level first. The wait
    /// gives the offer time to open.
    /// </summary>
    void GiveUp()
    {
        Enter(GameState.SecondChance);
        Game.Signal<RetryRequestedSignal>().Dispatch();
        Driver.Wait(0.5f);
    }
}
