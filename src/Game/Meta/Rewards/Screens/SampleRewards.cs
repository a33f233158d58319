/*
 * Builds a new bundle of two currencies and one kind of shard on each call, so callers do not
 * share an instance.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Made-up bundles for the gallery.</summary>
static class SampleRewards
{
    public static Currencies<SuperNumber> Few() =>
        new()
        {
            Resources =
            {
                [InventoryType.Coin] = 1520,
                [InventoryType.Diamond] = 50,
                [InventoryType.ShardWeaponSaw] = 3,
            },
        };
}
