using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>An invisible popup that takes every tap on what lies behind it.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
[Unused("nothing opens it")]
sealed class UILockerPopup : GameScreen
{
    public override bool ShowBackground => false;

    protected override Element Sketch() => Stack().Solid();
}
