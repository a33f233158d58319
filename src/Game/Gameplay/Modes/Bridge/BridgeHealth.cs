using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>How much health the bridge begins a level with, and how much of that the last upgrade has added.</summary>
sealed class BridgeHealth
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FormulaCalculator formulaCalculator = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    public float Calculate()
    {
        var defence = remoteConfigsManager.BridgeDefenceConfig;
        double health = defence.IsEnabled ? defence.HealthFormula.ComputeForItem(defence) : OfPlainFloor();
        return double.IsNaN(health) ? 0 : (float)Math.Clamp(health, 0, float.MaxValue);
    }

    /// <summary>Returns the health that the last upgrade has added, as a text.</summary>
    public string GetBridgeHpDelta()
    {
        return StatText.Of(StatText.Gain(formulaCalculator.At(-1, Health), formulaCalculator.At(0, Health)));

        double Health() => remoteConfigsManager.BridgeDefenceConfig.HealthOf(share: 1);
    }

    double OfPlainFloor()
    {
        var config = remoteConfigsManager.DestroyableFloorConfig;
        float factor = config.IncreaseFloorHpEachDeath * statManager.GetStat(StatType.FloorDestroyedCounterOnCurrentLevel) + 1;
        return Math.Truncate(config.FloorHpFormula.Compute() * factor * perksManager.GetActivePerksBallValueMultiplier());
    }
}
