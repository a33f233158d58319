/*
 * Holds the cloud copy of two independent cooldowns and merges it into the local record. Each
 * cooldown is taken over as a whole, so one device may supply the first and another the second.
 */
namespace Tumbrix.Meta.Upgrades;

/// <summary>The cooldowns of the free upgrades. A merge compares each cooldown and keeps the one that started later.</summary>
public sealed class ServerFreeUpgradeData : ServerData<ServerFreeUpgradeData, FreeUpgradeData>
{
    public UpgradeType SelectedUpgradeType { get; set; }
    public double CooldownStartTime { get; set; }
    public double CooldownDurationInSeconds { get; set; }
    public double CooldownByCostStartTime { get; set; }
    public int CostUpgradeCountAfterCooldown { get; set; }

    protected override void Merge(FreeUpgradeData local, ServerFreeUpgradeData cloud, bool isMergeAccounts)
    {
        // The duration and the selected upgrade belong to this start time, so the three values
        // move together. If the start times are equal, the local values stay.
        if (cloud.CooldownStartTime > local.CooldownStartTime)
        {
            local.CooldownStartTime = cloud.CooldownStartTime;
            local.CooldownDurationInSeconds = cloud.CooldownDurationInSeconds;
            local.SelectedUpgradeType = cloud.SelectedUpgradeType;
        }

        (local.CooldownByCostStartTime, local.CostUpgradeCountAfterCooldown) = Further(
            (local.CooldownByCostStartTime, local.CostUpgradeCountAfterCooldown),
            (cloud.CooldownByCostStartTime, cloud.CostUpgradeCountAfterCooldown)
        );
    }
}
