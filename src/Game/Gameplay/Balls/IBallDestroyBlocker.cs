namespace Tumbrix.Gameplay.Balls;

/// <summary>A spawn object on a ball that can hold back the ball's burst.</summary>
public interface IBallDestroyBlocker
{
    bool CanDestroyBall { get; }
}
