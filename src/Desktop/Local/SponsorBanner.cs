namespace Tumbrix.Desktop.Local;

/// <summary>Stands in for the banner along the bottom edge.</summary>
sealed class SponsorBanner : Overlay
{
    protected override Element Sketch() =>
        Stack(
            Card("dark", Icon("cannon/wheel", 80), Strong("SPONSOR_WHEELS_NAME"), Space(), Note("SPONSOR_TITLE"))
                .Wide(1080)
                .Solid()
                .Pin(Anchor.Bottom)
        );
}
