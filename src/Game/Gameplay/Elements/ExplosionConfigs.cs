using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Gameplay.Elements;

public sealed class ExplosionConfigs : TierConfigs<ExplosionConfig>
{
    /// <summary>Whether to show the circle from which an explosion's wave grows.</summary>
    [ShortKey("A")]
    public bool DebugViewEnabled = true;
}

public sealed class ExplosionConfig
{
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    /// <summary>Seconds in which the wave grows and hurts. With 0, the wave doesn't end by itself.</summary>
    [ShortKey("B")]
    public float Lifetime = 1;

    /// <summary>Seconds that the explosion stays after <see cref="Lifetime"/>, for its effect to play out.</summary>
    [ShortKey("C")]
    public float ExtraLifetime = 1;

    [ShortKey("D")]
    public float ShockWaveForce;

    /// <summary>How much the wave's radius grows in a second, as a multiple of <see cref="ExplosionWaveDefaultRadius"/>.</summary>
    [ShortKey("E")]
    public float ExplosionWaveScaleSpeed = 25;

    [ShortKey("F")]
    public float ExplosionWaveDefaultRadius = 0.6f;

    /// <summary>The explosion's effect if <see cref="ExplodeAutomatically"/> is on.</summary>
    [ShortKey("H")]
    public FxEnum ExplosionVFX;

    [ShortKey("J")]
    public bool CanApplyStayDamage;

    [ShortKey("L")]
    public string? ExplosionSound = "MineExplosion";

    [ShortKey("M")]
    public HapticsActions ExplodeHaptics = HapticsActions.MineExplode;

    [ShortKey("N")]
    public bool ExplodeAutomatically = true;
}
