namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>One motion of a <see cref="UniTweener"/>, with its own delay, easing and loops.</summary>
public abstract class TweenClip
{
    public string ClipId = "";
    public bool Mute;
    public float Delay;
    public float Duration = 1;
    public Ease Ease = Ease.Linear;

    /// <summary>If this is set, it replaces <see cref="Ease"/>.</summary>
    public Curve? CustomCurve;

    /// <summary>
    /// How often the clip plays: a count or <see cref="Tween.Forever"/>. If this is set, the delay comes before and after each motion.
    /// </summary>
    public int? Loops;
    public LoopType LoopType;

    /// <summary>Builds the clip's tween. If the clip has a start value, that value is shown at once, even before the delay.</summary>
    internal Tween Create(SceneObject host)
    {
        // Only the motion is eased, not the sequence with the delay, because a sequence would cut off the overshoot.
        var motion = CreateTween(host);
        _ = CustomCurve is null ? motion.Ease(Ease) : motion.Ease(CustomCurve);
        var clip = Tween.Sequence().AppendInterval(Delay).Append(motion);
        return Loops is { } count ? clip.AppendInterval(Delay).Loops(count, LoopType) : clip;
    }

    protected abstract Tween CreateTween(SceneObject host);
}
