namespace Tumbrix.Engine.Tweening;

/// <summary>Queries and controls a running tween or sequence.</summary>
public static class TweenControls
{
    extension<T>(T tween)
        where T : struct, ITween
    {
        /// <summary>True until the tween has ended, also while it is waiting or paused.</summary>
        public bool IsActive => tween.AsTween.Run is { IsOrphan: false };
        public bool IsPlaying => tween.AsTween.Run is { IsOrphan: false, IsPaused: false };
        public bool IsBackwards => tween.AsTween.Run is { IsBackwards: true };

        /// <summary>Seconds of all cycles, without the delay.</summary>
        public float Duration => (float)(tween.AsTween.Run?.Total ?? 0);
        public float Elapsed => (float)(tween.AsTween.Run?.Elapsed ?? 0);

        /// <summary>Ends the tween. With <paramref name="complete"/> it first does what <c>Complete</c> does.</summary>
        public void Kill(bool complete = false) => tween.AsTween.Run?.Kill(complete);

        /// <summary>Jumps to the end and calls <c>OnComplete</c>, but no callback on the way. Does nothing to an endless tween.</summary>
        public void Complete() => tween.AsTween.Run?.Complete();

        /// <summary>Jumps to a time without any callback on the way.</summary>
        public void GoTo(float seconds) => tween.AsTween.Run?.Seek(Math.Max(seconds, 0), loud: false);

        /// <summary>Goes back to the start and pauses.</summary>
        public void Rewind() => tween.AsTween.Run?.Rewind();

        public void Restart()
        {
            tween.Rewind();
            tween.PlayForward();
        }

        public void Pause() => tween.AsTween.Run?.IsPaused = true;

        /// <summary>Continues the tween in the direction that it had.</summary>
        public void Play() => tween.AsTween.Run?.Play(tween.IsBackwards);

        public void PlayForward() => tween.AsTween.Run?.Play(backwards: false);

        /// <summary>Plays towards the start and pauses there.</summary>
        public void PlayBackwards() => tween.AsTween.Run?.Play(backwards: true);

        /// <summary>Lets routines and <c>await</c> wait until the tween has ended or, if it is kept, has reached its end.</summary>
        public Wait Done => Wait.Until(() => tween.AsTween.Run is null or { IsComplete: true, IsPaused: true });
    }
}
