namespace Tumbrix.Ui.Game;

/// <summary>Lifts the counters above a popup.</summary>
[NotYet("They stay where they are.")]
public sealed class InventoryAboveController
{
    public bool IsInventoryAbove => false;
}
