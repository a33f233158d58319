/*
 * Keeps one offered perk together with its taken flag and its payment, and turns them into the
 * entry for the analytics report.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A perk on offer, and what was paid for it.</summary>
sealed class PerkCostData(PerkData perkData, bool isExtraPerk = false)
{
    public PerkData PerkData => perkData;

    public bool IsExtraPerk => isExtraPerk;

    public bool IsTaken { get; set; }

    public InventoryType Currency { get; private set; }

    public SuperNumber Cost { get; private set; }

    public void SetCost(ChargeResult charge)
    {
        // Only the first entry of the price is kept. With no price or an empty one, Currency and
        // Cost stay as they were.
        if (charge.Price is [var paid, ..])
            (Currency, Cost) = paid;
    }

    public OfferedPerk ToReport(PerksManager perksManager) =>
        new(perkData, perksManager.GetPerkBonus(perkData), IsTaken, isExtraPerk, ItemTags.CurrencyOf(Currency) ?? default, Cost);
}
