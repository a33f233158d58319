using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>A gun whose shell bursts at the first ball in its way and hurts the balls nearby.</summary>
public sealed class FlakGun : Component
{
    [Given]
    public Animator Anim = null!;

    [Given]
    public Transform FirePivot = null!;

    [Given]
    public Particles FireEffect = null!;

    /// <summary>Whether this gun fires halfway between the shots of the other flak gun.</summary>
    public bool DelayHalfRate;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly Hit[] nearest = new Hit[1];
    readonly List<ABallController> victims = [];
    float fireRate = 0.5f;
    long damage = 1;
    float damageRadius = 2;
    float fireTimer;

    internal void Init(float secondsBetweenShots, long burstDamage, float burstRadius)
    {
        fireRate = secondsBetweenShots;
        damage = burstDamage;
        damageRadius = burstRadius;
    }

    protected override void OnEnable() => fireTimer = DelayHalfRate ? fireRate / 2 : 0;

    protected override void OnUpdate()
    {
        fireTimer += Time.Delta;
        if (fireTimer < fireRate)
            return;
        fireTimer -= fireRate;
        FireEffect.Play();
        Anim.Play("Fire");
        audioManager.PlaySound("FlakCannon");
        if (Physics.Ray(FirePivot.Position.XY, FirePivot.Up.XY, Beam.Reach, Layers.BallMask, nearest) > 0)
            Burst(nearest[0].Point);
    }

    void Burst(Vector2 point)
    {
        foreach (var emitter in fxManager.GetTurretByEnum(FxEnum.FxTurretHit, point.XYZ)?.Get<FxObjectWithEmitters>()?.Emitters ?? [])
            emitter.Transform.LocalScale = new(damageRadius);
        // All balls are chosen before any is hurt, because a ball that bursts leaves smaller balls, which this shell must not hit.
        victims.Clear();
        foreach (var ball in ballSpawnManager.Balls)
        {
            if (!ball.Model.IsImmortal && Vector2.Distance(point, ball.Transform.Position.XY) - ball.View.GetScaledRadius() <= damageRadius)
                victims.Add(ball);
        }
        for (int i = victims.Count - 1; i >= 0; i--)
            victims[i].HitController.DamageBall(DamageSource.Projectile, point.XYZ, damage);
    }
}
