using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>How the level has ended, and what follows its outro.</summary>
sealed class LevelOutroPanelScreenProperties : GameScreenProperties
{
    public bool IsWin;
    public Action? OnFinished;
}
