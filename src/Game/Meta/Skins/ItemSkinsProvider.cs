namespace Tumbrix.Meta.Skins;

/// <summary>The skins of one item: which are unlocked, and which it wears. It changes the saved data in place.</summary>
public sealed class ItemSkinsProvider
{
    readonly IReadOnlyList<string> allSkinIds;
    readonly IReadOnlyList<string> deprecatedSkinIds;
    readonly ItemSkins skinsData;
    readonly Action save;
    readonly Action<string> onEquip;
    readonly Action<string> onUnlock;

    public ItemSkinsProvider(
        string defaultSkinId,
        IReadOnlyList<string> allSkinIds,
        IReadOnlyList<string>? deprecatedSkinIds,
        ItemSkins skinsData,
        Action save,
        Action<string> onEquip,
        Action<string> onUnlock
    )
    {
        this.allSkinIds = allSkinIds;
        this.deprecatedSkinIds = deprecatedSkinIds ?? [];
        this.skinsData = skinsData;
        this.save = save;
        this.onEquip = onEquip;
        this.onUnlock = onUnlock;
        Validate(defaultSkinId);
    }

    /// <summary>In the catalogue's order.</summary>
    internal IReadOnlyList<ItemSkinInfo> AllSkins =>
        [.. allSkinIds.Select(id => new ItemSkinInfo(id, IsUnlocked(id), id == skinsData.EquippedId))];

    /// <summary>Asking takes off a skin that can no longer be worn, for the latest that can.</summary>
    public string EquippedSkinId
    {
        get
        {
            if (
                deprecatedSkinIds.Contains(skinsData.EquippedId)
                && skinsData.UnlockedIds.FindLastIndex(id => !deprecatedSkinIds.Contains(id)) is >= 0 and var wearable
            )
                Wear(wearable);
            return skinsData.EquippedId;
        }
    }

    /// <summary>False for a skin that the catalogue does not have.</summary>
    internal bool IsUnlocked(string skinId) => allSkinIds.Contains(skinId) && skinsData.UnlockedIds.Contains(skinId);

    internal void Unlock(string skinId)
    {
        if (skinsData.UnlockedIds.Contains(skinId))
            return;
        skinsData.UnlockedIds.Add(skinId);
        save();
        onUnlock(skinId);
    }

    internal void Equip(string skinId)
    {
        int index = skinsData.UnlockedIds.IndexOf(skinId);
        if (index < 0)
        {
            Log.Error($"Cannot equip skin which is not unlocked : {skinId}");
            return;
        }
        Wear(index);
        onEquip(skinId);
    }

    void Wear(int index)
    {
        skinsData.EqippedIndex = index;
        save();
    }

    void Validate(string defaultSkinId)
    {
        skinsData.UnlockedIds ??= [];
        bool lacksDefault = !skinsData.UnlockedIds.Contains(defaultSkinId);
        if (lacksDefault)
            skinsData.UnlockedIds.Add(defaultSkinId);
        if (skinsData.EqippedIndex < 0 || skinsData.EqippedIndex >= skinsData.UnlockedIds.Count)
            Wear(0);
        else if (lacksDefault)
            save();
    }
}
