namespace Tumbrix.Gameplay.Abilities;

[NotYet("It finds no configuration.")]
public sealed class ShockWaveItem() : AbilityItem(AbilityType.ShockWave);

[NotYet("It finds no configuration.")]
public sealed class BarrierItem() : AbilityItem(AbilityType.Barrier);

[NotYet("It finds no configuration.")]
public sealed class TurretItem() : AbilityItem(AbilityType.Turret);
