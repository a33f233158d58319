using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The looks of all weapons. Tiers and skins refer to a look by its id.</summary>
public sealed class WeaponsPrefabsCollection
{
    internal const string DefaultViewId = "weapon_view_default";
    public const string CharacterViewId = "character_view_duvaz";

    public List<WeaponPrefabInfo> WeaponPrefabs = [];

    public IReadOnlyDictionary<string, WeaponPrefabInfo> PrefabInfos => field ??= WeaponPrefabs.ToDictionary(info => info.Id);

    public WeaponPrefabInfo? Find(string? id) => id is null ? null : PrefabInfos.GetValueOrDefault(id);

    /// <summary>Returns the id of the look to show. On the main cannon, the character can replace the default weapon's look.</summary>
    internal static string ViewIdFor(CannonType cannon, string viewId) =>
        cannon == CannonType.Main
        && viewId.StartsWith(DefaultViewId, StringComparison.Ordinal)
        && RemoteConfigs.GetItemOrDefault<CannonAsCharacterConfig>().IsEnabled
            ? CharacterViewId
            : viewId;
}
