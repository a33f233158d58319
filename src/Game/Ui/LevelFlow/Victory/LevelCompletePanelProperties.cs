using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>How either screen of a won level reports back; <see cref="LevelCompletePanelController.Open"/> says when.</summary>
public sealed class LevelCompletePanelProperties(Action canSkip, Action afterComplete, Action backgroundClick) : GameScreenProperties
{
    internal Action CanSkip => canSkip;
    internal Action AfterComplete => afterComplete;
    internal Action BackgroundClick => backgroundClick;
}
