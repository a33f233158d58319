namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The side buttons by the names of their classes, each column from the top.</summary>
sealed class UISideButtonSettings
{
    public List<string> LeftColumnButtons = [];
    public List<string> RightColumnButtons = [];
}
