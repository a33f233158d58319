/*
 * Delays the charged look of the ability's bar until a spark has flown from the main cannon to the
 * bar's icon. ShowCharged starts the flight, and OnSparkArrived completes it through the base
 * method. If the remote config asks for a repeated effect, that loop starts with the flight, not
 * with the arrival. HideCharged cancels both, at whatever stage they are.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>
/// The ability's gauge as a bar. When the bar is full, a spark flies from the cannon to the bar, which then shows that the ability is
/// charged.
/// </summary>
[Unused("the AbilityChargeViewNew is shown")]
sealed class AbilityChargeView : AbilityGauge
{
    const float PreChargedEffectDuration = 1;

    Picture preChargedEffect = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    Tween chargeTween;
    SceneObject? chargedEffect;
    Routine? repeating;

    bool RepeatsEffect => remoteConfigsManager.FxExtraConfig.FxNewAbilityFeedback;

    protected override Element Sketch() =>
        Stack(Face = Insert<ChargeBar>(), preChargedEffect = Icon("fx/spark", 130).Tint(Yellow).Free().Hidden());

    public override void ShowCharged()
    {
        if (!IsInitialized)
            return;
        // Without a cannon the spark has no starting point, so the bar looks charged at once.
        if (cannonManager.GetMainCannon() is not { } cannon)
        {
            base.ShowCharged();
            return;
        }
        Stop(repeating);
        if (RepeatsEffect && Object.IsActiveInTree)
            repeating = Start(RepeatEffect());
        var spark = preChargedEffect.Hidden(false).Transform;
        // Ends a flight that is still under way, so that two tweens never move the same spark.
        chargeTween.Kill();
        chargeTween = spark
            .MoveLocalTo(InGauge(Face.Centre), PreChargedEffectDuration)
            .From(InGauge(cannon.Transform))
            .Ease(Ease.InOutCubic)
            .OnRealTime()
            .OnComplete(OnSparkArrived);
    }

    public override void HideCharged()
    {
        chargeTween.Kill();
        preChargedEffect.Hidden();
        Stop(repeating);
        chargedEffect?.IsActive = false;
        base.HideCharged();
    }

    /// <summary>
    /// The tween moves the spark in its parent's space, so world positions are converted to that
    /// space and flattened to Z = 0.
    /// </summary>
    Vector3 InGauge(Transform place) => preChargedEffect.Transform.Parent!.PointToLocal(place.Position) with { Z = 0 };

    void OnSparkArrived()
    {
        preChargedEffect.Hidden();
        base.ShowCharged();
        if (!RepeatsEffect)
            PlayEffect();
    }

    void PlayEffect()
    {
        // Made once, then only switched on and off.
        chargedEffect ??= Fitted(fxManager.AddAbilityChargeFx(Face.Centre));
        chargedEffect?.IsActive = true;
    }

    /// <summary>Repeats the effect in step with the glow around the screen.</summary>
    IEnumerator<Wait> RepeatEffect()
    {
        // The loop has no end of its own: HideCharged or the next flight stops it.
        var rhythm = remoteConfigsManager.ChargedFullScreenFxConfig;
        while (true)
        {
            PlayEffect();
            yield return Wait.Seconds(rhythm.AbilityFullScreenFxDuration);
            chargedEffect?.IsActive = false;
            yield return Wait.Seconds(rhythm.AbilityFullScreenFxTimeout);
        }
    }
}
