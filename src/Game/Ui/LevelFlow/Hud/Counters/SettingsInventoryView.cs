using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The button that opens the settings, with a badge while signing in would be rewarded.</summary>
sealed class SettingsInventoryView() : BaseInventoryTypeView(InventoryHudType.Settings)
{
    Badge badge = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignUpRewardManager signUpRewardManager = null!;

    [Inject]
    readonly InventoryAboveController inventoryAboveController = null!;

    protected override Element Sketch() =>
        IconPush(Neutral, "ui/settings").Named("SettingsButton").With(badge = Badge()).OnTap(OnButtonClicked);

    public override void Sample() => badge.IsShown = true;

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<HudForceUpdateRequest>(), _ => Refresh());

    protected override void Refresh() => badge.IsShown = signUpRewardManager.CanClaim;

    void OnButtonClicked()
    {
        if (inventoryAboveController.IsInventoryAbove || !uiManager.IsVisible<NavBarPanel>())
            return;
        uiManager.Open<SettingsPopup>().Forget();
    }
}
