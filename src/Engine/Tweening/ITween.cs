namespace Tumbrix.Engine.Tweening;

/// <summary>
/// A <see cref="Tween"/> or a <see cref="Sequence"/>: both take the same <see cref="TweenSettings"/> and <see cref="TweenControls"/>.
/// </summary>
public interface ITween
{
    Tween AsTween { get; }
}
