namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>One way to play a tweener: how fast, and in which direction.</summary>
[Unused("no sequence has one")]
sealed record UniTweenerReference(UniTweener Tweener, float TimeScale = 1, bool Reverse = false)
{
    /// <summary>Calls back once, when the animation has finished.</summary>
    public void Play(Action? onFinish = null)
    {
        if (Reverse)
        {
            Tweener.OnRewind += Finish;
            Tweener.PlayBackwards();
        }
        else
        {
            Tweener.OnComplete += Finish;
            Tweener.PlayForward();
        }
        Tweener.TimeScale = TimeScale;

        void Finish()
        {
            Tweener.OnRewind -= Finish;
            Tweener.OnComplete -= Finish;
            onFinish?.Invoke();
        }
    }
}
