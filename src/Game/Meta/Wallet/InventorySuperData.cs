namespace Tumbrix.Meta.Wallet;

/// <summary>The wallet.</summary>
[Within(0)]
public sealed class InventorySuperData : DataDictionary<InventoryType, SuperNumber>, ISavedRecord
{
    /// <summary>More deeds than a device is likely to do between two synchronisations.</summary>
    const int DeedsKept = 1000;

    /// <summary>Trusted Unix seconds of the last change. Some currencies, such as map energy, do not affect it.</summary>
    [Moment]
    public long LastUpdateTime;

    /// <summary>The amount given for signing up, 0 until then.</summary>
    [Within(0)]
    public int SignUpReward;

    /// <summary>What purchases have put into this wallet, so that a merge can tell what another wallet has never received.</summary>
    public List<PaidAmount> Paid = [];

    /// <summary>This device's id among the account's devices.</summary>
    public string Device = Signature.New();

    /// <summary>How often this device has earned or spent.</summary>
    public long Changes;

    /// <summary>What this device has earned and spent lately, as named by <see cref="InventoryManager.Once"/>, oldest first.</summary>
    public List<PaidAmount> Deeds = [];

    /// <summary>What the account's other devices have added to the balances.</summary>
    public SerializableDictionary<string, WalletShare> Others = [];

    /// <summary>All purchases for the same upgrade are added up as one deed, which keeps the name of the first purchase.</summary>
    internal void Note(string deed, InventoryType type, SuperNumber amount)
    {
        if (deed.IndexOf(WalletShare.From, StringComparison.Ordinal) is >= 0 and var end)
        {
            var thing = deed[..(end + WalletShare.From.Length)];
            deed = Deeds.Find(known => known.TransactionID.StartsWith(thing, StringComparison.Ordinal)).TransactionID ?? deed;
        }
        WalletShare.Note(Deeds, new(deed, type, amount));
        if (Deeds.Count > DeedsKept)
            Deeds.RemoveAt(0);
    }

    /// <summary>From now on, the account's other devices see this one as a new device.</summary>
    internal void BeginShare()
    {
        Device = Signature.New();
        Deeds = [];
    }

    /// <summary>A copy of the save on another computer gets its own share, because both computers may change the wallet.</summary>
    internal void MoveHere()
    {
        var here = Signature.OnThisComputer(Device);
        if (Device == here)
            return;
        Others[Device] = OwnShare();
        var earlier = Others.Remove(here, out var share) ? share : new();
        Device = here;
        Changes = earlier.Changes;
        Deeds = earlier.Deeds;
    }

    /// <summary>What this device has added to the balances.</summary>
    internal WalletShare OwnShare()
    {
        WalletShare own = new() { Changes = Changes, Deeds = Deeds };
        foreach (var type in InventoryManager.AllInventoryTypes.Where(WalletShare.Counts))
            if ((Get(type) - WalletShare.Sum(Others.Values, type)).Settled() is { Value: not 0 } sum)
                own.Sums[type] = sum;
        return own;
    }
}
