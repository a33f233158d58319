namespace Tumbrix.Meta.Upgrades;

/// <summary>The upgrade offered for free and its two cooldowns. Times are Unix seconds.</summary>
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
