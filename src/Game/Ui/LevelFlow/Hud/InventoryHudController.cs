using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Shows and hides the counters at the top of the screen, and gives the places to which rewards fly.</summary>
public sealed class InventoryHudController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly Stack<InventoryHudType> savedState = [];

    public Transform CoinsTransform => IconOf(HasLevelCurrencies ? InventoryHudType.LevelCoins : InventoryHudType.Coin);
    public Transform DiamondsTransform => IconOf(HasLevelCurrencies ? InventoryHudType.LevelDiamonds : InventoryHudType.Diamond);
    public Transform MapMetalTransform => IconOf(InventoryHudType.MapMetal);
    public Transform MapMetalTransformUI => MapMetalTransform;
    public Transform MapEnergyTransform => IconOf(InventoryHudType.MapEnergy);
    public Transform ExtraLifeTransform => IconOf(InventoryHudType.ExtraLife);
    public Transform SpectralShardTransform => IconOf(InventoryHudType.ShardSpectral);
    public Transform VuvarurPanelTransform => IconOf(InventoryHudType.Vuvarur);
    public Transform ScoreTransform => Panel.LevelScorePanel.LevelTypeIcon.Transform;

    InventoryHudPanelNew Panel =>
        field ??= uiManager.GetScreen<InventoryHudPanelNew>() ?? throw new InvalidOperationException("The HUD has not been made yet.");

    bool HasLevelCurrencies => remoteConfigsManager.UIConfig.LevelHudCurrenciesEnabled;

    public void Open() => uiManager.Open<InventoryHudPanelNew>().Forget();

    /// <summary>Shows these counters and hides all others.</summary>
    public void ShowPanels(InventoryHudType types) => Panel.ShowPanels(types, immediate: false);

    public InventoryHudType GetActivePanels() =>
        Panel.AllTypePanels.Where(view => view.Object.IsActive).Aggregate(InventoryHudType.None, (set, view) => set | view.HudType);

    public void SavePanelsState() => savedState.Push(GetActivePanels());

    public void RestorePanelState()
    {
        if (savedState.TryPop(out var types))
            ShowPanels(types);
    }

    public void SetPlusIconsEnabled(bool enabled)
    {
        foreach (var view in Panel.AllTypePanels.OfType<ShopResourceInventoryView>())
            view.SetPlusIconState(enabled);
    }

    /// <summary>Moves the HUD up, out of the way of the start animation of the menu's banner.</summary>
    public void SetInitialFlowStartState() => Panel.MoveUp();

    /// <summary>Brings the HUD back. Its level icon is faint until the icon from the menu's banner lands there.</summary>
    public void SetInitialFlowHudState()
    {
        Panel.LevelScorePanel.Show(immediate: false);
        Panel.LevelScorePanel.LevelTypeIcon.Image.Alpha = 0.1f;
        Panel.MoveDown();
    }

    public void SetInitialFlowFinishState() => Panel.LevelScorePanel.LevelTypeIcon.Image.Alpha = 1;

    Transform IconOf(InventoryHudType type) => ((CurrencyWithIconInventoryView)Panel[type]).Coin;
}
