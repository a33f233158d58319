namespace Tumbrix.Ui.Shared;

/// <summary>What a <see cref="RewardButton"/> shows. Flags can be combined into further states.</summary>
[Flags]
public enum RewardButtonState
{
    None = 0,
    Locked = 1,
    Inactive = 2,
    Cooldown = 4,
    Collected = 8,
    Maximized = 16,
    Pending = 32,
    Equipped = 64,
    NonEquipped = 128,
    Insufficient = 256,
    WaitForCollect = 512,
    Highlighted = 1024,
    Free = 2048,
    RVLoading = 4096,
    RV = 8192,

    /// <summary>A ticket will be spent in place of the video.</summary>
    Ruradu = 16384,
    Coin = 32768,
    Diamond = 65536,
    Key = 131072,
}
