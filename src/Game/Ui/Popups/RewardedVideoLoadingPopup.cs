/*
 * Sketches an empty stack and calls UI_Close from OnOpened, so it closes without any input.
 */
namespace Tumbrix.Ui.Popups;

/// <summary>Says that no video is ready.</summary>
[NotYet("It shows nothing and closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardedVideoLoadingPopup : GameScreen
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UI_Close();
}
