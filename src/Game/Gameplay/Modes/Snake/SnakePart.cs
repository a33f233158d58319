using Tumbrix.Gameplay.Balls;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>One ball of the snake, and its place on the path.</summary>
sealed class SnakePart(ABallController ball, Path path)
{
    /// <summary>A part is still entering the field until it has passed this share of the path.</summary>
    const float MinPathLength = 0.25f;

    Tween slide;

    public ABallController BallController => ball;
    public bool WasHitGround { get; set; }

    /// <summary>The part's distance from the point that the snake has crawled to; negative behind that point.</summary>
    public float PositionOffset { get; private set; }
    public float TargetPositionOffset { get; private set; }

    /// <summary>The distance along the path.</summary>
    public float Position { get; private set; }

    public bool IsUnderWay => Position >= MinPathLength * path.Length;
    public bool IsVisible => ball.View.VisibilityTracker is { IsVisible: true };
    public bool HasBeenVisible => ball.View.VisibilityTracker is { HasBecomeVisibleAtLeastOnce: true };

    public void Init(float offset) => PositionOffset = TargetPositionOffset = offset;

    public void SlideBack(float distance, float seconds)
    {
        TargetPositionOffset -= distance;
        slide.Kill();
        slide = Tween.Value(PositionOffset, TargetPositionOffset, seconds, offset => PositionOffset = offset).Ease(Ease.Linear);
    }

    public void Follow(float headPosition)
    {
        Position = Math.Clamp(headPosition + PositionOffset, 0, path.Length);
        ball.Transform.Position = new(path.At(Position), ball.Transform.Position.Z);
    }

    public bool HasSunkTo(float height) =>
        IsUnderWay && HasBeenVisible && ball.Transform.Position.Y - ball.View.GetScaledRadius() <= height;
}
