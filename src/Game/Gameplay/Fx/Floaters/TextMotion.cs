namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>How an animated text moves: it lifts while its letters grow from the baseline, and then fades.</summary>
public sealed class TextMotion
{
    /// <summary>The order in which letters start to grow.</summary>
    public enum Order
    {
        LeftToRight = 0,
        RightToLeft = 1,
        CenterOut = 2,
    }

    public float GrowStartDelay;
    public float GrowTotalDuration = 0.6f;

    /// <summary>The share of the growth time that each letter takes.</summary>
    public float GrowPerCharPortion = 0.5f;
    public Order GrowOrder;
    public Curve GrowScaleCurve = new(new(0, 0, OutTangent: 6), new(0.18f, 1.25f), new(0.38f, 0.97f), new(0.6f, 1.05f), new(1, 1));
    public Curve GrowAlphaCurve = new(new(0, 0), new(0.15f, 1), new(1, 1));

    /// <summary>The text is invisible during this delay.</summary>
    public float LiftStartDelay = 0.3f;

    /// <summary>In pixels, like the text's size.</summary>
    public float LiftOffsetY = 40;
    public float LiftDuration = 0.35f;
    public Curve LiftCurve = new(new(0, 0, OutTangent: 2.5f), new(1, 1));
    public float FadeDuration = 0.2f;
    public Curve FadeCurve = new(new(0, 1), new(1, 0));

    /// <summary>The text's looks, in ascending order of time.</summary>
    public FontParamsKeyframe[] FontParamsKeyframes = [];

    internal float Seconds => MathF.Max(GrowStartDelay + GrowTotalDuration, LiftStartDelay + LiftDuration + FadeDuration);

    /// <summary>How many of the letters start before this one.</summary>
    internal int RankOf(int letter, int letters)
    {
        int fromMiddle = letter - (letters - 1) / 2;
        return GrowOrder switch
        {
            Order.RightToLeft => letters - 1 - letter,
            Order.CenterOut => fromMiddle > 0 ? 2 * fromMiddle - 1 : -2 * fromMiddle,
            _ => letter,
        };
    }

    /// <param name="visibleLetters">The number of letters without the spaces.</param>
    internal LetterPose PoseAt(float time, int rank, int visibleLetters)
    {
        if (time < GrowStartDelay || time < LiftStartDelay)
            return new() { Tint = Color.Clear };
        float growth = GrowthAt(time - GrowStartDelay, rank, visibleLetters);
        float lift = time - LiftStartDelay;
        float fade = FadeCurve.At(Share(lift - LiftDuration, FadeDuration));
        return new()
        {
            Offset = new(0, LiftCurve.At(Share(lift, LiftDuration)) * LiftOffsetY),
            Scale = new(1, MathF.Max(GrowScaleCurve.At(growth), 0)),
            Tint = Color.White.WithAlpha(fade * Mathf.Clamp01(GrowAlphaCurve.At(growth))),
        };
    }

    internal FontParamsKeyframe? KeyframeAt(float time) =>
        FontParamsKeyframes.LastOrDefault(keyframe => keyframe.Time <= MathF.Min(time, GrowStartDelay + GrowTotalDuration));

    static float Share(float elapsed, float seconds) => Mathf.Clamp01(elapsed / MathF.Max(seconds, 0.0001f));

    float GrowthAt(float time, int rank, int visibleLetters)
    {
        float each = MathF.Max(GrowTotalDuration * GrowPerCharPortion, 0.01f);
        float stagger = visibleLetters < 2 ? 0 : MathF.Max(GrowTotalDuration - each, 0) / (visibleLetters - 1);
        return time >= GrowTotalDuration ? 1 : Share(time - stagger * rank, each);
    }
}

/// <summary>The look that an animated text takes on at a moment of its growth.</summary>
public sealed class FontParamsKeyframe
{
    public float Time;
    public TextStyle? Style;
    public Color Color = Color.White;
    public float FontSizeMultiplier = 1;
}
