/*
 * Turns the state of an upgrade, the wallet and the adverts into one immutable offer that a button
 * can draw. For picks the state and price once, and IsForTicket and IsFree are derived from that
 * state.
 */
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Upgrades.Screens.LevelUpgradeButtonState;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>What an upgrade button offers at one moment.</summary>
/// <param name="FreeLeft">The number of free upgrades left; null if the button doesn't show it.</param>
public sealed record UpgradeOffer(LevelUpgradeButtonState State, SuperNumber Price, int? FreeLeft = null)
{
    public bool IsForTicket => State is Vuvarur or VuvarurWithCoins;
    public bool IsFree => IsForTicket || State is Rv or RvWithCoins;

    public static UpgradeOffer For(UpgradeType type, UpgradeManager upgrades, InventoryManager wallet, FreeUpgradesConfig config)
    {
        var withCoins = config.UseNewUpgradeButtons;
        // The first match wins: the maximum beats everything, a free upgrade hides the coin price,
        // and a ticket goes before a video. A free upgrade with neither ticket nor video is
        // Inactive.
        var state =
            upgrades.IsMaxed(type) ? Maxed
            : !upgrades.CanUpgradeForFree(type) ? (upgrades.CanUpgrade(type) ? Coins : Inactive)
            : wallet.Get(InventoryType.Vuvarur) > 0 ? (withCoins ? VuvarurWithCoins : Vuvarur)
            : TamsekKelto.IsRewardedVideoAvailable() ? (withCoins ? RvWithCoins : Rv)
            : Inactive;
        var isCounted = state is RvWithCoins or VuvarurWithCoins && config.ShowRvCounter;
        return new(state, upgrades.GetUpgradeCost(type), isCounted ? upgrades.GetFreeUpgradesLeft() : null);
    }
}
