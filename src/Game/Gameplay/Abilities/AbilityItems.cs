using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.Lasers;
using Tumbrix.Gameplay.Abilities.ShockWaves;
using Tumbrix.Gameplay.Abilities.Turrets;

namespace Tumbrix.Gameplay.Abilities;

public sealed class ShockWaveItem() : AbilityItem(AbilityType.ShockWave)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<ShockWaveConfig>();
}

public sealed class BarrierItem() : AbilityItem(AbilityType.Barrier)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<BarrierConfig>();
}

public sealed class TurretItem() : AbilityItem(AbilityType.Turret)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<TurretConfig>();
}

/// <summary>The laser as the ability it once was; old saves have theirs turned into the ultimate.</summary>
public sealed class LaserBeamItem() : AbilityItem(AbilityType.Laser)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<LaserBeamConfig>();
}
