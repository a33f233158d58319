namespace Tumbrix.Meta.Store;

/// <summary>When the game first ran with the bonus on diamond packs switched on.</summary>
public sealed class StorePurchaseBonusData : ISavedRecord
{
    [Moment]
    public double FirstBonusSeenTimestamp;
}
