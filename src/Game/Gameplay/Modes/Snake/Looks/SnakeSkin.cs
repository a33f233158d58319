using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake.Looks;

/// <summary>A band along the path from the head, whose outline cuts it off, to the last part, with a tail behind.</summary>
sealed class SnakeSkin(Image head, Line body, Line tail)
{
    const float Step = 0.2f;
    const float TailLength = 2.2f;

    /// <summary>From the middle of the head to where the skin begins, and from the middle of the last part to where it tapers.</summary>
    const float Neck = 0.3f;

    public void Wear(SnakeBreed breed)
    {
        head.Sprite = breed.Head;
        body.Sprite = tail.Sprite = breed.Skin;
        body.Points.Clear();
        tail.Points.Clear();
    }

    public void Stretch(Path path, float head, float last)
    {
        Lay(body, path, last - Neck, head - Neck);
        // It reaches a little under the body, or a bend would open a seam.
        Lay(tail, path, last - Neck - TailLength, last - Neck + Step / 2);
    }

    /// <summary>The points between the ends stay where they are on the path, so that bends don't shimmer.</summary>
    static void Lay(Line line, Path path, float from, float to)
    {
        line.Points.Clear();
        line.Points.Add(path.At(from).XYZ);
        for (var at = MathF.Ceiling(from / Step + 0.2f) * Step; at < to - 0.2f * Step; at += Step)
            line.Points.Add(path.At(at).XYZ);
        line.Points.Add(path.At(to).XYZ);
    }
}
