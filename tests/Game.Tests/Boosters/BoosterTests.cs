/*
 * Runs the whole path of a booster: stock and diamonds in the wallet, the choice on
 * IntroBoosterPanel, the effect during play and its end. Tests of the choice go through OpenChoice
 * and StartLevel and tap the real buttons, while tests of effects use PlayWith, which starts
 * boosters directly and needs neither wallet nor panel. Stock is checked through Game.Balance,
 * often after a restart, because it has to survive in the save. Effects are measured on dummy
 * balls, whose remaining value shows the damage they took.
 */
using Tumbrix.Game.Tests.Perks;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Boosters.Screens;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.SpawnObjects.HuntersMarks;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Boosters;

/// <summary>Tests picking boosters before a level, and what each booster does in the level.</summary>
public sealed class BoosterTests : PerkTest
{
    /// <summary>An ordinary level at which boosters are already available.</summary>
    const int BoostersLevel = 26;

    BoostersManager Boosters => Game.Get<BoostersManager>();

    /// <summary>
    /// Tapping the shield twice buys it and puts it back, so it is paid for but stays in stock. The
    /// extra cannon remains chosen and is used up when the level starts.
    /// </summary>
    [Fact]
    public void A_booster_that_is_bought_and_put_back_stays_in_stock_and_one_that_is_used_leaves_it()
    {
        Adverts.HasAdverts = false;
        StartAt(BoostersLevel);
        // The shield costs 100, the extra cannon 200.
        Game.Give(300, InventoryType.Diamond);
        OpenChoice();

        Driver.Tap("BoosterShield");
        Driver.Tap("BoosterShield");
        Driver.Tap("BoosterExtraCannon");
        // The second click of a double click doesn't put it back.
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });
        // The 300 diamonds are spent by now, 100 on the shield and 200 on the cannon, so this tap
        // leads to the shop instead of choosing a booster.
        Driver.Tap("BoosterDoubleDamage");
        Assert.True(Ui.IsVisible<ShopInGamePopup>());
        Ui.Close<ShopInGamePopup>(skipTransition: true);
        StartLevel();

        Assert.Equal(0, Game.Balance(InventoryType.Diamond));
        Assert.Equal(1, Game.Balance(InventoryType.BoosterShield));
        Assert.Equal(0, Game.Balance(InventoryType.BoosterExtraCannon));
        Assert.Equal([BoostersType.ExtraCannon], Enum.GetValues<BoostersType>().Where(Boosters.IsBoosterUpActive));
    }

    [Fact]
    public void A_booster_is_grey_for_as_long_as_the_wallet_holds_too_little()
    {
        Adverts.HasAdverts = false;
        StartAt(BoostersLevel);
        OpenChoice();
        // Looks the button up on each call, so that both assertions read its current state. The
        // panel stays open in between, which means that the change of balance itself has to
        // refresh the button.
        bool IsGrey() => Driver.Expect("BoosterShield/Offer").Get<Button>()!.IsOff;
        Assert.True(IsGrey());

        // The shield costs 100 diamonds.
        Game.Give(100, InventoryType.Diamond);

        Assert.False(IsGrey());
    }

    [Fact]
    public void A_ticket_s_booster_survives_closing_the_game_and_the_others_then_cost_diamonds()
    {
        StartAt(BoostersLevel);
        Game.Give(2, InventoryType.Vuvarur);
        var choice = OpenChoice();

        Driver.Tap("BoosterShield");
        // One Vuvarur is still left at this point, yet the boosters not chosen are offered for
        // purchase: a single ticket can be used per choice.
        Assert.All(choice.Buttons.Where(button => !button.IsEquipped), button => Assert.Equal(AvailabilityMode.Purchasable, button.Mode));
        // The game closes before the level starts. The ticket is gone by then, so the shield has
        // to be found in stock or the player would have lost both.
        Game.Restart();

        Assert.Equal(1, Game.Balance(InventoryType.Vuvarur));
        Assert.Equal(1, Game.Balance(InventoryType.BoosterShield));
    }

    [Fact]
    public void The_gift_of_a_bridge_level_has_to_be_taken_and_then_the_level_can_start()
    {
        // One free booster and no intro levels make the gift due at once. The skip button stays
        // away until the gift is taken, so the player can't start without it.
        Game.With<DestroyableFloorConfig>(config => (config.FreeBoostersCount, config.IntroCount) = (1, 0));
        StartAt(BoostersLevel);
        OpenChoice(LevelType.DestroyableFloor);
        Assert.False(Driver.Sees("IntroBoosterPanel/SkipButton"));

        Driver.Tap("BoosterDoubleDamage");
        StartLevel();

        Assert.True(Boosters.IsBoosterUpActive(BoostersType.DoubleDamage));
        Assert.False(Boosters.HaveFreeBoosters);
    }

    /// <summary>
    /// The successor ends up with the larger of the two stocks, not with their sum. With 1 mark and
    /// 3 charges the marks rise to 3 and the charges drop to 0; with 5 marks nothing moves and the
    /// 3 charges remain.
    /// </summary>
    [Theory, InlineData(1, 3, 0), InlineData(5, 5, 3)]
    public void The_stock_of_a_retired_booster_goes_to_its_successor_unless_that_has_more(int marks, long marksAfter, long chargesAfter)
    {
        Game.Start().Give(3, InventoryType.BoosterFastCharge);
        Game.Give(marks, InventoryType.BoosterHuntersMark);

        Game.With<BoostersConfig>(config => config.Boosters = [BoostersType.HuntersMark]).Restart();

        Assert.Equal(marksAfter, Game.Balance(InventoryType.BoosterHuntersMark));
        Assert.Equal(chargesAfter, Game.Balance(InventoryType.BoosterFastCharge));
    }

    [Fact]
    public void The_free_stock_is_given_once()
    {
        // Start hands out the two shields, and Restart loads a save that already has them. A
        // second gift would make four.
        Game.With<BoostersConfig>(config => config.FreeBoosterResourcesCount[BoostersType.Shield] = 2).Start().Restart();

        Assert.Equal(2, Game.Balance(InventoryType.BoosterShield));
    }

    [Theory, InlineData(GameState.GameOver), InlineData(GameState.LevelComplete)]
    public void Boosters_outlast_a_revive_and_end_with_the_level(GameState end)
    {
        PlayWith([.. Enum.GetValues<BoostersType>()]);
        Dummy();
        Driver.Wait(4);
        // Losing and reviving happens within the same level, so the stronger damage and the second
        // cannon must still be there afterwards.
        Game.Lose().Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, 0);
        Assert.True(DamageFactor > 1);
        Assert.Equal(2, Game.Get<CannonManager>().GetAllCannons().Count);

        Enter(end);
        Driver.Wait(2);

        Assert.Equal(1, DamageFactor);
        Assert.Single(Game.Get<CannonManager>().GetAllCannons());
        Assert.Empty(OnField);
    }

    [Fact]
    public void The_shield_takes_one_hit()
    {
        PlayWith(BoostersType.Shield);
        // Lets balls and the cannon touch, which the test needs for a hit.
        Physics.Pair(Layers.Ball, Layers.Cannon);

        Spawn(y: 1);
        Driver.Wait(0.3f);
        Assert.Equal(GameState.Playing, Game.State);
        // Takes the first ball away, so that it can't strike again during the wait and use up the
        // player's chance before the second ball comes.
        Spawner.ClearBalls();
        Driver.Wait(5);
        Spawn(y: 1);

        Game.Until(GameState.SecondChance, seconds: 2);
    }

    [Fact]
    public void A_ball_that_bursts_hurts_those_near_it_once()
    {
        // The fraction shows the rounding: a damage of 7.9 takes 7 from the near ball, 100 - 7 =
        // 93. A second explosion on the same ball would leave 86.
        Game.With<ExplosionConfigs>(config => config.Configs[0].DamageFormula = "7.9");
        PlayWith(BoostersType.DestroyExplosion);
        var near = Dummy(x: 2, value: 100);
        var far = Dummy(y: 11, value: 100);

        Kill(Dummy(level: 0));
        Driver.Wait(2);

        Assert.Equal(93, near.Model.Value);
        Assert.Equal(100, far.Model.Value);
        Assert.Empty(OnField);
    }

    [Fact]
    public void The_mark_doubles_the_damage_of_one_ball_after_another()
    {
        PlayWith(BoostersType.HuntersMark);
        var first = Dummy(value: 100, level: 0);
        var second = Dummy(x: 3, value: 100);
        // The mark has a cooldown of 3 s.
        Driver.Wait(3);

        // The mark sits on the first ball, which loses 2 * 10 and ends at 80, while the second
        // loses 10 and ends at 90. Once the first is dead and the cooldown has passed, the mark
        // moves on and the next hit takes 20, leaving 70.
        Damage(first, 10);
        Damage(second, 10);
        Assert.Equal((80, 90), (first.Model.Value, second.Model.Value));
        Kill(first);
        Driver.Wait(3.1f);
        Damage(second, 10);

        Assert.Equal(70, second.Model.Value);
        Assert.Equal(second.Transform.Position, Assert.Single(Scene.All<HuntersMarkController>()).Transform.Position);
    }

    /// <summary>
    /// Boosters are started between StartAt and the level itself, so they are active from its first
    /// moment. The level is empty, which leaves the dummies of the test as the targets.
    /// </summary>
    void PlayWith(params BoostersType[] boosters)
    {
        StartAt();
        Array.ForEach(boosters, Boosters.StartBooster);
        PlayEmptyLevel();
    }

    /// <summary>
    /// The level is generated before StartPlay is entered, because the panel depends on the level's
    /// type. Taps are of use from the moment the panel waits for a skip, hence the wait.
    /// </summary>
    IntroBoosterPanel OpenChoice(LevelType type = LevelType.Default)
    {
        Levels.GenerateLevel(type);
        Enter(GameState.StartPlay);
        Driver.Until(() => Scene.All<IntroBoosterPanel>().Any(panel => panel.WaitForSkip), seconds: 5);
        return Scene.All<IntroBoosterPanel>().Single();
    }

    void StartLevel()
    {
        Driver.Tap("IntroBoosterPanel/SkipButton");
        Game.Until(GameState.Playing);
    }
}
