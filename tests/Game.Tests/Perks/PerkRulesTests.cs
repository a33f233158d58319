/*
 * Checks the rules of perks through their manager and configs: when an offer is due, what it may
 * hold, when a perk is refused or expires, and how bonuses add up. Offers draws many random
 * offers, so that rules and odds can be judged over a large sample. Win plays one level to its
 * end, which is what makes perks for a number of levels run out. Effects are read from the damage
 * factor, the cannons and the strength of generated levels.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Perks;
using static Tumbrix.Gameplay.Perks.PerkRarity;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>How perks are offered, expire and add their bonuses, without the screens.</summary>
public sealed class PerkRulesTests : PerkTest
{
    /// <summary>
    /// The numbers are gaps between offers, and the last one repeats: 2 and 3 give wins 2, 5 and 8.
    /// A zero ends the schedule, so 1, 2, 0 gives wins 1 and 3 only. An empty schedule never offers
    /// anything.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, new[] { 1, 2, 3, 4, 5, 6, 7, 8 })]
    [InlineData(new[] { 2, 3 }, new[] { 2, 5, 8 })]
    [InlineData(new[] { 1, 2, 0 }, new[] { 1, 3 })]
    [InlineData(new int[0], new int[0])]
    public void Offers_follow_their_schedule(int[] schedule, int[] dueAfterWins) =>
        Assert.Equal(dueAfterWins, Enumerable.Range(0, 9).Where(new PerksConfig { ChooseEachLevels = schedule }.IsOfferDue));

    [Fact]
    public void A_total_between_two_rows_may_keep_as_many_as_the_later_one()
    {
        var config = new PerksLostConfig
        {
            Amounts = [new() { FromQuantity = 2, PerksToSelect = 1 }, new() { FromQuantity = 4, PerksToSelect = 2 }],
        };

        // A total of 3 lies between the rows for 2 and 4 and takes the 2 of the later row. Totals
        // below the first row keep nothing.
        Assert.Equal([0, 0, 1, 2, 2, 2], Enumerable.Range(0, 6).Select(total => config.GetPerksAmount(total).PerksToSelect));
    }

    [Fact]
    public void An_offer_holds_three_kinds_that_are_of_use_and_gets_rarer_with_the_run()
    {
        StartAt();
        // Each sample is read into an array at once. The offers are drawn lazily, so otherwise the
        // early ones would be drawn after the second call had changed LevelsPassed.
        PerkData[][] early = [.. Offers(levelsPassed: 3)];
        PerkData[][] late = [.. Offers(levelsPassed: 4)];
        // These kinds build on something the run doesn't have yet. FlameDamage becomes eligible
        // below, once a flame missile has been taken.
        PerkType[] useless = [PerkType.FlameDamage, PerkType.FrostUpgrade, PerkType.SpikedFloorExtraDamage, PerkType.ExtraCannonWeaponSaw];

        Assert.All(early, offer => Assert.Equal(3, offer.DistinctBy(perk => perk.Type).Count()));
        Assert.DoesNotContain(late.SelectMany(offer => offer), perk => useless.Contains(perk.Type));
        // The shipped odds of a rare card.
        Assert.Equal(0.05, RareShare(early), tolerance: 0.02);
        Assert.Equal(0.15, RareShare(late), tolerance: 0.03);

        Take(PerkType.FlameMissile);
        Assert.Contains(Offers(levelsPassed: 4).SelectMany(offer => offer), perk => perk.Type == PerkType.FlameDamage);

        static double RareShare(PerkData[][] offers) => offers.SelectMany(offer => offer).Average(perk => perk.Rarity == Rare ? 1 : 0);
    }

    /// <summary>
    /// The extra card is rarer than the best free one, so nothing can follow a Rare. After a single
    /// win it is too early for one. The first case shows that a card also comes when there are no
    /// videos.
    /// </summary>
    [Theory]
    [InlineData(Common, 2, false, Rare)]
    [InlineData(Uncommon, 2, true, Rare)]
    [InlineData(Rare, 2, true, null)]
    [InlineData(Common, 1, true, null)]
    public void The_extra_card_beats_the_free_ones_and_can_be_paid_for(
        PerkRarity best,
        int levelsPassed,
        bool hasVideos,
        PerkRarity? expected
    )
    {
        Adverts.HasAdverts = hasVideos;
        StartAt();
        Run.LevelsPassed = levelsPassed;
        // With the chance at 100 percent, a missing card can only come from a rule and not from
        // bad luck.
        Run.ExtraPerkChancesPercent = 100;

        Perks.TryGetExtraPerkForChoose([Perk(PerkType.ExtraDamage, best)], out var extra);

        Assert.Equal(expected, extra?.Rarity);
    }

    [Fact]
    public void Perks_are_taken_all_or_none_and_not_before_their_level()
    {
        StartAt(level: 9);
        Assert.False(Perks.TryAddPerks([Perk(PerkType.ExtraDamage)]));

        // At level 10 perks are open, so now the second perk alone causes the refusal. The first
        // must not slip in without it.
        Game.Record<LevelData>().Level = 10;
        Assert.False(Perks.TryAddPerks([Perk(PerkType.ExtraDamage), Perk(PerkType.FlameUpgrade, Common)]));

        Assert.Empty(Run.Perks);
        Assert.Equal(1, DamageFactor);
    }

    [Fact]
    public void A_perk_for_two_levels_ends_with_the_second_win_and_makes_the_balls_grow_until_then()
    {
        StartAt();
        Run.LevelsPassed = 3;
        Take(PerkType.ExtraDamageForLevels);

        Win();
        // After the first of two wins the perk still works, and the balls are 5 percent stronger
        // in return.
        Assert.True(DamageFactor > 1);
        Assert.Equal(1.05f, Perks.GetActivePerksBallValueMultiplier(), tolerance: 0.001f);
        Win();

        Assert.Empty(Run.Perks);
        Assert.Equal(1, DamageFactor);
    }

    [Theory]
    [InlineData(LevelType.Default, true)]
    [InlineData(LevelType.MapEvent, false)]
    public void Perks_make_the_balls_grow_only_where_they_work(LevelType type, bool isGrowing)
    {
        StartAt();
        float without = Strength();
        Take(PerkType.ExtraDamage);
        Assert.Equal(isGrowing, Strength() > without);

        float Strength()
        {
            // The same seed before each level makes both levels alike except for what the perk
            // changes.
            Rng.Seed(1);
            Levels.GenerateLevel(type);
            return Levels.GetPresetsSum();
        }
    }

    [Fact]
    public void A_perk_chosen_before_a_level_lasts_for_two_wins_even_after_battles_on_the_map()
    {
        StartAt();
        var chosen = Offers(levelsPassed: 3, preLevel: true)
            .SelectMany(offer => offer)
            .First(perk => perk.Type == PerkType.ExtraDamageForLevels);

        Perks.TryAddPerks([chosen]);
        Win();
        // The run holds the very object that was offered, still there after one win.
        Assert.Same(chosen, Assert.Single(Run.Perks));

        Win();
        Assert.Empty(Run.Perks);
    }

    [Fact]
    public void Lasting_bonuses_follow_their_set_even_when_a_value_is_changed_in_place()
    {
        StartAt();
        var (first, second) = (new BaseBonusData(PerkBonusType.ExtraDamage, 0.25f), new BaseBonusData(PerkBonusType.ExtraDamage, 0.5f));

        Perks.UpdateBonuses([first, second]);
        // The same set passed twice counts once: 1 + 0.25 + 0.5 = 1.75.
        Perks.UpdateBonuses([first, second]);
        Assert.Equal(1.75f, DamageFactor);
        // The old bonus must be taken back at the 0.25 it was applied with. Taking back the new
        // value of 1 would leave 1.25 instead of 2.
        first.Value = 1;
        Perks.UpdateBonuses([first]);
        Assert.Equal(2, DamageFactor);
        Perks.UpdateBonuses([]);
        Assert.Equal(1, DamageFactor);
    }

    [Fact]
    public void A_bonus_that_ends_takes_nothing_from_a_perk_of_its_kind()
    {
        StartAt();
        Take(PerkType.FlameMissile);
        Take(PerkType.FlameUpgrade);
        // The temporary bonuses are of the same kinds as the two perks. Removing them must leave
        // the share of the perks, or the spreading effect would be lost.
        Perks.AddTemporaryBonuses([new(PerkBonusType.FlameMissile, 1), new(PerkBonusType.FlameUpgrade, 1)]);

        Perks.RemoveTemporaryBonuses();

        Assert.True(Game.Get<FlameMissileManager>().HasSpreadingEffect());
    }

    [Fact]
    public void Nothing_is_offered_for_keeping_without_what_it_needs()
    {
        StartAt();
        PerkData[] held =
        [
            Perk(PerkType.FlameUpgrade, Rare),
            Perk(PerkType.FlameMissile, Uncommon),
            Perk(PerkType.ExtraDamage),
            Perk(PerkType.SmallCannon),
        ];
        var selector = new PerksKeepSelector(Perks.Controllers);

        List<PerkData[]> choices = [.. Enumerable.Range(0, 100).Select(_ => Kept())];

        // Two of the four perks may be kept.
        Assert.All(choices, kept => Assert.Equal(2, kept.Length));
        // Makes sure that the upgrade was kept at least once, since the next check would pass on
        // an empty selection.
        Assert.Contains(choices, kept => kept.Contains(held[0]));
        // When the upgrade is kept, the missile it needs takes the other place and comes before
        // it.
        Assert.All(choices.Where(kept => kept.Contains(held[0])), kept => Assert.Equal([held[1], held[0]], kept));

        PerkData[] Kept() =>
            [
                .. selector
                    .GetAcquiredPerksWithDependencies(held, Game.Get<RemoteConfigsManager>().PerksLostConfig)
                    .Where(perk => perk.Value.Kept)
                    .Select(perk => perk.Key),
            ];
    }

    [Fact]
    public void Perks_that_come_from_the_cloud_replace_those_at_work()
    {
        StartAt();
        Take(PerkType.ExtraDamage, Rare);
        var container = Game.Get<DataServerManager>().Get<ServerPerksData>();

        container.MergeWith(
            new ServerPerksData { PerksData = [Perk(PerkType.ExtraDamage), Perk(PerkType.ExtraCannon, Rare)] },
            isMergeAccounts: false
        );
        container.AnnounceMerge();

        // Only the common bonus may count. If the rare perk from before the merge were still at
        // work, the factor would be higher.
        Assert.Equal(1 + Perks.GetPerkBonus(Perk(PerkType.ExtraDamage)), DamageFactor);
        Assert.Equal(2, Game.Get<CannonManager>().GetAllCannons().Count);
    }

    /// <summary>
    /// Makes an offer due after every win and draws 300 of them. The draws run when the result is
    /// read, with the state of that moment. A draw without an offer gives an empty array.
    /// </summary>
    IEnumerable<PerkData[]> Offers(int levelsPassed, bool preLevel = false)
    {
        Game.Get<RemoteConfigsManager>().PerksConfig.ChooseEachLevels = [1];
        Run.LevelsPassed = levelsPassed;
        return Enumerable.Range(0, 300).Select(_ => Perks.TryGetPerksForChoose(out var offer, preLevel) ? offer : []);
    }

    void Win()
    {
        PlayEmptyLevel();
        Enter(GameState.LevelComplete);
        Enter(GameState.Waiting);
    }
}
