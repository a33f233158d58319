using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Lightnings;

/// <summary>The part of the beam that balls touch, and the bolt that shows it.</summary>
public sealed class LightningProjectile : BaseProjectile, IObjectSpeedVelocityProjectile
{
    /// <summary>How much longer the collider is than the distance between the pivots.</summary>
    const float ExtraDistance = 1;

    /// <summary>Each look has a <see cref="Bolt"/>.</summary>
    [Given]
    public TierLooks Looks = null!;

    Bolt? bolt;
    Transform? startPivot;
    Transform? endPivot;
    float thickness = 1;

    public float Speed { get; set; } = 1;
    public Vector2 VelocityRatio { get; set; } = Vector2.One;

    internal void SetView(int tier, bool isExtraDamage, float beamThickness)
    {
        thickness = beamThickness;
        bolt = Looks.Show(tier, isExtraDamage).Get<Bolt>()!;
        bolt.Width = 2 * thickness;
    }

    internal void SetPivots(Transform start, Transform end)
    {
        startPivot = start;
        endPivot = end;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (!startPivot.IsAlive() || !endPivot.IsAlive())
            return;
        var (start, end) = (startPivot.Position.XY, endPivot.Position.XY);
        Transform.Position = ((start + end) / 2).XYZ;
        Transform.Angle = (start - end).Angle;
        Transform.LocalScale = new(Vector2.Distance(start, end) + ExtraDistance, thickness, 1);
        bolt?.Stretch(start, end);
    }

    protected override void OnDisable() => startPivot = endPivot = null;

    // Balls don't call OnDamage on a projectile of the PhysicsModifier layer, so this method does.
    protected override void OnTouchEnter(Collider other)
    {
        if (other.Object.Get<ABallController>() is { } ball)
            OnDamage(ball.Model.Value);
    }
}
