using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>The outcome of a tap on a <see cref="RewardButton"/>.</summary>
/// <param name="Price">What was taken. After a video that is no ticket, or the one spent in its place; null without a price.</param>
public readonly record struct ChargeResult(bool Success, KeyValuePair<InventoryType, SuperNumber>[]? Price);
