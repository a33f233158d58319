namespace Tumbrix.Ui.LevelFlow;

/// <summary>The counters at the top of the screen.</summary>
[NotYet("There are no counters.")]
public sealed class InventoryHudController
{
    public void Open() { }

    public void ShowPanels(InventoryHudType panels) { }

    public void SavePanelsState() { }

    public void RestorePanelState() { }

    public void SetInitialFlowStartState() { }

    public void SetInitialFlowHudState() { }

    public void SetInitialFlowFinishState() { }
}
