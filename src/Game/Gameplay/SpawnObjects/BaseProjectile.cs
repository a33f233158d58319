using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Modifiers;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Balls touch this part of a mine, a drone or a similar object.</summary>
public class BaseProjectile : Component, IProjectile
{
    [Inject]
    protected readonly ExtraDamageManager ExtraDamageManager = null!;

    [Inject]
    protected readonly GameTime GameTime = null!;

    readonly DamagePace pace = new();
    DamageFrequency damageFrequency = DamageFrequency.StayDamagePerSecond;
    float damageLeft;
    float pushValue;
    double lastDamageFixedTime = double.NaN;

    public event Action<IProjectile, long>? OnGetDamage;

    public virtual CollidableEntities CollidableEntities => CollidableEntities.Ball | CollidableEntities.Boss;

    /// <summary>Set by the template. The stunner has no collider.</summary>
    public Collider Collider2D { get; set; } = null!;
    public virtual bool IsObstacle => false;
    public virtual float PushForce => pushValue;
    public virtual bool ApplyStayDamage => damageFrequency != DamageFrequency.DamagePerHit;

    /// <summary>Read this only once for each hit: stay damage is rounded down, and the rest is added to the next hit.</summary>
    public virtual float Damage
    {
        get
        {
            float damage = DamageValue * DamageMultiplayer;
            if (!ApplyStayDamage)
                return damage;
            if (damageFrequency == DamageFrequency.StayDamagePerSecond)
                damage *= EffectiveCooldown;
            float whole = MathF.Floor(damage + damageLeft);
            damageLeft = damage + damageLeft - whole;
            return whole;
        }
    }

    /// <summary>The damage of one hit, one second of contact or one tick, depending on the frequency.</summary>
    public float DamageValue { get; protected set; }
    internal float DamageCooldown { get; private set; }

    /// <summary>Seconds taken off the cooldown.</summary>
    protected virtual float DamageCooldownRatio => 0;
    protected virtual float DamageMultiplayer => 1;

    float EffectiveCooldown => Math.Max(0, DamageCooldown - DamageCooldownRatio);

    public virtual void Init(float damageValue, DamageFrequency frequency, float pushForce)
    {
        DamageValue = damageValue;
        damageFrequency = frequency;
        pushValue = pushForce;
    }

    public void SetDamageCooldown(float seconds)
    {
        DamageCooldown = seconds;
        pace.Reset();
    }

    public virtual bool CanDamage(ABallController ball) =>
        !ApplyStayDamage || DamageValue > 0 && StayDamageCondition(ball) && TryBeginPass();

    public virtual bool ShouldShowCriticalDamage(ABallController ball) => false;

    public virtual void OnDamage(long amount) => OnGetDamage?.Invoke(this, amount);

    public virtual void SetDoubleDamageView(bool active) { }

    protected virtual bool StayDamageCondition(ABallController ball) => true;

    /// <summary>True once the cooldown is over, and then for all further balls in the same physics step.</summary>
    protected bool TryBeginPass()
    {
        bool isSameStep = lastDamageFixedTime == GameTime.FixedTimestamp;
        if (!pace.TryPass(isSameStep ? 0 : EffectiveCooldown))
            return false;
        lastDamageFixedTime = GameTime.FixedTimestamp;
        return true;
    }
}
