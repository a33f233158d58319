using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers;

/// <summary>The chain of follow-up offers after a bought shard pack.</summary>
public sealed class OfferConversionData : ISavedRecord
{
    public bool IsPendingConversion;
    public InventoryType LastShardType;
    public int LastTier;

    [Moment]
    public double LastFinishTimestamp;
    public int CurrentConversionCounter;
    public int TargetDroneId;
}
