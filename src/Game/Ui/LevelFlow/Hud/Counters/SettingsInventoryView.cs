/*
 * Draws the settings button and sets its badge from CanClaim at each Refresh, including the one
 * that a HudForceUpdateRequest triggers.
 */
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The button that opens the settings, with a badge while signing in would be rewarded.</summary>
sealed class SettingsInventoryView() : BaseInventoryTypeView(InventoryHudType.Settings)
{
    Badge badge = null!;

    [Inject]
    readonly SignUpRewardManager signUpRewardManager = null!;

    protected override Element Sketch() =>
        IconPush(Neutral, "ui/settings").Named("SettingsButton").With(badge = Badge()).OnTap(OnButtonClicked);

    public override void Sample() => badge.IsShown = true;

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<HudForceUpdateRequest>(), _ => Refresh());

    /// <summary>
    /// Nothing here listens to CanClaim itself, so a change of it shows only at the next Refresh.
    /// </summary>
    protected override void Refresh() => badge.IsShown = signUpRewardManager.CanClaim;

    void OnButtonClicked()
    {
        // While OpensPopups is false, a tap does nothing.
        if (OpensPopups)
            UIManager.Open<SettingsPopup>().Forget();
    }
}
