namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Opens a screen by playing its tweens, and closes it by playing them backwards.</summary>
[Unused("no screen opens with it")]
sealed class TweenTransition : UITransition
{
    /// <summary>Each makes a tween that names its start with <c>From</c>. They are made at the first use, and kept.</summary>
    public List<Func<Tween>> Tweeners = [];
    public bool Skip;
    public float TimeScale = 1;
    public float CloseTimeScale = 1;

    Tween[] tweens = [];
    Action? onCompleteCallback;
    bool isPlayingBackwards;
    int running;

    public override void AnimateOpen(Transform target, Action onTransitionComplete) => Play(backwards: false, onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) => Play(backwards: true, onTransitionComplete);

    public override void Abort()
    {
        if (onCompleteCallback is not { } callback)
            return;
        onCompleteCallback = null;
        foreach (var tween in tweens)
            Jump(tween, toEnd: !isPlayingBackwards);
        callback();
    }

    static void Jump(Tween tween, bool toEnd)
    {
        tween.GoTo(toEnd ? tween.Duration : 0);
        tween.Pause();
    }

    void Play(bool backwards, Action done)
    {
        if (Skip || Tweeners.Count == 0)
        {
            done();
            return;
        }
        if (tweens.Length == 0)
            tweens = [.. Tweeners.Select(make => make().Keep().OnRealTime().TiedTo(Object).OnComplete(OnOneDone).OnRewind(OnOneDone))];
        foreach (var tween in tweens)
            Play(tween, backwards);
        onCompleteCallback = done;
        isPlayingBackwards = backwards;
        running = tweens.Length;
    }

    void Play(Tween tween, bool backwards)
    {
        Jump(tween, toEnd: backwards);
        tween.TimeScale = backwards ? CloseTimeScale : TimeScale;
        if (backwards)
            tween.PlayBackwards();
        else
            tween.PlayForward();
    }

    void OnOneDone()
    {
        if (onCompleteCallback is not { } callback || --running > 0)
            return;
        onCompleteCallback = null;
        callback();
    }
}
