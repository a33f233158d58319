using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>The outcome of a tap on a <see cref="RewardButton"/>.</summary>
/// <param name="Price">What was paid: for a video, 0 tickets, or 1 if a ticket was spent instead. Null if the button has no price.</param>
public readonly record struct ChargeResult(bool Success, KeyValuePair<InventoryType, SuperNumber>[]? Price);
