namespace Tumbrix.Meta.Wallet;

/// <summary>The wallet.</summary>
public sealed class InventorySuperData : DataDictionary<InventoryType, SuperNumber>
{
    /// <summary>Trusted Unix seconds of the last change.</summary>
    public long LastUpdateTime;

    /// <summary>The amount given for signing up, 0 until then.</summary>
    public int SignUpReward;

    /// <summary>What purchases have put into this wallet, so that a merge can tell what another has never received.</summary>
    public List<PaidAmount> Paid = [];
}
