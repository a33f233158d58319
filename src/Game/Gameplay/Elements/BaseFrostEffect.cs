/*
 * Runs the ice on one ball as a set of states. Init takes the parameters and clears what an
 * earlier use left behind, and SetState then turns each new state into animation triggers,
 * particles and shaking. PreActivateFrostBlades, ActivateFrostBlades and FinishFrost pass moments
 * of the freeze on to the callbacks in the parameters. Retire ends the use, on Dispose or when the
 * component is disabled, and after it SetState does nothing until the next Init.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The ice around a frozen ball. Its animation determines when the blades are launched and when the ball may burst.</summary>
abstract class BaseFrostEffect : BaseBallEffect
{
    /// <summary>
    /// Both the length of one shake and the step of the loop in Shake, so each shake ends about
    /// when the next begins.
    /// </summary>
    const float ShakeInterval = 0.1f;
    const float WeakestShake = 0.02f;
    const float StrongestShake = 0.12f;
    const int ShakeVibrations = 30;
    const float ShakeRandomness = 90;

    [Given]
    public ABallController BallController = null!;

    [Given]
    public Animator BallAnimator = null!;

    [Given]
    public Image Shell = null!;

    [Inject]
    protected readonly FxManager FxManager = null!;

    /// <summary>
    /// The triggers that were set and not yet reset. Animator triggers can stay pending, so they
    /// are remembered here to be cleared later.
    /// </summary>
    readonly List<string> appliedTriggers = [];
    /// <summary>
    /// Null after Retire or if Init got another kind of argument. Durations then count as 0 and the
    /// callbacks do nothing.
    /// </summary>
    FrostEffectStateParams? frostParams;
    FxObjectSimulationSpeed? frostDamageFX;
    Tween frostDamageTween;
    Routine? shaking;
    Tween shakeTween;
    /// <summary>
    /// ResetEffect sets this and Retire clears it. While it is false, SetState ignores every state.
    /// </summary>
    bool isInitialized;

    public override BallEffectType Type => BallEffectType.Frost;

    /// <summary>
    /// Filled by the first explosion. Clearing it only lets go of the effect and does not despawn
    /// it.
    /// </summary>
    public FxObject? ExplosionFx { get; private set; }

    /// <summary>Seconds from the shattering until the ice is gone.</summary>
    public float HideDelay => FrostEffects.FinishAt;

    protected ABallView View => BallController.View;

    protected bool CanDamage => BallController.Model.CanTakeDamage;

    /// <summary>The object that shakes: the ball's separate picture if it has one, otherwise the ice. The ball must not move.</summary>
    Transform Trembling =>
        View.FXParent.Parent is { } body && body.IsBelow(View.Transform) && body != View.Transform ? body : Shell.Transform;

    public override void Init(object? arg)
    {
        frostParams = arg as FrostEffectStateParams;
        ResetEffect();
        Shell.Sprite = Sprite.Named(frostParams?.IsUpgraded == true ? "element/deep-ice" : "element/ice");
        // The ice is as wide as the ball's diameter at its present scale.
        Transform.SetWorldSize(2 * View.GetScaledRadius());
    }

    public override void SetState(BallEffectState state)
    {
        // A ball that was hit directly ignores a later blade hit, and a bursting one has already
        // played its explosion.
        bool isRefused =
            (CurrentState, state)
            is
                (BallEffectState.Hit, BallEffectState.HitBlade)
                or
                (BallEffectState.Blasting, BallEffectState.Explosion);
        if (state == CurrentState || !isInitialized || isRefused)
            return;
        CurrentState = state;
        switch (state)
        {
            case BallEffectState.Init:
                // The reset also puts CurrentState back to None, so Init does not remain as the
                // current state and can be requested again.
                ResetEffect();
                break;
            case BallEffectState.Hit:
                SetHitState();
                break;
            case BallEffectState.HitBlade:
                SetTrigger(state);
                break;
            case BallEffectState.Explosion:
                Explode(state);
                break;
            case BallEffectState.Blasting:
                SetBlastingState();
                break;
            case BallEffectState.Stop:
                StopFrostParticles();
                break;
            case BallEffectState.Dispose:
                Retire();
                break;
        }
    }

    public void PreActivateFrostBlades() => frostParams?.PreActivateBlades?.Invoke();

    public void ActivateFrostBlades() => frostParams?.ActivateBlades?.Invoke();

    public void FinishFrost() => frostParams?.FinishFrost?.Invoke();

    public virtual void PlayFrostExplosionBall() { }

    public virtual void OnFrostStateFinished()
    {
        CurrentState = BallEffectState.None;
        appliedTriggers.ForEach(BallAnimator.ResetTrigger);
        appliedTriggers.Clear();
        DespawnFrostDamage();
    }

    /// <summary>
    /// The ball's drawing order can change while it is frozen, so the ice copies it in each frame.
    /// </summary>
    protected override void OnLateUpdate() => Shell.Order = View.ClingingOrder;

    protected override void OnDisable() => Retire();

    /// <summary>
    /// The old triggers are cleared before the idle animation starts, or a pending one could lead
    /// straight out of it. The ice is then invisible.
    /// </summary>
    protected virtual void ResetEffect()
    {
        StopShake();
        StopFrostParticles();
        OnFrostStateFinished();
        BallAnimator.Play(FrostEffects.Idle);
        Shell.Alpha = 0;
        isInitialized = true;
    }

    protected virtual void SetHitState()
    {
        SetTrigger(BallEffectState.Hit);
        // A power-up ball gets the particles but does not shake.
        if (BallController.Model.BallType != BallType.PowerUp)
            shaking = Start(Shake(frostParams?.Duration ?? 0));
        FxManager.PopFrostDamageStart(View);
        // The field holds one effect only, so the old one must go before the new one is stored, or
        // nothing could despawn it.
        DespawnFrostDamage();
        frostDamageFX = FxManager.PopFrostDamage(View);
        frostDamageTween = Tween.Value(0, 1, frostParams?.Duration ?? 0, Hurry);
    }

    /// <summary>
    /// Unlike a plain explosion, this also removes the damage particles.
    /// </summary>
    protected virtual void SetBlastingState()
    {
        Explode(BallEffectState.Blasting);
        DespawnFrostDamage();
    }

    void Retire()
    {
        ResetEffect();
        frostParams = null;
        // This must come after ResetEffect, which sets the flag to true.
        isInitialized = false;
    }

    void Explode(BallEffectState trigger)
    {
        StopShake();
        frostDamageTween.Kill();
        // Blasting may follow Explosion, and it then keeps the effect that is already there, so
        // the ball explodes only once.
        ExplosionFx ??= frostParams?.IsUpgraded == true ? FxManager.PopFrostUpgradedExplosion(View) : FxManager.PopFrostExplosion(View);
        SetTrigger(trigger);
    }

    /// <summary>Sets an animation trigger and resets the earlier triggers, except the one for the explosion.</summary>
    void SetTrigger(BallEffectState state)
    {
        // FindAll returns a new list, so entries can be removed from appliedTriggers inside the
        // loop.
        foreach (string earlier in appliedTriggers.FindAll(trigger => trigger != nameof(BallEffectState.Explosion)))
        {
            BallAnimator.ResetTrigger(earlier);
            appliedTriggers.Remove(earlier);
        }
        // After the loop only the explosion can be left, so this prevents a second explosion
        // trigger. The names of the states are the names of the triggers, and renaming a state
        // breaks the animation.
        if (appliedTriggers.Contains(state.ToString()))
            return;
        appliedTriggers.Add(state.ToString());
        BallAnimator.Trigger(state.ToString());
    }

    /// <summary>
    /// Raises the particles from their lowest to their highest speed over the freeze, as a sign
    /// that it is about to end.
    /// </summary>
    void Hurry(float progress)
    {
        foreach (var speed in frostDamageFX?.SimulationSpeeds ?? [])
            speed.ParticleSystem.Speed = Mathf.Lerp(speed.MinSpeed, speed.MaxSpeed, progress);
    }

    void StopFrostParticles()
    {
        ExplosionFx = null;
        DespawnFrostDamage();
    }

    void DespawnFrostDamage()
    {
        // The tween goes first, so that Hurry no longer touches an effect that is being despawned.
        frostDamageTween.Kill();
        if (frostDamageFX.IsAlive())
            frostDamageFX.Despawn();
        frostDamageFX = null;
    }

    /// <summary>Shakes harder and harder, but only while the ball stands still.</summary>
    IEnumerator<Wait> Shake(float duration)
    {
        // Only shakes advance the elapsed time, not the waiting below, so a duration of 1 second
        // gives about ten shakes however long the pauses are.
        for (float elapsed = 0; elapsed < duration && CanDamage; elapsed += ShakeInterval)
        {
            while (BallController.MoveController.FreezeValue > 0)
                yield return Wait.Frame;
            // Grows by an equal factor per step, from 0.02 to 0.12. Halfway it is 0.02 * √6, about
            // 0.05, so most of the increase comes late.
            float strength = WeakestShake * MathF.Pow(StrongestShake / WeakestShake, elapsed / duration);
            // Completing the old shake brings the picture back to its place, so offsets do not add
            // up.
            shakeTween.Kill(complete: true);
            shakeTween = Trembling.ShakePosition(strength, ShakeInterval, ShakeVibrations, ShakeRandomness);
            yield return Wait.Seconds(ShakeInterval);
        }
    }

    void StopShake()
    {
        // The routine stops first, or it could start another shake after the last one was ended.
        Stop(shaking);
        shakeTween.Kill(complete: true);
    }
}
