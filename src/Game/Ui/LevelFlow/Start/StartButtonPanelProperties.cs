using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>What the start button does.</summary>
public sealed class StartButtonPanelProperties : GameScreenProperties
{
    public Action? OnStartClicked;
}
