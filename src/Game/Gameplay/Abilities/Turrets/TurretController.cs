/*
 * Counts down one turret's life and shows it on the tier's view and the health bar. At zero the
 * view explodes, and after a delay onGone tells the owner, which then calls Deactivate and returns
 * the object to its pool. The owner may also call Deactivate earlier, on a standing turret or a
 * wreck.
 */
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>Controls one turret until its wreck disappears.</summary>
sealed class TurretController : Component
{
    const float HideExplodedDelay = 2;

    [Given]
    public Turret[] ViewsByTier = null!;

    [Given]
    public CannonHealthView HealthView = null!;

    Turret? view;
    Action? onGone;
    float maxLifetime;
    float lifetime;

    internal bool IsStanding => lifetime > 0;

    internal void Activate(int tier, TurretConfig config, long flakDamage, Action onGone)
    {
        this.onGone = onGone;
        var row = config.TierAt(tier);
        // At least one frame long, so a PlayingTime of zero neither skips the explosion nor makes
        // the progress below divide by zero.
        lifetime = maxLifetime = Math.Max(row.PlayingTime, Time.FrameSeconds);
        view = ViewsByTier.Row(tier);
        view.Show(row, config.MaxAimAngle, flakDamage);
        HealthView.SetAutoHide(false);
        HealthView.Show();
        HealthView.SetProgressWithoutAnimation(1, maxLifetime);
    }

    internal void Deactivate()
    {
        lifetime = 0;
        HealthView.Hide(force: true);
        view?.Hide();
        view = null;
    }

    protected override void OnUpdate()
    {
        // A wreck keeps its view until Deactivate, so the second check stops it from exploding
        // again in each frame.
        if (view is null || !IsStanding)
            return;
        // Time.Delta is scaled already, so slow motion counts twice here, as it does for the balls.
        lifetime -= Time.Delta * Time.Scale;
        HealthView.SetProgressWithoutAnimation(lifetime / maxLifetime, maxLifetime);
        if (maxLifetime > 1)
            view.ShowWear(lifetime);
        if (IsStanding)
            return;
        HealthView.Hide(force: true);
        view.Explode();
        this.DelayedCall(onGone, HideExplodedDelay);
    }
}
