namespace Tumbrix.Gameplay.Missiles.Flight;

/// <summary>Moves a missile. Whatever belongs to one flight is kept in the missile.</summary>
interface IMissileFlightStrategy
{
    void Initialize(Missile missile, MissileFlightConfig config);

    void UpdateTrajectory(Missile missile, float deltaTime, Vector2? targetPosition);
}
