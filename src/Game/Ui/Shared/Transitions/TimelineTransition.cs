/*
 * Splits a single timeline at its pause point. AnimateOpen and AnimateClose both go through Play,
 * which keeps the callback and the direction. The event at the pause point ends the opening, and
 * the timeline's Stopped event ends the closing; both lead to Complete, which hands control back.
 */
namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Plays one timeline: the part up to <see cref="PauseTimestamp"/> opens the screen, and the rest closes the screen.</summary>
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
        // Closing starts at the pause point itself, so the event is ignored then and can't pause
        // the timeline again.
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
        // Cleared before the call, so that a callback that starts the next animation doesn't lose
        // the new one.
        finishCallback = null;
        callback?.Invoke();
    }
}
