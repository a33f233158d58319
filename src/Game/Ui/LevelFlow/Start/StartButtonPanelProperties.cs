/*
 * Hands StartButtonPanel the callback that a tap runs through OfflineGate.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

public sealed class StartButtonPanelProperties : GameScreenProperties
{
    public Action? OnStartClicked;
}
