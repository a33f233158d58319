namespace Tumbrix.Gameplay.Abilities;

/// <summary>What every tier of every ability begins with.</summary>
public abstract class AbilityTierConfig
{
    /// <summary>Seconds to fill the gauge.</summary>
    [ShortKey("A")]
    public float TimeToCharge = 4;

    [ShortKey("B")]
    public float DamagePercent = 1;

    /// <summary>By so many percent the balls grow stronger while this tier is equipped.</summary>
    [ShortKey("E")]
    public float AddBallValuePercent = 0.5f;
}
