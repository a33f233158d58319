namespace Tumbrix.Meta.Skins;

/// <summary>Whether the player has unlocked a skin, and whether the weapon wears it.</summary>
readonly record struct ItemSkinInfo(string Id, bool IsUnlocked, bool IsEquipped);
