namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The cursor of a <see cref="BarPanel"/>, which is told where in the row it stands.</summary>
public class BarCursor : NavBarCursor
{
    public virtual void SetCursorIndex(int itemIndex, int itemsCount) { }
}
