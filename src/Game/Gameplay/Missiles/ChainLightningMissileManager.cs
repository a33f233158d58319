using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Starts a new chain at each ball that a lightning missile hits.</summary>
public sealed class ChainLightningMissileManager() : BaseMissileManager(SpawnObjectType.ChainLightning, PerkType.ChainLightningMissile)
{
    protected override void Strike(Missile missile, ABallController ball, int spawnObjectId)
    {
        if (RowOf(spawnObjectId) is { } row)
            Spawn<ChainLightningController>(row, ball, chain => chain.SetTargetBall(ball));
    }
}
