/*
 * Shows the side button of the trade event and opens its popup on a tap. While it is shown, a
 * routine keeps the event and its countdown up to date.
 */
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Trade.Screens;

public sealed class TradeEventSideButton : UISideButton
{
    const float RefreshSeconds = 5;

    SideOfferButtonState state = null!;

    [Inject]
    readonly TradeEventManager tradeEventManager = null!;

    protected override Element Sketch() => state = Insert<SideOfferButtonState>().Wearing("cyan", "trade/swap", "TRADE_SIDE_BUTTON");

    protected override void OnCreated() => state.SetOnClick(tradeEventManager.TryOpenPopup);

    protected override void OnOpening() => Start(KeepFresh());

    protected override void OnDestroyed() => state.ClearOnClick();

    IEnumerator<Wait> KeepFresh()
    {
        while (true)
        {
            // Binding before the wait shows the countdown at once. The update after the wait is
            // followed by a new binding, so a changed end time is picked up.
            if (!tradeEventManager.Config.Permanent)
                state.BindTimer(tradeEventManager.EventEndTimer);
            yield return Wait.Seconds(RefreshSeconds);
            tradeEventManager.UpdateEvent();
        }
    }
}
