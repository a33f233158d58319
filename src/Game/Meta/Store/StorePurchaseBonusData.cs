namespace Tumbrix.Meta.Store;

/// <summary>When the player first saw the bonus on diamond packs.</summary>
public sealed class StorePurchaseBonusData : ISavedRecord
{
    [Moment]
    public double FirstBonusSeenTimestamp;
}
