/*
 * Decides which balls the spiked floor may hurt, using a set of the balls it has already hit.
 * CanDamage enters a ball in the set, and leaving a chunk or being destroyed takes it out again.
 * Init empties the set, so new damage values start with no ball marked.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>Hurts a ball once for each landing, no matter how many chunks the ball touches.</summary>
sealed class SpikedFloorProjectile : BaseProjectile
{
    public SpikedFloorChunk[] Chunks = [];

    [Inject]
    readonly SignalHub signalHub = null!;

    readonly HashSet<BallModel> damagedBalls = [];

    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.SpikedFloor);

    public override void Init(float damageValue, DamageFrequency frequency, float pushForce)
    {
        base.Init(damageValue, frequency, pushForce);
        damagedBalls.Clear();
    }

    /// <summary>
    /// Asking has a side effect: the first call for a ball returns true and marks it, and further
    /// calls return false until it is released. Call it only when a hit would really follow.
    /// </summary>
    public override bool CanDamage(ABallController ball) => damagedBalls.Add(ball.Model);

    public override bool ShouldShowCriticalDamage(ABallController ball) => ball.Model.BallType.IsBoss();

    public void SetChunksAmount(IReadOnlyList<int> chunksIndexes)
    {
        foreach (var (index, chunk) in Chunks.Index())
        {
            chunk.Left = Release;
            // Places 0 and 3 switch on the first and fourth chunks and switch off the others.
            chunk.Object.IsActive = chunksIndexes.Contains(index);
        }
    }

    protected override void OnCreate() => signalHub.Get<DestroyBallSignal>().AddListener(OnDestroyBall, this);

    void OnDestroyBall(DamageSource source, ABallController ball) => damagedBalls.Remove(ball.Model);

    void Release(Collider other)
    {
        if (other.Object.Get<ABallController>() is { } ball)
            damagedBalls.Remove(ball.Model);
    }
}
