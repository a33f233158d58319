/*
 * Builds, once when the class is first used, read-only tables from ids to text keys. Most tables
 * come from Keys or Tiers, which put the id into a pattern through Key; quests and offers turn the
 * enumeration name into underscored capitals instead. Some ids are left out of a table on purpose,
 * so a caller that may hold such an id needs TryGetValue, because the indexer throws for a missing
 * id.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Core.Mappings;

/// <summary>The text keys of items, tabs, quests and more, by their ids. "{0}" stands for the id in capitals.</summary>
public static class LocalizationKeys
{
    /// <summary>
    /// These id lists must stay above the tables, because static fields are initialized in the
    /// order of the text and a list further down would still be null.
    /// </summary>
    static readonly AbilityType[] Abilities = [AbilityType.Turret, AbilityType.Barrier, AbilityType.Laser, AbilityType.ShockWave];
    static readonly int[] Weapons = [0, 1, 2, 3];
    static readonly int[] Ultimates = [1000, 1001];
    static readonly int[] Drones = [2000, 2001, 2002, 2100, 2101];

    /// <summary>
    /// Turret gives "ABILITY_TURRET_NAME". ShockWave gives "ABILITY_SHOCKWAVE_NAME", with no
    /// underscore inside the name.
    /// </summary>
    public static readonly IReadOnlyDictionary<AbilityType, string> ABILITY_NAMES = Keys(Abilities, "ABILITY_{0}_NAME");
    public static readonly IReadOnlyDictionary<AbilityType, string> ABILITY_DESCRIPTIONS = Keys(Abilities, "ABILITY_{0}_DESC");
    /// <summary>
    /// Laser has no entry here, unlike in the other ability tables.
    /// </summary>
    public static readonly IReadOnlyDictionary<AbilityType, string> ABILITY_VALUES = Keys(
        Abilities.Except([AbilityType.Laser]),
        "ABILITY_{0}_VALUE"
    );
    public static readonly IReadOnlyDictionary<AbilityType, string[]> ABILITY_TIERS = Tiers(Abilities, "ABILITIES_TAB_{0}");
    public static readonly IReadOnlyDictionary<AbilityType, string> ABILITY_SHARD_NAMES = Keys(Abilities, "ABILITY_{0}_SHARD_NAME");
    public static readonly IReadOnlyDictionary<int, string> WEAPON_NAMES = Keys(Weapons, "WEAPON_{0}_NAME");
    public static readonly IReadOnlyDictionary<int, string> WEAPON_DESCRIPTIONS = Keys(Weapons, "WEAPON_{0}_DESCRIPTION");
    public static readonly IReadOnlyDictionary<int, string[]> WEAPON_TIERS = Tiers(Weapons, "WEAPON_{0}");
    public static readonly IReadOnlyDictionary<int, string> WEAPON_SHARD_NAMES = Keys(Weapons, "WEAPON_{0}_SHARD_NAME");
    /// <summary>
    /// The pattern has no "{0}", so Key returns it unchanged. Id 0 is the only entry.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> CHARACTER_NAMES = Keys([0], "CHARACTER_VODIZ_NAME");
    public static readonly IReadOnlyDictionary<int, string> CHARACTER_DESCRIPTIONS = Keys([0], "CHARACTER_VODIZ_DESCRIPTION");
    public static readonly IReadOnlyDictionary<int, string[]> CHARACTER_TIERS = Tiers([0], "CHARACTER_VODIZ");
    public static readonly IReadOnlyDictionary<int, string> DEFENCE_NAMES = Keys([0], "DEFENCE_BRIDGE_NAME");
    public static readonly IReadOnlyDictionary<int, string> ULTIMATE_NAMES = Keys(Ultimates, "ULTIMATE_{0}_NAME");
    public static readonly IReadOnlyDictionary<int, string> ULTIMATE_DESCRIPTIONS = Keys(Ultimates, "ULTIMATE_{0}_DESCRIPTION");
    public static readonly IReadOnlyDictionary<int, string[]> ULTIMATE_TIERS = Tiers(Ultimates, "ULTIMATE_{0}");
    public static readonly IReadOnlyDictionary<int, string> ULTIMATE_SHARD_NAMES = Keys(Ultimates, "ULTIMATE_{0}_SHARD_NAME");
    public static readonly IReadOnlyDictionary<int, string> DRONE_NAMES = Keys(Drones, "DRONE_{0}_NAME");
    public static readonly IReadOnlyDictionary<int, string> DRONE_DESCRIPTIONS = Keys(Drones, "DRONE_{0}_DESCRIPTION");
    /// <summary>
    /// Only the first three drones, 2000 to 2002, have tiers, so the order of the Drones list
    /// matters.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string[]> DRONE_TIERS = Tiers(Drones.Take(3), "DRONE_{0}");
    /// <summary>
    /// The table is keyed by number, but the text key holds the enumeration name, whereas the other
    /// ultimate tables put the number into the key, as in "ULTIMATE_1000_NAME".
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> ULTIMATE_VALUES = Enum.GetValues<UltimateType>()
        .Except([UltimateType.None])
        .ToDictionary(type => (int)type, type => Key("ULTIMATE_{0}_VALUE", type));
    public static readonly IReadOnlyDictionary<NavBarTabType, string> NAVBAR_TABS = Keys(
        Enum.GetValues<NavBarTabType>().Except([NavBarTabType.Leagues]),
        "NAVBAR_{0}"
    );
    public static readonly IReadOnlyDictionary<StoreCoinsType, string> STORE_COINS_HEADERS = Keys(
        Enum.GetValues<StoreCoinsType>(),
        "STORE_COINS_{0}"
    );
    /// <summary>
    /// Uses ToUpperUnderscore rather than Key, so these names are not formed like the ability keys.
    /// </summary>
    public static readonly IReadOnlyDictionary<QuestObjectiveType, string> QUEST_DESCRIPTIONS = Enum.GetValues<QuestObjectiveType>()
        .Except([QuestObjectiveType.None])
        .ToDictionary(type => type, type => "QUEST_" + type.ToString().ToUpperUnderscore());

    /// <summary>For each offer, the keys of its reminder's text and title.</summary>
    public static readonly IReadOnlyDictionary<TimedOfferType, string[]> TIMED_OFFER_REMINDERS = Enum.GetValues<TimedOfferType>()
        .ToDictionary(type => type, type => type.ToString().ToUpperUnderscore())
        .ToDictionary(name => name.Key, name => new[] { $"MESSAGE_FINISH_{name.Value}", $"MESSAGE_TITLE_FINISH_{name.Value}" });

    /// <summary>
    /// Common shards use their enumeration name as it is, such as "ShardAbilityBarrier". The
    /// entries below are then added to that copy, and types in neither group are missing.
    /// </summary>
    public static readonly IReadOnlyDictionary<InventoryType, string> INVENTORY_TYPE_NAMES = new Dictionary<InventoryType, string>(
        Enum.GetValues<InventoryType>().Where(type => type.IsCommonShard()).ToDictionary(type => type, type => type.ToString())
    )
    {
        [InventoryType.Coin] = "COINS",
        [InventoryType.Diamond] = "DIAMONDS",
        [InventoryType.Vuvarur] = "VUVARUR_HEADER",
    };

    /// <summary>
    /// A repeated id makes ToDictionary throw, which would make the whole class fail to initialize.
    /// </summary>
    static Dictionary<T, string> Keys<T>(IEnumerable<T> ids, string pattern)
        where T : struct => ids.ToDictionary(id => id, id => Key(pattern, id));

    /// <summary>
    /// Each array holds tiers 1 to 5 at indexes 0 to 4: weapon 2 has "WEAPON_2_TIER_1" at index 0.
    /// </summary>
    static Dictionary<T, string[]> Tiers<T>(IEnumerable<T> ids, string pattern)
        where T : struct =>
        ids.ToDictionary(id => id, id => Enumerable.Range(1, 5).Select(tier => $"{Key(pattern, id)}_TIER_{tier}").ToArray());

    /// <summary>
    /// Only the id is put in capitals, not the pattern. The invariant culture keeps the keys the
    /// same whatever the device's language.
    /// </summary>
    static string Key(string pattern, object id) => pattern.Replace("{0}", $"{id}".ToUpperInvariant());
}
