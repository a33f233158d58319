/*
 * Checks the gauges that show how far an item is charged: their effect when full, their pictures
 * and their embers. Settings and equipment are put in place before the game or level starts, then
 * a view is driven directly or read from the panel. Effects are judged by searching the scene for
 * live objects after a wait.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Ui.LevelFlow.Gauges;

namespace Tumbrix.Game.Tests.Hud;

public sealed class GaugeTests : HudTest
{
    [Theory]
    [InlineData(true, "on off on")]
    [InlineData(false, "off on on")]
    public void A_charged_ability_bar_repeats_its_effect_or_keeps_it_from_the_sparks_arrival(bool isNewFeedback, string expected)
    {
        Game.With<FxExtraConfig>(config => config.FxNewAbilityFeedback = isNewFeedback)
            .With<ChargedFullScreenFxConfig>(config =>
            {
                config.AbilityFullScreenFxDuration = 1;
                config.AbilityFullScreenFxTimeout = 1;
            })
            .Start();
        var gauge = Made<AbilityChargeView>();
        gauge.Sample();

        gauge.ShowCharged();

        // The parts of the string are evaluated from left to right and each one waits first, so
        // their order is the order in time.
        Assert.Equal(expected, $"{After(0.5f)} {After(1)} {After(1)}");
        gauge.HideCharged();
        Assert.Equal("off off off", $"{After(0)} {After(1)} {After(1)}");

        string After(float seconds)
        {
            Driver.Wait(seconds);
            return Scene.All<FxObject>().Any(fx => fx is { FxType: FxEnum.AbilityChargeBar, IsSpawned: true, IsOn: true }) ? "on" : "off";
        }
    }

    [Fact]
    public void A_gauge_shows_the_item_as_it_looks_at_its_tier()
    {
        Game.Start();
        Armoury.Equip("barrier", tier: 4);
        Armoury.Equip("plasma", tier: 2);
        Game.Play();

        var sprites = Game.Get<ItemsChargePanelController>()
            .Views.Values.SelectMany(gauge => gauge.Object.All<Image>())
            .Select(image => image.Sprite?.Name);

        Assert.Equal(
            ["gauge/barrier-4", "gauge/bfg-2"],
            sprites.Where(name => name?.StartsWith("gauge/", StringComparison.Ordinal) == true)
        );
    }

    [Fact]
    public void Embers_rise_from_seven_tenths_of_a_charge_on_and_thicken_towards_the_full()
    {
        Game.Start();
        var glow = Made<ChargeGlow>();

        // The samples go from weak to strong on one glow, so embers left over from a stronger
        // charge cannot swell the count of a weaker one.
        var below = Embers(0.69f);
        var first = Embers(0.7f);
        var full = Embers(1);

        Assert.Equal(0, below);
        // At least one ember must rise at 0.7, but no more than half as many as at the full
        // charge.
        Assert.InRange(first, 1, full / 2);

        int Embers(float progress)
        {
            glow.Show(progress);
            Driver.Wait(1);
            return Scene.All<Particles>().Where(fx => fx.Object.Above<ChargeGlow>() == glow).Sum(fx => fx.Count);
        }
    }
}
