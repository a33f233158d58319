namespace Tumbrix.Meta.Wallet;

/// <summary>
/// What one device has earned and spent. An account's balance is the sum of its devices' shares, and only its own device ever changes
/// a share: so nothing is lost or counted twice, in whatever order the devices meet and whatever their clocks say.
/// </summary>
public sealed class WalletShare
{
    /// <summary>In the name of a deed it comes between a thing that is got step by step and the step.</summary>
    internal const string Step = ": ";

    /// <summary>And the level at which it was taken.</summary>
    internal const string From = $"{Step}from ";
    internal const string GivenBack = $"{Step}given back";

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

    /// <summary>Adds to what is known of a deed. What was done last is the last of them, and what was taken back is none.</summary>
    internal static void Note(List<PaidAmount> deeds, PaidAmount deed)
    {
        var known = deeds.FindAll(earlier => KeyOf(earlier) == KeyOf(deed));
        deeds.RemoveAll(known.Contains);
        var sum = Total(known.Append(deed));
        if (known.Count == 0 || sum.Value != 0)
            deeds.Add(deed with { Amount = sum });
    }

    /// <summary>Of what has been added to, only the addition.</summary>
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
    /// Devices that meet agree on what was done apart: where both did the same, or took steps with the same thing, those of one count, and
    /// the other's are paid back.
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
    /// The goods go by the same rule: nothing is left of a thing that was given back, and otherwise the most steps stay. What is not got
    /// step by step counts as it was done first.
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
