namespace Tumbrix.Gameplay.Balls;

/// <summary>One ball in play.</summary>
[NotYet("No ball is spawned; signals only name the class.")]
public abstract class ABallController : Component
{
    public BallModel Model { get; protected set; } = null!;

    public ABallView View { get; protected set; } = null!;
}
