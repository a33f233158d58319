/*
 * Adds a closed line around a rectangle that Offset centres and Size spans. The fields are read
 * once, in OnCreate, so later changes to them don't reach the line.
 */
namespace Tumbrix.Director.DesignAids;

/// <summary>Outlines a rectangle in its object's own space.</summary>
sealed class SceneRectangleBorderDrawer : Component
{
    const float WidthInPixels = 4;

    public Vector2 Size = Vector2.One;
    public Vector2 Offset;
    public Color Color = Color.White;

    protected override void OnCreate()
    {
        var half = Size / 2;
        // The corners go round the edge, since another order would cross the rectangle.
        Vector2[] corners = [-half, half with { Y = -half.Y }, half, half with { X = -half.X }];
        Object.Add<Line>(line =>
        {
            line.Points = [.. corners.Select(corner => new Vector3(Offset + corner, 0))];
            line.Loops = true;
            line.Color = Color;
            line.Width = Object.BoxIfAny is null ? WidthInPixels / Renderer.PixelsPerUnit : WidthInPixels;
            line.SortingLayer = SortingLayers.Interface;
        });
    }
}
