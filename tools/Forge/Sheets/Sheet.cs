namespace Tumbrix.Forge.Sheets;

/// <summary>The shapes of one feature, drawn with <paramref name="Scale"/> pixels for each sprite pixel.</summary>
sealed record Sheet(string Name, int Scale, IEnumerable<Shape> Shapes)
{
    public List<(Shape Shape, SKImage Image)> Render() =>
        [.. Shapes.ToList().AsParallel().AsOrdered().Select(shape => (shape, shape.Render(Scale)))];
}
