using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>Points at a button of the map until the next touch.</summary>
static class MapHighlight
{
    public static void PointAt(this IUiManager uiManager, Element button, bool fromBelow)
    {
        var edges = NestedPopupProperties.At(button);
        TutorialPointerPopupProperties pointer = fromBelow ? new(edges.PositionBelow, 180) : new(edges.PositionAbove, 0);
        uiManager.Open<TutorialPointerPopup>(pointer).Forget();
    }
}
