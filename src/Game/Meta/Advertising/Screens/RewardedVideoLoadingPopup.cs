using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>Says for a moment that no video is ready.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class RewardedVideoLoadingPopup : GameScreen, IWarmedAtStart
{
    const float Seconds = 1;

    protected override Element Sketch() => Stack(Toast(Icon("ui/offline"), Strong("VIDEO_NOT_READY")));

    protected override void OnOpened() => CloseIn(Seconds);
}
