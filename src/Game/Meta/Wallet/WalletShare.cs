namespace Tumbrix.Meta.Wallet;

/// <summary>
/// What one device has earned and spent. For most currencies, an account's balance is the sum of its devices' shares. Each device changes
/// only its own share, so the shares can be merged in any order.
/// </summary>
public sealed class WalletShare
{
    /// <summary>Separates the parts of a name in <see cref="Deeds"/>, as in "FireSpeed 0: from 7" for an upgrade from level 7.</summary>
    internal const string Step = ": ";

    internal const string From = $"{Step}from ";
    internal const string GivenBack = $"{Step}given back";

    /// <summary>Of two copies of a share, the one with more changes is the later one.</summary>
    public long Changes;

    /// <summary>A sum can be below zero, because a device can spend what another device has earned.</summary>
    public SerializableDictionary<InventoryType, SuperNumber> Sums = [];
    public List<PaidAmount> Deeds = [];

    /// <summary>Whether the account's balance of this currency is the sum of the devices' shares.</summary>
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

    /// <summary>Adds the amount to the entry of the same deed and moves the entry to the end. An entry that reaches 0 is removed.</summary>
    internal static void Note(List<PaidAmount> deeds, PaidAmount deed)
    {
        var known = deeds.FindAll(earlier => KeyOf(earlier) == KeyOf(deed));
        deeds.RemoveAll(known.Contains);
        var sum = Total(known.Append(deed));
        if (known.Count == 0 || sum.Value != 0)
            deeds.Add(deed with { Amount = sum });
    }

    /// <summary>The deeds that an earlier copy of this share lacks. If a deed has grown since, only the difference counts.</summary>
    internal List<PaidAmount> DeedsSince(WalletShare? met)
    {
        var known = (met?.Deeds ?? []).ToLookup(KeyOf);
        return
        [
            .. Deeds
                .GroupBy(KeyOf)
                .Select(deed => deed.Key with { Amount = (Total(deed) - Total(known[deed.Key])).Settled() })
                .Where(deed => deed.Amount.Value != 0 || !known.Contains(KeyOf(deed))),
        ];
    }

    /// <summary>
    /// If two devices claimed the same reward or bought the same upgrade before they had synchronised, only the claim or purchase of one
    /// device counts. That of the other device is undone.
    /// </summary>
    internal void Settle(IEnumerable<PaidAmount> mine, IEnumerable<PaidAmount> theirs)
    {
        var others = theirs.ToLookup(ThingOf);
        foreach (var steps in mine.GroupBy(ThingOf).Where(steps => others.Contains(steps.Key)))
        {
            var otherSteps = others[steps.Key];
            var count = IsFurther(steps, otherSteps);
            var refund = $"{steps.Key}{Step}{Guid.NewGuid():N}";
            foreach (var deed in count ? otherSteps : steps)
            {
                Note(Deeds, new(count ? refund : deed.TransactionID, deed.Type, -deed.Amount));
                Sums[deed.Type] = (Sums.GetValueOrDefault(deed.Type) - deed.Amount).Settled();
            }
        }
    }

    static PaidAmount KeyOf(PaidAmount deed) => deed with { Amount = default };

    static SuperNumber Total(IEnumerable<PaidAmount> deeds) =>
        deeds.Aggregate(default(SuperNumber), (sum, deed) => sum + deed.Amount).Settled();

    static string ThingOf(PaidAmount deed) => deed.TransactionID.Split(Step)[0];

    /// <summary>
    /// Whether the deeds of this device count. Giving an upgrade back wins over buying levels, and a larger sum spent on levels wins over a
    /// smaller one. Otherwise, the deeds that were uploaded first count.
    /// </summary>
    static bool IsFurther(IEnumerable<PaidAmount> mine, IEnumerable<PaidAmount> theirs)
    {
        if (theirs.Any(IsGivingBack))
            return false;
        return mine.Any(IsGivingBack) || (mine.First().TransactionID.Contains(Step) && Spent(mine) > Spent(theirs));
    }

    static bool IsGivingBack(PaidAmount deed) => deed.TransactionID.EndsWith(GivenBack, StringComparison.Ordinal);

    static SuperNumber Spent(IEnumerable<PaidAmount> deeds) => -Total(deeds);
}
