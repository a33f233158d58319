using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>The outcome of a tap on a <see cref="RewardButton"/>.</summary>
/// <param name="Price">What was paid, or null if the button has no price. A video counts as 0 tickets.</param>
public readonly record struct ChargeResult(bool Success, KeyValuePair<InventoryType, SuperNumber>[]? Price);
