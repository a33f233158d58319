/*
 * Select drops the balls that are immortal or in a state other than Appearing or Normal, ranks the
 * rest by the missile's type, and settles ties by the distance from the main cannon. The ranking
 * helpers return ordered sequences so that this last key can be added to them.
 * MissileProjectileManager also uses DistanceTo to pick a launcher.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>
/// Chooses a missile's target. Frost prefers big balls, flame prefers strong balls, and other missiles prefer small plain balls.
/// </summary>
sealed class MissileTargets
{
    const float FreshShare = 0.9f;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    public ABallController? Select(MissileType type)
    {
        if (ballSpawnManager.Balls.Count == 0)
            return null;
        var balls = ballSpawnManager.Balls.Where(ball =>
            ball.Model is { IsImmortal: false, State: BallState.Appearing or BallState.Normal }
        );
        var ranked = type switch
        {
            MissileType.Frost => balls.OrderByDescending(ball => ball.Model.OriginalLevel),
            MissileType.Flame => FreshestFirst([.. balls]),
            _ => PlainestFirst(balls),
        };
        return ranked.ThenBy(DistanceTo).FirstOrDefault();
    }

    /// <summary>The distance from the main cannon.</summary>
    public float DistanceTo(Component thing) =>
        Vector3.Distance(cannonManager.GetMainCannon()!.Transform.Position, thing.Transform.Position);

    static IOrderedEnumerable<ABallController> FreshestFirst(ABallController[] balls)
    {
        // If the largest original value is 100, balls whose current value is from 90 to 100 come
        // first, and all others follow as one equal group. DefaultIfEmpty makes the maximum 0 when
        // no ball is left, where Max alone would throw.
        long most = balls.Select(ball => ball.Model.OriginalValue).DefaultIfEmpty().Max();
        long least = (long)(most * FreshShare);
        return balls.OrderByDescending(ball => ball.Model.Value >= least && ball.Model.Value <= most);
    }

    /// <summary>
    /// False sorts before true, so each condition moves the balls that meet it back. An earlier key
    /// outweighs all later ones.
    /// </summary>
    IOrderedEnumerable<ABallController> PlainestFirst(IEnumerable<ABallController> balls) =>
        balls
            .OrderBy(ball => ball.View.AttachedSpawnObjects.HasAttachedSpawnObjects)
            .ThenBy(ball => ball.Model.BallType != BallType.Normal)
            .ThenBy(CarriesPerk)
            .ThenBy(ball => ball.Model.OriginalLevel);

    bool CarriesPerk(ABallController ball) =>
        ball.Model.Drops?.Exists(drop => enumMappings.GetMapping(drop.Type) is { PerkType: not PerkType.None }) == true;
}
