using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The cursor of an item's tabs. On the first and the last tab, it has a line at the edge of the screen.</summary>
sealed class ItemBarCursor : BarCursor
{
    Picture? leftLine;
    Picture? rightLine;

    public override void SetCursorIndex(int itemIndex, int itemsCount)
    {
        (leftLine ??= Line(Anchor.BottomLeft)).IsShown = itemIndex == 0;
        (rightLine ??= Line(Anchor.BottomRight)).IsShown = itemIndex + 1 == itemsCount;
    }

    Picture Line(Vector2 corner)
    {
        var line = Surface("").Named("EndLine").Tint(Navy).Sized(5, 180);
        line.Transform.SetParent(Transform);
        return line.Pin(corner);
    }
}
