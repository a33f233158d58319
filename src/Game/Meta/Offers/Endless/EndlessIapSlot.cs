using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>How a step on a ladder of rewards is unlocked.</summary>
public enum EnslessIapSlotUnlockMode
{
    Free = 0,
    Paid = 1,
    Rv = 2,
}

/// <summary>One step on a ladder of rewards.</summary>
public sealed class EndlessIapSlot
{
    [ShortKey("M")]
    public EnslessIapSlotUnlockMode UnlockMode;

    /// <summary>The number of videos that unlock a step of the mode <see cref="EnslessIapSlotUnlockMode.Rv"/>. 0 counts as 1.</summary>
    [ShortKey("V")]
    public int RvUnlockCount;

    [ShortKey("P")]
    public string IapId = "";

    [ShortKey("R")]
    public ClaimableReward[] Rewards = [];
}

/// <summary>Several rewards under one picture.</summary>
public sealed class EndlessIapChest
{
    [ShortKey("I")]
    public int Id;

    [ShortKey("S")]
    public string ViewId = "";

    [ShortKey("R")]
    public ClaimableReward[] Rewards = [];
}

/// <summary>One reward of a step or a chest.</summary>
public sealed class ClaimableReward
{
    [ShortKey("T")]
    public InventoryType Type;

    /// <summary>For a chest, how many times its contents are given.</summary>
    [ShortKey("C")]
    public int Count;

    /// <summary>The formula for an amount of coins.</summary>
    [ShortKey("F")]
    public string Formula = "";

    /// <summary>The chest's id, if the reward is a chest.</summary>
    [ShortKey("I")]
    public int Id;

    public override string ToString() => $"{Type}: {Count}";
}
