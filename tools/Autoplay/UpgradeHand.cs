using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;

namespace Tumbrix.Autoplay;

/// <summary>Spends the player's coins on upgrades.</summary>
public sealed class UpgradeHand(Wayfinder wayfinder)
{
    const int MostTaps = 2000;

    internal static WeaponItem Weapon => ProjectContext.Container.Get<ItemsManager>().GetEquippedItem<WeaponItem>()!;

    static ItemUpgradeTypePanel? Widget =>
        ProjectContext.Container.Get<UpgradePanelController>().GetPanel() is { IsVisible: true } panel ? panel.ItemUpgrade : null;

    /// <summary>
    /// Taps the menu's upgrade widget, whichever item it shows, until it offers nothing more that the player can pay for.
    /// </summary>
    public void FollowWidget()
    {
        for (int taps = 0; taps < MostTaps; taps++)
        {
            wayfinder.GoOnUntil(() => Wayfinder.IsInMenu && Widget?.IsExchangeAnimationPlaying != true, "The upgrade widget");
            if (Widget is not { Item: not null } widget || !IsWanted(widget.CurrentState))
                return;
            wayfinder.Driver.TryTap("ItemUpgradeCard/UpgradeButton");
            // While the finger stays on the button, the widget waits before it turns to another item.
            InputQueue.Move(default);
            wayfinder.Driver.Step();
        }
        throw new DriverException("The upgrade widget keeps offering what it doesn't sell.");
    }

    /// <summary>Buys upgrades for the weapon only, as long as the player can pay.</summary>
    public void FeedWeapon()
    {
        var upgrades = ProjectContext.Container.Get<UpgradeManager>();
        if (!upgrades.CanDoPaidItemUpgrade(Weapon))
            return;
        wayfinder.Open<StorePanel>("ItemsTab");
        wayfinder.Driver.Tap($"{ItemType.Weapon}{Weapon.GetId()}");
        wayfinder.Driver.Tap("LevelUpgradeTab");
        for (int taps = 0; taps < MostTaps && upgrades.CanDoPaidItemUpgrade(Weapon); taps++)
            wayfinder.Driver.Tap("ItemLevelUpgradeButton");
        wayfinder.GoToMenu();
    }

    bool IsWanted(LevelUpgradeButtonState state) =>
        state == LevelUpgradeButtonState.Coins || (wayfinder.WatchesVideos && new UpgradeOffer(state, default).IsFree);
}
