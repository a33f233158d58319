namespace Tumbrix.Meta.Wallet;

/// <summary>The saved wallet: the amount of each currency, and what a merge with other devices needs.</summary>
[Within(0)]
public sealed class InventorySuperData : DataDictionary<InventoryType, SuperNumber>, ISavedRecord
{
    /// <summary>With this many deeds, a new one replaces the oldest. A device rarely adds as many between two synchronisations.</summary>
    const int DeedsKept = 1000;

    /// <summary>Trusted Unix seconds of the last change. Some currencies, such as map energy, do not affect it.</summary>
    [Moment]
    public long LastUpdateTime;

    /// <summary>The diamonds given for signing up; 0 until then.</summary>
    [Within(0)]
    public int SignUpReward;

    /// <summary>The currencies received from purchases. After a merge, the player keeps the purchases of both wallets.</summary>
    public List<PaidAmount> Paid = [];

    /// <summary>This device's id among the account's devices.</summary>
    public string Device = Signature.New();

    /// <summary>Counts the changes of this device's share. Of two copies of the share, the one with more changes is later.</summary>
    public long Changes;

    /// <summary>This device's latest named gains and payments, oldest first. <see cref="InventoryManager.Once"/> names them.</summary>
    public List<PaidAmount> Deeds = [];

    /// <summary>What the account's other devices have added to the balances.</summary>
    public SerializableDictionary<string, WalletShare> Others = [];

    /// <summary>Records what a deed has earned or cost. The prices of an upgrade's levels are added up.</summary>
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

    /// <summary>Gives this device a new id, so that the account's other devices treat it as a new device.</summary>
    internal void BeginShare()
    {
        Device = Signature.New();
        Deeds = [];
    }

    /// <summary>Gives a save that was copied to another computer its own share, because both computers may change the wallet.</summary>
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
