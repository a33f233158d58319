using Tumbrix.Autoplay;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Director;

/// <summary>Script commands for items and the store. Items have names like <c>Weapon2</c> and <c>Drone2000</c>.</summary>
sealed class StoreCues(Stage stage) : ICues
{
    static ItemsManager Items => ProjectContext.Container.Get<ItemsManager>();
    static UpgradeManager Upgrades => ProjectContext.Container.Get<UpgradeManager>();

    /// <summary>Hands the player an item at a tier and a power level, without a price or an animation.</summary>
    public void OwnItem(string name, int tier, int power)
    {
        var entry = Entry(name);
        (entry.Item ?? Items.AddItemToInventory(entry.Kind, entry.Id, null))!.Data.Level = tier;
        ProjectContext.Container.Get<PlayerDataManager>().Save<ItemsData>();
        Upgrades.SetUpgrade(entry.UpgradeType, power, silent: true);
    }

    /// <summary>Fails unless the item is equipped, at this tier and this power level.</summary>
    public void ExpectItem(string name, int tier, int power)
    {
        var entry = Entry(name);
        var found = (entry.IsEquipped, entry.Stars, Upgrades.GetUpgradeLevel(entry.UpgradeType));
        if (found != (true, tier, power))
            throw new DriverException($"{name} is not equipped at tier {tier} with power {power}, but {found}.");
    }

    /// <summary>Closes popups until the popup with this class name is open, or until no more come if the name is <c>none</c>.</summary>
    public void AwaitPopup(string name)
    {
        double quietSince = Time.RealNow;
        stage.Driver.Until(
            () =>
            {
                var popups = OpenPopups.All();
                OpenPopups.Close(except: popup => popup.GetType().Name == name);
                quietSince = popups.Count > 0 ? Time.RealNow : quietSince;
                return name == "none" ? Time.RealNow > quietSince + 1 : popups.Exists(popup => popup.GetType().Name == name);
            },
            seconds: 20,
            name
        );
    }

    /// <summary>Brings a section of the open shop into view.</summary>
    public void ShopAt(string section) =>
        ProjectContext
            .Container.Get<IUiManager>()
            .GetScreen<StorePanel>()
            ?.GetShopTab()
            .ScrollTo(Enum.Parse<ShopSection>(section), scrollInstant: true);

    static ItemEntry Entry(string name) =>
        Items.GetItemsConfigs().Where(row => $"{row.Type}{row.Id}" == name).Select(row => new ItemEntry(row.Config, Items)).FirstOrDefault()
        ?? throw new DriverException($"There is no item {name}.");
}
