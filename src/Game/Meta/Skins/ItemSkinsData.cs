namespace Tumbrix.Meta.Skins;

public sealed class ItemSkinsData : ISavedRecord
{
    public List<ItemSkins> SkinsPerWeapon = [];
}

/// <summary>One weapon's unlocked skins, in unlock order, and the one it wears.</summary>
public sealed class ItemSkins
{
    public int HostItemId;
    public int EqippedIndex;
    public List<string> UnlockedIds = [];

    internal string EquippedId => UnlockedIds[EqippedIndex];
}
