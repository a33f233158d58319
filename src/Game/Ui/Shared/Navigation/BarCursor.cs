namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The cursor of a <see cref="BarPanel"/>. Its look can depend on the index of the selected tab.</summary>
public class BarCursor : NavBarCursor
{
    public virtual void SetCursorIndex(int itemIndex, int itemsCount) { }
}
