/*
 * Asks for a yes or no and passes the answer on through the callbacks in the properties, either of
 * which may be null. Leaving runs through CloseButtonClicked and staying through
 * OnStayButtonClicked.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Underpowered;

sealed class UnderpoweredOfferLeaveProperties : GameScreenProperties
{
    public Action? OnStay { get; init; }
    public Action? OnLeave { get; init; }
}

/// <summary>Asks whether the player really wants to turn the pack down.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class UnderpoweredOfferLeavePopup : CloseableScreen<UnderpoweredOfferLeaveProperties>
{
    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                    "OFFER_LEAVE_TITLE",
                    Icon("offer/power").Sized(510, 285),
                    Text("OFFER_LEAVE_TEXT"),
                    Row(Closeable(Push(Neutral, "OFFER_LEAVE")).Wide(380), Push(Onward, "OFFER_STAY").Wide(380).OnTap(OnStayButtonClicked))
                )
            )
        );

    protected override void CloseButtonClicked()
    {
        // The callback is read first and called last, so it doesn't depend on what closing does to
        // Properties, and it may close or open other screens once this one has been told to close.
        var onLeave = Properties?.OnLeave;
        base.CloseButtonClicked();
        onLeave?.Invoke();
    }

    void OnStayButtonClicked()
    {
        var onStay = Properties?.OnStay;
        UI_Close();
        onStay?.Invoke();
    }
}
