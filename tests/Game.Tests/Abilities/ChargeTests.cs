/*
 * Checks how holding a finger down charges an ability and when the charge is spent. Press and Lift
 * stand for the finger, the Driver lets the charging time pass, and the saved count of uses tells
 * whether the ability fired. The gauge keeps its charge while the finger is up and gives it away
 * when the finger leaves a full gauge, unless the ability fires by itself.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.ShockWaves;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Abilities;

public sealed class ChargeTests : ArsenalTest
{
    /// <summary>The charging time of the shock wave's first tier.</summary>
    const float ChargeSeconds = 8;

    ChargeManager Gauge => Game.Get<ChargeManager>();
    int Uses => Game.Record<PlayerAbilitiesData>().TotalUsedCount;

    [Fact]
    public void The_gauge_fills_only_under_the_finger_and_fires_when_that_is_lifted()
    {
        PlayWith("shockwave");
        Press();
        Driver.Wait(ChargeSeconds / 2);
        Lift();
        Driver.Wait(ChargeSeconds);
        // Half the charging time gives half a gauge, and the 8 seconds without a finger neither
        // add nor drain anything.
        Assert.Equal(0.5f, Gauge.Progress, tolerance: 0.02f);

        Press();
        Driver.Wait(ChargeSeconds);
        Assert.True(Gauge.IsCharged);
        Assert.Equal(0, Uses);

        Lift();
        Assert.True(Game.Get<AbilityManager>().IsAbilityActive(AbilityType.ShockWave));
        Assert.Equal(0, Gauge.Progress, tolerance: 0.01f);
        // The use must have been saved, as the count is read again after the restart.
        Game.Restart();
        Assert.Equal(1, Uses);
    }

    [Fact]
    public void An_automatic_ability_fires_under_the_finger_and_sooner_with_fast_charge()
    {
        // The setting has to be in place before the level starts.
        Game.With<ShockWaveConfig>(config => config.AutoActivation = true);
        PlayWith("shockwave");
        Game.Get<BoostersManager>().StartBooster(BoostersType.FastCharge);

        Press();
        // This is time for two faster charges and a little more, all under one press, so the count
        // of 2 needs no lifting.
        Driver.Wait(2 * ChargeSeconds / Configs.BoostersConfig.FastChargeAbilityMultiplier + 0.3f);

        Assert.Equal(2, Uses);
    }

    [Fact]
    public void A_pause_does_not_fire_a_full_gauge_and_the_next_touch_finds_it_full()
    {
        PlayWith("shockwave");
        Press();
        Driver.Wait(ChargeSeconds + 0.2f);
        Pause();
        // The finger leaves during the pause, which must not count as the lift that fires.
        Lift();
        Enter(GameState.Playing);
        Driver.Wait(1);
        Assert.Equal(0, Uses);

        Press();
        // A fifth of a second is far too short to charge, so the shot must come from the gauge
        // that was kept.
        Driver.Wait(0.2f);
        Lift();

        Assert.Equal(1, Uses);
    }

    [Fact]
    public void Another_ability_starts_with_an_empty_gauge_and_fires_once()
    {
        PlayWith("shockwave");
        Press();
        Driver.Wait(ChargeSeconds + 0.2f);

        Armoury.Equip("barrier");
        Assert.False(Gauge.IsCharged);
        // The finger is still down from before the change, and the new ability charges from
        // nothing under the same press.
        Driver.Until(() => Gauge.IsCharged, seconds: 13);
        Lift();

        Assert.True(Scene.All<BarrierController>().Single().IsStanding);
        // One use in total means that the full shock wave was dropped and not fired by the change.
        Assert.Equal(1, Uses);
    }

    [Fact]
    public void A_level_without_abilities_has_no_gauge_and_no_harder_balls()
    {
        PlayWith("shockwave");
        var abilities = Game.Get<AbilityManager>();
        Assert.Equal(4, abilities.GetCurrentAbilityBallMultiplier());
        Game.Lose().GoOn();
        // It is changed between two levels, so that the next one starts without abilities.
        Game.Get<LevelManager>().LevelParametersConfig.UseAbilities = false;

        PlayNext();
        Press();
        Driver.Wait(ChargeSeconds + 1);
        Lift();

        Assert.Equal(0, Uses);
        Assert.Equal(0, abilities.GetCurrentAbilityBallMultiplier());
    }
}
