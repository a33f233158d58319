using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>A reward that the player is owed, and that has not been granted yet: a chest, or currencies.</summary>
public sealed class OwedReward
{
    public ChestType Chest = ChestType.None;

    /// <summary>True for the additional chest that a video or a ticket paid for.</summary>
    public bool IsSecond;

    /// <summary>Empty for a chest whose rewards are only rolled when the chest is granted.</summary>
    public Currencies<SuperNumber> Rewards = new();
    public ItemPlacement Placement;

    /// <summary>Identifies the debt. A free or league chest has the same value on every device, unless it is an additional chest.</summary>
    public string Deed = Guid.NewGuid().ToString("N");
}
