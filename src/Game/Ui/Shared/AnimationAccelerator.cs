using Tumbrix.Ui.Shared.Sequencer;

namespace Tumbrix.Ui.Shared;

/// <summary>Fast-forwards the registered animations of a screen, for example after a tap.</summary>
public sealed class AnimationAccelerator : IDisposable
{
    internal const float AnimationAccelerationSpeed = 1000;

    readonly List<(float OwnSpeed, Action<float> SetSpeed)> parts = [];
    readonly List<Animator> animators = [];
    Tween speedUpTween;

    /// <summary>The current speed factor. An animation that is registered during a fast-forward still starts at its own speed.</summary>
    public float TimeScale { get; private set; } = 1;
    public bool IsSpeedingUpAnimations => TimeScale != 1;

    public void RegisterTween(Tween tween) => Register(tween.TimeScale, speed => tween.TimeScale = speed);

    public void RegisterAnimator(Animator animator)
    {
        animators.Add(animator);
        Register(animator.Speed, speed => animator.Speed = speed);
    }

    public void RegisterUniTweener(UniTweener tweener) => Register(tweener.TimeScale, speed => tweener.TimeScale = speed);

    /// <param name="duration">In real seconds. If this is 0, the animations stay fast until <see cref="SetNormalSpeed"/> is called.</param>
    /// <param name="fireAnimEvents">Whether all events of the animators' current clips are raised immediately.</param>
    public void SpeedUpAnimations(float duration, bool fireAnimEvents)
    {
        speedUpTween.Kill();
        if (duration != 0)
            speedUpTween = Tween.After(duration, SetNormalSpeed).OnRealTime();
        SetSpeed(AnimationAccelerationSpeed, fireAnimEvents);
    }

    internal void SetSpeed(float speed, bool fireAnimEvents)
    {
        TimeScale = speed;
        foreach (var (ownSpeed, setSpeed) in parts)
            setSpeed(ownSpeed * speed);
        // A copy is needed, because an event may close the screen, which clears the list.
        foreach (var animator in fireAnimEvents ? animators.ToArray() : [])
            animator.RaiseCurrentEvents();
    }

    public void SetNormalSpeed()
    {
        speedUpTween.Kill();
        SetSpeed(1, fireAnimEvents: false);
    }

    /// <summary>Returns to normal speed and forgets everything that was registered. The accelerator can be used again afterwards.</summary>
    public void Dispose()
    {
        SetNormalSpeed();
        parts.Clear();
        animators.Clear();
    }

    void Register(float ownSpeed, Action<float> setSpeed) => parts.Add((ownSpeed, setSpeed));
}
