namespace Tumbrix.Gameplay.Missiles.Flight;

/// <summary>Moves missiles. All missiles share one strategy object, so the state of a flight is kept in the missile.</summary>
interface IMissileFlightStrategy
{
    void Initialize(Missile missile, MissileFlightConfig config);

    void UpdateTrajectory(Missile missile, float deltaTime, Vector2? targetPosition);
}
