using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.Lasers;
using Tumbrix.Gameplay.Abilities.ShockWaves;
using Tumbrix.Gameplay.Abilities.Turrets;

namespace Tumbrix.Gameplay.Abilities;

public sealed class ShockWaveItem() : AbilityItem<ShockWaveConfig>(AbilityType.ShockWave);

public sealed class BarrierItem() : AbilityItem<BarrierConfig>(AbilityType.Barrier);

public sealed class TurretItem() : AbilityItem<TurretConfig>(AbilityType.Turret);

/// <summary>The laser was once an ability. A player whose save contains this item gets the laser ultimate.</summary>
public sealed class LaserBeamItem() : AbilityItem<LaserBeamConfig>(AbilityType.Laser);
