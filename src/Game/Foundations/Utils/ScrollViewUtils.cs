namespace Tumbrix.Foundations.Utils;

/// <summary>Scrolls a list until one row stands at a share of the view's length: 0 is the view's start, 0.5 its middle.</summary>
[Unused("no list scrolls with it")]
static class ScrollViewUtils
{
    public static void ScrollToItemImmidietely(ScrollView view, int itemIndex, float relativeNormPos)
    {
        view.Object.Box.Rebuild();
        view.Offset = GetAnchorPositionForScrollToItem(view, itemIndex, relativeNormPos);
    }

    /// <summary>
    /// The <see cref="ScrollView.Offset"/> that brings the row to <paramref name="relativeNormPos"/>, as far as the list's ends allow.
    /// </summary>
    public static float GetAnchorPositionForScrollToItem(ScrollView view, int itemIndex, float relativeNormPos)
    {
        var content = view.Content;
        var item = content.Transform.Children[itemIndex].LocalPosition;
        float fromStart = view.Axis == Axis.Y ? content.Rect.Top - item.Y : item.X - content.Rect.Left;
        return Mathf.Clamp(fromStart - Mathf.Clamp01(relativeNormPos) * view.Object.Box.Length(view.Axis), 0, view.MaxOffset);
    }
}
