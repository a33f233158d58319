using Newtonsoft.Json;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Cannon.Satellites;

/// <summary>The weapon of a cannon that follows the main one. Satellites with equal properties are interchangeable.</summary>
public sealed record SatelliteCannonProperties
{
    const float Tolerance = 0.0001f;

    /// <summary><see cref="WeaponType.None"/> is the plain weapon of extra cannons.</summary>
    public WeaponType WeaponType = WeaponType.Default;

    /// <summary>Whether the weapon stays at its lowest tier, even if the player has upgraded that weapon.</summary>
    public bool LockWithMinimumTier;

    /// <summary>A negative value makes the cannon's bullets smaller, unless they return to the cannon.</summary>
    public float BulletScale;
    public float DamageRatio = 1;

    /// <summary>An old name of <see cref="DamageRatio"/> in JSON. This name is read but never written.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    internal float? DamageRation
    {
        get => null;
        set => DamageRatio = value ?? DamageRatio;
    }

    /// <inheritdoc cref="DamageRation"/>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    internal float? DamageMultiplier
    {
        get => null;
        set => DamageRatio = value ?? DamageRatio;
    }

    public bool Equals(SatelliteCannonProperties? other) =>
        other is not null
        && (WeaponType, LockWithMinimumTier) == (other.WeaponType, other.LockWithMinimumTier)
        && Math.Abs(BulletScale - other.BulletScale) < Tolerance
        && Math.Abs(DamageRatio - other.DamageRatio) < Tolerance;

    public override int GetHashCode() => (int)WeaponType + (LockWithMinimumTier ? 100 : 1000);
}
