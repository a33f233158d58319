namespace Tumbrix.Meta.Wallet;

/// <summary>
/// The wallet. The one changed last stays, since the larger of two balances would hand back what was spent; only what was paid for
/// is carried over from the other.
/// </summary>
public sealed class ServerInventorySuperData : ServerData<ServerInventorySuperData, InventorySuperData>
{
    public SerializableDictionary<InventoryType, SuperNumber> Currencies
    {
        get;
        set => Set(ref field, value);
    } = [];
    public long WalletTime
    {
        get;
        set => Set(ref field, value);
    }
    public int SignUpReward
    {
        get;
        set => Set(ref field, value);
    }
    public List<PaidAmount> Paid
    {
        get;
        set => Set(ref field, value);
    } = [];

    protected override void CopyFrom(InventorySuperData local)
    {
        Currencies = [];
        foreach (var (type, balance) in local)
            Currencies[type] = balance;
        WalletTime = local.LastUpdateTime;
        SignUpReward = local.SignUpReward;
        Paid = local.Paid;
    }

    protected override void Merge(InventorySuperData local, ServerInventorySuperData cloud, bool isMergeAccounts)
    {
        List<PaidAmount> paid = [];
        foreach (var type in local.Keys.Union(cloud.Currencies.Keys).ToList())
        {
            var here = new Holding(local.Get(type), local.Paid.FindAll(amount => amount.Type == type));
            var there = new Holding(cloud.Currencies.GetValueOrDefault(type), cloud.Paid.FindAll(amount => amount.Type == type));

            // A new device's wallet is the latest and yet knows nothing of the account's. A tie goes to the cloud, so that all agree.
            var cloudStays = isMergeAccounts ? there.Balance >= here.Balance : cloud.WalletTime >= local.LastUpdateTime;
            var merged = cloudStays ? there.WithPurchasesOf(here) : here.WithPurchasesOf(there);
            local.Set(type, merged.Balance);
            paid.AddRange(merged.Paid);
        }

        local.Paid = paid;
        KeepLarger(ref local.LastUpdateTime, cloud.WalletTime);
        KeepLarger(ref local.SignUpReward, cloud.SignUpReward);
    }

    /// <summary>One currency of one wallet.</summary>
    readonly record struct Holding(SuperNumber Balance, List<PaidAmount> Paid)
    {
        /// <summary>Adds what only the other has bought, as far as it still holds it.</summary>
        public Holding WithPurchasesOf(Holding other)
        {
            var merged = this with { Paid = [.. Paid] };
            var left = other.Balance;
            foreach (var purchase in other.Paid.ExceptBy(Paid.Select(known => known.TransactionID), amount => amount.TransactionID))
            {
                var unspent = SuperNumber.Min(purchase.Amount, left);
                merged.Paid.Add(purchase with { Amount = unspent });
                merged = merged with { Balance = (merged.Balance + unspent).Settled() };
                left = left - unspent;
            }
            return merged;
        }
    }
}
