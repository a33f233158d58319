namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of the fire that a missile leaves on a ball.</summary>
public sealed class FlameConfigs : TierConfigs<FlameConfig>;

public sealed class FlameConfig : ElementConfig
{
    /// <summary>Seconds that the fire's object stays on the field once the fire has gone out.</summary>
    [ShortKey("E")]
    public float ExtraLifetime;

    /// <summary>Other balls within this distance of the missile catch fire too.</summary>
    [ShortKey("F")]
    public float SpreadRadius = 1;
}
