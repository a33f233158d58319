/*
 * Keeps a second account of the wallet by adding up announced changes, and compares it with what
 * the wallet really holds. Month passes the same ledger to each day's game, so the balances
 * outlive restarts, while Listen attaches to the signal hub of the current container. The balances
 * start at zero, which fits only a run that begins with an empty save.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Days;

/// <summary>Follows every change of the wallet across restarts, and stops the run when one was not announced.</summary>
sealed class Ledger
{
    static readonly InventoryType[] followed = [InventoryType.Coin, InventoryType.Diamond, InventoryType.ShardWeaponDefault];

    readonly Dictionary<InventoryType, double> balances = followed.ToDictionary(type => type, _ => 0d);

    public void Listen() =>
        ProjectContext
            .Container.Get<SignalHub>()
            .Get<InventoryChangedSignal>()
            .AddListener(
                (type, before, after) =>
                {
                    if (balances.ContainsKey(type))
                        balances[type] += (double)after - (double)before;
                }
            );

    public void Check()
    {
        foreach (var (type, balance) in balances)
            if (
                (double)ProjectContext.Container.Get<InventoryManager>().Get(type) is var held
                && Math.Abs(held - balance) > 1 + balance * 1e-5
            )
                throw new DriverException($"The wallet holds {held} {type}, and its ledger says {balance}.");
    }
}
