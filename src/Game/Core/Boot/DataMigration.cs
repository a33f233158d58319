using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Core.Boot;

/// <summary>Converts items and upgrades that were saved under older rules, so that they fit the present rules.</summary>
public sealed class DataMigration : IInitializable
{
    const int LaserUltimateId = (int)UltimateType.Laser;
    const int DefaultWeaponId = (int)WeaponType.Default;

    static readonly ItemType[] UpgradedKinds = [ItemType.Weapon, ItemType.Ability, ItemType.Ultimate, ItemType.Drone];

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    ItemsData Items => playerDataManager.Get<ItemsData>();
    UpgradeData Upgrades => playerDataManager.Get<UpgradeData>();

    /// <summary>Runs the conversions that must be done before other services use the items.</summary>
    public void Init()
    {
        CheckConvertAbilitiesToUltimates();
        CheckConvertToNewWeaponSystem();
    }

    /// <summary>Gives the laser ultimate, with at least the same tier, to a player who has the former laser ability.</summary>
    void CheckConvertAbilitiesToUltimates()
    {
        if (Items.Items.OfType<LaserBeamItem>().FirstOrDefault() is { } ability)
        {
            var ultimate = Items.Items.OfType<UltimateItem>().FirstOrDefault(item => item.GetId() == LaserUltimateId)
                ?? GiveLaserUltimate();
            ultimate.Data.Level = Math.Max(ultimate.Data.Level, ability.Data.Level);
            if (Items.EquippedItems.Contains(ability))
            {
                Items.UnEquipItem(ability);
                Items.EquipItem(ultimate);
            }
        }
        playerDataManager.Save<ItemsData>();
    }

    /// <summary>Sets the default weapon's tier according to the old fire upgrades. This also gives a new player that weapon.</summary>
    void CheckConvertToNewWeaponSystem()
    {
        var app = playerDataManager.Get<AppData>();
        if (app.IsConvertedToWeaponSystem)
            return;

        var sum = Upgrades.Get(UpgradeType.FirePower) + Upgrades.Get(UpgradeType.FireSpeed);
        var weapon = Items.Items.OfType<WeaponItem>().FirstOrDefault(item => item.GetId() == DefaultWeaponId) ?? GiveDefaultWeapon();
        weapon.Data.Level =
            1 + remoteConfigsManager.UpgradesReworkConfig.UpgradeSumToDefaultWeaponTier.TakeWhile(step => step <= sum).Count();
        app.IsConvertedToWeaponSystem = true;
        // The weapon is saved first: if only the marker reached the disk, the player would be left without a weapon.
        playerDataManager.Save<ItemsData>();
        playerDataManager.Save<AppData>();
    }

    /// <summary>
    /// When item upgrades are switched on, raises the favourite weapon, ability, ultimate and drone to at least the level of the best old
    /// upgrade, and resets the health upgrade.
    /// </summary>
    internal void CheckConvertOldToNewUpgrades()
    {
        var level = Upgrades.GetMaxUpgradeOldSystem().Level;
        if (!remoteConfigsManager.ItemUpgradeConfig.Enabled || level == 0)
            return;

        foreach (var kind in UpgradedKinds)
            if (Favourite(kind) is { } item && kind.HasUpgrade(item.GetId()))
                Raise(item.GetUpgradeType(), level);
        ResetUpgrades(type => !type.IsItemUpgrade());
        playerDataManager.Save<UpgradeData>();
    }

    /// <summary>
    /// When item upgrades are switched off, raises fire speed and fire power to at least the level of the best item upgrade, and resets the
    /// item upgrades.
    /// </summary>
    internal void CheckConvertNewToOldUpgrades()
    {
        var level = Upgrades.GetMaxUpgrade(ItemKinds.BelongsToAnItem).Level;
        if (remoteConfigsManager.ItemUpgradeConfig.Enabled || level <= 0)
            return;

        Raise(UpgradeType.FireSpeed, level);
        Raise(UpgradeType.FirePower, level);
        ResetUpgrades(ItemKinds.BelongsToAnItem);
        playerDataManager.Save<UpgradeData>();
    }

    UltimateItem GiveLaserUltimate()
    {
        var ultimate = new UltimateItem(LaserUltimateId);
        Items.AddItem(ultimate);
        var unlocked = playerDataManager.Get<UltimateUnlockedPopupData>().UnlockedIDs;
        if (!unlocked.Contains(LaserUltimateId))
        {
            unlocked.Add(LaserUltimateId);
            playerDataManager.Save<UltimateUnlockedPopupData>();
        }
        return ultimate;
    }

    CustomWeaponItem GiveDefaultWeapon()
    {
        var weapon = new CustomWeaponItem(DefaultWeaponId);
        weapon.Init();
        Items.AddItem(weapon);
        return weapon;
    }

    IItem? Favourite(ItemType kind) =>
        Items.EquippedItems.FirstOrDefault(item => item.ItemType == kind)
        ?? Items.Items.Where(item => item.ItemType == kind).MaxBy(item => (item.Data.Level, item.GetPopularity()));

    void Raise(UpgradeType type, int level) => Upgrades.Set(type, Math.Max(Upgrades.Get(type), level));

    void ResetUpgrades(Func<UpgradeType, bool> which)
    {
        foreach (var type in Upgrades.Keys.Where(which).ToArray())
            Upgrades.Set(type, 0);
    }
}
