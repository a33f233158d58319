using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>An invisible screen in front of all popups that takes every tap while it is open.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
[Unused("nothing opens it")]
sealed class UILockerPopup : GameScreen
{
    public override bool ShowBackground => false;

    protected override Element Sketch() => Stack().Solid();
}
