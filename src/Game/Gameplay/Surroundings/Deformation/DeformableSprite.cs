/*
 * Builds a flat grid mesh for a sprite and hands the mesh its material and sorting. UpdateMesh
 * chooses the number of cells, and BuildGrid fills the mesh from it. This runs once on creation,
 * so later changes to the fields show only after another update. DeformableObject passes the
 * vertex counts on to the springs, which rely on the row order.
 */
namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>Draws a sprite as a grid that can be bent. Its vertices run in rows from the top left.</summary>
public sealed class DeformableSprite : Component
{
    const int AdditionalCells = 2;
    const int MostVertices = 65534;

    public Sprite? Sprite;
    public Material SpriteMaterial = Material.Plain;
    public float PixelPerMeter = 100;
    public int SortingLayer;
    public int SortingOrder;

    public int Density = 3;
    public Color Color = Color.White;

    int columns;
    int rows;

    public Mesh Mesh => field ??= Object.Get<Mesh>() ?? Object.Add<Mesh>();

    /// <summary>The sprite's size in the object's own units.</summary>
    internal Vector2 Size => Vector2.Abs((Sprite?.Size ?? Vector2.Zero) / PixelPerMeter);

    /// <summary>
    /// No columns means that no grid has been built yet.
    /// </summary>
    internal (int Horizontal, int Vertical) GetVerticesDimension() => columns == 0 ? (0, 0) : (columns + 1, rows + 1);

    internal void ForceUpdate()
    {
        UpdateMesh();
        UpdateRenderParams();
    }

    /// <summary>Rebuilds the grid, unless the new grid would be empty or too fine.</summary>
    internal void UpdateMesh()
    {
        var shown = Size * Vector2.Abs(Transform.Scale.XY);
        if (Sprite is null || shown.X <= 0 || shown.Y <= 0)
            return;
        // The shorter side gets Density + 2 cells, and the longer side as many of about that size
        // as fit. At density 3, a 4 by 2 sprite has cells of 0.4, so 10 across and 5 down.
        double cell = Math.Min(shown.X, shown.Y) / (double)(Density + AdditionalCells);
        double across = Math.Round(Math.Round(shown.X / cell, 4));
        double down = Math.Round(Math.Round(shown.Y / cell, 4));
        // Checked while the counts are still doubles, so a huge count can't overflow an int. On
        // return the former grid stays.
        if (across < 1 || down < 1 || (across + 1) * (down + 1) > MostVertices)
            return;
        columns = (int)across;
        rows = (int)down;
        BuildGrid();
    }

    internal void UpdateRenderParams()
    {
        Mesh.Material = SpriteMaterial;
        if (Sprite is null)
            return;
        Mesh.Sprite = Sprite;
        Mesh.SortingLayer = SortingLayer;
        Mesh.Order = SortingOrder;
    }

    protected override void OnCreate() => ForceUpdate();

    void BuildGrid()
    {
        int stride = columns + 1;
        Mesh.Uvs =
        [
            .. Enumerable
                .Range(0, stride * (rows + 1))
                .Select(i => new Vector2((float)(i % stride) / columns, 1 - (float)(i / stride) / rows)),
        ];
        // Centres the grid on the object's origin. Size leaves out the transform's scale, which
        // only affects the cell count.
        Mesh.Vertices = [.. Mesh.Uvs.Select(uv => new Vector3((uv - new Vector2(0.5f)) * Size, 0))];
        Mesh.Colors = [.. Mesh.Uvs.Select(_ => Color)];
        // The top left vertex of each cell. With 10 columns the stride is 11, so cell 12 starts at
        // vertex 11 + 2 = 13.
        var corners = Enumerable.Range(0, columns * rows).Select(cell => cell / columns * stride + cell % columns);
        Mesh.Triangles = [.. corners.SelectMany(e => new[] { e, e + 1, e + stride, e + stride, e + 1, e + stride + 1 })];
    }
}
