namespace Tumbrix.Gameplay.Abilities;

/// <summary>How often abilities were used. A merge keeps the larger count.</summary>
sealed class ServerPlayerAbilitiesData : ServerData<ServerPlayerAbilitiesData, PlayerAbilitiesData>
{
    public int TotalUsedCount { get; set; }

    protected override void Merge(PlayerAbilitiesData local, ServerPlayerAbilitiesData cloud, bool isMergeAccounts) =>
        KeepLarger(ref local.TotalUsedCount, cloud.TotalUsedCount);
}
