namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The looks of all weapons, by the view id that tiers and skins name.</summary>
public sealed class WeaponsPrefabsCollection
{
    public const string DefaultViewId = "weapon_view_default";

    public List<WeaponPrefabInfo> WeaponPrefabs = [];

    public IReadOnlyDictionary<string, WeaponPrefabInfo> PrefabInfos => field ??= WeaponPrefabs.ToDictionary(info => info.Id);

    public WeaponPrefabInfo? Find(string? id) => id is null ? null : PrefabInfos.GetValueOrDefault(id);
}
