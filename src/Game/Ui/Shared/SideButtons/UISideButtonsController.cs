namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The buttons at the sides of the menu.</summary>
[NotYet("There are no side buttons.")]
public sealed class UISideButtonsController
{
    public void OpenPanel() { }

    public void ClosePanel(bool removeAllButtons) { }

    public void AddButton<T>(bool openHolderPanel) { }

    public void RemoveButton<T>() { }
}
