/*
 * Turns the meter into a damage multiplier. Drain lowers the charge each frame, the charge
 * announces the change, and OnChargeUpdated overwrites the multiplier stored under FactorName.
 */
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>The fuller the meter, the harder the cannon hits. The meter drains as long as the ultimate is enabled.</summary>
sealed class ChargedDamage(UltimateController ultimate) : IUltimateProcessor
{
    const string FactorName = "DamageUltimate";

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    Routine? draining;

    DamageMultiplierUltimateEffectConfig Config => ultimate.CurrentTierConfig.Effect.DamageMultiplier;

    public void Enable()
    {
        // Enable may come twice in a row. Clearing first prevents a second subscription and a
        // second routine that would double the drain.
        Disable(immediate: true);
        ultimate.Charge.OnUpdated += OnChargeUpdated;
        draining = App.Start(Drain());
    }

    public void Disable(bool immediate)
    {
        weaponsManager.DamageMultiplyCombiner.RemoveMultiplier(FactorName);
        ultimate.Charge.OnUpdated -= OnChargeUpdated;
        draining?.Stop();
    }

    IEnumerator<Wait> Drain()
    {
        while (true)
        {
            yield return Wait.Frame;
            ultimate.Charge.CurrentAmount -= Time.Delta * Config.ChargeDegradationSpeed;
        }
    }

    /// <summary>
    /// An empty meter gives the neutral factor 1. A charge of 50 with a factor of 0.02 gives 1 + 50
    /// * 0.02 = 2.
    /// </summary>
    void OnChargeUpdated() =>
        weaponsManager.DamageMultiplyCombiner.AddOrUpdateMultiplier(
            FactorName,
            1 + ultimate.Charge.CurrentAmount * Config.ChargeToDamageFactor
        );
}
