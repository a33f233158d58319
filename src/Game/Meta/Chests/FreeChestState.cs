namespace Tumbrix.Meta.Chests;

/// <summary>What the free chest's button shows.</summary>
enum FreeChestState
{
    None = 0,
    ReadyToClaim = 10,
    Cooldown = 20,
    Invalid = 30,
    Claiming = 40,
}
