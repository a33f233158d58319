using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>Finds the counters and tabs to which currencies fly.</summary>
sealed class FlightTargets(InventoryHudController hud, IUiManager uiManager)
{
    public bool IsNavBarVisible => NavBar is { IsVisible: true };

    NavBarPanel? NavBar => uiManager.TryGetScreen(typeof(NavBarPanel), out var screen) ? screen as NavBarPanel : null;

    /// <summary>Null while the currency's counter is not in sight.</summary>
    public Transform? InSight(InventoryType type) =>
        Of(type) is { Object.IsActiveInTree: true } counter && !FreeRoom.IsWalledOff(counter.Object) ? counter : null;

    /// <summary>Returns the counter or the tab to which the currency flies. Null if the tab doesn't exist yet.</summary>
    public Transform? Of(InventoryType type) =>
        type switch
        {
            InventoryType.Diamond => hud.DiamondsTransform,
            InventoryType.ExtraLife => hud.ExtraLifeTransform,
            InventoryType.Vuvarur => hud.VuvarurPanelTransform,
            InventoryType.Cup => hud.ScoreTransform,
            InventoryType.MapEnergy => hud.MapEnergyTransform,
            InventoryType.MapMetal => hud.MapMetalTransform,
            InventoryType.ShardSpectral => hud.SpectralShardTransform,
            _ when type.IsCommonShard() => NavBar?.GetBarTypeTransform(NavBarTabType.Items),
            _ when type.IsChestKey() => NavBar?.GetBarTypeTransform(NavBarTabType.Shop),
            _ => hud.CoinsTransform,
        };
}
