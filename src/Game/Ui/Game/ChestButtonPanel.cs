namespace Tumbrix.Ui.Game;

/// <summary>The side button of the free chest.</summary>
[NotYet("There are no side buttons.")]
public sealed class ChestButtonPanel;
