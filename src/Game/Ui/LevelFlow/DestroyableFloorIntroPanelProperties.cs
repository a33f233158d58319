namespace Tumbrix.Ui.LevelFlow;

/// <summary>What follows when <see cref="DestroyableFloorIntroPanel"/> has closed.</summary>
public sealed class DestroyableFloorIntroPanelProperties(Action onClosed) : GameScreenProperties
{
    public Action OnClosed => onClosed;
}
