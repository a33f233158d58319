namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>A band along a row of points. It always faces the viewer, and its sprite is stretched along it, left to right.</summary>
public abstract class Ribbon : Renderer
{
    /// <summary>Keeps a sharp bend from growing a spike.</summary>
    const float LongestMitre = 2;

    /// <summary>Null draws a plain band with smooth sides.</summary>
    public Sprite? Sprite;

    /// <summary>Measured in the same unit as the points.</summary>
    public float StartWidth = 0.1f;
    public float EndWidth = 0.1f;

    /// <summary>The length after which the band has its end width; without a value the width changes evenly up to the end.</summary>
    public float? TaperLength;
    public Color StartColor = Color.White;
    public Color EndColor = Color.White;

    public float Width
    {
        get => StartWidth;
        set => StartWidth = EndWidth = value;
    }

    private protected abstract ReadOnlySpan<Vector3> Course { get; }
    private protected virtual bool IsClosed => false;

    internal override Rect Outline(in Placement local) => local.Outline(Course, MathF.Max(StartWidth, EndWidth) * local.Scale / 2);

    internal override void Draw(Painter painter)
    {
        var points = Course;
        var last = IsClosed ? points.Length : points.Length - 1;
        var length = 0f;
        for (var i = 0; i < last; i++)
            length += Step(painter, points, i).Length();
        if (length <= 0)
            return;

        var sprite = Sprite ?? BuiltInSheet.Strip;
        painter.Use(sprite);
        var travelled = 0f;
        var before = IsClosed ? Step(painter, points, last - 1).Normalized : default;
        (Vertex Lower, Vertex Upper) previous = default;
        for (var i = 0; i <= last; i++)
        {
            var step = i < last || IsClosed ? Step(painter, points, i) : default;
            var after = step == default ? before : step.Normalized;
            var rung = Rung(painter, sprite.Region, painter.Local.At(points[i % points.Length]), Across(before, after), travelled, length);
            if (i > 0)
                painter.Quad(previous.Lower, rung.Lower, previous.Upper, rung.Upper);
            previous = rung;
            before = after;
            travelled = travelled + step.Length();
        }
    }

    static Vector2 Step(Painter painter, ReadOnlySpan<Vector3> points, int from) =>
        painter.Local.Along(points[(from + 1) % points.Length] - points[from % points.Length]);

    static Vector2 Across(Vector2 before, Vector2 after)
    {
        var along = (before + after).Normalized;
        return new Vector2(-along.Y, along.X) / MathF.Max(Vector2.Dot(along, after), 1 / LongestMitre);
    }

    (Vertex Lower, Vertex Upper) Rung(Painter painter, Vector4 region, Vector2 middle, Vector2 across, float travelled, float length)
    {
        var share = travelled / length;
        var widened = TaperLength is { } taper ? MathF.Sin(MathF.PI / 2 * MathF.Min(1, travelled / (taper * painter.Local.Scale))) : share;
        var half = across * (Mathf.Lerp(StartWidth, EndWidth, widened) * painter.Local.Scale / 2);
        var ink = painter.Tinted(Color.Lerp(StartColor, EndColor, share));
        var u = Mathf.Lerp(region.X, region.Z, share);
        return (new Vertex(middle - half, new(u, region.Y), ink), new Vertex(middle + half, new(u, region.W), ink));
    }
}
