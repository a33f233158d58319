using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake.Looks;

/// <summary>Draws a snake's skin as a band along its path, from the tip of the tail to the head.</summary>
sealed class SnakeSkin(Image head, Line body)
{
    public const float TailLength = 2.6f;

    /// <summary>The distance between two points of the band. On the tail, steps of this length would be visible.</summary>
    const float Step = 0.12f;
    const float TailStep = 0.05f;

    /// <summary>The skin begins this far behind the middle of the head, and the tail this far behind the middle of the last part.</summary>
    const float Neck = 0.3f;

    public void Wear(SnakeBreed breed)
    {
        head.Sprite = breed.Head;
        body.Sprite = breed.Skin;
        body.Points.Clear();
    }

    /// <summary>Lays the band along the path. The body's points stay where they are on the path, so that bends don't shimmer.</summary>
    public void Stretch(Path path, float front, float last)
    {
        float hips = last - Neck;
        float neck = front - Neck;
        body.Points.Clear();
        for (float at = hips - TailLength; at < hips; at += TailStep)
            body.Points.Add(path.At(at).XYZ);
        for (var at = MathF.Ceiling(hips / Step + 0.2f) * Step; at < neck - 0.2f * Step; at += Step)
            body.Points.Add(path.At(at).XYZ);
        body.Points.Add(path.At(neck).XYZ);
    }
}
