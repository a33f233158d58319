using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>A chest or a spin that was paid for and has not been granted yet.</summary>
public sealed class OwedReward
{
    public ChestType Chest = ChestType.None;

    /// <summary>The chest that a video or a ticket paid for.</summary>
    public bool IsSecond;

    /// <summary>What is granted when no chest is rolled.</summary>
    public Currencies<SuperNumber> Rewards = new();
    public ItemPlacement Placement;

    /// <summary>Of one debt, or of a chest that an account gets once, wherever it is opened.</summary>
    public string Deed = Guid.NewGuid().ToString("N");
}
