/*
 * Takes a barrier through three phases: standing, falling to pieces, gone. Activate chooses the
 * tier's view and sets the lifetime, which OnUpdate counts down while it updates the health bar,
 * the cracks and the position. When the time is up, Collapse starts the explosion and a delayed
 * Stop, which hides the view and hands back the effects. Stop can also end either phase early.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>The barrier on the field. Only time wears it down: it cracks, and at last falls to pieces.</summary>
sealed class BarrierController : Component
{
    /// <summary>Real seconds for which the pieces fall.</summary>
    const float BurstSeconds = 1;

    /// <summary>One view for each tier.</summary>
    [Given]
    public BarrierView[] BarrierViews = null!;

    [Given]
    public CannonHealthView HealthView = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    /// <summary>
    /// Null only while no barrier is up. It stays set while the pieces fall, when IsStanding is
    /// already false.
    /// </summary>
    BarrierView? view;
    Transform? followed;
    SceneObject? appearanceEffect;
    SceneObject? destroyEffect;
    Tween burst;
    float lifetime;
    float maxLifetime;

    public bool IsStanding => lifetime > 0;

    /// <summary>Puts up a new barrier in place of the previous one.</summary>
    public void Activate(Transform cannon, int tier, BarrierTierConfig config)
    {
        // Hands back the old view's effects and cancels a pending burst, which would otherwise
        // take down the new barrier.
        Stop();
        view = BarrierViews.Row(tier);
        followed = config.Follow ? cannon : null;
        // A lifetime of 0 would never count as standing, so OnUpdate would skip the barrier and it
        // would never collapse.
        lifetime = maxLifetime = Math.Max(config.PlayingTime, Time.FrameSeconds);
        // Keeps the barrier inside the field at the start: with a HalfWidth of 5 and a Lenght of
        // 2, X stays between -3 and 3.
        Transform.Position = BarrierConfig.BarrierPosition with
        {
            X = Mathf.Clamp(cannon.Position.X, view.Lenght - Field.HalfWidth, Field.HalfWidth - view.Lenght),
        };
        view.Show();
        appearanceEffect = Borrow(view.AppearanceFxEnum);
        HealthView.Show();
        HealthView.SetProgressWithoutAnimation(1, maxLifetime);
    }

    public void Stop()
    {
        // Makes repeated calls harmless, and calls before the first Activate too.
        if (view is null)
            return;
        burst.Kill();
        lifetime = 0;
        view.Hide();
        HealthView.Hide(force: true);
        // The view names the kind under which each effect was borrowed, so it may be cleared only
        // after both are handed back.
        fxManager.PushBarrierVFXByEnum(view.AppearanceFxEnum, appearanceEffect);
        fxManager.PushBarrierVFXByEnum(view.DestroyFxEnum, destroyEffect);
        appearanceEffect = destroyEffect = null;
        view = null;
    }

    /// <summary>Returns how damaged the barrier looks, from 0 to 4.</summary>
    static int DamageStateAt(float percentLeft) =>
        percentLeft switch
        {
            >= 80 => 0,
            >= 60 => 1,
            >= 40 => 2,
            >= 20 => 3,
            _ => 4,
        };

    protected override void OnCreate()
    {
        HealthView.SetAutoHide(false);
        signalHub.Get<BallBlockHitSignal>().AddListener(OnBallGroundBlock, this);
    }

    protected override void OnUpdate()
    {
        if (view is null || !IsStanding)
            return;
        // Time.Delta is scaled already, so slow motion counts twice here, as it does for the balls.
        lifetime -= Time.Delta * Time.Scale;
        HealthView.SetProgressWithoutAnimation(lifetime / maxLifetime, maxLifetime);
        // With 4 of 7 seconds left, about 57 percent remains, which gives state 2.
        view.SetDamagedTier(DamageStateAt(lifetime / maxLifetime * 100));
        // Reached once per barrier, since the check at the top ends later updates when the
        // lifetime is used up.
        if (!IsStanding)
            Collapse(view);
        else if (followed is not null)
            Transform.Position = Transform.Position with { X = followed.Position.X };
    }

    /// <summary>
    /// Leaves the view set, because the delayed Stop needs it to clean up.
    /// </summary>
    void Collapse(BarrierView worn)
    {
        HealthView.Hide(force: true);
        destroyEffect = Borrow(worn.DestroyFxEnum);
        worn.Explosion(BurstSeconds);
        // Runs on real time, so slow motion doesn't prolong the burst.
        burst = Tween.After(BurstSeconds, Stop).OnRealTime();
    }

    SceneObject? Borrow(FxEnum kind)
    {
        var effect = fxManager.GetBarrierByEnum(kind, Transform);
        effect?.Transform.LocalPosition = Vector3.Zero;
        return effect;
    }

    void OnBallGroundBlock(ABallController ball, Vector3 position)
    {
        // Balls still cause hit effects while the pieces fall, as the view is set until Stop.
        if (view is not null)
            fxManager.OnBallGroundBlock(position, ball.Model, view.DamagedFxEnum);
    }
}
