namespace Tumbrix.Gameplay.Balls;

/// <summary>A spawn object on a ball that can hold back its burst.</summary>
public interface IBallDestroyBlocker
{
    bool CanDestroyBall { get; }
}
