namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The class names of the side buttons in each column, from the top down.</summary>
sealed class UISideButtonSettings
{
    public List<string> LeftColumnButtons = [];
    public List<string> RightColumnButtons = [];
}
