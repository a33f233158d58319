namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>The plain bullet. A perk can widen its collider.</summary>
sealed class DefaultBullet : BaseBullet
{
    public Vector2 MinSize;
    public Vector2 MaxSize;

    [Inject]
    readonly DefaultBulletColliderManager defaultBulletColliderManager = null!;

    public float TargetPosX { get; private set; }
    public float Angle { get; private set; }

    /// <summary>Fires the bullet as part of a row.</summary>
    public void Init(int id, long value, float targetPosX, float angle, float scale)
    {
        Begin(id, value, null, new(scale));
        TargetPosX = targetPosX;
        Angle = angle;
        TurnTo(Vector2.UnitY.Rotated(angle));
        OnFired();
    }

    protected override void OnFired() =>
        ((BoxCollider)Trigger).Size = Vector2.Lerp(MinSize, MaxSize, Mathf.Clamp01(defaultBulletColliderManager.ColliderSize));
}
