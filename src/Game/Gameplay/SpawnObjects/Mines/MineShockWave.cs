/*
 * Grows a mine's blast by scaling the child object that carries the collider. Init stores the row
 * and damage and puts the child to sleep, Activate wakes it, and OnUpdate enlarges it until
 * OnDisable puts it away.
 */
using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Gameplay.SpawnObjects.Mines;

/// <summary>The blast of a mine: a disc that grows until the mine is taken off the field.</summary>
sealed class MineShockWave : Component, IShockWave
{
    /// <summary>The wave's collider, on a child object whose scale grows.</summary>
    [Given]
    public CircleCollider Collider = null!;

    MineConfig config = new();
    long damageValue;
    bool isFirstFrame;

    public float DamageMultiplier { get; set; } = 1;

    public void Init(MineConfig mineConfig, long damage)
    {
        config = mineConfig;
        damageValue = damage;
        // Undoes the boost of an earlier use, so a multiplier must be set after Init.
        DamageMultiplier = 1;
        Collider.Radius = config.ShockWaveDefaultRadius;
        Collider.Object.Asleep().Scaled(1);
    }

    public void Activate()
    {
        isFirstFrame = true;
        Collider.Object.IsActive = true;
    }

    public float GetPushForce() => config.ShockWaveForce;

    public bool CauseDamage() => true;

    /// <summary>
    /// The fraction is cut off: 5 damage times 1.5 gives 7. The level offset makes no difference.
    /// </summary>
    public long GetDamage(int levelOffset) => (long)(DamageMultiplier * (double)damageValue);

    public ShockWaveActivationInfo GetShockWaveActivationInfo(Collider collider) => default;

    protected override void OnUpdate()
    {
        if (!Collider.Object.IsActive)
            return;
        // The first update leaves the wave at scale 1. At speed 25 and radius 0.6, a further 0.1
        // seconds give scale 3.5 and radius 2.1.
        if (!isFirstFrame)
            Collider.Transform.LocalScale += new Vector3(config.ShockWaveScaleSpeed * Time.Delta);
        isFirstFrame = false;
    }

    protected override void OnDisable() => Collider.Object.IsActive = false;
}
