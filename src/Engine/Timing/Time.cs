namespace Tumbrix.Engine.Timing;

/// <summary>The game's time in seconds, which advances once a frame. Members that start with "Real" ignore <see cref="Scale"/>.</summary>
public static class Time
{
    public const float FrameSeconds = 1 / 60f;

    const float DefaultFixedDelta = 0.02f;

    // Sums of floats can fall slightly short of round numbers. Without this allowance, a step or a wait could come a frame late.
    internal const double Slack = 1e-6;

    static readonly float[] lastFrames = new float[8];
    static float frameDelta;
    static double unstepped;

    /// <summary>This frame's game time; inside a fixed step, <see cref="FixedDelta"/>.</summary>
    public static float Delta => IsInFixedStep ? FixedDelta : frameDelta;
    public static float RealDelta { get; private set; }

    /// <summary>The mean <see cref="RealDelta"/> of the last eight frames, times <see cref="Scale"/>.</summary>
    public static float SmoothDelta { get; private set; }

    /// <summary>A value not above 0 is ignored.</summary>
    public static float FixedDelta
    {
        get;
        set => field = value > 0 ? value : field;
    } = DefaultFixedDelta;

    /// <summary>0 stops game time. Game time runs at a new scale from the next frame on.</summary>
    public static float Scale
    {
        get;
        set => field = value > 0 ? value : 0;
    } = 1;

    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>Frames drawn per second, as the window measures them.</summary>
    public static float DrawnPerSecond { get; set; } = 60;

    internal static bool IsInFixedStep { get; private set; }

    /// <summary>How far the frame is between the last fixed step and the next, 0 to 1.</summary>
    internal static float FixedFraction => Mathf.Clamp01((float)(unstepped / FixedDelta));

    public static int FramesIn(float seconds) => Mathf.RoundToInt(seconds / FrameSeconds);

    internal static void BeginFrame(float seconds)
    {
        if (Frame == 0)
            Array.Fill(lastFrames, seconds);
        Frame++;
        lastFrames[Frame % lastFrames.Length] = seconds;
        RealDelta = seconds;
        frameDelta = seconds * Scale;
        SmoothDelta = lastFrames.Average() * Scale;
        RealNow += seconds;
        Now += frameDelta;
        unstepped += frameDelta;
    }

    /// <summary>Begins the next fixed step if one is due, otherwise ends the current one. Returns whether a step has begun.</summary>
    internal static bool NextFixedStep()
    {
        IsInFixedStep = unstepped + Slack >= FixedDelta;
        if (IsInFixedStep)
            unstepped -= FixedDelta;
        return IsInFixedStep;
    }

    internal static void Reset()
    {
        Now = 0;
        RealNow = 0;
        Frame = 0;
        unstepped = 0;
        frameDelta = FrameSeconds;
        RealDelta = FrameSeconds;
        SmoothDelta = FrameSeconds;
        Scale = 1;
        FixedDelta = DefaultFixedDelta;
        DrawnPerSecond = 60;
        IsInFixedStep = false;
    }
}
