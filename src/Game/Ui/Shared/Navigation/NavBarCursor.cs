namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The highlight that slides under the selected item and then follows it.</summary>
public class NavBarCursor : Component
{
    const float Overhang = 6;

    Box? item;
    Tween slide;
    float fromX;
    float travelled = 1;

    internal void MoveToItem(Box target, float duration)
    {
        slide.Kill();
        item = target;
        fromX = Transform.LocalPosition.X;
        travelled = duration > 0 ? 0 : 1;
        if (duration > 0)
            slide = Tween.Value(0, 1, duration, part => travelled = part).OnRealTime().TiedTo(Object);
    }

    // The selected item moves and widens during the slide, so its place is looked up in every frame.
    protected override void OnLateUpdate()
    {
        if (item is null)
            return;
        Object.Box.Parent!.Rebuild();
        float x = Transform.Parent!.PointToLocal(item.WorldCenter).X;
        Object.Box.Position = Object.Box.Position with { X = MathF.Round(float.Lerp(fromX, x, travelled)) };
        Object.Get<LayoutElement>()!.Width = item.Rect.Width + Overhang;
    }
}
