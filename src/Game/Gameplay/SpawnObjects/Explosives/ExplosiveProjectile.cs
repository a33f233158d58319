/*
 * Answers collision questions about a charge from the config row that ExplosiveController.Init
 * assigns, and from default settings until then.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Explosives;

/// <summary>The body of an explosive charge.</summary>
sealed class ExplosiveProjectile : BaseProjectile
{
    [Given]
    public TierLooks Looks = null!;

    public ExplosiveConfig Config { get; set; } = new();

    public override bool IsObstacle => Config.IsObstacle;

    public override bool CanDamage(ABallController ball) => Config.CanDamageByHit;
}
