namespace Tumbrix.Forge.Sheets;

/// <summary>The shapes of one feature. <see cref="SmallSprites"/> can lower the scale of a shape.</summary>
sealed record Sheet(string Name, int Scale, IEnumerable<Shape> Shapes)
{
    public float ScaleOf(Shape shape) => Math.Min(Scale, SmallSprites.ScaleOf(shape.Name) ?? Scale);

    public List<(Shape Shape, SKImage Image)> Render() =>
        [.. Shapes.ToList().AsParallel().AsOrdered().Select(shape => (shape, shape.Render(ScaleOf(shape))))];
}
