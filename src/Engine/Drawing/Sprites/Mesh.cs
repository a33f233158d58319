using System.Runtime.CompilerServices;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>
/// Triangles in the object's own space, coloured by corner and covered with a sprite. The arrays may be changed in place.
/// </summary>
public sealed class Mesh : Renderer
{
    public Sprite? Sprite;
    public Vector3[] Vertices = [];

    /// <summary>Three indices into the vertices for each triangle, in any winding.</summary>
    public int[] Triangles = [];

    /// <summary>For each vertex its point of the sprite, from (0, 0) at the bottom left to (1, 1). May stay empty.</summary>
    public Vector2[] Uvs = [];

    /// <summary>For each vertex a colour that multiplies the renderer's. May stay empty.</summary>
    public Color[] Colors = [];

    /// <summary>Turns the mesh into a grid that shows the whole sprite. The vertices run in rows from the bottom left.</summary>
    public void MakeGrid(Rect rect, int columns, int rows)
    {
        var stride = columns + 1;
        Uvs = [.. Enumerable.Range(0, stride * (rows + 1)).Select(i => new Vector2(i % stride, i / stride) / new Vector2(columns, rows))];
        Vertices = [.. Uvs.Select(uv => new Vector3(rect.Min + uv * rect.Size, 0))];
        var cells = Enumerable.Range(0, columns * rows).Select(cell => cell / columns * stride + cell % columns);
        Triangles = [.. cells.SelectMany(i => new[] { i, i + 1, i + stride, i + 1, i + stride + 1, i + stride })];
    }

    // Without this attribute, the first frames of the map would be slow, because the map has many triangles.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal override void Draw(Painter painter)
    {
        var sprite = Sprite ?? Sprite.White;
        var unit = new Patch(Vector2.Zero, Vector2.One, sprite.Region);
        painter.Use(sprite);
        for (var i = 0; i + 2 < Triangles.Length; i += 3)
            painter.Triangle(Corner(Triangles[i]), Corner(Triangles[i + 1]), Corner(Triangles[i + 2]));

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        Vertex Corner(int index) =>
            new(
                painter.Local.At(Vertices[index]),
                unit.UvAt(index < Uvs.Length ? Uvs[index] : new Vector2(0.5f)),
                index < Colors.Length ? painter.Tinted(Colors[index]) : painter.Ink
            );
    }

    internal override Rect Outline(in Placement local) => local.Outline(Vertices);
}
