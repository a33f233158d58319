namespace Tumbrix.Meta.Skins;

public sealed class ItemSkinsData : ISavedRecord
{
    public List<ItemSkins> SkinsPerWeapon = [];
}

/// <summary>The unlocked skins of one weapon, and which of them is equipped.</summary>
public sealed class ItemSkins
{
    public int HostItemId;
    public int EqippedIndex;
    public List<string> UnlockedIds = [];

    internal string EquippedId => UnlockedIds[EqippedIndex];
}
