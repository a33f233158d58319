using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>The callbacks of both screens of a won level. <see cref="LevelCompletePanelController.Open"/> explains them.</summary>
public sealed class LevelCompletePanelProperties(Action canSkip, Action afterComplete, Action backgroundClick) : GameScreenProperties
{
    internal Action CanSkip => canSkip;
    internal Action AfterComplete => afterComplete;
    internal Action BackgroundClick => backgroundClick;
}
