/*
 * Opens a damaging net while the drone is active. Init ties the drone's speed to the number of
 * balls caught. Activate reaches BreakOff through its base, so Close runs before the net is set up
 * for the tier and opened.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Drones.Catcher;

/// <summary>Controls the drone that catches balls in a net. Each ball in the net slows the drone down.</summary>
sealed class CatcherDroneController : BaseDroneController<CatcherDroneConfig, BaseDroneView>
{
    [Given]
    public CatcherDroneProjectile Projectile = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    public override void Init()
    {
        base.Init();
        // With speeds 0.5, 0.3 and 0.1, two balls give 0.3 and five still give 0.1; an empty net
        // restores 1.
        Projectile.OnCaughtBallsCountChanged += count =>
            SetMaxSpeedMultiplier(count == 0 ? 1 : Config.Speed.ElementAtOrLast(TierIndex)!.ElementAtOrLast(count - 1));
    }

    public override void Activate()
    {
        base.Activate();
        // The damage is at least 1, even if the formula gives less.
        Projectile.Init(
            Math.Max(1, (float)Config.DamageFormulas.ElementAtOrLast(TierIndex).Compute()),
            DamageFrequency.StayDamagePerSecond,
            0
        );
        Projectile.SetDamageCooldown(Config.DamageCooldown);
        Projectile.SetDoubleDamageView(boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage));
        Projectile.Open(Config.CatchRadius.ElementAtOrLast(TierIndex), Config.MaxBalls.ElementAtOrLast(TierIndex));
    }

    protected override void BreakOff()
    {
        base.BreakOff();
        Projectile.Close();
    }
}
