namespace Tumbrix.Gameplay.Abilities;

/// <summary>One tier of the turret.</summary>
[NotYet("It holds only what the turret's gun reads.")]
public sealed class TurretTierConfig
{
    /// <summary>Seconds between two shots.</summary>
    public float DamageCooldown = 1;
    public int BulletId;
}
