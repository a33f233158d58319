using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>One effect as content/Effects describes it.</summary>
sealed class FxDesign
{
    /// <summary>The layers, from back to front.</summary>
    public FxLayer[] Layers { get; init; } = [];

    /// <summary>Multiplies the sizes and distances in all layers.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Multiplies the particles of every stream, and of every burst of more than one particle.</summary>
    public float Density { get; init; } = 1;

    /// <summary>The colour of the <see cref="FxRole.Tinted"/> and <see cref="FxRole.Accent"/> layers until another colour is set.</summary>
    public Color Color { get; init; } = Color.White;
    public FxDepth Depth { get; init; }
    public bool OnRealTime { get; init; }
    public FxKind Kind { get; init; }
    public FxMarker Marker { get; init; }

    /// <summary>The look of a text that is set when the effect is shown.</summary>
    public FloaterDesign? Floater { get; init; }

    /// <summary>The effect has a set of layers in each of these colours, and shows one set at a time.</summary>
    public Dictionary<ChargeAbilityEffectType, Color>? Charges { get; init; }

    /// <summary>The slowest and the fastest speed of a <see cref="FxKind.Paced"/> effect.</summary>
    public Spread Pace { get; init; } = 1;

    /// <summary>Whether the effect stays until it is hidden or returned to its pool.</summary>
    public bool Lasts { get; init; }

    /// <summary>How many copies are made in advance.</summary>
    public int Pool { get; init; } = 1;
    public FxNeed Need { get; init; }
    public SimilarSpawnPreventionSettings? SimilarSpawns { get; init; }

    /// <summary>Seconds until the effect is over, if nothing in it loops.</summary>
    public float Seconds => Layers.Select(layer => layer.Seconds).Append(Floater?.Motion.Seconds ?? 0).Max();
}

/// <summary>Where an effect is drawn.</summary>
enum FxDepth
{
    /// <summary>Behind the cannon and the balls.</summary>
    Behind,

    /// <summary>Among the balls.</summary>
    OnBall,
}

/// <summary>Chooses the component on an effect's root.</summary>
enum FxKind
{
    Basic,

    /// <summary>The effect has no <c>FxObject</c>, and the <see cref="FxDatabase"/> lists it.</summary>
    Plain,
    Sorted,
    Emitters,
    BallExplosion,
    Masked,
    Paced,
    Offsets,
}

/// <summary>The component that tells other code how to use an effect.</summary>
enum FxMarker
{
    None,
    Bfg,
    Laser,
    GravityRay,
    TrailWithIcon,
}
