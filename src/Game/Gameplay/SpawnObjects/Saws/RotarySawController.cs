/*
 * Moves a set of blades around their parent on ellipses. Init matches the rows of the chosen set
 * to the projectiles by index and starts their angles, and OnUpdate advances them through Move. A
 * blade that can break reports its hit to Break, which hides it and ends the whole object when no
 * blade is left.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.SpawnObjects.Saws;

/// <summary>Blades that circle a cannon and cut balls.</summary>
sealed class RotarySawController : BoostedSpawnObject
{
    [Given]
    public RotarySawProjectile[] Projectiles = null!;

    [Given]
    public Template DestroyEffect = null!;

    [Inject]
    readonly GenericMultiplierManager genericMultiplierManager = null!;

    SawConfig[] blades = [];
    float[] moveAngles = [];

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        var config = RemoteConfigsManager.RotarySawConfigs.Configs.Row(subTypeId);
        blades = config.SawConfigs;
        moveAngles = [.. blades.Select(blade => blade.InitialAngle * Mathf.Deg2Rad)];
        float damage = DamageOf(config.DamageFormula, itemConfig);
        foreach (var (index, projectile) in Projectiles.Index())
        {
            // Removed first, so that a reused blade doesn't call Break twice, or at all if its new
            // row can't break.
            projectile.OnGetDamage -= Break;
            projectile.Object.IsActive = index < blades.Length;
            if (index >= blades.Length)
                continue;
            projectile.Init(damage, DamageFrequency.StayDamagePerSecond, config.PushForce);
            projectile.SetDamageCooldown(config.DamageCooldown);
            projectile.SetDoubleDamageView(false);
            projectile.Transform.LocalScale = new(blades[index].Size);
            if (blades[index].CanDestroy)
                projectile.OnGetDamage += Break;
        }
        // Puts the blades at their starting points without advancing them.
        Move(seconds: 0);
    }

    // Time.Delta is scaled already, so slow motion counts twice here, as it does for the balls.
    protected override void OnUpdate() => Move(Time.Delta * Time.Scale);

    protected override void OnDoubleDamage()
    {
        foreach (var projectile in Projectiles.Where(projectile => projectile.Object.IsActive))
            projectile.SetDoubleDamageView(true);
    }

    void Move(float seconds)
    {
        // Cancels the parent's scale, so the blades keep their size and orbit: a parent at 2 gives
        // 0.5 here.
        if (Transform.Parent?.Scale.X is > 0 and var parentScale)
            Transform.LocalScale = new(1 / parentScale);
        // The multiplier speeds up the run along the ellipse, but not the spin.
        float pace = seconds * genericMultiplierManager.GetMultiplier(GenericMultiplierType.RotarySawSpeed);
        for (int i = 0; i < Math.Min(blades.Length, Projectiles.Length); i++)
        {
            var blade = blades[i];
            var place = Projectiles[i].Transform;
            var (sin, cos) = MathF.SinCos(moveAngles[i]);
            place.LocalPosition = new(blade.OffsetX + cos * blade.RadiusX, blade.OffsetY + sin * blade.RadiusY, 0);
            place.LocalAngle = (place.LocalAngle + seconds * blade.RotationSpeed) % 360;
            // Wrapping at a full turn keeps the angle small, and so precise, however long the saw
            // runs.
            moveAngles[i] = (moveAngles[i] + pace * blade.Speed * (blade.Clockwise ? 1 : -1)) % MathF.Tau;
        }
    }

    void Break(IProjectile broken, long _)
    {
        var blade = (RotarySawProjectile)broken;
        blade.OnGetDamage -= Break;
        (GameObjectPool.GetPoolOfPrefab(DestroyEffect) ?? GameObjectPool.CreatePool(DestroyEffect)).Pop(blade.Transform.Position);
        blade.Object.IsActive = false;
        // A blade that can't break keeps the object on the field.
        if (!Projectiles.Any(projectile => projectile.Object.IsActive))
            OnDestroyObject();
    }
}

/// <summary>
/// Adds nothing to its base. Break relies on this type when it casts the projectile.
/// </summary>
sealed class RotarySawProjectile : BaseSpriteProjectile;
