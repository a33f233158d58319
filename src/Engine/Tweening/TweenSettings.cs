namespace Tumbrix.Engine.Tweening;

/// <summary>What can be chained to the call that starts a tween or a sequence. A later setting replaces an earlier one.</summary>
public static class TweenSettings
{
    extension<T>(T tween)
        where T : struct, ITween
    {
        /// <summary>
        /// The strength is the overshoot of a Back ease, or the number of times that a Flash ease goes from one end to the other.
        /// </summary>
        public T Ease(Ease ease, float? strength = null)
        {
            if (tween.AsTween.Run is { } run)
            {
                run.Options.Ease = ease;
                run.Options.EaseStrength = strength;
                run.Options.Curve = null;
            }
            return tween;
        }

        /// <summary>Eases by a curve, which is stretched to the length of a cycle.</summary>
        public T Ease(Curve curve)
        {
            tween.AsTween.Run?.Options.Curve = curve;
            return tween;
        }

        /// <summary>Waits once, before the first cycle.</summary>
        public T Delay(float seconds)
        {
            tween.AsTween.Run?.Options.Delay = Math.Max(seconds, 0);
            return tween;
        }

        /// <summary>Sets the number of cycles. With <see cref="LoopType.YoYo"/>, there and back are two cycles.</summary>
        public T Loops(int count, LoopType type = LoopType.Restart)
        {
            if (tween.AsTween.Run is { } run)
            {
                run.Options.Cycles = count < 0 ? double.PositiveInfinity : Math.Max(count, 1);
                run.Options.LoopType = type;
            }
            return tween;
        }

        /// <summary>Sets whether the tween ignores <see cref="Time.Scale"/>.</summary>
        public T OnRealTime(bool on = true)
        {
            tween.AsTween.Run?.Options.OnRealTime = on;
            return tween;
        }

        /// <summary>Updates the tween after <c>OnLateUpdate</c> has run on all components.</summary>
        public T Late()
        {
            tween.AsTween.Run?.Options.IsLate = true;
            return tween;
        }

        /// <summary>Pauses at the end instead of ending, so that the tween can be rewound or restarted.</summary>
        public T Keep()
        {
            tween.AsTween.Run?.Options.IsKept = true;
            return tween;
        }

        /// <summary>Lets <see cref="Tween.KillAll"/> find the tween by this tag.</summary>
        public T Tag(object tag)
        {
            tween.AsTween.Run?.Options.Tag = tag;
            return tween;
        }

        /// <summary>Ends the tween without any callback when the owner is destroyed.</summary>
        public T TiedTo(SceneObject owner)
        {
            tween.AsTween.Run?.Options.Owner = owner;
            return tween;
        }

        /// <summary>Called once, when the delay is over.</summary>
        public T OnStart(Action? action)
        {
            tween.AsTween.Run?.Options.OnStart = action;
            return tween;
        }

        /// <summary>Called between two cycles.</summary>
        public T OnLoop(Action? action)
        {
            tween.AsTween.Run?.Options.OnLoop = action;
            return tween;
        }

        /// <summary>Called when the tween is rewound or has played backwards to its start.</summary>
        public T OnRewind(Action? action)
        {
            tween.AsTween.Run?.Options.OnRewind = action;
            return tween;
        }

        public T OnComplete(Action? action)
        {
            tween.AsTween.Run?.Options.OnComplete = action;
            return tween;
        }

        /// <summary>Called when the tween is killed, and after <c>OnComplete</c> when it ends by itself.</summary>
        public T OnKill(Action? action)
        {
            tween.AsTween.Run?.Options.OnKill = action;
            return tween;
        }
    }
}
