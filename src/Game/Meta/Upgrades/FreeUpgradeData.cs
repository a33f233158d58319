namespace Tumbrix.Meta.Upgrades;

/// <summary>What is saved about free upgrades. Start times are Unix seconds.</summary>
public sealed class FreeUpgradeData : ISavedRecord
{
    [Moment]
    public double CooldownStartTime;
    public double CooldownDurationInSeconds = 300;
    public UpgradeType SelectedUpgradeType;

    [Moment]
    public double CooldownByCostStartTime;
    public int CostUpgradeCountAfterCooldown;
}
