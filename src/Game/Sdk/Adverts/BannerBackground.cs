/*
 * Lays out a spinner and a close button in a strip that StandAt moves to the banner's height.
 * Subclasses choose the button's look and handle its tap.
 */
namespace Tumbrix.Sdk.Adverts;

/// <summary>The strip above the banner. Its button starts the purchase that removes the adverts.</summary>
public abstract class BannerBackground : Overlay
{
    Element strip = null!;
    Picture loadingRect = null!;

    /// <summary>Whether a purchase is running.</summary>
    public bool IsBusy
    {
        // The spinner's visibility is the state itself, so it can be used only after Sketch has
        // made the spinner.
        get => loadingRect.IsShown;
        set => loadingRect.IsShown = value;
    }

    protected sealed override Element Sketch() =>
        Stack(
            strip = Row(loadingRect = Spinner(72).Hidden(), CloseButton().OnTap(HandleCloseButtonClick)).Pin(Anchor.BottomRight, Sizes.Gap)
        );

    /// <summary>
    /// Replaces Y alone, so the horizontal place set by the pin stays.
    /// </summary>
    public void StandAt(float height) => strip.Box.Position = strip.Box.Position with { Y = height };

    protected virtual Button CloseButton() => IconPush(Quit, "ui/close");

    protected abstract void HandleCloseButtonClick();

    protected static void TrackCloseBannerClick() => TamsekKelto.TrackCustomEventWithContext("close_banner_click");

    protected static void TrackCloseBannerPurchase() => TamsekKelto.TrackCustomEventWithContext("close_banner_purchase");
}
