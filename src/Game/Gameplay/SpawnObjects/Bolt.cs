/*
 * Draws a jagged bolt with two lines that follow the same points. Add builds the lines, Width sets
 * their thickness, and Stretch lays out the points between two ends. The flicker comes from
 * calling Stretch repeatedly, as nothing here moves the bolt by itself.
 */
namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A crackling band of light between two points of the world: a wide glow with a white core.</summary>
public sealed class Bolt : Component
{
    const float KinkLength = 0.4f;
    const int FramesPerFlicker = 3;

    [Given]
    public Line Glow = null!;

    [Given]
    public Line Core = null!;

    /// <summary>How far the bolt strays to either side.</summary>
    public float Jitter = 0.16f;

    /// <summary>
    /// One sideways offset for each point, kept between calls so that the shape holds until the
    /// next flicker.
    /// </summary>
    readonly float[] kinks = new float[40];

    internal float Width
    {
        set
        {
            Glow.Width = value * 0.45f;
            Core.Width = value * 0.11f;
        }
    }

    public static Bolt Add(SceneObject on, Color color, int order) =>
        on.Add<Bolt>(bolt =>
        {
            bolt.Glow = Band(on.Child("Glow"), color, order);
            bolt.Glow.Sprite = Sprite.Named("fx/trail");
            bolt.Core = Band(on.Child("Core"), Color.Lerp(color, Color.White, 0.85f), order + 1);
        });

    internal void Stretch(Vector2 from, Vector2 to)
    {
        // A length of 3 gives 7 steps. At least 2 steps leave one inner point to bend, and at most
        // 39 steps make 40 points, which just fit in kinks.
        int steps = Math.Clamp((int)(Vector2.Distance(from, to) / KinkLength), 2, kinks.Length - 1);
        var across = (to - from).Normalized.Rotated(90);
        Core.Points.Clear();
        for (int i = 0; i <= steps; i++)
        {
            // New offsets are drawn only on every third frame, and not while time stands still, so
            // a paused bolt keeps its shape.
            if (Time.Frame % FramesPerFlicker == 0 && Time.Delta > 0)
                kinks[i] = Rng.Look.Range(-Jitter, Jitter);
            // The two end points get no offset, so the bolt meets its targets exactly.
            Core.Points.Add((Vector2.Lerp(from, to, (float)i / steps) + across * (i == 0 || i == steps ? 0 : kinks[i])).XYZ);
        }
        Glow.Points = Core.Points;
    }

    /// <summary>
    /// Keeps the old path from showing when the bolt is enabled again before the next Stretch.
    /// </summary>
    protected override void OnDisable() => Core.Points.Clear();

    static Line Band(SceneObject on, Color color, int order) =>
        on.Add<Line>(line =>
        {
            line.InWorld = true;
            line.Color = color;
            line.Order = order;
        });
}
