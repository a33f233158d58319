namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>One timeline for both ways: up to <see cref="PauseTimestamp"/> it opens the screen, the rest closes it.</summary>
[Unused("no screen opens with it")]
sealed class TimelineTransition : UITransition
{
    [Given]
    public Timeline Timeline = null!;
    public float PauseTimestamp;

    Action? finishCallback;
    bool isClosing;

    public override void AnimateOpen(Transform target, Action onTransitionComplete) => Play(0, closes: false, onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) =>
        Play(PauseTimestamp, closes: true, onTransitionComplete);

    public override void Abort()
    {
        if (finishCallback is null)
            return;
        if (!isClosing)
        {
            OnWait();
            return;
        }
        Timeline.Time = Timeline.Duration;
        Timeline.Evaluate();
        Timeline.Stop();
        Complete();
    }

    protected override void OnCreate()
    {
        Timeline.OnRealTime = true;
        Timeline.Event(PauseTimestamp, nameof(OnWait)).On(nameof(OnWait), OnWait);
        Timeline.Stopped += Complete;
    }

    void Play(float from, bool closes, Action done)
    {
        finishCallback = done;
        isClosing = closes;
        Timeline.Time = from;
        Timeline.Play();
    }

    void OnWait()
    {
        if (isClosing)
            return;
        Timeline.Time = PauseTimestamp;
        Timeline.Evaluate();
        Timeline.Pause();
        Complete();
    }

    void Complete()
    {
        var callback = finishCallback;
        finishCallback = null;
        callback?.Invoke();
    }
}
