namespace Tumbrix.Forge.Drawing;

/// <summary>An outline to fill or to stroke. SVG path data converts to a figure.</summary>
readonly record struct Figure(SKPath Path)
{
    public SKRect Bounds => Path.TightBounds;

    public static implicit operator Figure(string data) =>
        new(SKPath.ParseSvgPathData(data) ?? throw new FormatException($"Not a path: {data}"));

    public static Figure operator +(Figure a, Figure b) => new(a.Path.Op(b.Path, SKPathOp.Union));

    public static Figure operator -(Figure a, Figure b) => new(a.Path.Op(b.Path, SKPathOp.Difference));

    public static Figure Box(float x, float y, float width, float height, float corner = 0) =>
        Built(path => path.AddRoundRect(new SKRoundRect(SKRect.Create(x, y, width, height), corner)));

    /// <summary>A box that is centred on x = 0.</summary>
    public static Figure Bar(float y, float width, float height, float corner = 0) => Box(-width / 2, y, width, height, corner);

    public static Figure Oval(float x, float y, float radiusX, float radiusY) =>
        Built(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    public static Figure Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static Figure Circles(params (float X, float Y, float Radius)[] circles) =>
        circles.Select(circle => Circle(circle.X, circle.Y, circle.Radius)).Aggregate((a, b) => a + b);

    public static Figure Polygon(IEnumerable<SKPoint> corners) => Built(path => path.AddPoly([.. corners], true));

    /// <summary>A star around the origin with one point up; a skew leans the points like the teeth of a saw.</summary>
    public static Figure Star(int points, float outer, float inner, float skew = 0) =>
        Polygon(
            Enumerable
                .Range(0, points * 2)
                .Select(i => i % 2 == 0 ? Polar(i * 180f / points, outer) : Polar((i + skew) * 180f / points, inner))
        );

    public static Figure Regular(int corners, float radius) =>
        Polygon(Enumerable.Range(0, corners).Select(i => Polar(i * 360f / corners, radius)));

    /// <summary>The point at an angle in degrees, clockwise from straight up.</summary>
    public static SKPoint Polar(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(sin * radius, -cos * radius);
    }

    /// <summary>This figure united with its mirror image about x = 0.</summary>
    public Figure Symmetric()
    {
        var mirrored = new SKPath(Path);
        mirrored.Transform(SKMatrix.CreateScale(-1, 1));
        return this + new Figure(mirrored);
    }

    /// <summary>This figure with its sharp corners rounded off.</summary>
    public Figure Rounded(float radius)
    {
        using var paint = new SKPaint { PathEffect = SKPathEffect.CreateCorner(radius) };
        return new(paint.GetFillPath(Path));
    }

    static Figure Built(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return new(builder.Detach());
    }
}
