namespace Tumbrix.Meta.Wallet;

/// <summary>
/// What one device has earned and spent. An account's balance is the sum of its devices' shares, and only its own device ever changes
/// a share: so nothing is lost or counted twice, in whatever order the devices meet and whatever their clocks say.
/// </summary>
public sealed class WalletShare
{
    /// <summary>Of two copies of a share the one with more changes is the later.</summary>
    public long Changes;

    /// <summary>Below zero where the device has spent what another had earned.</summary>
    public SerializableDictionary<InventoryType, SuperNumber> Sums = [];
    public List<PaidAmount> Deeds = [];

    /// <summary>The rest are counters of a level, a tournament, a race or a map, which stay with the device that runs it.</summary>
    internal static bool Counts(InventoryType type) =>
        type
            is not (
                InventoryType.Cup
                or InventoryType.Star
                or InventoryType.PiggyCoin
                or InventoryType.MapArmyPower
                or InventoryType.LevelPiggyCoin
                or InventoryType.LevelMapMetal
                or InventoryType.LevelStars
                or InventoryType.LevelCoins
                or InventoryType.LevelDiamonds
            );

    internal static SuperNumber Sum(IEnumerable<WalletShare> shares, InventoryType type) =>
        shares.Aggregate(default(SuperNumber), (sum, share) => sum + share.Sums.GetValueOrDefault(type));

    internal static HashSet<string> DeedsOf(IEnumerable<WalletShare> shares) =>
        [.. shares.SelectMany(share => share.Deeds).Select(deed => deed.TransactionID)];

    /// <summary>Undoes what was done here too, before the devices met.</summary>
    internal void TakeBack(HashSet<string> doneElsewhere)
    {
        foreach (var deed in Deeds.Where(deed => doneElsewhere.Contains(deed.TransactionID)))
            Sums[deed.Type] = (Sums.GetValueOrDefault(deed.Type) - deed.Amount).Settled();
        Deeds = Deeds.FindAll(deed => !doneElsewhere.Contains(deed.TransactionID));
    }
}
