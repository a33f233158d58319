namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball's life: gliding in, in play, or out of hit points and waiting to be split or removed.</summary>
public enum BallState
{
    None = 0,
    Appearing = 1,
    Normal = 2,
    Blasted = 3,
}
