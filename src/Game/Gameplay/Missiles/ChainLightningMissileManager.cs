using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Starts a new chain at each ball that a lightning missile hits.</summary>
public sealed class ChainLightningMissileManager() : BaseMissileManager(SpawnObjectType.ChainLightning)
{
    public override void Init() =>
        Pool = MissileTemplates.Pool("ChainLightningMissile", RemoteConfigsManager.PerksConfig.ChainLightningMissilePerkConfig.MaxMissiles);

    protected override void Strike(Missile missile, ABallController ball, int spawnObjectId)
    {
        if (RowOf(spawnObjectId) is { } row)
            Spawn<ChainLightningController>(row, ball, chain => chain.SetTargetBall(ball));
    }
}
