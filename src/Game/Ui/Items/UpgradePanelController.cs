namespace Tumbrix.Ui.Items;

/// <summary>Opens and closes the menu's upgrade panel.</summary>
[NotYet("There is no panel.")]
public sealed class UpgradePanelController
{
    public void Open() { }

    public void Close() { }
}
