namespace Tumbrix.Gameplay.Boosters;

/// <summary>Whether the free boosters were claimed on any device.</summary>
sealed class ServerBoostersData : ServerData<ServerBoostersData, BoostersData>
{
    public bool IsFreeBoosterResourcesClaimed { get; set; }

    protected override void Merge(BoostersData local, ServerBoostersData cloud, bool isMergeAccounts) =>
        local.IsFreeBoosterResourcesClaimed |= cloud.IsFreeBoosterResourcesClaimed;
}
