namespace Tumbrix.Meta.Wallet;

/// <summary>
/// The wallet: the sum of what each device has earned and spent. If two wallets have never been merged before, only one of their
/// balances stays, but what was paid for with real money is carried over from the other.
/// </summary>
public sealed class ServerInventorySuperData : ServerData<ServerInventorySuperData, InventorySuperData>
{
    public SerializableDictionary<InventoryType, SuperNumber> Currencies { get; set; } = [];
    public long WalletTime { get; set; }
    public int SignUpReward { get; set; }
    public List<PaidAmount> Paid { get; set; } = [];

    /// <summary>Each device's share, by the device's id. Missing in older cloud saves.</summary>
    public SerializableDictionary<string, WalletShare> Shares { get; set; } = [];

    protected override void CopyFrom(InventorySuperData local)
    {
        Currencies = [];
        foreach (var (type, balance) in local.Where(held => IsOfTheAccount(held.Key)).OrderBy(held => held.Key))
            Currencies[type] = balance;
        Shares = [];
        // The order must be the same on every device, or each would take the other's upload for a change.
        foreach (var device in local.Others.Keys.Append(local.Device).Order(StringComparer.Ordinal))
            Shares[device] = device == local.Device ? local.OwnShare() : local.Others[device];
        WalletTime = local.LastUpdateTime;
        SignUpReward = local.SignUpReward;
        Paid = local.Paid;
    }

    internal override void Prepare(SaveCondition condition)
    {
        // A backup may lack changes that this device has uploaded. With a new device id, the next merge brings them back.
        if (condition != SaveCondition.Sound)
        {
            Record.Others[Record.Device] = Record.OwnShare();
            Record.BeginShare();
        }
        Record.MoveHere();
        // Saves the device id, which may have changed.
        Records.Save<InventorySuperData>();
    }

    protected override void Merge(InventorySuperData local, ServerInventorySuperData cloud, bool isMergeAccounts)
    {
        if (cloud.Shares.Keys.Any(device => device == local.Device || local.Others.ContainsKey(device)))
            AddUp(local, cloud);
        else
            Choose(local, cloud, isMergeAccounts);
        KeepLarger(ref local.LastUpdateTime, cloud.WalletTime);
        KeepLarger(ref local.SignUpReward, cloud.SignUpReward);
    }

    static bool IsOfTheAccount(InventoryType type) => WalletShare.Counts(type) || type == InventoryType.Cup;

    static void AddUp(InventorySuperData local, ServerInventorySuperData cloud)
    {
        var own = local.OwnShare();
        var uploaded = cloud.Shares.GetValueOrDefault(local.Device) ?? new();
        if (uploaded.Changes > own.Changes)
            own = uploaded;
        var others = cloud
            .Shares.Where(share => share.Key != local.Device && !(local.Others.GetValueOrDefault(share.Key)?.Changes > share.Value.Changes))
            .ToList();
        var theirs = others.SelectMany(share => share.Value.DeedsSince(local.Others.GetValueOrDefault(share.Key)));
        own.Settle(own.DeedsSince(uploaded), theirs);

        local.Changes = own.Changes;
        local.Deeds = own.Deeds;
        foreach (var (device, share) in others)
            local.Others[device] = share;
        foreach (var type in InventoryManager.AllInventoryTypes.Where(WalletShare.Counts))
            if (WalletShare.Sum([own, .. local.Others.Values], type).Settled() is var balance && !balance.Equals(local.Get(type)))
                local.Set(type, SuperNumber.Max(balance, default));
        if (cloud.Currencies.GetValueOrDefault(InventoryType.Cup) is var cups && cups > local.Get(InventoryType.Cup))
            local.Set(InventoryType.Cup, cups);
        local.Paid.AddRange(cloud.Paid.FindAll(paid => !local.Paid.Exists(known => known.TransactionID == paid.TransactionID)));
    }

    static void Choose(InventorySuperData local, ServerInventorySuperData cloud, bool isMergeAccounts)
    {
        List<PaidAmount> paid = [];
        foreach (var type in local.Keys.Union(cloud.Currencies.Keys).Where(IsOfTheAccount).ToList())
        {
            var here = new Holding(local.Get(type), local.Paid.FindAll(amount => amount.Type == type));
            var there = new Holding(cloud.Currencies.GetValueOrDefault(type), cloud.Paid.FindAll(amount => amount.Type == type));

            // If the wallets have no common past, the larger balance stays. Otherwise the latest balance stays, because a larger one
            // may have been spent since. A tie goes to the cloud, so that all devices agree.
            var cloudStays = isMergeAccounts ? there.Balance >= here.Balance : cloud.WalletTime >= local.LastUpdateTime;
            var merged = cloudStays ? there.WithPurchasesOf(here) : here.WithPurchasesOf(there);
            local.Set(type, merged.Balance);
            paid.AddRange(merged.Paid);
        }

        local.Paid = paid;
        local.Others = cloud.Shares;
        // The new balance may include what other devices have earned. With the old device id, those devices would count that amount twice.
        local.BeginShare();
    }

    /// <summary>One currency of one wallet.</summary>
    readonly record struct Holding(SuperNumber Balance, List<PaidAmount> Paid)
    {
        /// <summary>Adds the purchases that only the other wallet has received, but not more than that wallet's balance.</summary>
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
