/*
 * Animates a text's letters from a clock, the nullable time field. Play resets the text and starts
 * the clock at 0, and OnUpdate advances it by real time. The text gets each letter's pose through
 * PoseOf, set as its callback in OnCreate.
 */
namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>Plays a <see cref="TextMotion"/> on a text, in real time, so that no text hangs in the air while the game is paused.</summary>
public sealed class TMPAnimator : Component
{
    [Given]
    public Text Target = null!;

    [Given]
    public TextMotion Motion = null!;

    TextStyle initialStyle = TextStyle.Outlined;
    float initialFontSize;
    bool usesKeyframes;
    Color keyColor = Color.White;
    int visibleLetters;
    float? time;

    protected override void OnCreate()
    {
        initialStyle = Target.Style;
        initialFontSize = Target.Size;
        Target.Pose = PoseOf;
    }

    protected override void OnDisable() => ResetToIdle();

    protected override void OnUpdate()
    {
        // A null time compares as false, so an idle text stays idle. The last step may pass
        // Motion.Seconds, which brings the motion to its end.
        if (time < Motion.Seconds)
            GoTo(time.Value + Time.RealDelta);
    }

    internal void Play(bool useFontParamAnimation)
    {
        // Without this, the style and size of an earlier keyframe would stay on when the new run
        // uses no keyframes.
        ResetToIdle();
        usesKeyframes = useFontParamAnimation;
        visibleLetters = Target.LetterCount - Target.Value.AsSpan().Count(' ');
        GoTo(0);
    }

    /// <summary>Shows the text as it was set, without any motion.</summary>
    internal void ResetToIdle()
    {
        time = null;
        Wear(null);
    }

    void GoTo(float seconds)
    {
        time = seconds;
        if (usesKeyframes)
            Wear(Motion.KeyframeAt(seconds));
    }

    void Wear(FontParamsKeyframe? keyframe)
    {
        keyColor = keyframe?.Color ?? Color.White;
        Target.Style = keyframe?.Style ?? initialStyle;
        // Multiplies the initial size, not the current one, so repeated calls don't add up.
        Target.Size = initialFontSize * (keyframe?.FontSizeMultiplier ?? 1);
    }

    LetterPose PoseOf(int letter)
    {
        var pose = time is { } now ? Motion.PoseAt(now, Motion.RankOf(letter, Target.LetterCount), visibleLetters) : new();
        return pose with { Tint = pose.Tint * keyColor };
    }
}
