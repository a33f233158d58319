using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Upgrades;

/// <summary>Compares the equipped items with the power suggested for the level.</summary>
[NotYet("No level is suggested, so every item is fine.")]
public sealed class UnderpoweredUpgradesManager
{
    public UnderpoweredItemStatus GetItemStatus(AItem item, out int suggestedLevel)
    {
        suggestedLevel = 0;
        return UnderpoweredItemStatus.Fine;
    }
}
