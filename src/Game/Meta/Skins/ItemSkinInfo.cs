namespace Tumbrix.Meta.Skins;

/// <summary>A skin of an item, and whether the player has unlocked and equipped it.</summary>
readonly record struct ItemSkinInfo(string Id, bool IsUnlocked, bool IsEquipped);
