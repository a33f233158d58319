using Tumbrix.Meta.Skins;

namespace Tumbrix.Meta.Refunds;

/// <summary>The skins that the player has bought and can no longer wear.</summary>
sealed class RetiredSkins
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    List<ItemSkins> Weapons => playerDataManager.Get<ItemSkinsData>().SkinsPerWeapon;

    /// <summary>What the retired skins cost, in diamonds.</summary>
    public int Worth() => Weapons.SelectMany(weapon => weapon.UnlockedIds).Where(IsRefunded).Sum(id => SetupOf(id)!.Cost);

    /// <summary>Removes the retired skins. A weapon that loses a skin switches to the last one that it can still wear.</summary>
    public void TakeAway()
    {
        foreach (var weapon in Weapons)
            if (weapon.UnlockedIds.RemoveAll(IsRefunded) > 0)
                weapon.EqippedIndex = Math.Max(0, weapon.UnlockedIds.FindLastIndex(id => SetupOf(id)?.Deprecated != true));
        playerDataManager.Save<ItemSkinsData>();
    }

    WeaponSkinSetup? SetupOf(string id) => remoteConfigsManager.ItemSkinsConfig.Find(id);

    bool IsRefunded(string id) => SetupOf(id) is { Deprecated: true, UnlockMode: SkinUnlockMode.Purchase };
}
