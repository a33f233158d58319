/*
 * Plays a sound and shows a closing message, which the ladder's manager opens after the last step
 * is granted, so nothing the player receives depends on this screen.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>Tells the player that they have claimed the last reward of an event.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class EndlessIapEventCompletePopup : CloseableScreen
{
    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "ENDLESS_COMPLETE_TITLE",
                        Stack(Rays(600), Icon("offer/ladder-1").Sized(680, 380)),
                        Text("ENDLESS_COMPLETE_TEXT"),
                        Closeable(BigPush(Onward, "CONTINUE"))
                    )
                    .Dark()
            )
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("NewRecord");
    }
}
