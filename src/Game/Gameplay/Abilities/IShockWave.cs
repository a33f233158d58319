namespace Tumbrix.Gameplay.Abilities;

/// <summary>A wave that pushes and hurts the balls it reaches.</summary>
public interface IShockWave
{
    float GetPushForce();
    bool CauseDamage();
    long GetDamage(int levelOffset);
    ShockWaveActivationInfo GetShockWaveActivationInfo(Collider collider);
}

/// <summary>Identifies one arc of the shock wave, so that each arc pushes the falling blocks only once.</summary>
public readonly record struct ShockWaveActivationInfo(Collider Collider, int Id);
