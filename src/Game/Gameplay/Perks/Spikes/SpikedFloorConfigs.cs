using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>The tiers of the spiked floor.</summary>
public sealed class SpikedFloorConfigs : TierConfigs<SpikedFloorConfig>;

public sealed class SpikedFloorConfig
{
    /// <summary>For each landing.</summary>
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    /// <summary>0 keeps it until it is taken away.</summary>
    [ShortKey("B")]
    public float Lifetime = 1;

    [ShortKey("C"), NotRead]
    public bool IsObstacle;

    [ShortKey("D"), NotRead]
    public FxEnum AppearVFX;

    [ShortKey("E"), NotRead]
    public FxEnum CollideVFX;

    /// <summary>When its time is up.</summary>
    [ShortKey("F")]
    public HapticsActions CollideHaptics = HapticsActions.MineExplode;

    /// <summary>How likely each place is to get a chunk, from the left.</summary>
    [ShortKey("G"), Replace]
    public float[] ChunksWeights = [1, 1, 1, 1, 1];
}
