using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Skins;

/// <summary>The skins of the weapons. Some are unlocked when their weapon reaches its last tier.</summary>
public sealed class WeaponSkinsManager : SkinManagerBase
{
    /// <summary>How long the last star is celebrated before the new skin is shown.</summary>
    const float CelebrationSeconds = 1.6f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly WeaponsPrefabsCollection weaponsPrefabsCollection = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>The skin that the active weapon wears, or an empty text.</summary>
    public string CurrentWeaponSkinId =>
        weaponsManager.ActiveWeapon is { } weapon ? GetSkinsProvider(weapon.WeaponData.WeaponID)?.EquippedSkinId ?? "" : "";

    public WeaponPrefabInfo? CurrentSkinPrefabInfo => weaponsPrefabsCollection.Find(CurrentWeaponSkinId);

    ItemSkinsConfig Catalogue => remoteConfigsManager.ItemSkinsConfig;

    public override void Init()
    {
        Prepare();
        signalHub.Get<UpgradedItem>().AddListener(OnItemUpgraded);
    }

    /// <summary>Rebuilds the skins of the player's weapons from the saved data.</summary>
    public void Prepare()
    {
        SkinProvidersPerItem.Clear();
        foreach (var weapon in itemsManager.GetAllItems<WeaponItem>())
        {
            AddSkinsProviderForItem(weapon.WeaponData.WeaponID);
            TryUnlockMaxTierSkinForItem(weapon, equip: false);
        }
    }

    /// <summary>Unlocks the skin for the last tier and returns its id; null below that tier or without such a skin.</summary>
    internal string? TryUnlockMaxTierSkinForItem(WeaponItem weaponItem, bool equip)
    {
        int weaponId = weaponItem.WeaponData.WeaponID;
        if (weaponItem.GetLevel() < AItem.MaxLevel || GetSkinsProvider(weaponId) is not { } provider)
            return null;
        var earned = Catalogue.SkinsOf(weaponId).FindAll(row => row.UnlockMode == SkinUnlockMode.MaxTier);
        foreach (var row in earned)
        {
            provider.Unlock(row.SkinId);
            if (equip)
                provider.Equip(row.SkinId);
        }
        return earned.LastOrDefault()?.SkinId;
    }

    /// <summary>Null while the player does not own the weapon.</summary>
    internal WeaponItem? FindWeapon(int weaponId) =>
        Array.Find(itemsManager.GetAllItems<WeaponItem>(), weapon => weapon.WeaponData.WeaponID == weaponId);

    protected override ItemSkinsProvider? AddSkinsProviderForItem(int itemId)
    {
        var rows = Catalogue.SkinsOf(itemId);
        if (rows.Count == 0)
            return null;
        return SkinProvidersPerItem[itemId] = new(
            (rows.Find(row => row.UnlockMode == SkinUnlockMode.Default) ?? rows[0]).SkinId,
            [.. rows.Select(row => row.SkinId)],
            [.. rows.Where(row => row.Deprecated).Select(row => row.SkinId)],
            GetOrAddItemSkinsData(PlayerDataManager.Get<ItemSkinsData>().SkinsPerWeapon, itemId),
            SaveSkinsData,
            skinId => Announce(signalHub.Get<ItemSkinEquippedSignal>(), itemId, skinId),
            skinId => Announce(signalHub.Get<ItemSkinUnlockedSignal>(), itemId, skinId)
        );
    }

    void Announce(ASignal<IItem, string> signal, int weaponId, string skinId)
    {
        if (FindWeapon(weaponId) is { } weapon)
            signal.Dispatch(weapon, skinId);
    }

    void OnItemUpgraded(IItem item)
    {
        if (
            item is not WeaponItem { Config: { } config } weapon
            || TryUnlockMaxTierSkinForItem(weapon, equip: true) is not { Length: > 0 } skinId
        )
            return;
        if (uiManager.IsVisible<StorePanel>())
            Tween.After(CelebrationSeconds, () => ShowSkin(config, skinId)).OnRealTime();
        else
            uiManager.Open<StorePanel>(new ItemStorePanelProperties(NavBarTabType.Items, config, skinId)).Forget();
    }

    /// <summary>Does nothing if the player has left the item's sheet meanwhile.</summary>
    void ShowSkin(AItemConfig weapon, string skinId)
    {
        if (uiManager.GetScreen<ItemsBarPanel>()?.IsFor(weapon) is true)
            uiManager.GetScreen<StorePanel>()!.SwitchToItemWithSkin(weapon, skinId);
    }
}
