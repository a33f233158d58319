/*
 * Merges the cloud's skins into the local record, matching weapons by HostItemId.
 */
namespace Tumbrix.Meta.Skins;

/// <summary>The unlocked skins of each weapon. A merge adds the cloud's skins.</summary>
sealed class ServerItemSkinsData : ServerData<ServerItemSkinsData, ItemSkinsData>
{
    public List<ItemSkins> SkinsPerWeapon { get; set; } = [];

    protected override void Merge(ItemSkinsData local, ServerItemSkinsData cloud, bool isMergeAccounts)
    {
        foreach (var skins in cloud.SkinsPerWeapon)
        {
            // A weapon known locally gains unlocked ids but keeps its own EqippedIndex. For an
            // unknown one, the cloud's entry is added whole, with its index.
            if (local.SkinsPerWeapon.Find(own => own.HostItemId == skins.HostItemId) is { } same)
                AddMissing(same.UnlockedIds, skins.UnlockedIds);
            else
                local.SkinsPerWeapon.Add(skins);
        }
    }
}
