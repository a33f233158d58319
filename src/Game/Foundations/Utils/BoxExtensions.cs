namespace Tumbrix.Foundations.Utils;

/// <summary>Where an element of the interface stands in the world and on the screen.</summary>
public static class BoxExtensions
{
    internal static Vector2 GetWorldSize(this Box box)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        box.Corners(corners);
        return new(corners[2].X - corners[0].X, corners[2].Y - corners[0].Y);
    }

    internal static int CountCornersVisibleFrom(this Box box, Camera camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        box.Corners(corners);
        var visible = 0;
        foreach (var corner in corners)
            if (camera.ToScreen(corner) is { X: >= 0 and < Screen.Width, Y: >= 0 and < Screen.Height })
                visible++;
        return visible;
    }

    public static bool IsFullyVisible(this Box box, Camera camera) => box.CountCornersVisibleFrom(camera) == 4;

    /// <summary>The world corners of the part that is on the screen, clockwise from bottom left; all zero if no part is visible.</summary>
    internal static void GetSafeAreaWorldCorners(this Box box, Span<Vector3> corners)
    {
        var first = box.ToScreen(box.Rect.Min);
        var third = box.ToScreen(box.Rect.Max);
        var seen = Rect.Between(Vector2.Min(first, third), Vector2.Max(first, third)).Intersection(Screen.Rect);
        ReadOnlySpan<Vector2> onScreen = [seen.Min, new(seen.Left, seen.Top), seen.Max, new(seen.Right, seen.Bottom)];
        for (var i = 0; i < onScreen.Length; i++)
            corners[i] = seen.IsEmpty ? Vector3.Zero : box.Transform.PointToWorld(new Vector3(box.FromScreen(onScreen[i]), 0));
    }

    public static void ResetScrollPosition(this ScrollView scrollView)
    {
        scrollView.Object.Box.Rebuild();
        scrollView.Offset = 0;
    }
}
