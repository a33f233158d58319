/*
 * Plays a list of tweeners together, forwards to open a screen and backwards to close it, with a
 * time scale for each direction. Play counts down the tweeners that still run, and the last one
 * reports the end.
 */
using Tumbrix.Ui.Shared.Sequencer;

namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Opens a screen by playing its tweeners, and closes it by playing them backwards.</summary>
[Unused("no screen opens with it")]
sealed class TweenTransition : UITransition
{
    public List<UniTweener> Tweeners = [];
    public bool Skip;
    public float TimeScale = 1;
    public float CloseTimeScale = 1;

    public override void AnimateOpen(Transform target, Action onTransitionComplete) =>
        Play(TimeScale, backwards: false, onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) =>
        Play(CloseTimeScale, backwards: true, onTransitionComplete);

    public override void Abort()
    {
        foreach (var tweener in Tweeners.Where(tweener => tweener.IsPlaying).ToList())
        {
            // A backwards tweener ends at its start, so it is rewound, while the others jump to
            // their end.
            if (tweener.IsBackwards)
                tweener.Rewind();
            else
                tweener.Complete();
        }
    }

    void Play(float timeScale, bool backwards, Action done)
    {
        int running = Skip ? 0 : Tweeners.Count;
        // Without tweeners nothing would call OnOneDone, so the transition ends here at once.
        if (running == 0)
        {
            done();
            return;
        }
        foreach (var tweener in Tweeners)
        {
            tweener.OnRealTime = true;
            new UniTweenerReference(tweener, timeScale, backwards).Play(OnOneDone);
        }

        void OnOneDone()
        {
            if (--running == 0)
                done();
        }
    }
}
