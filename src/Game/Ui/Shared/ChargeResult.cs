using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>The outcome of a tap on a <see cref="RewardButton"/>.</summary>
/// <param name="Price">What was taken: for a video, 0 tickets or the 1 spent in its place. Null when the button has no price.</param>
public readonly record struct ChargeResult(bool Success, KeyValuePair<InventoryType, SuperNumber>[]? Price);
