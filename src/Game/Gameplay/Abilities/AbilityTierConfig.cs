namespace Tumbrix.Gameplay.Abilities;

/// <summary>What the tiers of all abilities have in common.</summary>
public abstract class AbilityTierConfig
{
    /// <summary>Seconds to fill the gauge.</summary>
    [ShortKey("A")]
    public float TimeToCharge = 4;

    [ShortKey("B")]
    public float DamagePercent = 1;

    /// <summary>The percent that the equipped tier adds to <see cref="Levels.LevelModel.InitialPlayerPower"/>.</summary>
    [ShortKey("E")]
    public float AddBallValuePercent = 0.5f;
}
