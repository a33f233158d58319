using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>The tiers of the spiked floor.</summary>
public sealed class SpikedFloorConfigs : TierConfigs<SpikedFloorConfig>;

public sealed class SpikedFloorConfig
{
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    /// <summary>In seconds; at 0 the floor stays until it is removed.</summary>
    [ShortKey("B")]
    public float Lifetime = 1;

    [ShortKey("C"), NotRead]
    public bool IsObstacle;

    [ShortKey("D"), NotRead]
    public FxEnum AppearVFX;

    [ShortKey("E"), NotRead]
    public FxEnum CollideVFX;

    /// <summary>Played when the floor's lifetime is over.</summary>
    [ShortKey("F")]
    public HapticsActions CollideHaptics = HapticsActions.MineExplode;

    /// <summary>How likely each place on the floor is to get spikes, from left to right.</summary>
    [ShortKey("G"), Replace]
    public float[] ChunksWeights = [1, 1, 1, 1, 1];
}
