namespace Tumbrix.Meta.Store;

/// <summary>Records when the game first ran with a bonus on diamond packs.</summary>
public sealed class StorePurchaseBonusData : ISavedRecord
{
    [Moment]
    public double FirstBonusSeenTimestamp;
}
