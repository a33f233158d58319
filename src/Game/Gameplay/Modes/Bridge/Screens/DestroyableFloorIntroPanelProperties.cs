using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>What follows when <see cref="DestroyableFloorIntroPanel"/> has closed.</summary>
public sealed class DestroyableFloorIntroPanelProperties : GameScreenProperties
{
    public DestroyableFloorIntroPanelProperties(Action onClosed) => OnClosed = onClosed;
}
