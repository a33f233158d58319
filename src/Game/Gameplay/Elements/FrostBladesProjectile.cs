using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A blade of ice. Its tip points along the object's up direction.</summary>
public sealed class FrostBladesProjectile : BaseProjectile
{
    [Given]
    public Trail Trail = null!;

    /// <summary>The snow that only upgraded blades show.</summary>
    [Given]
    public Particles Snow = null!;

    /// <summary>The distance from the ball's rim to the blade's middle, at size 1.</summary>
    public float RadiusOffset;

    internal event Action<FrostBladesProjectile, Collider>? OnTriggerEnterAction;

    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.FrostBlades);

    internal void Launch(bool isUpgraded)
    {
        Snow.Object.IsActive = isUpgraded;
        Trail.Color = isUpgraded ? Color.Hex(0xB9A8FF) : Color.Hex(0xCFF3FF);
        Object.IsActive = true;
        Trail.Clear();
    }

    protected override void OnTouchEnter(Collider other) => OnTriggerEnterAction?.Invoke(this, other);
}
