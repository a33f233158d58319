using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The paths that a snake may take. Each begins beyond a side wall, and goes down through the middle of the ground.</summary>
sealed class SnakePaths
{
    const float BendRadius = 1.3f;
    const int StepsPerBend = 10;

    /// <summary>Each path's corners, as x and y. Each path is also used mirrored, and is about 35 units long down to the ground.</summary>
    public Dictionary<string, float[][]> Corners = [];

    public List<Path> Build() =>
        [
            .. from corners in Corners.Values
            where corners.Length >= 2
            from side in new[] { 1, -1 }
            select Rounded([.. corners.Select(corner => new Vector2(side * corner[0], corner[1]))]),
        ];

    static Path Rounded(Vector2[] corners)
    {
        List<Vector2> points = [corners[0]];
        for (var i = 1; i < corners.Length - 1; i++)
        {
            var corner = corners[i];
            var from = Towards(corner, corners[i - 1]);
            var to = Towards(corner, corners[i + 1]);
            for (var step = 0f; step <= StepsPerBend; step++)
            {
                var share = step / StepsPerBend;
                points.Add(Vector2.Lerp(Vector2.Lerp(from, corner, share), Vector2.Lerp(corner, to, share), share));
            }
        }
        return new([.. points, corners[^1]]);
    }

    /// <summary>The point where a bend begins or ends. Each bend gets at most half of the way to the next corner.</summary>
    static Vector2 Towards(Vector2 corner, Vector2 next) =>
        corner + (next - corner).Normalized * Math.Min(BendRadius, Vector2.Distance(corner, next) / 2);
}
