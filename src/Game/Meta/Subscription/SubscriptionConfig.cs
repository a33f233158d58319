using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Subscription;

/// <summary>What the weekly subscription pays, and from when it is offered.</summary>
public sealed class SubscriptionConfig : RemoteConfigs
{
    [ShortKey("B"), Replace]
    public Currencies<string> DailyRewards = new();

    /// <summary>How many hours must have passed since the first play.</summary>
    [ShortKey("C")]
    public int UnlockAfterHours = 24;

    [ShortKey("D")]
    public int UnlockAfterLevel = 15;

    [ShortKey("E")]
    public int UnlockInShopAfterLevel;
}
