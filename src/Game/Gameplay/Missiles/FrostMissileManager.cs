using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Freezes the balls that frost missiles hit, and some of the balls that frost blades hit.</summary>
public sealed class FrostMissileManager() : BaseMissileManager(SpawnObjectType.Frost, PerkType.FrostMissile)
{
    public void SpawnFrostProjectile(int spawnObjectId, ABallController ballController)
    {
        if (RowOf(spawnObjectId) is { } row)
            Attach<FrostController>(row, ballController, frost => frost.SetTargetBall(ballController));
    }

    protected override void Strike(Missile missile, ABallController ball, int spawnObjectId) => SpawnFrostProjectile(spawnObjectId, ball);
}
