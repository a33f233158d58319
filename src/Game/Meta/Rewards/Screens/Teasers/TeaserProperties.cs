using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>Tells a teaser which rewards to list.</summary>
public sealed class RewardsTeasingNestedPopupProperties(Currencies<SuperNumber> rewards, NestedPopupProperties anchor)
    : NestedPopupProperties(anchor)
{
    internal Currencies<SuperNumber> Rewards => rewards;
}

public sealed class RewardsMapTeasingNestedPopupProperties(
    Currencies<SuperNumber> rewards,
    Vector3 positionAbove,
    Vector3 positionBelow,
    UIScreenBase parentScreen,
    Action? onClosed = null
) : MapNestedPopupProperties(positionAbove, positionBelow, parentScreen, onClosed)
{
    internal Currencies<SuperNumber> Rewards => rewards;
}

/// <summary>Tells a teaser which currency to explain.</summary>
public sealed class RewardsShardTeasingNestedPopupProperties(InventoryType inventoryType, NestedPopupProperties anchor)
    : NestedPopupProperties(anchor)
{
    internal InventoryType InventoryType => inventoryType;

    /// <summary>The key of a text that the description teaser shows in place of the currency's name.</summary>
    public string? DescriptionKey { get; set; }
}

sealed class RewardsMapShardTeasingNestedPopupProperties(
    InventoryType inventoryType,
    Vector3 positionAbove,
    Vector3 positionBelow,
    UIScreenBase parentScreen,
    Action? onClosed = null
) : MapNestedPopupProperties(positionAbove, positionBelow, parentScreen, onClosed)
{
    internal InventoryType InventoryType => inventoryType;
}
