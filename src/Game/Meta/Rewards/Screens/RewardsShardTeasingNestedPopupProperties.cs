using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>The reward that a teaser explains, and where the teaser points.</summary>
public class RewardsShardTeasingNestedPopupProperties(InventoryType type, Vector3 above, Vector3 below, UIScreenBase? parentScreen)
    : NestedPopupProperties(above, below, parentScreen, onClosed: null)
{
    public InventoryType Type => type;
}

/// <summary>The same for the teasers of the map.</summary>
public sealed class RewardsMapShardTeasingNestedPopupProperties(
    InventoryType type,
    Vector3 above,
    Vector3 below,
    UIScreenBase? parentScreen
) : RewardsShardTeasingNestedPopupProperties(type, above, below, parentScreen);
