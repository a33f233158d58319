/*
 * Guards the skin record of one item and reports its changes. It works on the ItemSkins object it
 * is given, not on a copy, so `save` stores what was changed here. Unlock and Equip change the
 * record, save it, and only then call onUnlock or onEquip. The worn skin is stored as an index
 * into UnlockedIds, so that list may only grow at its end: removing or reordering ids would change
 * what is worn.
 */
namespace Tumbrix.Meta.Skins;

/// <summary>The skins of one item: which are unlocked, and which it wears.</summary>
public sealed class ItemSkinsProvider(
    string defaultSkinId,
    IReadOnlyList<string> allSkinIds,
    IReadOnlyList<string>? deprecatedSkinIds,
    ItemSkins skinsData,
    Action save,
    Action<string> onEquip,
    Action<string> onUnlock
)
{
    readonly IReadOnlyList<string> deprecatedSkinIds = deprecatedSkinIds ?? [];
    /// <summary>
    /// Repaired before use, so that EquippedId, which indexes UnlockedIds, does not run out of
    /// range.
    /// </summary>
    readonly ItemSkins skinsData = Validate(skinsData, defaultSkinId, save);

    /// <summary>In the catalogue's order.</summary>
    internal IReadOnlyList<ItemSkinInfo> AllSkins =>
        [.. allSkinIds.Select(id => new ItemSkinInfo(id, IsUnlocked(id), id == skinsData.EquippedId))];

    /// <summary>If the equipped skin is deprecated, the getter first equips the latest unlocked skin that is not deprecated.</summary>
    public string EquippedSkinId
    {
        get
        {
            // With a, b and c unlocked and a deprecated b worn, the last index that is not
            // deprecated is 2, so c is worn. If all are deprecated, the result is -1 and the skin
            // stays. Wear saves but does not call onEquip, so a read sets off no listeners.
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

    /// <summary>
    /// A repeated unlock neither saves nor announces, so callers may unlock the same skin again
    /// freely.
    /// </summary>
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

    static ItemSkins Validate(ItemSkins skins, string defaultSkinId, Action save)
    {
        skins.UnlockedIds ??= [];
        bool lacksDefault = !skins.UnlockedIds.Contains(defaultSkinId);
        if (lacksDefault)
            skins.UnlockedIds.Add(defaultSkinId);
        // Checked after the default is added: a new record with no ids and index 0 then has one
        // id, and 0 is valid. An index of 3 with two ids falls back to 0.
        bool wearsNone = skins.EqippedIndex < 0 || skins.EqippedIndex >= skins.UnlockedIds.Count;
        if (wearsNone)
            skins.EqippedIndex = 0;
        if (lacksDefault || wearsNone)
            save();
        return skins;
    }

    void Wear(int index)
    {
        skinsData.EqippedIndex = index;
        save();
    }
}
