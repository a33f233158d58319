namespace Tumbrix.Gameplay.Abilities;

/// <summary>A wave that can push and damage the balls it reaches.</summary>
public interface IShockWave
{
    float GetPushForce();
    bool CauseDamage();
    long GetDamage(int levelOffset);
    ShockWaveActivationInfo GetShockWaveActivationInfo(Collider collider);
}

/// <summary>Tells the arcs of the shock wave ability apart, because each arc pushes the falling blocks only once.</summary>
public readonly record struct ShockWaveActivationInfo(Collider Collider, int Id);
