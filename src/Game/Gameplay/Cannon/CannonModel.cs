using Tumbrix.Gameplay.Cannon.Satellites;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>What the parts of one cannon share: its role and its health.</summary>
public sealed class CannonModel(
    CannonType type,
    SatelliteCannonProperties? satelliteProperties,
    float healthValue,
    float fullHealthValue,
    int satelliteId
)
{
    public readonly CannonType Type = type;
    public readonly SatelliteCannonProperties? SatelliteProperties = satelliteProperties;

    /// <summary>The index among the satellites, -1 for any other cannon.</summary>
    public int SatelliteId = satelliteId;

    /// <summary>Whether a hit has destroyed the cannon.</summary>
    public bool IsHit;

    float health = healthValue;

    public CannonModel(CannonType type, float healthValue, float fullHealthValue, int satelliteId)
        : this(type, null, healthValue, fullHealthValue, satelliteId) { }

    /// <summary>Carries the old, the new and the full health.</summary>
    internal event Action<float, float, float>? OnHealthChanged;

    public float FullHealth => fullHealthValue;

    public float Health
    {
        get => health;
        set
        {
            var old = health;
            if (MathF.Abs(old - value) <= float.Epsilon)
                return;
            health = Math.Clamp(value, 0, FullHealth);
            Log.Info(FormattableString.Invariant($"HP: {old:G7} -> {health:G7} (-{old - health:G7})"));
            OnHealthChanged?.Invoke(old, health, FullHealth);
        }
    }

    /// <summary>Adds a share of the full health. Without the event, the sum can exceed the full health.</summary>
    internal void RestoreHealth(float healthRatio, bool useEvent)
    {
        var restored = FullHealth * healthRatio + health;
        if (useEvent)
            Health = restored;
        else
            health = restored;
    }
}
