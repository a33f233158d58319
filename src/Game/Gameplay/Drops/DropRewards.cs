/*
 * Turns the data of a collected drop into its effect. Collect picks one branch: repair the floor,
 * start a power-up, use an item, add a perk, or count the drop for the level and add it to the
 * wallet. AddToWallet can also be called alone, which leaves the level's counters as they are.
 * RepairKitsOnLevel is the only value that changes here, and DropManager sets it back to 0 when it
 * clears the field.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Grants what a drop stands for. <see cref="DropCollector"/> sees to it that this happens only once.</summary>
sealed class DropRewards
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly UltimateManager ultimateManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    public int RepairKitsOnLevel { get; set; }

    /// <summary>Whether the level is still being played. Once it has ended, items and perks are of no use.</summary>
    public bool IsLevelRunning => gameStateManager.ActiveState is GameState.Playing or GameState.Paused;

    /// <summary>
    /// Null if there is no floor controller. A repair kit is then counted but restores nothing.
    /// </summary>
    public FloorController? Floor => destroyableFloorController?.Floor;

    /// <summary>
    /// Without a level model the placement is game.
    /// </summary>
    public ItemPlacement Placement =>
        levelManager.Model?.Parameters.LevelType == LevelType.Snake ? ItemPlacement.snake_level : ItemPlacement.game;

    public void Collect(DropData data)
    {
        switch (data)
        {
            // This case tests the type, because repair kits carry a plain DropData with the
            // percentage as its value.
            case { LevelDropType: LevelDropType.BridgeRepairKit }:
                RepairKitsOnLevel++;
                Floor?.RestoreHealth(data.Value);
                break;
            case PowerUpDropData powerUp:
                statManager.IncreaseStat(StatType.PowerUpsCollected);
                powerUpManager.StartPowerUp(powerUp.PowerUpType);
                break;
            // Once the level has ended, items and perks go to the default branch instead, where
            // they bring something only if their type maps to a currency.
            case ItemDropData item when IsLevelRunning:
                UseItem(enumMappings.GetMapping(item.UpgradeType) ?? new());
                break;
            case PerkDropData perk when IsLevelRunning:
                perksManager.TryAddPerks([perk.PerkData]);
                break;
            default:
                CountForLevel(data);
                AddToWallet(data);
                break;
        }
    }

    /// <summary>Adds the drop to the wallet if the drop is a currency.</summary>
    public void AddToWallet(DropData data)
    {
        // A missing mapping and InventoryType.None both mean that the drop is no currency.
        if (enumMappings.GetMapping(data.LevelDropType) is not { InventoryType: not InventoryType.None and var type })
            return;
        // Cups and stars are booked under the tournament only while that feature is on.
        bool isForTournament = type is InventoryType.Cup or InventoryType.Star && remoteConfigsManager.TournamentsConfig.IsFeatureEnabled;
        inventoryManager.Add(
            type,
            data.Value,
            isForTournament ? ItemPlacement.tournament : Placement,
            sendAnalytics: type != InventoryType.Coin && !type.IsAnyShard()
        );
    }

    void CountForLevel(DropData data)
    {
        // The level counts whole units, so 2.6 counts as 3, while AddToWallet passes the value on
        // unrounded.
        int amount = Mathf.RoundToInt(data.Value);
        if (data.LevelDropType == LevelDropType.Coin)
            levelResourceManager.AddCoins(amount);
        else if (data.LevelDropType == LevelDropType.Diamond)
            levelResourceManager.AddDiamonds(amount);
        else if (data.LevelDropType == LevelDropType.Star)
            levelResourceManager.AddStars(amount);
        else if (data.LevelDropType == LevelDropType.MapMetal)
            levelResourceManager.AddMapMetal(amount);
    }

    void UseItem(MultiEnumMappingEntry item)
    {
        if (item.ItemType == ItemType.Ability)
            abilityManager.StartAbility(item.AbilityType);
        else if (item.ItemType == ItemType.Weapon)
            SwitchWeapon((int)item.WeaponType);
        else if (item.ItemType == ItemType.Ultimate)
            ChargeUltimate((int)item.UltimateType);
    }

    void SwitchWeapon(int id)
    {
        // The number behind the WeaponType has to equal the item's WeaponID, since the two are
        // compared here. A weapon that the player doesn't own, or that is already active, changes
        // nothing.
        var owned = Array.Find(itemsManager.GetAllItems<WeaponItem>(), weapon => weapon.WeaponData.WeaponID == id);
        if (owned is not null && weaponsManager.ActiveWeapon?.WeaponData.WeaponID != id)
            weaponsManager.Refresh(owned);
    }

    void ChargeUltimate(int id)
    {
        // An ultimate that the player doesn't own is not charged.
        if (Array.Find(itemsManager.GetAllItems<UltimateItem>(), ultimate => ultimate.UltimateData.UltimateId == id) is not { } owned)
            return;
        // The refresh comes before the controller is read, so the full charge goes to the
        // controller that is there afterwards.
        ultimateManager.Refresh(owned);
        ultimateManager.Controller?.Enable();
        ultimateManager.Controller?.Charge.SetFull();
    }
}
