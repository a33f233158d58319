namespace Tumbrix.Meta.Skins;

/// <summary>How a skin stands with the player.</summary>
readonly record struct ItemSkinInfo(string Id, bool IsUnlocked, bool IsEquipped);
