namespace Tumbrix.Meta.Wallet;

/// <summary>The wallet.</summary>
[Within(0)]
public sealed class InventorySuperData : DataDictionary<InventoryType, SuperNumber>
{
    /// <summary>Trusted Unix seconds of the last change.</summary>
    public long LastUpdateTime;

    /// <summary>The amount given for signing up, 0 until then.</summary>
    [Within(0)]
    public int SignUpReward;

    /// <summary>What purchases have put into this wallet, so that a merge can tell what another has never received.</summary>
    public List<PaidAmount> Paid = [];
}
