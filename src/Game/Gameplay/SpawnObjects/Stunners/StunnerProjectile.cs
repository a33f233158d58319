using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Stunners;

/// <summary>Finds and hurts the balls within reach of a burst.</summary>
sealed class StunnerProjectile : BaseProjectile
{
    const int MaxBallsCount = 32;

    [Given]
    public Particles Rings = null!;

    /// <summary>By how much the rings' scale grows in a second.</summary>
    public float ScaleSpeed;

    readonly Hit[] results = new Hit[MaxBallsCount];

    public float DamageRadius { get; set; }

    public override void OnDamage(long amount)
    {
        int count = Physics.Circle(Transform.Position.XY, DamageRadius, Layers.BallMask, results);
        // When a ball bursts, its object may be reused at once for a new ball, which was not in the blast.
        var balls = results[..count].Select(hit => hit.Collider.Object.Get<ABallController>()).OfType<ABallController>();
        foreach (var (ball, model) in balls.Select(ball => (ball, ball.Model)).ToArray())
        {
            if (ball.Model == model)
                ball.HitController.DamageBall(DamageSource.Projectile, ball.Transform.Position, (long)Damage);
        }
        base.OnDamage(amount);
    }

    public override void SetDoubleDamageView(bool active) => Rings.Tint(Color.Hex(active ? 0xFF7A3B : 0xFFE066));

    protected override void OnUpdate() => Rings.Transform.LocalScale += new Vector3(ScaleSpeed * Time.Delta);

    protected override void OnDisable() => Rings.Transform.LocalScale = Vector3.One;
}
