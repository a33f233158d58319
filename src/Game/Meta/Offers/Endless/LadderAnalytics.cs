/*
 * Turns a ladder and one of its steps into analytics properties, and steps or products into item
 * placements. The short set of properties names only the ladder and the step, and goes with each
 * granted item and with the opening of the popup. The long set adds the period, the kind of step
 * and the reward amounts, and is reported when a step is granted. Amounts come from
 * LadderRewards.GoodsOf, so chests are already replaced by their contents.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>Describes the steps of a reward ladder for analytics.</summary>
static class LadderAnalytics
{
    /// <summary>
    /// Fixes which types are reported and in what order. A granted type that is missing here is
    /// left out of the report, and a listed type that the step lacks is reported as 0.
    /// </summary>
    static readonly InventoryType[] Listed =
    [
        Coin,
        Diamond,
        ExtraLife,
        Vuvarur,
        BoosterShield,
        BoosterDoubleDamage,
        BoosterFastCharge,
        BoosterExtraCannon,
        BoosterDestroyExplosion,
        BoosterHuntersMark,
        ShardAbilityBarrier,
        ShardAbilityTurret,
        ShardUltimateBfg,
        ShardUltimateLaser,
        ShardWeaponBoomerang,
        ShardWeaponDefault,
        ShardWeaponSaw,
        ShardWeaponShotgun,
        ShardAbilityShockWave,
    ];

    extension(EndlessIapBaseManager ladder)
    {
        /// <param name="slot">Null when the player only looks at the ladder.</param>
        public Dictionary<string, object> GetAnalyticsContextProperties(EndlessIapSlot? slot, bool shorten)
        {
            // Steps are counted from 1, so the slot at index 2 is reported as 3. For a null slot
            // IndexOf gives -1, which makes the step 0.
            Dictionary<string, object> context = new()
            {
                ["endless_treasure_id"] = ladder.Config.EventId,
                ["endless_treasure_step"] = Array.IndexOf(ladder.Config.Slots, slot) + 1,
            };
            if (shorten)
                return context;
            context["endless_treasure_start"] = ladder.EventDates.StartDateTime.ToUnixTimestamp();
            context["endless_treasure_end"] = ladder.EventDates.FinishDateTime.ToUnixTimestamp();
            context["endless_treasure_step_type"] = KindOf(slot);
            context["endless_treasure_reward"] = slot is null ? "" : Describe(ladder.Rewards.GoodsOf(slot));
            return context;
        }
    }

    public static ItemPlacement GetSlotPlacement(EndlessIapSlot slot) =>
        slot.UnlockMode switch
        {
            EnslessIapSlotUnlockMode.Paid => ItemPlacement.endlsess_treasure_iap,
            EnslessIapSlotUnlockMode.Rv => ItemPlacement.endlsess_treasure_ad,
            _ => ItemPlacement.endlsess_treasure_free,
        };

    /// <summary>
    /// The position in EndlessTierIds is added to endless_iap_tier1, so index 2 gives the enum
    /// value two after it. The tier values must therefore stay consecutive and in the order of the
    /// ids.
    /// </summary>
    public static ItemPlacement GetIapPlacement(string iapId) =>
        ProductIds.EndlessTierIds.IndexOf(iapId) is >= 0 and var tier ? ItemPlacement.endless_iap_tier1 + tier : ItemPlacement.none;

    static string KindOf(EndlessIapSlot? slot) =>
        slot?.UnlockMode switch
        {
            null => "impression",
            EnslessIapSlotUnlockMode.Paid => "iap",
            EnslessIapSlotUnlockMode.Rv => "ad",
            _ => "free",
        };

    static string Describe(List<(InventoryType Type, SuperNumber Amount)> goods)
    {
        return $"[{string.Join(", ", Listed.Select(type => FormattableString.Invariant($"\"{type}\":{SumOf(type)}")))}]";

        // A type can occur twice, as a reward of its own and inside a chest. Two shards plus two
        // chests with two of the same shard make 2 + 2 * 2 = 6.
        double SumOf(InventoryType type) =>
            goods.Where(entry => entry.Type == type).Sum(entry => SuperNumber.AnalyticsDecimalAbs(entry.Amount));
    }
}
