using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>What the player can do about an item's next tier.</summary>
public enum TierAction
{
    Evolve,
    Unlock,
    GetShards,

    /// <summary>The item is a drone, and no item has reached the tier that unlocks drones.</summary>
    Wait,

    /// <summary>There is no next tier, or it isn't for sale.</summary>
    None,
}

/// <summary>An item's next tier, compared with the wallet. Unlocking the item counts as its first tier.</summary>
/// <param name="Shards">Null if the tier costs no shards.</param>
public sealed record TierOffer(TierAction Action, ShardProgress? Shards = null, SuperNumber? Diamonds = null)
{
    public bool IsAffordable { get; init; }
    public bool LacksDiamonds { get; init; }
}

/// <summary>The shards that the player holds, and the shards that a tier costs.</summary>
public sealed record ShardProgress(InventoryType Type, SuperNumber Held, SuperNumber Needed)
{
    public bool IsEnough => Held >= Needed;
    public float Share => IsEnough ? 1 : (float)((double)Held / (double)Needed);

    public override string ToString() => $"{Held.ToLine()}/{Needed.ToLine()}";
}
