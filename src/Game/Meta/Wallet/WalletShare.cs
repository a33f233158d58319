namespace Tumbrix.Meta.Wallet;

/// <summary>
/// What one device has earned and spent. An account's balance is the sum of its devices' shares, and only its own device ever changes
/// a share: so nothing is lost or counted twice, in whatever order the devices meet and whatever their clocks say.
/// </summary>
public sealed class WalletShare
{
    /// <summary>Ends the name of the deed that gives a thing back. What is done to the thing has a name that begins the same.</summary>
    internal const string GivenBack = ": given back";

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

    /// <summary>
    /// Devices that meet agree on what was done apart: a deed of both counts once, and what one did to a thing that the other gave back is
    /// paid back, too.
    /// </summary>
    /// <param name="known">Those of this share's deeds that the others have seen.</param>
    internal void Settle(List<PaidAmount> news, HashSet<string> known)
    {
        var theirs = news.Select(deed => deed.TransactionID).ToHashSet();
        var mine = Deeds.FindAll(deed => !known.Contains(deed.TransactionID));
        var undone = mine.FindAll(deed => theirs.Contains(deed.TransactionID) || theirs.Contains(GivingBack(deed)));
        Deeds = [.. Deeds.Except(undone)];

        var givenBack = mine.Except(undone).Select(deed => deed.TransactionID).ToHashSet();
        var refunds = news.FindAll(deed =>
            givenBack.Contains(GivingBack(deed)) && !mine.Exists(own => own.TransactionID == deed.TransactionID)
        );
        Deeds.AddRange(refunds.Select(deed => new PaidAmount($"{deed.TransactionID} undone", deed.Type, -deed.Amount)));
        foreach (var deed in undone.Concat(refunds))
            Sums[deed.Type] = (Sums.GetValueOrDefault(deed.Type) - deed.Amount).Settled();
    }

    static string GivingBack(PaidAmount deed) => deed.TransactionID.Split(':')[0] + GivenBack;
}
