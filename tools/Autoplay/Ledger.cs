using Tumbrix.Meta.Wallet;

namespace Tumbrix.Autoplay;

/// <summary>
/// Follows every change of the wallet across restarts. The check fails when a balance has changed without a signal, when a start finds
/// another wallet than the last run left, and when something has been granted more often than it is due.
/// </summary>
public sealed class Ledger
{
    readonly List<Entry> entries = [];
    readonly Dictionary<InventoryType, double> balances = [];
    InventorySuperData? followed;
    string? fault;
    bool isKilled;

    /// <summary>How many entries the saved wallet already included at the last start. A kill must not lose any of them.</summary>
    int savedEntries;

    /// <summary>Whether the ledger must start over with the next wallet that it sees, for example after a change of account.</summary>
    bool isClosed;

    /// <summary>How often each placement has granted something that has a limit.</summary>
    public Dictionary<ItemPlacement, int> Grants { get; } = [];

    static InventorySuperData Wallet => ProjectContext.Container.Get<PlayerDataManager>().Get<InventorySuperData>();

    /// <summary>Call this at every start of the game, before the services start: some of them pay out rewards at once.</summary>
    public void Listen()
    {
        var save = new PlayerDataManager();
        save.PreInit();
        followed = null;
        TakeUp(save.Get<InventorySuperData>());
        var signalHub = ProjectContext.Container.Get<SignalHub>();
        signalHub.Get<InventoryChangedSignal>().AddListener(OnChanged);
        signalHub.Get<InventoryChangedExtendedSignal>().AddListener(OnBooked);
        signalHub.Get<GameStateChangedSignal>().AddListener((_, next) => isClosed |= next == GameState.Reload);
    }

    /// <summary>Makes the ledger start over with the wallet that the next check or start of the game finds.</summary>
    public void Close() => isClosed = true;

    /// <summary>Call this before the game is killed, which may lose the last entries.</summary>
    public void ExpectKill() => isKilled = true;

    public void Check()
    {
        CloseIfCleared();
        for (int i = 0; i < entries.Count; i++)
            if (entries[i].Due is { IsFromAhead: true })
                entries[i] = entries[i] with { Due = null };
        if (!isClosed)
            Compare(Wallet, "The wallet");
        else if (ProjectContext.Container.Get<GameStateManager>().ActiveState != GameState.Reload)
            Reopen(Wallet);
        if (Wallet.Paid.CountBy(paid => (paid.TransactionID, paid.Type)).FirstOrDefault(it => it.Value > 1) is { Value: > 1 } twice)
            fault ??= $"The purchase {twice.Key} has been granted twice.";
        if (fault is not null)
            throw new DriverException(fault);
    }

    static bool AreEqual(double one, double other) => Math.Abs(one - other) <= 1e-6 * Math.Max(1, other);

    /// <summary>Makes the ledger start over when the wallet's record has been replaced, for example by leaving an account.</summary>
    void CloseIfCleared()
    {
        isClosed |= followed is not null && followed != Wallet;
        followed = Wallet;
    }

    void TakeUp(InventorySuperData saved)
    {
        if (isClosed)
            Reopen(saved);
        if (isKilled)
            GoBackTo(saved);
        Compare(saved, "The saved wallet");
        isKilled = false;
        savedEntries = entries.Count;
    }

    void Reopen(InventorySuperData wallet)
    {
        isClosed = false;
        entries.Clear();
        savedEntries = 0;
        balances.Clear();
        foreach (var (type, balance) in wallet)
            balances[type] = (double)balance;
    }

    /// <summary>
    /// Drops the entries that a kill has lost. The saved wallet must equal the wallet at some moment since the last start; what was granted
    /// after that moment may be granted again.
    /// </summary>
    void GoBackTo(InventorySuperData saved)
    {
        while (FirstDifference(saved) is not null && entries.Count > savedEntries)
        {
            var last = entries[^1];
            balances[last.Type] -= last.Change;
            entries.RemoveAt(entries.Count - 1);
        }
    }

    InventoryType? FirstDifference(InventorySuperData wallet) =>
        InventoryManager.AllInventoryTypes.Cast<InventoryType?>().FirstOrDefault(type => !IsBalance(type!.Value, wallet.Get(type.Value)));

    bool IsBalance(InventoryType type, SuperNumber amount) => AreEqual((double)amount, balances.GetValueOrDefault(type));

    void Compare(InventorySuperData wallet, string name)
    {
        if (FirstDifference(wallet) is { } type)
            NoteDifference(name, type, wallet.Get(type));
    }

    void NoteDifference(string name, InventoryType type, SuperNumber held) =>
        fault ??= $"{name} holds {(double)held} {type}, and its ledger says {balances.GetValueOrDefault(type)}.";

    // An exception in a listener might only be logged, so the fault is kept and thrown by the next check.
    void OnChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        CloseIfCleared();
        if (isClosed || type == InventoryType.None)
            return;
        if (!IsBalance(type, before))
            NoteDifference("The wallet", type, before);
        entries.Add(new(type, (double)after - (double)before));
        balances[type] = (double)after;
    }

    void OnBooked(InventoryType type, SuperNumber before, SuperNumber after, ItemPlacement placement)
    {
        if (isClosed || after <= before || Due.For(placement, type) is not { } due)
            return;
        if (entries.Count(entry => entry.Due == due) >= due.Times)
            fault ??= $"{type} for {placement} of {due.Occasion} has been granted more often than {due.Times} x.";
        // Other listeners may have changed other balances since this grant, so the entry of the grant need not be the last.
        int index = entries.FindLastIndex(entry => entry.Type == type);
        entries[index] = entries[index] with { Due = due };
        Grants[placement] = Grants.GetValueOrDefault(placement) + 1;
    }

    readonly record struct Entry(InventoryType Type, double Change, Due? Due = null);
}
