/*
 * Turns changes of the coin balance into quest progress. The base class hears the inventory signal
 * and passes the signed change to WorthOf, where each subclass decides what it is worth. Only a
 * worth above 0 reaches Advance, so this progress never goes down.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests.Trackers;

/// <summary>Counts coins that come into the wallet, or leave it.</summary>
abstract class InventoryStandardQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    protected abstract SuperNumber WorthOf(SuperNumber gain, ItemPlacement placement);

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedExtendedSignal>(), OnInventoryChanged);

    void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber next, ItemPlacement placement)
    {
        // The var pattern always matches and only names the result. If the balance falls from 500
        // to 380, the gain is -120: the spending quest makes it 120 and advances, while the
        // collecting quest gets -120 or 0 and ignores it.
        if (type == InventoryType.Coin && WorthOf(next - previous, placement) is var worth && worth > 0)
            Advance(worth);
    }
}

/// <summary>Counts coins that are won by playing.</summary>
sealed class CollectGoldQuestTracker(QuestSetup setup) : InventoryStandardQuestTracker(setup)
{
    protected override SuperNumber WorthOf(SuperNumber gain, ItemPlacement placement) =>
        placement
            is ItemPlacement.snake_level
                or ItemPlacement.game
                or ItemPlacement.lucky_revive
                or ItemPlacement.bonus_after_die
                or ItemPlacement.bonus_after_level
            ? gain
            : 0;
}

sealed class SpendGoldQuestTracker(QuestSetup setup) : InventoryStandardQuestTracker(setup)
{
    protected override SuperNumber WorthOf(SuperNumber gain, ItemPlacement placement) => -gain;
}
