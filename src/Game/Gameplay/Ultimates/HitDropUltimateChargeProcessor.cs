/*
 * Lets bullet hits drop charges at random intervals and fills the meter when one is caught.
 * OnBulletHit compares the clock with nextDropTime, which DrawDropTime sets anew for each drop,
 * and OnDropCollected adds the charge.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Drops a charge now and then when a bullet hits, and adds to the ultimate's meter when a charge is caught.</summary>
sealed class HitDropUltimateChargeProcessor(UltimateController ultimate) : IUltimateProcessor
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    readonly Subscriptions subscriptions = new();
    double? nextDropTime;

    UltimateChargeConfig Config => ultimate.CurrentTierConfig.Charge;

    public void Enable()
    {
        subscriptions.Clear();
        // Checked after clearing, so a level without ultimates, or no level at all, leaves no
        // handlers behind.
        if (levelManager.Model?.Parameters.UseUltimates != true)
            return;
        subscriptions.Add(signalHub.Get<BulletHitSignal>(), OnBulletHit);
        subscriptions.Add(signalHub.Get<CollectDropSignal>(), OnDropCollected);
        nextDropTime = null;
    }

    public void Disable(bool immediate) => subscriptions.Clear();

    void OnBulletHit(BulletHitInfo hit)
    {
        if (!ultimate.Charge.IsActive)
            return;
        // The first hit only draws a time. A time further off than MaxDropTime, as after a change
        // to a tier with shorter times, is drawn again.
        if (nextDropTime is null || nextDropTime - Time.Now > Config.HitDrop.MaxDropTime)
            DrawDropTime();
        // While the meter can't refill, a time that has passed is kept, so the drop comes with a
        // later hit.
        if (Time.Now <= nextDropTime || !ultimate.Charge.IsRefilling)
            return;
        DrawDropTime();
        dropManager.SpawnBounceDrop(hit.HitPosition, Config.DropConfig, value: 1);
    }

    void DrawDropTime() =>
        nextDropTime = Time.Now + Rng.Range(Config.HitDrop.MinDropTime, Config.HitDrop.MaxDropTime) * ultimate.ChargeTimeFactor;

    void OnDropCollected(ADrop drop)
    {
        // Other drops raise the same signal, so the configuration has to match too.
        if (drop is BounceDrop charge && charge.Config == Config.DropConfig && ultimate.Charge.IsRefilling)
            ultimate.Charge.CurrentAmount += Config.HitDrop.ChargeAmountByDrop;
    }
}
