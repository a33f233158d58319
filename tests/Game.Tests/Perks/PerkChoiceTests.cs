/*
 * Drives the perk choice through taps, rerolls, payments and restarts, and compares the perks
 * held, the diamonds and the reported events with what was really chosen. Most tests call StartAt,
 * then OpenChoice, which generates a level, sets the number of levels passed and shows the popup.
 * The callback handed to that popup sets hasGoneOn, which tells a test that the game has
 * continued. Game.Chooser.Habit decides what happens to offers that a test does not handle itself:
 * Declines lets the game run on, and Waits leaves the choice open.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>Choosing a card: whatever the player does, no perk is granted or paid for twice, and the game goes on.</summary>
public sealed class PerkChoiceTests : PerkTest
{
    bool hasGoneOn;

    public PerkChoiceTests() => Game.IsOfferedPerks = true;

    PerksChooseWithExtraPopup Choice => Ui.GetScreen<PerksChooseWithExtraPopup>()!;

    long Diamonds => Game.Balance(InventoryType.Diamond);

    [Fact]
    public void A_second_tap_before_a_level_takes_no_second_perk()
    {
        StartAt();
        Levels.GenerateLevel();
        Enter(GameState.StartPlay);

        Driver.Tap("Perk1/Card");
        var popup = Ui.GetScreen<PerksChoosePreLevelPopup>()!;
        // Both buttons are tapped on the same popup with no time between them, so the second tap
        // arrives before the game has moved on. Only the first card's perk may be held.
        popup.Cards[0].Button.Tap();
        popup.Cards[1].Button.Tap();
        Game.Until(GameState.Playing);

        Assert.Same(popup.Cards[0].PerkData, Assert.Single(Run.Perks));
        Assert.Single(Reported("perk_impression"));
    }

    [Fact]
    public void The_first_offer_of_a_run_gives_all_its_cards_for_a_video()
    {
        StartAt();
        // With one level passed this is the first offer of the run, which has the video button in
        // place of the reroll. OpenChoice otherwise passes 2 to get an ordinary offer.
        OpenChoice(levelsPassed: 1);
        Assert.False(Driver.Sees("PERKS_REROLL"));

        Driver.Tap("PERKS_CLAIM_ALL");
        Driver.Until(() => hasGoneOn);

        Assert.Equal(3, Run.Perks.Count);
        Assert.Single(Adverts.Shown);
    }

    [Fact]
    public void New_cards_get_dearer_and_without_diamonds_the_old_ones_stay()
    {
        StartAt();
        // The first two rerolls cost 10 and 20, the third 40.
        Game.Give(69, InventoryType.Diamond);
        OpenChoice();

        Reroll();
        Reroll();
        // 69 - 10 - 20 leaves 39, one short of the third price. That reroll must therefore open
        // the shop, charge nothing and keep the cards.
        Assert.Equal(39, Diamonds);
        var cards = Choice.Cards.Select(card => card.PerkData).ToList();
        Reroll();

        Assert.True(Ui.IsShown<ShopInGamePopup>());
        Assert.Equal(39, Diamonds);
        Assert.Equal(cards, Choice.Cards.Select(card => card.PerkData));
        Ui.Close<ShopInGamePopup>();
        Driver.Tap("Perk2/Button");
        Driver.Until(() => hasGoneOn);
        // The event carries the price of the last reroll that was paid for, 20, and neither the
        // sum of 30 nor the refused 40.
        Assert.Equal(20.0, Assert.Single(Reported("perk_impression")).Context["reroll_cost"]);
    }

    [Fact]
    public void New_cards_cost_nothing_and_open_no_shop_when_there_are_none()
    {
        StartAt();
        Game.Give(100, InventoryType.Diamond);
        OpenChoice();
        // The presets are emptied only after the popup is open, so there are cards on show but
        // none to replace them. With 100 diamonds the price of 10 is no obstacle, so an unchanged
        // balance means that nothing was charged.
        Game.Get<RemoteConfigsManager>().PerksConfig.Presets = [];

        Reroll();

        Assert.Equal(100, Diamonds);
        Assert.False(Ui.IsVisible<ShopInGamePopup>());
    }

    /// <summary>
    /// The rare card costs 100 diamonds, which takes 150 down to 50. The uncommon one is paid for
    /// with a video and leaves the diamonds alone, and a video that is not watched to the end gives
    /// no perk.
    /// </summary>
    [Theory]
    [InlineData(PerkRarity.Rare, true, 1, 50)]
    [InlineData(PerkRarity.Uncommon, true, 1, 150)]
    [InlineData(PerkRarity.Uncommon, false, 0, 150)]
    public void The_extra_card_is_paid_for_once_and_only_then_taken(PerkRarity rarity, bool isWatched, int perks, long diamondsLeft)
    {
        StartAt();
        Game.Give(150, InventoryType.Diamond);
        Adverts.IsWatched = isWatched;
        Ui.OpenSync<PerksChooseWithExtraPopup>(
            new PerksChooseWithExtraPopupProperties([Perk(PerkType.SmallCannon)], Perk(PerkType.ExtraDamage, rarity))
        );
        Driver.Wait(1.5f);

        Driver.Tap("ExtraPerk/Button");
        // The same card is pressed again while the first tap is still being dealt with. It must
        // add neither a perk nor a payment.
        Choice.Cards[^1].Press();
        Driver.Wait(0.3f);

        Assert.Equal(perks, Run.Perks.Count);
        Assert.Equal(diamondsLeft, Diamonds);
        // After an unwatched video the choice has to stay open, so that the player can still take
        // another card.
        Assert.Equal(isWatched, Choice.HasChosen);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_double_tap_that_hurries_the_cards_takes_none(bool areRolling)
    {
        StartAt();
        OpenChoice(waits: false);
        if (!areRolling)
            AwaitCards();

        // The first tap hurries the cards and the second, 0.2 s later, is still ignored. After
        // another 0.2 s a tap counts, so the guard is short and does not lock the cards.
        Tap();
        Driver.Wait(0.2f);
        Tap();

        Assert.Empty(Run.Perks);
        Assert.All(Choice.Cards.Take(3), card => Assert.Equal(RewardButtonState.Free, card.State));
        Driver.Wait(0.2f);
        Tap();
        Assert.Single(Run.Perks);

        // Calls the card's handler directly, so the tap reaches the card whether or not it is
        // still rolling.
        void Tap() => Choice.Cards[2].CardTapped!(Choice.Cards[2]);
    }

    [Fact]
    public void A_double_click_takes_no_perk_that_has_only_just_appeared()
    {
        StartAt();
        OpenChoice(waits: false);
        // The place of the button is taken while the cards are still rolling, so that the clicks
        // land where it is going to appear.
        var button = Choice.Cards[2].Button.Box.ScreenRect.Center;
        Driver.Until(() => !((PerkChooseButton)Choice.Cards[0]).IsRolling);

        // The first click comes when the first card has stopped, and the second as soon as the
        // last one has. Neither may take a perk, while the third click does.
        Click();
        AwaitCards();
        Click();
        Assert.Empty(Run.Perks);
        Click();
        Assert.Single(Run.Perks);

        // ScreenRect and TapAt count Y from opposite edges of the screen, so the value is turned
        // over.
        void Click() => Driver.TapAt(button with { Y = Screen.Height - button.Y });
    }

    [Theory, InlineData(false, 0), InlineData(true, 1)]
    public void Closing_the_game_on_the_choice_keeps_what_was_chosen_and_no_more(bool hasChosen, int perks)
    {
        StartAt();
        OpenChoice();
        if (hasChosen)
            Driver.Tap("Perk1/Button");

        Game.Restart();
        // After the restart any offer is declined, so a perk that is held at the end can only come
        // from the choice made before closing.
        Game.Chooser.Habit = Habit.Declines;
        Game.Play();

        Assert.Equal(perks, Run.Perks.Count);
    }

    [Fact]
    public void A_choice_that_closing_the_game_cut_short_comes_before_the_next_level()
    {
        // Winning level 35 raises the cap, which brings up the cap popup together with the choice.
        StartAt(35);
        Take(PerkType.ExtraDamage);
        // A chance of 100 percent makes sure of the extra card, so four cards have to survive the
        // restart instead of three.
        Run.ExtraPerkChancesPercent = 100;
        Game.Chooser.Habit = Habit.Declines;
        Game.Play(LevelType.Default);
        Game.Chooser.Habit = Habit.Waits;
        Levels.CompleteLevel();
        Driver.Until("PerksCapProgressionPopup");
        // The cards are kept as text, so the comparison after the restart goes by content and not
        // by object.
        var cards = Choice.Cards.Select(card => $"{card.PerkData}").ToList();

        Game.Restart();
        // A battle on the map has been won, which counts towards the expiry of perks.
        Run.LevelsPassed++;
        Levels.GenerateLevel();
        Enter(GameState.StartPlay);
        Driver.Tap("PerksCapProgressionPopup/Continue");

        Assert.Equal(4, cards.Count);
        Assert.Equal(cards, Choice.Cards.Select(card => $"{card.PerkData}"));
        // The restored cards must carry the count as it is now, including the level added above,
        // and not the count from when they were drawn.
        Assert.All(Choice.Cards, card => Assert.Equal(Run.LevelsPassed, card.PerkData.ConsecutiveLevelsPassed));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void At_the_cap_there_is_no_offer_but_word_of_when_there_will_be_room(bool tapsBeside)
    {
        StartAt();
        // Ten perks fill the cap at this level, so no card can be offered.
        for (int held = 0; held < 10; held++)
            Take(PerkType.ExtraDamage);
        OpenChoice();

        // The cap rises at level 36.
        Driver.Expect("Win level 35 to make room for more");
        Assert.False(Ui.IsVisible<PerksChooseWithExtraPopup>());
        if (tapsBeside)
            Driver.TapAt(new(540, 1800));
        else
            Driver.Tap("PerksMaxProgressionPopup/Continue");
        Driver.Until(() => hasGoneOn);
    }

    [Fact]
    public void The_win_that_raises_the_cap_says_so_over_the_choice()
    {
        Game.IsOfferedPerks = true;
        StartAt(35);
        for (int held = 0; held < 10; held++)
            Take(PerkType.ExtraDamage);
        Game.Chooser.Habit = Habit.Declines;
        Game.Play(LevelType.Default);
        Game.Chooser.Habit = Habit.Waits;

        // Each check of the condition destroys one ball, if there is one, until the level ends.
        // The win thus comes about through play and not through CompleteLevel.
        Driver.Until(() =>
        {
            Spawner.Balls.FirstOrDefault()?.HitController.DamageBall(DamageSource.Projectile, default, int.MaxValue);
            return Game.State != GameState.Playing;
        });

        Driver.Until("You can now hold 11 perks", seconds: 20);
        Driver.Tap("PerksCapProgressionPopup/Continue");
        Driver.Wait(1.5f);
        Driver.Tap("Perk1/Button");
        // Ten perks were held before the win, and the eleventh fits only under the raised cap.
        Assert.Equal(11, Run.Perks.Count);
    }

    [Fact]
    public void The_chance_of_an_extra_card_grows_with_each_offer_without_one()
    {
        Game.With<ExtraPerkConfig>(config => config.IsEnabled = false);
        StartAt();

        float[] chances = [.. Enumerable.Range(0, 5).Select(_ => ChanceAfterAnOffer())];

        // Each offer without an extra card adds 23: 31, 54, 77, 100. The fifth offer stays at 100,
        // because the chance is capped there.
        Assert.Equal([31, 54, 77, 100, 100], chances);
        Assert.True(hasGoneOn);

        float ChanceAfterAnOffer()
        {
            OpenChoice();
            return Run.ExtraPerkChancesPercent;
        }
    }

    void OpenChoice(int levelsPassed = 2, bool waits = true)
    {
        Levels.GenerateLevel();
        Run.LevelsPassed = levelsPassed;
        Perks.ShowPerksChoosePopup(() => hasGoneOn = true);
        // After 1.5 s the cards have settled and can be taken. After 0.3 s they are still rolling,
        // which the double tap tests need.
        Driver.Wait(waits ? 1.5f : 0.3f);
    }

    /// <summary>
    /// The extra card may be of another class, so OfType passes over it, and only the rolling kind
    /// is waited for.
    /// </summary>
    void AwaitCards() => Driver.Until(() => !Choice.Cards.OfType<PerkChooseButton>().Any(card => card.IsRolling));

    void Reroll()
    {
        Driver.Tap("PERKS_REROLL");
        Driver.Wait(1.5f);
    }

    [Fact]
    public void The_pause_panel_fits_the_screen_with_the_longest_list_of_perks()
    {
        StartAt();
        foreach (var weapon in (WeaponType[])[WeaponType.Boomerang, WeaponType.Saw, WeaponType.Shotgun])
            Game.Get<ItemsManager>().AddWeaponItem((int)weapon);
        var config = Game.Get<RemoteConfigsManager>().PerksConfig;
        foreach (var type in Enum.GetValues<PerkType>().Where(type => type != PerkType.None && config.Of(type).Enabled).Take(18))
            Take(type);
        PlayEmptyLevel();
        Enter(GameState.Paused);
        Driver.Wait(1);

        // The resume button lies below the list, so a list that grows too long would push its
        // lower edge out of the screen.
        Assert.InRange(Driver.Expect("ResumeButton").Box.ScreenRect.Bottom, 0, Screen.Height);
    }
}
