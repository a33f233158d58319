/*
 * Fires missiles at dummy balls on an empty level and checks how they retarget, choose, return to
 * their pool and keep their rate. PlayWith starts the game, takes the perk and enters the level;
 * the balls are placed after that. Results are read from the missile manager, the wear of a ball
 * or the hit signal. The test of reward missiles needs no level: it writes stats and counts
 * launchers after a restart.
 */
using Tumbrix.Game.Tests.Perks;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Missiles.Flight;
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Game.Tests.Missiles;

/// <summary>Tests how missiles are counted, how they aim and how they fly.</summary>
public sealed class MissileTests : PerkTest
{
    MissileProjectileManager Missiles => Game.Get<MissileProjectileManager>();

    [Theory, InlineData(FlightStrategyType.Default), InlineData(FlightStrategyType.Realistic)]
    public void A_missile_turns_to_another_ball_when_its_own_bursts(FlightStrategyType strategy)
    {
        Game.With<MissileFlightConfig>(config => config.StrategyType = strategy);
        PlayWith(PerkType.Missile);
        var first = Dummy(x: -3, y: 9, level: 0);
        var second = Dummy(x: 3, y: 9);

        Missiles.FireMissile(MissileType.Common);
        // Short enough to leave the missile in the air when its target goes, so the wear on the
        // second ball must come from a change of course.
        Driver.Wait(0.2f);
        Kill(first);
        Driver.Wait(2);

        Assert.True(second.Model.Wear > 0);
        Assert.Empty(Missiles.InFlight);
    }

    [Fact]
    public void Frost_seeks_the_biggest_ball_flame_the_freshest_and_the_others_the_smallest()
    {
        PlayWith(PerkType.Missile);
        var biggest = Dummy(y: 11, value: 100, level: 3);
        var freshest = Dummy(x: 3, y: 8, value: 100, level: 2);
        var smallest = Dummy(x: -3, y: 8, value: 50, level: 0);
        Dummy(y: 4, value: 89);
        // The damage leaves 89 of 100 on the biggest and 90 of 100 on the freshest, against 89 of
        // 89 on the fourth ball. Flame therefore has to go by what is left and not by the unhurt
        // share, and frost by size despite the lower value.
        Damage(biggest, 11);
        Damage(freshest, 10);

        Assert.Same(biggest, Missiles.SelectTarget(MissileType.Frost));
        Assert.Same(freshest, Missiles.SelectTarget(MissileType.Flame));
        Assert.Same(smallest, Missiles.SelectTarget(MissileType.Common));
    }

    [Fact]
    public void A_missile_without_a_ball_leaves_and_goes_back_to_the_pool_that_it_came_from()
    {
        PlayWith(PerkType.Missile);
        // Kept from before the upgrade, because afterwards GetMissilePool returns another pool.
        var plainPool = Missiles.GetMissilePool(MissileType.Common);
        Missiles.FireMissile(MissileType.Common);
        var missile = Assert.Single(Missiles.InFlight);

        Take(PerkType.Missile, PerkRarity.Uncommon);
        Driver.Wait(4);

        Assert.Empty(Missiles.InFlight);
        Assert.NotSame(plainPool, Missiles.GetMissilePool(MissileType.Common));
        // The pool hands out the very object that was fired, which shows that it came back here
        // and not to the new pool.
        Assert.Same(missile.Object, plainPool.Pop(Vector3.Zero));
    }

    /// <summary>
    /// Eleven seconds hold two full intervals of five, so one missile hits twice, and six hits at
    /// Rare mean three missiles.
    /// </summary>
    [Theory, InlineData(PerkRarity.Common, 2), InlineData(PerkRarity.Rare, 6)]
    public void Each_missile_that_is_held_leaves_once_in_five_seconds(PerkRarity rarity, int hits)
    {
        StartAt();
        Take(PerkType.Missile, rarity);
        PlayEmptyLevel();
        Dummy(y: 3);
        int count = 0;
        Game.Signal<MissileHitSignal>().AddListener(_ => count++);

        FireAllButTheMainWeapon(11);

        Assert.Equal(hits, count);
    }

    [Fact]
    public void Missiles_from_a_reward_count_as_three_at_most_until_they_expire()
    {
        StartAt();
        Game.Get<StatManager>().SetStat(StatType.ExtraMissiles, 5);
        Game.Get<StatManager>().SetStat(StatType.ExtraMissilesExpireDate, (long)Clock.Utc.AddHours(1).ToUnixTimestamp());

        // Five are stored but three count. The second restart comes an hour later, when the expiry
        // date is reached, and none are left.
        Assert.Equal(3, Game.Restart().Get<CannonManager>().GetActiveMissileLaunchersCount());
        Assert.Equal(0, Game.Restart(after: TimeSpan.FromHours(1)).Get<CannonManager>().GetActiveMissileLaunchersCount());
    }

    void PlayWith(PerkType kind)
    {
        StartAt();
        Take(kind);
        PlayEmptyLevel();
    }
}
