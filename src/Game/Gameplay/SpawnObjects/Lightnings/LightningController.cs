/*
 * Configures the beam's projectile for the equipped drone's tier and plays one vibration at its
 * first contact. Init activates the projectile and sets its damage, look and pull on balls;
 * SetTransforms then supplies the two ends between which it stretches. Dispose switches it off
 * again.
 */
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Lightnings;

/// <summary>The beam between the twin drones, which hurts the balls that touch it and carries them along. The drones remove it.</summary>
public sealed class LightningController : BoostedSpawnObject
{
    [Given]
    public LightningProjectile Projectile = null!;

    [Given]
    public Renderer DebugSprite = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>The tier is that of the equipped drone, whatever the sub type.</summary>
    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        // Level 3 gives tier 2. Without an equipped drone the whole subtraction is null, and the
        // tier falls back to 0.
        int tier = itemsManager.GetEquippedItem<DroneItem>()?.GetLevel() - 1 ?? 0;
        var configs = RemoteConfigsManager.LightningConfigs;
        var config = configs.Configs.Row(tier);
        Projectile.Object.IsActive = true;
        Projectile.Init(DamageOf(config.LightningDamageFormula, itemConfig), DamageFrequency.StayDamagePerSecond, 0);
        Projectile.SetDamageCooldown(config.DamageCooldown);
        Projectile.SetView(tier, IsDoubleDamage, config.Thickness);
        Projectile.Speed = config.SpeedMultiplier;
        Projectile.VelocityRatio = new(config.VelocityMultiplierX, config.VelocityMultiplierY);
        Projectile.OnGetDamage += OnFirstContact;
        DebugSprite.IsEnabled = configs.DebugViewEnabled;
    }

    public void SetTransforms(Transform start, Transform end) => Projectile.SetPivots(start, end);

    public override void Dispose()
    {
        // Needed for a beam that touched nothing, whose handler would otherwise be added a second
        // time by the next Init. After a contact it has no effect.
        Projectile.OnGetDamage -= OnFirstContact;
        // Disabling the projectile also clears its pivots, so a reused beam needs SetTransforms
        // again.
        Projectile.Object.IsActive = false;
    }

    void OnFirstContact(IProjectile projectile, long amount)
    {
        Projectile.OnGetDamage -= OnFirstContact;
        hapticsController.PlayAction(HapticsActions.MineExplode);
    }
}
