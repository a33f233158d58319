/*
 * Turns the running game into that of a new player without a restart. GameReloadManager calls Run
 * after the game has left its screens. Run first sets aside what must survive, takes the old items
 * and perks out of the managers while their data still exists, and only then clears the records.
 * Next it prepares the fresh records, writes the kept values into them, and lets the features load
 * from the result. The order of these stages matters more than any single step.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Boot;

/// <summary>
/// Deletes the player's progress but keeps the device's settings, and restarts the features that had the progress in memory.
/// </summary>
sealed class UserDataReset
{
    static readonly InventoryType[] shownCurrencies =
    [
        InventoryType.Coin,
        InventoryType.Diamond,
        InventoryType.Cup,
        InventoryType.ExtraLife,
        InventoryType.Vuvarur,
        InventoryType.PiggyCoin,
        InventoryType.Star,
    ];

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataMigration dataMigration = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly StoreDiamondsForAdsController storeDiamondsForAdsController = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly QuestsManager? questsManager;

    public void Run(bool keepsAwaitedPacks)
    {
        // This holds the record objects themselves, not copies of their values. It therefore
        // relies on ClearAll leaving these objects as they are and on the store handing out new
        // ones afterwards.
        var kept = DeviceSettings.From(playerDataManager);
        // FindAll builds a new list, so clearing the store's list does not empty it. Without
        // keepsAwaitedPacks nothing matches, and the steps below add an empty list.
        var awaited = playerDataManager.Get<TimedOffersQueueData>().Items.FindAll(offer => keepsAwaitedPacks && offer.IsPendingPurchase);
        TakeItemsAndPerksOutOfPlay();

        playerDataManager.ClearAll();
        AnalyticsUserIdHelper.ResetUserId();
        playerDataManager.PreInit();
        // The cleared save has neither the default weapon nor the marker of the weapon conversion,
        // so the migration runs again and gives the weapon as it does for a new player.
        dataMigration.Init();
        dataServerManager.ResetAllLoadedDatas();
        weaponSkinsManager.Prepare();
        // Comes after PreInit and the migration, so that the player's own settings win over
        // whatever those put into the fresh records.
        kept.WriteTo(playerDataManager);
        // The next account gets the goods, but not the offer.
        awaited.ForEach(offer => offer.IsOver = true);
        playerDataManager.Get<TimedOffersQueueData>().Items.AddRange(awaited);
        playerDataManager.Save<TimedOffersQueueData>();

        RestartFeatures();
    }

    void TakeItemsAndPerksOutOfPlay()
    {
        // Weapons are not in this list: RestartFeatures puts the default weapon in place at the
        // end.
        foreach (var kind in (ItemType[])[ItemType.Ability, ItemType.Ultimate, ItemType.Drone])
            if (itemsManager.GetEquippedItemOfType(kind) is { } item)
                itemsManager.UnEquipItem(item);
        statManager.ResetAllStats();

        var items = playerDataManager.Get<ItemsData>();
        // The loop walks a copy, because removing items from the collection being enumerated would
        // break the enumeration.
        foreach (var item in items.Items.ToList())
            items.RemoveItem(item);
        perksManager.RemoveAllPerks(removeFromControllers: true, forceRemoveAll: true);
        playerDataManager.Save<ItemsData>();
    }

    void RestartFeatures()
    {
        // The items are loaded first, so that the features restarted after them no longer meet the
        // old player's items.
        itemsManager.LoadItemsData();
        leagueManager.InitLeaderboardController();
        leagueManager.RefreshLeagues();
        serverPiggyRaceManager.ProfileReload();
        // Adding nothing makes the counters show the empty wallet.
        foreach (var currency in shownCurrencies)
            inventoryManager.Add(currency, new SuperNumber(0, 0), ItemPlacement.reload);
        weaponsManager.CheckNeedAddDefaultWeapon();
        weaponsManager.SetDefaultWeapon();
        storeDiamondsForAdsController.Init();
        perksManager.Init();
        // The quests manager is an optional injection, so it may be null here.
        questsManager?.ResetQuestsAfterReload();
        themeManager.TrySwitchTheme(isInMenu: true);
    }

    /// <summary>Carries the device's settings over the reset.</summary>
    sealed record DeviceSettings(LanguageData Language, SettingsFloatData Volumes, SettingsData Switches, AdsData Ads)
    {
        public static DeviceSettings From(PlayerDataManager store) =>
            new(store.Get<LanguageData>(), store.Get<SettingsFloatData>(), store.Get<SettingsData>(), store.Get<AdsData>());

        public void WriteTo(PlayerDataManager store)
        {
            store.Get<LanguageData>().Language = Language.Language;
            // Without this, the next start would replace the player's language with the device's.
            store.Get<LanguageData>().IsLanguageSetAutomatically = Language.IsLanguageSetAutomatically;
            Copy(Volumes, store.Get<SettingsFloatData>());
            Copy(Switches, store.Get<SettingsData>());
            // Only these two values of the advertising record are carried over. Its other values
            // start afresh with the new player.
            store.Get<AdsData>().IsInterGradePeriodOver = Ads.IsInterGradePeriodOver;
            store.Get<AdsData>().TimeWithoutInters = Ads.TimeWithoutInters;
            store.Save<LanguageData>();
            store.Save<SettingsFloatData>();
            store.Save<SettingsData>();
            store.Save<AdsData>();
        }

        static void Copy<T>(DataDictionary<SettingsType, T> old, DataDictionary<SettingsType, T> fresh)
        {
            // Looks up the enum member by its name and copies the setting only if the member lacks
            // OfAccountAttribute. For Music without the attribute, IsDefined gives false and the
            // volume is kept; for a marked member it gives true and the setting is left out. A
            // stored number without a member, such as 99, finds no field: the result is null,
            // which does not equal false, so it is dropped too.
            foreach (var (setting, value) in old)
                if (typeof(SettingsType).GetField($"{setting}")?.IsDefined(typeof(OfAccountAttribute), inherit: false) == false)
                    fresh.Set(setting, value);
        }
    }
}
