using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>Presents an item that the player has unlocked.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ItemUnlockedPopupNew : GameScreen
{
    protected override Element Sketch() => Stack();
}
