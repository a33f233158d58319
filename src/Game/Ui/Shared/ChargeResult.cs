using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>The outcome of a tap on a <see cref="RewardButton"/>.</summary>
/// <param name="Price">What was paid: 0 tickets for a video, or 1 if a ticket replaced the video. Null if the button has no price.</param>
public readonly record struct ChargeResult(bool Success, KeyValuePair<InventoryType, SuperNumber>[]? Price);
