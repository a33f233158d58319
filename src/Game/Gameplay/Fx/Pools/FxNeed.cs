using Tumbrix.Gameplay.Fx.Hub;

namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>What must be switched on for an effect to be warmed up at the start.</summary>
public enum FxNeed
{
    Always,

    /// <summary>Warmed up only for a drone or an ultimate, or in place of another effect (<see cref="FxVariants"/>).</summary>
    OnDemand,
    MapEvent,
    CannonHealth,
    SmallCannonPerk,
    Snake,
    FlameMissile,
    FrostMissile,
    ExplosionBooster,
    DragonBlast,
    Split,
    SplitChildren,
    FallingBlocks,
    BridgeDefence,
    Parallax,
    FloorDamage,
}
