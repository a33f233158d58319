namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>What a freeze has to know of its ball.</summary>
public interface IBallFreezeContext
{
    Transform Transform { get; }

    /// <summary>Before the ball's scale.</summary>
    float GetColliderRadius();
}
